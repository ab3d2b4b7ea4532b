import { screenFor } from './home'
import { hideSideBar, markTopMenu, setTitle } from './shell'
import { openInSlot } from './slot'

/** The web's side menu: what an item opens, and which mark it carries in the top menu. */
interface Item {
  readonly mark?: string
  readonly open: () => void
}
const hub = (screen: ScreenId, mark?: string): Item => ({ mark, open: () => openInSlot(screen) })
const transfers = hub('UIUX_TransferMenu', 'transfer')
const payments: Item = {
  open: () => {
    setTitle('LIT_MRV_LITCODE_15')
    openInSlot('UIUX_PaymentsRecharge')
  },
}
/** The branded accounts are for those who hold one: for others the item goes. */
const branded = (item: string, screen: ScreenId, holds: () => unknown): Item => ({
  open: () => {
    document.getElementById(item)?.classList.toggle('dispnonecustom', !holds())
    if (holds()) openInSlot(screen)
  },
})

const items: Readonly<Record<string, Item>> = {
  LIT_HOME_li: { mark: 'Home_txt', open: () => morvane.app.common_launchscreen('UIUX_DashboardLanding') },
  LIT_ACCOUNTS_li: { mark: 'Acc_txt', open: () => openInSlot(screenFor('accounts')) },
  LIT_TRANSFER_li: transfers,
  LIT_TRANSFERTITLE_li: transfers,
  LIT_PAYMENTS_li: payments,
  LIT_Payments_li: payments,
  LIT_INVESTMENT_li: hub('UIUX_WealthManagement', 'invest'),
  LIT_servicereq_li: hub('UIUX_ServiceRequestMenu', 'cheque'),
  LIT_OFFERS_li: hub('UIUX_OffersMenu'),
  LIT_IPO_li: hub('UIUX_IPOMenu', 'ipomenu'),
  LIT_PlimsyAcc_li: branded('LIT_PlimsyAcc_li', 'UIUX_PlimsyAccount', () => gPlimsyAccNum || gOchrelAccNum),
  LIT_QZS_li: branded('LIT_QZS_li', 'UIUX_QZSAccount', () => gOchrelAccNum),
  LIT_PROFILESETTINGS_li: { open: () => morvane.app.profileSetting?.() },
  LIT_LOGOUT_li: { open: () => morvane.app.logOut_fn?.() },
}

export function sideBar_fn(item: HTMLElement): void {
  hideSideBar()
  const chosen = lmobile ? undefined : items[item.id]
  if (chosen?.mark) markTopMenu(chosen.mark)
  chosen?.open()
}
