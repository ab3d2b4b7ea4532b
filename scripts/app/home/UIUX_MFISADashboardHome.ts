import { callHook, screenOps } from '#morvane'

/** The home of customers who have accounts and microfinance loans. */
function load(): void {
  for (const family of ['SavingsAccount', 'CurrentAccount'] as const) {
    if (!morvane.app.retrieveContent(family)) morvane.app.storeContent(family, '[]')
    morvane.app.updateAccBalDet(family)
  }
  callHook('load_UIUX_DashboardHome')
}

screenOps({
  load_UIUX_MFISADashboardHome: load,
  UIUX_MFISADashboardHome_Shown: () => callHook('UIUX_DashboardHome_Shown'),
})
