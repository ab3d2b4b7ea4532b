import { dashboardOf, isInApp, landingSlot } from '#core'
import { groupOf, type ServiceModule } from './entries'

/** The service hub of this customer. */
export const serviceMenu = (): ScreenId =>
  gCustomerContext.is_mfi_customer || ['MFI', 'SA&MFI'].includes(gCustomerContext.customer_type)
    ? 'UIUX_MFIServiceRequestMenu'
    : 'UIUX_ServiceRequestMenu'

/** Where a screen's way back differs from the usual one. */
interface WayBack {
  /** One hub for every type of customer. */
  readonly hub?: ScreenId | undefined
  /** Where the phone goes, if not to the menu of the request's group. */
  readonly onPhone?: ScreenId
  /** Whether a customer who has searched returns to the search: on the web, unless it is said. */
  readonly toSearch?: boolean
}

/** Leaves a request for the group that it belongs to. */
export function backToServices(module: ServiceModule, way: WayBack = {}): void {
  const { hub = serviceMenu(), onPhone = groupOf(module)?.phoneMenu ?? hub, toSearch = !lmobile } = way
  if (toSearch && gmenu === 'search') return backToSearch()
  const menu = lmobile && isInApp(onPhone) ? onPhone : hub
  gBackNavigation.screen = { subScreen: menu, fromModule: module }
  if (lmobile) morvane.util.launchScreen(menu, 'Back')
  else if (isInLanding()) morvane.app.customScreenLaunch(module, 'Back', menu)
  // The landing opens what the note names.
  else morvane.util.launchScreen(dashboardOf(gCustomerContext.customer_type))
}

export function backToSearch(): void {
  gBackNavigation.screen = { subScreen: '', fromModule: '' }
  if (!lmobile && isInLanding()) morvane.app.customScreenLaunch('', 'Back', 'UIUX_GlobalSearch')
  else morvane.util.launchScreen('UIUX_GlobalSearch')
}

export const isInLanding = (): boolean => document.getElementById(landingSlot) !== null
