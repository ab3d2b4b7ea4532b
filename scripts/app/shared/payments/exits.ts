import { openScreen } from '#core'
import { backToMenu } from '../menus/way-back'
import type { HubModule } from './contract'

/** Back to the payments hub, which opens at the entry of this module. */
export function backToHub(module: HubModule): void {
  gBackNavigation.screen.fromModule = module
  backToMenu('UIUX_PaymentsRecharge', 'Payments')
}

/** On to another screen of payments. */
export const openPayments = (screen: ScreenId): void => openScreen(screen, 'Payments')
