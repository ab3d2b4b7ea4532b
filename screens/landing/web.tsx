/*
 * Draws the landing page of the web: a header, the side menu, and a page body with greeting, news
 * and the slot for features. The side menu comes from two tables that one function turns into
 * items. Clicks go to the landing's operations, apart from showing and hiding the side menu, which
 * the page does itself. The panel of all services and the shared panels stand after the page body,
 * outside the slot.
 */
import { calls, onPage, type Piece, type Text } from '#page'
import type { LandingOps } from '../../scripts/app/landing/UIUX_DashboardLanding'
import { Brand, Button, icon, IconButton, type IconName, PageBody } from '../fragments'
import { Panels } from '../shared/menus/panels'
import { LastLogin, PasswordExpiry, Portrait } from '../shared/menus/owner'
import { SearchButton } from '../shared/menus/search'
import { Bell, News, Slot } from './parts'
import { AllServices } from './services'
import { texts } from './texts'

const on = calls<LandingOps>()

/** The bank's hubs. `mark` is the name under which other screens mark the customer's place. */
interface Hub {
  readonly id: string
  readonly mark?: string
  readonly icon: IconName
  readonly label: Text
  /**
   * Left out for home and logout, whose items then carry no `data-opens`.
   */
  readonly opens?: ScreenId
}
const hubs: readonly Hub[] = [
  { id: 'LIT_HOME_li', mark: 'Home_txt', icon: 'home', label: texts.home },
  { id: 'LIT_ACCOUNTS_li', mark: 'Acc_txt', icon: 'account', label: texts.accounts, opens: 'UIUX_AccountDashboard' },
  { id: 'LIT_TRANSFER_li', mark: 'transfer', icon: 'transfer', label: texts.transfer, opens: 'UIUX_TransferMenu' },
  { id: 'LIT_PAYMENTS_li', mark: 'payments', icon: 'payments', label: texts.payments, opens: 'UIUX_PaymentsRecharge' },
  {
    id: 'LIT_INVESTMENT_li',
    mark: 'invest',
    icon: 'investment',
    label: texts.investments,
    opens: 'UIUX_WealthManagement',
  },
  { id: 'LIT_servicereq_li', mark: 'cheque', icon: 'service', label: texts.services, opens: 'UIUX_ServiceRequestMenu' },
  { id: 'LIT_IPO_li', mark: 'ipomenu', icon: 'statement', label: texts.ipo, opens: 'UIUX_IPOMenu' },
  { id: 'LIT_OFFERS_li', mark: 'offers', icon: 'offers', label: texts.offers, opens: 'UIUX_OffersMenu' },
  {
    id: 'LIT_PlimsyAcc_li',
    mark: 'plimsyAccount',
    icon: 'card',
    label: texts.instantAccount,
    opens: 'UIUX_PlimsyAccount',
  },
  { id: 'LIT_QZS_li', mark: 'qzsAccount', icon: 'card', label: texts.coBrandedAccount, opens: 'UIUX_QZSAccount' },
]
/**
 * Separate from the bank's hubs so that `Menu` can draw these in a second list. Help ends that
 * list but is not in the table, because it calls `funContactUs` from its button rather than
 * `sideBar_fn` from the item.
 */
const own: readonly Hub[] = [
  {
    id: 'LIT_PROFILESETTINGS_li',
    mark: 'profileSettings',
    icon: 'settings',
    label: texts.settings,
    opens: 'UIUX_ProfileSettingsMain',
  },
  { id: 'LIT_LOGOUT_li', icon: 'logout', label: texts.logout },
]
/**
 * One call serves all items, so `sideBar_fn` depends on the element it receives: for transfers, a
 * list item with the id `LIT_TRANSFER_li` and `data-opens` set to `UIUX_TransferMenu`. Logout has
 * no mark, so its button gets neither an id nor the class `menuActive`.
 */
const Item = ({ id, mark, icon: picture, label, opens }: Hub): Piece => (
  <li id={id} data-opens={opens} data-on-click={on((app, self) => app.sideBar_fn(self))}>
    <button type="button" id={mark} class={mark && 'menuActive'}>
      {icon(picture)}
      <span>{label}</span>
    </button>
  </li>
)

const Menu = (): Piece => (
  <nav id="sidebar" class="page-sidebar" aria-label={texts.menu}>
    <Brand />
    <ul>{hubs.map(Item)}</ul>
    <ul>
      {own.map(Item)}
      <li class="helpnotch" data-opens="UIUX_Help">
        <button type="button" id="helpEntry" class="menuActive" data-on-click={on((app) => app.funContactUs())}>
          {icon('help')}
          <span>{texts.help}</span>
        </button>
      </li>
    </ul>
  </nav>
)

/**
 * `screen` serves only to build the target of the menu button: `UIUX_MFIDashboardLanding` gives
 * `#scr_UIUX_MFIDashboardLanding_main`. The scrim after the menu is the second way to close it,
 * through `hideSideBar`; the `!` tells the compiler that the page has that method and checks
 * nothing at run time. The spans for the names are empty and are found by id, so their ids have to
 * stay as they are.
 */
export const WebLanding = ({ screen }: { screen: ScreenId }): Piece => (
  <>
    <header id="header" class="header titlebar landing-header">
      <IconButton
        icon="menu"
        label={texts.menu}
        class="menu-toggle"
        data-toggle={`#scr_${screen}_main`}
        data-on-click={onPage((page, self) => page.handleSidebar(self))}
      />
      <Button look="quiet" icon="grid" label={texts.allServices} data-on-click={on((app) => app.fn_modal())} />
      <SearchButton />
      <Bell />
      <span class="owner">
        <Portrait id="profile_profilepic" />
        <strong>
          <span id="userName" />
        </strong>
      </span>
    </header>
    <Menu />
    <div class="menu-scrim" data-on-click={onPage((page) => page.hideSideBar!())} />
    <PageBody>
      <div id="grid_row_5_main_div" class="greeting">
        <h1>
          <span id="nickname" />
          <span>{texts.home}</span>
        </h1>
        <div>
          <LastLogin />
          <PasswordExpiry />
        </div>
      </div>
      <div id="fgp_container_form_2_main">
        <News />
      </div>
      <Slot />
    </PageBody>
    <AllServices />
    <Panels />
  </>
)
