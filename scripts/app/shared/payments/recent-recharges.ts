/*
 * Asks the bank's log for the customer's recharges of one kind, and opens the history screen if
 * there are any. The second function takes the type of answer that the first hands to `answered`,
 * so it can serve as that callback.
 */
import { askTable, readList, type ReplyList, reportFailure } from '#core'
import type { Answer } from '#morvane'
import type { Questions } from '../controls/questions'
import { openPayments } from './exits'

/** Mobile, DTH, data card. */
export type RechargeType = 'M' | 'D' | 'R'
interface Logged {
  readonly tbRulvRechargeDetails?: ReplyList<object>
}
declare global {
  interface BankInterfaces {
    RechargeTransactionLogs_Query: { request: object; reply: Logged }
  }
}

/** Asks the log whether the customer has made a recharge of this kind. */
export async function askRecentRecharges(
  rechargeServiceType: RechargeType,
  questions: Questions,
  answered: (answer: Answer<Logged>) => void,
): Promise<void> {
  const tbRulvRechargeDetails = { userId: gCustomerContext.customerno, rechargeServiceType, rchrgtimestamp: Date.now() }
  const options = { reply: 'RechargeTransactionLogs_Res', async: true, paint: true }
  const answer = await questions.ask(() =>
    askTable('tbRulvRechargeDetails', 'RechargeTransactionLogs_Query', { tbRulvRechargeDetails }, options),
  )
  // Without an answer the callback is not called, so nothing is reported or opened.
  if (answer) answered(answer)
}

/** The history opens only for somebody who has one. */
export function openRecentRecharges({ status, errors, body }: Answer<Logged>): void {
  // Only the first error's words are used; a missing or empty message falls back to the general
  // code. A success with an empty list does nothing.
  const words = errors[0]?.errorMessage
  if (status !== 'success') void (words ? reportFailure('QPLD-ERROR-001', words) : reportFailure('BA_GENERIC_ERROR'))
  else if (readList(body?.tbRulvRechargeDetails).length) openPayments('UIUX_RechargeHistory')
}
