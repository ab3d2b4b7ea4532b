import type { Context, Interface } from '../bank'
import type { Account, Entry } from '../model/customer'
import { plain } from '../model/money'
import { Refusal } from '../wire'

/** The latest transactions and statements of an account, and the customer's asset loans. */
interface StatementRequest {
  readonly getDigiAccountStatementRequest: {
    readonly msgBdy: { readonly acctId: string; readonly nbOfTxns?: string; readonly frDt?: string; readonly toDt?: string }
  }
}
const ok = { rslt: 'OK' }
const two = (part: number): string => String(part).padStart(2, '0')
const day = (date: Date): string => `${date.getFullYear()}-${two(date.getMonth() + 1)}-${two(date.getDate())}`

const transaction = ({ id }: Account, entry: Entry): object => {
  const amount = plain(Math.abs(entry.amount))
  const isCredit = entry.amount > 0
  return {
    accountId: id, id: entry.reference, instrumentNumber: entry.reference, transactionCurrency: 'INR', description: entry.description,
    bookingDateTime: `${day(entry.date)}T${two(entry.date.getHours())}:${two(entry.date.getMinutes())}:00`,
    transactionAmount: amount, creditDebitIndicator: isCredit ? 'CR' : 'DR', [isCredit ? 'deposit' : 'withdrawal']: amount, balanceAmount: plain(entry.balance),
  }
}

function statement({ getDigiAccountStatementRequest: { msgBdy } }: StatementRequest, { customer, signedIn }: Context): object {
  const account = signedIn ? customer.accounts.find(({ id }) => id === msgBdy.acctId) : undefined
  if (!account) throw new Refusal('BANK-ACCOUNT', 'This is not an account of yours')
  const { frDt = '', toDt = '9999', nbOfTxns } = msgBdy
  const entries = account.entries.filter(({ date }) => day(date) >= frDt && day(date) <= toDt).slice(0, nbOfTxns ? Number(nbOfTxns) : undefined)
  return { getDigiAccountStatementResponse: { msgHdr: ok, msgBdy: entries.length ? { account: entries.map((entry) => transaction(account, entry)) } : null } }
}

export const home: Record<string, Interface> = { getDigiAccountStatement: statement }
