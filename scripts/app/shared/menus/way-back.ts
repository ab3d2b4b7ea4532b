/** Back to the menu that a screen was opened from, as `openScreen` leads on. */
export function backToMenu(menu: ScreenId, module = ''): void {
  if (!lmobile) return void morvane.app.customScreenLaunch(module, 'Back', menu)
  gMbBackNav.screen.subscreen = menu
  morvane.util.launchScreen(menu)
}

/** To where visitors choose what they can do before anybody signs in. */
export const backToStart = (): void => morvane.util.launchScreen(lmobile ? 'UIUX_PRELOGIN' : 'UIUX_LOGIN')
