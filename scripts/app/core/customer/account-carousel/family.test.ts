import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { AccountRow } from '../context/contract'
import { accountIn, cardsOf, defaultFirst } from './family'

const list = (...numbers: string[]): AccountRow[] =>
  numbers.map((accNum) => ({ accNum, AvailBal: '1.00', accAvailBal: '1.00', Name: '', category: 'SavingsAccount' }))
const numbers = (rows: readonly AccountRow[] | undefined): string[] | undefined => rows?.map(({ accNum }) => accNum)

test('the totals come first, unless a phone shows a single account', () => {
  const cases = [
    [['', 'A', 'B'], false, 0, undefined],
    [['', 'A', 'B'], false, 2, 'B'],
    [['', 'A'], false, 0, 'A'],
    [['', 'A'], true, 0, undefined],
    [[], false, 0, undefined],
  ] as const
  for (const [rows, keepsTotals, row, account] of cases)
    assert.equal(accountIn(cardsOf(list(...rows), keepsTotals), row)?.accNum, account, rows.join())
})

test('the default account follows the totals, the others keep their order', () => {
  assert.deepEqual(numbers(defaultFirst(list('', 'A', 'B', 'C'), 'C')), ['', 'C', 'A', 'B'])
  assert.equal(defaultFirst(list('', 'A'), ''), undefined)
  assert.equal(defaultFirst(list('', 'A'), 'X'), undefined)
  assert.equal(defaultFirst([], 'A'), undefined)
})
