/*
 * Turns an application and its bids into one flat record of texts, keyed by the names of the
 * page's fields. Before the bids are fixed it is called without them, and the three bid lines come
 * out empty. The particulars are spread first, so that later entries of the same name, such as the
 * dates, replace them with their formatted texts.
 */
import { appDay, literal } from '#core'
import { accountFacts } from '../../shared/accounts/own'
import { availableRupees, rupees } from '../../shared/money/rupees'
import type { Application } from './application'
import { type Bid, heldBid, shownBand } from './bids'
import { captionsOf } from './categories'
import { shownCutOff } from '../figures'

/**
 * A bid for 30 shares reads as 30 × its price, with the cut-off caption in brackets after it if it
 * is at cut-off.
 */
function lineOf(bid: Bid | undefined): string {
  if (!bid) return ''
  const cutOff = bid.isAtCutOff ? ` (${literal('LIT_IPO_CUTOFF')})` : ''
  return `${bid.shares} × ${rupees(bid.price)}${cutOff}`
}

/** What the page says of an application, and of its bids once they are fixed. */
export function factsOf(
  { id, account, particulars, rules }: Application,
  bids: readonly Bid[] = [],
): Record<string, string> {
  const held = heldBid(bids)
  return {
    ...particulars,
    id,
    IssueStartDate: appDay(particulars.IssueStartDate),
    IssueEndDate: appDay(particulars.IssueEndDate),
    MinOrderQuantity: literal('LIT_IPO_LEAST').replace('<#>', particulars.MinOrderQuantity),
    category: captionsOf(rules.category).name,
    ...accountFacts(account.acctId),
    balance: availableRupees(account),
    cutOffTime: shownCutOff(particulars.CutOffTime),
    band: shownBand(rules.band),
    cutOffPrice: rupees(rules.band.maxRange),
    discount: rules.discount ? rupees(rules.discount) : '',
    lot: String(rules.lot),
    bid1: lineOf(bids[0]),
    bid2: lineOf(bids[1]),
    bid3: lineOf(bids[2]),
    held: held ? rupees(held.value) : '',
  }
}
