import { openInBrowser, setShown } from '#core'

/** Opens the address of the offer that was chosen in the offers menu. */
export function redirectOffer(): void {
  morvane.app.storeContent('isTransactionCompleted', true)
  if (globalThis.lurl) openInBrowser(globalThis.lurl)
}

/** Microfinance customers have one offer, the portal for their vehicle loan: without such a loan, no menu. */
export function offerMenushow(): void {
  if (gCustomerContext.customer_type !== 'MFI') return
  for (const entry of ['LIT_OFFERS_li', 'offersEntry']) setShown(entry, vehicleFlag !== '' && vehicleFlag >= 0)
}
