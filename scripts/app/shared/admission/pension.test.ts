/*
 * Covers both edges of the age range, plus NaN, which fails both comparisons and so is turned
 * away.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { mayJoinPension } from './pension'

test('the pension scheme takes residents from 18 to 70, and nobody whose age is unknown', () => {
  const admitted = [17, 18, 70, 71, NaN].filter((age) => mayJoinPension(age, false))
  assert.deepEqual(admitted, [18, 70])
  assert.equal(mayJoinPension(35, true), false)
})
