import { getFile } from '../morvane/general/files'
import { settingsPath } from '../morvane/general/paths'

/**
 * The device store: texts that outlive the page. On the web the session's own values, and the audit log that names the
 * session, live with the tab alone: a shared computer keeps no session after the window is closed, and whoever signs in
 * beside it is somebody else.
 */
const sessionKeys = new Set(['SERVER.SESSIONID', 'SERVER.REQUESTKEY', 'USERID', 'MORVANEAUDITLOG', 'SIGNEDOUT'])
const place = (key: string): Storage =>
  sessionKeys.has(key) && Android.getDeviceType() === 'WEBCONTAINER' ? sessionStorage : localStorage

/** Reading costs nothing, writing reaches beyond the page: what is there already is not written again. */
export function store(key: string, value: unknown): void {
  const storage = place(key)
  const text = value === null || value === undefined || value === '' ? null : String(value)
  if (text === storage.getItem(key)) return
  if (text === null) storage.removeItem(key)
  else storage.setItem(key, text)
}

export const retrieve = (key: string): string | null => place(key).getItem(key)

/** The browser's container keeps its own settings in the same place; those are not the page's to empty. */
function emptyStore(lasting: readonly string[] = []): void {
  const stays = new Set(lasting)
  for (const key of Object.keys(localStorage))
    if (!key.startsWith('container.') && !stays.has(key)) localStorage.removeItem(key)
  for (const key of sessionKeys) sessionStorage.removeItem(key)
}

/** The customer's other tabs read the site's settings and layouts at any moment, and none of these is a secret. */
export function clearStorage(): void {
  const layouts = pairsIn(Android.getScreenMap()).map(([key]) => key)
  emptyStore([...Object.keys(settingsFile()), ...layouts, 'ORIENTATION', 'PLUGIN.OS', 'PLUGIN.DEVICETYPE'])
  morvane.plugin.initializeStorage()
}

export function wipeOut(record: object): void {
  emptyStore()
  Android.wipeOut(JSON.stringify(record))
}

/** Fills the store at every start: the settings file first, then what the container says. */
export function initializeStorage(): void {
  const { plugin, data } = morvane
  for (const [key, value] of Object.entries(settingsFile())) plugin.store(key, value)
  const language = plugin.language()
  Android.initLocalStorage()
  Android.setDisplayInfo()
  plugin.store('LANGUAGE', language)
  plugin.store('PLUGIN.DEVICETYPE', Android.getDeviceType())
  plugin.store('MORVANESENDLOG', Android.getSettingsValue('MORVANESENDLOG'))
  plugin.store('AUDITLOGREQUIRED', Android.getSettingsValue('AUDITLOGREQUIRED'))
  plugin.store('OTPFLAG', Android.getOtpflag())
  plugin.store('THEME', plugin.getCurrentTheme())
  data.devicetype = plugin.retrieve('PLUGIN.DEVICETYPE') ?? ''
  const map = Android.getScreenMap()
  if (map) storeScreenMap(map)
  else Android.lockRotationByDefault()
  data.loadProjectDetails()
}

function settingsFile(): Record<string, string> {
  const text = getFile(settingsPath)
  if (!text) return {}
  try {
    return (JSON.parse(text) as { Settings?: Record<string, string> }).Settings ?? {}
  } catch {
    return {}
  }
}

function storeScreenMap(map: string): void {
  for (const [key, layout] of pairsIn(map)) morvane.plugin.store(key, layout)
}

/** The map is a run of pairs, each followed by "%": whatever follows the last sign is no pair. */
const pairsIn = (map: string): (readonly [key: string, layout: string | undefined])[] =>
  map
    .split('%')
    .slice(0, -1)
    .map((pair) => pair.split(':'))
    .flatMap(([key, layout]) => (key ? [[key, layout] as const] : []))
