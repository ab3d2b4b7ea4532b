/*
 * Pays several GST challans in one order, confirms paid ones by message, and reports them as data
 * or as a file. holdChallans admits the challans and checks their total, then puts the payment on
 * hold as a function to be run later. Payments that went out are found in the customer's
 * `gstPayments`, which both `confirm` and paymentsFor read. The JSON report and the file share
 * paymentsFor, so they cover the same payments.
 */
import { format, parseISO } from 'date-fns'
import type { Context, Interface } from '../bank'
import { ownAccount } from '../model/asking'
import { day } from '../model/day'
import { checkDays, checkFields, checkHeaders, malformedCode } from '../model/form'
import { admitChallan, type Challan, type GstPayment, payChallan } from '../model/gst'
import { hold, otpSent } from '../model/held-orders'
import { paise, plain } from '../model/money'
import type { PaymentOrder } from '../model/payment-order'
import { pdf } from '../model/pdf'
import { xlsx } from '../model/sheets/xlsx'
import { printedAmount, printedDay } from '../model/statement'
import { report } from '../reports'
import { ok, Refusal } from '../wire'

interface ManyChallans {
  readonly GenOTP?: object
  readonly RequestJson: { readonly RequestArray: readonly PaymentOrder[]; readonly totalTxnAmount: number }
}

function holdChallans(body: ManyChallans, context: Context): object {
  const { RequestArray, totalTxnAmount } = body.RequestJson
  checkFields('the order', body.RequestJson, ['bnfcryNm', 'transactionType'])
  // All challans are admitted before anything is held, so an error thrown for one of them stops
  // the whole order.
  const challans = RequestArray.map((order) => admitChallan(order, context))
  // The sum is compared in whole paise, where fractions of a rupee cannot cause rounding
  // differences: 1,000 and 500.50 rupees are 100000 + 50050 = 150050 paise, the same as a total of
  // 1500.50.
  if (challans.length > 25 || challans.reduce((sum, { wish }) => sum + wish.amount, 0) !== paise(totalTxnAmount))
    throw new Refusal(malformedCode, 'An order has up to 25 challans, and their sum as its total.')
  // Passed to `hold` and not called here. Whether clearing is open is therefore read when the
  // order is carried out, not when it is placed, and this decides the form of the reply.
  const carryOut = (): object =>
    context.bank.records.clearingOpen
      ? { Response: challans.map((challan) => initiated(challan, context)) }
      : { respSchedulerObj: { scheduledStatusArr: challans.map((challan) => scheduled(challan, context)) } }
  return otpSent(hold(body, context, carryOut), context.customer)
}

/**
 * The amount and CPIN by which the app can match a line of the reply to its challan, whether or
 * not it was paid.
 */
const named = ({ wish }: Challan): object => ({ Amount: plain(wish.amount), CPIN: wish.to })
/**
 * payChallan hands back a Refusal as a value, so a challan that fails gives an ERROR line and the
 * remaining ones are still paid.
 */
function initiated(challan: Challan, context: Context): object {
  const paid = payChallan(challan, context)
  const line = { ...named(challan), DateTime: format(new Date(), 'dd-MM-yyyy HH:mm:ss') }
  if (paid instanceof Refusal) return { ...line, TxnRefNo: '', TxnStatus: 'ERROR', Reason: [{ rsn: paid.message }] }
  return { ...line, TxnRefNo: paid.utr, TxnStatus: 'SUCCESS', RefNo: paid.transfer.reference }
}
/**
 * Pays through the same call as `initiated`; only the wording of the line differs.
 */
function scheduled(challan: Challan, context: Context): object {
  const scheduledStatus = !(payChallan(challan, context) instanceof Refusal)
  return { ...named(challan), scheduledStatus, TxnStatus: scheduledStatus ? 'Scheduled' : 'ERROR' }
}

interface Shared {
  readonly refNo: string
  readonly txnRefNo: string
  readonly cpin?: string
}
function confirm(shared: readonly Shared[], context: Context): object {
  const { gstPayments, userId: user } = context.customer
  for (const { refNo, txnRefNo, cpin } of shared) {
    // Both references must belong to the same payment of this customer. One right number alone
    // does not find it.
    const paid = gstPayments.find(({ utr, transfer }) => utr === txnRefNo && transfer.reference === refNo)
    if (!paid) throw new Refusal('HB-G03', 'There is no such GST payment.')
    // The CPIN is optional, but if it is given it must agree with the payment found.
    if (cpin !== undefined && cpin !== paid.transfer.to)
      throw new Refusal(malformedCode, 'The CPIN is another payment’s.')
    const text = `GST of Rs. ${plain(paid.transfer.amount)} is paid for CPIN ${paid.transfer.to}. UTR ${paid.utr}.`
    // Mobile and mail address are those kept with the payment. The request has no say in where the
    // messages go.
    context.bank.send({ kind: 'sms', user, to: paid.mobile, text })
    context.bank.send({ kind: 'mail', user, to: paid.email, text })
  }
  return { status: 'success' }
}

