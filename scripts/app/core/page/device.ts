import { guard, type PluginRequest } from '#morvane'

/** The app runs in a browser, not on a phone. Which layout the page has is another question: `lmobile`. */
export const isWeb = (): boolean => morvane.plugin.deviceType() === 'WEBCONTAINER'

/** The container calls these operations of the app with its answer. */
export const answeredBy = (success: string, failure = success): PluginRequest => ({
  successCallback: `morvane.app.${success}`,
  failureCallback: `morvane.app.${failure}`,
})

let comeBack = (): void => {}
/** The view above the app has gone: whoever hears of it says so here. */
export const viewClosed = (): void => comeBack()

/** Opens an address in a view above the phone's app. What the customer does there, this page does not hear. */
export function openView(URL: string, answers: PluginRequest): void {
  const closed = new Promise<void>((resolve) => {
    comeBack = resolve
    // Who can touch the page again has no view above it.
    window.addEventListener('pointerdown', () => resolve(), { once: true, capture: true })
  })
  morvane.app.inUseUntil(closed)
  morvane.plugin.launchWebview({
    URL,
    postData: '',
    cancelButton: 'Y',
    ...answers,
    ...(morvane.plugin.deviceType() === 'IOS' && { trackURL: '' }),
  })
}

/**
 * Keeps a record on the phone, or forgets it. Signing out empties the store, but not the settings. A browser may be
 * somebody else's: it keeps nothing.
 */
export function keepOnPhone(place: string, record?: object): void {
  if (!isWeb()) morvane.plugin.setSetting(place, record ? JSON.stringify(record) : '')
}

export function keptOnPhone<Kept extends object>(place: string): Kept | undefined {
  const text = isWeb() ? '' : morvane.plugin.getPreference(place)
  return text ? guard(`The phone's ${place}`, () => JSON.parse(text) as Kept) : undefined
}
