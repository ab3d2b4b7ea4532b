import './contract'
import { screenOps } from '#morvane'
import { setShown } from '#core'
import { tabs } from './places'

/** The account dashboard of customers who have accounts and a microfinance loan. */
screenOps({
  load_UIUX_MFISAAccountDashboard: () => morvane.app.load_UIUX_AccountDashboard?.(),
  UIUX_MFISAAccountDashboard_Shown: () => morvane.app.UIUX_AccountDashboard_Shown?.(),
  /** A microfinance loan is served at the branch: the services of other loans do not fit it. */
  showSAMFIAccountDashboardTab: () => {
    document.getElementById(tabs.loans.tab)?.addEventListener('click', () => setShown(tabs.loans.block, false))
  },
})
