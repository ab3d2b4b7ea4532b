import { readList, readRecord, readText, readVerdict, type ReplyMessage } from '#core'
import type { Notice, Verdict } from './contract'

/** The bank's own reason, or the text `otherwise` where it gives none. */
export const reasonOr = (reason: string, otherwise = 'BA_GENERIC_ERROR'): Pick<Notice, 'text' | 'detail'> =>
  reason ? { detail: reason } : { text: otherwise }

/** Every reason that the bank gives for a refusal; `readVerdict` knows the first. */
export const reasonsOf = (reply: ReplyMessage): string[] =>
  readList(readRecord(readRecord(reply)?.msgHdr)?.error).map(({ rsn }) => readText(rsn))

type Refusal = Extract<Verdict, { outcome: 'refused' }>

/** The verdict of a service that gives no reference: the header alone says what became of the order. */
export function judgeHeader(reply: ReplyMessage, refusal: (reason: string) => Omit<Refusal, 'outcome'>): Verdict {
  const { result, reason } = readVerdict(reply)
  if (result === 'ok') return { outcome: 'accepted', reference: '' }
  return result === 'error' ? { outcome: 'refused', ...refusal(reason) } : { outcome: 'unknown' }
}
