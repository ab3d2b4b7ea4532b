import { answeredSoon, ask, SharedQuestion } from '#morvane'
import { hasStoppedWaiting, isAtStake, quietly, whileBusy } from '../../page/busy/kit'
import { setShown } from '../../page/elements/elements'
import { say } from '../../page/messages/kit'
import { summaryIn, summaryRequest } from '../context/kit'

/**
 * Whether what the bank said of the accounts is still true, and whether anybody may wait for better. Pages show what is
 * there and call `renewBalances`; who would refuse awaits `settleAccounts`.
 */

/** What was said longer ago is old: money comes and goes elsewhere, too, and so do blocks. */
const freshFor = 60_000
/** The bank may book an order a while after its answer got lost: a balance fetched sooner settles nothing. */
const bookingTime = 60_000

/** No two are the same, so that it is known whether the bank was asked before an order or after it. */
let latestMoment = 0
const moment = (): number => (latestMoment = Math.max(latestMoment + 0.01, Date.now()))

/** When the bank was asked for what is on hand. */
let askedAt = 0
let toldAt = 0
export const accountsAreTold = (): void => void (toldAt = Date.now())
/** A clock that was set back tells no age. */
const areOld = (): boolean => Math.abs(Date.now() - toldAt) > freshFor

/** An order that may be missing from what is on hand, and from all that the bank is asked for `until` then. */
export interface Missing {
  readonly since: number
  readonly until: number
}
/** By the account that paid, if one did and it is known that it has. */
export const missing = new Map<string, Missing>()
let orderedAt = 0

export function miss(account: string, time = 0): Missing {
  orderedAt = moment()
  const order = { since: orderedAt, until: orderedAt + time }
  missing.set(account, order)
  return order
}

/** An order is missing from what is on hand, or may be, or the bank could not be asked anew. */
const areWrong = (): boolean => gCustomerContext.refreshFlag || missing.size > 0

/** What is reckoned from them is right. While an order is under way nobody knows whether they have it already. */
export const areBalancesTrue = (): boolean => !areWrong() && !areOld() && !isAtStake()

/** The bank has not been asked since the customer's last order. */
const isOrderMissing = (): boolean => [...missing.values()].some(({ since }) => since > askedAt)

/** What is on hand may refuse the customer; else nobody knows, and the bank decides. */
export const areAccountsKnown = (): boolean => !gCustomerContext.refreshFlag && !isOrderMissing()

/**
 * What the bank has said is not so any more, because of
 * - an `order`: all is asked for anew, or the balance of the `account` that paid
 * - a `doubt`: nobody knows whether an order was carried out
 * - a `visit`: the customer has been where they pay without this app
 * - a `refusal`: it speaks against what the customer wants, or the bank does
 */
export function outdateBalances(because: 'order' | 'doubt' | 'visit' | 'refusal', account?: string): void {
  const { app } = morvane
  if (because === 'visit') [toldAt, orderedAt] = [0, moment()]
  else if (because === 'doubt') miss('in doubt', bookingTime)
  else if (because === 'refusal') app.setRefreshContext()
  else if (account) {
    gLastAcctId = account
    app.getCASABalanceRefreshBase()
  } else {
    miss('any')
    app.setRefreshContext()
    app.getCustomerContext()
  }
}

interface Shown {
  /** Puts the new figures on the page, unless the customer has left it. */
  readonly paint?: () => void
  /** The page's own remark that they are old. */
  readonly remark?: string
}

/**
 * For a page that shows them: nobody waits, and the new figures take the place of the old. Where they are known to be
 * wrong and stay so, the customer reads that, in a message unless the page has a remark.
 */
export async function renewBalances(shown: Shown = {}): Promise<void> {
  const { launchid } = loader
  const isWarned = areWrong() && !shown.remark
  // Those that an earlier question has brought since do not show beside the remark yet.
  const areDue = !areBalancesTrue() || (shown.remark && document.querySelector(`#${shown.remark}:not(.dispnone)`))
  if (!gOffline && areDue && !(await renew(shown)) && isWarned && launchid === loader.launchid)
    await say('BALANCES-STALE')
}

async function renew({ paint, remark }: Shown = {}): Promise<boolean> {
  const { launchid } = loader
  const showStale = (isStale: boolean): void => {
    if (launchid === loader.launchid && remark && document.getElementById(remark)) setShown(remark, isStale)
  }
  const renewal = fetchAccounts()
  // Nobody takes the balance from before their payment for the one after it.
  if ((await answeredSoon(renewal)) === undefined && areWrong()) showStale(true)
  const isRenewed = await renewal
  if (isRenewed && launchid === loader.launchid) paint?.()
  showStale(!isRenewed)
  return isRenewed
}

/**
 * Before the customer is refused by what the bank said earlier, or reads a list that lacks an order of theirs: what it
 * says now is waited for. Without an answer nothing is known, and any refusal is left to the bank. Nobody waits long
 * for what only might have changed.
 */
export async function settleAccounts(isRefusal = false, shown?: Shown): Promise<void> {
  if (gOffline || (!isRefusal && areAccountsKnown())) return
  outdateBalances('refusal')
  await whileBusy(() => (isOrderMissing() ? renew(shown) : answeredSoon(renew(shown))))
}

/** A browser has as few as six connections to a host, and a question that hangs keeps one: others need some, too. */
const question = new SharedQuestion<boolean>(4)
/** Something has happened since, of which no earlier question can tell. */
const isUntold = (): boolean => areWrong() || toldAt === 0

/** An answer that was asked for before the customer's order, or came to nothing, is no help. */
export const fetchAccounts = (): Promise<boolean> => question[isUntold() ? 'ask' : 'join'](() => quietly(fetch))

async function fetch(): Promise<boolean> {
  const asked = moment()
  const isSignedIn = gCustomerContextFlag
  const options = { reply: 'Customer360SummaryView', callId: '123', paint: true }
  const { status, errors, body } = await ask('Customer360SummaryView_Req', summaryRequest(), options)
  // Whoever has signed out meanwhile is not brought back.
  if (isSignedIn && !gCustomerContextFlag) return false
  // An earlier answer knows nothing of a later order: the bank is asked anew, unless the customer has given up.
  if (asked < orderedAt) return isUntold() ? !hasStoppedWaiting() && quietly(fetch) : true
  if (asked < askedAt) return true
  // Nothing may be refused by figures that are old and stay so.
  if (status !== 'success' || !summaryIn(body?.getCustomer360SummaryRep))
    return (morvane.app.setRefreshContext(), false)
  askedAt = asked
  for (const [account, { until }] of missing) if (until < asked) missing.delete(account)
  morvane.app.Customer360V_cb('', '', status, errors, body as Record<string, unknown>)
  return true
}
