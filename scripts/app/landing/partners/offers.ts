import { openInBrowser } from '#core'

/** Opens the address of the offer that was chosen in the offers menu. */
export function redirectOffer(): void {
  morvane.app.storeContent('isTransactionCompleted', true)
  if (globalThis.lurl) openInBrowser(globalThis.lurl)
}
