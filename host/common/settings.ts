/*
 * Builds the settings part of the bridge over a browser store. Keys are kept under the prefix, so
 * hosts with different prefixes can share one store.
 */
import type { AndroidBridge } from '../contract'

/** The container's own settings: they outlive the page's store. */
export function nativeSettings(
  storage: Storage,
  defaults: Readonly<Record<string, string>>,
  prefix = 'container.',
): Partial<AndroidBridge> {
  // A stored empty text counts as set: only a missing key falls to the default, then to an empty
  // text.
  const get = (key: string): string => storage.getItem(prefix + key) ?? defaults[key] ?? ''
  const set = (key: string, value: string): void => {
    if (storage.getItem(prefix + key) !== value) storage.setItem(prefix + key, value)
  }
  return {
    getSettingsValue: get,
    setSetting: set,
    setSettingsValue: (text) =>
      Object.entries(JSON.parse(text) as Record<string, string>).forEach(([key, value]) => set(key, value)),
    // The values passed in are ignored: with `indianFormats`, `{"LANGUAGE":""}` gives
    // `{"Settings":{"LANGUAGE":"en"}}` until another is stored.
    getAllSettingsValue: (text) =>
      JSON.stringify({
        Settings: Object.fromEntries(Object.keys(JSON.parse(text) as object).map((key) => [key, get(key)])),
      }),
    getOtpflag: () => get('OTPFLAG'),
    // `{"a":"1","b":"2"}` is kept as `a:1%b:2%`.
    setScreenMapping: (text) =>
      set(
        'SCREENMAP',
        Object.entries(JSON.parse(text) as Record<string, string>)
          .map(([key, layout]) => `${key}:${layout}%`)
          .join(''),
      ),
    getScreenMap: () => get('SCREENMAP'),
  }
}

export const indianFormats = {
  LANGUAGE: 'en',
  DATEFORMAT: 'dd-MMM-yyyy',
  TIMEFORMAT: 'HH:mm:ss',
  DECIMALSEPARATOR: '.',
  NUMBERMASK: 'LAKH',
  MORVANESENDLOG: 'N',
  AUDITLOGREQUIRED: 'N',
  OTPFLAG: 'PlainText',
}
