/*
 * Checks which typed texts become paise, and how the shortfall against a balance is worded.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { amountAbove, readAmount } from './amount'

test('only a plain positive amount with at most two decimals is one', () => {
  const cases: [typed: string, paise: number | undefined][] = [
    ['2500', 250_000],
    [' 2,00,000.50 ', 20_000_050],
    ['.5', 50],
    ['0.01', 1],
    ['', undefined],
    ['0', undefined],
    ['-5', undefined],
    ['1.234', undefined],
    ['1e5', undefined],
    ['12abc', undefined],
    ['1.', 100],
    ['25,00', undefined],
    [',', undefined],
    ['9'.repeat(17), undefined],
  ]
  for (const [typed, paise] of cases) assert.equal(readAmount(typed), paise, typed)
})

test('an amount above the balance is told with what is missing, to the paisa', () => {
  // The `!` needs texts that are amounts: for any other, the subtraction gives NaN, which is not
  // above zero and would pass as enough. '1000.01' is 100,001 paise against 100,000, so '0.01' is
  // missing.
  const missing = (typed: string): string | undefined => amountAbove(100_000, readAmount(typed)!, 'amt')[0]?.detail
  assert.deepEqual([missing('1000'), missing('1000.01'), missing('2,51,000')], [undefined, '0.01', '2,50,000.00'])
})
