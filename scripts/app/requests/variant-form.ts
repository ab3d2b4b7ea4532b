/*
 * Keeps the picker of future products in step with the chosen account. `follow` remembers the
 * account, shows its present product and asks the bank for the others; `entry` then joins both
 * into what the rules check.
 */
import { type AccountRecord, askList, productCode, refuse, setShown, setText } from '#core'
import { Picker, Questions } from '../shared/controls/kit'
import type { VariantEntry } from './variant-rules'

interface Product {
  readonly prod: string
  /** The address of its schedule of charges. */
  readonly charges: string
}

/** The product that the chosen account has, and those that it can have. */
export class VariantForm {
  readonly products = new Picker<Product>('futureProductDetails')
  readonly #questions = new Questions('futureProductDetails')
  #account: AccountRecord | undefined

  /**
   * Put together at each reading, so it reflects the latest choice. Either part is empty until
   * there is an account or a product.
   */
  get entry(): VariantEntry {
    return { current: this.#account?.prdNm ?? '', future: this.products.chosen?.prod ?? '' }
  }

  async follow(account: AccountRecord | undefined): Promise<void> {
    this.#account = account
    // Stands before the return for no account, so that clearing the account withdraws an earlier
    // question as well.
    this.#questions.withdraw()
    setText('CurProduct', account?.prdNm ?? '')
    setShown('currentProduct', account !== undefined)
    if (!account) return this.products.show([])
    this.products.wait()
    const answer = await this.#questions.askBeside(() => askList('futureProduct', [productCode(account)]))
    // Without an answer the picker is left untouched; only an answer other than success marks it
    // as failed.
    if (!answer) return
    if (answer.status !== 'success') return this.products.fail()
    this.products.show(
      answer.rows.map(({ PROD_CODE, PROD_NAME, TEMP4 = '' }) => ({
        prod: `${PROD_CODE}-${PROD_NAME}`,
        charges: TEMP4,
      })),
    )
  }

  /**
   * Repeats the question for the remembered account. With none it merely shows an empty list.
   */
  askAgain(): void {
    void this.follow(this.#account)
  }

  openProducts(): void {
    if (this.#account) this.products.open()
    else void refuse('POPMSG_ID_259')
  }

  openCharges(): void {
    const { chosen } = this.products
    if (chosen) morvane.app.openSOC(chosen.charges)
    else void refuse('ERR_SelfutureProduct')
  }
}
