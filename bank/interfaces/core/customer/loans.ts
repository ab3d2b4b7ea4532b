import { addMonths, subDays, subMonths } from 'date-fns'
import type { Context, Interface } from '../../../bank'
import { forFullCustomers } from '../../../model/customers'
import { day } from '../../../model/day'
import { answerLists } from '../../../model/lists'
import { plain, rupees } from '../../../model/money'
import { customersHave } from '../../../model/records'
import { ok, Refusal } from '../../../wire'

/** The customer's asset loans. */
interface Loan {
  readonly number: string
  readonly product: string
  readonly sanctioned: number
  outstanding: number
  readonly emi: number
  readonly emisPaid: number
  readonly emisLeft: number
  readonly nextDue: Date
  readonly opened: Date
  status: 'open' | 'closed'
}
declare global {
  interface CustomerRecords {
    readonly loans: Loan[]
  }
}

const loan = (number: string, product: string, sanctioned: number, outstanding: number, emi: number): Loan => ({
  number,
  product,
  sanctioned: rupees(sanctioned),
  outstanding: rupees(outstanding),
  emi: rupees(emi),
  emisPaid: 14,
  emisLeft: 34,
  nextDue: addMonths(subDays(new Date(), 12), 1),
  opened: subMonths(new Date(), 14),
  status: 'open',
})
const personalLoans = forFullCustomers((tail) => [
  loan(`AL00${tail}1881`, 'TWO WHEELER LOAN', 85_000, 52_300, 2_610),
  loan(`AL00${tail}2047`, 'HOME IMPROVEMENT LOAN', 4_00_000, 3_12_450, 11_240),
])
customersHave('loans', (customer) => {
  if (customer.userId === 'micro') return [loan('MF0077101', 'GROUP LOAN', 40_000, 22_000, 1_950)]
  if (customer.userId === 'microsaver') return [loan('MF0088101', 'GROUP LOAN', 30_000, 9_000, 1_450)]
  return personalLoans(customer)
})

const products: Readonly<Record<string, string>> = {
  'TWO WHEELER LOAN': '7813',
  'HOME IMPROVEMENT LOAN': '8120',
  'GROUP LOAN': '6001',
}
const loanSummary = (loan: Loan, customerName: string): object => ({
  loanAccNo: loan.number,
  productCode: products[loan.product] ?? '',
  loanType: loan.product,
  customerName,
  osBalance: plain(loan.outstanding),
  disbAmt: plain(loan.sanctioned),
  odAmount: '0',
  lastPaidAmount: plain(loan.emi),
  nextInstAmt: plain(loan.emi),
  installPaid: plain(loan.emi * loan.emisPaid),
  tenure: `${loan.emisPaid + loan.emisLeft} Months 0 Days`,
  maturityDate: `${day(addMonths(loan.nextDue, loan.emisLeft - 1))}T00:00:00`,
})

interface LoanRequest {
  readonly [request: string]: { readonly msgBdy: { readonly accountId?: string; readonly accountNo?: string } }
}
/** A question about one loan of the customer's own. */
const aboutLoan =
  (reply: string, answer: (loan: Loan, context: Context) => object): Interface =>
  (body: LoanRequest, context) => {
    const { accountId, accountNo } = Object.values(body)[0]?.msgBdy ?? {}
    const loan = context.signedIn
      ? context.customer.loans.find(({ number }) => number === (accountId ?? accountNo))
      : undefined
    if (!loan) throw new Refusal('BANK-LOAN', 'This is not a loan of yours')
    return { [reply]: { msgHdr: ok, msgBdy: answer(loan, context) } }
  }

export const loans: Record<string, Interface> = {
  AsstCCCustomer360Details: (_body, { customer }) => ({
    assetLoanInfo: customer.loans
      .filter(({ status }) => status === 'open')
      .map((loan) => loanSummary(loan, customer.name)),
  }),
  AsstLoanAccountBalInquiry: aboutLoan('getLoanAccountBalInquiryRep', (loan) => ({
    accountId: loan.number,
    outstandingBalance: plain(loan.outstanding),
    overdueAmount: '0.00',
  })),
  AsstLoanInstallmentPaymentInq: aboutLoan('getLoanInstallPaymentInqRep', (loan) => ({
    LoanAccountDetailsDTO: [
      {
        accountId: loan.number,
        installmentAmount: plain(loan.emi),
        installmentsPaid: loan.emisPaid,
        installmentsLeft: loan.emisLeft,
      },
    ],
    LoanRepaymentDetailsDTO: [1, 2, 3].map((ago) => ({
      paymentDate: day(subMonths(loan.nextDue, ago)),
      amount: plain(loan.emi),
    })),
  })),
  AsstLoanScheduleDetails: aboutLoan('getLoanScheduleDetailsRep', (loan) => ({
    dateArray: Array.from({ length: loan.emisLeft }, (_, ahead) => ({
      date: day(addMonths(loan.nextDue, ahead)),
      amount: plain(loan.emi),
    })),
  })),
  AsstLoanClosureDetails: aboutLoan('getLoanClosureDetailsRep', (loan) => ({
    accountId: loan.number,
    netPayableAmount: plain(loan.outstanding),
    penaltyAmount: '0.00',
  })),
  AsstCCAccountRelationship: aboutLoan('getCCAccountRelationshipRep', (loan, { customer }) => ({
    acccountRelationshipDetails: [{ accountNo: loan.number, customerName: customer.name, relationship: 'SOW' }],
  })),
}

answerLists({
  AssetTableView: ([number], { customer }) =>
    customer.loans
      .filter((loan) => loan.number === number)
      .map((loan) => ({
        EMIYETTOSERVICE: String(loan.emisLeft),
        EMISERVICED: String(loan.emisPaid),
        DPD: '0',
        LASTPAYDATE: day(subMonths(loan.nextDue, 1)),
        FIRSTDISBDATE: day(loan.opened),
      })),
})
