/*
 * Leads from a product to its schedule of charges, and opens partner addresses. `openSchedule`
 * starts the loader and asks the bank, `scheduleAnswered` ends the wait and passes the address on
 * through `openSOC`, which is `openDocument`. An address thus meets two restrictions, one before
 * the request and one before it opens.
 */
import type { ServerCallback } from '#morvane'
import { releaseBusy } from '../../page/busy/kit'
import { rowsOf } from '../../bank/lov/kit'
import { literal, refuse, say } from '../../page/messages/kit'
import { partnerAddress } from '../../bank/partners/address'
import { openPartnerPage } from '../../bank/partners/open'

function mayOpen(feature: string): boolean {
  selected_val = literal(feature)
  // Anything but exactly `true` counts as no, and the callers then return without a message of
  // their own.
  return morvane.app.access_restriction_minoraccnt(selected_val) === true
}
const tellNone = (): void => void refuse('POPMSG_ID_383')

/** Opens what the bank charges for the product of an account. */
export function openSchedule(product: string | undefined): void {
  if (!mayOpen('LIT_SOC_NORMAL')) return
  if (!product) return tellNone()
  morvane.app.startLoader()
  morvane.lov.prepareLOVrequestC('productTypeForNRI', scheduleAnswered, product)
}

export const scheduleAnswered: ServerCallback = (_callId, _interface, _status, _errors, body) => {
  releaseBusy()
  // Only the first row counts: an empty list or a row without `soc` ends in `tellNone`.
  const address = rowsOf(body)?.[0]?.soc
  if (address) morvane.app.openSOC(address)
  else tellNone()
}

/** Above the app on iOS; everywhere else in a browser. */
export function openDocument(given: string): void {
  if (!mayOpen('LIT_SOC_VELMAR')) return
  const address = partnerAddress(given)
  if (!address) return void say('BA_GENERIC_ERROR')
  const { app, plugin } = morvane
  if (['WEBCONTAINER', 'IOS'].includes(plugin.deviceType())) openPartnerPage(address)
  else app.redirectToPage(address)
}

/** A window of its own that cannot reach the bank's page. */
export function openFormWindow(given: string): void {
  const address = partnerAddress(given)
  if (!address) return void say('BA_GENERIC_ERROR')
  const view = window.open('about:blank', 'EFile', 'height=600,width=800,scrollbars=yes')
  // oxlint-disable-next-line no-alert
  if (!view) return window.alert(literal('LIT_ALLOW_POPUPS'))
  // This comes before the submit, while the window is still blank: the partner's page must find no
  // opener when it loads.
  view.opener = null
  const form = Object.assign(view.document.createElement('form'), { name: 'SOC', method: 'post', action: address })
  view.document.body.append(form)
  form.submit()
}
