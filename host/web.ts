/*
 * Lets a browser tab answer the calls of the Android bridge, which scripts find under
 * globalThis.Android. While loading, it settles the language first and only then fetches ahead for
 * it. The bridge is put together from groups of operations, and an operation that cannot do its
 * work throws a Refusal with a code and a message. The settings and the start values both use
 * localStorage.
 */
import { operation, Refusal } from './common/answer'
import { container } from './common/container'
import { fetchAheadIn } from './common/hints'
import { openInBrowser } from './common/open-address'
import { pickFile } from './common/pick-file'
import { handOver } from './common/pictures'
import { places } from './common/places'
import { randomId } from './common/random-id'
import { bytesOf, fileOf, saveOnComputer } from './common/saved-file'
import { indianFormats, nativeSettings } from './common/settings'
import { askMiddlewareAhead, transport } from './common/transport'
import type { AndroidBridge } from './contract'

/** The internet-banking site's container: the browser itself. */
const settings = nativeSettings(localStorage, { ...indianFormats, THEME: 'HalvernUIUX' })
/**
 * The page's data-opens attribute picks the first screen, and without it the login opens. The cast
 * checks nothing at run time, so the attribute must hold an existing screen's name.
 */
const firstPage = (document.documentElement.dataset.opens ?? 'UIUX_LOGIN') as ScreenId

// The app starts in the language that the bank's site or an earlier visit has chosen, not in English first.
const [, chosen] = /(?:^|; )Selected_Language=(en|hi|ka|ta)/.exec(document.cookie) ?? []
// A cookie string 'a=1; Selected_Language=hi' sets 'hi'. Without a match chosen is undefined and
// the stored language stays. The next line reads the setting back, so this has to come before it.
if (chosen) settings.setSetting!('LANGUAGE', chosen)
fetchAheadIn(settings.getSettingsValue!('LANGUAGE'))
askMiddlewareAhead()

/** One id for this browser, made at its first visit. */
function browserId(): string {
  const known = settings.getSettingsValue!('BROWSERID')
  if (known) return known
  settings.setSetting!('BROWSERID', randomId())
  // Answers with the id as it was stored, not as it was made. The setting must be readable right
  // after it is written, since the recursion ends only when it is found.
  return browserId()
}

/** A saved file is the browser's own from then on: it offers to open it. */
const files: Partial<AndroidBridge> = {
  saveBase64ToPdf: operation(({ fileName, extension, base64 }) => {
    const name = `${String(fileName)}.${String(extension)}`
    saveOnComputer(name, fileOf(name, bytesOf(String(base64))))
    return { filePath: name }
  }),
  fileOpen: operation(() => ({})),
  startCameraUsingApi: operation(async (order) => {
    const picture = await pickFile('image/*')
    if (!picture) throw new Refusal({ errorCode: 'MRV-CNT-202', errorMessage: 'No picture was chosen' })
    return handOver(order, picture.address)
  }),
}

// Where names collide the later entry wins, so an operation written out below replaces one of the
// same name from the groups.
globalThis.Android = container<AndroidBridge>({
  ...settings,
  ...transport,
  ...places,
  ...files,
  openBrowser: operation(({ url }) => {
    if (!openInBrowser(String(url)))
      throw new Refusal({ errorCode: 'MRV-CNT-209', errorMessage: 'The browser held the window back' })
    return {}
  }),
  getDeviceInformation: operation(() => ({ connectionType: navigator.onLine ? 'WIFI' : 'No-Connection' })),
  initLocalStorage: () => {
    const values = {
      MORVANESERVERURL: document.documentElement.dataset.middleware ?? '',
      'PLUGIN.OS': 'WEBCONTAINER',
      'PLUGIN.APPID': 'HALVERNIB',
      'PLUGIN.DEVICEID': browserId(),
      'PLUGIN.HASHKEY1': browserId(),
      'PLUGIN.HASHKEY2': browserId(),
    }
    // Overwrites the values at each call, so a middleware address changed in the page replaces the
    // one stored before.
    for (const [key, value] of Object.entries(values)) localStorage.setItem(key, value)
  },
  loadFirstPage: () => morvane.util.launchScreen(firstPage),
  getFirstPage: () => firstPage,
  getDeviceType: () => 'WEBCONTAINER',
  getDevice: () => 'WEB',
  getPPI: () => '160',
  // A screen of 1920 by 1080 gives '1920X1080', with a capital X.
  getScreenSize: () => `${screen.width}X${screen.height}`,
  getUUID: browserId,
  getAppVersion: () => '1.0.0',
})
globalThis.NSService = container({})
