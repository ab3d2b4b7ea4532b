import { accountDashboard, type DepositRow, ownLanding, replaceContent } from '#core'
import { chooseDeposit, chosenDeposit } from './chosen'
import { backToSearch } from '../service-menu/kit'

declare global {
  interface ContentKeys {
    /** The accounts are to open with the panel of the chosen deposit, once. */
    showsDeposit: boolean
  }
}

/** The phone's menu of a single deposit. */
export const depositMenu = (): ScreenId =>
  gCustomerContext.customer_type === 'MFI' ? 'UIUX_MFIDepositMenu' : 'UIUX_DepositMenu'

/** Back to the deposits: the phone has them on its home, the web on a dashboard. */
export function toDeposits(module = 'Deposit', dashboard = accountDashboard()): void {
  fromDeposit = true
  morvane.app.startLoader()
  if (lmobile) morvane.util.launchScreen(ownLanding())
  else morvane.app.customScreenLaunch(module, 'Back', dashboard)
}

/** On the site, to the panel of one deposit. */
export function toDeposit(row: DepositRow): void {
  chooseDeposit(row)
  replaceContent('showsDeposit', true)
  toDeposits('')
}

/** Who came from the web's search returns to it. */
export function toOpener(module?: string, dashboard?: ScreenId): void {
  if (!lmobile && gmenu === 'search') backToSearch()
  else toDeposits(module, dashboard)
}

/** One step back: what the phone opens from the menu of a deposit returns there. */
export function backToOpener(module?: string, dashboard?: ScreenId): void {
  if (lmobile && chosenDeposit()) morvane.util.launchScreen(depositMenu())
  else toOpener(module, dashboard)
}
