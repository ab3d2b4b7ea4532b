/*
 * Builds an application from the customer's choice or from a stored order, and turns the confirmed
 * order into the bank's record. Both ways in bring their fields under common names and pass
 * through termsIn, which derives the rules for the bids. If lot or band is unreadable the result
 * is undefined, so no application exists without usable rules. The record is made only from the
 * order's own bids.
 */
import { type AccountRecord, plainPaise, readPaise, readText, shownDay } from '#core'
import type { Demat } from '../../shared/demat/kit'
import { typedAmount } from '../../shared/money/rupees'
import { type Bid, type BidEntry, type BidRules, getMinMax, heldBid } from './bids'
import type { Category } from './categories'
import type { Fields } from '../contract'
import { eightDigits, holdingOf } from '../figures'
import type { StoredOrder } from '../orders/orders'

/** The four picks of the first step. */
export interface Choice {
  readonly demat: Demat
  readonly issue: string
  readonly category: Category
  readonly account: AccountRecord
}

/**
 * One list gives both the keys that termsIn reads and the type, and recordOf spreads the same
 * fields into the record. A name added here is therefore also sent to the bank.
 */
const particulars = [
  'CutOffTime',
  'DpId',
  'ClientId',
  'DpName',
  'InvestorCategory',
  'InvestorName',
  'InvestorPan',
  'IssueName',
  'IssueStartDate',
  'IssueEndDate',
  'IssueType',
  'MarketLot',
  'MinOrderQuantity',
  'QuantityMultiple',
  'ScripCode',
  'DiscountType',
  'DiscountValue',
  'PriceBand',
] as const
/** In the order of the bank's record. */
type Particulars = Readonly<Record<(typeof particulars)[number], string>>

/** An application but for its bids. */
export interface Application {
  readonly id: string
  readonly account: AccountRecord
  /**
   * Comes from the chosen account for a new application and from the stored order for a change; it
   * is sent as AccType.
   */
  readonly holding: string
  readonly particulars: Particulars
  readonly rules: BidRules
  /** The bids of the order that is being changed. */
  readonly before?: readonly BidEntry[]
}
/** What the customer confirms. */
export interface Order {
  readonly application: Application
  readonly bids: readonly Bid[]
  readonly ifsc: string
}

/** Nothing where lot or band cannot be read: no bid could be checked. */
function termsIn(fields: Fields): Pick<Application, 'particulars' | 'rules'> | undefined {
  const read = Object.fromEntries(particulars.map((name) => [name, readText(fields[name])])) as Particulars
  // A market lot of 5 with a multiple of 3 gives a lot of 15. Text that does not start with a
  // number gives NaN.
  const lot = Number.parseInt(read.MarketLot, 10) * Number.parseInt(read.QuantityMultiple, 10)
  const band = getMinMax(read.PriceBand)
  // Phrased as not above zero because NaN fails any comparison, so it is turned away together with
  // zero and negative lots.
  if (!band || !(lot > 0)) return undefined
  // A discount that cannot be read counts as none and does not stop the application.
  const discount = readPaise(read.DiscountValue) ?? 0
  return { particulars: read, rules: { lot, band, discount, category: read.InvestorCategory } }
}

export function newApplication({ demat, issue, category, account }: Choice, details: Fields): Application | undefined {
  // Later entries win: the choice and the customer's own data replace whatever the details bring
  // under the same names.
  const terms = termsIn({
    ...details,
    ...demat,
    DpId: demat.DpId || '-',
    InvestorCategory: category.label,
    InvestorName: gCustomerContext.name,
    InvestorPan: gCustomerContext.panNumber,
    IssueName: issue,
    IssueStartDate: shownDay(readText(details.IssueStartDate)),
    IssueEndDate: shownDay(readText(details.IssueEndDate)),
    DiscountType: category.label,
    DiscountValue: category.discount,
  })
  const branch = account.brnchId
  // The prefix makes up for a short branch number: 1234 gives 75601234 and 12345 gives 75612345,
  // eight characters either way, before the result of eightDigits follows.
  const id = `${branch.length === 4 ? '7560' : '756'}${branch}${eightDigits()}`
  return terms && { ...terms, id, account, holding: holdingOf(account) }
}

export function changedApplication(
  id: string,
  { head, bids }: StoredOrder,
  account: AccountRecord,
): Application | undefined {
  // The stored order spells these three names differently, so they are repeated under the ones
  // that termsIn reads.
  const terms = termsIn({
    ...head,
    InvestorName: head.InvestoryName,
    InvestorPan: head.InvestoryPan,
    ScripCode: head.Scripcode,
  })
  // An empty slot becomes a blank row instead of dropping out, so each bid returns to the row it
  // had.
  const before = bids.map((bid) => {
    const price = readPaise(bid?.price)
    // Keeps what stands before the decimal point: 30.00 becomes 30.
    const shares = bid?.shares.split('.')[0] ?? ''
    return { shares, price: price === undefined ? '' : typedAmount(price), isAtCutOff: bid?.isAtCutOff === true }
  })
  return terms && { ...terms, id, account, holding: readText(head.AccType), before }
}

/** What is blocked comes from the very bids that are sent. */
export function recordOf({ application, bids, ifsc }: Order): object {
  // Relies on the order having at least one bid. HoldAmount and MaxShares both come from this one
  // bid, so they belong together.
  const held = heldBid(bids)!
  return {
    CustId: gCustomerContext.customerno,
    AccNumber: application.account.acctId,
    ApplicationId: application.id,
    ifscCode: ifsc,
    isEntryModified: application.before ? 'Y' : 'N',
    CustName: gCustomerContext.name,
    ...application.particulars,
    Status: 'Ordered',
    AccType: application.holding,
    CustEntity: 'individual',
    Mobile: gCustomerContext.mobile,
    BitDetails: bids.map(({ isAtCutOff, shares, price, value }, row) => ({
      BidNumber: String(row + 1),
      CutOffPrice: isAtCutOff ? 'y' : 'n',
      NoOfShares: String(shares),
      BidPrice: typedAmount(price),
      BidValue: plainPaise(value),
    })),
    HoldAmount: plainPaise(held.value),
    MaxShares: String(held.shares),
  }
}
