import { screenOps } from '#morvane'
import { type Factor, otpRequest, signing, signOff, type SignOffRules } from '#core'

/** The developers' bench of the sign-off: a held order of the sandbox bank, and an OTP that stands alone. */
const order = { TrialOrder: { note: 'tried on the bench' } }
const held = (factor: Factor): SignOffRules => ({
  request: () => ({ name: 'TrialOrder_Req', reply: 'TrialOrder_Res', body: { ...otpRequest(), RequestJson: order } }),
  carried: true,
  factor: () => factor,
  proof: { replyId: 'TrialOrder_Res', service: 'TrialOrder' },
  say: { sent: { code: 'DCRP_OTP_SENT' } },
})
const alone: SignOffRules = {
  request: () => ({ name: 'GenOTP', reply: 'GenOTP', body: otpRequest() }),
  carried: false,
  factor: () => 'otp',
}

async function tell(rules: SignOffRules): Promise<void> {
  const answer = await signOff(rules)
  morvane.data.setElemValue('signOffAnswer', JSON.stringify(answer))
}

const app = screenOps({
  tryHeldOrder: (factor: Factor): void => void tell(held(factor)),
  tryOtpAlone: (): void => void tell(alone),
  confirmSignOff: signing.confirm,
  resendOtp: signing.resend,
  cancelSignOff: signing.giveUp,
})
export type SignOffBenchOps = typeof app
