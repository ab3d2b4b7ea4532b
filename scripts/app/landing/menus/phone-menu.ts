import { landingSlot, ownLanding, type PhoneEntry, publish, runPhoneEntry } from '#core'
import { openDigiLocker } from '../partners/digi-locker'
import { closeOverlays, hideSideBar, markBottomBar } from '../frame/shell'
import { openInSlot, takeBusy } from '../frame/slot'

/** The entries of the phone's menu and bottom bar. On the wide page the same names open their screens in the slot. */
interface Entry extends PhoneEntry {
  /** What is done on either layout before the screen opens. */
  readonly before?: () => void
  readonly wide?: () => void
}

const page = (screen: ScreenId) => (): void => {
  takeBusy()
  morvane.app.common_launchscreen(screen)
}
const inSlot = (screen: ScreenId) => (): void => openInSlot(screen)
const serviceHub = (): void => morvane.app.customizeServiceRequestMenu?.()
/** These two have a way of their own past the gate for minors. */
const ungatedPage = (screen: ScreenId) => (): void => morvane.util.launchScreen(screen)
const fromMenu = (screen: ScreenId, open: (screen: ScreenId) => () => void) => (): void => {
  publish({ FROMPROFILE: 'Dashboardmenu' })
  open(screen)()
}
const deposits = (screen: ScreenId, contactDetails: string): Entry => ({
  withoutAccounts: 'waits',
  contactDetails,
  open: page(screen),
  before: () => void (fromDeposit = true),
})

const entries = {
  funAccount: {
    withoutAccounts: 'waits',
    microfinance: 'refused',
    open: () => {
      takeBusy()
      morvane.util.launchScreen(ownLanding())
    },
    wide: () => morvane.app.showHomeScreen?.(),
  },
  funTransferlist: {
    withoutAccounts: 'opens',
    contactDetails: 'Transfer',
    open: page('UIUX_TransferMenu'),
    wide: inSlot('UIUX_TransferMenu'),
    before: () => markBottomBar('transferbtn'),
  },
  funpayment: {
    withoutAccounts: 'opens',
    contactDetails: 'Payment',
    open: page('UIUX_PaymentsRecharge'),
    wide: inSlot('UIUX_PaymentsRecharge'),
    before: () => markBottomBar('paymentBtn'),
  },
  funServices: {
    withoutAccounts: 'opens',
    contactDetails: 'Service',
    open: serviceHub,
    wide: serviceHub,
  },
  funAssistedServices: { withoutAccounts: 'waits', open: page('UIUX_AssistedServicesMBMenu') },
  IPOMenu_fn: {
    withoutAccounts: 'waits',
    open: page('UIUX_IPOMenu'),
    wide: inSlot('UIUX_IPOMenu'),
  },
  funprofSet: {
    withoutAccounts: 'opens',
    contactDetails: 'Profile',
    open: inSlot('UIUX_ProfileSettingsMain'),
    wide: inSlot('UIUX_ProfileSettingsMain'),
  },
  plimsy: {
    withoutAccounts: 'waits',
    open: page('UIUX_PlimsyAccount'),
    wide: page('UIUX_PlimsyAccount'),
  },
  funContactUs: {
    withoutAccounts: 'opens',
    contactDetails: 'ContactUs',
    microfinance: 'refused',
    open: fromMenu('UIUX_Help', ungatedPage),
    wide: ungatedPage('UIUX_Help'),
  },
  investToggFun: {
    withoutAccounts: 'waits',
    contactDetails: 'Investment',
    open: page('UIUX_WealthManagement'),
    wide: inSlot('UIUX_WealthManagement'),
  },
  ListinvestToggFun: {
    withoutAccounts: 'waits',
    contactDetails: 'Investment',
    open: ungatedPage('UIUX_WealthManagement'),
    wide: () => {
      gBack = 'DashboardList'
      morvane.util.launchSubScreen('UIUX_WealthManagement', landingSlot)
    },
  },
  dep_summary: deposits('UIUX_DepositSummary', 'FD'),
  RDep_summary: deposits('UIUX_RDepositSummary', 'RD'),
  applyInsuranceIB: {
    withoutAccounts: 'opens',
    contactDetails: 'ApplyInsurance',
    open: page('UIUX_ApplyInsurance'),
    wide: inSlot('UIUX_ApplyInsurance'),
  },
  funCardlessCash: { withoutAccounts: 'waits', open: page('UIUX_CardlessWithdrawal') },
  digiLocker: { withoutAccounts: 'waits', microfinance: 'refused', open: openDigiLocker, wide: openDigiLocker },
  funFingerprint: {
    withoutAccounts: 'opens',
    contactDetails: 'Finger',
    microfinance: 'refused',
    open: ungatedPage('UIUX_Fingerprint'),
  },
} satisfies Record<string, Entry>
type EntryName = keyof typeof entries

function run(name: EntryName): void {
  const entry: Entry = entries[name]
  hideSideBar()
  entry.before?.()
  if (!lmobile && entry.wide) return entry.wide()
  closeOverlays()
  runPhoneEntry(`morvane.app.${name}()`, entry)
}

/** Face login can be registered on Android alone. */
function funFRS(): void {
  hideSideBar()
  if (morvane.plugin.deviceType() !== 'ANDROID') return
  const open = fromMenu('UIUX_FRSregistration', page)
  runPhoneEntry('morvane.app.funFRS()', { withoutAccounts: 'waits', contactDetails: 'FRS', open })
}

const runs = Object.keys(entries).map((name) => [name, () => run(name as EntryName)])
export const phoneMenuOps = { ...(Object.fromEntries(runs) as Record<EntryName, () => void>), funFRS }
