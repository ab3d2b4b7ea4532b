import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { CardRecord } from './contract'
import { cardDisplay, cardRow, isLocked, sameCard, usableCards } from './list'

const card = (changes: Partial<CardRecord> = {}): CardRecord => ({
  cardNb: '4000001234567811',
  mskCardNb: '4000XXXXXXXX7811',
  prmryAcctNb: '1',
  ...changes,
})

test('only cards that the customer can use are kept, active or not', () => {
  const cases: [Partial<CardRecord>, boolean][] = [
    [{ stsRsn: 'NM' }, true],
    [{ stsRsn: 'DC', actvInactvFlg: 'I' }, true],
    [{ stsRsn: 'PE' }, true],
    [{ stsRsn: null }, true],
    [{ stsRsn: 'null' }, true],
    [{}, true],
    [{ stsRsn: '' }, false],
    [{ stsRsn: 'HL' }, false],
    [{ stsRsn: 'NM', tknIndctr: 'V' }, false],
  ]
  for (const [changes, kept] of cases)
    assert.equal(usableCards([card(changes)]).length === 1, kept, JSON.stringify(changes))
  assert.deepEqual(
    ['DC', 'PE', 'NM', '', null, 'null'].map((stsRsn) => isLocked({ stsRsn })),
    [true, true, false, false, false, false],
  )
})

test('numbers read in fours, masks as stars, a hidden limit as long as it is', () => {
  const row = cardRow(card({ mskCardNb: '4000-XXXX-XXXX-7811', dmsAtmLmt: '25000' }))
  assert.deepEqual(
    [row.cardNb, row.mskCardNb, row.AtmLmtAstrix],
    ['4000 0012 3456 7811', '4000 **** **** 7811', '*****'],
  )
  assert.equal(cardRow(card({ cardNb: '4000001234567811234' })).cardNb, '4000 0012 3456 7811 234')
  assert.equal(cardRow(card({ mskCardNb: null as never })).mskCardNb, '4000 **** **** 7811')
  for (const dmsAtmLmt of [null, '', 'null'])
    assert.deepEqual([cardRow(card({ dmsAtmLmt })).dmsAtmLmt, cardRow(card({ dmsAtmLmt })).AtmLmtAstrix], ['0', '*'])
  assert.equal(cardDisplay([]).cardDtlsLs[0]?.mskCardNb, '**** **** **** ****')
  assert.equal(sameCard('4000 0012 3456 7811', '4000001234567811'), true)
  assert.equal(sameCard('', undefined), false)
})
