/*
 * Answers two searches over the orders of one account, both by way of ordersOf. It merges the
 * customer's transfers with earlierTransfers, a record filled here from known statement entries
 * and from two samples of scheduled orders. Each search then picks and words its rows: the history
 * leaves out failed orders, the scheduler enquiry leaves out those simply done. An order that
 * waits or was sent late can thus appear in both.
 */
import { endOfDay, isValid, parse, startOfDay, subDays, subMonths } from 'date-fns'
import type { Context, Interface } from '../bank'
import type { Customer } from '../model/customer'
import { forFullCustomers } from '../model/customers'
import { day, timestamp } from '../model/day'
import { checkFields, checkHeaders } from '../model/form'
import type { Row } from '../model/lists'
import { plain, rupees } from '../model/money'
import { customersHave } from '../model/records'
import { unrestricted } from '../model/asking'
import { payingAccount, type Transfer } from '../model/transfers'
import { found, ok, Refusal } from '../wire'

/** A transfer from before the sandbox started. */
type EarlierTransfer = Pick<Transfer, 'road' | 'from' | 'to' | 'amount' | 'date' | 'reference' | 'status'>
declare global {
  interface CustomerRecords {
    readonly earlierTransfers: EarlierTransfer[]
  }
}

/** The transfers among the sample entries of a statement, and where they went. */
const inStatements: Readonly<Record<string, Pick<Transfer, 'road' | 'to'>>> = {
  'NEFT/HOUSE RENT': { road: 'NEFT', to: '564738291002' },
  'IMPS/RAVI KUMAR': { road: 'IMPS', to: '918273645501' },
}
/**
 * The tail goes into the account number and the references: with '41' the money leaves
 * 2020020000413 and the references are SCH4102 and SCH4101. The older order is 80 days old when
 * made, which is inside even the shortest three months, so a search can still reach it.
 */
const onceScheduled = forFullCustomers((tail): EarlierTransfer[] => {
  const rtgs = { road: 'RTGS', from: `2020020000${tail}3`, to: '918273645501' } as const
  return [
    { ...rtgs, amount: rupees(9_00_000), date: subDays(new Date(), 19), reference: `SCH${tail}02`, status: 'failed' },
    {
      ...rtgs,
      amount: rupees(2_40_000),
      date: subDays(new Date(), 80),
      reference: `SCH${tail}01`,
      status: 'sent late',
    },
  ]
})
customersHave('earlierTransfers', (customer) => [
  ...customer.accounts.flatMap(({ id: from, entries }) =>
    entries.flatMap(({ description, amount, date, reference }) => {
      // Only a description that matches exactly counts; for others the empty array makes flatMap
      // add nothing. The sign is turned because a statement shows money going out as negative: an
      // entry of -25000 becomes a transfer of 25000.
      const known = inStatements[description]
      return known ? { ...known, from, amount: -amount, date, reference, status: 'done' as const } : []
    }),
  ),
  ...onceScheduled(customer),
])

/** The orders of an account between two days of the last three months, the latest first. */
function ordersOf(customer: Customer, account: string, days: readonly string[], form: string): EarlierTransfer[] {
  // Text that does not fit the form, an empty one included, gives an invalid date instead of an
  // exception, so the check below has to catch it. A day that fits is read as its midnight.
  const [first, last] = days.map((text) => parse(text, form, new Date())) as [Date, Date]
  // A day's grace: the customer's clock may be in another zone.
  const earliest = startOfDay(subDays(subMonths(new Date(), 3), 1))
  // Validity must be tested as such: a comparison with an invalid date is false, so the other
  // conditions would let it pass. A period of one day is allowed, and the last day may lie in the
  // future, since only the first is held to the three months.
  if (!isValid(first) || !isValid(last) || last < first || first < earliest)
    throw new Refusal('BANK-PERIOD', 'Transfers can be looked up for a period within the last three months.')
  const { id } = payingAccount(customer, account)
  // The spread builds a new array, so sorting leaves the customer's own records in their order. As
  // the last day is read as midnight, endOfDay is what lets in an order given that afternoon.
  return [...customer.transfers, ...customer.earlierTransfers]
    .filter(({ from, date }) => from === id && date >= first && date <= endOfDay(last))
    .sort((one, other) => other.date.getTime() - one.date.getTime())
}

