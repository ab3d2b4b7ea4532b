/*
 * Feeds blocksOf various texts for blockedDebitCards and checks which of two cards come out as
 * blocked.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { CardRecord } from '#core'
import { blocksOf } from './report-records'

const card = (tail: string): CardRecord =>
  ({ cardNb: `400000123456${tail}`, mskCardNb: `4000XXXXXXXX${tail}` }) as CardRecord
const report = { account: '1020010000111', blocksAccount: false, cards: [card('7811'), card('1111')] }

test('a card counts as blocked only where the bank’s text covers it', () => {
  // Each pair holds the bank's text and the endings expected as blocked. In '4000 0012 3456 7811'
  // only the last group ends a card's number, 5511 ends neither, and Y has no digits and so
  // confirms both.
  const replies = [
    ['4000001234567811,4000001234561111', '7811 1111'],
    ['[4000XXXXXXXX1111]', '1111'],
    ['4000 0012 3456 7811', '7811'],
    ['4000001234565511', ''],
    ['Y', '7811 1111'],
    ['N', ''],
    ['[]', ''],
    ['null', ''],
    [undefined, ''],
  ] as const
  for (const [blockedDebitCards, blocked] of replies) {
    const { cardsBlocked, cardsNotBlocked } = blocksOf({ blockedDebitCards }, report)
    assert.equal(cardsBlocked.map((mask) => mask.slice(-4)).join(' '), blocked, blockedDebitCards)
    // A card must turn up in one of the two lists, or the customer would hear nothing of it.
    assert.equal(cardsBlocked.length + cardsNotBlocked.length, 2)
  }
})
