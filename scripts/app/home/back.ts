import { callHook, isPanelOpen } from '#morvane'
import { cardLock } from '#core'
import { lockPlaces } from './places'

/** The device's back key: what stands above the home goes first, then the customer signs out. */
export function goBack(): void {
  const isBusy = !document.getElementById('mrvloader')?.classList.contains('dispnone')
  if (document.getElementById('popup_container') || isBusy) return
  if (isPanelOpen('errorModal_main_div')) return morvane.app.fnCloseErrorModal()
  if (isPanelOpen(lockPlaces.panel)) return cardLock.leave()
  if (callHook('closeAboveLanding')) return
  callHook(gCustomerContext.customer_type === 'MFI' ? 'exit' : 'logOut_fn')
}
