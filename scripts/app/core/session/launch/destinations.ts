/*
 * Collects the handlers behind menu entries and buttons that lead home, to a service, to the
 * device's browser or to a notice. Those that need the customer's accounts go through
 * withAccounts, which opens the screen at once or leaves the call waiting until the accounts are
 * in. The others launch directly, some choosing their way by lmobile.
 */
import { answeredBy } from '../../page/device'
import { literal, say } from '../../page/messages/kit'
import { partnerAddress } from '../../bank/partners/address'
import { ownLanding } from '../login-chain/customer-type'
import { slot } from './landing-shell'
import { runPhoneEntry } from './phone-entry'

/** Opens a screen that needs the customer's accounts. */
const withAccounts = (call: string, screen: ScreenId): void =>
  runPhoneEntry(call, { withoutAccounts: 'waits', open: () => morvane.app.common_launchscreen(screen) })

const openDashboard = (): void => morvane.util.launchScreen(ownLanding())
const goHome = (): void => {
  morvane.app.startLoader()
  openDashboard()
}

export const destinations = {
  homeClickEvent: () => {
    if (lmobile) globalThis.hideSideBar?.()
    openDashboard()
  },
  closeFDRDSummary: goHome,
  backFDRDSummaryMenu: () => {
    // The flag counts for one way back only: it is cleared before the summary menu opens, so the
    // next call goes home.
    if (!fromBookDeposit) return goHome()
    fromBookDeposit = false
    morvane.app.startLoader()
    morvane.util.launchScreen('UIUX_FDRDSummaryMenu')
  },
  // On the web the menu is put straight into the landing's slot, without stepBackFor, so the
  // landing's own parts stay visible.
  redirectToSR: () =>
    lmobile
      ? morvane.util.launchScreen('UIUX_ServiceRequestMenu')
      : morvane.util.launchSubScreen('UIUX_ServiceRequestMenu', slot),
  redirectToPage: (address) => {
    const url = partnerAddress(address)
    if (!url) return void say('BA_GENERIC_ERROR')
    morvane.plugin.openUrl({ url, ...answeredBy('successMobBrowser', 'failureMobBrowser') })
    Object.assign(morvane.app, { successMobBrowser: () => {}, failureMobBrowser: () => {} })
  },
  // The text must name this very operation, because it is what runs again once the accounts are
  // in.
  onClickUsefulLinksMenuMB: () => withAccounts('morvane.app.onClickUsefulLinksMenuMB()', 'UIUX_UsefulLinks'),
  globalSearchDebitCard: () => {
    if (!lmobile) return
    gdebitFlagFrom = ''
    withAccounts('morvane.app.globalSearchDebitCard()', 'UIUX_DebitCardMain')
  },
  popUpComingSoon: () =>
    void say('BA-COM-INFO', 'Currently available in Internet Banking! Coming soon in Mobile Banking too...'),
  comingSoonUpi: () => void say('BA_COM_INFO', literal('LIT_Coming_Soon')),
  getCMScardlist: () => morvane.app.CMScardlist(),
} satisfies Partial<MorvaneApp>
