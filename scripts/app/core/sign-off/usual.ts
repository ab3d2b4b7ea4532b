import { readList, readText, readVerdict, type ReplyList, type ReplyText } from '../bank/replies'
import { mailAddress } from '../customer/context/kit'
import type { Call, Factor, Refusals, ReplyBody, SignOffIds, SignOffTexts, Verdict } from './contract'

/** What holds where a screen's rules say nothing. */
export const usualIds: SignOffIds = {
  otpPanel: 'otpmainrow_main_div',
  mpinPanel: 'mpinRow_main_div',
  reference: 'refNum',
  referenceKey: 'referenceno',
  countdown: 'otp_timeout',
  otpField: 'otpbox',
  otpBoxes: 'otp',
  mpinBoxes: 'mpin',
}

const expired = { code: 'FT-OTP-EXP', entry: 'empty', spent: true } as const
const tryAgain = { code: 'BA_COM_ERROR', entry: 'empty' } as const
const refusals: Refusals = {
  // The form stays: a new OTP can be asked for once the bank sends one again.
  'OTP-LOCKSERVICE-FAILED': { code: 'BA_COM_ERROR', entry: 'empty', spent: true },
  OTPTIME: { code: 'BA_COM_ERROR', entry: 'empty', wait: true },
  'MRV-DM-047': expired,
  'MRV-OTP-EXP': expired,
}
/**
 * The bank has closed the account to what was asked, and done nothing. No other OTP would help, so the sign-off ends;
 * the form stays, where another account can be chosen.
 */
export const restricted = { AccRestrictionFailure: { code: 'BA-COM-ERROR', leave: true } } as const satisfies Refusals
/** The bank serves this customer no more: nothing that they could change in the form would help. */
export const unknownCustomer = {
  INVALIDCUSTOMER: { code: 'BA-COM-ERROR', leave: true },
} as const satisfies Refusals

/** By this code the bank says that an OTP counts no longer. */
export const isSpentOtp = (code = ''): boolean => refusals[code]?.spent === true

export const usualTexts = {
  notSent: { code: 'FT-GEN-OTP-FAIL' },
  tooShort: { code: 'BA_LESS_THAN_SIX_DIGIT' },
  wrong: { code: 'FT-IMPS-OTPERR-001', text: 'FT-IMPS-OTPERR-002', entry: 'empty' },
  expired,
  offline: { code: 'BA-COM-ERROR', text: 'POPMSG_ID_21', clause: 'SIGNOFF-NOT-SENT' },
  notAccepted: { code: 'SIGNOFF-NOT-ACCEPTED', entry: 'empty' },
  mpinTooShort: { code: 'BA_COM_ERROR', text: 'POPMSG_ID_233', entry: 'empty' },
  refusedRequest: { ...refusals, other: { code: 'BA_COM_ERROR' } },
  refusedCheck: {
    ...refusals,
    ...restricted,
    'VAL-FAIL-MPIN': tryAgain,
    REX_0: tryAgain,
    'VAL-FAIL-FRS-Score': tryAgain,
    'VAL-FAIL-FRS Score': tryAgain,
    '417': tryAgain,
    other: tryAgain,
  },
} satisfies SignOffTexts

/**
 * The customer is asked for another factor than the one that opened the app: MPIN after a face, a face after the MPIN.
 * Where no face is registered, and always on the web, an OTP.
 */
export function usualFactor(): Factor {
  if (!lmobile) return 'otp'
  if (loginMode === 'FACEID') return 'mpin'
  if (loginMode === 'MPIN' && lFrsReg) return 'face'
  if (loginMode === 'FRS' && isAndroid && lFrsReg) return 'mpin'
  return 'otp'
}

const field = (body: ReplyBody, member: string, name: string): string =>
  readText(readList(body[member] as ReplyList<Record<string, ReplyText>>)[0]?.[name])

/** The reference under which the bank waits for the OTP. */
export const referenceIn = (body: ReplyBody): string =>
  field(body, 'generateOTPResponse', 'RefNo') || field(body, 'OTPValServiceResponse', 'refNo')

export const whyWrong = (body: ReplyBody): string => field(body, 'OTPValServiceResponse', 'errorMessage')

/** What a reply says in place of a verdict. */
export const wordsIn = (body: ReplyBody = {}): string => readText(body.errorMessage as ReplyText)

