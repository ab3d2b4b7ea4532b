import { accountDashboard, dashboardOf } from '#core'
import { backToSearch } from '../shared/service-menu/kit'

/** Back to the deposits: the phone has them on its home, the web on a dashboard. */
export function toDeposits(module = 'Deposit', dashboard = accountDashboard()): void {
  const { app, util } = morvane
  fromDeposit = true
  app.startLoader()
  if (lmobile) util.launchScreen(dashboardOf(gCustomerContext.customer_type))
  else app.customScreenLaunch(module, 'Back', dashboard)
}

/** Who came from the web's search returns to it. */
export function toOpener(dashboard?: ScreenId): void {
  if (!lmobile && gmenu === 'search') backToSearch()
  else toDeposits('Deposit', dashboard)
}
