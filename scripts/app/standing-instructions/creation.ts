/*
 * Leads a new standing instruction from the form to a summary, and from there to a receipt or an
 * unknown outcome. `submit` checks the entry and prepares a PendingOrder, whose order fills the
 * summary; `confirm` acts on that same PendingOrder, while `edit` drops it and returns to the
 * form. `#show` is where the step changes, and it keeps the order on view for `openList`.
 */
import { literal, receiptStamp } from '#core'
import { accountFacts } from '../shared/accounts/own'
import { showFacts, Terms } from '../shared/controls/kit'
import { inputOf, typedIn } from '../shared/controls/parts'
import { markProblems, missing, PendingOrder, tellProblems } from '../shared/orders/kit'
import { checkNew, type NewEntry, reversedDays, shownAmount, wholeRupees } from './checks'
import { leaveForMenu, openInstructions } from './exits'
import { frequencyPicker } from './pickers'
import { type NewInstruction, typeOf } from './requests'
import { creationRules } from './rules'
import { payeeField, Sides } from './sides'
import { offerComingDays, stagesAt, type StepName } from './steps'
import { frequencies, literalOf, newFields, type Term } from './vocabulary'

const stages = stagesAt({
  form: 'sinstruction_row_main_div',
  summary: 'verify_confirm_main_div',
  done: 'si_success_main_div',
  unknown: 'unknownrow_main_div',
})

/** A new instruction, from its form to its receipt. */
export class Creation {
  readonly sides = new Sides()
  /**
   * Code 0 leaves no frequency chosen, so the customer has to pick one.
   */
  readonly frequency = frequencyPicker('paymentmode', 0)
  readonly terms = new Terms(newFields.terms, 'standingInstructionTCData')
  readonly #page = document.getElementById('scr_UIUX_CreateSI_main')!
  #pending: PendingOrder<NewEntry, NewInstruction> | undefined
  #step: StepName = 'form'
  #shown: NewInstruction | undefined

  shown(): void {
    // The bank's form of a day comes with these parameters, which not every way into the app has fetched.
    morvane.app.getPreloginAppContext()
    offerComingDays(newFields.start)
    offerComingDays(newFields.end)
  }

  /**
   * Speaks up only when both days can be read and the last lies before the first. Empty or
   * unreadable days are left to `submit`.
   */
  async checkDays(): Promise<void> {
    const problem = reversedDays(typedIn(newFields.start), typedIn(newFields.end))
    if (problem) await markProblems([problem])
  }

  async submit(): Promise<void> {
    // Once the summary or the receipt stands, a further submit does nothing.
    if (this.#step !== 'form') return
    const entry = this.#entry
    // The sides cannot be checked as a pair without a payee, so its absence is told at once,
    // together with whatever `checkNew` finds in the rest.
    if (!this.sides.payee.chosen) return tellProblems([...missing([payeeField]), ...checkNew(entry)])
    const pair = await this.sides.check()
    if (!pair) return
    this.#pending = new PendingOrder(creationRules(typeOf(pair.payee)))
    await this.#pending.prepare({ ...pair, ...entry }, (order) => this.#show('summary', order))
  }

  /**
   * A frequency not yet chosen becomes 0, which `checkNew` counts as missing.
   */
  get #entry(): Omit<NewEntry, 'account' | 'payee'> {
    return {
      amount: wholeRupees(typedIn(newFields.amount)),
      frequency: this.frequency.chosen?.code ?? 0,
      start: typedIn(newFields.start),
      end: typedIn(newFields.end),
      priority: typedIn(newFields.priority),
      purpose: this.sides.purpose.chosen!.term,
      reason: typedIn(newFields.reason),
      hasAgreed: inputOf(newFields.terms).checked,
    }
  }

  /** From the receipt, or after an unknown outcome. */
  openList(): void {
    openInstructions(this.#shown && { account: this.#shown.account, type: typeOf(this.#shown.payee) })
  }

  edit(): void {
    this.#pending?.drop()
    this.#show('form')
  }

  /** The arrow of the title. */
  back(): void {
    if (this.#step === 'summary') this.edit()
    else leaveForMenu('CreateSI')
  }

  async confirm(): Promise<void> {
    const ending = await this.#pending?.confirm(() => this.#page.isConnected)
    if (!ending) return
    // An ending with an order leads to the receipt, or to the unknown stage if the outcome is not
    // known. One without an order shows the current step again.
    if ('order' in ending) this.#show(ending.outcome === 'unknown' ? 'unknown' : 'done', ending.order)
    else this.#show(this.#step)
  }

  #show(step: StepName, order?: NewInstruction): void {
    this.#step = step
    this.#shown = order
    if (order) showFacts(this.#page, factsOf(order))
    stages.show(step)
  }
}

function factsOf({ payee, frequency, purpose, reason, ...order }: NewInstruction): Record<string, string> {
  const { account, amount, start, end, priority } = order
  // For the purpose 'Others' the customer's own reason is shown. Below, the purpose stays blank
  // unless the payee's kind is 'other', and frequency 4 reads entry 3, as codes count from 1.
  const why = purpose === 'Others' ? reason : literal(literalOf(purpose as Term))
  return {
    ...accountFacts(account),
    amount: shownAmount(amount),
    start,
    end,
    priority,
    payee: payee.account,
    name: payee.name,
    ifsc: payee.ifsc,
    purpose: payee.kind === 'other' ? why : '',
    frequency: literal(literalOf(frequencies[frequency - 1]!)),
    time: receiptStamp(),
  }
}
