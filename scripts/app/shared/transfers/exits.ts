/** Leaves a transfer screen. On the web the hub marks the entry that the customer comes back from, by its module. */
export function leaveFor(screen: ScreenId, module: string): void {
  if (lmobile) {
    gMbBackNav.screen.subscreen = screen
    return morvane.util.launchScreen(screen)
  }
  const isHub = screen === 'UIUX_TransferMenu'
  gBackNavigation.screen = { subScreen: isHub ? screen : '', fromModule: module }
  morvane.app.customScreenLaunch(isHub ? 'Transfers' : 'transfer', 'Back', screen)
}
