import { dashboardOf, isInApp } from '#core'

/** After a result or a failure. */
export function exit(): void {
  const { customer_type } = gCustomerContext
  const menu = ['SA&MFI', 'MFI'].includes(customer_type) ? 'UIUX_MFIServiceRequestMenu' : 'UIUX_ServiceRequestMenu'
  if (!isInApp(menu)) return morvane.util.launchScreen(dashboardOf(customer_type))
  gBackNavigation.screen.subScreen = menu
  if (lmobile) morvane.util.launchScreen(menu, 'Back')
  else morvane.app.customScreenLaunch('cheque', 'Back', menu)
}

export const backEvent = (): void =>
  morvane.util.launchScreen(gmenu === 'search' ? 'UIUX_GlobalSearch' : 'UIUX_DashboardLanding')
