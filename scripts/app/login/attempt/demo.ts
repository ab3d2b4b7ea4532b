import { typed } from './entry'

/** The offline demo exists only where the deployment gives it a password. */
export function isDemoPassword(secret: string): boolean {
  const password = morvane.plugin.retrieve('HALVERNDEMOPASS')
  return Boolean(password) && secret === password
}

/** No request is sent from here on, until the page is loaded anew. */
export function enterDemo(): void {
  const { app, plugin, util } = morvane
  gOffline = true
  plugin.setSetting('UCICSELF', typed('username'))
  app.loadOfflineData()
  app.buildContext({})
  app.setCustomerType?.()
  ploader = true
  util.launchScreen('UIUX_DashboardLanding')
}
