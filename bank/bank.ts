import { randomUUID } from 'node:crypto'
import { mayAsk, type Standing } from './admission'
import { Arrangements } from './arranged'
import { tables } from './interfaces'
import { masked } from './masked'
import type { Customer } from './model/customer'
import { sandboxCustomers } from './model/customers'
import { checkRequest, malformedCode } from './model/form'
import { bankRecords } from './model/records'
import { inOtherWords, inOwnWords } from './other-words'
import {
  bankError,
  type Outcome,
  plainName,
  Refusal,
  type ReplyEnvelope,
  type RequestEnvelope,
  type RequestHeader,
} from './wire'

/** A sign-in, and what has been proven since. */
export interface Session {
  readonly userId: string
  /** Opened by the customer's phone, not by a password. */
  readonly isOfPhone: boolean
  standing: Standing
  readonly begun: number
  lastUsed: number
  /** The latest sign-off that went without an order. It opens the way to one. */
  pass?: { readonly until: number; isSpent: boolean; readonly opens: string | undefined }
  /** New numbers and addresses that an OTP has reached. */
  readonly provenContacts: string[]
}
/** What an interface gets beside its body. */
export interface Context {
  readonly bank: Bank
  readonly header: RequestHeader
  /** The customer of the session; before login the one that the request names or whose phone it is. */
  readonly customer: Customer
  readonly session: Session | undefined
  /** Whether somebody is signed in, and owes no OTP. */
  readonly signedIn: boolean
}
/** Answers the body of a request with the body of the reply, or throws a `Refusal`. */
export type Interface = (body: never, context: Context) => object | Promise<object>

export interface Message {
  readonly kind: 'sms' | 'mail' | 'push'
  readonly user: string
  readonly to: string
  readonly text: string
  readonly sim?: string
  readonly time: Date
}
/** An operation that waits for its sign-off. */
export interface HeldOperation {
  readonly reference: string
  readonly user: string
  readonly otp: string
  readonly carryOut: () => object
}
/** What goes back down the line; no text, where the answer gets lost on the way. */
export interface Delivery {
  readonly text: string | undefined
  /** What was wrong with the form of the request. */
  readonly fault: string | undefined
}

const interfaces: Record<string, Interface | undefined> = {}
for (const [name, work] of tables.flatMap((table) => Object.entries(table))) {
  if (interfaces[name]) throw new Error(`Two files of the sandbox bank answer the interface ${name}`)
  interfaces[name] = work
}

export const interfaceNames = Object.keys(interfaces)

/** The app signs out by itself after five minutes, but leaves a customer alone for an hour who is busy elsewhere. */
const longestUnused = 70 * 60_000
/** So long an expired password or MPIN can be changed by whoever has just signed in with it. */
const longestOwing = 10 * 60_000

/** The sandbox bank: all in memory, fresh at every start. */
export class Bank {
  customers: Customer[] = []
  records = bankRecords()
  readonly requests: { interface: string; user: string | undefined; body: unknown; time: Date }[] = []
  readonly messages: Message[] = []
  readonly held = new Map<string, HeldOperation>()
  readonly arranged = new Arrangements()
  readonly nonces = new Set<string>()
  readonly listeners = new Set<(message: Message) => void>()
  #sessions = new Map<string, Session>()

  downUntil = 0
  /** It stays so over a reset. */
  usesOtherWords = false

  constructor() {
    this.reset()
  }

