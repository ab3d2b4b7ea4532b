import type { ReplyBody, ReplyHeader } from '#core'
import type { Notice, Verdict } from '../orders/contract'

interface OrderReply {
  readonly initiateDigiOrderResponse?: {
    readonly msgHdr?: ReplyHeader
    readonly msgBdy?: { readonly sts?: string; readonly txnId?: string; readonly chnlTxnId?: string }
  }
}
type OrderResult = NonNullable<NonNullable<OrderReply['initiateDigiOrderResponse']>['msgBdy']>

/** What the customer reads for a reason of the bank, by its code or its words. */
interface Refused extends Notice {
  readonly leave?: boolean
}
export type Refusals = Readonly<Record<string, Refused>>

/** What the fraud watch finds is not for the customer's eyes. */
const shown = (reason: string): string =>
  reason.includes('FRM') ? 'Transaction declined by bank due to security reason' : reason

/** Reads the bank's result of a payment order. Without a clear word of the bank nobody knows how it ended. */
export const judgeOrder =
  (reference: (result: OrderResult) => string | undefined, refusals: Refusals) =>
  (reply: ReplyBody): Verdict => {
    const { msgHdr, msgBdy = {} }: NonNullable<OrderReply['initiateDigiOrderResponse']> =
      (reply as OrderReply).initiateDigiOrderResponse ?? {}
    if (msgHdr?.rslt === 'OK') return { outcome: 'accepted', reference: reference(msgBdy) ?? '' }
    if (msgHdr?.rslt !== 'ERROR') return { outcome: 'unknown' }
    const { cd = '', rsn = '' } = msgHdr.error?.[0] ?? {}
    const { leave = false, ...notice } = refusals[cd] ?? refusals[rsn] ?? { code: 'BA-COM-ERROR' }
    const words: Partial<Notice> = notice.text ? {} : rsn ? { detail: shown(rsn) } : { text: 'BA_GENERIC_ERROR' }
    return { outcome: 'refused', notice: { ...notice, ...words }, leave }
  }
