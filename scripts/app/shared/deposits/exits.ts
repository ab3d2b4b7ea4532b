import { accountDashboard, ownLanding } from '#core'
import { backToSearch } from '../service-menu/kit'

/** Back to the deposits: the phone has them on its home, the web on a dashboard. */
export function toDeposits(module = 'Deposit', dashboard = accountDashboard()): void {
  fromDeposit = true
  morvane.app.startLoader()
  if (lmobile) morvane.util.launchScreen(ownLanding())
  else morvane.app.customScreenLaunch(module, 'Back', dashboard)
}

/** Who came from the web's search returns to it. */
export function toOpener(module?: string, dashboard?: ScreenId): void {
  if (!lmobile && gmenu === 'search') backToSearch()
  else toDeposits(module, dashboard)
}
