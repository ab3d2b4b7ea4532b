import { type Paise, readPaise, typedPaise } from '#core'
import { rupees } from '../../shared/money/rupees'
import type { Problem } from '../../shared/orders/kit'
import { mayBidAtCutOff, nameOf, nonInstitutional } from './categories'

/** One of the three rows, as the customer left it. */
export interface BidEntry {
  readonly shares: string
  readonly price: string
  readonly isAtCutOff: boolean
}
export interface Bid {
  readonly shares: number
  readonly price: Paise
  readonly isAtCutOff: boolean
  readonly value: Paise
}
export interface Limit {
  readonly category: string
  /** A category may have none. */
  readonly amount: Paise | undefined
}
/** What the bids of one application have to keep to. */
export interface BidRules {
  /** Shares come in whole multiples of this. */
  readonly lot: number
  readonly band: Band
  readonly discount: Paise
  readonly category: string
}
/** Its upper end is the cut-off price. */
export interface Band {
  readonly minRange: Paise
  readonly maxRange: Paise
}

export const fieldOf = (row: number, part: 'Noofshares' | 'price' | 'checkbox' | 'value'): string =>
  `bid${row + 1}_${part}`

/** "95.00-100.00", "Rs.95 to Rs.100", or the one price of a fixed offer. */
export function getMinMax(priceBand: string): Band | undefined {
  const ends = (priceBand.match(/\d[\d,]*(\.\d+)?/g) ?? []).map((end) => readPaise(end) ?? 0)
  const isBand = ends.length > 0 && ends.length <= 2 && ends.every(Boolean)
  return isBand ? { minRange: Math.min(...ends), maxRange: Math.max(...ends) } : undefined
}
export const shownBand = ({ minRange, maxRange }: Band): string =>
  [...new Set([minRange, maxRange])].map(rupees).join(' – ')

/** Nothing for a row that lacks its shares or its price, or whose figures are beyond counting. */
export function bidOf(entry: BidEntry, { band, discount, category }: BidRules): Bid | undefined {
  const isAtCutOff = entry.isAtCutOff && mayBidAtCutOff(category)
  const [shares, price] = [Number(entry.shares), isAtCutOff ? band.maxRange : typedPaise(entry.price)]
  if (!entry.shares || price === undefined) return undefined
  const value = shares * Math.max(price - discount, 0)
  return Number.isSafeInteger(value) ? { shares, price, isAtCutOff, value } : undefined
}

/** The bid whose value is blocked: the highest, and among equals the one with the most shares. */
export const heldBid = <Ranked extends Pick<Bid, 'value' | 'shares'>>(bids: readonly Ranked[]): Ranked | undefined =>
  [...bids].sort((one, other) => other.value - one.value || other.shares - one.shares)[0]

const refused = (text: string, field: string, figure?: string): Problem => ({
  code: 'BA_COM_ERROR',
  text,
  fields: [field],
  ...(figure && { detail: ` ${figure}` }),
})

function quantityProblem({ shares }: BidEntry, row: number, { lot }: BidRules): Problem | undefined {
  const count = Number(shares)
  if (!shares || (Number.isSafeInteger(count * 100) && count > 0 && count % lot === 0)) return undefined
  return refused('IPOPOPMSG_ID_19', fieldOf(row, 'Noofshares'), String(lot))
}

function priceProblem({ price }: BidEntry, row: number, { band }: BidRules): Problem | undefined {
  const paise = typedPaise(price) ?? 0
  if (!price || (paise >= band.minRange && paise <= band.maxRange)) return undefined
  return refused('IPO_PRICE_BAND', fieldOf(row, 'price'), shownBand(band))
}

/** What is said beyond the limit of a category. For one of them it is the least value, for the others the most. */
const limitTexts = new Map([
  ['Retail Individual Bidders', 'IPOPOPMSG_ID_10'],
  [nonInstitutional, 'IPOPOPMSG_ID_11'],
  ['Eligible Employee', 'IPOPOPMSG_ID_29'],
  ['Eligible Shareholder', 'IPOPOPMSG_ID_30'],
  ['Policy Holders', 'IPOPOPMSG_ID_36'],
])

function limitProblem(entry: BidEntry, row: number, rules: BidRules, limits: readonly Limit[]): Problem | undefined {
  const name = nameOf(rules.category)
  const limit = limits.find(({ category }) => category === name)?.amount
  const [bid, text] = [bidOf(entry, rules), limitTexts.get(name)]
  if (!bid || limit === undefined || !text) return undefined
  const isBeyond = name === nonInstitutional ? bid.value < limit : bid.value > limit
  return isBeyond ? refused(text, fieldOf(row, 'Noofshares'), rupees(limit)) : undefined
}

export const rowProblem = (
  entry: BidEntry,
  row: number,
  rules: BidRules,
  limits: readonly Limit[],
): Problem | undefined =>
  quantityProblem(entry, row, rules) ?? priceProblem(entry, row, rules) ?? limitProblem(entry, row, rules, limits)

/** Every row up to the last one that was begun must be a bid: none is left out of the order unseen. */
export function ipoapply_BidDetails(
  entries: readonly BidEntry[],
  rules: BidRules,
  limits: readonly Limit[],
): Problem | undefined {
  const last = entries.findLastIndex(({ shares, price }) => shares || price)
  for (const [row, entry] of entries.slice(0, Math.max(last, 0) + 1).entries()) {
    const problem = rowProblem(entry, row, rules, limits)
    if (problem) return problem
    if (!bidOf(entry, rules))
      return refused('IPO_BID_INCOMPLETE', fieldOf(row, entry.shares && !entry.price ? 'price' : 'Noofshares'))
  }
  return undefined
}
