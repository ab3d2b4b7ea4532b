import { callHook } from '#morvane'
import { holdsMinorProduct, messageText, payingAccounts, say } from '#core'
import { whenReady } from './phone-gate'

const slot = 'subLaunchDiv_col_col_div'

/** Why the customer cannot open a deposit; nothing when they can. */
function depositRefusal(): readonly [code: string, ...texts: string[]] | undefined {
  const { dob } = gCustomerContext
  if (!payingAccounts().length) return ['NO_CASA_ALERT']
  if ((gPlimsyAccHolder === 'YES' && gPlimsyAccNum) || (gOchrelAccHolder === 'YES' && gOchrelAccNum)) return ['PLIMSY_INFO_ALERT']
  if (morvane.app.getAge(dob) < Number(AGE_MINOR) && !holdsMinorProduct()) return ['BA-COM-ERROR', messageText('POPMSG_ID_295')]
  return undefined
}

export const shortcutOps = {
  fn_addDeposit: (): void => {
    if (!morvane.app.access_restriction_minoraccnt('UIUX_OpenNewDeposit')) return
    whenReady('morvane.app.fn_addDeposit()', () => {
      const refusal = depositRefusal()
      if (refusal) void say(...refusal)
      else callHook('getOrvixFpOptimised')
    })
  },
  onClickBookDeposit: (): void =>
    whenReady('morvane.app.onClickBookDeposit()', () => morvane.app.common_launchscreen('UIUX_FDRDSummaryMenu'), {
      withoutAccounts: 'opens', contactDetails: 'Deposit', microfinance: 'refused',
    }),
  onClickRewards: (): void => {
    const open = (): void => (lmobile ? morvane.app.common_launchscreen('UIUX_OffersMenu') : morvane.app.common_launchsubscreen('UIUX_OffersMenu', slot))
    whenReady('morvane.app.onClickRewards()', open, { contactDetails: 'Rewards', microfinance: 'refused' })
  },

  openFunds: (): void => void callHook('fnLaunchInvestment'),
  openIpo: (): void => {
    investmentFromDashboard = true
    callHook('IPOMenu_fn')
  },
  openPension: (): void => {
    if (isNRCustomer) void say('BA-COM-ERROR', messageText('NPS_ELIGIBLEERR'))
    else morvane.util.launchScreen('UIUX_NPS')
  },
  openAccounts: (): void => morvane.app.showAccountDashboardScreen?.(),
}

declare global {
  /** The IPO menu leads back to the landing. */
  var investmentFromDashboard: boolean
}
