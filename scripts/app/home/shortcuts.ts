/*
 * Holds what the home's shortcuts do when pressed. Some pass through `whenReady`, which opens at
 * once on the web and runs the phone's entry first on the phone; the others go straight to a hook
 * or a screen. Where the two need different screens, `lmobile` picks one.
 */
import { callHook } from '#morvane'
import { landingSlot, openScreen } from '#core'
import { toDeposits } from '../shared/deposits/exits'
import { whenReady } from './phone-gate'

const openDeposits = (): void => (lmobile ? morvane.app.common_launchscreen('UIUX_FDRDSummaryMenu') : toDeposits(''))

export const shortcutOps = {
  // The text names this same op, as the call that comes back to it, so both must be renamed
  // together.
  fn_addDeposit: (): void => whenReady('morvane.app.fn_addDeposit()', () => morvane.app.panValidation()),
  // The gates given here are spread last: 'opens' replaces the usual 'waits'.
  onClickBookDeposit: (): void =>
    whenReady('morvane.app.onClickBookDeposit()', openDeposits, {
      withoutAccounts: 'opens',
      contactDetails: 'Deposit',
    }),
  onClickRewards: (): void => {
    const open = (): void =>
      lmobile
        ? morvane.app.common_launchscreen('UIUX_OffersMenu')
        : morvane.app.common_launchsubscreen('UIUX_OffersMenu', landingSlot)
    whenReady('morvane.app.onClickRewards()', open, { contactDetails: 'Rewards', microfinance: 'refused' })
  },
  openHealthCover: (): void =>
    whenReady('morvane.app.openHealthCover()', () => {
      openScreen('UIUX_COVID19HealthInsurance')
    }),

  openFunds: (): void => void callHook('fnLaunchInvestment'),
  openIpo: (): void => {
    // Both flags are set before the hook is called, and exactly one is true: 'SA&MFI' sets this
    // one.
    globalThis.investmentFromMFIDashboard = gCustomerContext.customer_type === 'SA&MFI'
    investmentFromDashboard = !investmentFromMFIDashboard
    callHook('IPOMenu_fn')
  },
  openPension: (): void => morvane.app.common_launchscreen('UIUX_NPS'),
  openAccounts: (): void => morvane.app.showAccountDashboardScreen?.(),
}

declare global {
  /** The IPO menu leads back to the landing. */
  var investmentFromDashboard: boolean
  /** Or to that of the microfinance customers. */
  var investmentFromMFIDashboard: boolean | undefined
}
