/*
 * Holds the catalogue of billers, the registrations and payments that customers start with, and
 * the rules by which a bill is made up. A biller's id ties registrations and payments to the
 * catalogue, and the first answer tells its customers apart. Bills are not stored: billOf works
 * one out from the consumer's number and the payments handed to it, so a bill shrinks as that list
 * grows.
 */
import { addDays, subDays } from 'date-fns'
import { forFullCustomers } from './customers'
import { rupees } from './money'
import { customersHave } from './records'

/** What a biller wants to know of its customer. A list's `rule` is its options. */
interface Question {
  readonly label: string
  /**
   * A string is the source of a regular expression. Those below are anchored at both ends, so they
   * test the whole answer and not a part of it.
   */
  readonly rule: string | readonly string[]
  readonly message?: string
  readonly optional?: boolean
}
export interface Biller {
  readonly id: string
  readonly name: string
  readonly category: string
  readonly region?: string
  /** Its bills are fetched on the spot; the others are registered first. */
  readonly instant?: boolean
  readonly type?: 'Payment Only' | 'Presentment Only'
  readonly takesPart?: boolean
  readonly asks: readonly Question[]
}

/**
 * digits('Billing Unit', 4) gives the rule ^[0-9]{4}$ and the message "Billing Unit must have 4
 * digits." Leading zeros count as digits.
 */
const digits = (label: string, count: number): Question => ({
  label,
  rule: `^[0-9]{${count}}$`,
  message: `${label} must have ${count} digits.`,
})
const consumer = digits('Consumer Number', 10)
const holder = { label: 'Name of the Holder', rule: '^[A-Za-z ]+$', message: 'Please enter the name.' }
const mail = { label: 'Email', rule: '^[^@ ]+@[^@ ]+$', message: 'Please enter an e-mail address.' }
/**
 * Spread in front of an insurer's other questions, so that the policy number stays the first
 * answer, the one that identifies the customer in payments.
 */
const policy = [digits('Policy Number', 9), holder, mail]

/**
 * The order of the questions matters, because the first answer becomes the consumer of a payment.
 * Names can repeat, as City Water Board does for Bengaluru and Chennai, so only the id tells
 * billers apart. The records further down refer to DECELE, TARLAN and MAYCRD by id.
 */
export const billers: readonly Biller[] = [
  { id: 'KAVPOW', name: 'Kaveri Power', category: 'Electricity', region: 'Karnataka', instant: true, asks: [consumer] },
  {
    id: 'CITWAB',
    name: 'City Water Board',
    category: 'Utilities',
    region: 'Bengaluru',
    instant: true,
    asks: [consumer],
  },
  {
    id: 'CITWAC',
    name: 'City Water Board',
    category: 'Utilities',
    region: 'Chennai',
    instant: true,
    asks: [consumer, { label: 'Zone', rule: ['North', 'Central', 'South'] }],
  },
  {
    id: 'NILGAS',
    name: 'Nilgiri Piped Gas',
    category: 'Utilities -Gas',
    instant: true,
    asks: [
      consumer,
      digits('Meter Number', 6),
      { label: 'Supply', rule: ['Home', 'Business'] },
      { ...mail, optional: true },
    ],
  },
  {
    id: 'VAYPRE',
    name: 'Vayu Prepaid',
    category: 'Mobile Recharge',
    instant: true,
    asks: [digits('Mobile Number', 10)],
  },
  {
    id: 'DECELE',
    name: 'Deccan Electricity',
    category: 'Electricity',
    region: 'Telangana',
    takesPart: true,
    asks: [consumer, digits('Billing Unit', 4)],
  },
  { id: 'MALELE', name: 'Malabar Electric Supply', category: 'Electricity', region: 'Kerala', asks: [consumer] },
  {
    id: 'TARLAN',
    name: 'Tara Landline',
    category: 'Telecom',
    type: 'Presentment Only',
    asks: [digits('Telephone Number', 10)],
  },
  {
    id: 'MAYCRD',
    name: 'Mayura Cards',
    category: 'Credit Card',
    type: 'Payment Only',
    asks: [digits('Client Number', 8)],
  },
  {
    id: 'LIFIND',
    name: 'Lifeline Insurance',
    category: 'Insurance',
    asks: [...policy, { label: 'Receipt Type', rule: '^[0-9]$' }],
  },
  {
    id: 'SURLIF',
    name: 'Suraksha Life',
    category: 'Insurance',
    asks: [
      ...policy,
      { label: 'Premium Period', rule: ['Monthly', 'Quarterly', 'Yearly'] },
      digits('Year of Birth', 4),
    ],
  },
  {
    id: 'BANFND',
    name: 'Banyan Funds',
    category: 'Mutual Funds',
    type: 'Payment Only',
    asks: [digits('Folio Number', 8)],
  },
  { id: 'MORPST', name: 'Morning Post', category: 'Subscriptions', asks: [digits('Subscriber Number', 6)] },
  { id: 'GRNTRS', name: 'Green Roots Trust', category: 'Donations', type: 'Payment Only', asks: [holder] },
  { id: 'PUNWAT', name: 'Riverside Waterworks', category: 'Utilities', region: 'Pune', asks: [consumer] },
]

