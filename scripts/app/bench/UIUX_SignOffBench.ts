import { screenOps } from '#morvane'
import { type Factor, otpRequest, signing, signOff, type SignOffRules } from '#core'
import { PendingOrder } from '../shared/orders/kit'

/** The developers' bench of the sign-off: a held order of the sandbox bank, and an OTP that stands alone. */
const order = { TrialOrder: { note: 'tried on the bench' } }
const held = (factor: Factor, mpinPanel = 'mpinRow_main_div'): SignOffRules => ({
  request: () => ({ name: 'TrialOrder_Req', reply: 'TrialOrder_Res', body: { ...otpRequest(), RequestJson: order } }),
  carried: true,
  factor: () => factor,
  proof: { replyId: 'TrialOrder_Res', service: 'TrialOrder' },
  ids: { mpinPanel },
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

/** An order that the bank takes without a sign-off; its entry is a note. */
const unsigned = new PendingOrder<string, string>({
  check: () => [],
  freeze: (entry) => entry,
  signOff: (note) => ({ name: 'TransferAuditlogService', reply: 'TransferAuditlogService', body: { note } }),
  judge: ({ status }) => (status === 'success' ? { outcome: 'accepted', reference: 'R1' } : { outcome: 'unknown' }),
  refresh: () => {},
})

const app = screenOps({
  tryHeldOrder: (factor: Factor): void => void tell(held(factor)),
  tryKeypad: (): void => void tell(held('mpin', 'keypad_main_div')),
  tryOtpAlone: (): void => void tell(alone),
  prepareUnsigned: (note: string) => unsigned.prepare(note),
  confirmUnsigned: () => unsigned.confirm(),
  confirmSignOff: signing.confirm,
  resendOtp: signing.resend,
  cancelSignOff: signing.giveUp,
})
export type SignOffBenchOps = typeof app
