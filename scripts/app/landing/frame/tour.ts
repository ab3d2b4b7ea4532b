import { callBank, isPageFree, literal, readText } from '#core'
import type * as Tour from '../../../ui/later/tour'

/** A short tour of the landing after the first login by MPIN on this device. */
const pause = 5000
/** Fetched when the tour starts: most days nobody needs it. */
const guide = '../ui/tour.js'

const menu = { element: 'menu-img', name: 'LIT_TOUR_MENU_NAME', text: 'LIT_TOUR_MENU' }
const home = { element: 'home-id', name: 'LIT_TOUR_HOME', text: 'LIT_TOUR_HOME_FOR' }
const transfer = { element: 'transfer-id', name: 'LIT_TOUR_TRANSFER', text: 'LIT_TOUR_TRANSFER_FOR' }
const payments = { element: 'payments-id', name: 'LIT_TOUR_PAYMENTS', text: 'LIT_TOUR_PAYMENTS_FOR' }
const links = { element: 'usefullinks-id', name: 'LIT_TOUR_LINKS', text: 'LIT_TOUR_LINKS_FOR' }
const search = { element: 'search-id', name: 'LIT_TOUR_SEARCH', text: 'LIT_TOUR_SEARCH_FOR' }

const standard: readonly Tour.TourStep[] = [
  { ...menu, side: 'right' },
  { ...home, side: 'top' },
  { ...transfer, side: 'top' },
  { ...payments, side: 'top' },
  { ...links, side: 'top' },
  { ...search, side: 'top' },
]
/** For customers without savings or current accounts. */
const short: readonly Tour.TourStep[] = [
  { ...menu, side: 'right' },
  { ...home, side: 'right' },
  { ...links, side: 'left' },
  { ...search, side: 'top' },
]

async function start(steps: readonly Tour.TourStep[]): Promise<void> {
  const { startTour } = (await import(guide)) as typeof Tour
  const onPage = steps.filter(({ element }) => document.getElementById(element)?.getClientRects().length)
  const words = { next: literal('LIT_TOUR_NEXT'), previous: literal('LIT_TOUR_BACK'), done: literal('LIT_TOUR_DONE') }
  if (!onPage.length || !isPageFree()) return
  startTour(
    onPage.map((step) => ({ ...step, name: literal(step.name), text: literal(step.text) })),
    words,
    isPageFree,
  )
}
/** A tour that cannot be fetched is no loss to the customer. */
const startQuietly = (steps: readonly Tour.TourStep[]): void =>
  void start(steps).catch((failure: unknown) => console.warn('No tour:', failure))
const guidedTour = (): void => startQuietly(standard)
const casaGuidedTour = (): void => startQuietly(short)

/** The login's own reply says so: the look-up before it may have hung. */
const isFirstLogin = (): boolean => !readText(morvane.user.lastLogin)
const isDue = (): boolean => loginMode === 'MPIN' && !tourShown && isFirstLogin()
function showDemo(): void {
  if (isDue()) setTimeout(lead, pause)
}
/** The wide page has its menu in sight, and no tour. */
const isAtPhoneHome = (): boolean => lmobile && morvane.data.scrid.endsWith('DashboardHome')
/** Whoever has gone on to a service meanwhile is led when the landing is shown again. */
function lead(): void {
  if (!isDue() || !isAtPhoneHome()) return
  if (!isPageFree()) return showDemo()
  tourShown = true
  const { customer_type: type } = gCustomerContext
  if (type === 'NSA' || type === 'MFI') morvane.app.casaGuidedTour?.()
  else morvane.app.guidedTour?.()
}

function getLastLoginTsforDemo(userId: string, deviceId: string, appId: string): void {
  const request = { tbWexaLastLogin: { userId, deviceId, appId } }
  callBank('LastLoginTs_Query', request, (...reply) => morvane.app.getLastLoginTsCBDemo(...reply), {
    reply: 'LastLoginTs',
    async: true,
  })
}

export const tourOps = {
  UIUX_DashboardLanding_Shown: showDemo,
  showDemo,
  guidedTour,
  casaGuidedTour,
  getLastLoginTsforDemo,
}
