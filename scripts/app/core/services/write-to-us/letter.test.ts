/*
 * Tests the rules for a letter without a page: which fields are missing, which is malformed first,
 * which characters are refused, and where each field stands in the case. One valid letter is the
 * base, and each case changes only what it is about.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { contactCase, inSignsOfCases, malformed, refusedCharacters, unfilled } from './letter'

const letter = {
  name: 'Meera',
  mobile: '919800000000',
  email: 'meera@example.in',
  comment: 'Please call me.',
  account: '102',
}

test('what is missing comes before what is malformed', () => {
  // Each row holds the changes, the missing fields and the first malformed one. In the second row
  // both mobile and email are wrong, but only "mobile" is named, as it is tested first.
  const cases = [
    [{}, [], undefined],
    [{ name: ' ', comment: '', email: '<b>x</b>', mobile: '' }, ['name', 'mobile', 'email', 'comment'], 'mobile'],
    [{ mobile: '98-00' }, [], 'mobile'],
    [{ email: ' meera@example.in' }, [], 'email'],
    [{ email: 'meera@example' }, [], 'email'],
    [{ comment: 'नमस्ते नमस्ते' }, [], 'comment'],
    [{ comment: '<b>hi</b>' }, [], undefined],
  ] as const
  for (const [entry, missing, wrong] of cases) {
    assert.deepEqual(
      [unfilled({ ...letter, ...entry }, true), malformed({ ...letter, ...entry })],
      [missing, wrong],
      JSON.stringify(entry),
    )
  }
  assert.deepEqual(unfilled({ ...letter, comment: '<b>hi</b>' }, false), ['comment'])
  // The percent sign occurs twice and is named once; the line break counts as white space and
  // passes.
  assert.equal(refusedCharacters('a%b%c"\n'), '%"')
  assert.equal(refusedCharacters(inSignsOfCases("I didn't, I didn’t – “never”: ₹ 500 …")), '')
})

test('each field of the case keeps its place', () => {
  const fields = (account: string, customer: string): unknown =>
    contactCase({ ...letter, account }, customer).cstmFlds.cstmFld.map((field) => field?.vlu ?? null)
  const written = 'Comments is Please call me.,Name is  Meera,Mobile is  919800000000,Email is  meera@example.in'
  // Without a customer, null holds the second place so that the account stays third. Empty places
  // at the end are cut off: with neither, one field is left.
  assert.deepEqual(
    [fields('102', '7'), fields('102', ''), fields('', '7'), fields('', '')],
    [[written, '7', '102'], [written, null, '102'], [written, '7'], [written]],
  )
})
