/*
 * Runs the web's statement screen, whose tabs hold two forms that list transactions and a list of
 * monthly documents. Each form has its own account picker, dates and results under the same key,
 * and form three adds a filter. A request takes its span from #spanOf, which checks the fields,
 * and run then shows the waiting list and lets find fill it. Turning to a tab clears what both
 * forms and the monthly list hold.
 */
import {
  accountDashboard,
  type AccountRecord,
  leadToList,
  orderInDoubt,
  productCode,
  type SentOrder,
  setShown,
} from '#core'
import { withNotes } from '../shared/accounts/own'
import { Picker } from '../shared/controls/kit'
import type { FileType } from '../shared/statements/file-type'
import { Dates } from './dates'
import type { Downloads } from './downloads'
import { FilterFields } from './filter-fields'
import { MonthlyStatements } from './monthly'
import { Results } from './results'
import type { Search } from './search'

/** The period tab and the search tab, by the suffix of their ids. */
export type Form = 'two' | 'three'

/**
 * The tabs must be in the page before a WebStatement is made, as its constructor adds a listener
 * to each.
 */
const tab = (at: number): HTMLElement => document.getElementById(`gridcolStmntTab__tab__ul__${at}`)!

/** One visit to the web's statement: a period and a search of an account, and the store's documents of the customer. */
export class WebStatement {
  readonly accounts = {
    two: new Picker<AccountRecord>('accidtwo'),
    three: new Picker<AccountRecord>('accidthree'),
  }
  readonly dates = { two: new Dates('two'), three: new Dates('three') }
  readonly results = {
    two: new Results('periodList', 'BankStmntRowtwo_main_div'),
    three: new Results('searchList', 'BankStmntRowthree_main_div'),
  }
  readonly filter = new FilterFields()
  readonly monthly = new MonthlyStatements()
  readonly #choices: readonly AccountRecord[]

  constructor(
    accounts: readonly AccountRecord[],
    private readonly downloads: Downloads,
    wanted = orderInDoubt('UIUX_BankStatement')?.account,
  ) {
    const choices = (this.#choices = withNotes(accounts))
    for (const picker of Object.values(this.accounts)) {
      picker.show(choices)
      // Without an order in doubt, or if its account is not among the choices, the first account
      // is picked.
      picker.choose(choices.find(({ acctId }) => acctId === wanted) ?? choices[0])
    }
    for (const at of [0, 1, 2]) tab(at).addEventListener('click', () => this.#turnTo(at))
    document.body.classList.add('pri')
    morvane.app.storeContent('isTransactionCompleted', true)
  }

  get account(): string | undefined {
    return this.accounts.two.chosen?.acctId
  }
  get product(): string | undefined {
    const { chosen } = this.accounts.two
    return chosen && productCode(chosen)
  }

  /** Lists what has gone out of the account that paid for this order, or of the first where nobody knows which. */
  seek({ account }: SentOrder): void {
    const { two } = this.accounts
    // An order without an account leaves the picker as it is; the constructor has already made a
    // choice there.
    if (account) two.choose(this.#choices.find(({ acctId }) => acctId === account))
    this.dates.two.setRecent()
    this.view('two')
  }

  takeAccount(form: Form, row: Element): void {
    const before = this.accounts[form].chosen
    // Compares the records themselves: taking the same account again keeps its results, while
    // another account clears them, so transactions do not stay under an account they do not belong
    // to.
    if (this.accounts[form].take(row) !== before) this.results[form].clear()
  }

  view(form: Form): void {
    const span = this.#spanOf(form)
    if (span) void this.run(form === 'three' ? { ...span, filter: this.filter.typed } : span)
  }

  download(form: Form, fileType: FileType): void {
    const span = this.#spanOf(form)
    if (span) void this.downloads.start(form === 'three' ? { ...span, filter: this.filter.typed } : span, fileType)
  }

  async run(search: Search): Promise<void> {
    // Whether a filter is there, not what it holds, decides the list, so a search passed in from
    // elsewhere lands in the right form, too.
    const results = this.results[search.filter ? 'three' : 'two']
    // The heading is written before the bank answers, so the waiting list already stands under its
    // own period.
    results.head(search)
    results.entries.wait()
    setShown(results.area, true)
    const found = await results.find(search)
    // A failed search keeps its area and marks the list as failed. "none" takes the area away
    // again, and "dropped" changes nothing here.
    if (found === 'listed') leadToList(results.area)
    if (found === 'failed') results.entries.fail()
    if (found !== 'none') return
    results.clear()
    this.dates.two.clear()
  }

  periodicStmntNav(): void {
    tab(0).click()
  }

  leave(): void {
    gBackNavigation.screen = { subScreen: 'UIUX_AccountDashboard', fromModule: 'ProfileSettings' }
    morvane.app.customScreenLaunch('', 'Back', accountDashboard())
  }

  #spanOf(form: Form): Search | undefined {
    const span = this.dates[form].spanOf(this.accounts[form].check()?.acctId.trim())
    // Form two has no filter, so its span goes back unchecked by it. For form three a faulty
    // filter gives undefined, which stops view and download just as a missing span does.
    return form === 'two' || this.filter.check() ? span : undefined
  }

  #turnTo(at: number): void {
    // Clearing the results also withdraws their questions. The monthly list is cleared here as
    // well, so it must be asked for after this loop, not before.
    for (const part of [...Object.values(this.dates), ...Object.values(this.results), this.monthly]) part.clear()
    this.filter.reset()
    if (at === 2) void this.monthly.list()
  }
}
