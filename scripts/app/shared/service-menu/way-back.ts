import { isInApp, landingSlot, ownLanding } from '#core'
import { hasMicrofinance } from '../accounts/microfinance'
import { groupOf, type ServiceModule } from './entries'

const search = 'UIUX_GlobalSearch'

/** The service hub of this customer. */
export const serviceMenu = (): ScreenId =>
  gCustomerContext.is_mfi_customer || hasMicrofinance() ? 'UIUX_MFIServiceRequestMenu' : 'UIUX_ServiceRequestMenu'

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
  else toLanding()
}

export function backToSearch(): void {
  const needsLanding = !lmobile && !isInLanding()
  gBackNavigation.screen = { subScreen: needsLanding ? search : '', fromModule: '' }
  if (needsLanding) toLanding()
  else if (lmobile) morvane.util.launchScreen(search)
  else morvane.app.customScreenLaunch('', 'Back', search)
}

/** The landing opens what the note names. */
const toLanding = (): void => morvane.util.launchScreen(ownLanding())

export const isInLanding = (): boolean => document.getElementById(landingSlot) !== null
