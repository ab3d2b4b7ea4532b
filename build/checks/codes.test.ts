/*
 * Runs `codesIn` over one small script and compares the list as a whole, so the order in which
 * codes are found counts too.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { codesIn } from './codes'

test('codes of messages are found where a script says one, the bank’s own codes are none', () => {
  const script = `
    if (error.code === 'ESB-504') return say(twice ? 'PAID-TWICE' : 'PAID-ONCE', 'ACC-1')
    refuse(messageText('told_WITHIN'))
    rows = { total: 'LIT_TOTAL', other: 'NOT-A-TEXT' }`
  assert.deepEqual(codesIn(script), ['PAID-TWICE', 'PAID-ONCE', 'told_WITHIN', 'LIT_TOTAL'])
})
