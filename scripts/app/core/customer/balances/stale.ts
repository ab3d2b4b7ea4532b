import { ask } from '#morvane'
import { whileBusy } from '../../page/busy/kit'
import { setShown } from '../../page/elements/elements'
import { say } from '../../page/messages/kit'
import { summaryIn, summaryRequest } from '../context/kit'
import { askedAnew, renewContext } from '../context/renewed'

/** The accounts whose new balance was asked for after a payment, and has not come, each with its latest request. */
export const awaitedBalances = new Map<string, object>()

/** The bank may book an order a while after its answer got lost: a balance fetched sooner settles nothing. */
const bookingTime = 60_000
let doubtedUntil: number | undefined

/** After an order whose outcome is unknown. */
export function doubtBalances(): void {
  doubtedUntil = Date.now() + bookingTime
}

export const areBalancesStale = (): boolean =>
  gCustomerContext.refreshFlag || awaitedBalances.size > 0 || doubtedUntil !== undefined

interface BalancesShown {
  /** Puts the new balances on the page. */
  readonly paint?: () => void
  /** The page's own remark that they are old. Without one the customer gets a message. */
  readonly remark?: string
  /** A question that goes out together with this one: where it has failed, the customer knows that already. */
  readonly besides?: Promise<boolean>
}

/** For every screen that shows balances: fetches them if an order has left them stale, and says so when it cannot. */
export async function renewBalances({ paint, remark, besides }: BalancesShown = {}): Promise<void> {
  if (gOffline || !areBalancesStale()) return
  const place = remark ? document.getElementById(remark) : null
  const isRenewed = await whileBusy(fetchBalances)
  if (place?.isConnected === false) return
  if (isRenewed) paint?.()
  if (place) setShown(place.id, !isRenewed)
  else if (!isRenewed && (await besides) !== false) await say('BALANCES-STALE')
}

function fetchBalances(): Promise<boolean> {
  const asked = Date.now()
  const isLatest = askedAnew()
  const fetched: Promise<boolean> = ask('Customer360SummaryView_Req', summaryRequest(), {
    reply: 'Customer360SummaryView',
  }).then(({ status, body }) => {
    // Who comes back from a partner twice asks twice: the later answer stands for both.
    if (fetched !== latest) return latest
    const summary = status === 'success' && summaryIn(body?.getCustomer360SummaryRep)
    // Whoever has signed out meanwhile is not brought back.
    if (!summary || !gCustomerContextFlag || !isLatest()) return false
    renewContext(summary)
    awaitedBalances.clear()
    if (doubtedUntil !== undefined && asked > doubtedUntil) doubtedUntil = undefined
    return true
  })
  return (latest = fetched)
}
let latest: Promise<boolean>
