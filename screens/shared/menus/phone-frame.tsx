import { type Call, calls, onPage, type Piece, type Text } from '#page'
import type { BottomPlace, MenuOps } from '../../../scripts/app/shared/menus/contract'
import { BottomBar, icon, type IconName, PageBody, type Place } from '../../fragments'
import { Panels, PhotoPanel } from './panels'
import { LastLogin, PasswordExpiry, Portrait } from './owner'
import { texts } from './texts'

const on = calls<MenuOps>()
const core = calls<MorvaneApp>()

/** An entry of the menu that slides over the page. */
interface Entry {
  readonly icon: IconName
  readonly label: Text
  readonly call: Call
  readonly opens?: ScreenId
  readonly id?: string
  /** Its words change: a script writes them. */
  readonly labelId?: string
}
const entries: readonly (readonly Entry[])[] = [
  [
    { icon: 'account', label: texts.accounts, call: on((app) => app.funAccount()) },
    { icon: 'deposit', label: texts.fixedDeposits, opens: 'UIUX_DepositSummary', call: on((app) => app.dep_summary()) },
    {
      icon: 'calendar',
      label: texts.recurringDeposits,
      opens: 'UIUX_RDepositSummary',
      call: on((app) => app.RDep_summary()),
    },
    {
      icon: 'card',
      label: texts.debitCards,
      opens: 'UIUX_DebitCardMain',
      call: core((app) => app.globalSearchDebitCard()),
    },
    {
      icon: 'payments',
      label: texts.cardlessCash,
      opens: 'UIUX_CardlessWithdrawal',
      call: on((app) => app.funCardlessCash()),
    },
  ],
  [
    {
      icon: 'investment',
      label: texts.investments,
      opens: 'UIUX_WealthManagement',
      call: on((app) => app.investToggFun()),
    },
    { icon: 'investment', label: texts.mutualFunds, call: on((app) => app.fnLaunchInvestment()) },
    {
      icon: 'insurance',
      label: texts.insurance,
      opens: 'UIUX_ApplyInsurance',
      call: on((app) => app.applyInsuranceIB()),
    },
    {
      icon: 'offers',
      label: texts.offers,
      id: 'offersEntry',
      opens: 'UIUX_OffersMenu',
      call: core((app) => app.common_launchscreen('UIUX_OffersMenu')),
    },
  ],
  [
    { icon: 'service', label: texts.services, opens: 'UIUX_ServiceRequestMenu', call: on((app) => app.funServices()) },
    {
      icon: 'camera',
      label: texts.videoBanking,
      opens: 'UIUX_AssistedServicesMBMenu',
      call: on((app) => app.funAssistedServices()),
    },
    { icon: 'statement', label: texts.digiLocker, call: on((app) => app.digiLocker()) },
    {
      icon: 'forward',
      label: texts.usefulLinks,
      id: 'usefullinks-id',
      opens: 'UIUX_UsefulLinks',
      call: core((app) => app.onClickUsefulLinksMenuMB()),
    },
    { icon: 'help', label: texts.help, opens: 'UIUX_Help', call: on((app) => app.funContactUs()) },
  ],
  [
    { icon: 'settings', label: texts.settings, opens: 'UIUX_ProfileSettingsMain', call: on((app) => app.funprofSet()) },
    {
      icon: 'face',
      label: texts.faceLogin,
      labelId: 'FRSLabel',
      id: 'faceLoginEntry',
      opens: 'UIUX_FRSregistration',
      call: on((app) => app.funFRS()),
    },
    {
      icon: 'fingerprint',
      label: texts.fingerprint,
      opens: 'UIUX_Fingerprint',
      call: on((app) => app.funFingerprint()),
    },
    { icon: 'logout', label: texts.logout, call: on((app) => app.logOut_fn()) },
  ],
]

const Menu = (): Piece => (
  <nav id="sidebar" class="page-sidebar" aria-label={texts.menu}>
    <div class="menu-owner">
      <button
        type="button"
        id="profileImage_sec_col_div"
        aria-label={texts.photo}
        data-on-click={on((app) => app.setImage())}
      >
        <Portrait id="profile_img" />
      </button>
      <div>
        <strong>
          <span id="userName" />
        </strong>
        <LastLogin />
        <PasswordExpiry />
      </div>
    </div>
    {entries.map((group) => (
      <ul>
        {group.map((entry) => (
          <li id={entry.id} data-opens={entry.opens}>
            <button type="button" data-on-click={entry.call}>
              {icon(entry.icon)}
              <span id={entry.labelId}>{entry.label}</span>
            </button>
          </li>
        ))}
      </ul>
    ))}
  </nav>
)

const places = (screen: ScreenId): readonly (Place & { readonly name: BottomPlace })[] => [
  { icon: 'home', label: texts.home, name: 'homeBtn', id: 'home-id', 'data-on-click': on((app) => app.homeClick()) },
  {
    icon: 'menu',
    label: texts.menu,
    name: 'menuBtn',
    id: 'menu-img',
    'data-toggle': `#scr_${screen}_main`,
    'data-on-click': onPage((page, self) => page.handleSidebar(self)),
  },
  {
    icon: 'transfer',
    label: texts.transfer,
    name: 'transferbtn',
    id: 'transfer-id',
    'data-opens': 'UIUX_TransferMenu',
    'data-on-click': on((app) => app.funTransferlist()),
  },
  {
    icon: 'payments',
    label: texts.payments,
    name: 'paymentBtn',
    id: 'payments-id',
    'data-opens': 'UIUX_PaymentsRecharge',
    'data-on-click': on((app) => app.funpayment()),
  },
]

/**
 * A page of the phone from which customers go on to a service: the menu and the bottom bar are at hand.
 * `at` is its own place there.
 */
interface PhoneFrameProps {
  screen: ScreenId
  header: Piece
  at?: BottomPlace
  children: Piece
}
export const PhoneFrame = ({ screen, header, at, children }: PhoneFrameProps): Piece => (
  <>
    {header}
    <Menu />
    <div class="menu-scrim" data-on-click={onPage((page) => page.hideSideBar!())} />
    <PageBody>{children}</PageBody>
    <BottomBar places={places(screen).map((place) => ({ ...place, current: place.name === at }))} />
    <Panels />
    <PhotoPanel />
  </>
)
