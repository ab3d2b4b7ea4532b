import { dashboardOf, isInApp } from '#core'
import { openInSlot, takeBusy } from './slot'

/** Which home and which account dashboard belong to the customer's type. */
interface Screens {
  readonly home: ScreenId
  readonly accounts: ScreenId
}
const standard: Screens = { home: 'UIUX_DashboardHome', accounts: 'UIUX_AccountDashboard' }
const byType: Readonly<Record<string, Screens>> = {
  'SA&MFI': { home: 'UIUX_MFISADashboardHome', accounts: 'UIUX_MFISAAccountDashboard' },
  MFI: { home: 'UIUX_MFIDashboardHome', accounts: 'UIUX_MFIAccountDashboard' },
}
export const screenFor = (kind: keyof Screens): ScreenId => {
  const own = byType[gCustomerContext.customer_type]?.[kind]
  return own && isInApp(own) ? own : standard[kind]
}
export const isWeb = (): boolean => morvane.plugin.deviceType() === 'WEBCONTAINER'

export function showHomeScreen(): void {
  if (isWeb() || gCustomerContextFlag) return openInSlot(screenFor('home'))
  // The fetch ends by opening what waits for it; one that is under way is joined.
  triggeredfunction = 'morvane.app.showHomeScreen()'
  morvane.app.fetchaccount()
}

export function showHomeCardListScreen(): void {
  if (isWeb()) return openInSlot(screenFor('home'))
  if (!gCustomerContextFlag && LOAD_CUST360OBJ_ASYNC_FLAG !== 'S') return
  if (screenFor('home') !== standard.home) return openInSlot(screenFor('home'))
  morvane.app.reloadDashboardObject?.()
}

export function showHomeScreenFunctionMB(): void {
  if (isWeb()) return openInSlot(screenFor('home'))
  takeBusy()
  if (!gCustomerContext.is_mfi_customer) triggeredfunction = ''
  morvane.app.common_launchscreen(gCustomerContext.is_mfi_customer ? 'UIUX_MFIDashboardLanding' : 'UIUX_DashboardLanding')
}

export const openLanding = (): void => morvane.app.common_launchscreen(dashboardOf(gCustomerContext.customer_type))
