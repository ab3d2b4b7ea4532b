/*
 * Checks that a transaction turns into a row of texts with no field left undefined, and which
 * indicators count as credit.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { isCredit, transactionRow } from './rows'

// Imports are evaluated first, so this global is there for the calls inside the tests, not while
// the modules load.
Object.assign(globalThis, { gAppContext: {} })

test('a transaction reads as on a statement, whatever the bank left out', () => {
  const full = transactionRow({
    accountId: '1020',
    bookingDateTime: '2021-03-05T10:11:12',
    transactionAmount: '1234567.5',
    transactionCurrency: 'INR',
    description: '  UPI PAYMENT TO SHOP ',
    creditDebitIndicator: 'cr',
    deposit: 1234567.5,
    id: 'T1',
    balanceAmount: '99',
  })
  // Groups are three digits, then pairs: 1234567.5 gives 12,34,567.50. The withdrawal was left out
  // and reads 0.00.
  assert.deepEqual(full, {
    accountId: '1020',
    bookingDateTime: '05-Mar-2021',
    transactionAmount: '12,34,567.50',
    transactionCurrency: 'INR',
    description: 'UPI PAYMENT TO SHOP',
    creditDebitIndicator: 'cr',
    deposit: '12,34,567.50',
    withdrawal: '0.00',
    id: 'T1',
    balanceAmount: '99.00',
  })
  const bare = transactionRow({ description: null })
  assert.deepEqual([bare.bookingDateTime, bare.description, bare.balanceAmount], ['', '', '0.00'])
  assert.deepEqual(
    ['cr', 'CR', 'DR', 'D', ''].map((creditDebitIndicator) => isCredit({ creditDebitIndicator })),
    [true, true, false, false, false],
  )
})
