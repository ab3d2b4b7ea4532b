import type { Context, HeldOperation, Interface } from '../bank'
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
  /** An OTP that proves a new number or address goes there. */
  readonly GenOTP?: object & { readonly newMobileNo?: string; readonly newEmailID?: string }
  readonly RegenerateKey?: string
  readonly RequestJson?: object
}

const orders = new Map<string, Order>()

/** The order behind the name of its interface, wherever a request names it. */
export const orderOf = (name: string): Order | undefined => orders.get(plainName(name))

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

/** Orders that travel beside the digits of an OTP, by the name of their member. */
export function besideOtp(table: Readonly<Record<string, Order>>): void {
  for (const [name, order] of Object.entries(table)) orders.set(name, order)
}

const lastSignOff = new WeakMap<Customer, number>()
export const notePassed = ({ customer }: Context): void => void lastSignOff.set(customer, Date.now())

/** An order that follows its sign-off and carries no proof. */
export const justSignedOff =
  (order: Order): Interface =>
  (body, context) => {
    if (Date.now() - (lastSignOff.get(context.customer) ?? 0) > validity)
      throw new Refusal('BANK-UNSIGNED', 'This order has to be signed off first')
    return order(body, context)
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
  readonly operation: { readonly text: string; carriedOut: boolean }
  readonly until: number
  wrong: number
}
const waiting = new WeakMap<HeldOperation, Waiting>()
const validity = 180_000

export function hold(body: Arriving, { bank, customer }: Context, carryOut: () => object): string {
  if (!body.GenOTP) throw new Refusal('BANK-UNSIGNED', 'This order has to be signed off first')
  const text = JSON.stringify(body.RequestJson ?? null)
  const first = [...bank.held.values()].findLast(({ user }) => user === customer.userId)
  const before = first && waiting.get(first)?.operation
  const operation = body.RegenerateKey === 'Y' && before?.text === text ? before : { text, carriedOut: false }
  const { newMobileNo: mobile = customer.mobile, newEmailID: email = customer.email } = body.GenOTP
  const held = bank.hold(customer, carryOut, { mobile, email })
  waiting.set(held, { operation, until: Date.now() + validity, wrong: 0 })
  return held.reference
}

/** Carries out what waits under the reference, or answers nothing when the OTP is wrong. */
export async function release(
  reference: string,
  otp: string,
  { bank, customer }: Context,
): Promise<object | undefined> {
  const held = bank.held.get(reference)
  const state = held && waiting.get(held)
  if (!held || !state || held.user !== customer.userId || Date.now() > state.until || state.operation.carriedOut) {
    throw new Refusal('MRV-DM-047', 'The OTP is no longer valid')
  }
  if (state.wrong >= 3)
    throw new Refusal('OTP-LOCKSERVICE-FAILED', 'Too many wrong OTPs. Please try again after 30 minutes.')
  if (otp !== held.otp) {
    state.wrong += 1
    return undefined
  }
  state.operation.carriedOut = true
  return held.carryOut()
}
