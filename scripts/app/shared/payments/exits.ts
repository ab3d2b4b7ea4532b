import { backToMenu } from '../menus/way-back'
import type { HubModule } from './contract'

/** Back to the payments hub, which opens at the entry of this module. */
export function backToHub(module: HubModule): void {
  gBackNavigation.screen.fromModule = module
  backToMenu('UIUX_PaymentsRecharge')
}
