/*
 * Runs the dashboard home from the first load to the painting of balances, cards and loans. load
 * builds the Home object if the accounts are in; otherwise it leaves a waiting call, and
 * balancesArrived or accountsArrived builds the home in place later. Once it is shown, its
 * balances are renewed, and the remaining tasks wait until the customer's hands are free. The
 * operations at the end pass clicks and arrivals on to the Home object, many through home?. so
 * that they do nothing before it exists.
 */
import { screenOps } from '#morvane'
import {
  cardLock,
  cardsAnswered,
  type CardsOutcome,
  dropWaitingCall,
  fetchCards,
  hasAccounts,
  onceAccountsAreIn,
  onceHandsAreFree,
  openSchedule,
  ownLanding,
  publish,
  releaseBusy,
  renewBalances,
  rowOf,
  say,
  signing,
  takeFromBackground,
  waitingCall,
  whileBusy,
} from '#core'
import { chooseDeposit } from '../shared/deposits/chosen'
import { toDeposit } from '../shared/deposits/exits'
import { cardEntryOps } from '../shared/cards/entry'
import { Home, keepForStatement, showWaiting } from './home'
import { goBack } from './back'
import { whenReady } from './phone-gate'
import { widgets } from './places'
import { shortcutOps } from './shortcuts'
import { offerVideoKyc, redirectNotify } from './video-kyc'

// Runs once, when the module is evaluated; load does not set these back.
Object.assign(globalThis, {
  currentAccClick: false,
  savAccOne: false,
  CurAccOne: false,
  ldepSingle: false,
  investmentFromDashboard: false,
  popUpURL: '',
})
/**
 * Unset until a load finds the accounts in, which is how the arrival functions tell whether the
 * home must still be built. It is not cleared when the customer leaves the screen.
 */
let home: Home | undefined

function load(): void {
  showWaiting(!gCustomerContextFlag)
  // They are on their way since the login: when they are in, the home shows them where it stands.
  if (!gCustomerContextFlag) return takeFromBackground(accountsCall)
  // What is listed below an account's balance must not be newer than the balance.
  home = new Home(() => void renewBalances(money))
  home.paint()
  home.keepFirstAccount()
}

const accountsCall = 'morvane.app.accountsArrived()'
const place = (): HTMLElement | null => document.getElementById('homeMoney')
/**
 * The home counts as on show while its homeMoney element is in the document.
 */
const isHere = (): boolean => place() !== null

/** The customer reads the balances while the login's last steps are still under way. */
function balancesArrived(): void {
  // Builds early only if no home exists, the waiting call is still the one that load left, the
  // screen is on show and there are accounts to paint.
  if (home || waitingCall() !== accountsCall || !isHere() || !hasAccounts(gCustomerContext)) return
  // Needs gCustomerContextFlag to be set already: without it load returns before making a Home,
  // and the next line has nothing to call.
  load()
  home!.openFirstTab()
}

/**
 * Ends the wait that load began. If balancesArrived has built the home meanwhile, only the rest is
 * asked for; loading again would replace the Home that the customer is already using.
 */
function accountsArrived(): void {
  morvane.app.loadCust360ObjAsyncTriggerFn()
  // Comes before the check of the place, so the waiting call goes even if the customer has left
  // the home.
  dropWaitingCall()
  const here = place()
  if (!here) return
  // Only the end of the fetch knows of microfinance: its customers have a home of their own.
  if (ownLanding() !== 'UIUX_DashboardLanding') return onceHandsAreFree(here, () => morvane.app.showHomeScreen?.())
  if (home) return askForTheRest()
  load()
  shown()
}

function shown(): void {
  // The screen can be shown before the accounts are in. Nothing happens then, and accountsArrived
  // calls this again after load.
  if (!home || !gCustomerContextFlag) return
  home.openFirstTab()
  void renewBalances(money)
  askForTheRest()
}
/**
 * Looks home up at each painting, so this one object serves whichever Home is current, and none at
 * all.
 */
const money = { remark: 'homeStale', paint: (): void => home?.paintMoney() }

function askForTheRest(): void {
  if (storedLoansAreUnknown()) morvane.app.asstCCCustomer360Details()
  // Callers must make sure that the home is on show, as the element is taken without a check.
  const here = place()!
  onceHandsAreFree(here, () => {
    morvane.app.processDemographic?.()
    void offerVideoKyc(here)
  })
}
/**
 * Only a missing entry counts as unknown: a stored empty list means that the loans were asked for,
 * and they are not fetched again.
 */
const storedLoansAreUnknown = (): boolean => morvane.app.retrieveContent('ASSET_LOAN_INFO') === undefined

/** The cards came for the home: it shows them, or offers to ask again. */
function cardsCame(outcome: CardsOutcome): void {
  home?.paintCards()
  if (outcome === 'failed') void say('BA_GENERIC_ERROR')
}

type Family = 'SA' | 'CA'
const familyOf = { SA: 'savings', CA: 'current' } as const

/** The statement of the card that the link stands on; without one, of the account that was chosen last. */
function openStatement(link?: HTMLElement, family?: Family): void {
  // Looked up at the click, while the row still matches the list; a later painting cannot change
  // which account is meant.
  const account = link && family && home?.of(familyOf[family]).cards.at(rowOf(link))
  // Keeping the account is part of opening: if whenReady does not run this, the earlier choice
  // stays.
  const open = (): void => {
    if (account) keepForStatement(account)
    if (lmobile) return morvane.app.common_launchscreen('UIUX_BankStatement')
    morvane.app.storeContent('DASHBOARDMENUCALLED', family ?? '')
    morvane.app.customScreenLaunch('', 'Front', 'UIUX_BankStatement')
  }
  whenReady('morvane.app.accountsNavScreenFun()', open, { microfinance: 'refused' })
}

