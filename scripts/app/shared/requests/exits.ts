import { dashboardOf, isInApp } from '#core'
import type { OfAccount, RequestRules } from './contract'

const ownMenu = 'UIUX_DoItYourSelfMenu'
const hub = (): ScreenId =>
  ['SA&MFI', 'MFI'].includes(gCustomerContext.customer_type) ? 'UIUX_MFIServiceRequestMenu' : 'UIUX_ServiceRequestMenu'

/** Done, Cancel and every message that ends a request. */
export function leaveRequest({
  module,
  phoneMenu,
}: Pick<RequestRules<never, OfAccount>, 'module' | 'phoneMenu'>): void {
  const menu = lmobile ? (phoneMenu?.() ?? ownMenu) : hub()
  if (!isInApp(menu)) return morvane.util.launchScreen(dashboardOf(gCustomerContext.customer_type))
  gBackNavigation.screen.subScreen = menu
  if (lmobile) return morvane.util.launchScreen(menu, 'Back')
  gBackNavigation.screen.fromModule = module
  morvane.app.customScreenLaunch(menu, 'Back', menu)
}

/** The phone's back key takes a microfinance customer to their own hub. */
export const menuOfBackKey = (): ScreenId => (gCustomerContext.is_mfi_customer ? 'UIUX_MFIServiceRequestMenu' : ownMenu)
