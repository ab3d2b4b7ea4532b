/*
 * Pins down the rules of the card records that are easy to break: which card belongs to an
 * account, how its face is written and masked, how customer data is fitted to a request, and how
 * replies to a change of use are judged.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { CardRecord } from '#core'
import { cardOf, cardRequest, getCardFlagValue, judgeUsage, masked, wholeFace } from './records'

const card = (cardNb: string, accNb: string): CardRecord => ({
  cardNb,
  mskCardNb: '',
  prmryAcctNb: '',
  outAccList: { accNb },
  embssNm1: 'null',
  embssNm2: 'RAO',
  expDt: '20290930',
  CVV2: '007',
})

test('the card of an account is the last that is linked to it, and shows no secret while masked', () => {
  // Two cards are linked to 'A' and the later one must win. The card with an empty account is
  // there to prove that an empty account matches nothing.
  const cards = [card('1111', 'A'), card('4000111122223333', 'A'), card('2222', 'B'), card('3333', '')]
  const face = wholeFace(cardOf('A', cards)!)
  assert.deepEqual(face, { number: '4000 1111 2222 3333', name: 'RAO', expiry: '09/29', cvv: '007' })
  assert.deepEqual(masked(face), { number: '4000 XXXX XXXX 3333', name: 'RAO', expiry: 'XXXX', cvv: 'XXX' })
  assert.equal(cardOf('', cards), undefined)
})

test('the request for a card fits the fields of the card system', () => {
  const of = (customer: object, ...names: string[]): unknown[] =>
    names.map((name) => Reflect.get(cardRequest('A', '1', customer), name))
  const long = 'x'.repeat(60)
  // Of 60 letters, `slice(10)` leaves the 50 that an address line may hold and `slice(30)` the 30
  // of a city.
  assert.deepEqual(of({ SelfAccBrch: '77', city: long }, 'inAccBrch', 'inAddress4', 'inCity'), [
    '0077',
    long.slice(10),
    long.slice(30),
  ])
  // A branch code of five digits is left out, not cut, and absent customer fields become empty
  // texts.
  assert.deepEqual(of({ SelfAccBrch: '12345' }, 'inAccBrch', 'inDOB', 'inAddress1'), ['', '', ''])
})

test('use online is read from the third letter, and changed only when the card holds what was asked', () => {
  assert.deepEqual(['NNDN', 'NNBN', 'DDID', 'null'].map(getCardFlagValue), [
    'Allowed',
    'Allowed',
    'Restricted',
    'Restricted',
  ])
  const holds = (specialOption6: string): object => ({
    msgHdr: { rslt: 'OK' },
    msgBdy: { channelControlResponse: { specialOption6 } },
  })
  const refuses = (...codes: string[]): object => ({ msgHdr: { rslt: 'ERROR', error: codes.map((cd) => ({ cd })) } })
  // An OK with another code than the one asked is a refusal, and '22' counts only as the second
  // error.
  const said = [holds('NNNN'), holds('NNDN'), refuses('1', '22'), refuses('22'), {}].map((controlCMSCardResponse) => {
    const verdict = judgeUsage('NNNN', { controlCMSCardResponse })
    return 'notice' in verdict ? verdict.notice.text : verdict.outcome
  })
  assert.deepEqual(said, ['accepted', 'POPMSG_ID_373', 'POPMSG_ID_46', 'POPMSG_ID_373', 'unknown'])
})
