/*
 * Opens the map page in a frame on a sheet and turns what happens there into the answer to the
 * app's call. Each operation hands `showMap` a function that starts the page in its own way; it
 * runs once the frame has loaded and the page has been given its callbacks.
 */
import { operation, Refusal } from '../common/answer'
import { whereAmI } from '../common/places'
import type { AndroidBridge, MapPage } from '../contract'
import { line, sheet } from './sheet'

/** The map above the app. Answers the point that was picked, or that it was closed without one. */
function showMap(language: string, display: (page: MapPage) => void): Promise<object> {
  return new Promise((resolve, reject) => {
    const frame = Object.assign(document.createElement('iframe'), { src: `Map.html?lang=${language}`, title: 'Map' })
    Object.assign(frame.style, { width: '100%', height: 'calc(100% - 56px)', border: '0' })
    const dialog = sheet('Map', [frame], () => resolve({ status: 'closed' }))
    frame.addEventListener('load', () => {
      const page = frame.contentDocument && (frame.contentWindow as MapWindow)
      // A frame also reports `load` for an error page, so the page counts as the map only if it
      // has `initializmap`.
      if (!page?.initializmap) {
        reject(new Refusal({ errorCode: 'MRV-CNT-200', errorMessage: 'The map could not be opened' }))
        return dialog.close()
      }
      // Set before `display` runs, so that the page finds both callbacks from its first step.
      page.markerLocation = {
        getCurrLoc: () =>
          void whereAmI().then(
            ({ latitude, longitude }) =>
              page.getCurrentPosition({ locationLatitude: latitude, locationLongitude: longitude }),
            () => sheet('Location', [line('This phone does not know where it is.')], () => {}),
          ),
        fetchloc: (picked) => {
          // Closing the sheet calls `resolve` with `closed` too, but a promise keeps its first
          // result, so the picked point stands.
          resolve(JSON.parse(picked) as object)
          dialog.close()
        },
      }
      display(page)
    })
  })
}

export const maps = (language: () => string): Partial<AndroidBridge> => ({
  launchMap: operation((order) => showMap(language(), (page) => page.showPosition(JSON.stringify(order)))),
  routeMap: operation(async ({ fromLocation, toLocation }) => {
    // The phone's position is asked for only when no start is given, and is written like
    // `12.5,55.7`. If it cannot be found, the call fails before a map opens.
    const from = fromLocation || (await whereAmI().then(({ latitude, longitude }) => `${latitude},${longitude}`))
    return showMap(language(), (page) => page.initializmap.route(JSON.stringify({ fromLocation: from, toLocation })))
  }),
  selectArea: operation(async (order) => {
    const { latitude, longitude } = await whereAmI()
    const centre = JSON.stringify({ locationlatitude: latitude, locationlongitude: longitude })
    return showMap(language(), (page) => page.initializmap.select(JSON.stringify(order), centre))
  }),
})
