import { ask, type AskOptions } from '#morvane'
import { withHeader } from '../headers/kit'
import { readFields, readList, readRecord, readVerdict } from '../replies'
import type { StatementAnswer, StatementBody, StatementRequest, TransactionRow } from './contract'
import { isCredit } from './rows'

export { emptyTransactions, transactionRow } from './rows'
export type { TransactionRow } from './contract'

/**
 * Asks for the transactions of an account, all that the bank keeps ready or those that the wishes name:
 *
 *     const answer = await askStatement(accountId, { nbOfTxns: '10' })
 *     if (answer.outcome === 'listed') show(answer.transactions.map(transactionRow))
 *
 * Bind the answer to what it was asked for: another account may be in view when it comes.
 */
export async function askStatement(
  acctId: string,
  wishes: Omit<StatementRequest, 'acctId' | 'custId'> = {},
  callId = 'SUM',
  flags: Pick<AskOptions, 'async' | 'paint'> = { async: true },
): Promise<StatementAnswer> {
  if (gOffline) return demoStatement()
  const getDigiAccountStatementRequest = withHeader({
    msgBdy: { acctId, custId: gCustomerContext.customerno, ...wishes },
  })
  const { status, errors, body } = await ask(
    'getDigiAccountStatement_Req',
    { getDigiAccountStatementRequest },
    { reply: 'getDigiAccountStatement_Res', callId, ...flags },
  )
  const { result, reason, body: statement } = readVerdict(body?.getDigiAccountStatementResponse)
  if (status !== 'success' || result !== 'ok')
    return { outcome: 'failed', errors, reason: errors[0]?.errorMessage || reason }
  return listed(statement)
}

/** An empty list is still a list; a body without one says that there was no transaction. */
const listed = ({ account }: StatementBody = {}): StatementAnswer =>
  readRecord(account) ? { outcome: 'listed', transactions: readList(account).map(readFields) } : { outcome: 'none' }

/** The offline demo has one statement for every account. */
function demoStatement(): StatementAnswer {
  const file = morvane.app.getJSONfileData('getDigiAccountStatementResponse') as
    | BankInterfaces['getDigiAccountStatement_Req']['reply']
    | false
  return listed(file ? readVerdict(file.getDigiAccountStatementResponse).body : undefined)
}

/** Amounts of a painted list look like money that came in, or that went out. */
export function markDirections(node: string, rows: readonly TransactionRow[]): void {
  rows.forEach((row, at) => {
    const amount = document.getElementById(`${node}__transactionAmount${morvane.data.recSeperator}${at}`)
    amount?.classList.toggle('credit', isCredit(row))
    amount?.classList.toggle('debit', !isCredit(row))
  })
}
