import { leaveFor } from '../shared/transfers/kit'

/** Both searches lead back to the transfers menu, which marks no entry for them. */
export const backToHub = (): void => leaveFor('UIUX_TransferMenu', '')
