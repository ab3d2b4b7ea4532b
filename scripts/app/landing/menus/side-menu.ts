import { accountDashboard, ownLanding } from '#core'
import { hideSideBar } from '../frame/shell'
import { isOpenedInSlot, openInSlot } from '../frame/slot'
import { forgetWayBack } from '../frame/whereabouts'

/** What the items of the web's side menu open. */
const hub = (screen: ScreenId) => (): boolean => isOpenedInSlot(screen)
const transfers = hub('UIUX_TransferMenu')
const payments = hub('UIUX_PaymentsRecharge')
/** The branded accounts are for those who hold one. */
const holders: Readonly<Record<string, () => boolean>> = {
  LIT_PlimsyAcc_li: () => Boolean(gPlimsyAccNum || gOchrelAccNum),
  LIT_QZS_li: () => Boolean(gOchrelAccNum),
}
export function offerBrandedAccounts(): void {
  for (const [item, holds] of Object.entries(holders))
    document.getElementById(item)?.classList.toggle('dispnonecustom', !holds())
}
const branded = (item: string, screen: ScreenId) => (): void => {
  offerBrandedAccounts()
  if (holders[item]?.()) openInSlot(screen)
}

/** One that answers false was refused: the customer is still where they were. */
const items: Readonly<Record<string, () => unknown>> = {
  LIT_HOME_li: () => morvane.app.common_launchscreen(ownLanding()),
  LIT_ACCOUNTS_li: () => openInSlot(accountDashboard()),
  LIT_TRANSFER_li: transfers,
  LIT_TRANSFERTITLE_li: transfers,
  LIT_PAYMENTS_li: payments,
  LIT_Payments_li: payments,
  LIT_INVESTMENT_li: hub('UIUX_WealthManagement'),
  LIT_servicereq_li: () => morvane.app.customizeServiceRequestMenu?.(),
  LIT_OFFERS_li: hub('UIUX_OffersMenu'),
  LIT_IPO_li: hub('UIUX_IPOMenu'),
  LIT_PlimsyAcc_li: branded('LIT_PlimsyAcc_li', 'UIUX_PlimsyAccount'),
  LIT_QZS_li: branded('LIT_QZS_li', 'UIUX_QZSAccount'),
  LIT_PROFILESETTINGS_li: () => morvane.app.profileSetting?.(),
  LIT_LOGOUT_li: () => morvane.app.logOut_fn?.(),
}

export function sideBar_fn(item: HTMLElement): void {
  hideSideBar()
  if (lmobile || items[item.id]?.() !== false) forgetWayBack()
}
