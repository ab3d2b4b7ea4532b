/*
 * Keeps a customer's standing instructions, payments that repeat from one account to a payee, and
 * answers the requests to create, amend, close and list them. The changing interfaces take the
 * order out of their own message shape and pass it to carryOut, which picks create or change by
 * the action. Both work on the list `instructions` in the customer's records, and both get their
 * terms checked by termsOf before anything is stored. A Declined error becomes an error header in
 * the reply, while other errors pass through. The listing interfaces read the same list through
 * `standing`.
 */
import { addMonths, addYears, startOfMonth } from 'date-fns'
import type { Context, Interface } from '../bank'
import { ownAccount, unrestricted } from '../model/asking'
import { day } from '../model/day'
import { checkDays, checkFields, checkHeaders } from '../model/form'
import { justSignedOff } from '../model/held-orders'
import { paise, plain, rupees } from '../model/money'
import { activePayees, type Payee, productTypeOf } from '../model/payees'
import { customersHave } from '../model/records'
import { ok, Refusal } from '../wire'

type Kind = Payee['kind']
interface Terms {
  amount: number
  frequency: number
  priority: number
  end: string
}
/**
 * What is readonly here is fixed at creation. An amendment replaces the Terms and nothing else,
 * and a closure only sets `closed`.
 */
interface Instruction extends Terms {
  readonly number: string
  readonly kind: Kind
  readonly account: string
  readonly payee: string
  readonly start: string
  closed: boolean
}
declare global {
  interface CustomerRecords {
    readonly instructions: Instruction[]
  }
}

/** Whoever has a landlord pays the rent from the current account. */
customersHave('instructions', ({ accounts, payees }) => {
  // The instruction needs both a current account and a payee with the nickname LANDLORD. Without
  // either the customer starts with an empty list.
  const account = accounts.find(({ type }) => type === 'CA')?.id
  const payee = payees.find(({ nickname }) => nickname === 'LANDLORD')?.account
  if (!account || !payee) return []
  // The start lies three months back on the first of the month, and the end a year after it. Asked
  // in May 2025, this gives 1 February 2025 to 1 February 2026, so the instruction is still
  // running.
  const first = startOfMonth(addMonths(new Date(), -3))
  const terms = { amount: rupees(18_000), frequency: 4, priority: 1, start: day(first), end: day(addYears(first, 1)) }
  return [{ number: '7001', kind: 'Other_Bank', account, payee, closed: false, ...terms }]
})

/**
 * Any field may be missing, so a value has to be checked or given a default before use.
 */
type Order = Readonly<Record<string, string | undefined>>
/** A no in the header of the reply. */
class Declined extends Error {}

/**
 * Turns the texts of an order into checked terms, for a new instruction as well as an amended one.
 * It throws before returning anything, so a caller never stores half-checked terms.
 */
function termsOf(order: Order, start: string): Terms {
  checkFields('the instruction', order, ['instructedAmount', 'frequency', 'priority', 'endDate'])
  checkDays(start, order.endDate)
  const terms = {
    amount: paise(order.instructedAmount),
    frequency: Number(order.frequency),
    priority: Number(order.priority),
    end: order.endDate!,
  }
  // Both bounds are allowed amounts, and the comparison is made in paise, the unit in which
  // `amount` is stored.
  if (terms.amount < rupees(1) || terms.amount > rupees(1_000_000))
    throw new Declined('A standing instruction pays between ₹1 and ₹10,00,000.')
  // The test is written as a negated "within range" because a text that is no number becomes NaN,
  // and every comparison with NaN is false. Asking "below 1 or above 8" would let it through.
  if (!(terms.frequency >= 1 && terms.frequency <= 8 && terms.priority >= 1 && terms.priority <= 999))
    throw new Declined('The frequency or the priority is not valid.')
  // Days are compared as text, which follows the calendar as long as both are written year first.
  // The end is measured against today too, because an amended instruction may have started long
  // ago.
  if (terms.end < start || terms.end < day(new Date()))
    throw new Declined('The end date cannot lie in the past or before the start date.')
  return terms
}

function create(kind: Kind, order: Order, context: Context): void {
  const { id: account } = unrestricted(ownAccount(order.accountId, context))
  const { customer, bank } = context
  // Account and IFSC must both match, and only payees of the same kind are searched.
  const payee = activePayees(customer, kind).find(
    (one) => one.account === order.counterpartyIban && one.ifsc === (order.ifscCode ?? ''),
  )
  if (!payee) throw new Declined('This account is not among your active payees.')
  // For a payee within the bank the type is looked up from the account itself. For another bank
  // there is only the type noted with the payee.
  const payeeType = kind === 'Within_Bank' ? productTypeOf(payee.account, bank) : payee.accountType
  // This is a Refusal and not a Declined, so carryOut does not turn it into a reply header but
  // lets it go on to its caller.
  if (payeeType === 'NRE' && productTypeOf(account, bank) !== 'NRE')
    throw new Refusal('NRECNDLCHECK', 'An NRE account takes money from NRE accounts only.')
  const start = order.startDate ?? ''
  const terms = termsOf(order, start)
  // Checked here and not in termsOf, since an amendment passes the old start date, which may well
  // be past.
  if (start < day(new Date())) throw new Declined('The start date cannot lie in the past.')
  // The number follows from the length of the list: with one instruction present the next is 7002.
  // This stays unique only because closed instructions remain in the list and both kinds share it.
  const number = String(7001 + customer.instructions.length)
  customer.instructions.push({ number, kind, account, payee: payee.account, start, closed: false, ...terms })
}

/**
 * Gives the open instructions of one kind on one account. The filter makes a new array but keeps
 * the same objects, which is what lets `change` alter the stored record through its result.
 */
