import assert from 'node:assert/strict'
import { readdirSync } from 'node:fs'
import { test } from 'node:test'
import { subjectsOfCases } from '../../bank/model/cases'
import { literalOfSubject } from '../../scripts/app/tracking/subjects'
import { subjectNames } from './subject-names'

test('the status lists have a name for every kind of request that the bank files', async () => {
  const files = readdirSync('bank/interfaces', { recursive: true, encoding: 'utf8' })
  const interfaces = files.filter((file) => /(?<!\.test)\.ts$/.test(file)).map((file) => file.replace('.ts', ''))
  await Promise.all(interfaces.map((name) => import(`../../bank/interfaces/${name}.ts`)))
  const nameless = subjectsOfCases().filter((subject) => !subjectNames[literalOfSubject(subject)])
  assert.deepEqual(nameless, [], 'add them to screens/tracking/subject-names.ts')
})
