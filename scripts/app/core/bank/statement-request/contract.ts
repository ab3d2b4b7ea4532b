import type { ServerError } from '#morvane'
import type { BankRequest } from '../headers/contract'
import type { ReplyList, ReplyMessage } from '../replies'

/** A transaction as the bank gives it: plain amounts, ISO date and time. Any field may be missing. */
export interface Transaction {
  readonly accountId?: string
  readonly bookingDateTime?: string
  readonly transactionAmount?: string | number
  readonly transactionCurrency?: string
  readonly description?: string | null
  /** "CR", in any case, for money that came in. */
  readonly creditDebitIndicator?: string
  readonly deposit?: string | number
  readonly withdrawal?: string | number
  readonly id?: string
  readonly balanceAmount?: string | number
  readonly instrumentNumber?: string
}

/** The same as the customer reads it: dd-MM-yyyy, grouped amounts. */
export type TransactionRow = Record<
  | 'accountId'
  | 'bookingDateTime'
  | 'transactionAmount'
  | 'transactionCurrency'
  | 'description'
  | 'creditDebitIndicator'
  | 'deposit'
  | 'withdrawal'
  | 'id'
  | 'balanceAmount',
  string
>

export interface StatementRequest {
  readonly acctId: string
  readonly custId: string
  /** The latest transactions alone, as many as this text says. */
  readonly nbOfTxns?: string
  /** First and last day, in the bank's form. */
  readonly frDt?: string
  readonly toDt?: string
}

export interface StatementBody {
  readonly account?: ReplyList<Transaction>
}

/** What became of the question; a failure has not been told to the customer yet. */
export type StatementAnswer =
  | { readonly outcome: 'listed'; readonly transactions: readonly Transaction[] }
  /** The account had no transaction in that time. */
  | { readonly outcome: 'none' }
  /** `reason` holds the bank's own words, if it said any. */
  | { readonly outcome: 'failed'; readonly errors: readonly ServerError[]; readonly reason: string }

declare global {
  interface BankInterfaces {
    getDigiAccountStatement_Req: {
      request: { getDigiAccountStatementRequest: BankRequest & { msgBdy: StatementRequest } }
      reply: {
        getDigiAccountStatementResponse?: ReplyMessage<StatementBody>
      }
    }
  }
}
