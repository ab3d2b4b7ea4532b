import type { CustomerType } from '../../customer/context/contract'

export const dashboardOf = (type: CustomerType): ScreenId =>
  type === 'MFI' || type === 'SA&MFI' ? 'UIUX_MFIDashboardLanding' : 'UIUX_DashboardLanding'
/** Where the customer who has signed in is at home. */
export const ownLanding = (): ScreenId => dashboardOf(gCustomerContext.customer_type)