/**
 * A road without an entry here is shown by its own code, such as NEFT.
 */
const typeNames: Partial<Record<Transfer['road'], string>> = { OWN: 'Own account', INTRA: 'Within bank' }
const searchFields = [
  'debit_ac_no',
  'credit_ac_no',
  'fromDate',
  'toDate',
  'txnType',
  'rltCustId',
  'ucic',
  'type',
  'filter',
]

/** An order that still waits is listed too, and says so: whoever lost its answer must not give it again. */
function history(request: { transactionSearchReq: { msgBdy: Row } }, { customer }: Context): object {
  const search = request.transactionSearchReq.msgBdy
  checkHeaders(request)
  checkFields('the search', search, searchFields)
  // A missing day becomes an empty text, which ordersOf refuses as a wrong period.
  const { debit_ac_no: account = '', credit_ac_no: payee, fromDate = '', toDate = '' } = search
  unrestricted(payingAccount(customer, account))
  // An app that has not been told the bank's form sends the days as it shows them.
  const form = /[a-z]/i.test(fromDate) ? 'dd-MMM-yyyy' : 'yyyy-MM-dd'
  // The first day alone decides the form, so a last day written the other way is refused. A
  // missing or empty payee matches everybody. A waiting NEFT order reads 'NEFT (scheduled)'.
  const txnDtls = ordersOf(customer, account, [fromDate, toDate], form)
    .filter(({ status, to }) => status !== 'failed' && (!payee || to === payee))
    .map(({ date, amount, reference, road, to, status }) => ({
      txnDate: day(date),
      txAmt: plain(amount),
      txnRefNo: reference,
      txnType: (typeNames[road] ?? road) + (status === 'scheduled' ? ' (scheduled)' : ''),
      credit_account: to,
    }))
  // Finding nothing is an ordinary answer here: the status turns 'False' and txnDtls is left out.
  return {
    transactionSearchRes: { msgHdr: ok, msgBdy: txnDtls.length ? { status: 'True', txnDtls } : { status: 'False' } },
  }
}

/**
 * Holds an entry for each status that gets past the filter in scheduled, so a new status needs one
 * as well. The reason 'null' is a text of four letters, not the value null.
 */
const outcomes = {
  scheduled: { txnStatus: 'PENDING', txnRsn: 'null' },
  'sent late': { txnStatus: 'SUCCESS', txnRsn: 'Sent when the clearing opened' },
  failed: { txnStatus: 'FAILURE', txnRsn: 'Insufficient funds' },
}

function scheduled({ txnEnqReq }: { txnEnqReq: Row }, { customer }: Context): object {
  checkFields('the enquiry', txnEnqReq, ['FromAcc', 'FromDate', 'toDate', 'txnType'])
  const { FromAcc = '', FromDate = '', toDate = '', txnType } = txnEnqReq
  // The type is compared with the bare code of the road, so an enquiry without txnType matches no
  // order. flatMap takes a single object as one row and an empty array as none.
  const enquiryDtls = ordersOf(customer, FromAcc, [FromDate, toDate], 'dd-MM-yyyy').flatMap(
    ({ road, status, date, reference, to, amount }) =>
      road !== txnType || status === 'done'
        ? []
        : { txnInidate: timestamp(date), txnId: reference, toAcc: to, txnAmt: plain(amount), ...outcomes[status] },
  )
  return { txnEnquiryResp: { enquiryDtls: found(enquiryDtls) } }
}

export const transferHistory: Record<string, Interface> = { ViewTransferHistory: history, SchedulerEnquiry: scheduled }
