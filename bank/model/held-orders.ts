import type { Context, HeldOperation, Interface, Session } from '../bank'
import type { Customer } from './customer'
import { checkHeaders } from './form'
import { plainName, Refusal } from '../wire'

/**
 * Orders that the customer signs off. They arrive with a request for an OTP and wait under a reference, or together
 * with an MPIN or a face; either way they are carried out once:
 *
 *     export const transfers = signedOff({ TransferOwn: (order: OwnTransfer, { customer }) => … })
 */
export type Order = (order: never, context: Context) => object | Promise<object>
interface Arriving {
  readonly GenOTP?: object
  readonly RegenerateKey?: string
  readonly RequestJson?: object
}

const orders = new Map<string, Order>()
/** The order behind the name of its interface. It is held for an OTP of its own, or named beside an MPIN or a face. */
export const orderOf = (name: string): Order | undefined => orders.get(plainName(name))

const travelling = new Map<string, Order>()
/** The order that travels beside the digits of an OTP, by the name of its member. */
export const orderBeside = (name: string): Order | undefined => travelling.get(name)

export function signedOff(table: Readonly<Record<string, Order>>): Record<string, Interface> {
  return Object.fromEntries(Object.entries(table).map(([name, order]) => [name, waitingForOtp(name, order)]))
}

/** An order that the bank looks at before it sends an OTP, and once more before it carries it out. */
export function checkedAndSignedOff<Request>(
  name: string,
  check: (order: Request, context: Context) => void,
  carryOut: (order: Request, context: Context) => object,
): Record<string, Interface> {
  const wait = waitingForOtp(name, (order: Request, context) => {
    check(order, context)
    return carryOut(order, context)
  })
  return {
    [name]: (body: { RequestJson: Request }, context) => {
      check(body.RequestJson, context)
      return wait(body as never, context)
    },
  }
}

/** Orders that travel beside the digits of an OTP, by the name of their member, and after others to `interfaceId`. */
export function besideOtp(interfaceId: string, table: Readonly<Record<string, Order>>): void {
  for (const [name, order] of Object.entries(table))
    travelling.set(name, (body, context) => {
      takePass(context, interfaceId)
      return order(body, context)
    })
}

export const unsigned = (): Refusal => new Refusal('BANK-UNSIGNED', 'This order has to be signed off first')

/** The customer has signed off, and no order went with it: one to the interface `opens` may follow in the session. */
export function notePassed({ session }: Context, opens: string | undefined): void {
  if (session) session.pass = { until: Date.now() + validity, isSpent: false, opens }
}

function takePass({ session }: Context, interfaceId: string, records?: () => string | undefined): void {
  const pass = session?.pass
  const isNamed = pass?.opens === plainName(interfaceId)
  const isOpen = pass?.isSpent ? !isNamed && pass.opens === records?.() : isNamed
  if (!pass || Date.now() > pass.until || !isOpen) throw unsigned()
  pass.isSpent = true
}

const followers = new WeakSet<Interface>()
/** @public For the table in docs/middleware.md: whether it wants a sign-off just passed. */
export const followsSignOff = (work: Interface): boolean => followers.has(work)

interface Exceptions<Body> {
  /** What needs no sign-off. */
  readonly unless?: (body: Body) => boolean
  /** The interface whose order it records: the sign-off that has served that one may serve this as well. */
  readonly records?: (body: Body) => string | undefined
}
/** An order that follows its sign-off and carries no proof. */
export function justSignedOff<Body>(
  order: (order: Body, context: Context) => object | Promise<object>,
  { unless, records }: Exceptions<Body> = {},
): Interface {
  const work = (body: Body, context: Context): object | Promise<object> => {
    if (!unless?.(body)) takePass(context, context.header.interfaceId, () => records?.(body))
    return order(body, context)
  }
  followers.add(work)
  return work
}

/** A new number or address counts once an OTP has reached it, and that OTP opens nothing else. */
export function checkContact(contact: string | undefined, { session }: Context): void {
  if (!contact || !session?.provenContacts.includes(contact)) throw unsigned()
}

function waitingForOtp(name: string, order: Order): Interface {
  orders.set(plainName(name), (request, context) => {
    checkHeaders(request)
    return order(request, context)
  })
  return (body: Arriving, context) => {
    checkHeaders(body.RequestJson)
    const reference = hold(body, context, () => order(body.RequestJson as never, context))
    return otpSent(reference, context.customer)
  }
}

export const otpSent = (RefNo: string, { traits }: Customer): object => ({
  generateOTPResponse: { RefNo, isNR: traits.nonResident ? 'Y' : 'N' },
})

/**
 * What the bank remembers of an OTP. A resent one shares its operation with the first: only one of them carries it out.
 */
interface Waiting {
  /** None before the sign-in. */
  readonly session: Session | undefined
  readonly operation: { readonly text: string; carriedOut: boolean }
  readonly until: number
  wrong: number
}
const waiting = new WeakMap<HeldOperation, Waiting>()
const validity = 180_000

/** The OTP goes to what the bank has on record, whatever the request names; `to` says where the bank knows better. */
export function hold(
  body: Arriving,
  { bank, customer, session }: Context,
  carryOut: () => object,
  to: Partial<Pick<Customer, 'mobile' | 'email'>> = customer,
): string {
  // Before the sign-in a request may name nobody.
  if (!body.GenOTP || !customer) throw unsigned()
  const text = JSON.stringify(body.RequestJson ?? null)
  const first = [...bank.held.values()].findLast(({ user }) => user === customer.userId)
  const before = first && waiting.get(first)?.operation
  const operation = body.RegenerateKey === 'Y' && before?.text === text ? before : { text, carriedOut: false }
  const held = bank.hold(customer, carryOut, to)
  waiting.set(held, { session, operation, until: Date.now() + validity, wrong: 0 })
  return held.reference
}

const ways = new WeakSet<HeldOperation>()
/** An OTP without an order. One that it opens may travel beside the digits already. */
export function holdWay(...way: Parameters<typeof hold>): string {
  const reference = hold(...way)
  const [, { bank }] = way
  ways.add(bank.held.get(reference)!)
  return reference
}
/** It has opened its way, and carried out nothing that a second OTP could repeat: a new one counts by itself. */
export function closeWay(reference: string, { bank }: Context): void {
  const operationOf = (held?: HeldOperation): unknown => held && waiting.get(held)?.operation
  const operation = operationOf(bank.held.get(reference))
  for (const [other, held] of bank.held) if (operationOf(held) === operation) bank.held.delete(other)
}

/** An unknown reference is refused together with its OTP. */
export function opensWay(reference: string, { bank }: Context): boolean {
  const held = bank.held.get(reference)
  return !held || ways.has(held)
}

/** Carries out what waits under the reference, or answers nothing when the OTP is wrong. */
export async function release(
  reference: string,
  otp: string,
  { bank, customer, session }: Context,
): Promise<object | undefined> {
  const held = bank.held.get(reference)
  const state = held && waiting.get(held)
  const isTheirs = held?.user === customer?.userId && state?.session === session
  if (!held || !state || !isTheirs || Date.now() > state.until || state.operation.carriedOut)
    throw new Refusal('MRV-DM-047', 'The OTP is no longer valid')
  if (state.wrong >= 3)
    throw new Refusal('OTP-LOCKSERVICE-FAILED', 'Too many wrong OTPs. Please try again after 30 minutes.')
  if (otp !== held.otp) {
    state.wrong += 1
    return undefined
  }
  state.operation.carriedOut = true
  return held.carryOut()
}
