/*
 * Answers with the entries of an account as data, either for a period or as a short list. The
 * dates and the count in the request decide how much is taken from entriesOf, and each entry is
 * then turned into a row by `transaction`.
 */
import { format } from 'date-fns'
import type { Context, Interface } from '../../bank'
import { ownAccount, unrestricted } from '../../model/asking'
import type { Account, Entry } from '../../model/customer'
import { checkDays } from '../../model/form'
import { plain } from '../../model/money'
import { entriesOf } from '../../model/statement'
import { ok } from '../../wire'

/** The latest transactions and statements of an account. */
interface StatementRequest {
  readonly getDigiAccountStatementRequest: {
    readonly msgBdy: {
      readonly acctId: string
      readonly nbOfTxns?: string
      readonly frDt?: string
      readonly toDt?: string
    }
  }
}

/** How many the bank gives to who names neither a period nor a number. */
const latest = 20

/**
 * The sign of the amount does not appear as such in the row. It is told by the indicator and by
 * whether the amount is repeated as a deposit or as a withdrawal.
 */
const transaction = ({ id }: Account, entry: Entry): object => {
  const amount = plain(Math.abs(entry.amount))
  // An amount of zero counts as a debit.
  const isCredit = entry.amount > 0
  return {
    accountId: id,
    id: entry.reference,
    instrumentNumber: entry.reference,
    transactionCurrency: 'INR',
    description: entry.description,
    bookingDateTime: format(entry.date, "yyyy-MM-dd'T'HH:mm:'00'"),
    transactionAmount: amount,
    creditDebitIndicator: isCredit ? 'CR' : 'DR',
    [isCredit ? 'deposit' : 'withdrawal']: amount,
    balanceAmount: plain(entry.balance),
  }
}

function statement({ getDigiAccountStatementRequest: { msgBdy } }: StatementRequest, context: Context): object {
  const account = ownAccount(msgBdy.acctId, context)
  // A count in the request wins. Without one, a start date lifts the limit altogether, and a
  // request with neither gets 20. The default reads frDt, so frDt must stand before nbOfTxns in
  // this pattern.
  const { frDt, toDt, nbOfTxns = frDt ? Infinity : latest } = msgBdy
  checkDays(frDt, toDt)
  // Only a request with a start date has to pass `unrestricted`. The short list is given once
  // ownAccount has found the account.
  if (frDt) unrestricted(account)
  // The front of the list is kept, so which entries survive depends on the order that entriesOf
  // gives. A count that is no number becomes NaN, which slice treats as 0, and the reply is then
  // the same as for an account without entries.
  const entries = entriesOf(account, frDt, toDt).slice(0, Number(nbOfTxns))
  return {
    getDigiAccountStatementResponse: {
      msgHdr: ok,
      msgBdy: entries.length ? { account: entries.map((entry) => transaction(account, entry)) } : null,
    },
  }
}

export const statementEntries: Record<string, Interface> = {
  getDigiAccountStatement: statement,
}
