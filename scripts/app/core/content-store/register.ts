/*
 * Keeps the app's content by key in the global `storeData`, which starts empty.
 */
import './contract'
import { provide } from '#morvane'
import { merged } from './merge'

globalThis.storeData = {}
provide(morvane.app, {
  storeContent: (key, value) => {
    // When the merge gives undefined, the old value stays.
    const next = merged(storeData[key], value)
    if (next !== undefined) storeData[key] = next
  },
  retrieveContent: (key) => storeData[key] as never,
})
