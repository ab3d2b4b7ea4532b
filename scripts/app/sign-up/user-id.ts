import { messageText, quietly, readFailure, readText } from '#core'
import { ask, showFieldError } from '#morvane'
import { inputOf } from '../shared/controls/parts'
import { inWords, refusal, type Told } from '../shared/credentials/kit'

const faults: readonly (readonly [RegExp, string])[] = [
  [/./, 'POPMSG_ID_428'],
  [/^.{6,32}$/, 'POPMSG_ID_426'],
  [/^[a-z\d]+$/i, 'POPMSG_ID_427'],
]

/** Why the customer cannot have this user id. Only the bank's word makes one free. */
export async function whyNotFree(userId: string): Promise<Told | undefined> {
  const fault = faults.find(([rule]) => !rule.test(userId))
  if (fault) return refusal(fault[1])
  const options = { callId: 'validateUser', paint: true, async: true }
  const { status, errors, body } = await ask('ValidateUser', { validateUser: { userId } }, options)
  const { code, reason } = readFailure(errors)
  const isTaken = status === 'success' ? readText(body?.validateResult) : ''
  if (isTaken === 'false' || code === 'MRV_FM_EX_038') return undefined
  return isTaken === 'true' ? refusal('POPMSG_ID_424') : inWords(reason)
}

/** Says it at the field while the customer goes on to the password, unless another id stands there by then. */
export async function adviseOnUserId(id: string): Promise<void> {
  const field = inputOf(id)
  const userId = field.value.trim()
  const fault = await quietly(() => whyNotFree(userId))
  if (fault?.text && field.isConnected && field.value.trim() === userId) showFieldError(id, messageText(fault.text))
}
