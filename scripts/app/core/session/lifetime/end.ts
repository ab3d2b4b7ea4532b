import { dropMessages, type ServerCallback } from '#morvane'

/**
 * Whoever starts the app, the customer's own reload too, starts without the session before:
 * its id would end the next one.
 */
export function forgetSession(): void {
  for (const key of ['SERVER.SESSIONID', 'SERVER.REQUESTKEY']) morvane.plugin.store(key, '')
}

/** Starts the app again: only a reload drops everything that the old session left in memory. */
export function restart(): void {
  glogoutRefresh = true
  dropMessages()
  const [address = ''] = location.href.split('#')
  location.replace(address)
}

/** The page goes only when it is let go: it takes the overlay until then. */
export function refreshPageCallback(): void {
  gCustomerContextFlag = false
  morvane.app.startLoader()
  restart()
}

let isLeft = false
/** The customer has signed out, whether or not the bank knows it yet. */
export const hasLeft = (): boolean => isLeft

/** How long a sign-out waits for the bank. */
const patience = 3000

/** Signs out here at once, and at the bank. One that hangs, or cannot even be asked, keeps nobody waiting for long. */
export function signOut(answer: ServerCallback): void {
  leave()
  fetchCard = false
  loginMode = MPIN
  morvane.app.startLoader()
  try {
    morvane.server.logout(answer)
    forgetSession()
    setTimeout(() => morvane.server.logoutCB('Logout', 'morvaneLogoutRequest', 'servererror', [], null), patience)
  } catch (failure) {
    console.error('Logout failed:', failure)
    morvane.plugin.refreshPageCallback()
  }
}

/** Whoever ends a session, the bank too: nothing of the customer can be read any more, and no answer is awaited. */
export function leave(): void {
  isLeft = glogoutRefresh = true
  dropMessages()
  const pages = document.getElementById('pt-main')
  pages?.style.setProperty('display', 'none')
  for (const page of pages?.children ?? []) page.replaceChildren()
  for (const list of document.querySelectorAll('dialog.selectoptions')) list.remove()
}

/**
 * Whatever the bank answers, or nobody does, the customer is signed out here and nothing of theirs stays in the page.
 */
export const signedOut: ServerCallback = () => {
  morvane.plugin.store(leftMark, 'Y')
  morvane.plugin.refreshPageCallback()
}

const leftMark = 'SIGNEDOUT'
/** Whether the page before this one ended with a sign-out. That is told once, and not by the page that still goes. */
export function comesFromSignOut(): boolean {
  if (isLeft || !morvane.plugin.retrieve(leftMark)) return false
  morvane.plugin.store(leftMark, '')
  return true
}
