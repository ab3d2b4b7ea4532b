/*
 * Opens the screens of the IPO menu and finds the way out of it. A picked row is first checked for
 * permission; registration and history then open directly, whereas applying asks the bank first
 * and leaves its answer to checkregCB. Two global flags tell which dashboard led here, and leaving
 * clears both.
 */
import { callBank, literal, openScreen, ownLanding, releaseBusy, rowOf } from '#core'
import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { mayOpen, openApplication } from '../shared/demat/kit'

/**
 * The keys are the row numbers as text, so select must be given 1, 2 or 3.
 */
const rows: Readonly<Record<string, { screen: ScreenId; heading: string }>> = {
  1: { screen: 'UIUX_IPORegistration', heading: 'LIT_IPO_Registration' },
  2: { screen: 'UIUX_IPOApply', heading: 'LIT_IPO_Apply' },
  3: { screen: 'UIUX_IPOOrderHistory', heading: 'LIT_IPO_OrderHistory' },
}

/** The bank's list of what minors may do names the phone's rows by their headings. */
function select(row: string): void {
  const { screen, heading } = rows[row]!
  if (!mayOpen(screen, lmobile ? literal(heading) : screen)) return
  if (screen !== 'UIUX_IPOApply') return openScreen(screen, 'IPO')
  // ApplyFlow takes this flag as the sign of a change, so it must be off before a new application
  // opens.
  isEntryModified = false
  checkreg()
}

function checkreg(): void {
  morvane.app.startLoader()
  callBank('IPOApply', { custid: gCustomerContext.customerno }, checkregCB, { paint: true })
}
const checkregCB = openApplication('IPOPOPMSG_ID_08')

/**
 * The dashboard flag wins if both are set. This has to run before leaveFor, which clears them.
 */
function origin(): ScreenId {
  if (globalThis.investmentFromDashboard) return 'UIUX_DashboardLanding'
  return globalThis.investmentFromMFIDashboard ? 'UIUX_MFIDashboardLanding' : 'UIUX_WealthManagement'
}

function leaveFor(screen: ScreenId): void {
  Object.assign(globalThis, { investmentFromDashboard: false, investmentFromMFIDashboard: false })
  // Only the phone uses the screen passed in; the site's call names UIUX_WealthManagement whatever
  // the origin was.
  if (lmobile) morvane.util.launchScreen(screen)
  else morvane.app.customScreenLaunch('IPO', 'Back', 'UIUX_WealthManagement')
}
const backClicked = (): void => leaveFor(origin())

function backPresssed(): void {
  gBackNavigation.screen.fromModule = 'IPO'
  gMbBackNav.screen.subscreen = 'UIUX_WealthManagement'
  leaveFor(ownLanding())
}

const app = screenOps(
  {
    load_UIUX_IPOMenu: releaseBusy,
    selectIPOMenu: select,
    clickIPOList: (row: HTMLElement): void => select(String(rowOf(row))),
    checkreg,
    checkregCB,
    backClicked,
    backPresssed,
  },
  { window: { backPressed: backKey(backClicked) } },
)
export type IpoMenuOps = typeof app
