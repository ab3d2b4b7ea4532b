/*
 * Pins down how the bill desk's loosely written records are read: which screen a biller belongs
 * to, what its fields accept, what is due, which bill fits a registration and what a reply says of
 * a payment. The functions are called directly on small literal records, with no page and no
 * request. Many of the cases are odd input, such as 'null' as a word, a broken pattern or an
 * amount in letters, and fix whether it counts as empty, refused or unknown.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { judgeBill } from './paying/bill-order'
import { categoriesIn, faultOf, fittingValue, instantBillers, registrableBillers, sortedBillers } from './billers'
import type { MasterRecord } from './contract'
import { dueOf } from './paying/bill-order'
import { billFor, readRegistration } from './registration/registrations'

/**
 * The full name equals the id, so the order of names can be read from the ids. What a test passes
 * in more comes last and replaces these defaults.
 */
const record = (billerId: string, more: MasterRecord): MasterRecord => ({
  tbUbpBillerMasterEntityPK: { billerId },
  billerFullName: billerId,
  billerCateg: 'Electricity',
  ...more,
})

test('billers are listed by character code, each on the one screen that its flag names, and recharges on none', () => {
  // Dish has the flag of an instant biller but is a recharge, and Odd has a flag that neither
  // screen knows, so both must be missing from the two lists.
  const ubpBillerResp = [
    record('amber', { billerFetchFlag: 'Y' }),
    record('Zenith', { billerFetchFlag: 'Y' }),
    record('Dish', { billerFetchFlag: 'Y', billerCateg: 'DTH Recharge' }),
    record('Odd', { billerFetchFlag: 'X' }),
    record('Plain', { billerFetchFlag: 'N' }),
    record('Same', { billerFetchFlag: 'N', billerCateg: 'ELECTRICITY' }),
    record('School', { billerFetchFlag: 'N', billerCateg: 'Education' }),
  ]
  const master = sortedBillers({ fetchubpBillerResp: { ubpBillerResp } })
  // Zenith comes before amber because capitals have the lower codes: Z is 90, a is 97. An
  // alphabetical sort would turn them round.
  const ids = [instantBillers, registrableBillers].map((pick) => pick(master).map(({ id }) => id))
  assert.deepEqual(ids, [
    ['Zenith', 'amber'],
    ['Plain', 'Same', 'School'],
  ])
  // 'ELECTRICITY' adds no second entry beside 'Electricity', and the recharge's category does not
  // appear.
  assert.deepEqual(categoriesIn(master), ['Electricity', 'Education'])
})

test('a field of an instant biller moves up past one without a label, and keeps whether it is needed', () => {
  // The word 'null' counts as no label, so Four moves from the fourth place to the third and is
  // still not needed there.
  const labels = { auth1CableName: 'One', auth2CableName: 'Two', auth3CableName: 'null', auth4CableName: 'Four' }
  const [biller] = instantBillers([record('A', { billerFetchFlag: 'Y', keyParam: 'a##c', ...labels })])
  assert.deepEqual(
    biller!.asks.map(({ label, isNeeded }) => `${label} ${isNeeded}`),
    ['One true', 'Two true', 'Four false'],
  )
})

test('what a registration takes goes by the label, the pattern and the biller', () => {
  // A pattern that does not compile refuses the value and does not throw. '.*' does not admit an @
  // under Consumer, whereas Email takes one. Postal Address passes against a pattern of digits and
  // Surname does not, and LIFIND takes a P where its pattern wants a digit.
  const cases = [
    ['A', 'Consumer', '^[0-9]+$', '12', undefined],
    ['A', 'Consumer', '^[0-9]+$', '1x', 'refused'],
    ['A', 'Consumer', '^[0-9]+$', '', 'missing'],
    ['A', 'Consumer', '([0-9', '12', 'refused'],
    ['A', 'Consumer', '.*', 'a@b', 'refused'],
    ['A', 'Email', '@', 'a@b', undefined],
    ['A', 'Email', '@', 'ab', 'refused'],
    ['A', 'Postal Address', '^[0-9]+$', '#4, Main Road', undefined],
    ['A', 'Surname', '^[0-9]+$', 'Rao', 'refused'],
    ['LIFIND', 'Type', '^[0-9]$', 'P', undefined],
  ] as const
  for (const [id, auth4CableName, auth4RegexVal, value, fault] of cases) {
    const [biller] = registrableBillers([
      record(id, { billerFetchFlag: 'N', noOfAuth: '###', auth4CableName, auth4RegexVal }),
    ])
    // The fourth field stays at index 3 although the first three have no labels: unlike those of
    // an instant biller, these do not move up.
    assert.equal(faultOf(biller!.asks[3]!, value), fault, `${auth4CableName}: ${value}`)
  }
})

test('a number in groups, as bills print it, is taken as the biller wants it', () => {
  const asked = { label: 'Consumer', message: '', isNeeded: true, isPlain: false, isNumber: false }
  // Spaces and hyphens go only if the rest then fits. The second value fits with its space and
  // keeps it; the third would have eight digits where ten are wanted, so it comes back as typed.
  for (const [pattern, typed, taken] of [
    ['^\\d{10}$', '4100 2003-01', '4100200301'],
    ['^\\d{4} \\d{6}$', '4100 200301', '4100 200301'],
    ['^\\d{10}$', '4100 2003', '4100 2003'],
  ] as const)
    assert.equal(fittingValue({ ...asked, pattern }, typed), taken)
})

test('nothing is due however the biller writes it, and an amount that cannot be read is no bill', () => {
  // Amounts come out in paise, so '1,200.5' is 120050. A credit of -40.00 counts as zero, while ''
  // and 'soon' give undefined: the instant page offers an own amount for the first and stops at
  // the second.
  const dues = ['NA', '0', '0.00', '-40.00', '1,200.5', '', 'soon'].map((billAmount) => dueOf({ billAmount }))
  assert.deepEqual(dues, [0, 0, 0, 0, 1_200_50, undefined, undefined])
})

test("a registration is offered its own bill, never another one's", () => {
  const registration = readRegistration({ billerAccountId: '7' })
  // The own bill has the number 7 and the registration the text '7', and they must still match. A
  // bill without an account is accepted when it comes alone, but not in a list beside another's.
  const [own, other, unnamed] = [{ billerAccountId: 7 }, { billerAccountId: '8' }, { billAmount: '5' }]
  const found = [[other, own], [other], unnamed, [unnamed, other], null].map((bills) => billFor(registration, bills))
  assert.deepEqual(found, [own, undefined, unnamed, undefined, undefined])
})

test('only the bill desk’s own mark says what became of a payment', () => {
  // The third reply carries a transaction id and still stays unknown, since P is neither yes nor
  // no. The last one is a bare word in place of a record and must not throw.
  const replies = [{ valid: 'Y', transactionId: 'T1' }, { valid: 'N' }, { valid: 'P', transactionId: 'T1' }, 'null']
  assert.deepEqual(
    replies.map((BillResp) => judgeBill({ BillResp }).outcome),
    ['accepted', 'refused', 'unknown', 'unknown'],
  )
})
