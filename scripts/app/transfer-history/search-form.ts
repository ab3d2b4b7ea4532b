import { subMonths } from 'date-fns'
import { bankTime, payingAccounts } from '#core'
import { type Days, Period, type PeriodFault, Picker, Questions } from '../shared/controls/kit'
import { type Notice, tell } from '../shared/orders/kit'

export interface Account {
  /** What the list shows. */
  readonly acctId: string
  readonly number: string
}
export interface Search extends Days {
  readonly account: Account
}
/** What a screen says to a period that it cannot search. The field itself names the day that would do. */
export type PeriodNotices = Readonly<Record<'missing' | 'reversed' | 'other', Notice>>

/** An account and a period of the last three months: what both searches ask. */
export class SearchForm {
  readonly account = new Picker<Account>('TH_AccNo')
  readonly period: Period
  readonly accounts: readonly Account[]
  readonly questions = new Questions('FilterModalMainRow_main_div')

  constructor(
    labelOf: (number: string) => string,
    private readonly notices: PeriodNotices,
  ) {
    const today = bankTime()
    this.period = new Period('TH_period', { today, earliest: subMonths(today, 3) })
    this.accounts = payingAccounts().map(({ acctId }) => ({ acctId: labelOf(acctId), number: acctId }))
    this.account.show(this.accounts)
    this.account.choose(this.accounts[0])
  }

  /** What is asked; else the customer is told what is wrong with it. */
  check(): Search | undefined {
    const account = this.account.check()
    if (!account) return undefined
    const days = this.period.check()
    if (!('kind' in days)) return { account, ...days }
    void tell(this.#noticeOf(days))
    return undefined
  }

  #noticeOf({ kind }: PeriodFault): Notice {
    return kind === 'missing' || kind === 'reversed' ? this.notices[kind] : this.notices.other
  }
}
