/*
 * Supplies the rules by which an application becomes a signed order: what is checked, how the bids
 * are frozen and how the OTP is asked for. The flow calls settleHold first, so that the check
 * compares the bids with a settled balance. Freezing then completes the branch code and drops
 * empty rows, and the sign-off builds its record from that frozen order, not from the page.
 */
import { type SignOffRules, whileBusy } from '#core'
import { ifscOfBranch } from '../../shared/accounts/branch'
import { spendable } from '../../shared/accounts/own'
import { amountAbove } from '../../shared/orders/amount'
import { settleBalance } from '../../shared/orders/debit'
import { type OrderRules, type Problem, tell } from '../../shared/orders/kit'
import { type Application, type Order, recordOf } from './application'
import { type Bid, type BidEntry, bidOf, fieldOf, heldBid, ipoapply_BidDetails, type Limit } from './bids'
import { heldForOtp, judge, termsNeeded } from '../sign-off'

export interface ApplicationEntry {
  readonly application: Application
  readonly entries: readonly BidEntry[]
  readonly limits: readonly Limit[]
  /** Of the branch that pays; empty where its look-up gave nothing. */
  readonly ifsc: string
  readonly isAgreed: boolean
}

/** The highest bid is blocked. A change takes the place of an earlier one, which the balance lacks already. */
function newlyHeld({ before, rules }: Application, entries: readonly BidEntry[]): (Bid & { row: number }) | undefined {
  // The row is attached before empty rows drop out, so it still names the place on the page: if
  // only the second row holds a bid, its row stays 1.
  const bids = entries.flatMap((entry, row) => {
    const bid = bidOf(entry, rules)
    return bid ? [{ ...bid, row }] : []
  })
  // A change gives undefined, so neither settleHold nor beyondBalance looks at the balance for it.
  return before ? undefined : heldBid(bids)
}

/** Before the check: money may have come in for these shares. */
export async function settleHold(application: Application, entries: readonly BidEntry[]): Promise<void> {
  const held = newlyHeld(application, entries)
  if (held) await settleBalance(application.account.acctId, held.value)
}

function beyondBalance(application: Application, entries: readonly BidEntry[]): readonly Problem[] {
  const held = newlyHeld(application, entries)
  // The problem is tied to the share field of the row whose bid sets the hold.
  return held ? amountAbove(spendable(application.account.acctId), held.value, fieldOf(held.row, 'Noofshares')) : []
}

function check({ application, entries, limits, isAgreed }: ApplicationEntry): Problem[] {
  const { before, rules } = application
  // Compares the bids as bidOf reads them, not the typed text. A row without a bid becomes null in
  // the JSON, so moving a bid to another row counts as a change.
  const bidsIn = (rows: readonly BidEntry[]): string => JSON.stringify(rows.map((row) => bidOf(row, rules)))
  // An untouched change ends here with this one problem; limits and terms are not looked at.
  if (before && bidsIn(before) === bidsIn(entries)) return [{ code: 'BA-COM-ERROR', text: 'IPO_NOT_MODIFIED' }]
  // The balance is compared only if ipoapply_BidDetails has nothing to report, whereas missing
  // consent is added in either case.
  return [
    ipoapply_BidDetails(entries, rules, limits) ?? beyondBalance(application, entries),
    isAgreed ? [] : termsNeeded,
  ].flat()
}

async function freeze({ application, entries, ifsc: known }: ApplicationEntry): Promise<Order | undefined> {
  // The flow's own look-up may have left the code empty, so it is tried once more here. If it is
  // still missing, the customer is told and no order comes about.
  const ifsc = known || (await whileBusy(() => ifscOfBranch(application.account.brnchId)))
  // Rows without a bid drop out, so recordOf numbers the remaining ones from 1 without gaps.
  if (ifsc) return { application, ifsc, bids: entries.flatMap((entry) => bidOf(entry, application.rules) ?? []) }
  await tell({ code: 'BA_COM_ERROR', text: 'IPO_IFSC_MISSING' })
  return undefined
}

const ipoapply_sendotp = (order: Order): SignOffRules => ({
  ...heldForOtp({
    name: 'ipoApplyOTPGeneration',
    paint: true,
    record: () => recordOf(order),
    refusedRequest: { other: { code: 'ERR-AddBenf-001' } },
    refusedCheck: {
      // The account cannot hold as much: back to the bids.
      HOLD_FAILED: { code: 'QPLD-ERROR-001', entry: 'empty', leave: true },
      'OTP-LOCKSERVICE-FAILED': { code: 'QPLD-ERROR-001', entry: 'empty', spent: true },
      OTPTIME: { code: 'QPLD-ERROR-001', entry: 'empty', wait: true },
    },
  }),
  ids: { otpPanel: 'otpmain_main_div', reference: 'refno' },
})

export const applicationRules = (opened: () => void): OrderRules<ApplicationEntry, Order> => ({
  check,
  freeze,
  // Joins the caller's hook to the sign-off; ApplyFlow uses it to show the OTP panel on the phone.
  signOff: (order) => ({ ...ipoapply_sendotp(order), opened }),
  judge,
  whereabouts: 'own list',
  unreferenced: true,
})
