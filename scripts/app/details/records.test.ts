/*
 * Compares whole results of two helpers behind the card details: how the parts of an address are
 * laid out on three lines, and which card rows may stand as proof for an account.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { addressLines } from './address-lines'
import { type CardRow, provingCards } from './card-checks'

test('an address keeps its words: as written while it fits, packed when it does not, and never cut unnoticed', () => {
  // A line takes 34 characters after its leading space. So 40 letters break into 34 and 6, and the
  // 6 share the second line with ROAD; after three words of 34 a fourth part finds no room, and
  // isWhole turns false.
  const [long, word] = ['x'.repeat(40), 'w'.repeat(34)]
  const cases: [string[], string[], boolean][] = [
    [['#14', '', 'Temple Street'], [' 14  TEMPLE STREET', '', ''], true],
    [[long, 'Road'], [` ${'X'.repeat(34)}`, ' XXXXXX ROAD', ''], true],
    [['', word, '', word, '', word], Array<string>(3).fill(` ${word.toUpperCase()}`), true],
    [[word, word, word, 'Fort'], Array<string>(3).fill(` ${word.toUpperCase()}`), false],
    [['', ''], ['.', '', ''], false],
  ]
  for (const [parts, lines, isWhole] of cases) assert.deepEqual(addressLines(parts), { lines, isWhole })
})

test('only an active, unblocked, physical card of the chosen account proves the customer', () => {
  // This row has no blckDt at all, while the good one has it as null; both carry the same number,
  // yet one entry is expected.
  const silent = { cardNb: '4000001234567801', prmryAcctNb: 'A', actvInactvFlg: 'A' }
  const good: CardRow = { ...silent, blckDt: null }
  const others = [{ blckDt: '2026-01-05' }, { tknIndctr: 'V' }, { actvInactvFlg: 'I' }, { prmryAcctNb: 'B' }]
  assert.deepEqual(provingCards([silent, ...others.map((odd) => ({ ...good, ...odd })), good], 'A'), [
    { debitCardNo: 'XXXX-XXXX-XXXX-7801', debitcardfull: good.cardNb },
  ])
})
