import assert from 'node:assert/strict'
import { test } from 'node:test'
import { readOtpSms } from './sms'

test('only the text message with the marked code fills the field', () => {
  const cases: [text: string, finding: unknown][] = [
    ['<#> 123456 is your code for halvern. Zk4+Wm7Tq9e', { code: '123456' }],
    ['42 is your code. <#>  12 456 and more <#> 999999', { code: '12 456' }],
    ['123456 is your code', undefined],
    ['The listener met a TIMEOUT', 'stop listening'],
    ['<#> 123456 is what you paid', undefined],
  ]
  for (const [text, finding] of cases) assert.deepEqual(readOtpSms(text), finding, text)
  assert.deepEqual(
    readOtpSms('<#> 123456 is the One Time Password (OTP) for trxn', 'is the One Time Password (OTP) for trxn'),
    { code: '123456' },
  )
})
