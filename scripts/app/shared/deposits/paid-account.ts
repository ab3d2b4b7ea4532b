import { productCode, type AccountRecord, whileBusy } from '#core'
import { showFieldError } from '#morvane'
import { Questions } from '../controls/kit'
import { markProblems } from '../orders/notice'
import { askMismatchBeside, type Occasion } from './product-match'

/** Whether a deposit can be paid out to the account that has been chosen. A no stands at the account's field. */
export class PaidAccount {
  readonly #questions: Questions
  #pair = ''
  /** What the bank says of that pair. */
  #verdict = Promise.resolve(true)

  constructor(
    private readonly occasion: Occasion,
    private readonly field: string,
  ) {
    this.#questions = new Questions(field)
  }

  /**
   * Has been chosen: the customer goes on with the form, and whoever leaves it awaits `suits`. What the bank is being
   * asked, or has accepted, is not asked again.
   */
  look(deposit: AccountRecord, account: string): Promise<boolean> {
    const pair = `${productCode(deposit)} ${account}`
    if (pair !== this.#pair) {
      this.#pair = pair
      this.#verdict = this.#accepts(deposit, account)
    }
    return this.#verdict
  }

  suits(deposit: AccountRecord, account: string): Promise<boolean> {
    return whileBusy(() => this.look(deposit, account))
  }

  async #accepts(deposit: AccountRecord, account: string): Promise<boolean> {
    const answer = await this.#questions.askBeside(async () => ({
      mismatch: await askMismatchBeside(this.occasion, productCode(deposit), account),
    }))
    if (!answer?.mismatch) return answer !== undefined
    this.#pair = ''
    await markProblems([{ ...answer.mismatch, fields: [this.field] }])
    return false
  }

  /** Another deposit has been chosen: what was said of the one before goes with it. */
  withdraw(): void {
    showFieldError(this.field, '')
    this.#pair = ''
    this.#questions.withdraw()
  }
}
