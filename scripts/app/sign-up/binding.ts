import { atStake, messageText, readFailure, refuse, whileBusy } from '#core'
import { type Answer, ask } from '#morvane'
import { yesOrNo } from '../shared/controls/yes-or-no'
import { inWords, tell } from '../shared/credentials/kit'
import type { Recognised } from './contract'

/** What the customer is asked where another phone is theirs, or this one is somebody else's. */
const questions = new Map([
  ['REG_MULTIPLE_DEVICE', 'POPMSG_ID_35'],
  ['REG_OTHER_EXIST', 'POPMSG_ID_33'],
])

const send = (name: string, { customerId }: Recognised, fields: object): Promise<Answer<unknown>> => {
  const request = { custId: customerId, deviceId: morvane.plugin.deviceId(), ...fields, level: 'Initial' }
  return whileBusy(() => ask(name, request, { callId: name, async: true }))
}

/** Whether this phone may become the customer's. "open": the bank has not said, and can be asked again. */
export async function checkBinding(customer: Recognised, tellsSim: boolean): Promise<'free' | 'no' | 'open'> {
  const sim = tellsSim && isAndroid && { SimId: regSimSubid ?? '' }
  const { status, errors } = await send('SimRegisterCheck', customer, { mobNo: customer.mobile, ...sim })
  if (status === 'success') return 'free'
  const { code, reason } = readFailure(errors)
  const question = questions.get(code)
  if (question) return (await yesOrNo('BA-COM-CONFIRM', messageText(question))) ? 'free' : 'no'
  if (code === 'REG_EXIST') return refuse('POPMSG_ID_34').then(() => 'no')
  return tell(inWords(reason)).then(() => 'open')
}

/** Tells the bank that it has. Where that fails, the customer reads that the MPIN is set all the same. */
export async function recordBinding(customer: Recognised): Promise<boolean> {
  const name = 'SimInfoInsertion'
  const { status, errors } = await atStake(name, send(name, customer, { MobNo: customer.mobile }))
  if (status === 'success') return true
  await tell(inWords(`${readFailure(errors).reason}\n\n${messageText('SIGNUP_NOT_BOUND')}`.trim()))
  return false
}
