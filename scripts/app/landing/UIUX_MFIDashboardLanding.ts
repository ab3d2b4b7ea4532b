import { screenOps } from '#morvane'
import './contract'

/** The landing of microfinance customers: the page lists the landing's own script after this one. */
screenOps({
  load_UIUX_MFIDashboardLanding: () => morvane.app.load_UIUX_DashboardLanding?.(),
  UIUX_MFIDashboardLanding_Shown: () => morvane.app.showDemo?.(),
})
