import type { CustomerType } from '../../customer/context/contract'

/** Savings or current accounts make a customer of type "SA"; microfinance adds to that or stands alone. */
export function customerType(holdsAccounts: boolean, microfinance: boolean): CustomerType {
  if (microfinance) return holdsAccounts ? 'SA&MFI' : 'MFI'
  return holdsAccounts ? 'SA' : 'NSA'
}

export const hasMicrofinance = (type = gCustomerContext.customer_type): boolean => type === 'MFI' || type === 'SA&MFI'

export const dashboardOf = (type: CustomerType): ScreenId =>
  hasMicrofinance(type) ? 'UIUX_MFIDashboardLanding' : 'UIUX_DashboardLanding'
/** Where the customer who has signed in is at home. */
export const ownLanding = (): ScreenId => dashboardOf(gCustomerContext.customer_type)
