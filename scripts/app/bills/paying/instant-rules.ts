/*
 * Supplies the payment flow with what is particular to a bill fetched without a registration: the
 * check, the frozen order, the summary's lines, the signed request and the log. One distinction
 * runs through it: typed is undefined when the bill's own due is paid, and a string, even an empty
 * one, when the customer sets the amount. On it depend where the amount comes from, in which
 * notation it is sent and whether the summary and the log show the bill's dates. Who asks, the
 * account and the consumer come from the customer's side, the further authenticators from the
 * fetched bill.
 */
import { type DebitAccount, formatPaise, literal, plainPaise, readText, typedPaise } from '#core'
import { amountBelow, type Problem, readAmount } from '../../shared/orders/kit'
import type { Payment, PaymentRules } from '../../shared/payments/kit'
import { brnchId, dueOf, judgeBill, logBill, logged, signedBill } from './bill-order'
import { type Biller, noteOn } from '../billers'
import type { Fields } from '../contract'
import { backToBillDesk } from '../exits'
import { dayOf, whoAsks } from '../replies'

/** A bill, with what it was fetched for. */
export interface FetchedBill {
  readonly from: DebitAccount
  readonly biller: Biller
  /** The first authenticator, as the customer gave it. */
  readonly consumer: string
  readonly bill: Fields
}
export interface InstantEntry extends FetchedBill {
  /** The customer's own amount, where nothing is due. */
  readonly typed?: string
}
type InstantOrder = InstantEntry & Payment

/**
 * InstantBill reads, empties and focuses the field by the same name, so a problem reported here
 * lands where the customer typed.
 */
export const amountField = 'amountval'
export function checkAmount(typed: string): readonly Problem[] {
  // A blank is told apart from an amount that is too low: it has its own text and is marked as
  // missing.
  if (!typed.trim()) return [{ code: 'BA_COM_ERROR', text: 'POPMSG_ID_347', fields: [amountField], missing: true }]
  return amountBelow(1, typed, amountField, { code: 'BA-COM-ERROR', text: 'POPMSG_ID_344' })
}

/** A bill is paid in the biller's own notation, as long as that says what the summary shows. */
function amountText({ typed, bill, amount }: InstantOrder): string {
  // A fetched '1,200.50' becomes '1200.50' and is sent so if it reads as the frozen 120050 paise.
  // If it does not, or if the customer typed an amount, the frozen amount is written out instead.
  const fetched = readText(bill.billAmount).replaceAll(',', '')
  return typed === undefined && typedPaise(fetched) === amount ? fetched : plainPaise(amount)
}
/**
 * Blank with an own amount, since nothing was due on the bill that these days belong to.
 */
const billDay = ({ typed, bill }: InstantOrder, name: string): string => (typed === undefined ? dayOf(bill[name]) : '')
/** Empty where the biller has not said it. */
function yesOrNo(flag: Fields[string]): string {
  // A flag other than Y or N finds no word and ends as an empty line, not as a no.
  const word = { Y: 'LIT_YES', N: 'LIT_NO' }[readText(flag)]
  return word ? literal(word) : ''
}

/**
 * The first authenticator is the customer's own, the others are taken from the biller's answer.
 * The bill's days are sent even with an own amount, although billDay leaves them off the summary.
 */
function request(order: InstantOrder): object {
  const { from, biller, consumer, bill } = order
  return {
    ...whoAsks(),
    paymentAmount: amountText(order),
    billId: 'NA',
    bankRefNo: '',
    fromAccountNo: from.foracid,
    fromSolId: brnchId,
    auth1: consumer,
    auth2: readText(bill.auth_2),
    auth3: readText(bill.auth_3),
    auth4: readText(bill.auth_4),
    auth5: readText(bill.auth_5),
    billerId: biller.id,
    billerAccountId: 'NA',
    nickName: readText(bill.auth_4),
    billDueDt: readText(bill.billDueDate) || 'NA',
    billDate: readText(bill.billDate) || 'NA',
    billNumber: readText(bill.billNumber) || 'NA',
  }
}

const inItsWords = { code: 'BA-COM-ERROR' } as const
const notSent = { code: 'FT-IMPS-OTPERR-001', text: 'FT-GEN-OTP-FAIL', entry: 'empty' } as const

/** The bill of a biller that the customer has not registered. */
export const instantRules: PaymentRules<InstantEntry, InstantOrder> = {
  // A due amount needs no check here: InstantBill.#take lets a bill through without typed only if
  // dueOf gave something other than undefined and zero.
  check: ({ typed }) => (typed === undefined ? [] : checkAmount(typed)),
  // The assertion on the amount rests on steps before this one: dueOf was tested when the bill was
  // taken, and a typed amount has to pass checkAmount first. An entry that skipped them could
  // freeze without an amount.
  freeze: (entry) => ({
    ...entry,
    amount: (entry.typed === undefined ? dueOf(entry.bill) : readAmount(entry.typed))!,
    to: {
      name: `${entry.biller.name} · ${noteOn(entry.biller)}`,
      number: entry.consumer,
      listedAs: entry.biller.id,
    },
  }),
  // Places in asks count from zero, so asks[1] belongs to auth_2. Where the biller asks for fewer
  // fields, label and value are both empty, even if the bill carries a value. A bill number is
  // blanked only when it is exactly 'NA'; 'NA12' would stay.
  lines: (order) => ({
    BillerDropDown__BillerListVal: order.biller.id,
    insta_pay_auth_2_lbl: order.biller.asks[1]?.label ?? '',
    insta_pay_auth_2: order.biller.asks[1] ? readText(order.bill.auth_2) : '',
    insta_pay_auth_3_lbl: order.biller.asks[2]?.label ?? '',
    insta_pay_auth_3: order.biller.asks[2] ? readText(order.bill.auth_3) : '',
    insta_pay_billNumber: readText(order.bill.billNumber).replace(/^NA$/, ''),
    insta_pay_paywithoutbill: yesOrNo(order.bill.payWithoutBill),
    insta_pay_partialPayment: yesOrNo(order.bill.prtlPmt),
    summ_billdate: billDay(order, 'billDate'),
    summ_duedate: billDay(order, 'billDueDate'),
  }),
  signOff: (order) =>
    signedBill(request(order), {
      ids: { reference: 'refno' },
      say: {
        refusedRequest: { AccRestrictionFailure: inItsWords, OTPTIME: { ...inItsWords, wait: true }, other: notSent },
      },
    }),
  judge: judgeBill,
  listedIn: 'UIUX_PaymentHistory',
  // The bill's days follow billDay here, so they are empty in the log for an own amount, as on the
  // summary.
  log: (order, reference) =>
    logBill({
      billpayAmount: formatPaise(order.amount),
      debitAccount: order.from.foracid,
      trnDesc: 'INSTABILL',
      ...logged.outcome(reference),
      billerid: order.biller.id,
      billid: 'NA',
      name: 'NA',
      ...logged.channel(),
      billdate: billDay(order, 'billDate'),
      billduedate: billDay(order, 'billDueDate'),
      auth1: order.consumer,
    }),
  titles: { details: 'LIT_ADD_DETCS', otp: 'LIT_CONFIRM_PIN' },
  leave: () => backToBillDesk('instantBillPayment'),
}
