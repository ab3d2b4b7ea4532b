import './contract'
import { screenOps } from '#morvane'

/** The account dashboard of customers who have a microfinance loan alone. */
screenOps({
  load_UIUX_MFIAccountDashboard: () => morvane.app.load_UIUX_AccountDashboard?.(),
  UIUX_MFIAccountDashboard_Shown: () => morvane.app.UIUX_AccountDashboard_Shown?.(),
})
