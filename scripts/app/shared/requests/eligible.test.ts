import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { AccountRecord } from '#core'
import { eligibility, eligibleAccounts, type Holder } from './eligible'

/** An account is written as its mode of operation, its relation, and "NR" for a non-resident's product. */
const record = (acctId: string): AccountRecord => ({ acctId, custRltnsp: acctId.split('/')[1] }) as AccountRecord
const savings = ['e/AUS', ' Single/SOW', 's/JOO', 'e/SOW', 'Anyone/JOF', '/SOW', 'j/AUS/NR', 'a/AUS']
const current = ['s/SOW/current', 'e/JOO/current']
const holder: Holder = {
  type: 'I',
  age: 18,
  savings: savings.map(record),
  current: current.map(record),
  modes: Object.fromEntries([...savings, ...current].map((id) => [id, id.split('/')[0] || undefined])),
  isForNonResidents: ({ acctId }) => acctId.endsWith('NR'),
}

test('who may make a request for which account', () => {
  const own = [' Single/SOW', 'Anyone/JOF']
  for (const [rule, person, expected] of [
    ['owners', {}, [...own, 's/SOW/current']],
    ['owners', { type: 'S', age: 17 }, ['s/SOW/current']],
    ['owners', { type: 'NRI', age: 17 }, own],
    ['owners', { type: 'NRE' }, []],
    ['ownersAndMandates', {}, [...own, 'a/AUS', 's/SOW/current']],
    ['ownersAndMandates', { isForNonResidents: () => false }, [...own, 's/SOW/current']],
    ['ownersAndMandates', { type: 'NRI' }, [' Single/SOW', 'e/SOW', 'Anyone/JOF']],
    ['residentSavers', {}, own],
    ['residents', { type: 'NRI' }, []],
  ] as const) {
    const offered = eligibleAccounts(eligibility[rule], { ...holder, ...person }).map(({ acctId }) => acctId)
    assert.deepEqual(offered, expected, `${rule} ${JSON.stringify(person)}`)
  }
})
