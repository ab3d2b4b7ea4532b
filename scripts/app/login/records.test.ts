import assert from 'node:assert/strict'
import { test } from 'node:test'
import { isSafeNetwork } from './arrival/safe-network'
import { deviceTime, isPassed } from './otp/step-up-records'

test('the bank reads the time of a login on a clock of twelve hours', () => {
  const times: [hours: number, minutes: number, text: string][] = [
    [0, 5, '12:05:00 am'],
    [12, 0, '12:00:00 pm'],
    [13, 7, '01:07:00 pm'],
  ]
  for (const [hours, minutes, text] of times) assert.equal(deviceTime(new Date(2026, 0, 26, hours, minutes, 41)), text)
})

test('the first verdict on an OTP counts, and only a clear yes passes', () => {
  const replies: [body: Parameters<typeof isPassed>[0], passed: boolean | undefined][] = [
    [{ otpdetails: { Status: 'P' }, OTPValServiceResponse: { status: 'False' } }, true],
    [{ OTPValServiceResponse: { status: 'True' } }, true],
    [{ OTPValServiceResponse: { status: 'Pending' } }, false],
    [{ OTPValidationResponse: { Status: 'F' } }, false],
    [{}, undefined],
  ]
  for (const [body, passed] of replies) assert.equal(isPassed(body), passed, JSON.stringify(body))
})

test('a network that still takes the old key is unsafe, whatever else it takes', () => {
  assert.deepEqual(['WPA2', '[WPA2-PSK][WEP]', 'OPEN'].map(isSafeNetwork), [true, false, false])
})
