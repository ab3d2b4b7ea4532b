/*
 * Routes the entries of the transfer menu on web and phone. Web entries unfold a submenu through
 * `mark` or open a screen in or beside the shell; phone entries launch whole screens, some only
 * after `withAccounts` has the accounts. On load the stored favourite is dropped, and
 * `gBackNavigation` decides which tab (phone) or which mark (web) the customer comes back to.
 */
import { dropWaitingCall, releaseBusy, replaceContent } from '#core'
import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { openLimits } from './menu/limits-entry'
import { besideShell, busily, gates, inShell, onPhone, withAccounts } from './menu/menu-entries'
import { mark, markReturn } from './menu/menu-marks'

/** The way to everything that moves money. */
const ownOnPhone = withAccounts('sameaccfunc', busily(onPhone('UIUX_TransferOwn')), gates)

/**
 * On the phone `withAccounts` comes back through `morvane.app.sameaccfunc()`, which is this same
 * function, so this branch must lead to the same entry again.
 */
function ownTransfer(): void {
  if (lmobile) return ownOnPhone()
  mark(['SameAcc'])
  inShell('UIUX_TransferOwn')()
}

function shareMmid(): void {
  // Stored before the screen opens, because the value decides where that screen leads back.
  morvane.app.storeContent('SHMMID', '2')
  besideShell('UIUX_QueryGenerateMMID')()
}

function opened(): void {
  replaceContent('FromManToTransfer', '')
  // A favourite left here for repeating is emptied, so that a transfer begun from this menu does
  // not find it.
  replaceContent('FAVJSON', '')
  if (lmobile) openTab()
  else markReturn()
  releaseBusy()
}

/** Payees and standing instructions lead back to the second tab. */
function openTab(): void {
  const { screen } = gBackNavigation
  const isSecond = screen.fromModule === 'SI'
  // Emptied once it is read, so the next load opens the first tab unless `SI` is set again.
  if (isSecond) screen.fromModule = ''
  gMbBackNav.screen.subscreen = ''
  // After `SI`, `Number(isSecond)` is 1: tab 1 gains `current` and tab 0 loses it. Otherwise it is
  // 0 and the reverse happens.
  for (const at of [0, 1])
    document.getElementById(`transferGridColumn__tab__ul__${at}`)?.classList.toggle('current', at === Number(isSecond))
}

function leave(): void {
  if (!lmobile) return morvane.app.showHomeScreen?.()
  // The customer's data counts only once `gCustomerContextFlag` is set; until then everybody on
  // the phone goes to the usual dashboard.
  if (gCustomerContextFlag && gCustomerContext.is_mfi_customer)
    return morvane.util.launchScreen('UIUX_MFIDashboardLanding')
  morvane.app.startLoader()
  // Dropped before leaving, so that an entry still waiting does not run when the customer is
  // already elsewhere.
  dropWaitingCall()
  morvane.util.launchScreen('UIUX_DashboardLanding')
}

const app = screenOps(
  {
    load_UIUX_TransferMenu: opened,
    CancelMain: leave,
    cancelSearch: (): void => morvane.app.searchModal?.(),

    sameaccfunc: ownTransfer,
    otheraccounttrans: (): void => mark(['OtherAcc'], 'OtherAcc_row_main_div'),
    samebankfunc: inShell('UIUX_TransferWithin'),
    otherbankfunc: inShell('UIUX_TransferOther'),
    qftSubMenu: (): void => mark(['QFT'], 'QFT_row_main_div'),
    qftSame: inShell('UIUX_TransferWithinQFT'),
    qftOthers: inShell('UIUX_TransferOtherQFT'),
    payeeMenu: (): void => mark(['Benef'], 'Benef_row_main_div'),
    addbenef: (): void => morvane.app.beneAddLimit('TM'),
    managebenef: besideShell('UIUX_ManageBeneficiary'),
    sharemmid: shareMmid,
    simenuIB: (): void => mark(['SI'], 'SI_row_main_div'),
    createSI: inShell('UIUX_CreateSI'),
    viewSI: busily(inShell('UIUX_ViewSI')),
    clickTransferHistory: busily(inShell('UIUX_TransferHistory')),
    scheduledTxnIB: busily(inShell('UIUX_ScheduledTransHistory')),
    TransferHistoryfuncMB: (): void =>
      (lmobile ? busily(onPhone('UIUX_FavouriteTransaction')) : besideShell('UIUX_FavouriteTransaction'))(),
    managelimit: withAccounts('managelimit', () => void openLimits()),

    sameaccfuncMB: ownTransfer,
    otheraccountMB: busily(onPhone('UIUX_OtherAccMenu')),
    QFTMB: onPhone('UIUX_QFTMenu'),
    clickTransferHistoryMB: withAccounts('clickTransferHistoryMB', busily(onPhone('UIUX_TransferHistory'))),
    ScheduledTxnfuncMB: withAccounts('ScheduledTxnfuncMB', onPhone('UIUX_ScheduledTransHistory')),
    sharemmidMB: withAccounts('sharemmidMB', onPhone('UIUX_QueryGenerateMMID')),
    addbenefMB: withAccounts(
      'addbeneflaunch',
      busily(() => app.addbeneflaunch()),
    ),
    // `addbenefMB` waits under this name, so it must stay registered here; the call that comes
    // back goes straight to `beneAddLimit`, without the loader.
    addbeneflaunch: (): void => morvane.app.beneAddLimit('TM'),
    managebenefMB: onPhone('UIUX_ManageBeneficiary'),
    siMenuMB: onPhone('UIUX_SIMenu'),
  },
  { window: { backPressed: backKey(leave) } },
)
export type TransferMenuOps = typeof app
