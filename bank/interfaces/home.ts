/*
 * Answers with the entries of one of the customer's accounts, narrowed by date and then by number.
 * Each entry that remains passes through transaction, which turns a signed amount into a plain one
 * with a direction.
 */
import { format } from 'date-fns'
import type { Context, Interface } from '../bank'
import { ownAccount } from '../model/asking'
import type { Account, Entry } from '../model/customer'
import { day } from '../model/day'
import { plain } from '../model/money'
import { ok } from '../wire'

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

/**
 * The sign decides both the indicator and the name of the extra field: an amount of -50000 gives
 * DR and "withdrawal", one of 50000 gives CR and "deposit". The printed amount is without a sign
 * in either case.
 */
const transaction = ({ id }: Account, entry: Entry): object => {
  const amount = plain(Math.abs(entry.amount))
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
  // Days are compared as text, so an absent start sorts before every day and "9999" after those of
  // any current year.
  const { frDt = '', toDt = '9999', nbOfTxns } = msgBdy
  // The count applies after the dates, so it limits what lies within the period. Without a count
  // all of it is returned.
  const entries = account.entries
    .filter(({ date }) => day(date) >= frDt && day(date) <= toDt)
    .slice(0, nbOfTxns ? Number(nbOfTxns) : undefined)
  // A period without entries is answered with a null body instead of an empty list.
  return {
    getDigiAccountStatementResponse: {
      msgHdr: ok,
      msgBdy: entries.length ? { account: entries.map((entry) => transaction(account, entry)) } : null,
    },
  }
}

export const home: Record<string, Interface> = {
  getDigiAccountStatement: statement,
}
