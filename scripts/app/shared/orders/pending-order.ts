import {
  Alone,
  ifTurnedAway,
  isMoneyGone,
  isUnsigned,
  mayRepeat,
  moneyGone,
  noteOrder,
  type OperationAnswer,
  outdateBalances,
  replaceContent,
  type ReplyBody,
  restricted,
  screenRoot,
  sendUnsigned,
  type SentOrder,
  showRepeated,
  signing,
  signOff,
  tellBesideStep,
  type UnsignedCall,
} from '#core'
import { guard, markUnfit, showFieldError } from '#morvane'
import type { Ending, OrderRules, Refusal, Verdict } from './contract'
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
  /** What is known of the order since it went out. */
  #sent: SentOrder | undefined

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
      if (!order || (whereabouts !== 'own list' && !(await mayRepeat(whereabouts(order, true))))) return undefined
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
    const page = screenRoot()
    const ending = order && (await this.#alone.run(async () => this.#end(order, await this.#carryOut(order), page)))
    // Whatever page the customer has gone to meanwhile, the way to the order is known.
    if (ending && 'order' in ending && this.#sent) replaceContent('LAST_ORDER', this.#sent)
    if (ending) this.rules.ended?.(ending)
    if (isOnShow()) return ending
    tellMeanwhile(ending?.outcome)
    return undefined
  }

  /** Until its answer is in, an order that went out is in doubt: the app may end before. */
  #note(order: Order, state: 'out' | 'done' | 'denied' | 'refused', reply?: ReplyBody): void {
    const { whereabouts } = this.rules
    if (whereabouts === 'own list') return
    const isInDoubt = state !== 'done'
    guard('Whereabouts of an order', () => {
      const now = { ...whereabouts(order, isInDoubt, reply), isInDoubt, isDenied: state === 'denied' }
      this.#sent = noteOrder(state === 'refused' ? undefined : now, this.#sent)
    })
  }

  async #carryOut(order: Order): Promise<OperationAnswer> {
    const first = this.rules.signOff(order)
    this.#sent = undefined
    const goesOut = (mayBeDone: boolean): void => this.#note(order, mayBeDone ? 'out' : 'refused')
    ifTurnedAway(() => this.#alone.isAtWork && goesOut(false))
    const answer = await (isUnsigned(first) ? this.#send(order, first) : signOff({ ...first, goesOut }))
    const next = (answer.outcome === 'done' && (await this.rules.afterSignOff?.(order, answer))) || answer
    return 'outcome' in next ? next : this.#send(order, next)
  }

  async #send(order: Order, request: UnsignedCall): Promise<OperationAnswer> {
    const objection = await this.rules.lastCheck?.(order)
    if (this.#order !== order) return { outcome: 'given up' }
    if (objection) return tell(objection).then(() => ({ outcome: 'refused', code: '', reason: '', leave: false }))
    this.#note(order, 'out')
    return sendUnsigned(request)
  }

  async #end(order: Order, answer: OperationAnswer, page: Element | null): Promise<Ending<Order>> {
    if (answer.outcome === 'given up') return answer
    if (answer.outcome === 'refused') {
      this.#note(order, 'refused')
      const { code, reason } = answer
      if (Object.hasOwn(restricted, code)) outdateBalances('refusal')
      else if (isMoneyGone(reason)) this.#refresh(order)
      else return { outcome: 'refused', leave: answer.leave, code }
      // As after a verdict on the order itself: the form has to change.
      return { outcome: 'refused', leave: false, code, reply: {} }
    }
    if (answer.outcome === 'unknown') return this.#lose(order, page, answer.reason)
    morvane.app.storeContent('isTransactionCompleted', true)
    const verdict = this.#judge(answer.body)
    if (verdict.outcome === 'unknown') return this.#lose(order, page)
    if (verdict.outcome === 'refused') return this.#refuse(order, page, verdict, answer.body)
    this.#note(order, 'done', answer.body)
    this.#refresh(order)
    this.#order = undefined
    return { ...verdict, order, reply: answer.body }
  }

  async #refuse(order: Order, page: Element | null, verdict: Refusal, reply: ReplyBody): Promise<Ending<Order>> {
    const { notice, leave = false, isSure = false } = verdict
    const isShort = isMoneyGone(notice.detail)
    const isDenied = !isShort && !isSure
    this.#note(order, isDenied ? 'denied' : 'refused')
    if (isDenied) outdateBalances('doubt')
    this.#refresh(order)
    await tell(isShort ? moneyGone : notice)
    const { whereabouts } = this.rules
    if (isDenied && page?.isConnected && whereabouts !== 'own list') showRepeated(whereabouts(order, true))
    return { outcome: 'refused', leave: leave && !isShort, reply }
  }

  /** A reply that cannot be read says nothing, and neither does a yes without its reference. */
  #judge(reply: ReplyBody): Verdict {
    const verdict = guard('Reply to an order', () => this.rules.judge(reply))
    const lacksReference = verdict?.outcome === 'accepted' && !verdict.reference && !this.rules.unreferenced
    return !verdict || lacksReference ? { outcome: 'unknown' } : verdict
  }

  async #lose(order: Order, page: Element | null, reason?: string): Promise<Ending<Order>> {
    if (!this.#sent) this.#note(order, 'out')
    await tellBesideStep(this.rules.withoutUnknownStep ? null : page, reason)
    this.#order = undefined
    // A message has been read by now: nothing that the refresh brings can take it away.
    this.#refresh(order)
    return { outcome: 'unknown', order }
  }

  /** Stale balances must not keep the customer from reading that the money is gone. */
  #refresh(order: Order): void {
    guard('Refresh after an order', () => (this.rules.refresh ? this.rules.refresh(order) : outdateBalances('order')))
  }
}
