import { leaveForHub } from '../shared/payees/kit'
import { backToSearch } from '../shared/service-menu/kit'

export function openInstructions(): void {
  if (lmobile) morvane.util.launchScreen('UIUX_ViewSI')
  else morvane.app.customScreenLaunch('Transfers', 'Front', 'UIUX_ViewSI')
}

/** The web has no menu of standing instructions: its hub marks the entry that the customer comes back from. */
export function leaveForMenu(module: 'CreateSI' | 'ViewSI'): void {
  if (lmobile) return morvane.util.launchScreen('UIUX_SIMenu')
  if (module === 'CreateSI' && gmenu === 'search') backToSearch()
  else leaveForHub(module)
}
