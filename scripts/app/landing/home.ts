import { runCall } from '#morvane'
import { dashboardOf, isInApp, isWeb } from '#core'
import { offerToCloseView } from './partners/partner-view'
import { closeOverlays, hideSideBar, markBottomBar, markTopMenu } from './frame/shell'
import { openInSlot, takeBusy } from './frame/slot'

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

export function showHomeScreen(): void {
  if (isWeb() || gCustomerContextFlag) return openInSlot(screenFor('home'))
  // The fetch ends by opening what waits for it; one that is under way is joined.
  triggeredfunction = 'morvane.app.showHomeScreen()'
  morvane.app.fetchaccount()
}

function showHomeCardListScreen(): void {
  if (isWeb()) return openInSlot(screenFor('home'))
  if (!gCustomerContextFlag && LOAD_CUST360OBJ_ASYNC_FLAG !== 'S') return
  if (screenFor('home') !== standard.home) return openInSlot(screenFor('home'))
  morvane.app.reloadDashboardObject?.()
  // Without accounts of their own, customers look for the cards further down.
  if (gCustomerContext.customer_type !== 'SA') window.scrollTo({ top: 1000, behavior: 'smooth' })
}

function showHomeScreenFunctionMB(): void {
  if (isWeb()) return openInSlot(screenFor('home'))
  takeBusy()
  if (!gCustomerContext.is_mfi_customer) triggeredfunction = ''
  morvane.app.common_launchscreen(
    gCustomerContext.is_mfi_customer ? 'UIUX_MFIDashboardLanding' : 'UIUX_DashboardLanding',
  )
}

/** What waits for the accounts goes first. */
function fnHdrHome(): void {
  if (triggeredfunction && triggeredfunction !== 'dashboard') runCall(triggeredfunction)
  else morvane.app.common_launchscreen(dashboardOf(gCustomerContext.customer_type))
}

function homeClick(): void {
  markTopMenu('Home_txt')
  markBottomBar('homeBtn')
  hideSideBar()
  if (lmobile) closeOverlays()
  offerToCloseView()
  if (morvane.data.scrid !== screenFor('home')) showHomeScreenFunctionMB()
}

export const homeOps = {
  showHomeScreen,
  showHomeCardListScreen,
  showHomeScreenFunctionMB,
  homeClick,
  fnHdrHome,
  showAccountDashboardScreen: () => openInSlot(screenFor('accounts')),
  /** The phone has no dashboard of its own for the accounts: they stand on the home. */
  accountClick: () => (lmobile ? morvane.app.funAccount?.() : morvane.app.showAccountDashboardScreen?.()),
}
