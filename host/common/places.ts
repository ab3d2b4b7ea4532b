/*
 * Answers the page's question for the device's position from the browser's geolocation:
 * coordinates go to the success callback, while an error, such as no position within ten seconds,
 * becomes a `Refusal`.
 */
import type { AndroidBridge } from '../contract'
import { operation, Refusal } from './answer'

/** Where the device is, as the browser knows it. */
export const whereAmI = (): Promise<{ latitude: number; longitude: number }> =>
  new Promise((resolve, reject) => {
    navigator.geolocation.getCurrentPosition(
      ({ coords: { latitude, longitude } }) => resolve({ latitude, longitude }),
      ({ message }) => reject(new Refusal({ errorCode: 'MRV-CNT-208', errorMessage: message })),
      { timeout: 10_000 },
    )
  })

export const places: Partial<AndroidBridge> = { getPresentLatLong: operation(whereAmI) }
