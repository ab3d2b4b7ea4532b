import { mailAddress, type SignOffRules, type SignOffTexts, usualTexts } from '#core'
import { bareOtpCall, requestTexts } from './sign-off'

interface GateRules {
  /** The verdicts of the bank that let the customer pass. */
  readonly passes?: readonly string[]
  readonly say?: SignOffTexts
}

/** A sign-off that only says that it is the customer. An MPIN or a face may pass without a verdict. */
export const signedAsGate = (opens: string, { passes = ['True'], say }: GateRules = {}): SignOffRules => ({
  request: () => {
    const { mobile, customerno: ucic } = gCustomerContext
    return bareOtpCall({ GenOTP: { mobile, emailid: mailAddress(), CustomerGroup: 'customer', ucic } })
  },
  carried: false,
  opens,
  otp: { passes },
  proof: { replyId: 'GenOTP', service: 'GenOTP', passes: [...passes, ''] },
  say: { ...requestTexts, sent: { code: 'DCRP_OTP_SENT' }, wrong: usualTexts.wrong, ...say },
})
