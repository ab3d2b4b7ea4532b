const hub = 'UIUX_TransferMenu'

/** Leaves a transfer screen for another that is not the hub. */
export function leaveFor(screen: ScreenId, module: string): void {
  leave(screen, 'transfer', { subScreen: '', fromModule: module })
}

/** On the web the hub marks the entry that the customer comes back from, by its module. */
export function leaveForTransfers(module: string): void {
  leave(hub, 'Transfers', { subScreen: hub, fromModule: module })
}

function leave(screen: ScreenId, heading: string, wayBack: typeof gBackNavigation.screen): void {
  if (lmobile) {
    gMbBackNav.screen.subscreen = screen
    return morvane.util.launchScreen(screen)
  }
  gBackNavigation.screen = wayBack
  morvane.app.customScreenLaunch(heading, 'Back', screen)
}
