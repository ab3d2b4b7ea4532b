import { refuse } from '#core'
import { backToMenu } from '../menus/way-back'

const hub = 'UIUX_TransferMenu'

/** Leaves a transfer screen for another that is not the hub. */
export function leaveFor(screen: ScreenId, fromModule: string): void {
  if (!lmobile) gBackNavigation.screen = { subScreen: '', fromModule }
  backToMenu(screen, 'transfer')
}

/** On the web the hub marks the entry that the customer comes back from, by its module. */
export function leaveForTransfers(fromModule: string): void {
  if (!lmobile) gBackNavigation.screen = { subScreen: hub, fromModule }
  backToMenu(hub, 'Transfers')
}

/**
 * Who has no account that could pay learns it before they fill anything in. While the accounts have not come, nobody
 * knows whether there are any.
 */
export const leaveWithoutAccounts = (leave: () => void): Promise<void> =>
  refuse(gCustomerContextFlag ? 'POPMSG_ID_398' : 'FT-ACCOUNTS-AWAITED').then(leave)
