import assert from 'node:assert/strict'
import { test } from 'node:test'
import {
  addressProblems,
  guardianBirthProblems,
  landlineProblems,
  missingFields,
  nameProblems,
  needsGuardian,
  nomineeBirthProblems,
} from './checks'
import { nobody } from './party'

const today = new Date(2024, 2, 5, 12)

test('a nominee comes of age on the birthday, a guardian by the calendar year', () => {
  assert.deepEqual(
    ['05-Mar-2006', '06-Mar-2006'].map((born) => needsGuardian(born, today)),
    [false, true],
  )
  const cases = [
    [nomineeBirthProblems('06-Mar-2024', false, today), 'POPMSG_ID_380'],
    [nomineeBirthProblems('31-Feb-2000', false, today), 'POPMSG_ID_380'],
    [nomineeBirthProblems('06-Mar-2006', true, today), 'POPMSG_ID_501'],
    [guardianBirthProblems('01-Jan-2006', today), 'POPMSG_ID_64'],
    [guardianBirthProblems('31-Dec-2005', today), undefined],
  ] as const
  for (const [[problem], text] of cases) assert.equal(problem?.text, text)
})

test('what the bank has written passes, noughts are nothing, and a landline has eight digits or more', () => {
  const party = { ...nobody, name: 'Lata', relation: { id: '5', name: 'Mother' }, pincode: '000000' }
  assert.deepEqual(missingFields('guardian', { ...party, livesWithHolder: true }), ['guard_dob'])
  assert.ok(missingFields('nominee', party).includes('nom_zip'))
  assert.deepEqual(addressProblems('nominee', { ...party, line1: 'St. Mark’s Road (East)', livesWithHolder: true }), [])
  const held = { ...party, name: "Lata D'Souza", line1: '7; MG Road' }
  assert.deepEqual([...nameProblems('guardian', held, held), ...addressProblems('guardian', held, held)], [])
  const landline = (areaCode: string, number: string): string | undefined =>
    landlineProblems('nominee', { ...nobody, areaCode, landline: number })[0]?.text
  assert.deepEqual(
    [landline('080', '12345'), landline('80', '12345'), landline('80', ''), landline('8O', '')],
    [undefined, 'NOMINEE_LANDLINE_LEN', undefined, 'POPMSG_ID_167'],
  )
})
