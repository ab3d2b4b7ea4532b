import { isWeb, literal, neededSetting, partnerAddress } from '#core'

/** The government's document wallet has a site of its own. */
export function openDigiLocker(): void {
  const { app } = morvane
  selected_val = literal('LIT_digiLocker')
  const address = partnerAddress(neededSetting('DIGILOCKERSITE'))
  if (isWeb()) app.common_navigate_urls(selected_val, address ?? '')
  else if (address && app.access_restriction_minoraccnt(selected_val)) app.redirectToPage(address)
}
