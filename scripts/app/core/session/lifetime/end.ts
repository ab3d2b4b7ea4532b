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

/** Signs out at the bank. If not even the request can be made, the customer is signed out here. */
export function signOut(answer: ServerCallback): void {
  fetchCard = false
  loginMode = MPIN
  morvane.app.startLoader()
  try {
    morvane.server.logout(answer)
  } catch (failure) {
    console.error('Logout failed:', failure)
    morvane.plugin.refreshPageCallback()
  }
}

/**
 * Whatever the bank answers, or nobody does, the customer is signed out here and nothing of theirs stays in the page.
 */
export const signedOut: ServerCallback = () => morvane.plugin.refreshPageCallback()
