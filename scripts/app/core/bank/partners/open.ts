import { answeredBy, isWeb, openView } from '../../page/device'
import { say } from '../../page/messages/kit'
import { partnerAddress } from './address'

/** Opens a partner's page beside the app: a window of its own on the web, a view above the app on a phone. */
export function openPartnerPage(address: string): void {
  if (isWeb()) openWindow(address)
  else openView(address, answeredBy('successMobBrowser', 'failureMobBrowser'))
}

/**
 * The same for a page that a phone opens in its browser.
 * Answers whether the address can be opened; the customer has been told when not.
 */
export function openInBrowser(given: string): boolean {
  const address = partnerAddress(given)
  if (!address) void say('BA_GENERIC_ERROR')
  else if (isWeb()) openPartnerPage(address)
  else morvane.app.redirectToPage(address)
  return address !== undefined
}

/** The address comes after the customer's tap: a browser that holds the window back opens it from the next tap. */
function openWindow(address: string): void {
  if (!show(address)) void say('PARTNER_WINDOW').then(() => show(address))
}

const show = (address: string): boolean => openApart('_blank', (view) => view.location.replace(address))

/** Opens a window that cannot reach ours, and leads it somewhere. False when the browser holds it back. */
export function openApart(name: string, lead: (view: Window) => void, features?: string): boolean {
  const view = window.open('about:blank', name, features)
  if (!view) return false
  view.opener = null
  lead(view)
  return true
}
