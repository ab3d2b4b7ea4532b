import { quietly, whileBusy } from '#core'
import { askProductType } from '../deposits/product-match'
import type { Notice } from '../orders/contract'
import { brokenResidence } from './checks'

/**
 * What the bank says of accounts, kept by account: an answer that comes late says nothing about the pair that the
 * customer has chosen meanwhile.
 */
export class ProductTypes {
  readonly #known = new Map<string, string>()
  readonly #asked = new Map<string, ReturnType<typeof askProductType>>()

  /** `how`: the flag with which this screen asks. */
  constructor(readonly how: { readonly async?: boolean } = {}) {}

  /** The page stays usable meanwhile. Whoever needs the type while it is on its way gets that answer. */
  async learn(account: string, productType?: string): Promise<void> {
    if (productType !== undefined) this.#known.set(account, productType)
    if (gOffline || this.#known.has(account)) return
    const asked =
      this.#asked.get(account) ?? quietly(() => askProductType(morvane.app.samebnkAcc2PrdFinder(account), this.how))
    this.#asked.set(account, asked)
    const type = await asked
    this.#asked.delete(account)
    if (type) this.#known.set(account, type)
  }

  /** Money for a non-resident external account must come from one. Undefined while a deciding type is missing. */
  breakResidence(from = '', to = ''): boolean | undefined {
    const [paying, paid] = [this.#known.get(from), this.#known.get(to)]
    if (paying === 'NRE' || (paid !== undefined && paid !== 'NRE')) return false
    return paying === undefined || paid === undefined ? undefined : true
  }

  /** Why the one account may not pay the other. A type that did not come is asked for again, and never guessed. */
  async refusal(from: string, to: string): Promise<Notice | undefined> {
    if (gOffline) return undefined
    for (const account of [to, from])
      if (this.breakResidence(from, to) === undefined) await whileBusy(() => this.learn(account))
    const breaks = this.breakResidence(from, to)
    if (breaks === undefined) return { code: 'FT-TYPE-UNKNOWN' }
    return breaks ? brokenResidence : undefined
  }
}
