import { bankTime, recentDays } from '#core'
import { Period } from '../shared/controls/kit'
import type { Span } from './search'

/** Tells the forms apart in their ids: the phone's has none, the web's period and search tabs have one each. */
export type Suffix = '' | 'two' | 'three'

/** The two days of a form. Statements reach back to the first day of last year. */
export class Dates {
  readonly #period: Period
  readonly #fields: readonly HTMLInputElement[]
  readonly #earliest = new Date(bankTime().getFullYear() - 1, 0, 1)

  constructor(suffix: Suffix) {
    this.#period = new Period(`period${suffix}`, { today: bankTime(), earliest: this.#earliest })
    this.#fields = ['startdate', 'enddate'].map((name) => document.getElementById(name + suffix) as HTMLInputElement)
  }

  /** The days with their account; else the fields say what is missing. */
  spanOf(account = ''): Span | undefined {
    const days = this.#period.check()
    if ('kind' in days || !account) return undefined
    const [from = '', to = ''] = this.#fields.map(({ value }) => value)
    return { account, from, to }
  }

  /** The days on which a recent order would stand. */
  setRecent(): void {
    this.#period.set(recentDays())
  }

  clear(): void {
    this.#period.set(undefined)
  }
}
