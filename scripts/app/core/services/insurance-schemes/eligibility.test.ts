/*
 * Checks `refusalOf` with fixed dates in place of the bank's clock, so that the day of the run
 * changes nothing. The first test asks who is admitted in June, the second which reason wins when
 * several hold in May.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Scheme, SchemeRecord } from './contract'
import { refusalOf } from './eligibility'

/**
 * Months count from 0, so 5 is June and 4 is May; these are neighbouring days.
 */
const [june, may] = [new Date(2026, 5, 1), new Date(2026, 4, 31)]
const none: SchemeRecord = { status: 'success', ApplicationId: '' }
const active: SchemeRecord = { status: 'success', ApplicationId: '77', PolicyStatus: 'Active' }
const refused = (ResponseMsg: string): SchemeRecord => ({
  status: 'failed',
  Response: { status: 'failed', ResponseMsg },
})

test('each scheme has its ages, and only the life cover admits a minor with the minors’ product', () => {
  const admitted = (scheme: Scheme, hasMinorProduct: boolean): number[] =>
    [17, 18, 50, 51, 70, 71, NaN].filter((age) => !refusalOf(scheme, none, { age, hasMinorProduct }, june))
  // `NaN` fails both age comparisons, so it is missing from each list.
  assert.deepEqual(admitted('PMJJBY', false), [18, 50])
  assert.deepEqual(admitted('PMJJBY', true), [17, 18, 50])
  assert.deepEqual(admitted('PMSBY', true), [18, 50, 51, 70])
})

test('in May nobody enrols; the bank’s refusal, a policy in force and the age are told first', () => {
  // Order shows where two rules hold: at 51 an active policy gives `covered` before the limit of
  // 50 is looked at.
  const cases: readonly (readonly [Scheme, SchemeRecord, age: number, ReturnType<typeof refusalOf>])[] = [
    ['PMJJBY', none, 35, { text: 'PMJJBYERR_MONTHPLAN' }],
    ['PMJJBY', { ...active, PolicyStatus: 'Pending' }, 35, { text: 'PMJJBYERR_MONTHPLAN' }],
    ['PMJJBY', none, 51, { text: 'PMJJBYERR_AGEPLAN' }],
    ['PMJJBY', active, 51, 'covered'],
    ['PMSBY', refused('DATERANGE'), 71, { text: 'ERR_PMSBY_DATE' }],
    ['PMSBY', refused('Closed today'), 35, { words: 'Closed today' }],
  ]
  for (const [scheme, record, age, expected] of cases)
    assert.deepEqual(refusalOf(scheme, record, { age, hasMinorProduct: false }, may), expected)
})
