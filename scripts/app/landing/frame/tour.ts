import { callBank, literal } from '#core'
import type * as Tour from '../../../ui/later/tour'

/** A short tour of the landing after the first login by MPIN on this device. */
const pause = 5000
/** Fetched when the tour starts: most days nobody needs it. */
const guide = '../ui/tour.js'

const standard: readonly Tour.TourStep[] = [
  { element: 'menu-img', text: 'LIT_TOUR_MENU', side: 'right' },
  { element: 'home-id', text: 'LIT_TOUR_HOME', side: 'top' },
  { element: 'transfer-id', text: 'LIT_TOUR_TRANSFER', side: 'top' },
  { element: 'payments-id', text: 'LIT_TOUR_PAYMENTS', side: 'top' },
  { element: 'usefullinks-id', text: 'LIT_TOUR_LINKS', side: 'top' },
  { element: 'search-id', text: 'LIT_TOUR_SEARCH', side: 'top' },
]
/** For customers without savings or current accounts. */
const short: readonly Tour.TourStep[] = [
  { element: 'menu-img', text: 'LIT_TOUR_MENU', side: 'right' },
  { element: 'home-id', text: 'LIT_TOUR_HOME', side: 'right' },
  { element: 'usefullinks-id', text: 'LIT_TOUR_LINKS', side: 'left' },
  { element: 'search-id', text: 'LIT_TOUR_SEARCH', side: 'top' },
]

async function start(steps: readonly Tour.TourStep[]): Promise<void> {
  const { startTour } = (await import(guide)) as typeof Tour
  const onPage = steps.filter(({ element }) => document.getElementById(element)?.getClientRects().length)
  const words = { next: literal('LIT_TOUR_NEXT'), previous: literal('LIT_TOUR_BACK'), done: literal('LIT_TOUR_DONE') }
  if (onPage.length)
    startTour(
      onPage.map((step) => ({ ...step, text: literal(step.text) })),
      words,
    )
}
/** A tour that cannot be fetched is no loss to the customer. */
const startQuietly = (steps: readonly Tour.TourStep[]): void =>
  void start(steps).catch((failure: unknown) => console.warn('No tour:', failure))
const guidedTour = (): void => startQuietly(standard)
const casaGuidedTour = (): void => startQuietly(short)

const isFirstLogin = (): boolean => Object.keys(lastLoginDetails).length === 0
function showDemo(): void {
  if (loginMode !== 'MPIN' || tourShown || !isFirstLogin()) return
  setTimeout(() => {
    if (tourShown || !document.getElementById('home-id')) return
    tourShown = true
    const { customer_type: type } = gCustomerContext
    if (type === 'NSA' || type === 'MFI') morvane.app.casaGuidedTour?.()
    else morvane.app.guidedTour?.()
  }, pause)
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
