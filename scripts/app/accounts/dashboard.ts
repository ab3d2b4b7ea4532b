import {
  type AccountRow,
  appDay,
  type DepositRow,
  fetchLoans,
  messageText,
  profileReady,
  refuse,
  renewBalances,
  say,
  setShown,
  storedDeposits,
  storedLoans,
  storedRows,
  takeContent,
  whileBusy,
} from '#core'
import { showFieldError } from '#morvane'
import { byId } from '../shared/controls/parts'
import { chosenDeposit, depositKey, numberOf } from '../shared/deposits/chosen'
import { cardTitle, holderName } from '../shared/accounts/own'
import { availableRupees } from '../shared/money/rupees'
import { Cards } from './cards'
import { openDeposit } from './deposit-panel'
import { type StatementKind, statementPanels, type TabName, tabs } from './places'
import { StatementPanel } from './statement-panel'

/** The first row of a stored list holds its totals. */
const accountsIn = (family: AccountRow['category']): AccountRow[] => (storedRows(family) ?? []).slice(1)
/** As their cards say it. */
const shownIn = (family: AccountRow['category']): object[] =>
  accountsIn(family).map((row) => ({
    ...row,
    Name: holderName(row.accNum),
    prodName: cardTitle(row),
    AvailBal: availableRupees({ avlBal: row.AvailBal }),
  }))
const isChosen = (row: DepositRow): boolean => depositKey(row) === depositKey(chosenDeposit())
const countDeposits = (): number => storedDeposits().filter(({ Accum }) => Accum).length
const names = Object.keys(tabs) as TabName[]

/** One visit to the account dashboard: its tabs with their cards, and the panels above them. */
export class AccountDashboard {
  readonly #cards = Object.fromEntries(names.map((name) => [name, new Cards(tabs[name])])) as Record<TabName, Cards>
  readonly statements = { SA: new StatementPanel('SA'), CA: new StatementPanel('CA') } satisfies Record<
    StatementKind,
    StatementPanel
  >
  #tab: TabName = 'savings'
  /** Whose cards are on the page: what is stored may be newer. */
  #deposits: readonly DepositRow[] = []

  load(): void {
    const { app } = morvane
    if (!gInterfaceHoldFunds) app.updateAccDetailsCASA()
    void profileReady()
    gBackNavigation.screen.subScreen = ''
    const { SavingsAccount, CurrentAccount, cust360resp } = gCustomerContext
    if (!SavingsAccount.length && !CurrentAccount.length && cust360resp.acctSumry?.length)
      setShown('linkRedeemDeposit', false)

    this.#paintAccounts()
    this.countLoans()
    for (const name of names) {
      document.getElementById(tabs[name].tab)?.addEventListener('click', () => this.#turnTo(name))
      document.getElementById(tabs[name].search)?.addEventListener('change', () => this.#searched(name))
    }
    this.#showBlock(tabs.savings.block)
    if (gCustomerContext.customer_type === 'SA&MFI') app.showSAMFIAccountDashboardTab?.()
  }

  /** The tab that the customer comes back to, or the first one with something in it. */
  settle(): void {
    const { customer_type: type, Deposits } = gCustomerContext
    const first =
      fromDeposit || (type === 'NSA' && Deposits.length) ? 'deposits' : fromLoan ? 'loans' : this.#firstWithAccounts()
    fromDeposit = false
    fromLoan = false
    if (first !== 'savings') document.getElementById(tabs[first].tab)?.click()
    if (takeContent('showsDeposit')) this.openDeposit(this.#deposits.findIndex(isChosen))
    if (!storedLoans()) void fetchLoans()
    void renewBalances(this.money)
  }

  readonly money = {
    remark: 'accountsStale',
    paint: (): void => {
      this.#paintAccounts()
      if (this.#tab === 'deposits') void this.#open.deposits()
      for (const panel of Object.values(this.statements)) panel.showBalance()
    },
  }

  #paintAccounts(): void {
    for (const key of ['SavingsAccount', 'CurrentAccount'] as const) morvane.app.updateAccBalDet(key)
    for (const name of ['savings', 'current'] as const) void this.#open[name]()
    this.#show('savings', accountsIn('SavingsAccount').length > 0)
    this.#show('current', accountsIn('CurrentAccount').length > 0)
    this.#countDeposits()
  }

  #firstWithAccounts(): TabName {
    if (accountsIn('SavingsAccount').length) return 'savings'
    if (accountsIn('CurrentAccount').length) return 'current'
    return countDeposits() ? 'deposits' : 'loans'
  }

  /** Loans come later than the accounts: their tab waits for them. */
  countLoans(): void {
    const loans = storedLoans() ?? []
    this.#show('loans', loans.length > 0)
    morvane.data.setElemValue(tabs.loans.count, String(loans.length))
  }
  #countDeposits(): void {
    morvane.data.setElemValue(tabs.deposits.count, String(countDeposits()))
  }

  /** While it is typed. */
  search(name: TabName): boolean {
    const box = this.#searchBox(name)
    const isByWord = name === 'deposits' || name === 'loans'
    box.classList.toggle('focus', box.value !== '')
    return this.#cards[name].find(isByWord ? box.value.split(' ')[0]! : box.value)
  }

  /** Only whole numbers are found: who has typed a part of one would wait for nothing. */
  #searched(name: TabName): void {
    const { id, value } = this.#searchBox(name)
    if (value.trim() && !this.search(name)) showFieldError(id, messageText('ACCOUNT_NOT_FOUND'))
  }

