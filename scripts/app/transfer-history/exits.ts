import { leaveForTransfers } from '../shared/transfers/kit'

/** Both searches lead back to the transfers menu, which marks no entry for them. */
export const backToHub = (): void => leaveForTransfers('')

/** For a customer whose only account is restricted. */
export const cancelTrans = (): void => leaveForTransfers('TransfersOwn')
