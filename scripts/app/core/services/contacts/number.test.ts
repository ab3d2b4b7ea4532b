import assert from 'node:assert/strict'
import { test } from 'node:test'
import { mobileOf, nationalNumber } from './number'

test('numbers of the contacts become mobile numbers, and only whole ones are looked up', () => {
  assert.deepEqual(['+91 98765 43210', '(099000) 12345', '1800'].map(mobileOf), [
    '919876543210',
    '919900012345',
    '911800',
  ])
  assert.deepEqual(['919876543210', '91987654321', '9876543210'].map(nationalNumber), [
    '9876543210',
    undefined,
    undefined,
  ])
})
