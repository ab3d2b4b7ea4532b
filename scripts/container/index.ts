/*
 * Puts the container's operations on the shared morvane objects when it is loaded. The storage
 * pair goes on morvane.util; all other groups are merged into one object for morvane.plugin, where
 * a later spread wins over an earlier one of the same name. Answers come back through
 * executeCallback, which turns a function's name into a call.
 */
import './contract'
import '../../host/contract'
import { readName } from '../morvane/names/call-reader'
import { guardHandler } from '../morvane/names/guard'
import { provide } from '../morvane/names/provide'
import { databaseOps } from './device-database'
import { statusOps } from './device-status'
import { clearStorage, initializeStorage, retrieve, store, wipeOut } from './device-store'
import { deviceEvents } from './from-device'
import { mailOps } from './mail'
import { checkOps } from './orders/checks'
import { orders } from './orders/table'
import { settingGetters } from './settings'
import { settingsScreenOps } from './settings-screen'
import { transportOps } from './transport'

/** The only code that talks to the native container. */
provide(morvane.util, { store, retrieve })
provide(morvane.plugin, {
  // Looks up morvane.util at each call, so both objects share one storage path.
  store: (key, value) => morvane.util.store(key, value),
  retrieve: (key) => morvane.util.retrieve(key),
  clearStorage,
  wipeOut,
  initializeStorage,
  setSetting: (key, value) => Android.setSetting(key, value),
  getPreference: (key) => Android.getSettingsValue(key),
  setScreenMapping: (map) => Android.setScreenMapping(JSON.stringify(map)),
  executeCallback,
  ...settingGetters,
  ...settingsScreenOps,
  ...transportOps,
  ...orders,
  ...checkOps,
  ...mailOps,
  ...databaseOps,
  ...deviceEvents,
  ...statusOps,
})
globalThis.jsonParseExceptionCallBack = (record) => morvane.util.displayMessage(record.errorCode, '')

/** Calls what a request named as its callback. A name that means nothing calls nothing. */
function executeCallback(functionName: string, args: readonly unknown[]): void {
  // The name may also lead to something that is not a function, hence the type test before the
  // guarded call.
  const operation = readName(functionName)
  if (typeof operation === 'function') guardHandler(`Callback ${functionName}`, () => operation(...args))
}
