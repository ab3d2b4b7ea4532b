/*
 * Creates `gAppContext` as it loads, then provides the operations that fill or replace it.
 */
import './contract'
import { provide } from '#morvane'
import { rowsOf } from '../lov/kit'
import { addOrgtrIdToAppContext, appContext, getPreloginAppContext, preLoginParams } from './parameters'

globalThis.gAppContext = appContext()

provide(morvane.app, {
  getPreloginAppContext,
  preLoginParams,
  buildAppContext: (details) => {
    gAppContext = appContext(details)
  },
  addOrgtrIdToAppContext,
  // Rows whose last has no `SYSDATE` leave the day as it was; without rows `getDateTime` supplies
  // it.
  callbackfordate: (_callId, _interface, _status, _errors, body) => {
    const rows = rowsOf(body)
    sysdate = rows ? (rows.at(-1)?.SYSDATE ?? sysdate) : morvane.app.getDateTime()
  },
})
