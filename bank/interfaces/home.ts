import { addMonths, format, subMonths } from 'date-fns'
import type { Context, Interface } from '../bank'
import { ownAccount } from '../model/asking'
import type { Account, Entry, Loan } from '../model/customer'
import { day } from '../model/day'
import { plain } from '../model/money'
import { ok, Refusal } from '../wire'

/** The latest transactions and statements of an account, and the customer's asset loans. */
interface StatementRequest {
  readonly getDigiAccountStatementRequest: {
    readonly msgBdy: { readonly acctId: string; readonly nbOfTxns?: string; readonly frDt?: string; readonly toDt?: string }
  }
}

const transaction = ({ id }: Account, entry: Entry): object => {
  const amount = plain(Math.abs(entry.amount))
  const isCredit = entry.amount > 0
  return {
    accountId: id, id: entry.reference, instrumentNumber: entry.reference, transactionCurrency: 'INR', description: entry.description,
    bookingDateTime: format(entry.date, "yyyy-MM-dd'T'HH:mm:'00'"),
    transactionAmount: amount, creditDebitIndicator: isCredit ? 'CR' : 'DR', [isCredit ? 'deposit' : 'withdrawal']: amount, balanceAmount: plain(entry.balance),
  }
}

function statement({ getDigiAccountStatementRequest: { msgBdy } }: StatementRequest, context: Context): object {
  const account = ownAccount(msgBdy.acctId, context)
  const { frDt = '', toDt = '9999', nbOfTxns } = msgBdy
  const entries = account.entries.filter(({ date }) => day(date) >= frDt && day(date) <= toDt).slice(0, nbOfTxns ? Number(nbOfTxns) : undefined)
  return { getDigiAccountStatementResponse: { msgHdr: ok, msgBdy: entries.length ? { account: entries.map((entry) => transaction(account, entry)) } : null } }
}

const products: Readonly<Record<string, string>> = { 'TWO WHEELER LOAN': '7813', 'HOME IMPROVEMENT LOAN': '8120', 'GROUP LOAN': '6001' }
const loanSummary = (loan: Loan, customerName: string): object => ({
  loanAccNo: loan.number, productCode: products[loan.product] ?? '', loanType: loan.product, customerName,
  osBalance: plain(loan.outstanding), disbAmt: plain(loan.sanctioned), odAmount: '0', lastPaidAmount: plain(loan.emi), nextInstAmt: plain(loan.emi),
  installPaid: plain(loan.emi * loan.emisPaid), tenure: `${loan.emisPaid + loan.emisLeft} Months 0 Days`, maturityDate: `${day(addMonths(loan.nextDue, loan.emisLeft - 1))}T00:00:00`,
})

interface LoanRequest {
  readonly [request: string]: { readonly msgBdy: { readonly accountId?: string; readonly accountNo?: string } }
}
/** A question about one loan of the customer's own. */
const aboutLoan = (reply: string, answer: (loan: Loan, context: Context) => object): Interface => (body: LoanRequest, context) => {
  const { accountId, accountNo } = Object.values(body)[0]?.msgBdy ?? {}
  const loan = context.signedIn ? context.customer.loans.find(({ number }) => number === (accountId ?? accountNo)) : undefined
  if (!loan) throw new Refusal('BANK-LOAN', 'This is not a loan of yours')
  return { [reply]: { msgHdr: ok, msgBdy: answer(loan, context) } }
}

export const home: Record<string, Interface> = {
  getDigiAccountStatement: statement,

  AsstCCCustomer360Details: (_body, { customer }) => ({
    assetLoanInfo: customer.loans.filter(({ status }) => status === 'open').map((loan) => loanSummary(loan, customer.name)),
  }),
  AsstLoanAccountBalInquiry: aboutLoan('getLoanAccountBalInquiryRep', (loan) => ({ accountId: loan.number, outstandingBalance: plain(loan.outstanding), overdueAmount: '0.00' })),
  AsstLoanInstallmentPaymentInq: aboutLoan('getLoanInstallPaymentInqRep', (loan) => ({
    LoanAccountDetailsDTO: [{ accountId: loan.number, installmentAmount: plain(loan.emi), installmentsPaid: loan.emisPaid, installmentsLeft: loan.emisLeft }],
    LoanRepaymentDetailsDTO: [1, 2, 3].map((ago) => ({ paymentDate: day(subMonths(loan.nextDue, ago)), amount: plain(loan.emi) })),
  })),
  AsstLoanScheduleDetails: aboutLoan('getLoanScheduleDetailsRep', (loan) => ({
    dateArray: Array.from({ length: loan.emisLeft }, (_, ahead) => ({ date: day(addMonths(loan.nextDue, ahead)), amount: plain(loan.emi) })),
  })),
  AsstLoanClosureDetails: aboutLoan('getLoanClosureDetailsRep', (loan) => ({ accountId: loan.number, netPayableAmount: plain(loan.outstanding), penaltyAmount: '0.00' })),
  AsstCCAccountRelationship: aboutLoan('getCCAccountRelationshipRep', (loan, { customer }) => ({
    acccountRelationshipDetails: [{ accountNo: loan.number, customerName: customer.name, relationship: 'SOW' }],
  })),
}
