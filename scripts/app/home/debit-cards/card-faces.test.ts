/*
 * Checks which face faceFor gives for a list of cards, depending on the chosen account, the
 * accounts of the family, whether the cards were fetched and whether it is a phone.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { CardDisplay, CardRow } from '../../core/services/cards/contract'
import { faceFor } from './card-faces'

const card = (cardNb: string, prmryAcctNb: string): CardRow => ({
  cardNb,
  prmryAcctNb,
  mskCardNb: '',
  AtmLmtAstrix: '',
})
const display: CardDisplay = { status: true, cardDtlsLs: [card('1', 'A'), card('2', 'A'), card('3', 'B')] }
/**
 * The row of stars stands for no card: with status false it must not be listed, even after a
 * fetch.
 */
const nothing: CardDisplay = { status: false, cardDtlsLs: [{ mskCardNb: '****', AtmLmtAstrix: '****' }] }

test('the cards below an account are its own', () => {
  // With an account chosen, only its cards count. With none, the web gives all three even for
  // family C, which owns no card; the phone gives none for C, but all three for B, which owns card
  // 3.
  const cases: [CardDisplay, string | undefined, string[], boolean, boolean, string][] = [
    [display, 'A', ['A'], true, false, '1 2'],
    [display, 'C', ['C'], true, false, 'none'],
    [display, 'C', ['C'], false, false, 'to fetch'],
    [display, undefined, ['C'], true, false, '1 2 3'],
    [display, undefined, ['C'], true, true, 'none'],
    [display, undefined, ['B'], true, true, '1 2 3'],
    [nothing, 'A', ['A'], true, true, 'none'],
    [nothing, undefined, ['A'], false, false, 'to fetch'],
  ]
  for (const [list, account, family, isFetched, isPhone, expected] of cases) {
    const face = faceFor(list, { account, family }, isFetched, isPhone)
    // Joins the numbers into one text, so a single comparison covers both the kind of face and the
    // order of its rows.
    assert.equal(
      face.kind === 'cards' ? face.rows.map(({ cardNb }) => cardNb).join(' ') : face.kind,
      expected,
      `${account} ${isPhone}`,
    )
  }
})
