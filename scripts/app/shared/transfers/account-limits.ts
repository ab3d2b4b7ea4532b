import { quietly } from '#core'
import type { Limits, Mode } from '../limits/contract'
import { askLimits } from '../limits/records'

/** The limits of the accounts that can pay, the customer's own among them. Nobody waits before they are used. */
export class AccountLimits {
  readonly #asked = new Map<string, ReturnType<typeof askLimits>>()

  /** Nothing where the bank does not say: then it alone holds to them. */
  async of(account: string, mode: Mode): Promise<Limits | undefined> {
    const asked = this.#asked.get(account) ?? quietly(() => askLimits(account))
    this.#asked.set(account, asked)
    const modes = await asked
    if (!('reason' in modes)) return modes.find((one) => one.mode === mode)?.own
    this.#asked.delete(account)
    return undefined
  }

  /** They may have been changed since: whoever wants to know asks anew. */
  forget(): void {
    this.#asked.clear()
  }
}