  reset(): void {
    this.customers = sandboxCustomers()
    this.records = bankRecords()
    for (const list of [this.requests, this.messages]) list.length = 0
    for (const map of [this.held, this.#sessions, this.arranged]) map.clear()
    this.downUntil = 0
  }

  /** All of them, or those of a customer but for one. */
  expireSessions(customer?: Customer, kept?: Session): void {
    for (const session of this.#sessions.values())
      if (session !== kept && (!customer || session.userId === customer.userId)) session.standing = 'expired'
  }

  find(userId: string | null | undefined): Customer | undefined {
    return this.customers.find(({ userId: own, number, chosenId }) => [own, number, chosenId].includes(String(userId)))
  }

  /** The phone of a customer carries the user id in its device id, unless a sign-up has bound them to another. */
  ownerOf(deviceId: string | null | undefined): Customer | undefined {
    const [device, name] = /^device-([a-z]+)/.exec(String(deviceId)) ?? []
    const byName = this.customers.find(({ userId, phone }) => userId === name && phone === undefined)
    return this.customers.find(({ phone }) => phone && phone === device) ?? byName
  }

  /** The bank decides by itself whether the login needs an OTP: nobody gets round it by not asking. */
  signIn({ userId, traits }: Customer, isOfPhone: boolean): string {
    const session = randomUUID()
    const standing = traits.expired ? 'owes a new secret' : traits.stepUp ? 'owes its OTP' : 'signed in'
    const begun = Date.now()
    this.#sessions.set(session, { userId, isOfPhone, standing, begun, lastUsed: begun, provenContacts: [] })
    return session
  }

  /** Who asks for a session uses it. One that was left unused for too long has ended. */
  #use(sessionId: string | null | undefined): Session | undefined {
    const session = this.#sessions.get(sessionId ?? '')
    if (!session) return undefined
    if (session.standing === 'owes a new secret' && Date.now() - session.begun > longestOwing) {
      this.signOut(sessionId)
      return undefined
    }
    if (Date.now() - session.lastUsed > longestUnused) session.standing = 'expired'
    session.lastUsed = Date.now()
    return session
  }

  signedIn(sessionId: string | null | undefined): Customer | undefined {
    const session = this.#use(sessionId)
    return session?.standing === 'signed in' ? this.find(session.userId) : undefined
  }

  signOut(session: string | null | undefined): void {
    if (session) this.#sessions.delete(session)
  }

  send(message: Omit<Message, 'time'>): void {
    const sent = { ...message, time: new Date() }
    this.messages.push(sent)
    for (const listener of this.listeners) listener(sent)
  }

  /** Keeps an operation until its OTP, MPIN or face comes, and sends the OTP. */
  hold(
    customer: Customer,
    carryOut: () => object,
    { mobile, email }: Partial<Pick<Customer, 'mobile' | 'email'>> = customer,
  ): HeldOperation {
    const operation = {
      reference: String(Math.floor(1e9 + Math.random() * 9e9)),
      user: customer.userId,
      otp: '123456',
      carryOut,
    }
    this.held.set(operation.reference, operation)
    const { userId: user } = customer
    if (mobile) this.send({ kind: 'sms', user, to: mobile, text: `<#> ${operation.otp} is your code` })
    if (email) this.send({ kind: 'mail', user, to: email, text: `${operation.otp} is your code` })
    return operation
  }

  async answer({ morvaneHeader: header, morvaneBody: given }: RequestEnvelope): Promise<Delivery> {
    const body = this.usesOtherWords ? inOwnWords(given) : given
    const session = this.#use(header.sessionId)
    const signedIn = session?.standing === 'signed in'
    const customer = session ? this.find(session.userId) : (this.ownerOf(header.deviceId) ?? this.find(header.userId))
    const context: Context = { bank: this, header, customer: customer as Customer, session, signedIn }
    this.requests.push({ interface: header.interfaceId, user: customer?.userId, body: masked(body), time: new Date() })
    const arrangement = this.arranged.take(header.interfaceId, customer?.userId)
    const carryOut = (): Promise<Outcome> => outcomeOf(() => workOn(body, context))
    const outcome = await outcomeOf(async () => {
      checkRequest(header.interfaceId, body, signedIn ? customer : undefined)
      return arrangement ? arrangement.answer(carryOut) : carryOut()
    })
    const { drop, garbled } = arrangement?.next ?? {}
    const reply = envelope(outcome, header)
    return {
      text: drop ? undefined : (garbled ?? JSON.stringify(this.usesOtherWords ? reworded(reply) : reply)),
      fault: outcome.morvaneErrors?.find(({ errorCode }) => errorCode === malformedCode)?.errorMessage,
    }
  }
}

/** As it would go down the line, dates and all. */
function reworded(reply: ReplyEnvelope): ReplyEnvelope {
  const { morvaneBody, ...rest } = JSON.parse(JSON.stringify(reply)) as ReplyEnvelope
  return { ...rest, ...(morvaneBody && { morvaneBody: inOtherWords(morvaneBody) }) }
}

async function workOn(body: object, context: Context): Promise<Outcome> {
  const { header, session } = context
  if (!mayAsk(session?.standing ?? 'nobody', header, body))
    throw new Refusal('MRV-SMS-EX-003', 'Your session has expired')
  const name = header.interfaceId
  const work = interfaces[name] ?? interfaces[plainName(name)]
  if (!work) throw new Refusal('BANK-UNKNOWN', `The sandbox bank has no interface "${name}"`)
  return { morvaneBody: await work(body as never, context) }
}

async function outcomeOf(work: () => Promise<Outcome>): Promise<Outcome> {
  try {
    return await work()
  } catch (failure) {
    if (!(failure instanceof Refusal)) console.error('An interface failed:', failure)
    const { code, message, body } = failure instanceof Refusal ? failure : new Refusal('BANK-FAILED', String(failure))
    return { morvaneErrors: [bankError(code, message)], ...(body && { morvaneBody: body }) }
  }
}

/** A sign-in names the session that it has opened beside its reply; the app gets it in the header. */
function envelope(outcome: Outcome, { requestID = '', sessionId }: RequestHeader): ReplyEnvelope {
  const { newSession, ...morvaneBody }: { newSession?: string } = outcome.morvaneBody ?? {}
  const status = outcome.morvaneErrors ? 'failure' : 'success'
  return {
    morvaneHeader: { status, requestID, requestKey: randomUUID(), sessionId: newSession ?? sessionId ?? '' },
    ...outcome,
    ...(newSession && { morvaneBody }),
  }
}
