import { isMoneyGone, readText, readVerdict, type ReplyBody, type ReplyMessage, type ReplyText } from '#core'
import type { Notice, Verdict } from '../orders/contract'
import { reasonOr } from '../orders/refusal'

interface OrderResult {
  readonly sts?: ReplyText
  readonly txnId?: ReplyText
  readonly chnlTxnId?: ReplyText
  readonly rtrvlRfNb?: ReplyText
}
const references = ({
  txnId,
  chnlTxnId,
  rtrvlRfNb,
}: OrderResult): Record<'txnId' | 'chnlTxnId' | 'rtrvlRfNb', string> => ({
  txnId: readText(txnId),
  chnlTxnId: readText(chnlTxnId),
  rtrvlRfNb: readText(rtrvlRfNb),
})

/** What the customer reads for a reason of the bank, by its code or its words; `other` stands for the rest. */
interface Refused extends Notice {
  readonly leave?: boolean
}
export type Refusals = Readonly<Record<string, Refused>>

const isOfFraudWatch = (reason: string): boolean => reason.includes('FRM')
/** What the fraud watch finds is not for the customer's eyes. */
export const shownReason = (reason: string): Omit<Notice, 'code'> =>
  isOfFraudWatch(reason) ? { text: 'DECLINED-FOR-SECURITY' } : reasonOr(reason)

/**
 * Reads the bank's result of a payment order. Where header and body contradict each other, or an "ERROR" rejects
 * nothing and gives neither words nor a code that we know, nobody knows how it ended.
 */
export const judgeOrder =
  (
    reference: (given: ReturnType<typeof references>) => string,
    refusals: Refusals,
    name = 'initiateDigiOrderResponse',
  ) =>
  (reply: ReplyBody): Verdict => {
    const { result, code, reason, body = {} } = readVerdict(reply[name] as ReplyMessage<OrderResult>)
    const state = readText(body.sts)
    if (result === 'ok' && state !== 'RJCT') return { outcome: 'accepted', reference: reference(references(body)) }
    const listed = refusals[code] ?? refusals[reason]
    const isClearNo = result === 'error' && state !== 'ACPT' && Boolean(listed || reason || state === 'RJCT')
    if (!isClearNo) return { outcome: 'unknown' }
    const { leave: leaves, ...notice } = listed ?? refusals.other ?? { code: 'BA-COM-ERROR' }
    // Any other no may be the word of a bank that has waited too long for itself: no form offers the order again.
    const leave = leaves === true && state !== 'RJCT'
    const isSure = listed !== undefined || state === 'RJCT' || isOfFraudWatch(reason) || isMoneyGone(reason)
    return { outcome: 'refused', notice: notice.text ? notice : { ...notice, ...shownReason(reason) }, leave, isSure }
  }
