import { subMonths } from 'date-fns'
import { type AccountRecord, bankTime, payingAccounts } from '#core'
import { type Days, Period, Picker, Questions } from '../shared/controls/kit'
import { leaveWithoutAccounts } from '../shared/transfers/kit'
import { backToHub } from './exits'

export interface Account {
  /** What the list shows. */
  readonly acctId: string
  readonly note: string
  readonly number: string
}
export interface Search extends Days {
  readonly account: Account
}

/** An account and a period of the last three months: what both searches ask. */
export class SearchForm {
  readonly account = new Picker<Account>('TH_AccNo')
  readonly period: Period
  readonly accounts: readonly Account[]
  readonly questions = new Questions('FilterModalMainRow_main_div')

  constructor(lineOf: (account: AccountRecord) => Omit<Account, 'number'>, search: () => void) {
    const today = bankTime()
    this.period = new Period('TH_period', { today, earliest: subMonths(today, 3) }, search)
    this.accounts = payingAccounts().map((account) => ({ ...lineOf(account), number: account.acctId }))
    this.account.show(this.accounts)
    this.account.choose(this.accounts[0])
    if (!this.accounts.length) void leaveWithoutAccounts(backToHub)
  }

  /** What is asked; else the fields say what is wrong with them. */
  check(): Search | undefined {
    const days = this.period.check()
    const account = this.account.check()
    return !account || 'kind' in days ? undefined : { account, ...days }
  }
}
