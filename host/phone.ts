import { container } from './common/container'
import { fetchAheadIn } from './common/hints'
import { places } from './common/places'
import { indianFormats, nativeSettings } from './common/settings'
import { transport } from './common/transport'
import type { AndroidBridge } from './contract'
import { camera } from './phone/camera'
import { addressBook } from './phone/contacts'
import { database, runSql } from './phone/database'
import { device, extensionServices } from './phone/device'
import { useDeviceStorage } from './phone/device-storage'
import { files, serveSavedPages } from './phone/files'
import { maps } from './phone/maps'
import { messages } from './phone/messages'
import { secrets } from './phone/secrets'
import { Shelf } from './phone/shelf'
import { keptState, type Phone } from './phone/state'
import { orientation, turning } from './phone/turning'
import { views } from './phone/views'

/** A browser playing the native app on the phone of one customer: `/phone?user=resident&os=ios&device=tablet`. */
const asked = new URLSearchParams(location.search)
const user = asked.get('user') ?? 'resident'
const isIos = asked.get('os') === 'ios'
const sizes = { phone: [390, 844], small: [600, 960], tablet: [820, 1180] } as const
const kind = (asked.get('device') ?? 'phone') as keyof typeof sizes
const deviceId = `device-${user}`

const browserStorage = localStorage
/** Signing out of the web site, which runs in the same browser, leaves what is the container's. */
const own = `container.phone.${user}`
const settings = nativeSettings(browserStorage, { ...indianFormats, THEME: 'HalvernUIUX_Mobile' }, `${own}.container.`)
useDeviceStorage(browserStorage, `${own}.store.`)
fetchAheadIn(settings.getSettingsValue!('LANGUAGE'))
const firstPage = (document.documentElement.dataset.opens ?? 'UIUX_PRELOGIN') as ScreenId

const turned = turning(sizes[kind], settings.setScreenMapping!)
let hearsBack = false
const kept = keptState(browserStorage, `${own}.state`, isIos)
const phone: Phone = {
  isIos,
  state: kept.state,
  change: (changes) => {
    kept.change(changes)
    identify()
  },
  isRotationLocked: turned.isLocked,
  pressBack: () => {
    const sheets = document.querySelectorAll<HTMLDialogElement>('dialog.phone-sheet')
    if (sheets.length) [...sheets].at(-1)!.close()
    else if (hearsBack) (globalThis as { backPressed?: () => void }).backPressed?.()
  },
}
globalThis.halvernPhone = phone

/** An Android phone's second hash names its SIM cards: so the bank notices another one. */
function identify(): void {
  const sims = isIos ? '' : `-sim-${[kept.state.sim1, kept.state.sim2].filter(Boolean).join('+')}`
  const values = {
    'PLUGIN.OS': isIos ? 'iOS' : 'Android',
    'PLUGIN.APPID': 'HALVERNMB',
    'PLUGIN.DEVICEID': deviceId,
    // An iPhone's user is created under its device id and signs in by this hash: the two have to be the same.
    'PLUGIN.HASHKEY1': isIos ? deviceId : `${deviceId}-1`,
    'PLUGIN.HASHKEY2': `${deviceId}-2${sims}`,
  }
  for (const [key, value] of Object.entries(values)) localStorage.setItem(key, value)
}

const shelf = new Shelf(own)
const run = runSql(phone, own)
serveSavedPages(shelf)

globalThis.Android = container<AndroidBridge>({
  ...settings,
  ...transport,
  ...device(phone),
  ...camera(phone),
  ...addressBook(phone),
  ...places,
  ...files(shelf),
  ...database(run),
  ...secrets(phone, shelf),
  ...views,
  ...maps(() => settings.getSettingsValue!('LANGUAGE')),
  ...messages(phone, deviceId, run),
  ...turned.bridge,
  overrideEventsDefault: (text) => {
    hearsBack = (JSON.parse(text) as { backButtonEvent?: string }).backButtonEvent === 'on'
  },
  initLocalStorage: identify,
  // A new build may bring new screens: iOS, which maps none that it is given, is never given an old map.
  getScreenMap: () => (isIos ? '' : settings.getScreenMap!()),
  loadFirstPage: () => {
    morvane.plugin.setDeviceOrientation(orientation())
    morvane.util.launchScreen(firstPage)
  },
  getFirstPage: () => firstPage,
  getDeviceType: () => (isIos ? 'IOS' : 'ANDROID'),
  getDevice: () => (kind === 'phone' ? 'PHONE' : 'TABLET'),
  getPPI: () => '160',
  getUUID: () => deviceId,
  getAppVersion: () => '1.0.0',
})
globalThis.NSService = extensionServices(phone)
