import { keepLayout } from '#morvane'
import { messageText, reportFailure } from '../page/messages/kit'
import { atStake } from '../session/lifetime/at-stake'
import type { OperationAnswer, UnsignedCall } from './contract'
import { readFailure, tellUnknown } from './failure'
import { sendCall } from './opening'
import { saysDone } from './usual'

/** Sends an operation that needs no sign-off, or has had it. It ends as one that is signed off does. */
export async function sendUnsigned({ refusals, ...call }: UnsignedCall): Promise<OperationAnswer> {
  keepLayout()
  const { status, errors, body } = await atStake(call.name, sendCall(call))
  if (status === 'success' && body) return { outcome: 'done', body }
  const { code, reason, listed } = readFailure(errors, refusals)
  if (!listed || saysDone(body)) return tellUnknown(reason).then(() => ({ outcome: 'unknown' }))
  await reportFailure(listed.code, listed.text ? messageText(listed.text) : reason || messageText('BA_GENERIC_ERROR'))
  return { outcome: 'refused', code, reason, leave: listed.leave === true }
}
