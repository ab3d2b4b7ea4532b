import { ask } from '#morvane'
import { withHeader } from '../headers/kit'
import type { StatementAnswer, StatementRequest } from './contract'

export { emptyTransactions, isCredit, transactionRow } from './rows'
export type { StatementAnswer, StatementRequest, Transaction, TransactionRow } from './contract'

/**
 * Asks for the transactions of an account, all that the bank keeps ready or those that the wishes name:
 *
 *     const answer = await askStatement(accountId, { nbOfTxns: '10' })
 *     if (answer.outcome === 'listed') show(answer.transactions.map(transactionRow))
 *
 * Bind the answer to what it was asked for: another account may be in view when it comes.
 */
export async function askStatement(acctId: string, wishes: Omit<StatementRequest, 'acctId' | 'custId'> = {}, callId = 'SUM'): Promise<StatementAnswer> {
  if (gOffline) return demoStatement()
  const getDigiAccountStatementRequest = withHeader({ msgBdy: { acctId, custId: gCustomerContext.customerno, ...wishes } })
  const { status, errors, body } = await ask('getDigiAccountStatement_Req', { getDigiAccountStatementRequest }, { reply: 'getDigiAccountStatement_Res', callId, async: true })
  const { msgHdr, msgBdy } = body?.getDigiAccountStatementResponse ?? {}
  if (status !== 'success' || msgHdr?.rslt !== 'OK') return { outcome: 'failed', errors, reason: errors[0]?.errorMessage || msgHdr?.error?.[0]?.rsn || '' }
  return msgBdy && msgBdy !== 'null' ? { outcome: 'listed', transactions: msgBdy.account ?? [] } : { outcome: 'none' }
}

/** The offline demo has one statement for every account. */
function demoStatement(): StatementAnswer {
  const file = morvane.app.getJSONfileData('getDigiAccountStatementResponse') as BankInterfaces['getDigiAccountStatement_Req']['reply'] | false
  const body = file ? file.getDigiAccountStatementResponse?.msgBdy : undefined
  return body && body !== 'null' ? { outcome: 'listed', transactions: body.account ?? [] } : { outcome: 'none' }
}
