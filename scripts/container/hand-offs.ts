import type { PluginRequest } from './contract'

/** What leaves the app for the device: addresses, mails, saved files; and the device's own watch over an idle app. */
interface HandOffOps {
  openUrl: (record: PluginRequest) => void
  mail: (record: PluginRequest) => void
  saveBase64ToPdf: (record: PluginRequest) => void
  startTimer: (record: PluginRequest) => void
}
declare global {
  interface MorvanePlugin extends HandOffOps {}
}

export const handOffOps: HandOffOps = {
  openUrl: (record) => Android.openBrowser(JSON.stringify(record)),
  mail: (record) => Android.launchEmail(JSON.stringify(record)),
  saveBase64ToPdf: (record) => Android.saveBase64ToPdf(JSON.stringify(record)),
  startTimer: (record) => Android.appIdleTimeout(JSON.stringify(record)),
}
