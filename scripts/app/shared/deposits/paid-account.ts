import { productCode, type AccountRecord } from '#core'
import { Questions } from '../controls/kit'
import { markProblems } from '../orders/notice'
import { askMismatchBeside, type Occasion } from './product-match'

/** Whether a deposit can be paid out to the account that has been chosen. A no stands at the account's field. */
export class PaidAccount {
  readonly #questions: Questions
  #accepted = ''

  constructor(
    private readonly occasion: Occasion,
    private readonly field: string,
  ) {
    this.#questions = new Questions(field)
  }

  /** Has been chosen: the customer goes on with the form, and whoever leaves it awaits `suits`. */
  async look(deposit: AccountRecord, account: string): Promise<void> {
    await this.#accepts(deposit, account, (question) => this.#questions.askBeside(question))
  }

  suits(deposit: AccountRecord, account: string): Promise<boolean> {
    return this.#accepts(deposit, account, (question) => this.#questions.ask(question))
  }

  /** What the bank has accepted is not asked again. */
  async #accepts(deposit: AccountRecord, account: string, ask: Questions['ask']): Promise<boolean> {
    const pair = `${productCode(deposit)} ${account}`
    if (pair === this.#accepted) return true
    const answer = await ask(async () => ({
      mismatch: await askMismatchBeside(this.occasion, productCode(deposit), account),
    }))
    if (!answer) return false
    if (answer.mismatch) await markProblems([{ ...answer.mismatch, fields: [this.field] }])
    else this.#accepted = pair
    return !answer.mismatch
  }

  /** Another deposit has been chosen. */
  withdraw(): void {
    this.#questions.withdraw()
  }
}
