import { accountDashboard, dashboardOf } from '#core'

/** Back to the deposits: the phone has them on its home, the web on a dashboard. */
export function toDeposits(module = 'Deposit'): void {
  const { app, util } = morvane
  fromDeposit = true
  app.startLoader()
  if (lmobile) util.launchScreen(dashboardOf(gCustomerContext.customer_type))
  else app.customScreenLaunch(module, 'Back', accountDashboard())
}

/** Who came from the web's search returns to it. */
export function toOpener(): void {
  if (lmobile || gmenu !== 'search') return toDeposits()
  morvane.app.customScreenLaunch('Deposit', 'Back', 'UIUX_GlobalSearch')
}