interface ReportRequest {
  readonly RequestJson?: { readonly fileType: string }
  readonly getDigiAccountStatementRequest: {
    readonly msgBdy: Readonly<Record<'acctId' | 'frDt' | 'toDt' | 'customerName', string>>
  }
}
/**
 * Checks the request and selects the payments from one account in a period, leaving out those with
 * a status other than done or sent late.
 */
function paymentsFor(request: ReportRequest, context: Context): GstPayment[] {
  const { acctId, frDt, toDt } = request.getDigiAccountStatementRequest.msgBdy
  checkHeaders(request)
  checkDays(frDt, toDt)
  const { id } = ownAccount(acctId, context)
  return context.customer.gstPayments.filter(
    ({ transfer: { from, date, status } }) =>
      from === id && ['done', 'sent late'].includes(status) && day(date) >= frDt && day(date) <= toDt,
  )
}

/** The core system knows the UTR only as a part of the narration. */
const reported = ({ transfer, utr, mobile, email }: GstPayment): object => ({
  bookingDateTime: format(transfer.date, "yyyy-MM-dd'T'HH:mm:ss"),
  description: transfer.road === 'NEFT' ? `NEFT DR-${utr}-GST ${transfer.remarks}` : `RTGS DR-GST-BANK-${utr}`,
  transactionAmount: plain(transfer.amount),
  instrumentNumber: transfer.reference,
  mode: transfer.road,
  cpin: transfer.to,
  mobileNo: mobile,
  emailID: email,
})

/**
 * The order must match the cells that `rows` builds below. The headings are used for the PDF and
 * the spreadsheet alike, the widths for the PDF only.
 */
const columns = [
  { heading: 'Date', width: 80 },
  { heading: 'CPIN', width: 120 },
  { heading: 'UTR', width: 130 },
  { heading: 'Mode', width: 63 },
  { heading: 'Amount', width: 90, figures: true },
]
function download(request: ReportRequest, context: Context): object {
  const { acctId, frDt, toDt, customerName } = request.getDigiAccountStatementRequest.msgBdy
  const type = request.RequestJson?.fileType
  // Comes before the file type is looked at, so the checks in paymentsFor apply even to a request
  // for an unknown type.
  const payments = paymentsFor(request, context)
  if (type !== 'pdf' && type !== 'xlsx') return { status: 'failure', Message: 'The bank makes no such file' }
  if (!payments.length) return { status: 'failure', Message: 'There are no GST payments in this period' }
  const title = 'GST payments'
  const period = [frDt, toDt].map((end) => printedDay(parseISO(end))).join(' to ')
  // Object.entries keeps the order in which the names are written here, and that is the order of
  // the lines in the file.
  const facts = Object.entries({ Name: customerName, Account: acctId, Period: period })
  // The caller chooses how an amount is written. For 150050 paise the value passed on is 1500.5
  // rupees: the PDF gets it as printed text, while the spreadsheet gets a number that can still be
  // added up.
  const rows = <Amount>(written: (rupees: number) => Amount): (string | Amount)[][] =>
    payments.map(({ transfer: { date, to, road, amount }, utr }) => [
      printedDay(date),
      to,
      utr,
      road,
      written(amount / 100),
    ])
  // Only the spreadsheet needs these as a row of its own, placed after the title, the facts and an
  // empty row.
  const headings = columns.map(({ heading }) => heading)
  const file =
    type === 'pdf'
      ? pdf({ title, facts, table: { columns, rows: rows(printedAmount) } })
      : xlsx({ name: title, widths: [14, 30, 22, 8, 14], rows: [[title], ...facts, [], headings, ...rows(Number)] })
  return report(context.customer, 'GST_PAYMENTS', file, type)
}

/** A single challan comes by the interface of the transfers to other banks. */
export const taxes: Record<string, Interface> = {
  MultineftRtgsScheduler: holdChallans,
  // A single payment is confirmed as a list of one, so both interfaces follow the same rules.
  ShareGSTTxn: (shared: Shared, context) => confirm([shared], context),
  ShareGSTTxns: ({ GSTTxns }: { GSTTxns: readonly Shared[] }, context) => confirm(GSTTxns, context),
  // A period without payments gives an empty list under an `ok` header, whereas the download
  // answers it with a failure.
  GetGSTReport: (request: ReportRequest, context) => ({
    Report: paymentsFor(request, context).map(reported),
    getDigiAccountStatementResponse: { msgHdr: ok },
  }),
  DownloadGSTPaymentsReports: (request: ReportRequest, context) => ({
    getDigiAccountStatementResponse: download(request, context),
  }),
}
