/*
 * Holds a fixed list of share issues and fills the records of full customers with a demat account
 * and four sample orders. Closing dates are counted from today, so one number decides both whether
 * an issue is open and which dates are shown for it. The sample orders are built from the list by
 * position and from the customer's first demat account, which therefore has to exist before them.
 * Prices in the list are rupees, while the outcome of an order is in paise.
 */
import { addDays, subDays } from 'date-fns'
import type { Customer } from './customer'
import { forFullCustomers } from './customers'
import { day } from './day'
import { plain, rupees } from './money'
import { customersHave } from './records'

/** Public offers of shares, the customers' demat accounts and their orders. */
export interface Issue {
  readonly name: string
  readonly scrip: string
  readonly lot: number
  /** Rupees a share. */
  readonly band: readonly [least: number, most: number]
  /** Days from today. */
  readonly closesIn: number
  /** Rupees off each share, by the code of the category. An issue without categories is for "HNI" alone. */
  readonly discounts: Readonly<Record<string, number>>
}
/**
 * The sample orders pick issues by their position here and write that position into their ids, so
 * a new issue belongs at the end. A negative `closesIn` means that the issue has closed.
 */
export const issues: readonly Issue[] = [
  {
    name: 'Kaveri Sunfields Ltd',
    scrip: 'KAVSUN',
    lot: 14,
    band: [95, 100],
    closesIn: 2,
    discounts: { 12: 0, 21: 5, 22: 10 },
  },
  {
    name: 'Nilgiri Pantry Ltd',
    scrip: 'NILPAN',
    lot: 10,
    band: [210, 220],
    closesIn: 3,
    discounts: { 12: 0, 21: 0, 23: 0, 24: 0 },
  },
  { name: 'Tunga Freightways Ltd', scrip: 'TUNFRT', lot: 500, band: [420, 440], closesIn: 4, discounts: {} },
  { name: 'Deccan Loomworks Ltd', scrip: 'DECLOM', lot: 25, band: [58, 60], closesIn: 1, discounts: { 21: 0 } },
  { name: 'Palar Ceramics Ltd', scrip: 'PALCER', lot: 50, band: [140, 150], closesIn: -40, discounts: { 21: 0 } },
  { name: 'Varada Papers Ltd', scrip: 'VARPAP', lot: 40, band: [72, 75], closesIn: -100, discounts: { 21: 0 } },
]
/**
 * The name has to match exactly. The closing day itself counts as open whatever the hour, and a
 * closed issue gives undefined just as an unknown one does.
 */
export const openIssue = (name: string): Issue | undefined =>
  issues.find((issue) => issue.name === name && issue.closesIn >= 0)

/** In the order in which the app reads their limits. The non-institutional one is a least value. */
export const categories = [
  { code: '21', name: 'Retail Individual Bidders', limit: 2_00_000 },
  { code: '12', name: 'Non- Institutional Bidders', limit: 2_00_000 },
  { code: '22', name: 'Eligible Employee', limit: 5_00_000 },
  { code: '23', name: 'Eligible Shareholder', limit: 2_00_000 },
  { code: '24', name: 'Policy Holders', limit: 2_00_000 },
] as const

/**
 * Bidding starts five days before it closes, and the least order is one lot. A band of [95, 100]
 * is written as "95.00-100.00".
 */
export function particularsOf({ closesIn, lot, band, scrip }: Issue): Record<string, string> {
  const closes = addDays(new Date(), closesIn)
  return {
    CutOffTime: `${day(closes)} 15:30:00`,
    IssueStartDate: day(subDays(closes, 5)),
    IssueEndDate: day(closes),
    IssueType: 'Book Building',
    MarketLot: String(lot),
    MinOrderQuantity: String(lot),
    PriceBand: band.map((price) => plain(rupees(price))).join('-'),
    QuantityMultiple: '1',
    ScripCode: scrip,
  }
}

export interface Demat {
  readonly AccNumber: string
  readonly DpName: string
  readonly NickName: string
  readonly RegDate: string
  readonly DpId?: string
  readonly ClientId: string
}
/**
 * Numbers are kept as text: prices and values in rupees with two decimals, `CutOffPrice` as "y" or
 * "n".
 */
export type Bid = Readonly<Record<'BidNumber' | 'CutOffPrice' | 'NoOfShares' | 'BidPrice' | 'BidValue', string>>
export interface IpoOrder {
  readonly id: string
  readonly made: Date
  readonly issue: string
  readonly category: string
  readonly discount: string
  readonly account: string
  readonly accountType: string
  readonly demat: Pick<Demat, 'DpName' | 'DpId' | 'ClientId'>
  readonly bids: readonly Bid[]
  /** The part of the account's hold that is this order's. */
  readonly held: number
  /** "Success" once the exchange has taken it. */
  readonly status: 'Ordered' | 'Success' | 'Rejected'
  readonly outcome?: {
    readonly shares: number
    readonly paid: number
    readonly refund: number
    readonly reason?: string
  }
}
declare global {
  interface CustomerRecords {
    demats: Demat[]
    /** The newest first. */
    ipoOrders: IpoOrder[]
  }
}

customersHave(
  'demats',
  forFullCustomers((tail, { accounts }) => [
    {
      AccNumber: accounts[0]!.id,
      DpName: 'NSDL',
      NickName: 'MY SHARES',
      RegDate: '07-03-2024',
      DpId: 'IN300999',
      ClientId: `104455${tail}`,
    },
  ]),
)

/** The samples block nothing, so that every balance of the sandbox starts round. */
function sampleOrders(tail: string, { demats: [demat] }: Customer): IpoOrder[] {
  const order = (at: number, daysAgo: number, status: IpoOrder['status'], outcome?: IpoOrder['outcome']): IpoOrder => {
    const { name, lot, band } = issues[at]!
    // A bid at the top of the band is marked as one at the cut-off price; the second sample bid,
    // for two lots at the bottom, is not.
    const bid = (number: number, shares: number, price: number): Bid => ({
      BidNumber: String(number),
      CutOffPrice: price === band[1] ? 'y' : 'n',
      NoOfShares: String(shares),
      BidPrice: plain(rupees(price)),
      BidValue: plain(rupees(shares * price)),
    })
    return {
      id: `7560102140${tail}000${at}`,
      made: subDays(new Date(), daysAgo),
      issue: name,
      category: 'Retail Individual Bidders~Individual Investors / NRI/ HUF (Bid amount does not exceed Rs 2 lacs)',
      discount: '0',
      account: demat!.AccNumber,
      accountType: 'Single',
      demat: demat!,
      bids: [bid(1, lot, band[1]), bid(2, 2 * lot, band[0])],
      held: 0,
      status,
      ...(outcome && { outcome }),
    }
  }
  // Newest first, and each was made within the five days before its issue closes. The amounts
  // follow from the larger bid: 100 shares at 140 are 14,000 rupees, of which 7,500 are paid and
  // 6,500 refunded; the rejected order gets back all of 80 × 72 = 5,760.
  return [
    order(3, 0, 'Ordered'),
    order(1, 1, 'Success'),
    order(4, 42, 'Success', { shares: 50, paid: rupees(7_500), refund: rupees(6_500) }),
    order(5, 101, 'Rejected', {
      shares: 0,
      paid: 0,
      refund: rupees(5_760),
      reason: 'The PAN does not match the demat account',
    }),
  ]
}
customersHave('ipoOrders', forFullCustomers(sampleOrders))
