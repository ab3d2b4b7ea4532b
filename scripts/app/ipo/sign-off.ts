import { type Call, mailAddress, type Refusals, type ReplyBody, type SignOffRules } from '#core'
import { wentWell } from '../shared/orders/kit'
import type { Problem, Verdict } from '../shared/orders/kit'

export const termsNeeded: Problem = { code: 'BA_COM_ERROR', text: 'POPMSG_ID_223', fields: ['tcCheckbox'] }

interface Differences {
  readonly name: string
  readonly paint: boolean
  /** Built anew for every OTP. */
  readonly record: () => object
  readonly refusedRequest: Refusals
  readonly refusedCheck: Refusals
}

/** A registration and an application both wait at the bank for their OTP; MPIN and face are not offered. */
export const heldForOtp = ({ name, paint, record, refusedRequest, refusedCheck }: Differences): SignOffRules => ({
  request: (): Call => {
    const GenOTP = { mobile: gCustomerContext.mobile, emailid: mailAddress(), ucic: gCustomerContext.customerno }
    return { name, reply: name, callId: name, paint, async: false, body: { GenOTP, RequestJson: record() } }
  },
  factor: () => 'otp',
  carried: true,
  secret: true,
  resend: 'rebuilt',
  otp: { replyId: 'ipoGenotp', async: false, passes: ['True', 'P'] },
  say: {
    sent: { code: 'DCRP_OTP_SENT' },
    wrong: { code: 'FT-IMPS-OTPERR-002', entry: 'empty' },
    refusedRequest: {
      '': { code: 'ERR-AddBenf-001', text: 'POPMSG_ID_323' },
      other: { code: 'ERR-AddBenf-001' },
      ...refusedRequest,
    },
    refusedCheck,
  },
})

/** The verdict on the OTP is the only mark of success. */
export const judge = (body: ReplyBody): Verdict =>
  wentWell({ status: 'success', body }) ? { outcome: 'accepted', reference: '' } : { outcome: 'unknown' }