  #searchBox = (name: TabName): HTMLInputElement => byId(tabs[name].search)

  /** The kind of account whose statement the customer wants from here. */
  get kind(): StatementKind | '' {
    return this.#tab === 'savings' ? 'SA' : this.#tab === 'current' ? 'CA' : ''
  }
  accountOf(kind: string, row: number): AccountRow | undefined {
    return kind === 'SA' || kind === 'CA'
      ? accountsIn(kind === 'SA' ? 'SavingsAccount' : 'CurrentAccount')[row]
      : undefined
  }

  openDeposit(row: number): void {
    const deposit = this.#deposits[row]
    if (deposit?.Accum) openDeposit(deposit, row)
  }

  #turnTo(name: TabName): void {
    this.#tab = name
    this.#showBlock(tabs[name].block)
    void this.#open[name]()
  }
  #showBlock(shown: string): void {
    for (const { block } of Object.values(tabs)) setShown(block, block === shown)
  }
  #show(name: TabName, isShown: boolean): void {
    setShown(tabs[name].tab, isShown)
  }

  readonly #open: Record<TabName, () => void | Promise<void>> = {
    savings: () => this.#cards.savings.paint(shownIn('SavingsAccount')),
    current: () => this.#cards.current.paint(shownIn('CurrentAccount')),
    deposits: () => {
      const rows = (this.#deposits = storedDeposits())
      const total = rows[0]?.availbal ?? ''
      setShown('total_deposit_balance_row_ul', total !== '')
      morvane.data.setElemValue('total_dep_bal_0', total)
      // Its account's number finds a deposit, too.
      const named = rows.map((row) => ({
        ...row,
        account: row.Accum,
        Accum: numberOf(row),
        mtrtyDt: appDay(row.mtrtyDt),
      }))
      this.#cards.deposits.paint(named.length ? named : [{ Accum: '' }], true)
      setShown('noDeposits', rows.length < 2)
      setShown(`${tabs.deposits.search}_ctrl_grp_div`, rows.length > 1)
    },
    loans: async () => {
      const isKnown = storedLoans() !== undefined || (await whileBusy(fetchLoans))
      const loans = storedLoans() ?? []
      if (!document.getElementById(tabs.loans.tab)) return
      this.#cards.loans.paint(loans)
      setShown(`${tabs.loans.search}_ctrl_grp_div`, loans.length > 0)
      if (loans.length) return
      setShown(tabs.loans.block, false)
      if (isKnown) await refuse('MSG_NOLOAN')
      else await say('BA_GENERIC_ERROR')
    },
  }
}

export const panelOf = (kind: string): StatementKind | undefined =>
  kind in statementPanels ? (kind as StatementKind) : undefined
