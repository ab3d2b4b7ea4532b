/*
 * Draws the frame of the landing for the phone or the web, chosen anew at each call of `landing`.
 * Both layouts have a header, a side menu built from a table, and the same slot for the customer's
 * work. The tables stand below the functions that read them, which works because these functions
 * run after the module has loaded; a call to `landing` while it loads would find the tables not
 * yet set. Clicks go to the landing's operations, except those that open the side menu, which go
 * to the page.
 */
import { calls, isPhone, onPage, type Piece, type Text } from '#page'
import type { LandingOps } from '../../scripts/app/landing/UIUX_DashboardLanding'
import { BottomBar, Brand, icon, IconButton, type IconName, PageBody } from '../fragments'
import { texts } from './texts'

const on = calls<LandingOps>()

/** The frame around the customer's work: the home and, on the web, every feature open in its slot. */
export const landing = (screen: ScreenId): Piece => (isPhone() ? phone(screen) : web(screen))

/**
 * Both layouts use these two ids. Only one layout is drawn at a time, so the ids stay unique on
 * the page.
 */
const slot = (): Piece => <div id="subLaunchDiv_row_main_div"><div id="subLaunchDiv_col_col_div" /></div>
/**
 * The toggle's target contains the screen's id, which is why `screen` is handed down from
 * `landing`. The phone's bottom bar repeats the target and the call for its own menu entry, so a
 * change here belongs there too.
 */
const menuButton = (screen: ScreenId): Piece => (
  <IconButton icon="menu" label={texts.menu} class="menu-toggle" data-toggle={`#scr_${screen}_main`} data-on-click={onPage((page, self) => page.handleSidebar(self))} />
)

/**
 * The header has no menu button, as the bottom bar opens the side menu here. The last login stands
 * inside that menu, and home is marked as the current place in the markup itself.
 */
const phone = (screen: ScreenId): Piece => (
  <>
    <header id="header" class="header titlebar"><h1 id="nickname" /><Brand /></header>
    <nav id="sidebar" class="page-sidebar" aria-label={texts.menu}>
      <div class="menu-owner"><strong id="userName" /><p id="loginTimeStap_column_sec_col_div">{texts.lastLogin} <span id="id_dateshow" /> <span id="id_timeShow" /></p></div>
      <ul>{phoneItems.map(([picture, label, opens, call]) => <li data-opens={opens}><button type="button" data-on-click={call}>{icon(picture)}<span>{label}</span></button></li>)}</ul>
    </nav>
    <PageBody>{slot()}</PageBody>
    <BottomBar places={[
      { icon: 'home', label: texts.home, name: 'homeBtn', current: true, 'data-on-click': on((app) => app.homeClick()) },
      { icon: 'menu', label: texts.menu, name: 'menuBtn', 'data-toggle': `#scr_${screen}_main`, 'data-on-click': onPage((page, self) => page.handleSidebar(self)) },
      { icon: 'transfer', label: texts.transfer, name: 'transferbtn', 'data-on-click': on((app) => app.funTransferlist()) },
      { icon: 'payments', label: texts.payments, name: 'paymentBtn', 'data-on-click': on((app) => app.funpayment()) },
    ]} />
  </>
)
/**
 * Read by position: picture, caption, screen, call. The screen only becomes `data-opens` on the
 * item, while a click runs the call. Logout shows the difference: it names `UIUX_DashboardLanding`
 * but runs `logOut_fn`.
 */
const phoneItems: readonly (readonly [IconName, Text, ScreenId, ReturnType<typeof on>])[] = [
  ['deposit', texts.accounts, 'UIUX_DepositSummary', on((app) => app.dep_summary())],
  ['investment', texts.investments, 'UIUX_WealthManagement', on((app) => app.investToggFun())],
  ['service', texts.services, 'UIUX_ServiceRequestMenu', on((app) => app.funServices())],
  ['settings', texts.settings, 'UIUX_ProfileSettingsMain', on((app) => app.funprofSet())],
  ['logout', texts.logout, 'UIUX_DashboardLanding', on((app) => app.logOut_fn())],
]

