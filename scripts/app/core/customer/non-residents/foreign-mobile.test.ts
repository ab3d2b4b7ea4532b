import assert from 'node:assert/strict'
import { test } from 'node:test'
import { foreignMobileFault } from './foreign-mobile'

test('numbers of other countries may be shorter for who lives there', () => {
  for (const [value, type, message, empties] of [
    ['', 'NRI', undefined, undefined],
    ['0000', 'other', 'POPMSG_ID_177', true],
    ['12a', '', 'POPMSG_ID_177', true],
    ['915876543210', 'NRI', 'POPMSG_ID_177', undefined],
    ['4412345', 'NRI', 'POPMSG_ID_460', undefined],
    ['4412345', 'other', 'POPMSG_ID_461', undefined],
    ['4412345', '', undefined, undefined],
    ['4412345678', 'NRI', undefined, undefined],
  ] as const) {
    const fault = foreignMobileFault(value, type)
    assert.deepEqual([fault?.message, fault?.empties], [message, empties], value)
  }
})
