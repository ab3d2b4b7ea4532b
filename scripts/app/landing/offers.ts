import { openPartnerPage, partnerAddress, say } from '#core'
import { isWeb } from './home'

/** Opens the address of the offer that was chosen in the offers menu. */
export function redirectOffer(): void {
  morvane.app.storeContent('isTransactionCompleted', true)
  if (!globalThis.lurl) return
  const address = partnerAddress(globalThis.lurl, location.href)
  if (!address) return void say('BA_GENERIC_ERROR')
  if (isWeb()) openPartnerPage(address)
  else morvane.app.redirectToPage(address)
}
