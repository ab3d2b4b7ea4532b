/*
 * Finds the home that fits the customer's type and brings the customer there from menus, header
 * and other screens. In the web the home goes straight into the landing's slot; on the phone it
 * may have to wait for the accounts, or the whole landing is launched again. A call that already
 * waits for the accounts matters here: the header's way runs it first, while the phone's way home
 * drops it unless the customer is a microfinance one. The accounts' dashboard is reached from here
 * as well.
 */
import { runCall } from '#morvane'
import {
  accountDashboard,
  dropWaitingCall,
  isFetchingInBackground,
  isInApp,
  isWeb,
  onceAccountsAreIn,
  ownLanding,
  waitingCall,
} from '#core'
import { offerToCloseView } from './partners/partner-view'
import { closeOverlays, hideSideBar, markBottomBar, markTopMenu } from './frame/shell'
import { openInSlot, takeBusy } from './frame/slot'

const standardHome = 'UIUX_DashboardHome'
/**
 * Keys are whole values of `customer_type`: 'SA&MFI' is a type of its own, not a sum of two. A
 * type without a row, such as 'NSA', gets the standard home, and so does one whose own home
 * `isInApp` turns down.
 */
const homes: Readonly<Record<string, ScreenId>> = { 'SA&MFI': 'UIUX_MFISADashboardHome', MFI: 'UIUX_MFIDashboardHome' }
/** The home that belongs to the customer's type. */
export function homeScreen(): ScreenId {
  const own = homes[gCustomerContext.customer_type]
  return own && isInApp(own) ? own : standardHome
}

export function showHomeScreen(): void {
  if (isWeb() || gCustomerContextFlag) return openInSlot(homeScreen())
  // The call is handed over as text, to be run later by name. Renaming `showHomeScreen` in
  // `homeOps` would break it without a complaint from the compiler.
  onceAccountsAreIn('morvane.app.showHomeScreen()')
}

function showHomeCardListScreen(): void {
  if (isWeb()) return openInSlot(homeScreen())
  // On the phone, with neither accounts nor a fetch under way, there is nothing to refresh.
  if (!gCustomerContextFlag && !isFetchingInBackground()) return
  if (homeScreen() !== standardHome) return openInSlot(homeScreen())
  morvane.app.reloadDashboardObject?.()
  // Without accounts of their own, customers look for the cards further down.
  if (gCustomerContext.customer_type !== 'SA') window.scrollTo({ top: 1000, behavior: 'smooth' })
}

function showHomeScreenFunctionMB(): void {
  if (isWeb()) return openInSlot(homeScreen())
  takeBusy()
  // Must come before the launch: a call left waiting would be picked up by `fnHdrHome` and take
  // the place of the home.
  if (!gCustomerContext.is_mfi_customer) dropWaitingCall()
  morvane.app.common_launchscreen(
    gCustomerContext.is_mfi_customer ? 'UIUX_MFIDashboardLanding' : 'UIUX_DashboardLanding',
  )
}

/** What waits for the accounts goes first. */
function fnHdrHome(): void {
  const waiting = waitingCall()
  // The word 'dashboard' is a mark and not a call to run, so it leads to the landing just as an
  // empty wait does.
  if (waiting && waiting !== 'dashboard') runCall(waiting)
  else morvane.app.common_launchscreen(ownLanding())
}

function homeClick(): void {
  markTopMenu('Home_txt')
  markBottomBar('homeBtn')
  hideSideBar()
  if (lmobile) closeOverlays()
  offerToCloseView()
  // At home already, the marks and closed overlays are enough; launching again would load the
  // landing anew for nothing.
  if (morvane.data.scrid !== homeScreen()) showHomeScreenFunctionMB()
}

export const homeOps = {
  showHomeScreen,
  showHomeCardListScreen,
  showHomeScreenFunctionMB,
  homeClick,
  fnHdrHome,
  showAccountDashboardScreen: () => openInSlot(accountDashboard()),
  /** The phone has no dashboard of its own for the accounts: they stand on the home. */
  accountClick: () => (lmobile ? morvane.app.funAccount?.() : morvane.app.showAccountDashboardScreen?.()),
}
