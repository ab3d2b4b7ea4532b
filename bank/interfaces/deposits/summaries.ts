/*
 * Reports on the customer's fixed and recurring deposits as lists, as files and as tax waiver
 * details. Fixed deposits are picked by opening date, recurring ones by the account numbers in the
 * request, and both share one builder for PDF and spreadsheet files. A large statement of
 * recurring deposits is put in depositStatements: DepositStatement adds it, the next
 * DepositSummary marks it completed, and ScheduledDepositDownload hands it out and removes it.
 */
import { differenceInCalendarDays, format, parse } from 'date-fns'
import type { Context, Interface } from '../../bank'
import type { Customer } from '../../model/customer'
import { day } from '../../model/day'
import { checkDays, checkFields, checkHeaders } from '../../model/form'
import { type HeldDeposit, openDeposits, ownDeposit, payoutOptions } from '../../model/held-deposits'
import { plain } from '../../model/money'
import { customersHave } from '../../model/records'
import { xls } from '../../model/sheets/xls'
import { xlsx } from '../../model/sheets/xlsx'
import { printedAmount, printedDay } from '../../model/statement'
import { report, type Report } from '../../reports'
import { ok } from '../../wire'

/** Lists and statements of the deposits that a customer holds. */
interface Queued {
  readonly txnRefNo: string
  readonly fromDate: string
  readonly toDate: string
  status: 'inprogress' | 'completed'
  /**
   * Already built when the statement is ordered, so it shows the deposits as they were then; only
   * the status changes while it waits.
   */
  readonly file: Report
}
declare global {
  interface CustomerRecords {
    readonly depositStatements: Queued[]
    /** Accounts of deposits on which no tax is deducted in this financial year. */
    readonly taxWaived: string[]
  }
}
customersHave('depositStatements', () => [])
customersHave('taxWaived', ({ userId }) => (userId === 'thrifty' ? ['40400400016611'] : []))

/** A statement of more deposits is prepared in the background; it is ready when the list is next asked for. */
const mostAtOnce = 5
/**
 * Keyed by the renews value of a deposit's atMaturity, so a new value there needs a text here.
 */
const instructions = {
  nothing: 'Redeem Principal & Interest',
  principal: 'Auto Renew Principal & Redeem Interest',
  all: 'Auto Renew Principal & Interest',
}
/**
 * The order must match the cells of each row in statement, and the sheet's widths follow it too.
 */
const columns = [
  { heading: 'Deposit', width: 110 },
  { heading: 'Placed on', width: 75 },
  { heading: 'Matures on', width: 75 },
  { heading: 'Interest, %', width: 60, figures: true },
  { heading: 'Amount', width: 80, figures: true },
  { heading: 'At maturity', width: 80, figures: true },
]
const numberOf = ({ id, deposit }: HeldDeposit): string => `${id}-${deposit.number}`

function statement(customer: Customer, title: string, deposits: readonly HeldDeposit[], type: string): Report {
  // Numbers stay numbers here, in rupees instead of paise, because the two kinds of output treat
  // them differently: the PDF turns them into text and a sheet keeps them as figures.
  const rows = deposits.map((held) => {
    const { matures, rate, maturityAmount } = held.deposit
    return [
      numberOf(held),
      printedDay(held.opened),
      printedDay(matures),
      rate,
      held.balance / 100,
      maturityAmount / 100,
    ]
  })
  const facts = [
    ['Name', customer.name],
    ['Customer ID', customer.number],
  ] as const
  if (type === 'pdf') {
    // Dates and deposit numbers are text already and pass through as they are.
    const printed = rows.map((row) => row.map((value) => (typeof value === 'number' ? printedAmount(value) : value)))
    return report(customer, 'DEPOSITS', {
      title,
      facts,
      table: { columns, rows: printed },
      text: ['All amounts are in rupees.'],
    })
  }
  // The empty row sets the title and facts apart from the table. The six widths belong to the six
  // columns.
  const sheet = {
    name: 'Deposits',
    widths: [22, 14, 14, 12, 16, 16],
    rows: [[title], ...facts, [], columns.map(({ heading }) => heading), ...rows],
  }
  // PDF has been dealt with above, so whatever is not xlsx is written by xls.
  return report(customer, 'DEPOSITS', (type === 'xlsx' ? xlsx : xls)(sheet), type)
}

interface TermRequest {
  readonly msgBdy: { readonly startDt?: string; readonly endDt?: string; readonly reportType?: string }
}
function termDeposits({ msgBdy: { startDt, endDt } }: TermRequest, customer: Customer): HeldDeposit[] {
  // A missing or empty date stays as it is and is not parsed; the filter below relies on that.
  const [from, to] = [startDt, endDt].map((text) => text && day(parse(text, 'dd-MMM-yyyy', new Date())))
  // Both ends count. If either date is absent, the other is ignored too and all open fixed
  // deposits are returned.
  return openDeposits(customer, 'TD').filter(({ opened }) => !from || !to || (day(opened) >= from && day(opened) <= to))
}
/**
 * A deposit without an instruction is shown as renewing principal and interest. The tenor counts
 * calendar days between opening and maturity, so 1 January to 31 January is "30 days".
 */
const termRow = (held: HeldDeposit): object => ({
  depositNumber: numberOf(held),
  currencyStr: 'INR',
  rateofInterest: held.deposit.rate.toFixed(2),
  depositAmount: printedAmount(held.balance / 100),
  valDtFmt: format(held.opened, 'dd-MM-yyyy'),
  matrtyDtFmt: format(held.deposit.matures, 'dd-MM-yyyy'),
  depositProductName: held.product.name,
  maturityInstruction: instructions[held.deposit.atMaturity?.renews ?? 'all'],
  tenor: `${differenceInCalendarDays(held.deposit.matures, held.opened)} days`,
  maturityAmount: printedAmount(held.deposit.maturityAmount / 100),
  dateWaivedFrom: null,
  dateWaivedTo: null,
})

