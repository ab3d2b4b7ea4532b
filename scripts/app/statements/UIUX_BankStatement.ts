/*
 * Connects the controls of the bank statement page to one of two screens, WebStatement or
 * PhoneStatement. Loading creates the screen for the layout, and the other operations then pass
 * their clicks to it, so loading has to come first. What both layouts share, such as the filter
 * and the monthly statements, is reached through the screen directly, the rest through web() or
 * phone(). An order that the customer came to look for is remembered at loading and sought once
 * the page is shown.
 */
import './contract'
import {
  messageText,
  openSchedule,
  renewBalances,
  replaceContent,
  say,
  scheduleAnswered,
  type SentOrder,
  showDoubt,
  soughtOrder,
} from '#core'
import { closePanel, screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import type { FileType } from '../shared/statements/file-type'
import { accountOfCard, offeredAccounts } from './accounts'
import { Downloads } from './downloads'
import { PhoneStatement } from './phone'
import { forgetWayBack, takeSearch } from './search'
import { letter, mail } from './share'
import { type Form, WebStatement } from './web'

/**
 * Unset until the page loads, and replaced at each load, so nothing should hold on to an earlier
 * screen.
 */
let screen: WebStatement | PhoneStatement
/** For the controls that only one layout has. */
const web = (): WebStatement => screen as WebStatement
/**
 * The cast checks nothing at run time: an operation that uses it must be bound only to controls of
 * the phone layout.
 */
const phone = (): PhoneStatement => screen as PhoneStatement
/** The order for which the customer has come. */
let sought: SentOrder | undefined

/**
 * On the phone a shown result is left first, and only the next step back closes the page. It can
 * name app before that is defined, because it runs only on a key press.
 */
function back(): void {
  if (screen instanceof WebStatement) app.closeBankStatment()
  else if (screen.showsResult) app.accntStamentMBBack()
  else app.closeBankStamnetMB()
}

function replay(): void {
  // A search that was kept is run again in either layout. Without one the phone opens its recent
  // entries, and the web layout does nothing.
  const search = takeSearch()
  if (search) void screen.run(search)
  else if (screen instanceof PhoneStatement) void screen.recent.open()
}

const app = screenOps(
  {
    load_UIUX_BankStatement: (): void => {
      forgetWayBack()
      sought = soughtOrder('UIUX_BankStatement')
      // Written before accountOfCard and offeredAccounts run, so that anything they read from it
      // already names the account of the sought order.
      if (sought) replaceContent('AccountStmntscreen', JSON.stringify({ accNum: sought.account }))
      const wanted = accountOfCard()
      const accounts = offeredAccounts()
      const downloads = new Downloads(accounts)
      // The wanted account goes to the web layout alone; PhoneStatement is given just the
      // downloads.
      screen = lmobile ? new PhoneStatement(downloads) : new WebStatement(accounts, downloads, wanted)
    },
    UIUX_BankStatement_Shown: (): void => {
      showDoubt('UIUX_BankStatement', screen.account)
      // The phone settles before the search for an order begins. `sought` keeps its value until
      // the next load.
      if (screen instanceof PhoneStatement) screen.settle()
      if (sought) screen.seek(sought)
    },
    renewBalances: (): void => void renewBalances(phone().money),

    // 'two' and 'three' name the two forms of the web layout, each with its own list of accounts.
    populateacclisttwo: (): void => web().accounts.two.open(),
    populateacclistthree: (): void => web().accounts.three.open(),
    clickAccListtwo: (row: Element): void => web().takeAccount('two', row),
    clickAccListthree: (row: Element): void => web().takeAccount('three', row),
    populattxnlist: (): void => screen.filter.openTypes(),
    clickTXnTypeList: (row: Element): void => screen.filter.takeType(row),
    amountTenureValidation: (field: HTMLInputElement): void => morvane.app.AmountValidation(field),
    formatNumbAmount: (field: HTMLInputElement): void => screen.filter.amountFinished(field),

    satPeriodicminiStatement: (): void => web().view('two'),
    satPeriodicminiStatementAdvance: (): void => web().view('three'),
    loadAccntsBnkStmnt: replay,
    buildAccSummaryReq: (): void => phone().toggleRecent(),
    fnViewDnlStmnts: (): void => phone().openSearch(),
    fnViewDnlStmntsClose: (): void => phone().closeSearch(),
    modeCalenderfn: (): void => phone().changeMode(),
    bnkstmntFilter: (): void => phone().search(),
    accntStamntsFilterfn: (): void => phone().refine(),

    // An empty form stands for 'two'. The phone ignores the form and downloads its period.
    downloadSTmt: (form: Form | '', type: FileType): void =>
      screen instanceof PhoneStatement ? screen.downloadPeriod(type) : screen.download(form || 'two', type),
    downloadSTmtFiltered: (form: Form, type: FileType): void => web().download(form, type),
    downloadSTmtFilteredMB: (type: FileType): void => phone().downloadResult(type),

    // `void` drops the promise, so the control that calls this gets no result and does not wait.
    srchDocDtls: (): void => void screen.monthly.list(),
    fnMonthPopulatemain: (): void => screen.monthly.months.open(),
    fnMonthPopulateList: (row: Element): void => screen.monthly.take(row),
    onlinestatement: (): void => void screen.monthly.view(),
    downloadAccStmt: (type?: string): void => void screen.monthly.save(type),
    accountstamntDownloadMB: (): void => void screen.monthly.save(),
    emailAccStmt: (): void => void screen.monthly.mail(),

    sharebankstatement: (button: Element): void => phone().share(button),
    cancelShare: (): void => closePanel('shareModal_main_div'),
    // With a form, the entry is found from the button's place in that form's results and mailed at
    // once. Without one, the phone shares by mail, and the button is not passed on.
    sendTransEmail: (button: Element, form?: Form): void =>
      form ? mail(letter(web().results[form].entries.entryOf(button))) : phone().shareBy('mail'),
    sendTransSMS: (): void => phone().shareBy('sms'),
    emailFail: (): void => void say('HASH_ERR', messageText('POPMSG_ID_133')),
    // Nothing is said after a success; only the failure below has a message.
    smscallbacksuccess: (): void => {},
    smscallbackfailure: (): void => void say('HASH_ERR', messageText('POPMSG_ID_134')),
    downloadSOC: (): void => openSchedule(screen.product),
    callbackforprodtype: scheduleAnswered,

    closeBankStatment: (): void => web().leave(),
    closeBankStamnetMB: (): void => phone().leave(),
    // Each screen class has to offer this method, since the call does not ask for the layout.
    backClickEvent: (): void => screen.periodicStmntNav(),
    accntStamentMBBack: (): void => phone().leaveResult(),
  },
  { window: { backPressed: backKey(back) } },
)
/**
 * Derived from the object itself, so an operation added above appears in the type without a second
 * list.
 */
export type BankStatementOps = typeof app
