import {
  messageText,
  reasonOf,
  type ReplyBody,
  say,
  saysRefused,
  sendOperation,
  signOff,
  type SignOffRules,
} from '#core'
import type { Answer } from '#morvane'
import { isNoCustomer, tellFailure } from '../accounts/no-customer'
import { typedAmount } from '../money/rupees'
import { bareOtpCall } from '../requests/sign-off'
import type { LimitChange } from './contract'

/** "kept": nothing was changed. */
type Saving = 'saved' | 'kept' | 'unknown'

const passes = ['True', 'P']
const wrong = { code: 'FT-BenfAdd-EnterCorrectOtp', entry: 'empty' } as const

/** The sign-off carries no order: it only opens the gate, and the change follows by itself. */
const gate: SignOffRules = {
  request: () =>
    bareOtpCall({ GenOTP: { mobile: '', emailid: '', CustomerGroup: 'customer', ucic: gCustomerContext.customerno } }),
  carried: false,
  opens: 'CtlimitCreate',
  otp: { replyId: 'ipoGenotp', passes },
  proof: { replyId: 'GenOTP', service: 'GenOTP', passes },
  ids: { reference: 'refNum_1', countdown: 'otp_timeout_1' },
  say: {
    wrong,
    mpinTooShort: { code: 'BA_COM_ERROR', text: 'POPMSG_ID_346', entry: 'empty' },
    refusedRequest: {
      'OTP-SERVICE_FAILED': { code: 'BA_COM_ERROR', text: 'POPMSG_ID_215' },
      other: { code: 'BA_COM_ERROR', text: 'POPMSG_ID_211' },
    },
    refusedCheck: {
      'OTP-LOCKSERVICE-FAILED': { code: 'QPLD-ERROR-001', entry: 'empty', spent: true },
      OTPTIME: { code: 'QPLD-ERROR-001', entry: 'empty', wait: true },
      other: { code: 'BA_COM_ERROR', entry: 'empty' },
    },
  },
}

/** Has the change signed off and saved, and tells the customer how that ended. */
export async function saveLimits(change: LimitChange): Promise<Saving> {
  if (gOffline) return tellSaved()
  const answer = await signOff(gate)
  return answer.outcome === 'done' ? send(change) : 'kept'
}

async function send({ account, mode, limits }: LimitChange): Promise<Saving> {
  const ctlTxnTypeUserLimit = {
    accountNo: account,
    txnType: mode,
    txnMinLimit: typedAmount(limits.least),
    txnMaxLimit: typedAmount(limits.most),
    txnMaxLimitPerDay: typedAmount(limits.daily),
    modifiedBy: gCustomerContext.customerno,
  }
  const name = 'CtlimitCreate'
  return tellOutcome(await sendOperation({ name, reply: name, body: { ctlTxnTypeUserLimit } }))
}

function tellOutcome({ status, errors, body }: Answer<ReplyBody>): Promise<Saving> {
  if (status === 'success') return saysRefused(body) ? tellRefused() : tellSaved()
  if (status !== 'failure' || !errors[0]?.errorCode) return say('LIMITS-UNKNOWN').then(() => 'unknown')
  return isNoCustomer(errors) ? tellFailure(errors).then(() => 'kept') : tellRefused(reasonOf(errors, ''))
}

const tellRefused = (reason = ''): Promise<Saving> => say('BA_TXNLMT_ERRUPDATE', reason).then(() => 'kept')
const tellSaved = (): Promise<Saving> => say('BA_COM_INFO', messageText('CTL_COM_INFO')).then(() => 'saved')
