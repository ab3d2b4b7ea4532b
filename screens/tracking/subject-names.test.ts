/*
 * Checks that each kind of request known to the bank has a display name and appears in one of the
 * status lists.
 */
import assert from 'node:assert/strict'
import { readdirSync } from 'node:fs'
import { test } from 'node:test'
import { knownCases } from '../../bank/model/cases'
import { assistedCodes, ownCodes } from '../../scripts/app/tracking/cases'
import { literalOfSubject } from '../../scripts/app/tracking/subjects'
import { subjectNames } from './subject-names'

/** The general list shows what none of the others does: cheque books, stopped cheques and other cards. */
const inGeneralList = ['72:73:74', '72:73:75', '5:19:102']

test('the status lists show every kind of request that the bank files, and have a name for it', async () => {
  // The path is relative to the working directory, so the test must run from the project's root.
  const files = readdirSync('bank/interfaces', { recursive: true, encoding: 'utf8' })
  // Keeps `a.ts` but drops `a.test.ts`.
  const interfaces = files.filter((file) => /(?<!\.test)\.ts$/.test(file)).map((file) => file.replace('.ts', ''))
  // Imported for their effect alone, and awaited before `knownCases` is read.
  await Promise.all(interfaces.map((name) => import(`../../bank/interfaces/${name}.ts`)))
  const nameless = knownCases().filter(([subject]) => !subjectNames[literalOfSubject(subject)])
  assert.deepEqual(nameless, [], 'add them to screens/tracking/subject-names.ts')
  const listed = [...ownCodes, ...assistedCodes, ...inGeneralList]
  // Codes are compared as whole strings, such as `72:73:74`.
  const unlisted = knownCases().filter(([, codes]) => !listed.includes(codes))
  assert.deepEqual(unlisted, [], 'add their codes to scripts/app/tracking/cases.ts')
})
