import { container } from './common/container'
import { indianFormats, nativeSettings } from './common/settings'
import { transport } from './common/transport'
import './contract'

/** The internet-banking site's container: the browser itself. */
const settings = nativeSettings(localStorage, { ...indianFormats, THEME: 'HalvernUIUX' })
const firstPage = (document.documentElement.dataset.opens ?? 'UIUX_LOGIN') as ScreenId

/** One id for this browser, made at its first visit. */
function browserId(): string {
  const known = settings.getSettingsValue!('BROWSERID')
  if (known) return known
  settings.setSetting!('BROWSERID', crypto.randomUUID())
  return browserId()
}

globalThis.Android = container({
  ...settings,
  ...transport,
  initLocalStorage: () => {
    const values = { 'PLUGIN.OS': 'WEBCONTAINER', 'PLUGIN.APPID': 'HALVERNIB', 'PLUGIN.DEVICEID': browserId(), 'PLUGIN.HASHKEY1': browserId(), 'PLUGIN.HASHKEY2': browserId() }
    for (const [key, value] of Object.entries(values)) localStorage.setItem(key, value)
  },
  loadFirstPage: () => morvane.util.launchScreen(firstPage),
  getFirstPage: () => firstPage,
  getDeviceType: () => 'WEBCONTAINER',
  getDevice: () => 'WEB',
  getPPI: () => '160',
  getScreenSize: () => `${screen.width}X${screen.height}`,
  getUUID: browserId,
  getAppVersion: () => '1.0.0',
})
globalThis.NSService = { nativeServiceExt: (text) => Android.launchWebview(text) }
