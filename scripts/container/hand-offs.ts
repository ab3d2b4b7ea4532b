import type { PluginRequest } from './contract'

/** What leaves the app for the device: addresses, calls, mails, saved files; and the device's own watch over an idle app. */
interface HandOffOps {
  openUrl: (record: PluginRequest) => void
  /** Opens a page above the app; its callbacks run when it is closed or fails. */
  launchWebview: (record: PluginRequest) => void
  closeWebview: (record: PluginRequest) => void
  call: (number: string) => void
  /** Lets the customer pick a contact: its numbers come back as `phoneno` or `phoneNo`. */
  fetchContact: (record: PluginRequest) => void
  mail: (record: PluginRequest) => void
  saveBase64ToPdf: (record: PluginRequest) => void
  startTimer: (record: PluginRequest) => void
}
declare global {
  interface MorvanePlugin extends HandOffOps {}
}

export const handOffOps: HandOffOps = {
  openUrl: (record) => Android.openBrowser(JSON.stringify(record)),
  launchWebview: (record) => Android.launchWebview(JSON.stringify(record)),
  closeWebview: (record) => Android.closeWebview(JSON.stringify(record)),
  call: (number) => Android.makePhoneCall(number),
  fetchContact: (record) => Android.fetchContact(JSON.stringify(record)),
  mail: (record) => Android.launchEmail(JSON.stringify(record)),
  saveBase64ToPdf: (record) => Android.saveBase64ToPdf(JSON.stringify(record)),
  startTimer: (record) => Android.appIdleTimeout(JSON.stringify(record)),
}
