/*
 * Runs cardAmong over a table of two-card phones, each with the subscription that a message came
 * under and the id expected.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { cardAmong, type SimCard } from './sim-card'

const cards = (...pairs: readonly (readonly [subscription: string, id: string])[]): [SimCard, SimCard] =>
  pairs.map(([subscription, id]) => ({ subscription, id })) as [SimCard, SimCard]

test('a message names the SIM card that it came to, or none of this phone', () => {
  const two = cards(['1', 'first'], ['2', 'second'])
  // While a card has a named subscription, an exact match is needed. Where neither has one, an
  // unnamed message gets the second id, or the first if that is empty, and a message under "1"
  // gets none.
  const cases: readonly [subscription: string, phone: [SimCard, SimCard], card: string | undefined][] = [
    ['2', two, 'second'],
    ['3', two, undefined],
    ['', two, undefined],
    // Phones that tell no subscriptions.
    ['0', cards(['0', 'first'], ['0', '']), 'first'],
    ['0', cards(['0', 'first'], ['0', 'second']), 'second'],
    ['', cards(['0', 'first'], ['', '']), 'first'],
    ['1', cards(['0', 'first'], ['0', '']), undefined],
    ['0', cards(['0', ''], ['0', '']), undefined],
  ]
  for (const [subscription, phone, card] of cases)
    assert.equal(cardAmong(phone, subscription), card, `${subscription} on ${JSON.stringify(phone)}`)
})
