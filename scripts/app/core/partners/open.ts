import { say } from '../messages/kit'

const isWeb = (): boolean => morvane.plugin.deviceType() === 'WEBCONTAINER'

/** Opens a partner's page beside the app: a window of its own on the web, a view above the app on a phone. */
export function openPartnerPage(address: string): void {
  if (isWeb()) openWindow(address)
  else openView(address)
}

/** The address comes after the customer's tap: a browser that holds the window back opens it from the next tap. */
function openWindow(address: string): void {
  if (!show(address)) void say('PARTNER_WINDOW').then(() => show(address))
}

/** The partner's page cannot reach ours. */
function show(address: string): boolean {
  const view = window.open('about:blank', '_blank')
  if (!view) return false
  view.opener = null
  view.location.replace(address)
  return true
}

const openView = (address: string): void =>
  morvane.plugin.launchWebview({
    URL: address, postData: '', cancelButton: 'Y',
    successCallback: 'morvane.app.successMobBrowser', failureCallback: 'morvane.app.failureMobBrowser',
    ...(morvane.plugin.deviceType() === 'IOS' && { trackURL: '' }),
  })
