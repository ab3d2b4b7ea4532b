/*
 * Defines the settings and puts the catalogue readers on morvane.app as it loads.
 */
import './contract'
import { provide } from '#morvane'
import { getJSONfileData, loadLits, loadMessages } from './files'
import { defineSettings } from './settings'

defineSettings()
document.addEventListener('DOMContentLoaded', () => {
  // An answer other than these two leaves both flags false.
  const device = morvane.plugin.deviceType()
  isAndroid = device === 'ANDROID'
  isIOS = device === 'IOS'
})

provide(morvane.app, {
  ba: {},
  loadMessages,
  loadLits,
  getJSONfileData,
  toggleRecentTrxnAcc: () => {
    fromRecentTrxn = true
  },
})
