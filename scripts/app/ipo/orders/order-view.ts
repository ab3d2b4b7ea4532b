/*
 * Fills the page of a single order from what the bank has stored: its facts, its status and a row
 * for each bid. `showOrder` draws on `outcomeOf` for what was allotted, paid and refunded, and on
 * `showStatus`, which the order list uses too. Missing values become empty text, so nothing from
 * an order shown before stays in those places.
 */
import { literal, readText, setShown, setText } from '#core'
import { showFacts } from '../../shared/controls/kit'
import { byId, inputOf } from '../../shared/controls/parts'
import { mayBidAtCutOff } from '../application/categories'
import { shownRupees } from '../figures'
import { bidmaxamount, type StoredOrder } from './orders'

const statuses = new Map([
  ['Ordered', { words: 'LIT_IPO_ORDERED', look: 'warning' }],
  ['Executed', { words: 'LIT_IPO_EXECUTED', look: 'good' }],
  ['Rejected', { words: 'LIT_IPO_REJECTED', look: 'refusal' }],
])

/** Any other status stands as the bank wrote it. */
export function showStatus(id: string, status: string): void {
  const known = statuses.get(status)
  setText(id, known ? literal(known.words) : status)
  // The whole class is replaced, so an earlier look goes; an unknown status gets none.
  byId(id).className = `status ${known?.look ?? ''}`
}

/** What came of the order, once the bank has all of it. */
function outcomeOf({ head, status }: StoredOrder): Record<string, string> {
  // Shares lose their decimals: "40.00" reads "40".
  const outcome = {
    allotted: readText(head.AllocatedShares).split('.')[0]!,
    paid: shownRupees(readText(head.AmountPaid)),
    refund: shownRupees(readText(head.AmountRefund)),
  }
  // Three texts or none: one unreadable amount withholds them all. A "0" is still text and counts
  // as present.
  const isSettled = ['Executed', 'Rejected'].includes(status) && Object.values(outcome).every(Boolean)
  return { ...(isSettled && outcome), reason: status === 'Rejected' ? readText(head.RejectReason) : '' }
}

export function showOrder(id: string, order: StoredOrder): void {
  const { head, bids } = order
  // `bidmaxamount` gives a position in `bids`, not an amount.
  const highest = bids[bidmaxamount(bids)]
  showFacts(byId('beneficiarydetails_main_div'), {
    id,
    IssueName: readText(head.IssueName),
    IssueType: readText(head.IssueType),
    shares: highest?.shares ?? '',
    value: shownRupees(highest?.value ?? ''),
    ...outcomeOf(order),
  })
  showStatus('benStatus', order.status)
  for (const [at, bid] of bids.entries()) {
    const number = at + 1
    // A place without a bid is hidden and its texts are emptied.
    setShown(`bidrow${number}`, bid !== undefined)
    setText(`NoShare${number}`, bid?.shares ?? '')
    setText(`price${number}`, shownRupees(bid?.price ?? ''))
    setText(`bidvalue${number}`, shownRupees(bid?.value ?? ''))
    setShown(`cutoff${number}_checkbox_ctrl_grp_div`, mayBidAtCutOff(readText(head.InvestorCategory)))
    inputOf(`cutoff${number}_checkbox`).checked = bid?.isAtCutOff === true
  }
}
