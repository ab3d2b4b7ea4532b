/*
 * Takes payments of GST challans in two steps. `holdOneChallan` has `admitChallan` check the
 * order, then hands `hold` a closure that pays it later. That closure calls `payChallan`, which
 * looks again at what may have changed meanwhile, books or schedules the transfer, and records it
 * in the customer's `gstPayments`. Faults in the order are thrown before anything is held;
 * refusals at payment are returned and become a declined answer.
 */
import { subDays } from 'date-fns'
import type { Context } from '../bank'
import { ok, Refusal } from '../wire'
import type { Customer } from './customer'
import { checkFields, checkHeaders, malformedCode } from './form'
import { hold, otpSent } from './held-orders'
import { checkLimits } from './limits'
import { paise, rupees } from './money'
import { declined, type PaymentOrder } from './payment-order'
import { customersHave } from './records'
import { unrestricted } from './asking'
import { book, payingAccount, schedule, type Transfer, type Wish } from './transfers'

/** A challan is paid by a transfer to the tax office, with the CPIN in place of an account. */
export interface GstPayment {
  readonly transfer: Transfer
  readonly utr: string
  /** Where the confirmation goes. */
  readonly mobile: string
  readonly email: string
}
declare global {
  interface CustomerRecords {
    /** The latest first. */
    readonly gstPayments: GstPayment[]
  }
}

/**
 * The serial is the number of payments the customer already has, so it goes on from the samples:
 * after four of them, the next NEFT payment gets N260000000004. It is unique within one customer
 * only.
 */
const utrOf = (road: string, serial: number): string => `${road === 'NEFT' ? 'N' : 'HVRNR'}${260_000_000_000 + serial}`

const samples = [
  [12, 'NEFT', 18_400, 'November'],
  [12, 'NEFT', 3_150, 'Late fee <b>October</b>'],
  [43, 'RTGS', 2_65_000, 'October'],
  [135, 'NEFT', 21_900, 'July'],
] as const
customersHave('gstPayments', ({ userId, accounts, mobile, email }) => {
  // Samples need a current account to be paid from; without one the list starts empty.
  const from = ['resident', 'face'].includes(userId) && accounts.find(({ type }) => type === 'CA')?.id
  if (!from) return []
  return samples.map(([daysAgo, road, amount, remarks], at) => {
    // The index completes the CPIN to the 14 digits that `admitChallan` also demands, which holds
    // for up to ten samples.
    const [to, date, reference] = [`2609290000000${at}`, subDays(new Date(), daysAgo), `HLV260900000${at}`]
    const transfer = { road, from, to, name: 'GST', amount: rupees(amount), remarks, date, reference }
    return { transfer: { ...transfer, status: 'done' }, utr: utrOf(road, at), mobile, email }
  })
})

const taxOffice = 'RBIS0GSTPMT'
/**
 * Tells a GST order by its receiving institution. An order without a request counts as not GST.
 */
export const isForGst = (order?: Partial<PaymentOrder>): boolean =>
  order?.initiateDigiOrderRequest?.msgBdy.initiateOrderReq.finInstnId === taxOffice

const fields = `txnId dbtrAcctId cdtrAcctId acctNm amt sndrIfsc ccy txnTp pmtMd pmtTyp pmtDesc cstId onDt finInstnId
  bnfcryNm lmt acctTp sndrNty emailAdr mobileNo emailID mobNb`.split(/\s+/)

export type Challan = Pick<GstPayment, 'mobile' | 'email'> & { readonly wish: Wish }

/** What the bank can tell before it sends an OTP. */
export function admitChallan(asked: PaymentOrder, { customer }: Context): Challan {
  const order = asked.initiateDigiOrderRequest.msgBdy.initiateOrderReq
  checkHeaders(asked)
  checkFields('the order', order, fields)
  // `checkFields` asks only that the fields exist, so one may still be undefined. The empty
  // defaults let such a CPIN fail the test for digits below.
  const { txnTp: road, cdtrAcctId: to = '', pmtDesc = '', mobileNo: mobile = '', emailID: email = '' } = order
  const from = payingAccount(customer, order.dbtrAcctId ?? '')
  if (road !== 'NEFT' && road !== 'RTGS') throw new Refusal('HB-030', 'The clearing takes NEFT and RTGS only.')
  if (order.sndrIfsc !== from.branch.ifsc) throw new Refusal(malformedCode, 'The sender’s IFSC is not the branch’s.')
  if (!/^\d{14}$/.test(to)) throw new Refusal(malformedCode, 'A CPIN has 14 digits.')
  unrestricted(from)
  // Takes the fixed run of tax names out of the description, leaving the customer's own remark.
  const remarks = pmtDesc.replace('CGSTIGSTCESSSGST', '')
  const wish: Wish = { road, from, to, name: 'GST', amount: paise(order.amt), remarks }
  checkLimits(wish, customer)
  return { wish, mobile, email }
}

/** Pays the challan, or keeps it until the clearing opens; else answers why not. */
export function payChallan({ wish, ...contact }: Challan, { bank, customer }: Context): GstPayment | Refusal {
  // Checked now rather than before the OTP, because the balance and the list of payments may
  // change in between. Of two held orders for one CPIN, the second is refused here.
  const refusal = refusalOf(wish, customer)
  if (refusal) return refusal
  ;(bank.records.clearingOpen ? book : schedule)(wish, customer)
  // Relies on `book` and `schedule` both putting the new transfer first in `customer.transfers`.
  // The serial must be read before the payment is added.
  const payment = { transfer: customer.transfers[0]!, utr: utrOf(wish.road, customer.gstPayments.length), ...contact }
  customer.gstPayments.unshift(payment)
  return payment
}

function refusalOf({ to, from, amount }: Wish, { gstPayments }: Customer): Refusal | undefined {
  if (to.endsWith('99')) return new Refusal('HB-G01', 'This challan has expired.')
  // A scheduled payment blocks a second one too; only after a failed one may the CPIN be paid
  // again.
  if (gstPayments.some(({ transfer }) => transfer.to === to && transfer.status !== 'failed'))
    return new Refusal('HB-G02', 'This challan has been paid already.')
  // Money on hold cannot be spent, but the rest may be used to the last paisa: an amount equal to
  // it passes.
  return amount > from.balance - from.hold
    ? new Refusal('HB-051', 'Insufficient funds in the debit account.')
    : undefined
}

export function holdOneChallan(body: { GenOTP?: object; RequestJson: PaymentOrder }, context: Context): object {
  const challan = admitChallan(body.RequestJson, context)
  // Keeps the checked challan, so the later payment uses what was admitted and does not read the
  // request again.
  const carryOut = (): object => {
    const paid = payChallan(challan, context)
    if (paid instanceof Refusal) return declined(paid.code, paid.message)
    if (paid.transfer.status === 'scheduled') return { respSchedulerObj: { scheduledStatus: true } }
    const msgBdy = { sts: 'ACPT', txnId: paid.transfer.reference, chnlTxnId: paid.utr }
    return { initiateDigiOrderResponse: { msgHdr: ok, msgBdy } }
  }
  return otpSent(hold(body, context, carryOut), context.customer)
}
