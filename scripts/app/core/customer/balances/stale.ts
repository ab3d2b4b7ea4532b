import { ask } from '#morvane'
import { quietly, whileBusy } from '../../page/busy/kit'
import { setShown } from '../../page/elements/elements'
import { say } from '../../page/messages/kit'
import { summaryIn, summaryRequest } from '../context/kit'
import { areAccountsOld, askedAnew, renewContext } from '../context/renewed'

/** The accounts whose new balance was asked for after a payment, and has not come, each with its latest request. */
export const awaitedBalances = new Map<string, object>()

/** The bank may book an order a while after its answer got lost: a balance fetched sooner settles nothing. */
const bookingTime = 60_000
let doubtedUntil: number | undefined

/** After an order whose outcome is unknown. */
export function doubtBalances(): void {
  doubtedUntil = Date.now() + bookingTime
}

/** They are known to be wrong: an order of the customer's is missing, or the bank could not be asked anew. */
export const areBalancesStale = (): boolean =>
  gCustomerContext.refreshFlag || awaitedBalances.size > 0 || doubtedUntil !== undefined

interface Shown {
  /** Puts the new figures on the page. */
  readonly paint?: () => void
  /** The page's own remark that they are old. */
  readonly remark?: string
}
interface Awaited extends Shown {
  /** A question that goes out together with this one: where it has failed, the customer knows that already. */
  readonly besides?: Promise<boolean>
}

/**
 * Before anything is refused by a balance or by the state of an account: the customer waits for what the bank says now.
 * Where it says nothing they read that, in a message unless the page has a remark.
 */
export async function renewBalances({ besides, ...shown }: Awaited = {}): Promise<void> {
  const isTold = await renew(() => whileBusy(fetchBalances), shown)
  if (!isTold && (await besides) !== false) await say('BALANCES-STALE')
}

/** For a page that only shows them, whenever it does: nobody waits, and the new figures take the place of the old. */
export async function renewQuietly(shown: Shown): Promise<void> {
  await renew(() => quietly(fetchBalances), shown)
}

/** False when the customer is still to be told that the figures are old. */
async function renew(fetch: () => Promise<boolean>, { paint, remark }: Shown): Promise<boolean> {
  if (gOffline || !(areBalancesStale() || areAccountsOld())) return true
  const place = remark ? document.getElementById(remark) : null
  const isRenewed = await fetch()
  if (place?.isConnected === false) return true
  if (isRenewed) paint?.()
  if (place) setShown(place.id, !isRenewed)
  return isRenewed || place !== null
}

let latest: Promise<boolean>
let isOnItsWay = false

function fetchBalances(): Promise<boolean> {
  // Where nothing but their age is wrong, an answer that is about to come is new enough.
  if (isOnItsWay && !areBalancesStale()) return latest
  const asked = Date.now()
  const isLatest = askedAnew()
  const fetched: Promise<boolean> = ask('Customer360SummaryView_Req', summaryRequest(), {
    reply: 'Customer360SummaryView',
  }).then(({ status, body }) => {
    // Who comes back from a partner twice asks twice: the later answer stands for both.
    if (fetched !== latest) return latest
    isOnItsWay = false
    // Whoever has signed out meanwhile is not brought back.
    if (!gCustomerContextFlag || !isLatest()) return false
    const summary = status === 'success' && summaryIn(body?.getCustomer360SummaryRep)
    // Nothing may be refused by figures that are old and stay so.
    if (!summary) return (morvane.app.setRefreshContext(), false)
    renewContext(summary)
    awaitedBalances.clear()
    if (doubtedUntil !== undefined && asked > doubtedUntil) doubtedUntil = undefined
    return true
  })
  isOnItsWay = true
  return (latest = fetched)
}
