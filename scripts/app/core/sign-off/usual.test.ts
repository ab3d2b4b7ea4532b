import assert from 'node:assert/strict'
import { test } from 'node:test'
import { usualFactor, verdictOf } from './usual'

test('the factor is another one than that of the login, and an OTP where there is no other', () => {
  const cases: [device: 'web' | 'android' | 'ios', login: typeof loginMode, face: boolean, factor: string][] = [
    ['web', 'MPIN', true, 'otp'],
    ['android', 'MPIN', true, 'face'],
    ['android', 'MPIN', false, 'otp'],
    ['android', 'FRS', true, 'mpin'],
    ['android', 'FRS', false, 'otp'],
    ['ios', 'MPIN', true, 'face'],
    ['ios', 'FACEID', true, 'mpin'],
    ['ios', 'FACEID', false, 'mpin'],
  ]
  for (const [device, login, face, factor] of cases) {
    Object.assign(globalThis, { lmobile: device !== 'web', isAndroid: device === 'android', loginMode: login, lFrsReg: face })
    assert.equal(usualFactor(), factor, `${device}, signed in by ${login}, ${face ? 'with' : 'without'} a face`)
  }
})

test('a reply is a yes, a no, or neither', () => {
  const said = (status: string): object => ({ OTPValServiceResponse: { status } })
  const result = { initiateDigiOrderResponse: {} }
  const held = { carried: true }
  const alone = { carried: false }
  const cases: [body: object, rules: Parameters<typeof verdictOf>[1], verdict: string][] = [
    [{ ...said('True'), ...result }, held, 'accepted'],
    [result, held, 'accepted'],
    [said('False'), held, 'wrong'],
    [{ ...said('False'), ...result }, held, 'wrong'],
    [{}, held, 'unknown'],
    [said('True'), alone, 'accepted'],
    [said('P'), alone, 'unknown'],
    [said('P'), { ...alone, passes: ['True', 'P'] }, 'accepted'],
    [{ FRSauthenticationResp: { FRSauthStatus: false } }, held, 'wrong'],
  ]
  for (const [body, rules, verdict] of cases) assert.equal(verdictOf(body as never, rules), verdict, JSON.stringify([body, rules]))
})