function openDeposit(link: HTMLElement, menu: ScreenId): void {
  const row = rowOf(link)
  const deposit = home?.deposit(row)
  // Returns before anything is published, so a row without a deposit leaves POSITIONDEP as it was.
  if (!deposit) return
  publish({ POSITIONDEP: String(row) })
  // Without lmobile, toDeposit takes over and menu plays no part.
  if (!lmobile) return toDeposit(deposit)
  chooseDeposit(deposit)
  morvane.app.common_launchscreen(menu)
}

/**
 * Current needs a mark in the prefix, either the id of the current list or 'CA_' at any place; a
 * prefix with neither falls to savings.
 */
const widgetOf = (prefix: string): 'savings' | 'current' =>
  prefix.includes(widgets.current.list) || prefix.includes('CA_') ? 'current' : 'savings'
const toggleTransactions = (name: 'savings' | 'current'): void => {
  // Needs a built home. With no card chosen, toggle gets undefined as the account.
  const { transactions, cards } = home!.of(name)
  void transactions.toggle(cards.chosen?.accNum)
  // The balance above them must know of what they list.
  void renewBalances(money)
}

const app = screenOps(
  {
    load_UIUX_DashboardHome: load,
    UIUX_DashboardHome_Shown: shown,
    UIUX_DashboardHomeShownFn: shown,
    // The busy state is released even when there is no home to paint.
    reloadDashboardObject: () => {
      home?.paint()
      releaseBusy()
    },
    balancesArrived,
    accountsArrived,
    // The Home object outlives its screen, so the place is checked before painting; cardsChanged
    // does the same.
    heldFundsArrived: (): void => (isHere() ? home?.paintMoney() : undefined),
    renewBalances: (): void => void renewBalances(money),
    onClickSAFetch: (): void => {
      if (gCustomerContextFlag) return morvane.app.homeClickEvent()
      // The same call that load leaves, and the one that balancesArrived compares with, so either
      // way of waiting ends in accountsArrived.
      onceAccountsAreIn(accountsCall)
    },
    accountsNotFetched: (): void => {
      // A home that is already built keeps its figures and does not fall back to waiting.
      if (!home && isHere()) showWaiting(true)
    },

    accountsNavScreenFun: openStatement,
    downloadSOC: (link: HTMLElement): void => openSchedule(home?.family.cards.at(rowOf(link))?.prodNum),
    manageDepoHome: (link: HTMLElement): void => openDeposit(link, 'UIUX_DepositMenu'),
    viewDepositDetails: (link: HTMLElement): void => openDeposit(link, 'UIUX_MFIDepositMenu'),

    onClickOfRecTrans: (): void => toggleTransactions('savings'),
    onClickOfRecTransCA: (): void => toggleTransactions('current'),
    savingsShowmore: (): void => home?.of('savings').transactions.showMore(),
    savingsShowless: (): void => home?.of('savings').transactions.showLess(),
    currentShowmore: (): void => home?.of('current').transactions.showMore(),
    currentShowless: (): void => home?.of('current').transactions.showLess(),

    assetLoansKept: () => home?.paintLoans(),
    subloadloan: () => {
      forDashboardhome = false
      home?.paintLoans()
    },
    loadAssetLoatDetail: (): void => void home?.openLoans(false),
    asstCCCustomer360DetailsMB: (): void => void home?.openLoans(true),

    // Asks for the cards itself, while getAccDBtNosRes takes an answer from outside; both end in
    // cardsCame.
    cardlist: (): void => void whileBusy(fetchCards).then(cardsCame),
    getAccDBtNosRes: cardsAnswered(cardsCame),
    cardDisabling: () => home?.paintCards(),
    cardsChanged: (): void => (isHere() ? home?.paintCards() : undefined),
    Debitcardfn: (eye: HTMLElement, event: Event, prefix: string): void => {
      // Keeps the click from handlers on the elements around the eye, which would otherwise react
      // to it too.
      event.stopPropagation()
      home?.of(widgetOf(prefix)).widget.faces.toggleNumber(eye)
    },
    Debitlimitfn: (eye: HTMLElement, event: Event, prefix: string): void => {
      event.stopPropagation()
      home?.of(widgetOf(prefix)).widget.faces.toggleLimit(eye)
    },
    toggleOnAccounts: (field: HTMLInputElement, event: Event, prefix: string): void => {
      event.stopPropagation()
      home?.of(widgetOf(prefix)).widget.changeLock(field)
    },
    fn_msgNav_Row_conti: cardLock.goOn,
    sendotp: cardLock.sign,
    confirmMpin: signing.confirm,
    validateOtp: signing.confirm,
    cont: signing.resend,
    fn_Otpcancel: cardLock.leave,
    otpOK: cardLock.leave,

    ...cardEntryOps('Dashboard'),
    ...shortcutOps,
    redirectNotify,
  },
  { window: { backPressed: goBack } },
)
export type HomeOps = typeof app

/**
 * The position travels as text, which is why openDeposit turns row 2 into '2' before publishing
 * it.
 */
declare global {
  interface PublishedKeys {
    POSITIONDEP: string
  }
}