const standing = (kind: Kind, accountId: string | undefined, context: Context): Instruction[] => {
  const { id } = unrestricted(ownAccount(accountId, context))
  return context.customer.instructions.filter((one) => one.kind === kind && one.account === id && !one.closed)
}

function change(kind: Kind, order: Order, context: Context): void {
  // The two services name the number differently in their messages.
  const number = kind === 'Within_Bank' ? order.id : order.instructionNumber
  // The payee must match along with the number, so an order that names the wrong payee changes
  // nothing.
  const found = standing(kind, order.accountId, context).find(
    (one) => one.number === number && one.payee === order.counterpartyIban,
  )
  if (!found) throw new Declined('The account has no such instruction.')
  // termsOf runs before Object.assign, so terms that are declined leave the instruction as it was.
  // Start, account and payee cannot be amended.
  Object.assign(found, order.action === 'd' ? { closed: true } : termsOf(order, found.start))
}

/** Carries the order out and gives the header of the reply. */
function carryOut(kind: Kind, order: Order, context: Context): { readonly rslt: string; readonly error?: object[] } {
  try {
    // Any action other than 'a' goes to `change`, where 'd' closes and everything else amends.
    if (order.action === 'a') create(kind, order, context)
    else change(kind, order, context)
    // The shared object itself is returned, not a copy, because withinBank recognises success by
    // comparing with it.
    return ok
  } catch (error) {
    if (!(error instanceof Declined)) throw error
    return declined(kind, error.message)
  }
}

/** The service for other banks says first that it failed, and then why. */
const declined = (kind: Kind, rsn: string): ReturnType<typeof carryOut> => ({
  rslt: 'ERROR',
  error: [
    ...(kind === 'Other_Bank' ? [{ cd: 'HB-070', rsn: 'The standing order was not accepted.' }] : []),
    { cd: 'HB-071', rsn },
  ],
})

/**
 * Message<'a', 'b'> stands for { a: { msgBdy: { b: Order } } }, the nesting that the requests here
 * have in common.
 */
type Message<Name extends string, Member extends string> = Record<Name, { msgBdy: Record<Member, Order> }>

const isClosure = ({ action }: Order): boolean => action === 'd'

/**
 * Builds both interfaces for payees within the bank. They differ only in the member that holds the
 * status and in its text; the action in the order decides what is done, whichever of the two is
 * called.
 */
const withinBank = (member: 'resMsgBdy' | 'msgBdy', sts: string): Interface => {
  type Request = Message<'amendStandingInstructionIFTReq', 'amendStdInstrReq'>
  const orderIn = (body: Request): Order => body.amendStandingInstructionIFTReq.msgBdy.amendStdInstrReq
  return justSignedOff(
    (body: Request, context) => {
      checkHeaders(body)
      const msgHdr = carryOut('Within_Bank', orderIn(body), context)
      // On a decline the spread value is false and adds no member, so the status text appears only
      // beside the `ok` header.
      return { amendStandingInstructionIFTRes: { msgHdr, ...(msgHdr === ok && { [member]: { sts } }) } }
    },
    { unless: (body) => isClosure(orderIn(body)) },
  )
}

type OtherBankRequest = Message<'amendStandingOrderNEFTReq', 'amendStdInstrNEFTReq'>
const otherBankOrderIn = (body: OtherBankRequest): Order => body.amendStandingOrderNEFTReq.msgBdy.amendStdInstrNEFTReq

/**
 * The part of a row that both listings share. Each listing adds the number and the frequency
 * itself, since their names, place and type differ.
 */
const rowOf = ({ payee, amount, start, end, priority }: Instruction): object => ({
  counterpartyIban: payee,
  instructedAmount: plain(amount),
  instructedCurrency: 'INR',
  startDate: start,
  endDate: end,
  priority: String(priority),
})

export const standingInstructions: Record<string, Interface> = {
  StandingInstructions: withinBank('resMsgBdy', 'Standing Instruction Created Successfully'),
  AmendSI: withinBank('msgBdy', 'Standing Instruction Updated Successfully'),
  CreateSIOtherBank: justSignedOff(
    (body: OtherBankRequest, context) => {
      checkHeaders(body)
      return { amendStandingOrderNEFTRes: { msgHdr: carryOut('Other_Bank', otherBankOrderIn(body), context) } }
    },
    { unless: (body) => isClosure(otherBankOrderIn(body)) },
  ),
  // Gives the frequency as text inside `schedule`, whereas the listing for other banks gives it as
  // a number in the row itself.
  QueryStandingInstructions: (body: Message<'enquireDigiStandingInstructionReq', 'enquireStdInstrReq'>, context) => {
    const { accId } = body.enquireDigiStandingInstructionReq.msgBdy.enquireStdInstrReq
    const enquiretStdInstrRes = standing('Within_Bank', accId, context).map((one) => ({
      id: one.number,
      ...rowOf(one),
      schedule: { frequency: String(one.frequency) },
    }))
    return { enquireDigiStandingInstructionRes: { msgHdr: ok, resMsgBdy: { enquiretStdInstrRes } } }
  },
  GetSIOtherBank: (body: Message<'enquireDigiStandingInstructionNEFTReq', 'enquireStdInstrReq'>, context) => {
    const { accId } = body.enquireDigiStandingInstructionNEFTReq.msgBdy.enquireStdInstrReq
    const enquireStdInstrNEFTRes = standing('Other_Bank', accId, context).map((one) => ({
      instructionNumber: one.number,
      ...rowOf(one),
      frequency: one.frequency,
    }))
    return { enquireDigiStandingInstructionNEFTRes: { msgHdr: ok, msgBdy: { enquireStdInstrNEFTRes } } }
  },
}
