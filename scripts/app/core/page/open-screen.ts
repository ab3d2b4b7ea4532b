/** On to another screen: a page of its own on the phone, in the landing's place on the web. */
export function openScreen(screen: ScreenId, module = ''): void {
  if (lmobile) morvane.app.common_launchscreen(screen)
  else morvane.app.customScreenLaunch(module, 'Front', screen)
}
