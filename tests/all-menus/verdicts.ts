import { isHome, type Visit, type Walker } from './walker'

const nameOf = ({ way }: Visit): string => way.join(' › ')

/** These have one way back, from whichever menu they were opened. */
const returnFurther = new Set([
  'AddBeneficiary',
  'AssistedServiceReqStatus',
  'BankStatement',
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
 * The entries that do nothing, and those whose way back leads astray. Customers of microfinance return from a service
 * to a hub, however they came.
 */
export function deadEnds(visits: readonly Visit[], returnsToHub = false): string[] {
  const menus = new Set(visits.filter(({ entries }) => entries.length).map(({ reached }) => reached))
  /** Not every customer is offered the menu of positive pay, but everybody returns to it from there. */
  const isMenu = (place: string): boolean =>
    isHome(place) || /GlobalSearch|AccountDashboard|PositivePayMenu/.test(place) || menus.has(place)

  /** A shortcut of the home or the search passes over the screen's own menu: back may lead to that. */
  const returnsWell = ({ way, from, reached, back }: Visit): boolean =>
    back === undefined ||
    back === from ||
    (back !== reached && isMenu(back) && (way.length === 1 || returnsToHub || returnFurther.has(reached)))
  const doesNothing = ({ way, from, reached, besides }: Visit): boolean =>
    reached === from && !besides.length && !(isHome(from) && toTheHome.test(way[0]!))

  return [
    ...visits.filter(doesNothing).map((visit) => `${nameOf(visit)}: nothing happens`),
    ...visits.filter((visit) => !returnsWell(visit)).map((visit) => `${nameOf(visit)}: back leads to ${visit.back}`),
  ]
}

/** The walk may last over midnight: what a page says of today is then another day. */
const withoutDays = (words: string): string => words.replace(/\b\d\d?[-/ ]\w{2,3}[-/ ]\d{4}\b/g, 'that day')

/** Screens do not disturb each other: each is the same after the others as it was before them. */
export async function differencesBackwards(walker: Walker, visits: readonly Visit[]): Promise<string[]> {
  const differences: string[] = []
  for (const first of visits.toReversed()) {
    const second = await walker.visit(first.way)
    for (const fact of ['from', 'reached', 'back', 'besides', 'words'] as const) {
      // The home shows the cards once any screen has fetched them. The challans leave the new balance out for a minute
      // after a partner's page that takes money.
      if (fact === 'words' && (isHome(first.reached) || first.reached.endsWith('GSTChallan'))) continue
      const [before, after] = [first, second].map((visit) => withoutDays(String(visit[fact] ?? '')).split('\n'))
      const onlyIn = (one: string[], other: string[]): string[] => one.filter((line) => !other.includes(line))
      const [gone, come] = [onlyIn(before!, after!), onlyIn(after!, before!)]
      if (gone.length || come.length)
        differences.push(`${nameOf(first)}: ${fact} was "${gone.join(' | ')}", and is "${come.join(' | ')}"`)
    }
  }
  return differences
}

/** What no entry of the walker's menus opens. Each has a journey of its own. */
const beyondTheMenus = {
  'signing in': /LOGIN$|Prelogin|^FingerprintMPIN|^Foro?go?t|^Demographic/,
  'for visitors': /^UsrReg|^RegBy|^Apply(Now|Savings|Deposits)|^AppStatus|^ViewDemo|^TrackPending|^FAQ/,
  'frames and parts of other screens': /DashboardLanding$|^OtpModalCommon/,
  'the later step of a service':
    /^AmendCloseSI|^DepTransferStatement|^RechargeCoupons|^ScheduledTransHisMob|^ReportTransaction/,
  'for other customers': /^MFI|^Plimsy|^QZS|^DormantAccount|^UpdatePAN/,
  'not offered yet': /^PMSBY|^HealthKELMAROALTO/,
  'for developers': /^Fragments|Bench$|^Widgets|^Charts|^Workflow|^OfflineDataSummary/,
}

/** The screens with a page for this device that the walk has not come to, and should have. */
export async function unreached(walker: Walker, visits: readonly Visit[]): Promise<string[]> {
  const seen = new Set(visits.flatMap(({ reached, back }) => [reached, back]))
  const isBeyond = (screen: string): boolean => Object.values(beyondTheMenus).some((kind) => kind.test(screen))
  return (await walker.screens()).filter((screen) => !seen.has(screen) && !isBeyond(screen))
}
