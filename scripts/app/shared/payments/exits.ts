import type { HubModule } from './contract'

const hub = 'UIUX_PaymentsRecharge'

/** Back to the payments hub, which opens at the entry of this module. */
export function backToHub(module: HubModule): void {
  gBackNavigation.screen.fromModule = module
  if (!lmobile) return void morvane.app.customScreenLaunch('Payments', 'Back', hub)
  gMbBackNav.screen.subscreen = hub
  morvane.util.launchScreen(hub)
}

/** On to another screen of payments: a page of its own on the phone, in the landing's place on the web. */
export function openPayments(screen: ScreenId): void {
  if (lmobile) morvane.app.common_launchscreen(screen)
  else morvane.app.customScreenLaunch('Payments', 'Front', screen)
}
