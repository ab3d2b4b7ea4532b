/*
 * Runs pairs of number and customer type through the check and compares the message key, undefined
 * being an accepted number. The number is also the assertion's message, so a failure shows which
 * one it was.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { foreignMobileFault } from './foreign-mobile'

test('numbers of other countries may be shorter for who lives there', () => {
  for (const [value, type, message] of [
    ['', 'NRI', undefined],
    ['0000', 'other', 'POPMSG_ID_177'],
    ['12a', '', 'POPMSG_ID_177'],
    ['915876543210', 'NRI', 'POPMSG_ID_177'],
    ['4412345', 'NRI', 'POPMSG_ID_460'],
    ['4412345', 'other', 'POPMSG_ID_461'],
    ['4412345', '', undefined],
    ['4412345678', 'NRI', undefined],
  ] as const)
    assert.equal(foreignMobileFault(value, type), message, value)
})
