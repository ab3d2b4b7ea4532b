import type { CustomerType } from '../../customer/context/contract'

/** Savings or current accounts make a customer of type "SA"; microfinance adds to that or stands alone. */
export function customerType(holdsAccounts: boolean, microfinance: boolean): CustomerType {
  if (microfinance) return holdsAccounts ? 'SA&MFI' : 'MFI'
  return holdsAccounts ? 'SA' : 'NSA'
}

export const dashboardOf = (type: CustomerType): ScreenId =>
  type === 'MFI' || type === 'SA&MFI' ? 'UIUX_MFIDashboardLanding' : 'UIUX_DashboardLanding'
/** Where the customer who has signed in is at home. */
export const ownLanding = (): ScreenId => dashboardOf(gCustomerContext.customer_type)
