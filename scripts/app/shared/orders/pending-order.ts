import {
  Alone,
  bankTime,
  isMoneyGone,
  isUnsigned,
  moneyGone,
  noteOrder,
  type OperationAnswer,
  outdateBalances,
  type ReplyBody,
  restricted,
  screenRoot,
  sendUnsigned,
  showRepeated,
  signing,
  signOff,
  tellBesideStep,
  type UnsignedCall,
} from '#core'
import { guard, markUnfit, showFieldError } from '#morvane'
import type { Ending, OrderRules, Verdict } from './contract'
import { tell, tellMeanwhile, tellProblems } from './notice'

/**
 * One order, from the customer's entry to its end:
 *
 *     await pending.prepare(entry, showSummary)
 *     const ending = await pending.confirm()
 *
 * What the summary shows is what is sent, and it is sent once: a second press finds the first at work, and an order
 * that was carried out, or may have been, is gone.
 */
export class PendingOrder<Entry, Order> {
  #order: Order | undefined
  #refusedFields: readonly string[] = []
  readonly #alone = new Alone()

  constructor(readonly rules: OrderRules<Entry, Order>) {}

  get order(): Order | undefined {
    return this.#order
  }

  /**
   * `show` writes the summary. Nothing has gone out yet: where a step breaks off, the customer is told and can try
   * again.
   */
  async prepare(entry: Entry, show?: (order: Order) => unknown): Promise<Order | undefined> {
    try {
      const order = await this.#prepare(entry)
      if (order) await show?.(order)
      return order
    } catch (failure) {
      console.error('An order could not be prepared:', failure)
      this.#order = undefined
      await tell({ code: 'BA_GENERIC_ERROR' })
      return undefined
    }
  }

  async #prepare(entry: Entry): Promise<Order | undefined> {
    if (this.#alone.isAtWork) return undefined
    this.#order = undefined
    this.forgetRefusals()
    const problems = this.rules.check(entry)
    if (problems.length || (!this.rules.whateverIsTyped && markUnfit().length)) {
      this.#refusedFields = problems.flatMap(({ fields = [] }) => fields)
      await tellProblems(problems)
      return undefined
    }
    return this.#alone.run(async () => {
      const order = await this.rules.freeze(entry)
      const { whereabouts } = this.rules
      if (order && whereabouts !== 'own list') showRepeated(whereabouts(order, false))
      this.#order = order
      return order
    })
  }

  /** Two fields that differ are right once either is corrected, and those of another entry were never wrong. */
  forgetRefusals(): void {
    for (const field of this.#refusedFields) showFieldError(field, '')
    this.#refusedFields = []
  }

  /** The customer goes back to the entry. What the bank is already working on still gets its ending. */
  drop(): void {
    signing.giveUp()
    this.#order = undefined
  }

  /**
   * Nothing comes back to a second press: the first one gets the answer. Nor to a page that `isOnShow` no more; who has
   * gone on meanwhile is told of a success all the same, or would give the order again.
   */
  async confirm(isOnShow = (): boolean => true): Promise<Ending<Order> | undefined> {
    const order = this.#order
    const sent = bankTime()
    const page = this.rules.withoutUnknownStep ? null : screenRoot()
    const ending = order && (await this.#alone.run(async () => this.#end(order, await this.#carryOut(order), page)))
    if (ending && 'order' in ending) guard('Whereabouts of an order', () => this.#note(ending, sent))
    if (ending) this.rules.ended?.(ending)
    if (isOnShow()) return ending
    tellMeanwhile(ending?.outcome)
    return undefined
  }

  /** Whatever page the customer has gone to meanwhile, the way to the order is known. */
  #note({ order, outcome }: Extract<Ending<Order>, { readonly order: Order }>, sent: Date): void {
    const { whereabouts } = this.rules
    const isInDoubt = outcome === 'unknown'
    if (whereabouts !== 'own list') noteOrder(whereabouts(order, isInDoubt), sent, isInDoubt)
  }

  async #carryOut(order: Order): Promise<OperationAnswer> {
    const first = this.rules.signOff(order)
    const answer = await (isUnsigned(first) ? this.#send(order, first) : signOff(first))
    const next = (answer.outcome === 'done' && (await this.rules.afterSignOff?.(order, answer))) || answer
    return 'outcome' in next ? next : this.#send(order, next)
  }

  async #send(order: Order, request: UnsignedCall): Promise<OperationAnswer> {
    if (!this.rules.lastCheck) return sendUnsigned(request)
    const objection = await this.rules.lastCheck(order)
    if (this.#order !== order) return { outcome: 'given up' }
    if (!objection) return sendUnsigned(request)
    await tell(objection)
    return { outcome: 'refused', code: '', reason: '', leave: false }
  }

  async #end(order: Order, answer: OperationAnswer, page: Element | null): Promise<Ending<Order>> {
    if (answer.outcome === 'given up') return answer
    if (answer.outcome === 'refused') {
      const { code, reason } = answer
      if (Object.hasOwn(restricted, code)) outdateBalances('refusal')
      else if (isMoneyGone(reason)) this.#refresh(order)
      else return { outcome: 'refused', leave: answer.leave, code }
      // As after a verdict on the order itself: the form has to change.
      return { outcome: 'refused', leave: false, code, reply: {} }
    }
    if (answer.outcome === 'unknown') return tellBesideStep(page, answer.reason).then(() => this.#lost(order))
    morvane.app.storeContent('isTransactionCompleted', true)
    const verdict = this.#judge(answer.body)
    if (verdict.outcome === 'unknown') return tellBesideStep(page).then(() => this.#lost(order))
    this.#refresh(order)
    if (verdict.outcome === 'refused' && isMoneyGone(verdict.notice.detail)) {
      await tell(moneyGone)
      return { outcome: 'refused', leave: false, reply: answer.body }
    }
    if (verdict.outcome === 'refused') {
      await tell(verdict.notice)
      return { outcome: 'refused', leave: verdict.leave === true, reply: answer.body }
    }
    this.#order = undefined
    return { ...verdict, order, reply: answer.body }
  }

  /** A reply that cannot be read says nothing, and neither does a yes without its reference. */
  #judge(reply: ReplyBody): Verdict {
    const verdict = guard('Reply to an order', () => this.rules.judge(reply))
    const lacksReference = verdict?.outcome === 'accepted' && !verdict.reference && !this.rules.unreferenced
    return !verdict || lacksReference ? { outcome: 'unknown' } : verdict
  }

  /** A message has been read by now: nothing that the refresh brings can take it away. */
  #lost(order: Order): Ending<Order> {
    this.#order = undefined
    this.#refresh(order)
    return { outcome: 'unknown', order }
  }

  /** Stale balances must not keep the customer from reading that the money is gone. */
  #refresh(order: Order): void {
    guard('Refresh after an order', () => (this.rules.refresh ? this.rules.refresh(order) : outdateBalances('order')))
  }
}
