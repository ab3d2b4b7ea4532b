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
    Object.assign(globalThis, {
      lmobile: device !== 'web',
      isAndroid: device === 'android',
      loginMode: login,
      lFrsReg: face,
    })
    assert.equal(usualFactor(), factor, `${device}, signed in by ${login}, ${face ? 'with' : 'without'} a face`)
  }
})

test('a reply is a yes, a no, or neither', () => {
  const said = (status: string): object => ({ OTPValServiceResponse: { status } })
  const result = { initiateDigiOrderResponse: {} }
  const face = (FRSauthStatus: boolean | string): object => ({ FRSauthenticationResp: { FRSauthStatus } })
  const cases: [body: object, passes: string[] | undefined, verdict: string][] = [
    [{ ...said('True'), ...result }, undefined, 'accepted'],
    [result, undefined, 'accepted'],
    [{ ...said('False'), ...result }, undefined, 'wrong'],
    [{}, undefined, 'unknown'],
    [{}, ['True', ''], 'unknown'],
    [{ generateOTPResponse: { RefNo: '7' } }, ['True', ''], 'accepted'],
    [{ generateOTPResponse: { RefNo: '7' } }, ['True'], 'unknown'],
    [{ OTPValidationResponse: { Status: 'P' } }, ['True', 'P'], 'accepted'],
    [{ OTPValidationResponse: { Status: 'N' } }, ['True', 'P', ''], 'wrong'],
    [{ OTPValidationResponse: { Status: 'N' } }, ['True', ''], 'wrong'],
    [{ OTPValidationResponse: { Status: 'N' }, otpdetails: { Status: 'P' } }, ['True', 'P'], 'wrong'],
    [{ OTPValidationResponse: { Status: null } }, ['True', 'P', ''], 'unknown'],
    [{ OTPValServiceResponse: { status: null, refNo: '7' } }, ['True', ''], 'unknown'],
    [{ OTPValServiceResponse: null, generateOTPResponse: { RefNo: '7' } }, ['True', ''], 'accepted'],
    [{ generateOTPResponse: { RefNo: '7' } }, ['True', 'P'], 'unknown'],
    [face(true), ['True', ''], 'accepted'],
    [{ ...said('Pending'), ...result }, ['True', ''], 'unknown'],
    [{ ...said('Success'), initiateDigiOrderResponse: { msgHdr: { rslt: 'OK' } } }, ['True', ''], 'accepted'],
    [
      { OTPValServiceResponse: null, FRSauthenticationResp: {}, initiateDigiOrderResponse: 'null' },
      undefined,
      'unknown',
    ],
    [{ FRSauthenticationResp: 'null', ...result }, undefined, 'accepted'],
    [face(true), undefined, 'accepted'],
    [face(false), undefined, 'wrong'],
    [{ ...face('True'), ...result }, undefined, 'accepted'],
    [face('PENDING'), undefined, 'unknown'],
    [{ errorMessage: 'Try later' }, undefined, 'unknown'],
    [said('True'), ['True'], 'accepted'],
    [said('P'), ['True'], 'unknown'],
    [said('P'), ['True', 'P'], 'accepted'],
    [result, ['True'], 'unknown'],
    [face(true), ['True'], 'unknown'],
    [{ otpdetails: { Status: 'P' } }, ['True'], 'unknown'],
    [{ ...said('True'), otpdetails: { Status: 'F' } }, ['True', 'P'], 'wrong'],
    [{ ...said('False'), otpdetails: { Status: 'P' } }, ['True', 'P'], 'wrong'],
  ]
  for (const [body, passes, verdict] of cases)
    assert.equal(verdictOf(body as never, passes), verdict, JSON.stringify([body, passes]))

  const alone = (body: object): string => verdictOf(body as never, ['True'], false)
  assert.deepEqual(
    ['True', 'Failed', 'P', 'false', null].map((status) => alone(said(status as string))),
    ['accepted', 'wrong', 'wrong', 'wrong', 'unknown'],
  )
})
