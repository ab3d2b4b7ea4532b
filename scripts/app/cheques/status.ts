/*
 * Asks the bank about one cheque and reduces the reply to a single outcome. A restricted account
 * is told apart first, then a failed call, and only then is the bank's own verdict read. Callers
 * can thus branch on the outcome without looking into the reply.
 */
import { readList, readText, readVerdict, type ReplyList, type ReplyMessage, type ReplyText, withHeader } from '#core'
import { ask, type ServerError } from '#morvane'

declare global {
  interface BankInterfaces {
    getDigiChequeBookStatus_Req: {
      request: { getDigiChequeStatusRequest: { msgBdy: { custId: string; acctId: string; chqNum: string } } }
      reply: {
        readonly getDigiChequeStatusResponse?: ReplyMessage<{
          readonly chequeStsRs?: ReplyList<{ readonly chequeSts?: ReplyText }>
        }>
      }
    }
  }
}

export type ChequeStatus =
  | { readonly outcome: 'known'; readonly letter: string }
  | { readonly outcome: 'refused' | 'restricted'; readonly reason: string }
  | { readonly outcome: 'failed'; readonly errors: readonly ServerError[] }

/** What became of one cheque: "L" in progress, "S" stopped, "P" paid, "U" unpaid, "R" rejected. */
export async function askStatus(acctId: string, chqNum: string): Promise<ChequeStatus> {
  const msgBdy = { custId: gCustomerContext.customerno, acctId, chqNum }
  const { status, errors, body } = await ask(
    'getDigiChequeBookStatus_Req',
    { getDigiChequeStatusRequest: { ...withHeader({}), msgBdy } },
    { reply: 'getDigiChequeBookStatus_Res', callId: 'SUM', paint: true, async: true },
  )
  const [error] = errors
  // Must come before the test of the status, or a restriction on an unsuccessful call would end as
  // "failed" and lose its reason.
  if (error?.errorCode === 'AccRestrictionFailure')
    return { outcome: 'restricted', reason: readText(error.errorMessage) }
  if (status !== 'success') return { outcome: 'failed', errors }
  const { result, reason, body: found } = readVerdict(body?.getDigiChequeStatusResponse)
  const [cheque] = readList(found?.chequeStsRs)
  // Only the first listed cheque counts. A good verdict with an empty list is treated as refused,
  // since there is no letter to give.
  return result === 'ok' && cheque
    ? { outcome: 'known', letter: readText(cheque.chequeSts) }
    : { outcome: 'refused', reason }
}
