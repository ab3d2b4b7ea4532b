/*
 * Keeps the session's shared values in one global record, merging on each store.
 */
import './contract'
import { provide } from '#morvane'
import { merged } from './merge'

globalThis.storeData = {}
provide(morvane.app, {
  storeContent: (key, value) => void merged(storeData, { [key]: value }),
  retrieveContent: (key) => storeData[key] as never,
})
