import {
  type Call,
  messageText,
  type ReplyBody,
  say,
  sendCall,
  signing,
  signOff,
  type SignOffAnswer,
  type SignOffRules,
} from '#core'
import { guard } from '#morvane'
import type { Ending, OrderRules } from './contract'
import { tellProblems, tellRefusal } from './notice'

/**
 * One order, from the customer's entry to its end:
 *
 *     if (await pending.prepare(entry)) showSummary(pending.order)
 *     const ending = await pending.confirm()
 *
 * What the summary shows is what is sent, and it is sent once: a second press finds the first at work, and an order
 * that was carried out, or may have been, is gone.
 */
export class PendingOrder<Entry, Order> {
  #order: Order | undefined
  #isAtWork = false

  constructor(readonly rules: OrderRules<Entry, Order>) {}

  get order(): Order | undefined {
    return this.#order
  }

  async prepare(entry: Entry): Promise<Order | undefined> {
    if (this.#isAtWork) return undefined
    this.#order = undefined
    const problems = this.rules.check(entry)
    if (problems.length) {
      await tellProblems(problems)
      return undefined
    }
    return this.#alone(async () => {
      this.#order = await this.rules.freeze(entry)
      return this.#order
    })
  }

  /** The customer goes back to the entry. */
  drop(): void {
    signing.giveUp()
    if (!this.#isAtWork) this.#order = undefined
  }

  /** Nothing comes back to a second press: the first one gets the answer. */
  async confirm(): Promise<Ending<Order> | undefined> {
    const order = this.#order
    return order && this.#alone(async () => this.#end(order, await carryOut(this.rules.signOff(order))))
  }

  async #end(order: Order, answer: Answered): Promise<Ending<Order>> {
    if (answer.outcome === 'given up') return answer
    if (answer.outcome === 'refused') return { outcome: 'refused', leave: answer.leave }
    // Stale balances must not keep the customer from reading that the money is gone.
    guard('Refresh after an order', () => this.rules.refresh(order))
    if (answer.outcome === 'unknown') return this.#lost(order)
    morvane.app.storeContent('isTransactionCompleted', true)
    const verdict = guard('Reply to an order', () => this.rules.judge(answer.body)) ?? { outcome: 'unknown' }
    if (verdict.outcome === 'unknown') return say('SIGNOFF-UNKNOWN').then(() => this.#lost(order))
    if (verdict.outcome === 'refused') {
      await tellRefusal(verdict.notice)
      return { outcome: 'refused', leave: verdict.leave === true }
    }
    this.#order = undefined
    return { ...verdict, order, reply: answer.body }
  }

  #lost(order: Order): Ending<Order> {
    this.#order = undefined
    return { outcome: 'unknown', order }
  }

  async #alone<Result>(work: () => Promise<Result>): Promise<Result | undefined> {
    if (this.#isAtWork) return undefined
    this.#isAtWork = true
    try {
      return await work()
    } finally {
      this.#isAtWork = false
    }
  }
}

type Answered = Exclude<SignOffAnswer, { outcome: 'done' }> | { readonly outcome: 'done'; readonly body: ReplyBody }

const carryOut = (rules: SignOffRules | Call): Promise<Answered> =>
  'body' in rules ? sendUnsigned(rules) : signOff(rules)

async function sendUnsigned(call: Call): Promise<Answered> {
  const answer = await sendCall(call)
  if (answer.status === 'success' && answer.body) return { outcome: 'done', body: answer.body }
  if (answer.status !== 'failure') return say('SIGNOFF-UNKNOWN').then(() => ({ outcome: 'unknown' }))
  const { errorCode: code = '', errorMessage: reason = '' } = answer.errors[0] ?? {}
  await tellRefusal({ code: 'BA_COM_ERROR', detail: reason || messageText('BA_GENERIC_ERROR') })
  return { outcome: 'refused', code, reason, leave: false }
}
