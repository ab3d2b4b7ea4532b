import assert from 'node:assert/strict'
import { test } from 'node:test'
import { afterKey } from './typed-code'

/** The cursor stands before the digit of its box: "12|--" is in the third, which is empty. */
const parse = (code: string): Parameters<typeof afterKey>[0] => ({
  digits: code
    .replace('|', '')
    .split('')
    .map((sign) => sign.replace('-', '')),
  at: code.indexOf('|'),
})

test('a key fills its box and leads on, or empties one and stays there', () => {
  const cases = [
    ['|----', '1', '1|---'],
    ['123|-', '4', '123|4'],
    ['1|234', '9', '19|34'],
    ['123|4', '9', '123|9'],
    ['1|---', '23', '123|-'],
    ['12|3-', '9876', '987|6'],
    ['123|4', '', '123|-'],
    ['123|-', '', '12|--'],
    ['|----', '', '|----'],
    ['|1234', '', '|-234'],
  ] as const
  for (const [before, typed, after] of cases) assert.deepEqual(afterKey(parse(before), typed), parse(after), before)
})
