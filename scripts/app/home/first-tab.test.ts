/*
 * Runs `firstTab` through a table of holdings, wishes and expected tabs: a wish wins over what is
 * held, and a customer who holds nothing lands on the loans.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { firstTab } from './first-tab'

test('the home opens where a screen led back to, else where the money is', () => {
  const none = { savings: false, current: false, deposits: false, prefersCurrent: false }
  const cases = [
    [{ ...none, savings: true, current: true }, {}, 'savings'],
    [{ ...none, savings: true, current: true, prefersCurrent: true }, {}, 'current'],
    [{ ...none, current: true }, {}, 'current'],
    [{ ...none, deposits: true }, {}, 'deposits'],
    [none, {}, 'loans'],
    [{ ...none, savings: true, deposits: true }, { deposits: true }, 'deposits'],
    [{ ...none, savings: true }, { loans: true }, 'loans'],
  ] as const
  // Both wishes are false unless a case sets one. The message names the failing pair.
  for (const [holdings, wish, tab] of cases)
    assert.equal(firstTab(holdings, { deposits: false, loans: false, ...wish }), tab, JSON.stringify([holdings, wish]))
})
