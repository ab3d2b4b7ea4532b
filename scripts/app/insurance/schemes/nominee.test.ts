/*
 * Checks the nominee rules without a page: who counts as a minor, which problems are reported in
 * which order, and how each scheme joins a recorded address.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { isMinor, nomineeOf, nomineeProblems, recordedNominee } from './nominee'
import { accidentCover, lifeCover } from './rules'

test('a nominee is a minor until the eighteenth birthday; today and what is no day are neither', () => {
  const today = new Date(2026, 2, 5, 14)
  // Against 5 March 2026, a birth on 5 March 2008 makes exactly eighteen, so no minor; one day
  // later makes seventeen.
  const days = ['05-Mar-2008', '06-Mar-2008', '06-03-2008', '05-Mar-2026', '05-03-2026', '06-Mar-2026', '31-02-2008']
  const found = days.map((born) => isMinor(born, today))
  assert.deepEqual(found, [false, true, true, undefined, undefined, undefined, undefined])
})

test('only a minor needs an appointee, and only a minor’s is sent', () => {
  const adult = { name: 'Anjali Rao', born: '05-Mar-1990', relation: 'Spouse', address: '7, Palace Road' }
  const typed = { ...adult, appointeeName: 'L. Rao', appointeeRelation: '' }
  const child = { ...typed, born: `05-Mar-${new Date().getFullYear() - 5}` }
  const refused = (nominee: typeof typed): unknown =>
    nomineeProblems(nominee, true).map(({ text, fields }) => [text, fields])
  // The dot in "L. Rao" does not matter for an adult, whose appointee is never looked at.
  assert.deepEqual([refused(typed), nomineeOf(typed)], [[], adult])
  assert.deepEqual(refused(child), [['ERR_FIELDS_MISSING', ['appointee_rltn']]])
  // The bad name shows only now, because missing fields are reported before names are checked.
  assert.deepEqual(refused({ ...child, appointeeRelation: 'Mother' }), [['PMJJBYERR_VALIDNAME', ['appointee_name']]])
})

test('each scheme writes the recorded address in its own way', () => {
  // There is no first line, and the text "null" reads as empty, which shows which blanks each
  // scheme keeps.
  const record = { dateOfBirth: '19900305', nomLine2: 'Hosur Road', nomLine3: 'null', city: 'Mysuru', state: 'KA' }
  const written = [lifeCover, accidentCover].map((rules) => recordedNominee(rules, record))
  assert.deepEqual(
    written.map(({ born, address }) => [born, address]),
    [
      ['05-Mar-1990', ',Hosur Road,,KA,Mysuru,'],
      ['05-Mar-1990', ',Hosur Road,Mysuru,KA'],
    ],
  )
})
