import { formatPaise, type Paise, readPaise, readText } from '#core'
import type { Transaction } from '../core/bank/statement-request/contract'
import { type Filter, noBound } from './search'

/** A transaction as a list shows it. What the bank left out is empty. */
export interface Line {
  readonly accountId: string
  readonly bookingDateTime: string
  /** The same day as the bank wrote it. */
  readonly booked: string
  readonly description: string
  readonly instrumentNumber: string
  readonly creditDebitIndicator: string
  readonly transactionCurrency: string
  readonly transactionAmount: string
  /** The amount once more, on its side of the ledger. */
  readonly withdrawal: string
  readonly deposit: string
  readonly balanceAmount: string
  readonly paise: Paise | undefined
}
export interface Wording {
  readonly account: string
  readonly rupee: string
  /** The customer's form of one of the bank's days. */
  readonly day: (day: string) => string
}

const indicators: Readonly<Record<string, string>> = { DB: 'Dr', DR: 'Dr', CR: 'Cr' }
const grouped = (paise: Paise | undefined): string => (paise === undefined ? '' : formatPaise(paise))

export function linesOf(transactions: readonly Transaction[], { account, rupee, day }: Wording): Line[] {
  // Converting a day is by far the dearest step, and many lines share theirs.
  const days = new Map<string, string>()
  const shownDay = (booked: string): string => days.get(booked) ?? days.set(booked, day(booked)).get(booked)!
  return transactions.map((transaction) => {
    const indicator = readText(transaction.creditDebitIndicator)
    const creditDebitIndicator = indicators[indicator.toUpperCase()] ?? indicator
    const currency = readText(transaction.transactionCurrency)
    const side = sideOf({ creditDebitIndicator })
    const paise = readPaise(transaction.transactionAmount)
    const booked = readText(transaction.bookingDateTime)
    const amount = grouped(paise)
    return {
      accountId: account,
      bookingDateTime: shownDay(booked),
      booked,
      description: readText(transaction.description),
      instrumentNumber: readText(transaction.instrumentNumber),
      creditDebitIndicator,
      transactionCurrency: currency === 'INR' ? rupee : currency,
      transactionAmount: amount,
      withdrawal: side === 'debit' ? amount : '',
      deposit: side === 'credit' ? amount : '',
      balanceAmount: grouped(readPaise(transaction.balanceAmount)),
      paise,
    }
  })
}

/** A line without an indicator gets no sign. */
export const sideOf = ({ creditDebitIndicator }: Pick<Line, 'creditDebitIndicator'>): 'credit' | 'debit' | undefined =>
  creditDebitIndicator === 'Dr' ? 'debit' : creditDebitIndicator ? 'credit' : undefined

const kept: Readonly<Record<string, readonly string[]>> = { 1: ['Dr', 'Cr'], C: ['Cr'], D: ['Dr'] }
const boundIn = (text: string): Paise | undefined => (text === noBound ? undefined : readPaise(text))

/** What was left open, or is zero, sets no limit. */
export const boundsOf = ({ min, max }: Pick<Filter, 'min' | 'max'>): { low: Paise; high: Paise } => ({
  low: boundIn(min) ?? 0,
  high: boundIn(max) || Infinity,
})

/** Both bounds count as inside. Remarks are found in capitals and small letters alike. */
export function narrowed(lines: readonly Line[], filter: Filter): Line[] {
  const { low, high } = boundsOf(filter)
  const words = filter.remarks.toUpperCase()
  return lines.filter(
    ({ creditDebitIndicator, paise = 0, description }) =>
      (kept[filter.type]?.includes(creditDebitIndicator) ?? true) &&
      paise >= low &&
      paise <= high &&
      description.toUpperCase().includes(words),
  )
}

/** The lines of a day together, the days in the order in which they first appear. */
export function byDay(lines: readonly Line[]): Line[] {
  const days = new Map<string, Line[]>(lines.map(({ bookingDateTime }) => [bookingDateTime, []]))
  for (const line of lines) days.get(line.bookingDateTime)!.push(line)
  return [...days.values()].flat()
}
