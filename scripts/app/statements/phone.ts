/*
 * Drives the phone's statement screen, where a search panel opens over the account's main section
 * or over a list of results. A search takes its span from the date fields and its filter from the
 * filter fields, then goes through run, which swaps the main section for the results once
 * transactions are listed. In month mode the search goes to the monthly documents instead. Whether
 * a result is on show is read from the results object's shown search, and closing the panel,
 * downloading and sharing depend on it.
 */
import { isWeb, ownLanding, renewBalances, setShown, setText } from '#core'
import { closePanel, openPanel } from '#morvane'
import { availableRupees } from '../shared/money/rupees'
import { composeSms } from '../shared/sharing/kit'
import type { FileType } from '../shared/statements/file-type'
import { accountOnShow } from './accounts'
import { Dates } from './dates'
import type { Downloads } from './downloads'
import { FilterFields } from './filter-fields'
import type { Line } from './lines'
import { MonthlyStatements } from './monthly'
import { Recent } from './recent'
import { pause, Results } from './results'
import type { Search } from './search'
import { mail, shortText } from './share'

const searchPanel = 'bnkStmntRowMod_main_div'
const sharePanel = 'shareModal_main_div'
const mainSection = 'bnkStmntRow1_main_div'

/**
 * Keyed by the id of the radio button. rows is a class that several elements may carry, while
 * column is the id of one element, so changeMode looks them up in different ways.
 */
const modes = {
  durationChk: { rows: 'durationrows', column: 'secColumnDuration_sec_col_div' },
  monthbtnChk: { rows: 'monthsrows', column: 'secColumnMonthly_sec_col_div' },
}
const radio = (id: string): HTMLInputElement => document.getElementById(id) as HTMLInputElement

/** One visit to the phone's statement: one account, a panel to search it, and what was found in its place. */
export class PhoneStatement {
  /**
   * Must stay above recent, whose initializer reads it: class fields are set in the order in which
   * they are written.
   */
  readonly #account = accountOnShow()
  readonly dates = new Dates('')
  readonly filter = new FilterFields()
  readonly monthly = new MonthlyStatements()
  readonly recent = new Recent(this.#account?.accNum ?? '')
  readonly #results = new Results('recentRowtransactionListconstainer', 'bnkStmntRow2_main_div')
  /**
   * The line whose share button was pressed last, kept from share until shareBy learns the way to
   * send it.
   */
  #shared: Line | undefined
  /** The customer has come for an order, and has seen no search. */
  #isSought = false

  constructor(private readonly downloads: Downloads) {
    setShown(mainSection, this.#account !== undefined)
    setShown('noAccount', !this.#account)
    setShown('shareBySms', !isWeb())
    // A device saves a document in order to open it: there the two are one.
    setShown('saveMonth', isWeb())
    this.#paintAccount()
  }

  settle(): void {
    if (fromRecentTrxn && this.#account) void this.recent.open()
    // The global flag is used up here even without an account, so a later call does not unfold the
    // list by itself unless the flag is set again.
    fromRecentTrxn = false
    void renewBalances(this.money)
  }

  /**
   * paint is an arrow function, so this stays the statement when the function is handed on and
   * called by others.
   */
  readonly money = { remark: 'statementStale', paint: (): void => this.#paintAccount() }

  toggleRecent(): void {
    this.recent.toggle()
    void renewBalances(this.money)
  }

  get account(): string | undefined {
    return this.#account?.accNum
  }
  get product(): string | undefined {
    return this.#account?.prodNum
  }

  /** Lists what has gone out of the account that paid for this order. */
  seek(): void {
    this.dates.setRecent()
    this.search()
    // Comes after search, which resets the flag at its start; set before it, the flag would be
    // lost.
    this.#isSought = true
  }

  openSearch(): void {
    this.dates.clear()
    this.recent.close()
    openPanel(searchPanel)
  }

  refine(): void {
    openPanel(searchPanel)
  }

  /** Above a result the panel just goes; else the screen begins anew. */
  closeSearch(): void {
    closePanel(searchPanel)
    if (!this.#results.shown) morvane.app.common_launchscreen('UIUX_BankStatement')
  }

  changeMode(): void {
    // Goes through both modes, so the one just left is hidden in the same pass: with monthbtnChk
    // checked, durationrows gain dispnone and monthsrows lose it.
    for (const [id, { rows, column }] of Object.entries(modes)) {
      const { checked } = radio(id)
      for (const row of document.getElementsByClassName(rows)) row.classList.toggle('dispnone', !checked)
      for (const mark of ['active', 'checked']) document.getElementById(column)?.classList.toggle(mark, checked)
    }
    if (radio('monthbtnChk').checked) void this.monthly.list()
    else this.monthly.clear()
  }

  periodicStmntNav(): void {
    // A click, unlike setting checked, also fires events that listeners can hear.
    radio('durationChk').click()
  }

  search(): void {
    this.#isSought = false
    if (radio('monthbtnChk').checked) return void this.monthly.view()
    const span = this.dates.spanOf(this.#account?.accNum)
    // The filter is checked even when there is no span, as the check stands first; the search runs
    // only if both are in order.
    if (this.filter.check() && span) void this.run({ ...span, filter: this.filter.typed })
  }

  async run(search: Search): Promise<void> {
    // Any other outcome leaves the panel open over the unchanged screen, so the customer can
    // search again.
    if ((await this.#results.find(search)) !== 'listed') return
    await pause()
    setShown(mainSection, false)
    setShown(this.#results.area, true)
    closePanel(searchPanel)
    scrollTo(0, 0)
  }

  /** Back to the search that led there. */
  leaveResult(): void {
    if (this.#isSought) return this.leave()
    this.#results.clear()
    setShown(mainSection, true)
    openPanel(searchPanel)
  }

  downloadPeriod(fileType: FileType): void {
    // Takes the period from the fields as they stand now and sends no filter, unlike
    // downloadResult.
    const span = this.dates.spanOf(this.#account?.accNum)
    if (span) void this.downloads.start(span, fileType)
  }

  /** What is on show, whatever the panel's fields have become since. */
  downloadResult(fileType: FileType): void {
    if (this.#results.shown) void this.downloads.start(this.#results.shown, fileType)
  }

  share(button: Element): void {
    // The result on show, not the button, tells which of the two lists is asked for the line.
    const { entries } = this.#results.shown ? this.#results : this.recent
    this.#shared = entries.entryOf(button)
    morvane.app.storeContent('ShareTRanstype', this.#shared.description)
    morvane.app.storeContent('ShareRAMT', this.#shared.transactionAmount)
    openPanel(sharePanel)
  }

  shareBy(way: 'mail' | 'sms'): void {
    closePanel(sharePanel)
    const compose = way === 'mail' ? mail : composeSms
    if (this.#shared) compose(shortText(this.#shared))
  }

  get showsResult(): boolean {
    return this.#results.shown !== undefined
  }

  leave(): void {
    morvane.app.startLoader()
    morvane.util.launchScreen(ownLanding())
  }

  #paintAccount(): void {
    // Asks for the account afresh rather than using #account, so a repaint can show what has
    // changed since the visit began. Without an account the defaults make the texts start from
    // empty strings.
    const { accNum = '', AvailBal = '', Name = '' } = accountOnShow() ?? {}
    const texts = {
      id_accNum: accNum,
      accidtwo: accNum,
      id_availbal: availableRupees({ avlBal: AvailBal }),
      customerName: Name,
    }
    for (const [id, text] of Object.entries(texts)) setText(id, text)
  }
}
