import {
  bankDay,
  bankTime,
  type CaseReply,
  readList,
  readText,
  readVerdict,
  type ReplyText,
  type UnsignedCall,
  withHeader,
} from '#core'
import { reasonOr, type Verdict } from '../orders/kit'

/** A request that somebody at the bank works on. */
export interface Case {
  /** Category, sub-category and sub-sub-category: together they name the kind of request. */
  readonly kind: readonly [string, string, string]
  readonly subject: string
  /** Microfinance cases name the channel that they came by. */
  readonly channel?: string
  /** In the order in which they are sent. The case system knows them by their exact names, stray blanks included. */
  readonly fields: Readonly<Record<string, string>>
}

export const customFields = (fields: Case['fields']): object => ({
  cstmFld: Object.entries(fields).map(([nm, vlu]) => ({ nm, vlu })),
})

/** Today, for the field "Reported On ". */
export function reportedOn(): string {
  return gAppContext.ESBDateFormat ? bankDay(bankTime()) : ''
}

/** Files a case that needs no sign-off, or has had it. */
export function caseCall({ kind: [ctgry, sbCtgry, sbSbCtgry], subject: sbjct, channel, fields }: Case): UnsignedCall {
  const entry = { ctgry, sbCtgry, sbSbCtgry, sbjct, ...(channel && { channel }), cstmFlds: customFields(fields) }
  const msgBdy = { createcaseReq: [entry] }
  return {
    name: 'CreateMbSr_Req',
    reply: 'CreateMbSr_Res',
    paint: true,
    body: { createDigiCaseRequest: { ...withHeader({}), msgBdy } },
  }
}

/** A case that travels beside an OTP or another request. The bank finds its kind by the subject, `sbjct`. */
export const caseBySubject = (entry: Readonly<Record<string, string>>, header: object = withHeader({})): object => ({
  createDigiCaseRequest: { ...header, msgBdy: { createdigicaseReq: [entry] } },
})

/**
 * A case is open when the bank says so and gives its number. A refusal is told in the message `code`, by `text` where
 * the bank gives no reason.
 */
export const judgeCase =
  ({ code = 'BA_COM_ERROR', text = 'BA_GENERIC_ERROR' } = {}) =>
  ({ createDigiCaseResponse, errorMessage }: CaseReply & { readonly errorMessage?: ReplyText }): Verdict => {
    const { result, body, ...refusal } = readVerdict(createDigiCaseResponse)
    const reason = refusal.reason || readText(errorMessage)
    const reference = readText(readList(body?.createcaseRes)[0]?.csId)
    if (result === 'ok' && reference) return { outcome: 'accepted', reference }
    const isRefused = result === 'error' || (result !== 'ok' && !reference && readText(errorMessage) !== '')
    if (!isRefused) return { outcome: 'unknown' }
    return { outcome: 'refused', notice: { code, ...reasonOr(reason, text) } }
  }
