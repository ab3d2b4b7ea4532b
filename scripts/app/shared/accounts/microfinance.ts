import { ownLanding } from '#core'

/** Customers with a microfinance loan have a landing of their own. */
export const hasMicrofinance = (): boolean => ownLanding() === 'UIUX_MFIDashboardLanding'
