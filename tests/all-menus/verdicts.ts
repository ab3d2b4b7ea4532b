import assert from 'node:assert/strict'
import { isHome, type Visit, type Walker } from './walker'

const nameOf = ({ way }: Visit): string => way.join(' › ')

/** These have one way back, from whichever menu they were opened. */
const returnFurther = new Set([
  'AddBeneficiary',
  'AssistedServiceReqStatus',
  'CardlessWithdrawal',
  'DIYServiceReqStatus',
  'ManageLimit',
  'NPS',
  'OpenNewDeposit',
  'RDepositSummary',
  'RedeemDeposit',
  'TDSEnquiry',
])

/** The phone shows the accounts on its home. */
const toTheHome = /^\??(Home|Accounts|முகப்பு|கணக்குகள்)$/

/**
 * Every entry does something, back is where it should be, and no page has a flaw. Customers of microfinance return
 * from a service to a hub, however they came.
 */
export function assertNoDeadEnd(walker: Walker, visits: readonly Visit[], returnsToHub = false): void {
  const menus = new Set(visits.filter(({ entries }) => entries.length).map(({ reached }) => reached))
  const isMenu = (place: string): boolean =>
    isHome(place) || /GlobalSearch|AccountDashboard/.test(place) || menus.has(place)

  /** A shortcut of the home or the search passes over the screen's own menu: back may lead to that. */
  const returnsWell = ({ way, from, reached, back }: Visit): boolean =>
    back === undefined ||
    back === from ||
    (back !== reached && isMenu(back) && (way.length === 1 || returnsToHub || returnFurther.has(reached)))
  const doesNothing = ({ way, from, reached, besides }: Visit): boolean =>
    reached === from && !besides.length && !(isHome(from) && toTheHome.test(way[0]!))

  assert.deepEqual(
    [
      ...walker.flaws,
      ...visits.filter(doesNothing).map((visit) => `${nameOf(visit)}: nothing happens`),
      ...visits.filter((visit) => !returnsWell(visit)).map((visit) => `${nameOf(visit)}: back leads to ${visit.back}`),
    ],
    [],
  )
}

/** Screens do not disturb each other: each is the same after the others as it was before them. */
export async function assertSameBackwards(walker: Walker, visits: readonly Visit[]): Promise<void> {
  const differences: unknown[] = []
  for (const first of visits.toReversed()) {
    const second = await walker.visit(first.way)
    for (const fact of ['from', 'reached', 'back', 'besides', 'words'] as const) {
      // The home shows the cards once any screen has fetched them.
      if (fact === 'words' && isHome(first.reached)) continue
      const [before, after] = [first, second].map((visit) => String(visit[fact] ?? '').split('\n'))
      const onlyIn = (one: string[], other: string[]): string[] => one.filter((line) => !other.includes(line))
      const [gone, come] = [onlyIn(before!, after!), onlyIn(after!, before!)]
      if (gone.length || come.length) differences.push({ way: nameOf(first), fact, gone, come })
    }
  }
  assert.deepEqual([...differences, ...walker.flaws], [])
}

/** What no entry of the walker's menus opens. Each has a journey of its own. */
const beyondTheMenus = {
  'before the sign-in': /LOGIN$|Prelogin|^TrackPending|^FingerprintMPIN|^UsrReg|^RegBy/,
  'frames and parts of other screens': /DashboardLanding$|^OtpModalCommon/,
  'the later step of a service': /^AmendCloseSI|^DepTransferStatement|^RechargeCoupons|^ScheduledTransHisMob/,
  'for other customers': /^MFI|^Plimsy|^QZS|^DormantAccount/,
  'for developers': /^Fragments|Bench$|^Widgets/,
}

export async function assertAllReached(
  walker: Walker,
  visits: readonly Visit[],
  others: readonly string[],
): Promise<void> {
  const seen = new Set(visits.flatMap(({ reached, back }) => [reached, back]))
  const isBeyond = (screen: string): boolean => Object.values(beyondTheMenus).some((kind) => kind.test(screen))
  assert.deepEqual(
    (await walker.screens()).filter((screen) => !seen.has(screen) && !isBeyond(screen)).toSorted(),
    others.toSorted(),
  )
}
