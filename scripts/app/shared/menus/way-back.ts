/** Back to the menu that a screen was opened from: a page of its own on the phone, in the landing's place on the web. */
export function backToMenu(menu: ScreenId): void {
  if (!lmobile) return void morvane.app.customScreenLaunch('', 'Back', menu)
  gMbBackNav.screen.subscreen = menu
  morvane.util.launchScreen(menu)
}
