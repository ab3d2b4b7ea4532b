import { backToMenu } from '../menus/way-back'

const list = 'UIUX_ManageBeneficiary'

/** Opens the list of payees afresh. */
export function openPayeeList(): void {
  if (lmobile) return morvane.app.common_launchscreen(list)
  gBackNavigation.screen = { subScreen: '', fromModule: 'ManageBen' }
  morvane.app.customScreenLaunch('Transfers', 'Back', list)
}

/** The web's hub marks the entry of the module; the phone's opens on the tab of the payees. */
export function leaveForHub(module: 'AddBeneficiary' | 'ManageBen' | 'CreateSI' | 'ViewSI'): void {
  gBackNavigation.screen = { subScreen: '', fromModule: lmobile ? 'SI' : module }
  backToMenu('UIUX_TransferMenu', 'Transfers')
}
