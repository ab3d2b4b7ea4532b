import { backToHub, type HubModule } from '../shared/payments/kit'

/** Back to the bill desk: a menu of its own on the phone, a group of the hub on the web. */
export function backToBillDesk(module: HubModule): void {
  if (lmobile) morvane.util.launchScreen('UIUX_BillNestMenu')
  else backToHub(module)
}
