/** Back to the menu that a screen was opened from, as `openScreen` leads on. */
export function backToMenu(menu: ScreenId): void {
  if (!lmobile) return void morvane.app.customScreenLaunch('', 'Back', menu)
  gMbBackNav.screen.subscreen = menu
  morvane.util.launchScreen(menu)
}
