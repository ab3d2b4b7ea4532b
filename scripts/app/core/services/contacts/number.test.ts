import assert from 'node:assert/strict'
import { test } from 'node:test'
import { nationalNumber } from './number'

test('only whole numbers are looked up', () => {
  assert.deepEqual(['919876543210', '91987654321', '9876543210'].map(nationalNumber), [
    '9876543210',
    undefined,
    undefined,
  ])
})
