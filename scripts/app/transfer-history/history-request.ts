import { bankDay, readList, readText, readVerdict, reasonOf, withHeader } from '#core'
import { ask } from '#morvane'
import type { HistoryReply } from './contract'
import type { Search } from './search-form'

export type HistoryAnswer =
  | { readonly outcome: 'listed'; readonly reply: HistoryReply }
  | { readonly outcome: 'none' }
  | { readonly outcome: 'failed'; readonly code: string; readonly reason: string }

/** Customers look here before they pay again: only the bank's own word counts as "there was no transfer". */
export async function viewTransferHistory({ account, from, to }: Search, payee: string): Promise<HistoryAnswer> {
  const transactionSearchReq = withHeader({
    msgBdy: {
      debit_ac_no: account.number,
      credit_ac_no: payee,
      fromDate: bankDay(from),
      toDate: bankDay(to),
      txnType: '',
      rltCustId: '',
      ucic: gCustomerContext.customerno,
      type: 'transferTransactionHistory',
      filter: '',
    },
  })
  const { status, errors, body } = await ask(
    'ViewTransferHistory_Req',
    { transactionSearchReq },
    { reply: 'ViewTransferHistory_Res', callId: 'View Transfer History', async: true, paint: true },
  )
  const verdict = readVerdict(body?.transactionSearchRes)
  const mark = readText(verdict.body?.status)
  const saysSomething =
    mark !== '' || readList(verdict.body?.txnDtls).length > 0 || Array.isArray(verdict.body?.txnDtls)
  if (status !== 'success' || verdict.result === 'error' || !body || !saysSomething)
    return { outcome: 'failed', code: errors[0]?.errorCode ?? '', reason: verdict.reason || reasonOf(errors) }
  morvane.app.storeContent('isTransactionCompleted', true)
  return mark === 'False' ? { outcome: 'none' } : { outcome: 'listed', reply: body }
}
