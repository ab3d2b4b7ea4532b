import { landingSlot, messageText, setShown, setText, showPortrait } from '#core'

/** An iPhone registers faces by itself: the profile only says how it stands. */
const faceHints: Readonly<Record<string, string>> = {
  NOTCONFIGURED: 'POPMSG_ID_440',
  NOTSUPPORTED: 'POPMSG_ID_441',
  TOUCHID: 'POPMSG_ID_441',
  FACEID: 'POPMSG_ID_442',
}

/** The phone's profile stands in the landing or is a page of its own. */
export function preparePhone(): void {
  // The landing has the photo's panel already.
  document.querySelector(`#${landingSlot} #setprofile_main_div`)?.remove()
  showPortrait()
  if (!isIOS) return
  document.getElementById('LIT_FRS_REGISTRATION')?.closest('li')?.remove()
  setShown('profile_photo', false)
  const hint = faceHints[isFaceRegStatus]
  setText('faceHint', hint ? messageText(hint) : '')
  setShown('faceHint', hint !== undefined)
}
