/*
 * Checks the pure rules behind the card screens: the order of accounts, channel codes, new limits,
 * contactless rows and the variants on offer. Each test passes small literal records straight to
 * the functions and compares whole results, so no page or bank reply is needed.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { loadAccountDetails } from './hub-accounts'
import { getSelectedValue, getCardFlagValue, checkIsContactless, type LimitWish, newLimits } from './limit-model'
import { eligibleVariants, premiumVariants } from './variants'

test('accounts come once each: own savings, joint savings, current, unknown', () => {
  // The records stand in the reverse of the expected order, so a result that merely kept their
  // order would fail. "gone" has no record and has to come last.
  const known = [
    { acctId: 'current', acctTp: 'CA', custRltnsp: 'SOW' },
    { acctId: 'joint', acctTp: 'SA', custRltnsp: 'JOO' },
    { acctId: 'own', acctTp: 'SA', custRltnsp: 'SOW' },
  ] as const
  const cards = ['gone', 'current', 'joint', 'own', 'joint'].map((prmryAcctNb) => ({ prmryAcctNb }))
  assert.deepEqual(loadAccountDetails(cards, known), ['own', 'joint', 'current', 'gone'])
})

test('a channel code survives the form, and loses what is abroad when the card stays at home', () => {
  // "BDIN" has each letter once: cash is open abroad, shops are not, online works only abroad, and
  // contactless works nowhere.
  assert.deepEqual(getCardFlagValue('BDIN'), {
    intAtm: true,
    intPos: false,
    intEcom: true,
    intCless: false,
    domEcom: false,
    domCless: false,
  })
  // Each key has to come back unchanged when the card goes abroad. At home "B" turns into "D" and
  // "I" into "N", while cash and shops stay "D".
  for (const [code, atHome] of Object.entries({ BDBD: 'DDDD', BBIN: 'DDNN', DBNB: 'DDND', DDDI: 'DDDN' }))
    assert.deepEqual(
      [getSelectedValue(getCardFlagValue(code), true), getSelectedValue(getCardFlagValue(code), false)],
      [code, atHome],
    )
  // Without a code everything at home is open and everything abroad is shut.
  assert.equal(getSelectedValue(getCardFlagValue(null), true), 'DDDD')
})

test('limits abroad: as they were at home, the first allowed without a use, else as chosen', () => {
  const current = { domAtm: '1', domPos: '2', intAtm: '3', intPos: '4' }
  const wish: Omit<LimitWish, 'goesAbroad' | 'channels'> = {
    limits: { domAtm: '10', domPos: '20', intAtm: '30', intPos: '40' },
    terms: {
      isInternational: true,
      contactless: 'free',
      allowed: { domAtm: [], domPos: [], intAtm: ['5', '30'], intPos: ['6', '40'] },
    },
  }
  // In the third case only online is open abroad: cash falls back to its first allowed value, 5,
  // while the shared limit stays at 40. In the fourth, contactless alone does not keep that limit
  // in use, so it becomes 6.
  const cases = [
    [false, 'BBBB', '10 20 3 4'],
    [true, 'BBDD', '10 20 30 40'],
    [true, 'DDID', '10 20 5 40'],
    [true, 'BDDB', '10 20 30 6'],
  ] as const
  for (const [goesAbroad, code, sent] of cases) {
    const limits = newLimits({ ...wish, goesAbroad, channels: getCardFlagValue(code) }, current)
    assert.equal(Object.values(limits).join(' '), sent, code)
  }
})

test('the last row for a kind of card says whether it may pay contactless', () => {
  // The first kind of card has two rows, and the later "Y" wins over the "N". The number that
  // begins with 508900 has no row at all.
  const rows = ['400000|a|N', '400000|b|Y', '411111|c|N'].map((row) => row.split('|'))
  const answers = ['40000012', '41111112', '50890012'].map((number) => checkIsContactless(rows, number))
  assert.deepEqual(answers, ['free', 'off', 'none'])
})

test('a customer is offered the cards of their account, tier and age', () => {
  // The flags are texts, and the entries below write them as "True", "TRUE" and "true" to show
  // that case does not matter.
  const plain = { label: '', ifPANbased: 'false', isVelmar: 'false', ifMinor: 'false' }
  const catalogue = [
    { ...plain, value: 'plain' },
    { ...plain, value: 'pan', ifPANbased: 'True' },
    { ...plain, value: 'premium', isVelmar: 'TRUE' },
    { ...plain, value: 'minor', ifMinor: 'true' },
    { ...plain, value: 'other' },
  ]
  const adult = { hasPAN: true, tier: 'REG', isMinor: false }
  const offered = (change: object): unknown =>
    eligibleVariants(catalogue, 'minor,premium,pan,plain, other', { ...adult, ...change })?.map(({ code }) => code)
  // The variants come in the order of the catalogue, not of the list. "other", which has a space
  // before it in the list, is not offered.
  assert.deepEqual([{}, { hasPAN: false }, { tier: 'vlm' }, { isMinor: true }].map(offered), [
    ['plain', 'pan'],
    ['plain'],
    ['premium'],
    ['minor'],
  ])
  assert.equal(eligibleVariants([{ value: 'plain', label: '' }], 'plain', adult), undefined)
  assert.deepEqual(premiumVariants(['NRE|1|One', 'OTHERS|2|Two'], true), [{ code: '1', desc: 'One' }])
})
