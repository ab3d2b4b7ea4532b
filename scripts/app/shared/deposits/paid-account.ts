import { productCode, type AccountRecord } from '#core'
import { Questions } from '../controls/kit'
import { markProblems } from '../orders/notice'
import { askMismatch, type Occasion } from './product-match'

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

  /** The bank is asked once for each pair. */
  async suits(deposit: AccountRecord, account: string): Promise<boolean> {
    const pair = `${productCode(deposit)} ${account}`
    if (pair === this.#accepted) return true
    const answer = await this.#questions.ask(async () => ({
      mismatch: await askMismatch(this.occasion, productCode(deposit), account),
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
