import { randomUUID } from 'node:crypto'
import { interfaces } from './interfaces'
import { masked } from './masked'
import type { Customer } from './model/customer'
import { sandboxCustomers } from './model/customers'
import { bankRecords } from './model/records'
import { bankError, Refusal, type ReplyEnvelope, type RequestEnvelope, type RequestHeader } from './wire'

/** What an interface gets beside its body. */
export interface Context {
  readonly bank: Bank
  readonly header: RequestHeader
  /** The signed-in customer; before login the one that the request names or whose phone it is. */
  readonly customer: Customer
  /** Whether somebody is signed in. */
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
export interface Arranged {
  readonly interface: string
  readonly user?: string
  readonly errors?: readonly { errorCode: string; errorMessage?: string }[]
  readonly body?: object
  readonly drop?: boolean
  readonly delay?: number
}

/** The sandbox bank: all in memory, fresh at every start. */
export class Bank {
  customers: Customer[] = []
  records = bankRecords()
  readonly requests: { interface: string; user: string | undefined; body: unknown; time: Date }[] = []
  readonly messages: Message[] = []
  readonly held = new Map<string, HeldOperation>()
  readonly nonces = new Set<string>()
  readonly listeners = new Set<(message: Message) => void>()
  #sessions = new Map<string, string>()
  #expired = new Set<string>()
  #arranged: Arranged[] = []
  downUntil = 0

  constructor() {
    this.reset()
  }

  reset(): void {
    this.customers = sandboxCustomers()
    this.records = bankRecords()
    for (const list of [this.requests, this.messages, this.#arranged]) list.length = 0
    for (const map of [this.held, this.#sessions, this.#expired]) map.clear()
    this.downUntil = 0
  }

  arrange(next: Arranged): void {
    this.#arranged.push(next)
  }

  expireSessions(): void {
    for (const session of this.#sessions.keys()) this.#expired.add(session)
    this.#sessions.clear()
  }

  find(userId: string | null | undefined): Customer | undefined {
    return this.customers.find((customer) => [customer.userId, customer.number].includes(String(userId)))
  }

  /** The phone of a customer carries the user id in its device id. */
  ownerOf(deviceId: string | null | undefined): Customer | undefined {
    return this.find(/^device-([a-z]+)/.exec(String(deviceId))?.[1])
  }

  signIn(customer: Customer): string {
    const session = randomUUID()
    this.#sessions.set(session, customer.userId)
    return session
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
  hold(customer: Customer, carryOut: () => object): HeldOperation {
    const operation = {
      reference: String(Math.floor(1e9 + Math.random() * 9e9)),
      user: customer.userId,
      otp: '123456',
      carryOut,
    }
    this.held.set(operation.reference, operation)
    this.send({ kind: 'sms', user: customer.userId, to: customer.mobile, text: `<#> ${operation.otp} is your code` })
    this.send({ kind: 'mail', user: customer.userId, to: customer.email, text: `${operation.otp} is your code` })
    return operation
  }

  /** The reply to a request, or undefined when its answer gets lost on the way. */
  async answer({ morvaneHeader: header, morvaneBody: body }: RequestEnvelope): Promise<ReplyEnvelope | undefined> {
    const name = header.interfaceId
    const signedInUser = this.#sessions.get(header.sessionId ?? '')
    const customer = this.find(signedInUser) ?? this.ownerOf(header.deviceId) ?? this.find(header.userId)
    this.requests.push({ interface: name, user: customer?.userId, body: masked(body), time: new Date() })
    const arranged = this.#take(name, customer)
    if (arranged?.delay) await new Promise((resolve) => setTimeout(resolve, arranged.delay))
    let session = header.sessionId ?? ''
    const reply = (result: Pick<ReplyEnvelope, 'morvaneBody' | 'morvaneErrors'>): ReplyEnvelope => ({
      morvaneHeader: {
        status: result.morvaneErrors ? 'failure' : 'success',
        requestID: header.requestID ?? '',
        requestKey: randomUUID(),
        sessionId: session,
      },
      ...result,
    })
    if (this.#expired.has(session))
      return reply({ morvaneErrors: [bankError('MRV-SMS-EX-003', 'Your session has expired')] })
    if (arranged?.errors)
      return reply({
        morvaneErrors: arranged.errors.map((error) =>
          bankError(error.errorCode, error.errorMessage ?? error.errorCode),
        ),
        morvaneBody: arranged.body ?? {},
      })
    if (arranged?.body) return reply({ morvaneBody: arranged.body })
    const work = interfaces[name] ?? interfaces[name.replace(/_Re[qs]$/, '')]
    try {
      if (!work) throw new Refusal('BANK-UNKNOWN', `The sandbox bank has no interface "${name}"`)
      const context: Context = {
        bank: this,
        header,
        customer: customer as Customer,
        signedIn: signedInUser !== undefined,
      }
      const result = await work(body as never, context)
      session = (result as { newSession?: string }).newSession ?? session
      const { newSession: _session, ...answer } = result as { newSession?: string }
      return arranged?.drop ? undefined : reply({ morvaneBody: answer })
    } catch (failure) {
      if (!(failure instanceof Refusal)) console.error(`Interface ${name} failed:`, failure)
      const {
        code,
        message,
        body: details,
      } = failure instanceof Refusal ? failure : new Refusal('BANK-FAILED', String(failure))
      return reply({ morvaneErrors: [bankError(code, message)], ...(details && { morvaneBody: details }) })
    }
  }

  #take(name: string, customer: Customer | undefined): Arranged | undefined {
    const at = this.#arranged.findIndex(
      (next) => next.interface === name && (!next.user || next.user === customer?.userId),
    )
    return at < 0 ? undefined : this.#arranged.splice(at, 1)[0]
  }
}
