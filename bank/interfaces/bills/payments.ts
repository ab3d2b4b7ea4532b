/*
 * Looks up bills, pays them from one of the customer's accounts and lists past payments. Both
 * lookups go through billOf, which is given customer.billPayments, the same list that pay adds to
 * and history reads. An order to pay has its account checked first and then reaches pay through
 * the wrapper made by signedOff. The bill functions return a refusal as an ordinary answer with
 * valid 'N' and a message.
 */
import { randomUUID } from 'node:crypto'
import { format } from 'date-fns'
import type { Context, Interface } from '../../bank'
import { ownAccount, unrestricted } from '../../model/asking'
import { billers, billOf, isBarredConsumer, isUnknownConsumer } from '../../model/billers'
import { checkFields } from '../../model/form'
import { signedOff } from '../../model/held-orders'
import { paise, plain } from '../../model/money'
import { payPartner } from '../../model/payments'

interface Asking {
  readonly Bill: Readonly<Record<string, string>>
}
const refused = (errorMessage: string): object => ({ BillResp: { valid: 'N', errorMessage } })
/**
 * Year, month and day at a fixed width sort as text in the order of the dates, and history relies
 * on that.
 */
const compact = (date: Date): string => format(date, 'yyyyMMdd')
const orderFields = [
  ...'userId customerId paymentAmount billId bankRefNo fromAccountNo fromSolId auth1 auth2 auth3'.split(' '),
  ...'auth4 auth5 billerId billerAccountId nickName billDueDt billDate billNumber'.split(' '),
]

/**
 * The rest pattern leaves the fields not named here in asked, and the filled auth_ ones among them
 * are sent back beside auth_1. With nothing due the answer stays valid, with a blank number and
 * 'NA' for both dates, whereas viewBill refuses.
 */
function fetchBill({ Bill: { billerId, auth_1: consumer = '', ...asked } }: Asking, { customer }: Context): object {
  const { billPayments } = customer
  // A biller that is not marked instant gets the same refusal here as an unknown one; viewBill
  // serves the registered ones.
  const biller = billers.find(({ id, instant }) => id === billerId && instant)
  if (!biller || !consumer || isUnknownConsumer(consumer)) return refused('The biller does not know this consumer.')
  const { due, number, date, dueDate } = billOf(biller, consumer, billPayments)
  const answers = Object.entries(asked).filter(([name, answer]) => name.startsWith('auth_') && answer)
  return {
    BillResp: {
      valid: 'Y',
      billerId,
      auth_1: consumer,
      ...Object.fromEntries(answers),
      billAmount: plain(due),
      billNumber: due ? number : '',
      billDate: due ? compact(date) : 'NA',
      billDueDate: due ? compact(dueDate) : 'NA',
      payWithoutBill: 'Y',
      prtlPmt: 'N',
    },
  }
}

function viewBill({ Bill: { billerAcctId } }: Asking, { customer }: Context): object {
  const registration = customer.billers.find(({ id }) => id === billerAcctId)
  if (!registration) return refused('This biller is not registered.')
  const { billerId, nickname: nickName, answers } = registration
  // Both ! marks rest on a rule for registrations: each names a biller found in billers and has at
  // least one answer, the first being the consumer that billOf needs.
  const biller = billers.find(({ id }) => id === billerId)!
  const { due, number, date, dueDate } = billOf(biller, answers[0]!, customer.billPayments)
  if (!due) return refused('No bill is due for this biller.')
  const bill = { billId: number, billNumber: number, billAmount: plain(due), billDate: compact(date) }
  return {
    BillResp: {
      valid: 'Y',
      BillList: [{ ...bill, billDueDate: compact(dueDate), nickName, billerId, billerAccountId: billerAcctId }],
    },
  }
}

/**
 * The checks come before payPartner and the record after it, so a refused order adds nothing to
 * billPayments.
 */
function pay({ Bill: order }: Asking, context: Context): object {
  const { customer } = context
  checkFields('Bill', order, orderFields)
  const { billerId = '', billerAccountId, auth1: consumer = '', fromAccountNo: account = '', paymentAmount } = order
  const biller = billers.find(({ id }) => id === billerId)
  // The registration must match on both its own id and the biller, so an account registered with
  // one biller cannot be used to pay another. An instant biller needs no registration at all.
  const isRegistered = customer.billers.some((one) => one.id === billerAccountId && one.billerId === billerId)
  if (!biller || !(biller.instant || isRegistered)) return refused('This biller is not registered.')
  if (isBarredConsumer(consumer)) return refused('The biller takes no online payments for this consumer.')
  const paid = payPartner(
    { account, amount: paymentAmount, description: `BILLPAY/${biller.name}/${consumer}` },
    context,
  )
  // payPartner answers with either a reason or a reference; its reason is passed on word for word.
  if ('reason' in paid) return refused(paid.reason)
  const { reference } = paid
  const amount = paise(paymentAmount)
  // New payments go to the front, and history keeps that order. The amount is stored in paise and
  // written out again with plain.
  customer.billPayments.unshift({ billerId, consumer, amount, reference, date: new Date(), status: 'SUCCESS' })
  return { BillResp: { valid: 'Y', transactionId: reference } }
}
const held = signedOff({ BillPay: pay })

function history(
  { History: { fromDt, toDate } }: { History: { fromDt: string; toDate: string } },
  context: Context,
): object {
  // Both ends are included, and the time of day is dropped before comparing. With fromDt 20250101
  // and toDate 20250131, a payment made at 23:59 on 31 January is still listed. The bounds must
  // have the form yyyyMMdd for the comparison to hold.
  const HistoryList = context.customer.billPayments
    .filter(({ date }) => compact(date) >= fromDt && compact(date) <= toDate)
    .map(({ date, reference, amount, billerId, status }) => ({
      transDt: format(date, 'yyyyMMddHHmmss'),
      transId: reference,
      paymentAmount: plain(amount),
      billerId,
      transStatus: status,
    }))
  return { PaymentResp: { valid: 'Y', HistoryList } }
}

export const billPayments: Record<string, Interface> = {
  InstaBillFetch: fetchBill,
  ViewBillPay: viewBill,
  // The order is its own request for an OTP.
  BillPay: (order: Asking, context) => {
    // The result is dropped, so this check can stop the order only by throwing, and it does so
    // before held.BillPay sees the order.
    unrestricted(ownAccount(order.Bill.fromAccountNo, context))
    // The order travels inside RequestJson beside an empty GenOTP, a shape that the parameter type
    // of pay does not describe, hence the cast.
    return held.BillPay!({ GenOTP: {}, RequestJson: order } as never, context)
  },
  paybilllog_New: ({ tbUbpLog }: { tbUbpLog: object }, { customer }) => {
    customer.billLog.push(tbUbpLog)
    return {}
  },
  PayHistory: history,
  getBBPSToken: () => ({
    TokenResponse: { Code: '100', RedirectUrl: '/sandbox/partner', Token: randomUUID() },
  }),
}
