import { shownDay } from '../days/days'
import { groupedAsGiven } from '../../page/formats/money'
import type { Transaction, TransactionRow } from './contract'

/** " UPI PAYMENT TO SHOP " becomes "Upi payment to shop". */
export function asSentence(narration: string | null | undefined): string {
  const text = (narration ?? '').trim().toLowerCase()
  return text.charAt(0).toUpperCase() + text.slice(1)
}

export const transactionRow = (transaction: Transaction): TransactionRow => ({
  accountId: transaction.accountId ?? '',
  bookingDateTime: shownDay(transaction.bookingDateTime),
  transactionAmount: groupedAsGiven(transaction.transactionAmount),
  transactionCurrency: transaction.transactionCurrency ?? '',
  description: asSentence(transaction.description),
  creditDebitIndicator: transaction.creditDebitIndicator ?? '',
  deposit: groupedAsGiven(transaction.deposit),
  withdrawal: groupedAsGiven(transaction.withdrawal),
  id: transaction.id ?? '',
  balanceAmount: groupedAsGiven(transaction.balanceAmount),
})

export const isCredit = ({ creditDebitIndicator = '' }: Pick<Transaction, 'creditDebitIndicator'>): boolean =>
  creditDebitIndicator.toUpperCase() === 'CR'

const blank = Object.fromEntries(Object.keys(transactionRow({})).map((field) => [field, ''])) as TransactionRow
/** What stands in a list until its transactions have come. */
export const emptyTransactions = (count: number): TransactionRow[] =>
  Array.from({ length: count }, () => ({ ...blank }))
