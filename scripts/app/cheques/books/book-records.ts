/*
 * Reads two replies of the bank for an order of cheque books: the table of leaves, and the answer
 * to the case that was filed.
 */
import { type CaseReply, readList, readText, readVerdict, type ReplyList, type ReplyText } from '#core'
import { judgeCase } from '../../shared/cases/case'
import type { Verdict } from '../../shared/orders/kit'

export interface LeafTable {
  readonly status?: ReplyText
  readonly customerType?: ReplyText
  readonly chequeLeaves?: ReplyList<{ readonly type?: ReplyText; readonly chequeLeaves?: ReplyText }>
}

/** The leaves of a book go by the type of the account, else by the customer's tier. */
export function leavesFor(accountType: string, { customerType, chequeLeaves }: LeafTable): string {
  // Should a type stand in the table twice, its last entry counts.
  const entryOf = (wanted: ReplyText): { readonly chequeLeaves?: ReplyText } | undefined =>
    readList(chequeLeaves).findLast(({ type }) => type === wanted)
  return readText((entryOf(accountType) ?? entryOf(customerType))?.chequeLeaves)
}

/**
 * One error code, for the signature flag, becomes a refusal with a text of its own. Other replies,
 * errors with other codes included, are left to judgeCase.
 */
export function ChequeBookRequestCB(reply: CaseReply): Verdict {
  const { result, code } = readVerdict(reply.createDigiCaseResponse)
  return result === 'error' && code === 'ERR_CHECHQ_GET_SIGN_FLAG'
    ? { outcome: 'refused', notice: { code: 'BA-COM-ERROR', text: 'ERR_CHE_REQ_SIGN_VAL' } }
    : judgeCase({ code: 'BA-COM-ERROR' })(reply)
}
