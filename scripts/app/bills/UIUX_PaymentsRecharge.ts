import { dashboardOf, dropWaitingCall, releaseBusy, replaceContent, runPhoneEntry } from '#core'
import { screenOps } from '#morvane'
import { backKey, Questions } from '../shared/controls/kit'
import { askRecentRecharges, openPayments, openRecentRecharges } from '../shared/payments/kit'
import { reopen } from './hub-places'
import { billerMaster } from './master'
import { enterByToken, postInWindow } from './network-token'

/** The way to bills, taxes and recharges. */
let questions: Questions

function opened(): void {
  questions = new Questions('scr_UIUX_PaymentsRecharge_main')
  if (['NSA', 'MFI'].includes(gCustomerContext.customer_type))
    for (const place of document.querySelectorAll('.transferbtn, .paymentBtn')) place.classList.add('dispnone')
  reopen()
}
function shown(): void {
  if (lmobile) replaceContent('LaunchValue', '')
  releaseBusy()
}

/** The phone shows the hub before the accounts are in: what lies behind it waits for them. */
const open = (screen: ScreenId): void =>
  runPhoneEntry(`morvane.app.openPayment('${screen}')`, { withoutAccounts: 'waits', open: () => openPayments(screen) })
const entry = (screen: ScreenId) => (): void => open(screen)

const withBillers = (screen: ScreenId) => (): void =>
  void billerMaster(questions).then((master) => master && open(screen))

const recharge = (screen: ScreenId) => (): void => {
  replaceContent('COUNT', '1')
  open(screen)
}

function leave(): void {
  if (!lmobile) return morvane.app.showHomeScreen?.()
  dropWaitingCall()
  gBackNavigation.screen.fromModule = ''
  gMbBackNav.screen.subscreen = ''
  morvane.app.common_launchscreen(dashboardOf(gCustomerContext.is_mfi_customer ? 'MFI' : 'SA'))
}
const showAgain = (): void => morvane.app.common_launchscreen('UIUX_PaymentsRecharge')

const app = screenOps(
  {
    load_UIUX_PaymentsRecharge: opened,
    UIUX_PaymentsRecharge_Shown: shown,
    CancelMain: leave,
    cancelSearch: (): void => morvane.app.searchModal?.(),
    openPayment: open,

    billnestmenu: (): void => replaceContent('USERID', gCustomerContext.customerno),
    InstantBillPayments: (): void => app.fetchbillerlist(),
    fetchbillerlist: withBillers('UIUX_InstantBillPayment'),
    addbiller: withBillers('UIUX_AddBiller'),
    viewpaybill: entry('UIUX_ViewPayBills'),
    clickPaymentHistory: entry('UIUX_PaymentHistory'),
    gsttransfer: entry('UIUX_GSTTransfer'),
    clickGSTChallan: entry('UIUX_GSTChallan'),
    clickGSTReport: entry('UIUX_GSTReport'),
    mobilescreen: recharge('UIUX_MobileRecharge'),
    dTHscreen: recharge('UIUX_DTHRecharge'),
    launchDataCardRecharge: recharge('UIUX_DataCardRecharge'),
    clickRechahisto: recharge('UIUX_RechargeHistory'),
    launchRecentTransaction: (): void => void askRecentRecharges('R', questions, app.launchRecentTransactionCB),
    launchRecentTransactionCB: openRecentRecharges,

    launchBillmenu: ({ dataset: { opens } }: HTMLElement): void =>
      opens ? open(opens as ScreenId) : morvane.app.fnBbpsSystemReq(),
    fnClickLisMenuRecharge: (row: HTMLElement): void => {
      replaceContent('LaunchValue', row.textContent.trim())
      open(row.dataset.opens as ScreenId)
    },

    getToken: (): void => void enterByToken(questions),
    mvOpensucces: (): void => {},
    mvOpenfailure: (): void => {},
  },
  {
    window: {
      backPressed: backKey(leave),
      OpenEfileWin: postInWindow,
      fnSuccess: showAgain,
      fnFailure: showAgain,
    },
  },
)
export type PaymentsHubOps = typeof app
