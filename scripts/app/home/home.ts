import {
  type AccountRow,
  fetchLoans,
  isFetchingInBackground,
  quietly,
  replaceContent,
  say,
  setShown,
  sortByDefaultAccount,
  storedLoans,
  whileBusy,
} from '#core'
import { AccountCards } from './money/account-cards'
import { CardWidget } from './debit-cards/card-widget'
import { DepositCards, LoanCards } from './money/deposits-and-loans'
import { firstTab } from './first-tab'
import { families, type FamilyName, tabId, type TabName, tabs, widgets } from './places'
import { RecentTransactions } from './money/transactions'

const familyNames = Object.keys(families) as FamilyName[]
const isFamily = (tab: TabName): tab is FamilyName => tab in families
const moneyKeys = ['SavingsAccountSort', 'CurrentAccountSort', 'DepositsAccount'] as const
const tabItem = (tab: TabName): HTMLElement | null => document.getElementById(tabId(tab))

interface Family {
  readonly cards: AccountCards
  readonly transactions: RecentTransactions
  readonly widget: CardWidget
}

/** The home from its load until it is left: what is in view decides what stands below it. */
export class Home {
  #tab: TabName = 'savings'
  /** The family whose accounts were in view last; the web's debit cards go by it. */
  #family: FamilyName = 'savings'
  readonly #families: Readonly<Record<FamilyName, Family>>
  readonly #deposits = new DepositCards()
  readonly #loans = new LoanCards()
  #painted = ''

  /** `moved` is called when another account comes into view. */
  constructor(private readonly moved: () => void) {
    const onWeb = lmobile ? undefined : new CardWidget(widgets.web, () => this.#inView(this.#family))
    const family = (name: FamilyName): Family => ({
      cards: new AccountCards(families[name], () => this.#moved(name)),
      transactions: new RecentTransactions(families[name].transactions),
      widget: onWeb ?? new CardWidget(widgets[name], () => this.#inView(name)),
    })
    this.#families = { savings: family('savings'), current: family('current') }
    for (const tab of tabs) tabItem(tab)?.addEventListener('click', () => this.#opened(tab))
  }

  get family(): Family {
    return this.#families[this.#family]
  }
  of = (name: FamilyName): Family => this.#families[name]
  deposit = this.#deposits.deposit

  /** Puts everything on the page as the accounts, cards and loans are now. */
  paint(): void {
    for (const name of familyNames) this.#families[name].transactions.close()
    this.paintMoney()
    this.paintLoans()
    this.paintCards()
  }

  /**
   * What the customer holds now. What is open stays open, each card where it is, and where nothing is new all stays
   * under their finger.
   */
  paintMoney(): void {
    sortByDefaultAccount()
    const money = moneyKeys.map(morvane.app.retrieveContent).join()
    if (money === this.#painted) return
    this.#painted = money
    for (const name of familyNames) {
      const { cards } = this.#families[name]
      cards.paint(sortedRows(name))
      offer(name, cards.accounts.length > 0)
    }
    savAccOne = this.#families.savings.cards.isAlone
    CurAccOne = this.#families.current.cards.isAlone
    this.#deposits.paint()
  }

  paintCards = (): void =>
    new Set(familyNames.map((name) => this.#families[name].widget)).forEach((widget) => widget.paint())

  /** Only the bank's word that there are none takes the tab away. */
  paintLoans = (): void => {
    const loans = storedLoans()
    if (loans) this.#loans.paint()
    offer('loans', loans?.length !== 0 || this.#tab === 'loans')
  }

  openFirstTab(): void {
    const { savings, current } = this.#families
    const holdings = {
      savings: savings.cards.accounts.length > 0,
      current: current.cards.accounts.length > 0,
      deposits: gCustomerContext.Deposits.length > 0,
      prefersCurrent: lmobile && morvane.app.retrieveContent('DEFAULTACCTYPE') === 'CA',
    }
    const first = firstTab(holdings, { deposits: fromDeposit, loans: fromLoan })
    fromDeposit = fromLoan = false
    offer(first, true)
    tabItem(first)?.click()
  }

  /** The statement opens with the first account until the customer chooses another one. */
  keepFirstAccount(): void {
    const account = familyNames.flatMap((name) => this.#families[name].cards.accounts)[0]
    if (account) keepForStatement(account)
  }

  /** On the phone the bank is asked each time, beside the loans that are known; the web goes by these. */
  openLoans = async (asksAnew: boolean): Promise<void> => {
    const fetched = (): Promise<boolean> => fetchLoans({ async: !lmobile })
    if (storedLoans()?.length) {
      this.#loans.paint()
      return asksAnew ? void quietly(fetched) : undefined
    }
    const isAnswered = await whileBusy(fetched)
    this.#loans.paint()
    if (!isAnswered) await say('BA_GENERIC_ERROR')
  }

  #inView(name: FamilyName): { account: string | undefined; family: string[] } {
    const { account, accounts } = this.#families[name].cards
    return { account: account?.accNum, family: accounts.map(({ accNum }) => accNum) }
  }

  #moved(name: FamilyName): void {
    if (lmobile) this.#families[name].transactions.close()
    else this.#showLatest(name)
    this.moved()
    this.#families[name].widget.paint()
  }

  /** The web has room for what happened last: it stands below the account, without a press. */
  #showLatest(name: FamilyName): void {
    const { transactions, cards } = this.#families[name]
    if (name === this.#tab) transactions.follow(cards.chosen)
  }

  #opened(tab: TabName): void {
    this.#tab = tab
    currentAccClick = tab === 'current'
    if (tab !== 'loans') this.paintLoans()
    if (isFamily(tab)) {
      this.#family = tab
      this.family.cards.comeIntoSight()
      this.family.widget.paint()
      if (!lmobile) this.#showLatest(tab)
    } else if (tab === 'deposits') this.#deposits.comeIntoSight()
    else void this.openLoans(lmobile)
  }
}

const offer = (tab: TabName, isOffered: boolean): void =>
  void tabItem(tab)?.classList.toggle('dispnonecustom', !isOffered)

const sortedRows = (name: FamilyName): AccountRow[] =>
  JSON.parse(
    morvane.app.retrieveContent(name === 'savings' ? 'SavingsAccountSort' : 'CurrentAccountSort') ?? '[]',
  ) as AccountRow[]

export const keepForStatement = (account: AccountRow): void =>
  replaceContent('AccountStmntscreen', JSON.stringify(account))

export function showWaiting(isWaiting: boolean): void {
  document.getElementById('homeWaiting')?.classList.toggle('stopped', !isFetchingInBackground())
  setShown('homeWaiting', isWaiting)
  setShown('homeMoney', !isWaiting)
}

declare global {
  /** The current accounts are in view. */
  var currentAccClick: boolean
  /** A single account stands without totals. */
  var savAccOne: boolean, CurAccOne: boolean, ldepSingle: boolean
}
