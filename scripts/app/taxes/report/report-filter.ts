import { type AccountRecord, bankTime, literal, passesMandateGate, recentDays, setShown } from '#core'
import { writeDate } from '#morvane'
import { subMonths, subYears } from 'date-fns'
import { ownAccountsFirst, withNotes } from '../../shared/accounts/own'
import { gstReport } from '../../shared/admission/mandates'
import { type Days, Period, Picker } from '../../shared/controls/kit'
import { tellProblems } from '../../shared/orders/kit'
import type { Span } from '../../shared/statements/span'
import { missing, wrong } from '../problems'

export const mayReport = (account: string, toldIn = 'BA-COM-INFO'): Promise<boolean> =>
  passesMandateGate(gstReport, account, toldIn)

export type Way = 'days' | 'months'
/** How the web's tabs and the phone's panel differ in what they say, and whether a mandate counts before the fields. */
const sayings = {
  tabs: { gateFirst: true, days: 'BA-COM-ERROR', months: 'BA-COM-INFO' },
  panel: { gateFirst: false, days: 'BA-COM-INFO', months: 'BA-COM-ERROR' },
}

/** What the report is asked for: an account, and two days or the last months. */
export class ReportFilter {
  readonly accounts = new Picker<AccountRecord>('accidtwo')
  readonly periods = new Picker<{ readonly DPeriod: string; readonly val: string }>('accidthreedate')
  readonly #offered = withNotes(ownAccountsFirst())
  readonly #says = lmobile ? sayings.panel : sayings.tabs
  #way: Way = 'days'
  readonly #days = new Period('reportDays', { today: bankTime(), earliest: subYears(bankTime(), 2) })

  constructor() {
    this.accounts.show(this.#offered)
    this.accounts.choose(this.#offered[0])
    this.periods.show(['3', '6'].map((val) => ({ DPeriod: literal(`LIT_LAST_${val}_MONTHS`), val })))
  }

  /** An account that the customer may not see leaves the earlier choice as it is. */
  async pickAccount(row: Element): Promise<void> {
    if ((await mayReport(this.accounts.itemOf(row).acctId)) && row.isConnected) this.accounts.take(row)
  }

  /** The account that paid, and the days on which its payment would stand. */
  setRecent(account: string | undefined): void {
    this.accounts.choose(this.#offered.find(({ acctId }) => acctId === account))
    this.#days.set(recentDays())
  }

  /** Only the fields of the chosen way of asking are on show. */
  showWay(way: Way): void {
    this.#way = way
    setShown('section_row_16_sec_row_div', way === 'days')
    setShown('grid_row_11_main_div', way === 'months')
  }

  /** Nothing where something is missing or not allowed; the customer has been told. */
  async read(way = this.#way): Promise<Span | undefined> {
    const account = this.accounts.chosen?.acctId
    if (!account) return void tellProblems([missing(['acclisttwomainsec_ul'])])
    const { gateFirst, [way]: toldIn } = this.#says
    if (gateFirst && !(await mayReport(account, toldIn))) return undefined
    const days = way === 'days' ? this.#validateDateRangeFields() : this.#validatePeriodFields()
    if (!days || (!gateFirst && !(await mayReport(account, toldIn)))) return undefined
    return { account, from: writeDate(days.from, 'dd-M-yy'), to: writeDate(days.to, 'dd-M-yy') }
  }

  #validateDateRangeFields(): Days | undefined {
    const days = this.#days.check()
    return 'kind' in days ? undefined : days
  }

  #validatePeriodFields(): Days | undefined {
    const months = this.periods.chosen?.val
    if (!months) return void tellProblems([wrong('POPMSG_ID_269', 'acclistthreemainsecdate_ul')])
    return { from: subMonths(bankTime(), Number(months)), to: bankTime() }
  }
}
