/*
 * Runs the hub from which the service menus and requests are reached, on the web and on the phone.
 * Where the page has `serviceGroups`, the load creates `groups` and the click operations open one
 * of them; elsewhere these do nothing. A tapped row goes to `chooseRow` instead, which tries the
 * menus and loans first and the direct requests after them.
 */
import {
  landingSlot,
  literal,
  messageText,
  neededSetting,
  openInBrowser,
  ownLanding,
  releaseBusy,
  say,
  setText,
} from '#core'
import { screenOps } from '#morvane'
import { cardEntryOps } from '../shared/cards/entry'
import { backKey } from '../shared/controls/kit'
import { backToSearch, openService, requestMenuOps, serviceGroups } from '../shared/service-menu/kit'
import { type LoanPage, loanPages } from './loan-pages'
import { dropEmptyMenus, MenuRows } from './rows'
import { WebGroups } from './web-groups'

/** The way to everything that the customer asks of the bank. It raises no request itself. */
const { cheque, own, assisted, doorstep, taxForms, eTax, microfinance, direct } = serviceGroups
const cards = cardEntryOps('ServiceReq')
const directRows = new MenuRows(direct)
let groups: WebGroups | undefined

const senior = 60
function opened(): void {
  // Comes first, so that the web's groups are set up on a page that has already lost its empty
  // menus.
  dropEmptyMenus()
  // The age itself is included: at 60 the label changes, at 59 it stays as the page has it.
  if (gCustomerContext.age >= senior) setText('form15ghmenu', literal('LIT_FORM15H_SUBMISSION'))
  // `WebGroups` reads the note of where the customer comes from and clears it. Without groups it
  // is cleared here, so that it cannot steer a later visit.
  if (document.getElementById('serviceGroups')) groups = new WebGroups()
  else gBackNavigation.screen = { subScreen: '', fromModule: '' }
  releaseBusy()
}

/**
 * Gives back a handler and opens nothing yet, which lets the table below be filled while the
 * script loads.
 */
const launch = (screen: ScreenId) => (): void => morvane.app.common_launchscreen(screen)
/**
 * The same literal is the row's id and, translated, the loan's name for the check on minors. The
 * browser opens only if that check agrees.
 */
const loanPage = (loan: LoanPage) => (): void => {
  const { literal: code, path } = loanPages[loan]
  if (morvane.app.access_restriction_minoraccnt(literal(code))) openInBrowser(`${neededSetting('HALVERNSITE')}/${path}`)
}

/** The phone's rows that are no request themselves, by their id. */
const rows: Readonly<Record<string, () => void>> = {
  LIT_DEBITCARD: cards.clickDebitCard,
  LIT_CHEQUE: launch(cheque.phoneMenu),
  LIT_DOORSTEP: launch(doorstep.phoneMenu),
  'LIT_FORM15G/H': launch(taxForms.phoneMenu),
  LIT_DIY: () => {
    morvane.app.getProdMasterDetails()
    launch(own.phoneMenu)()
  },
  LIT_MFI_SERVICES: launch(microfinance.phoneMenu),
  LIT_ASSISTEDSERVICES: launch(assisted.phoneMenu),
  ...Object.fromEntries(Object.entries(loanPages).map(([loan, page]) => [page.literal, loanPage(loan as LoanPage)])),
}
/**
 * A false answer from `directRows` means that the id is unknown there too, and only then is the
 * customer told so. A row that still waits for the accounts answers true.
 */
function chooseRow(row: HTMLElement): void {
  const open = rows[row.id]
  if (open) open()
  else if (!directRows.choose(row)) void say('QGMMID_QUERY_INFO', messageText('POPMSG_ID_105'))
}

function back(): void {
  // Reset before the ways part, so it is off whichever screen comes next.
  gProfileServiceRedirect = false
  // The search is asked about first and wins, even if the customer had also come from the profile.
  if (gmenu === 'search') backToSearch()
  // The profile leads here for what it shows and cannot change. A request in between changes nothing of that.
  else if (gfromflag === 'Profile') morvane.app.common_launchscreen('UIUX_ProfileSettingsMain')
  else morvane.app.common_launchscreen(ownLanding())
}

const app = screenOps(
  {
    load_UIUX_ServiceRequestMenu: opened,
    backClicked: back,
    closeservicereq: back,

    chequeClick: (): void => groups?.open(cheque),
    DIYClick: (): void => groups?.open(own),
    assistServiceClick: (): void => groups?.open(assisted),
    DoorstepIB: (): void => groups?.open(doorstep),
    form15ghIB: (): void => groups?.open(taxForms),
    EtaxIB: (): void => groups?.open(eTax),
    openMFIServices: (): void => groups?.open(microfinance),

    ...requestMenuOps,
    clickChequeBookMenu: (number: string): void => {
      // The fourth entry is a menu of its own and no request, so it opens inside the landing and
      // passes by `openService`.
      if (number === '4') morvane.app.common_launchsubscreen('UIUX_PositivePayMenu', landingSlot)
      else openService(cheque, number)
    },
    clickDSBMenu: (number: string): void => openService(doorstep, number),
    clickForm15ghMenu: (number: string): void => openService(taxForms, number),
    eTaxMenuetax: (): void => openService(eTax, '1'),
    clickMFIServicesMenu: (number: string): void => openService(microfinance, number),

    ...cards,
    DebitCardClick: (): void => {
      cards.clickDebitCard()
      gdebitFlagFrom = 'DebitMain'
    },
    servicerequestIB: (): void => openService(direct, '1'),
    trackchequebookIB: (): void => openService(direct, '2'),
    ManageNominee: (): void => openService(direct, '3'),
    cardlessCash: (): void => openService(direct, '4'),

    homeFinance: loanPage('homeFinance'),
    businessLoan: loanPage('businessLoan'),
    msmeloan: loanPage('msmeloan'),
    commVehFin: loanPage('commVehFin'),

    TMRowClickedd: chooseRow,
    ...directRows.launchers(),
  },
  { window: { backPressed: backKey(back) } },
)
export type ServiceHubOps = typeof app

declare global {
  // Optional because the microfinance hub, whose page lists this script after its own, calls both
  // with `?.`.
  interface MorvaneApp {
    load_UIUX_ServiceRequestMenu?: () => void
    backClicked?: () => void
  }
}
