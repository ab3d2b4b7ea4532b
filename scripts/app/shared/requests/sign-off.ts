import { type Call, otpRequest, type Refusals, type SignOffRules, type SignOffTexts } from '#core'

const refusals: Refusals = {
  'OTP-LOCKSERVICE-FAILED': { code: 'QPLD-ERROR-001', entry: 'empty', spent: true },
  OTPTIME: { code: 'QPLD-ERROR-001', entry: 'empty', wait: true },
}
const generic = { code: 'FT_INTRA_ERR1-ERROR-GENERIC' }

export const requestTexts = {
  sent: { code: 'ERR_MOB_AND_EMAIL' },
  tooShort: { code: 'BA_LESS_THAN_SIX_DIGIT', entry: 'empty' },
  wrong: { code: 'ERR_MOB_AND_EMAIL_ER', entry: 'empty' },
  refusedRequest: refusals,
  refusedCheck: {
    ...refusals,
    'LIMIT-EXD': generic,
    'SMS-FAILED': generic,
    other: { code: 'BA_COM_ERROR', entry: 'empty' },
  },
} as const satisfies SignOffTexts

/** The request for an OTP that carries no order. */
export const bareOtpCall = (body: Call['body']): Call => ({
  name: 'GenOTP',
  reply: 'GenOTP',
  callId: 'server',
  paint: true,
  body,
})

const askForOtp = (): Call => bareOtpCall(otpRequest({ CustomerGroup: 'customer', ucic: gCustomerContext.customerno }))

/**
 * The sign-off that the way of signing in leaves. `beside` travels with the digits of an OTP and is carried out with
 * their check; without it, and after an MPIN or a face, the request follows by itself, to the interface `opens`.
 */
export const signedByLogin = (opens: string, beside?: () => object): SignOffRules => ({
  request: askForOtp,
  carried: beside !== undefined,
  opens,
  otp: beside ? { as: 'number', extras: beside, refusesInWords: true } : {},
  proof: { replyId: 'GenOTP', service: 'GenOTP' },
  say: requestTexts,
})
