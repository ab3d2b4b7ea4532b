import { typed } from './entry'

/** The offline demo exists only where the deployment gives it a password. */
export function isDemoPassword(secret: string): boolean {
  const password = morvane.plugin.retrieve('HALVERNDEMOPASS')
  return Boolean(password) && secret === password
}

/** No request is sent from here on, until the page is loaded anew. */
export function enterDemo(): void {
  gOffline = true
  morvane.plugin.setSetting('UCICSELF', typed('username'))
  morvane.app.startLoader()
  morvane.util.launchScreen('UIUX_DashboardLanding')
}