export interface Registration {
  readonly id: string
  readonly billerId: string
  readonly nickname: string
  /**
   * In the order of the biller's questions: for DECELE, 4100200305 is the Consumer Number and 2210
   * the Billing Unit.
   */
  readonly answers: readonly string[]
}
interface BillPayment {
  readonly billerId: string
  /** The first answer: by it the biller knows the customer. */
  readonly consumer: string
  readonly amount: number
  readonly reference: string
  readonly date: Date
  readonly status: 'SUCCESS' | 'FAILED'
}
declare global {
  interface CustomerRecords {
    readonly billers: Registration[]
    /** The latest first. */
    readonly billPayments: BillPayment[]
    /** What the app has reported of them. */
    readonly billLog: object[]
  }
}

// Each set of answers has to fit the rules of its biller, here ten and four digits, ten digits,
// and eight digits. A changed question in the catalogue needs a matching change here.
customersHave(
  'billers',
  forFullCustomers((tail) => [
    { id: `70${tail}01`, billerId: 'DECELE', nickname: 'HOME', answers: ['4100200305', '2210'] },
    { id: `70${tail}02`, billerId: 'TARLAN', nickname: 'LANDLINE', answers: ['8041234560'] },
    { id: `70${tail}03`, billerId: 'MAYCRD', nickname: 'MY CARD', answers: ['55012345'] },
  ]),
)
/**
 * The reference joins the days and the character code of the biller's first letter, which keeps
 * two payments of one day apart: 12 days ago, TARLAN gives HLV770001284 and MAYCRD HLV770001277.
 */
const earlier = (days: number, billerId: string, amount: number, status: BillPayment['status']): BillPayment => ({
  billerId,
  consumer: '',
  amount: rupees(amount),
  reference: `HLV77000${days}${billerId.charCodeAt(0)}`,
  date: subDays(new Date(), days),
  status,
})
// Written with the days rising, because the list has to run from the latest payment to the oldest.
customersHave(
  'billPayments',
  forFullCustomers(() => [
    earlier(12, 'TARLAN', 649, 'SUCCESS'),
    earlier(12, 'MAYCRD', 8_400, 'FAILED'),
    earlier(26, 'DECELE', 1_310.5, 'SUCCESS'),
    earlier(57, 'DECELE', 1_188, 'SUCCESS'),
  ]),
)
customersHave('billLog', () => [])

/** The last digit of the consumer's number says what the sandbox's billers do. */
export const isUnknownConsumer = (number: string): boolean => number.endsWith('9')
/**
 * Only the last character is looked at, so a number of any length can be used to try this case.
 */
export const isBarredConsumer = (number: string): boolean => number.endsWith('8')

/** What is still to be paid of this month's bill. */
export function billOf(
  biller: Biller,
  number: string,
  paid: readonly BillPayment[],
): { readonly due: number; readonly number: string; readonly date: Date; readonly dueDate: Date } {
  // A number ending in 0 has nothing to pay. For any other, the amount depends only on whether the
  // biller is instant.
  const billed = number.endsWith('0') ? 0 : rupees(biller.instant ? 1_200 : 1_250.5)
  // Each payment in the list for this biller and number counts, whatever its status or date, so
  // the caller decides by its choice of list what lowers the bill. Payments of 500 and 300 leave
  // 400 of a bill of 1200; payments of 1300 leave 0, as the due amount is never negative.
  const settled = paid
    .filter(({ billerId, consumer: payer }) => billerId === biller.id && payer === number)
    .reduce((total, { amount }) => total + amount, 0)
  // Both dates come from this one moment, so a bill is always five days old and due in ten,
  // whenever it is asked for.
  const today = new Date()
  return {
    due: Math.max(0, billed - settled),
    number: `B${number.slice(-6)}`,
    date: subDays(today, 5),
    dueDate: addDays(today, 10),
  }
}
