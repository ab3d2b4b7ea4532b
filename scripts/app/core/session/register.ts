/*
 * Puts the session's sign-out, idle and pass operations on the shared morvane objects as soon as
 * it is imported. Entries that use one another, and the scroll listener, look them up on
 * morvane.app at call time, so whatever stands there then is what runs.
 */
import './contract'
import { provide } from '#morvane'
import { neededSetting } from '../state/settings'
import { refreshPageCallback, signedOut, signOut } from './end'
import { endUnattended, inactivityTime, resetTimer } from './idle'
import { sealed } from './pass'

provide(morvane.plugin, { refreshPageCallback })
provide(morvane.app, {
  getPass: (secret) => sealed(secret, neededSetting('HALVERNPASSKEY')),

  logoutDisplay: () => signOut(morvane.app.logoutfinish1),
  logoutVAPT: () => morvane.app.logoutDisplay(),
  logoutDisplayNoUser: (confirmed) => {
    // Nothing but the literal true goes on; a truthy string does not.
    if (confirmed !== true) return
    if (!gOffline) return signOut(morvane.app.logoutfinish)
    morvane.app.storeContent('isTransactionCompleted', false)
    morvane.util.launchScreen('UIUX_LOGIN')
  },
  logoutfinish: signedOut,
  logoutfinish1: signedOut,
  logoutfinishCB: signedOut,

  timeOut: endUnattended,
  inactivityTime,
  resetTimer,
  // null counts as an answer here and signs out; only undefined takes the idle ending.
  SuccessSendFeedBack: (answer) => (answer === undefined ? morvane.app.timeOut() : morvane.app.logoutDisplay()),
  expire: () => {},
  timerSuccess: () => {},
  timerFailure: () => {},
})
window.addEventListener('scroll', () => morvane.app.resetTimer(), { passive: true })