interface RecurringRequest {
  readonly reqJson: readonly { readonly accountNo: string }[]
}
interface StatementRequest extends RecurringRequest {
  readonly txnref: string
  readonly fromDt: string
  readonly toDt: string
  readonly fileType: string
}
/**
 * Keeps the order of the request, and an account named twice appears twice.
 */
const recurringDeposits = ({ reqJson }: RecurringRequest, context: Context): HeldDeposit[] =>
  reqJson.map(({ accountNo }) => ownDeposit('RD', accountNo, '1', context))
/**
 * Differs in form from termRow: the tenure is a bare number, and the terms sit in a nested
 * response with the payout options.
 */
function recurringRow(held: HeldDeposit): object {
  const { matures, rate, maturityAmount } = held.deposit
  const payoutDetails = payoutOptions(held).map(({ type, option }) => ({ payoutTyp: type, payoutOptn: option }))
  return {
    AccountNumber: held.id,
    currency: 'INR',
    avlBal: plain(held.balance),
    acctOpeningDate: printedDay(held.opened),
    tnrInDays: differenceInCalendarDays(matures, held.opened),
    depSts: 'Active',
    depProduct: held.product.name,
    getDigiAccountDetailResponse: {
      msgBdy: [
        {
          payoutDetails,
          maturityDate: day(matures),
          interestRate: rate.toFixed(2),
          maturityAmount: plain(maturityAmount),
        },
      ],
    },
  }
}
/**
 * Leaves the file out, so the app sees only the reference, period and status. The entries are
 * copies, and the queue itself is untouched.
 */
const queueOf = ({ depositStatements }: Customer): object[] =>
  depositStatements.map(({ file: _file, ...entry }) => entry)

export const depositSummaries: Record<string, Interface> = {
  DepSummary: (
    request: { getDigiDepositSummaryReq?: TermRequest; downloadDepSummaryReq?: TermRequest },
    { customer },
  ) => {
    checkHeaders(request)
    const { getDigiDepositSummaryReq: listed, downloadDepSummaryReq: printed } = request
    // The presence of downloadDepSummaryReq decides between a file and a list; without it, the
    // request has to carry getDigiDepositSummaryReq. A download that names no type is a PDF.
    if (printed)
      return statement(customer, 'Fixed deposits', termDeposits(printed, customer), printed.msgBdy.reportType ?? 'pdf')
    return { depositSummaryResp: { msgHdr: ok, msgBdy: termDeposits(listed!, customer).map(termRow) } }
  },
  DepositSummary: (request: RecurringRequest, context) => {
    const { customer } = context
    // Has to come before queueOf copies the entries, so that this very answer shows them as
    // completed.
    for (const queued of customer.depositStatements) queued.status = 'completed'
    const FinalResp = recurringDeposits(request, context).map(recurringRow)
    return { getDigiAccountDetailResponse: { FinalResp, DepositDownloadstatus: queueOf(customer) } }
  },
  DepositStatement: (request: StatementRequest, context) => {
    const { customer } = context
    checkFields('the statement', request, ['txnref', 'userID', 'customerId', 'fromDt', 'toDt', 'fileType', 'reqJson'])
    const { txnref, fromDt, toDt, fileType, reqJson } = request
    checkDays(fromDt, toDt)
    const file = statement(customer, 'Recurring deposits', recurringDeposits(request, context), fileType)
    // Five deposits are returned at once as a file, six are queued. The file is built in both
    // cases, so an error in building it shows up now and not at the download.
    if (reqJson.length <= mostAtOnce) return file
    customer.depositStatements.push({
      txnRefNo: txnref,
      fromDate: `${fromDt} 00:00:00`,
      toDate: `${toDt} 00:00:00`,
      status: 'inprogress',
      file,
    })
    // Nothing is marked completed here, so the new entry is listed as inprogress until
    // DepositSummary is called.
    return { getDigiAccountDetailResponse: { DepositDownloadstatus: queueOf(customer) } }
  },
  /** References can be guessed: only the customer's own are looked through. */
  ScheduledDepositDownload: ({ txnref }: { txnref: string }, { customer }) => {
    const { depositStatements } = customer
    // A statement still in progress is not found, even with the right reference.
    const at = depositStatements.findIndex(({ txnRefNo, status }) => txnRefNo === txnref && status === 'completed')
    // Taking the entry out makes each file available once: a second request with the same
    // reference gets the failure, unless another statement was queued under it.
    return at < 0 ? { status: 'failure' } : depositStatements.splice(at, 1)[0]!.file
  },
  Taxwaiverdetails: (request: { GetTaxWaiverDetailsReq: { msgBdy: { finYear: number } } }, { customer }) => {
    const { taxWaived, accounts } = customer
    checkHeaders(request)
    const { finYear } = request.GetTaxWaiverDetailsReq.msgBdy
    // The year runs from April to March: a finYear of 2024 gives 20240401 to 20250331. It has to
    // be a number, since adding 1 to a text would append the digit.
    const TaxWaiverInquiryResponse = accounts
      .filter(({ id }) => taxWaived.includes(id))
      .map(({ id, type }) => ({
        accountId: id,
        dateWaivedFrom: `${finYear}0401`,
        dateWaivedTo: `${finYear + 1}0331`,
        module: type,
      }))
    return { GetTaxWaiverDetailsRep: { msgHdr: { rslt: 'ACPT' }, TaxWaiverInquiryResponse } }
  },
}
