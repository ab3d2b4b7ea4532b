import { readList, readRecord, readText, readVerdict, type ReplyMessage, type ReplyText } from '#core'
import type { Notice, Refusal, Verdict } from './contract'

/** The bank's own reason, or the text `otherwise` where it gives none. */
export const reasonOr = (reason: string, otherwise = 'BA_GENERIC_ERROR'): Pick<Notice, 'text' | 'detail'> =>
  reason ? { detail: reason } : { text: otherwise }

/** Every reason that the bank gives for a refusal; `readVerdict` knows the first. */
export const reasonsOf = (reply: ReplyMessage): string[] =>
  readList(readRecord(readRecord(reply)?.msgHdr)?.error).map(({ rsn }) => readText(rsn))

/**
 * What the header of a reply says became of the order. An "ERROR" without a word may come from a bank that has waited
 * too long for itself: it refuses nothing. `refusal` gets the first reason that says something.
 */
export function judgeHeader<Body extends object>(
  reply: ReplyMessage<Body>,
  refusal: (reason: string) => Omit<Refusal, 'outcome'>,
  referenceIn: (body: Partial<Body>) => ReplyText = () => '',
): Verdict {
  const { result, body = {} } = readVerdict(reply)
  if (result === 'ok') return { outcome: 'accepted', reference: readText(referenceIn(body)) }
  const reason = reasonsOf(reply).find(Boolean)
  return result === 'error' && reason ? { outcome: 'refused', ...refusal(reason) } : { outcome: 'unknown' }
}
