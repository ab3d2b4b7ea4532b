import './contract'
import { provide } from '#morvane'
import * as report from './error-report'
import { say } from './kit'

const { base64ToFilefnSuccess, base64ToFilefnFailure, ...reportOps } = report
provide(morvane.app, {
  ...reportOps,
  /** The customer opens a push message: it says what it has to say. */
  onNotification: (message) => void say('BA_COM_INFO', String(message)),
})
Object.assign(globalThis, {
  MRVdisplayMessageCallBack: () => morvane.app.logoutDisplay(),
  base64ToFilefnSuccess,
  base64ToFilefnFailure,
} satisfies Partial<PageGlobals>)
