/*
 * Leads one visit from choosing a deposit, through reading what holds for it and choosing anew, to
 * the confirmation and the outcome. The form keeps the choices, the pending order keeps the
 * prepared change between goOn and confirm, and the current step decides what going on and going
 * back mean. A read must have brought terms before goOn can do anything, since the form has no
 * entry until then.
 */
import { focusFirstRefused } from '#morvane'
import { noFixedDeposit } from '../../shared/admission/refusals'
import { Picker, Questions, showAwaited, showRefused, Stages } from '../../shared/controls/kit'
import { byId } from '../../shared/controls/parts'
import { chooseDeposit, chosenDeposit, depositKey } from '../../shared/deposits/chosen'
import { depositMenu, toDeposits } from '../../shared/deposits/exits'
import { gateRefusal } from '../../shared/deposits/gate'
import { PaidAccount } from '../../shared/deposits/paid-account'
import { PendingOrder, tell } from '../../shared/orders/kit'
import { type DepositChoice, depositChoice, displayRowOf, keyOf } from '../../shared/deposits/held'
import { describe, MaturityForm } from './form'
import { askTerms, type Terms } from './look-up'
import { type Change, fields, maturityRules } from './rules'

const steps = {
  details: { place: 'maturitydetails_main_div', mark: 0 },
  confirmation: { place: 'confirmation_main_div', mark: 1 },
  done: { place: 'successpage_main_div' },
  unknown: { place: 'maturityunknown_main_div' },
}
const choices = 'maturityChoices'

/** One visit: what becomes of a fixed deposit when it matures. */
export class MaturityFlow {
  readonly deposits = new Picker<DepositChoice>('UMI_DepositNo')
  readonly form = new MaturityForm()
  readonly #terms = new Questions(choices)
  readonly #paidTo = new PaidAccount('maturity', fields.account)
  /**
   * The rules get a closure over this flow, so that freezing an entry can put the question of
   * #suits to the same PaidAccount that the form's choices use.
   */
  readonly #pending = new PendingOrder(maturityRules((change) => this.#suits(change)))
  readonly #stages = new Stages(steps, 'depositSteps')
  #step: keyof typeof steps = 'details'

  async open(): Promise<void> {
    const offered = gCustomerContext.TD.map(depositChoice)
    // The deposit chosen on an earlier screen is preferred. If its key matches none of those
    // offered, the first is taken; with an empty list there is none, and the visit ends with a
    // notice.
    const first = offered.find(({ deposit }) => keyOf(deposit) === depositKey(chosenDeposit())) ?? offered[0]
    if (!first) return tell(noFixedDeposit).then(() => this.cancel())
    this.deposits.show(offered)
    this.deposits.choose(first)
    await this.read()
  }

  /** Asks what holds for the chosen deposit; until the answer nothing can be chosen. */
  async read(): Promise<void> {
    // A deposit must have been chosen by now: open and the page's list both see to that before
    // they call.
    const { deposit } = this.deposits.chosen!
    chooseDeposit(displayRowOf(deposit))
    // Emptied before the question goes out, so that the instruction of the deposit chosen before
    // cannot be applied to this one while the answer is awaited.
    this.form.empty()
    this.#letOn(false)
    this.#paidTo.withdraw()
    this.#terms.withdraw()
    // A refusal here ends the read before the bank is asked anything.
    const refusal = gateRefusal(keyOf(deposit))
    if (refusal !== undefined) return showRefused(choices, refusal)
    showAwaited(choices, 'waiting')
    const terms = await this.#terms.askBeside(() => askTerms(deposit))
    // Without any result the place is left as it is; a failed look-up and a refusal each have a
    // display of their own below.
    if (!terms) return
    if (terms === 'untold') showAwaited(choices, 'failed')
    else if ('reason' in terms) showRefused(choices, terms.reason)
    else this.#offer(terms)
  }

  #offer(terms: Terms): void {
    showAwaited(choices, 'ready')
    morvane.app.storeContent('isTransactionCompleted', true)
    this.form.offer(terms, this.deposits.chosen!.deposit)
    // Comes after the form is filled, so that the button works as soon as it can be pressed.
    this.#letOn(true)
  }

  /** Without choices there is nothing to go on with: their place says why. */
  #letOn(hasChoices: boolean): void {
    byId<HTMLButtonElement>('maturityContinue').disabled = !hasChoices
  }

  async chooseAccount(row: Element): Promise<void> {
    const { acctId } = this.form.accounts.take(row)
    await this.#paidTo.look(this.deposits.chosen!.deposit, acctId)
  }

  async goOn(): Promise<void> {
    const { entry } = this.form
    // A press before the terms are in, or a second one once the confirmation shows, does nothing.
    if (!entry || this.#step !== 'details') return
    // The callback gets the frozen change rather than the raw entry, and fills in its facts before
    // the confirmation appears.
    await this.#pending.prepare({ ...entry, deposit: this.deposits.chosen!.deposit }, (change) => {
      describe(change)
      this.#show('confirmation')
    })
  }

  async confirm(): Promise<void> {
    const ending = await this.#pending.confirm(() => this.#terms.isOnShow)
    if (!ending) return
    // An ending without an order leaves the customer on the confirmation.
    if (!('order' in ending)) return
    describe(ending.order)
    // An unknown outcome has a stage of its own, so that it is not presented as done.
    this.#show(ending.outcome === 'unknown' ? 'unknown' : 'done')
  }

  back(): void {
    // Only the confirmation has a step to go back to, and its prepared order is dropped on the
    // way. From the other steps, going back means leaving.
    if (this.#step !== 'confirmation') return this.close()
    this.#pending.drop()
    this.#show('details')
  }

  cancel(): void {
    this.#pending.drop()
    if (this.#terms.isOnShow) toDeposits('TDS')
  }

  /** The phone returns to the menu of the deposit. */
  close(): void {
    // On the web, or when no deposit was ever chosen, closing is the same as cancelling.
    if (!lmobile || !this.deposits.chosen) return this.cancel()
    this.#pending.drop()
    if (this.#terms.isOnShow) morvane.util.launchScreen(depositMenu())
  }

  /**
   * A change that names no account suits without a question. Otherwise the PaidAccount decides,
   * and after a refusal the focus moves to the refused field.
   */
  async #suits({ deposit, paidTo }: Change): Promise<boolean> {
    const isSuited = !paidTo || (await this.#paidTo.suits(deposit, paidTo))
    if (!isSuited) focusFirstRefused()
    return isSuited
  }

  #show(step: keyof typeof steps): void {
    this.#step = step
    this.#stages.show(step)
  }
}
