import { productCode, say } from '#core'
import { noFixedDeposit } from '../../shared/admission/refusals'
import { Picker, Questions, showAwaited, Stages } from '../../shared/controls/kit'
import { chooseDeposit, chosenDeposit, depositKey } from '../../shared/deposits/chosen'
import { depositMenu, toDeposits } from '../../shared/deposits/exits'
import { gateRefusal } from '../../shared/deposits/gate'
import { askMismatch } from '../../shared/deposits/product-match'
import { PendingOrder, tell, tellRefusal } from '../../shared/orders/kit'
import { type DepositChoice, depositChoice, displayRowOf, keyOf, stopOf } from '../../shared/deposits/held'
import { describe, MaturityForm } from './form'
import { askTerms, type Hindrance } from './look-up'
import { maturityRules } from './rules'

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
  readonly #matches = new Questions(choices)
  readonly #pending = new PendingOrder(maturityRules)
  readonly #stages = new Stages(steps, 'depositSteps')
  #step: keyof typeof steps = 'details'

  async open(): Promise<void> {
    const offered = gCustomerContext.TD.map(depositChoice)
    const first = offered.find(({ deposit }) => keyOf(deposit) === depositKey(chosenDeposit())) ?? offered[0]
    if (!first) return tell(noFixedDeposit).then(() => this.cancel())
    this.deposits.show(offered)
    this.deposits.choose(first)
    await this.read()
  }

  /** Asks what holds for the chosen deposit; until the answer nothing can be chosen. */
  async read(): Promise<void> {
    const { deposit } = this.deposits.chosen!
    chooseDeposit(displayRowOf(deposit))
    this.form.empty()
    this.#matches.withdraw()
    showAwaited(choices, 'waiting')
    const refusal = gateRefusal(keyOf(deposit))
    if (refusal !== undefined) return say('BA-COM-ERROR', refusal).then(() => this.close())
    const terms = await this.#terms.ask(() => askTerms(deposit))
    if (!terms) return
    showAwaited(choices, 'notice' in terms ? 'failed' : 'ready')
    if ('notice' in terms) return this.#stop(terms)
    morvane.app.storeContent('isTransactionCompleted', true)
    this.form.offer(terms)
  }

  async chooseAccount(row: Element): Promise<void> {
    const { acctId } = this.form.accounts.take(row)
    const product = productCode(this.deposits.chosen!.deposit)
    const stop = stopOf(await this.#matches.ask(() => askMismatch('maturity', product, acctId)))
    if (stop) await this.#stop(stop)
  }

  async goOn(): Promise<void> {
    const { entry } = this.form
    if (!entry || this.#step !== 'details') return
    await this.#pending.prepare({ ...entry, deposit: this.deposits.chosen!.deposit }, (change) => {
      describe(change)
      this.#show('confirmation')
    })
  }

  async confirm(): Promise<void> {
    const ending = await this.#pending.confirm(() => this.#terms.isOnShow)
    if (!ending) return
    if (ending.outcome === 'refused' && ending.leave) return this.close()
    if (!('order' in ending)) return
    describe(ending.order)
    this.#show(ending.outcome === 'unknown' ? 'unknown' : 'done')
  }

  back(): void {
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
    if (!lmobile || !this.deposits.chosen) return this.cancel()
    this.#pending.drop()
    if (this.#terms.isOnShow) morvane.util.launchScreen(depositMenu())
  }

  async #stop({ notice, leave, isFailure }: Hindrance): Promise<void> {
    await (isFailure ? tellRefusal : tell)(notice)
    if (leave) this.close()
  }

  #show(step: keyof typeof steps): void {
    this.#step = step
    this.#stages.show(step)
  }
}
