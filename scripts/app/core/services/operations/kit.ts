import { type Answer, keepLayout } from '#morvane'
import { messageText, reportFailure, say, saysWhy } from '../../page/messages/kit'
import { atStake, hasStoppedWaiting } from '../../page/busy/kit'
import type { Call, OperationAnswer, ReplyBody, SignOffRules, UnsignedCall } from '../../sign-off/contract'
import { namesFailure, readFailure } from '../../sign-off/failure'
import { sendCall } from '../../sign-off/opening'
import { restricted, saysDone } from '../../sign-off/usual'

export const isUnsigned = (operation: SignOffRules | UnsignedCall): operation is UnsignedCall => 'body' in operation

/** For a record of what is done already: it goes out, whatever the customer has given up since. */
export function sendRecord(call: Call): Promise<Answer<ReplyBody>> {
  keepLayout()
  return atStake(call.name, sendCall(call))
}

/**
 * For an operation whose screen has its own words for each end: the page stays as it is until the answer is in. Whoever
 * has stopped waiting has given it up: it ends as one that the device has not sent.
 */
export async function sendOperation(call: Call): Promise<Answer<ReplyBody>> {
  if (!hasStoppedWaiting()) return sendRecord(call)
  const errors = [{ errorCode: 'MRV-CNT-230', errorMessage: messageText('BA_GENERIC_ERROR') }]
  return { status: 'failure', errors, body: undefined }
}

/** Sends an operation that needs no sign-off, or has had it. It ends as one that is signed off does. */
export async function sendUnsigned({ refusals, otherwise, ...call }: UnsignedCall): Promise<OperationAnswer> {
  const { status, errors, body } = await sendOperation(call)
  if (status === 'success' && body) return { outcome: 'done', body }
  const { code, reason, listed } = readFailure(errors, { ...restricted, ...refusals })
  const saying = listed ?? (namesFailure(errors) ? otherwise : undefined)
  if (!saying || saysDone(body)) return { outcome: 'unknown', reason }
  const words = saying.text ? messageText(saying.text) : reason || messageText('BA_GENERIC_ERROR')
  const isNo = listed !== undefined || saysWhy(reason)
  await (isNo ? say(saying.byReason?.get(reason) ?? saying.code, words) : reportFailure(saying.code, '', words))
  return { outcome: 'refused', code, reason, leave: saying.leave === true }
}
