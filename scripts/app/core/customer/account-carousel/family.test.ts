/*
 * Checks which account a card stands for and how the default account moves up, using rows whose
 * first entry holds the totals.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { AccountRow } from '../context/contract'
import { accountIn, cardsOf, defaultFirst } from './family'

/**
 * An empty number marks the totals row.
 */
const list = (...numbers: string[]): AccountRow[] =>
  numbers.map((accNum) => ({ accNum, AvailBal: '1.00', accAvailBal: '1.00', Name: '', category: 'SavingsAccount' }))
const numbers = (rows: readonly AccountRow[] | undefined): string[] | undefined => rows?.map(({ accNum }) => accNum)

test('the totals come first, unless an account stands alone', () => {
  // With ['', 'A'] the totals are dropped, so row 0 is A; with three rows they stay, and row 0 has
  // no account.
  const cases = [
    [['', 'A', 'B'], 0, undefined],
    [['', 'A', 'B'], 2, 'B'],
    [['', 'A'], 0, 'A'],
    [[], 0, undefined],
  ] as const
  for (const [rows, row, account] of cases)
    assert.equal(accountIn(cardsOf(list(...rows)), row)?.accNum, account, rows.join())
})

test('the default account follows the totals, the others keep their order', () => {
  assert.deepEqual(numbers(defaultFirst(list('', 'A', 'B', 'C'), 'C')), ['', 'C', 'A', 'B'])
  // An empty id must not match the totals, whose number is empty too.
  assert.equal(defaultFirst(list('', 'A'), ''), undefined)
  assert.equal(defaultFirst(list('', 'A'), 'X'), undefined)
  assert.equal(defaultFirst([], 'A'), undefined)
})
