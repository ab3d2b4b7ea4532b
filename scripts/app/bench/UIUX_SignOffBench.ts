import { screenOps } from '#morvane'
import {
  type Factor,
  otpRequest,
  readText,
  readVerdict,
  type ReplyMessage,
  type ReplyText,
  signing,
  signOff,
  type SignOffRules,
  tellUnknown,
  type UnsignedCall,
} from '#core'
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
  opens: '',
  factor: () => 'otp',
}

async function tell(rules: SignOffRules): Promise<void> {
  const answer = await signOff(rules)
  if (answer.outcome === 'unknown') await tellUnknown(answer.reason)
  morvane.data.setElemValue('signOffAnswer', JSON.stringify(answer))
}

/** An order from its entry to its end; the entry is the road that it takes. */
type Road = Factor | 'unsigned'
const unsigned: UnsignedCall = {
  name: 'TrialUnsigned',
  reply: 'TrialUnsigned',
  body: order,
  refusals: { CLOSED: { code: 'BA_COM_ERROR' } },
}
const trial = new PendingOrder<Road, Road>({
  check: () => [],
  freeze: (road) => road,
  signOff: (road) => (road === 'unsigned' ? unsigned : held(road)),
  judge: ({ trialOrderResponse }) => {
    const { result, body } = readVerdict(trialOrderResponse as ReplyMessage<{ reference?: ReplyText }>)
    return result === 'ok' ? { outcome: 'accepted', reference: readText(body?.reference) } : { outcome: 'unknown' }
  },
  whereabouts: 'own list',
  withoutUnknownStep: true,
  refresh: () => {},
})

const app = screenOps({
  tryHeldOrder: (factor: Factor): void => void tell(held(factor)),
  tryKeypad: (): void => void tell(held('mpin', 'keypad_main_div')),
  tryOtpAlone: (): void => void tell(alone),
  prepareTrial: (road: Road) => trial.prepare(road),
  confirmTrial: () => trial.confirm(),
  confirmSignOff: signing.confirm,
  resendOtp: signing.resend,
  cancelSignOff: signing.giveUp,
})
export type SignOffBenchOps = typeof app
