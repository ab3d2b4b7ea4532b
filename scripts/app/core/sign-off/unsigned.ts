import { messageText, reportFailure } from '../page/messages/kit'
import type { OperationAnswer, UnsignedCall } from './contract'
import { readFailure, tellUnknown } from './failure'
import { sendCall } from './opening'

/** Sends an operation that needs no sign-off, or has had it. It ends as one that is signed off does. */
export async function sendUnsigned({ refusals, ...call }: UnsignedCall): Promise<OperationAnswer> {
  const { status, errors, body } = await sendCall(call)
  if (status === 'success' && body) return { outcome: 'done', body }
  const { code, reason, listed } = readFailure(errors, refusals)
  if (!listed) return tellUnknown(reason).then(() => ({ outcome: 'unknown' }))
  await reportFailure(listed.code, listed.text ? messageText(listed.text) : reason || messageText('BA_GENERIC_ERROR'))
  return { outcome: 'refused', code, reason, leave: listed.leave === true }
}
