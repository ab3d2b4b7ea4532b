import { bankTime, daysAhead, messageText, readTypedDay, say } from '#core'
import { Period } from '../shared/controls/kit'
import { tellMissing } from './failure'
import type { Span } from './search'

/** Tells the forms apart in their ids: the phone's has none, the web's period and search tabs have one each. */
export type Suffix = '' | 'two' | 'three'

/** Whether the field holds a day that has begun. */
function keepsDay(field: HTMLInputElement): boolean {
  const ahead = daysAhead(field.value)
  if (ahead !== undefined && ahead <= 0) return true
  if (field.value.includes('-')) void say(ahead === undefined ? 'MRV_INVALID_DATE' : 'MRV_FUTUTE_DATE')
  return false
}

/** The two days of a form. Statements reach back to the first day of last year. */
export class Dates {
  readonly #period: Period
  readonly #fields: readonly HTMLInputElement[]
  readonly #earliest = new Date(bankTime().getFullYear() - 1, 0, 1)

  constructor(suffix: Suffix) {
    this.#period = new Period(`period${suffix}`, { today: bankTime(), earliest: this.#earliest })
    this.#fields = ['startdate', 'enddate'].map((name) => document.getElementById(name + suffix) as HTMLInputElement)
  }

  /** After a change: each day by itself, then the two together. Answers nothing while one is missing. */
  check(): boolean | undefined {
    const [from, to] = this.#fields.map((field) => (keepsDay(field) ? readTypedDay(field.value) : undefined))
    if (!from || !to) return undefined
    if (from < this.#earliest || to < this.#earliest) void say('MRV_DATE_YEAR_VAL')
    else if (to < from) void say('BA_COM_ERROR', messageText(lmobile ? 'POPMSG_ID_310' : 'POPMSG_ID_311'))
    else return true
    return false
  }

  /** The days with their account; else the customer is told what is missing. */
  spanOf(account = ''): Span | undefined {
    const isPeriod = this.check()
    const [from = '', to = ''] = this.#fields.map(({ value }) => value)
    if (isPeriod === false || (from && to && !isPeriod)) return undefined
    if (morvane.app.performValidation(this.#fields.map(({ id }) => id)) && account) return { account, from, to }
    void tellMissing().then(() => this.#fields.find(({ value }) => !value)?.focus())
    return undefined
  }

  /** The days on which a recent order would stand. */
  setRecent(): void {
    this.#period.set('week')
  }

  clear(): void {
    this.#period.set(undefined)
  }
}