/**
 * The ids `nickname`, `userName`, `id_dateshow` and `id_timeShow` are the same as on the phone,
 * though they stand elsewhere on the page. Code that looks them up by id can therefore serve both
 * layouts, and a rename has to cover both.
 */
const web = (screen: ScreenId): Piece => (
  <>
    <header id="header" class="header titlebar">{menuButton(screen)}<span id="id_headerTitle" class="for-readers" /><strong id="userName" /></header>
    <nav id="sidebar" class="page-sidebar" aria-label={texts.menu}>
      <Brand />
      <ul>{hubs.map(sideItem)}</ul>
    </nav>
    <PageBody>
      <div id="grid_row_5_main_div"><h1 id="nickname" /><p id="loginTimeStap_column_sec_col_div">{texts.lastLogin} <span id="id_dateshow" /> <span id="id_timeShow" /></p></div>
      {slot()}
    </PageBody>
  </>
)

interface Hub {
  readonly id: string
  /**
   * Becomes the id of the button. Without it, as for payments, the button has neither an id nor
   * the class `menuActive`.
   */
  readonly mark?: string
  readonly icon: IconName
  readonly label: Text
  readonly opens: ScreenId
}
const hubs: readonly Hub[] = [
  { id: 'LIT_HOME_li', mark: 'Home_txt', icon: 'home', label: texts.home, opens: 'UIUX_DashboardLanding' },
  { id: 'LIT_ACCOUNTS_li', mark: 'Acc_txt', icon: 'account', label: texts.accounts, opens: 'UIUX_AccountDashboard' },
  { id: 'LIT_TRANSFER_li', mark: 'transfer', icon: 'transfer', label: texts.transfer, opens: 'UIUX_TransferMenu' },
  { id: 'LIT_PAYMENTS_li', icon: 'payments', label: texts.payments, opens: 'UIUX_PaymentsRecharge' },
  { id: 'LIT_INVESTMENT_li', mark: 'invest', icon: 'investment', label: texts.investments, opens: 'UIUX_WealthManagement' },
  { id: 'LIT_servicereq_li', mark: 'cheque', icon: 'service', label: texts.services, opens: 'UIUX_ServiceRequestMenu' },
  { id: 'LIT_OFFERS_li', icon: 'offers', label: texts.offers, opens: 'UIUX_OffersMenu' },
  { id: 'LIT_IPO_li', mark: 'ipomenu', icon: 'statement', label: texts.ipo, opens: 'UIUX_IPOMenu' },
  { id: 'LIT_PlimsyAcc_li', icon: 'card', label: texts.instantAccount, opens: 'UIUX_PlimsyAccount' },
  { id: 'LIT_QZS_li', icon: 'card', label: texts.coBrandedAccount, opens: 'UIUX_QZSAccount' },
  { id: 'LIT_PROFILESETTINGS_li', icon: 'settings', label: texts.settings, opens: 'UIUX_ProfileSettingsMain' },
  { id: 'LIT_LOGOUT_li', icon: 'logout', label: texts.logout, opens: 'UIUX_DashboardLanding' },
]
/**
 * The call is on the list item, so it also covers clicks on the button inside. All hubs share
 * `sideBar_fn`, which can tell them apart only by the element it is given, so the item's id and
 * `data-opens` matter. `icon` is renamed to `picture` because the imported function `icon` is
 * needed in the body.
 */
const sideItem = ({ id, mark, icon: picture, label, opens }: Hub): Piece => (
  <li id={id} data-opens={opens} data-on-click={on((app, self) => app.sideBar_fn(self))}>
    <button type="button" id={mark} class={mark && 'menuActive'}>{icon(picture)}<span>{label}</span></button>
  </li>
)
