import './contract'
import { provide } from '#morvane'
import { addOrgtrIdToAppContext, appContext, getPreloginAppContext, preLoginParams } from './app-context'
import { getJSONfileData, loadLits, loadMessages } from './files'
import { defineSettings } from './settings'

defineSettings()
document.addEventListener('DOMContentLoaded', () => {
  const device = morvane.plugin.deviceType()
  isAndroid = device === 'ANDROID'
  isIOS = device === 'IOS'
})

provide(morvane.app, {
  ba: {},
  getPreloginAppContext,
  preLoginParams,
  buildAppContext: (details) => {
    gAppContext = appContext(details)
  },
  addOrgtrIdToAppContext,
  loadMessages,
  loadLits,
  getJSONfileData,
  toggleRecentTrxnAcc: () => {
    fromRecentTrxn = true
  },
})
