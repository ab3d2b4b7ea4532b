/*
 * Turns the bank's transactions into rows of display texts, and makes the blank rows that hold
 * their place. Both come from `transactionRow`, so they have the same fields.
 */
import { appDay } from '../days/days'
import { groupedAsGiven } from '../../page/formats/money'
import type { Transaction, TransactionRow } from './contract'

export const transactionRow = (transaction: Transaction): TransactionRow => ({
  accountId: transaction.accountId ?? '',
  bookingDateTime: appDay(transaction.bookingDateTime),
  transactionAmount: groupedAsGiven(transaction.transactionAmount),
  transactionCurrency: transaction.transactionCurrency ?? '',
  description: (transaction.description ?? '').trim(),
  creditDebitIndicator: transaction.creditDebitIndicator ?? '',
  deposit: groupedAsGiven(transaction.deposit),
  withdrawal: groupedAsGiven(transaction.withdrawal),
  id: transaction.id ?? '',
  balanceAmount: groupedAsGiven(transaction.balanceAmount),
})

/**
 * A missing indicator counts as empty and so as money that went out.
 */
export const isCredit = ({ creditDebitIndicator = '' }: Pick<Transaction, 'creditDebitIndicator'>): boolean =>
  creditDebitIndicator.toUpperCase() === 'CR'

/** What stands in a list until its transactions have come. */
export function emptyTransactions(count: number): TransactionRow[] {
  // The field names come from a converted empty transaction; its values are replaced, or the
  // amounts would read 0.00 while waiting.
  const blank = Object.fromEntries(Object.keys(transactionRow({})).map((field) => [field, ''])) as TransactionRow
  // Each row is a copy, so changing one leaves the others blank.
  return Array.from({ length: count }, () => ({ ...blank }))
}