/** The blocks of a reply that speak of the operation, not of its OTP, MPIN or face. */
function resultsIn(body: ReplyBody): object[] {
  const { generateOTPResponse: _sent, OTPValServiceResponse: _otp, FRSauthenticationResp: _face, ...rest } = body
  return Object.values(rest)
    .flat()
    .filter((block): block is object => typeof block === 'object' && block !== null)
}

/**
 * A block of the reply says that the operation went well: whatever else stands there, it is no refusal. The bill desk
 * and the scheduler have marks of their own in place of the bank's header.
 */
export const saysDone = (body: ReplyBody = {}): boolean =>
  resultsIn(body).some((block) => readVerdict(block).result === 'ok') ||
  field(body, 'BillResp', 'valid') === 'Y' ||
  field(body, 'respSchedulerObj', 'scheduledStatus') === 'true'

/** The operation's own yes or no stands there: it decides, whatever word the bank has for the OTP beside it. */
const hasResult = (body: ReplyBody): boolean => resultsIn(body).some((block) => readVerdict(block).result !== 'unknown')

/** A block of the reply refuses. Where only an MPIN or a face was checked, it can speak of nothing else. */
export const saysRefused = (body: ReplyBody = {}): boolean =>
  resultsIn(body).some((block) => readVerdict(block).result === 'error')

const otpRecords = ['otpdetails', 'OTPValidationResponse']

/**
 * Some checks answer with the record of the OTP: "P" has passed, any other mark is a no, whatever stands beside. A gate
 * that opens without a verdict heeds that no as well.
 */
function statusIn(body: ReplyBody, passes: readonly string[] = []): string {
  const marks = otpRecords.map((record) => field(body, record, 'Status')).filter(Boolean)
  const readsRecord = passes.includes('P')
  if ((readsRecord || passes.includes('')) && marks.some((mark) => mark !== 'P')) return 'False'
  return field(body, 'OTPValServiceResponse', 'status') || (readsRecord && marks.length ? 'P' : '')
}

/** The record of a verdict has come, but nothing stands in it. */
const hasBlankVerdict = (body: ReplyBody): boolean =>
  ['OTPValServiceResponse', ...otpRecords].some(
    (record) => readList(body[record] as ReplyList<object>).length > 0 && !field(body, record, 'Status'),
  )

/**
 * Whether the customer passed. Where the operation is carried out together with the check, only "False" is a no: the
 * verdict stands beside the result, or the result alone. Where words are named that let pass, one of them must stand
 * there; and where nothing is carried out, any other word is a no.
 */
export function verdictOf(body: ReplyBody, passes?: readonly string[], carries = true): Verdict {
  const status = statusIn(body, passes)
  if (!carries && status && passes?.includes(status) === false) return 'wrong'
  const face = field(body, 'FRSauthenticationResp', 'FRSauthStatus').toLowerCase()
  if (status === 'False' || face === 'false') return 'wrong'
  if (face && face !== 'true') return 'unknown'
  if (carries && hasResult(body)) return 'accepted'
  // A verdict that may be missing is not missing beside words of refusal, nor where its place is left blank.
  if (!status && passes && (wordsIn(body) || (!face && hasBlankVerdict(body)))) return 'unknown'
  // An MPIN or a face that carried a request for an OTP is answered with the reference of that OTP.
  const isCarriedOut = resultsIn(body).length > 0 || (passes?.includes('') === true && referenceIn(body) !== '')
  const isAnswer = status !== '' || face !== '' || isCarriedOut
  return isAnswer && (passes?.includes(status) ?? true) ? 'accepted' : 'unknown'
}

const flagsTurned = { generateKey: 'N', RegenerateKey: 'Y' }
/** The same request as a resend; requests without the two flags stay as they are. */
export const asResend = (call: Call): Call =>
  'generateKey' in call.body ? { ...call, body: { ...call.body, ...flagsTurned } } : call

/**
 * The two flags of a first request beside its OTP block: the customer's mobile and e-mail, and what the screen adds.
 */
export function otpRequest(block: object = {}): { GenOTP: object; generateKey: 'Y'; RegenerateKey: 'N' } {
  return {
    GenOTP: { mobile: gCustomerContext.mobile, emailid: mailAddress(), ...block },
    generateKey: 'Y',
    RegenerateKey: 'N',
  }
}
