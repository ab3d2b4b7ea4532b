import { operation } from './common/answer'
import { container } from './common/container'
import { indianFormats, nativeSettings } from './common/settings'
import { transport } from './common/transport'
import './contract'
import { camera } from './phone/camera'
import { device, extensionServices } from './phone/device'
import { useDeviceStorage } from './phone/device-storage'
import { textMessages } from './phone/messages'

/** A browser playing the native app on the phone of one customer: `/phone?user=resident&os=ios&device=tablet`. */
const asked = new URLSearchParams(location.search)
const user = asked.get('user') ?? 'resident'
const isIos = asked.get('os') === 'ios'
const isTablet = asked.get('device') === 'tablet'
const deviceId = `device-${user}`

const browserStorage = localStorage
const settings = nativeSettings(browserStorage, { ...indianFormats, THEME: 'HalvernUIUX_Mobile' }, `phone.${user}.container.`)
useDeviceStorage(browserStorage, `phone.${user}.store.`)
const firstPage = (document.documentElement.dataset.opens ?? 'UIUX_PRELOGIN') as ScreenId

globalThis.Android = container({
  ...settings,
  ...transport,
  ...device,
  ...camera,
  ...textMessages(deviceId),
  initLocalStorage: () => {
    const values = { 'PLUGIN.OS': isIos ? 'iOS' : 'Android', 'PLUGIN.APPID': 'HALVERNMB', 'PLUGIN.DEVICEID': deviceId, 'PLUGIN.HASHKEY1': `${deviceId}-1`, 'PLUGIN.HASHKEY2': `${deviceId}-2` }
    for (const [key, value] of Object.entries(values)) localStorage.setItem(key, value)
  },
  loadFirstPage: () => morvane.util.launchScreen(firstPage),
  getFirstPage: () => firstPage,
  getDeviceType: () => (isIos ? 'IOS' : 'ANDROID'),
  getDevice: () => (isTablet ? 'TABLET' : 'PHONE'),
  getPPI: () => '160',
  getScreenSize: () => (isTablet ? '820X1180' : '390X844'),
  getUUID: () => deviceId,
  getAppVersion: () => '1.0.0',
  getDeviceInformation: operation(() => ({ connectionType: navigator.onLine ? 'WIFI' : 'No-Connection' })),
})
globalThis.NSService = extensionServices
