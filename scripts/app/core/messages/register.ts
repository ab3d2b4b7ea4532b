/*
 * Puts the error-report operations on the app, except two file callbacks, which become globals of
 * the page.
 */
import './contract'
import { provide } from '#morvane'
import * as report from './error-report'

const { base64ToFilefnSuccess, base64ToFilefnFailure, ...reportOps } = report
provide(morvane.app, reportOps)
Object.assign(globalThis, {
  MRVdisplayMessageCallBack: () => morvane.app.logoutDisplay(),
  base64ToFilefnSuccess,
  base64ToFilefnFailure,
} satisfies Partial<PageGlobals>)
