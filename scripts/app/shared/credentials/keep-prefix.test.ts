import assert from 'node:assert/strict'
import { test } from 'node:test'
import { withPrefix } from './keep-prefix'

test('the prefix of a mobile number stays, and costs the number no digit', () => {
  const cases = [
    ['9', '91', '91'],
    ['9198a', '91', '9198'],
    ['99812345678', '91', '919812345678'],
    ['98123 45678', '+91', '+919812345678'],
    ['919812345678', '+91', '+919812345678'],
    ['+971 50', '', '97150'],
  ] as const
  for (const [text, prefix, kept] of cases) assert.equal(withPrefix(text, prefix), kept, text)
})
