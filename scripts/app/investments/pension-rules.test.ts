import assert from 'node:assert/strict'
import { test } from 'node:test'
import { linkFor, mayJoinPension } from './pension-rules'

test('the pension scheme takes residents from 18 to 70, and nobody whose age is unknown', () => {
  const admitted = [17, 18, 70, 71, NaN].filter((age) => mayJoinPension(age, false))
  assert.deepEqual(admitted, [18, 70])
  assert.equal(mayJoinPension(35, true), false)
})

test('a choice gets its last link, and never that of another', () => {
  const links = ['first', 'second'].map((NPSVALUE) => ({ NPSVARIABLE: 'NPSSIP', NPSVALUE }))
  assert.equal(linkFor(links, 'NPSSIP')?.NPSVALUE, 'second')
  assert.equal(linkFor(links, 'ENROLNPS'), undefined)
})
