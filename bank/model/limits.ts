import { differenceInMinutes, isToday } from 'date-fns'
import { Refusal } from '../wire'
import type { Customer } from './customer'
import { rupees } from './money'
import { customersHave } from './records'
import type { Road, Wish } from './transfers'

/** The least and the most of one transfer, and the most of a day. */
export type Limits = Readonly<Record<'least' | 'most' | 'daily', number>>
/** Between a customer's own accounts there is none. */
export type LimitedRoad = Exclude<Road, 'OWN'>
interface OwnLimits extends Limits {
  readonly account: string
  readonly road: LimitedRoad
}
declare global {
  interface CustomerRecords {
    /** What the customer has set; the latest for an account and road holds. */
    readonly ownLimits: OwnLimits[]
  }
}
customersHave('ownLimits', () => [])

const inRupees = {
  INTRA: [1, 10_00_000, 10_00_000],
  NEFT: [1, 10_00_000, 10_00_000],
  RTGS: [2_00_000, 10_00_000, 10_00_000],
  IMPS: [1, 2_00_000, 5_00_000],
  minor: [1, 5_000, 10_000],
} as const

export function bankLimits(road: LimitedRoad, { traits }: Customer): Limits {
  const [least, most, daily] = inRupees[traits.minorProduct && road !== 'RTGS' ? 'minor' : road]
  return { least: rupees(least), most: rupees(most), daily: rupees(daily) }
}
export const ownLimitsOf = (account: string, road: LimitedRoad, { ownLimits }: Customer): Limits | undefined =>
  ownLimits.findLast((own) => own.account === account && own.road === road)

/** The bank's limit of a day counts all of a customer's accounts together; their own counts the one it was set for. */
export function checkLimits({ road, from, amount }: Wish, customer: Customer): void {
  if (road === 'OWN') return
  const today = customer.transfers.filter((one) => one.road === road && one.status !== 'failed' && isToday(one.date))
  const own = ownLimitsOf(from.id, road, customer)
  if (own)
    holdTo(
      own,
      amount,
      today.filter((one) => one.from === from.id),
    )
  holdTo(bankLimits(road, customer), amount, today)
}

/** What a payee can be sent at most until they have been one for so many minutes. */
const firstLimits = [
  [30, 5_000],
  [24 * 60, 25_000],
  [48 * 60, 50_000],
] as const
export function checkNewPayee(added: Date, amount: number, { traits }: Customer): void {
  const limits = traits.minorProduct ? firstLimits.slice(0, 1) : firstLimits
  const [, most = Infinity] = limits.find(([minutes]) => differenceInMinutes(new Date(), added) < minutes) ?? []
  if (amount > rupees(most))
    throw new Refusal('LIMIT-EXD', `This payee is new: ${inWords(rupees(most))} at most for now.`)
}

const inWords = (limit: number): string => `₹${(limit / 100).toLocaleString('en-IN')}`
function holdTo({ least, most, daily }: Limits, amount: number, today: readonly { readonly amount: number }[]): void {
  if (amount < least || amount > most)
    throw new Refusal('LIMIT-EXD', `This transfer must be between ${inWords(least)} and ${inWords(most)}.`)
  if (today.reduce((sum, one) => sum + one.amount, amount) > daily)
    throw new Refusal('LIMIT-EXD', `This transfer would pass your limit of ${inWords(daily)} a day.`)
}
