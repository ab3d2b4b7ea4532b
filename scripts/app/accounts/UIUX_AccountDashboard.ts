/*
 * Connects the calls of the dashboard's markup with the AccountDashboard that does the work.
 * Loading the screen creates that object, and the handlers share it, so the load has to come
 * before any of them that reads it. A handler typically turns the clicked element into a row, or
 * the kind of account into a panel, and passes that on to the dashboard, the deposit panel or the
 * loan panel. Other screens are opened through the app's launcher.
 */
import './contract'
import { closePanel, screenOps } from '#morvane'
import { emptyTransactions, openSchedule, ownLanding, renewBalances, rowOf, scheduleAnswered } from '#core'
import { backKey } from '../shared/controls/back-key'
import { view } from './cards'
import { AccountDashboard, panelOf } from './dashboard'
import { askForAdvice, changeMaturity, closeDeposit, redeem } from './deposit-panel'
import { openLoan } from './loan-panel'

/**
 * Unset until the load handler has run, and replaced by a new object on each load, so a reference
 * kept from an earlier load would be stale.
 */
let dashboard: AccountDashboard
const leave = (): void => morvane.app.common_launchscreen(ownLanding())

/** A screen of the bank's in the landing's place; the loader holds the overlay until it has arrived. */
const launch = (module: string, screen: ScreenId): void => void morvane.app.customScreenLaunch(module, 'Front', screen)
/**
 * The flag is set before the launch, so it is already there when the loan screen starts.
 */
const launchForLoan = (screen: ScreenId): void => {
  fromLoan = true
  launch('Loan', screen)
}
/**
 * Anything but 'SA' falls to the current accounts: 'SA' gives SA, while 'CA' or 'LOAN' gives CA.
 * Handlers that must ignore other kinds use panelOf and test its result instead.
 */
const panelFor = (kind: string): AccountDashboard['statements']['SA'] =>
  dashboard.statements[kind === 'SA' ? 'SA' : 'CA']

const app = screenOps(
  {
    load_UIUX_AccountDashboard: () => {
      dashboard = new AccountDashboard()
      dashboard.load()
    },
    UIUX_AccountDashboard_Shown: () => dashboard.settle(),
    leaveAccounts: leave,
    renewBalances: () => void renewBalances(dashboard.money),
    assetLoansKept: () => dashboard.countLoans(),

    SAsearchfn: () => dashboard.search('savings'),
    CAsearchfn: () => dashboard.search('current'),
    DAsearchfn: () => dashboard.search('deposits'),
    Loansearchfn: () => dashboard.search('loans'),
    // Setting the value from code fires no input event, so this alone does not run a search again.
    clearDashboardSearch: (box: HTMLInputElement) => {
      box.value = ''
      box.classList.remove('focus')
    },

    // The panel is stored before the launch, so the statement screen can find it. A kind without a
    // panel is stored as an empty string.
    fnBankStatement: (kind) => {
      morvane.app.storeContent('DASHBOARDMENUCALLED', panelOf(kind) ?? '')
      launch('', 'UIUX_BankStatement')
    },
    // Goes through the app's object, with the kind that the dashboard holds at that moment; if the
    // operation is not there, nothing happens.
    openStatement: () => morvane.app.fnBankStatement?.(dashboard.kind),
    closeBankStatment: () => void morvane.app.customScreenLaunch('', 'Back', 'UIUX_AccountDashboard'),
    clickDepositSummary: () => launch('Deposit', 'UIUX_DepositSummary'),
    clickRDepositSummary: () => launch('Deposit', 'UIUX_RDepositSummary'),
    clickTDSenquiry: () => {
      fromDeposit = true
      launch('TDS', 'UIUX_TDSEnquiry')
    },
    clickDepositStatement: () => {},

    // A kind without a panel is left alone. Opening the statement and renewing the balances are
    // both started without waiting for either to finish.
    onClickOfRecTransAccSA: (button: Element, kind: string) => {
      const panel = panelOf(kind)
      if (!panel) return
      void dashboard.statements[panel].open(rowOf(button))
      void renewBalances(dashboard.money)
    },
    fngetDigiAccounts: (accountNumber: string, kind: string) => void panelFor(kind).fetch(accountNumber),
    recenttranDummyDataLoad: (kind: string, list: readonly unknown[]) => {
      const panel = panelOf(kind)
      // The count is one more than the list's length: a list of 3 asks emptyTransactions for 4. SA
      // fills `account`, the other panel `accountCA`.
      if (panel) view.data()[panel === 'SA' ? 'account' : 'accountCA'] = emptyTransactions(list.length + 1)
    },
    savingsShowmoreacc: (kind: string) => panelFor(kind).showAll(true),
    savingsShowlessacc: (kind: string) => panelFor(kind).showAll(false),
    // A tab without a statement panel is ignored, except for 'LOAN', whose panel is closed by its
    // id.
    onClickOfRecTransAccClose: (_element: Element, tab: string) => {
      const panel = panelOf(tab)
      if (panel) dashboard.statements[panel].close()
      else if (tab === 'LOAN') closePanel('loanmod_main_div')
    },

    manageDepo: (card: Element) => dashboard.openDeposit(rowOf(card)),
    manageDepoClose: closeDeposit,
    redeem,
    updateMaturityInst: changeMaturity,
    fnAddDeposit: () => morvane.app.panValidation(),
    downloadFDAdvice: askForAdvice,
    FDAdviceRes: askForAdvice,

    manageLoan: (card: Element) => void openLoan(rowOf(card)),
    clickLoanInfo: () => launchForLoan('UIUX_AssetLoanInfoPage'),
    clickPayoutamt: () => launchForLoan('UIUX_AssetPayOutstandAmt'),

    // If no account is found for the row, openSchedule receives undefined as the product number.
    downloadSOC: (button: Element, kind: string) => openSchedule(dashboard.accountOf(kind, rowOf(button))?.prodNum),
    callbackforprodtype: scheduleAnswered,
  },
  { window: { backPressed: backKey(leave) } },
)
/**
 * Derived from the object itself, so code typed with it follows when an operation is renamed or
 * removed.
 */
export type AccountDashboardPage = typeof app
