/*
 * Supplies the payment flow with what is particular to a registered biller. The amount is always
 * the typed one; a bill that was found serves to show what is due and how far the payment differs
 * from it, and leaves the order unchanged. An entry is checked, then frozen with its amount in
 * paise and its payee, and from that order the summary, the request and the log are drawn. The log
 * also empties PAYBILLADOC, which the page filled when it showed the details.
 */
import { type DebitAccount, formatPaise, type Paise, replaceContent, unknownCustomer } from '#core'
import { amountBelow, readAmount } from '../../shared/orders/kit'
import { backToHub, type Payment, type PaymentRules } from '../../shared/payments/kit'
import { brnchId, dueOf, judgeBill, logBill, logged, signedBill } from './bill-order'
import type { Fields } from '../contract'
import type { Registration } from '../registration/registrations'
import { dayOf, whoAsks } from '../replies'

/** What the biller answers to the question for a bill. It only informs: the order names no bill. */
export interface Enquired {
  /**
   * Bill and noBill are both absent for a biller of type 'Payment Only', for which no question is
   * asked.
   */
  readonly bill?: Fields | undefined
  /** The words for there being none. Empty where nobody asked. */
  readonly noBill?: string
}
export interface RegisteredEntry extends Enquired {
  readonly from: DebitAccount
  readonly registration: Registration
  readonly typed: string
  /** The field that holds it: the summary has one, too. */
  readonly typedAt: string
}
type RegisteredOrder = RegisteredEntry & Payment

/**
 * The field at the details. The summary's own field passes its id as typedAt instead, while the
 * amount is still written back to this one.
 */
export const amountField = 'BillerAmount'

/** What the order takes from the registration. */
export const preparedPayment = (registration: Registration): object => ({
  auth1: registration.auth1,
  auth2: registration.auth2,
  auth3: registration.auth3,
  auth4: registration.auth4 || 'NA',
  auth5: registration.auth5 || 'NA',
  billerId: registration.billerId,
  billerAccountId: registration.billerAccountId,
  nickName: registration.billerNickName,
  billId: 'NA',
  billDueDt: 'NA',
  billDate: 'NA',
})

/**
 * Even when a bill was found, its number and days go out as 'NA', from the prepared part and the
 * line after it.
 */
const request = ({ from, amount, registration }: RegisteredOrder): object => ({
  ...whoAsks(),
  paymentAmount: formatPaise(amount),
  bankRefNo: '',
  fromAccountNo: from.foracid,
  fromSolId: brnchId,
  ...preparedPayment(registration),
  billNumber: 'NA',
})

/**
 * On the phone an auth1 of '40123' under exactly that label is shown as '9140123'. The prefix is
 * for show: the request and the log take auth1 as registered.
 */
const shownNumber = ({ auth1, auth1LableName }: Registration): string =>
  lmobile && auth1LableName === 'Telephone Number' ? `91${auth1}` : auth1

/**
 * Undefined stands for no bill as well as for one whose amount cannot be read. Zero is a known
 * due, so callers have to compare with undefined and not test for truth.
 */
const dueIn = ({ bill }: RegisteredOrder): Paise | undefined => bill && dueOf(bill)
/** How far an amount goes beyond another, where it does and both are known. */
const beyond = (amount?: Paise, other?: Paise): string =>
  amount !== undefined && other !== undefined && amount > other ? formatPaise(amount - other) : ''

const inItsWords = { code: 'BA-COM-ERROR' } as const

/** The bill of a biller that the customer has registered. */
export const registeredRules: PaymentRules<RegisteredEntry, RegisteredOrder> = {
  // The problem is tied to the field in which the amount was typed, so an edit on the summary is
  // refused there and not at the details.
  check: ({ typed, typedAt }) => amountBelow(100, typed, typedAt, { ...inItsWords, text: 'POPMSG_ID_231' }),
  // readAmount is taken to succeed, which holds only for an entry that has passed the check above.
  freeze: (entry) => ({
    ...entry,
    amount: readAmount(entry.typed)!,
    to: {
      name: entry.registration.billerFullName,
      number: shownNumber(entry.registration),
      listedAs: entry.registration.billerId,
    },
  }),
  // With 50000 paise due, paying 30000 leaves 20000 and nothing above; paying 60000 gives 10000
  // above and nothing left. Equal amounts, or an unknown due, leave both empty. A due of zero is
  // still written out, and the whole payment then counts as above it.
  lines: (order) => ({
    summ_due: dueIn(order) === undefined ? '' : formatPaise(dueIn(order)!),
    summ_above: beyond(order.amount, dueIn(order)),
    summ_left: beyond(dueIn(order), order.amount),
    receipt_left: beyond(dueIn(order), order.amount),
    summ_nobill: order.noBill ?? '',
    summ_nickname: order.registration.billerNickName,
    summ_registration: order.registration.billerAccountId,
    summ_billdate: dayOf(order.bill?.billDate),
    summ_duedate: dayOf(order.bill?.billDueDate),
    receipt_nickname: order.registration.billerNickName,
  }),
  // The words for OTPTIME and other stand after the spread, so they would win over entries of the
  // same name in unknownCustomer.
  signOff: (order) =>
    signedBill(request(order), {
      say: {
        sent: { code: 'DCRP_OTP_SENT' },
        wrong: { ...inItsWords, text: 'POPMSG_ID_234', entry: 'empty' },
        mpinTooShort: { code: 'BA_COM_ERROR', text: 'POPMSG_ID_346', entry: 'empty' },
        refusedRequest: {
          ...unknownCustomer,
          OTPTIME: { ...inItsWords, wait: true },
          other: inItsWords,
        },
      },
    }),
  judge: judgeBill,
  listedIn: 'UIUX_PaymentHistory',
  log: ({ from, amount, registration }, reference) => {
    // Emptied whatever the reference says, so the prepared payment does not stay behind once its
    // order has been logged.
    replaceContent('PAYBILLADOC', '')
    logBill({
      trnDesc: 'PAYBILL',
      ...logged.outcome(reference),
      ...logged.channel(),
      billerid: registration.billerId,
      billpayAmount: formatPaise(amount),
      debitAccount: from.foracid,
      billdate: 'NA',
      billduedate: 'NA',
      billid: 'NA',
      auth1: registration.auth1,
      name: registration.billerNickName,
    })
  },
  titles: { details: 'LIT_MRV_LITCODE_6', otp: 'LIT_SEND_OTP' },
  leave: () => backToHub('ViewPayBills'),
  endsSession: ['INVALIDCUSTOMER'],
}
