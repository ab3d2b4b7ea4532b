/*
 * Publishes the end of a session on `morvane.app`: the sign-outs, the idle timer and the sealing
 * of secrets. The sign-outs pass `signOut` one of the published logoutfinish names, and all three
 * lead to `signedOut`, which starts the app again.
 */
import './contract'
import { provide } from '#morvane'
import { answeredBy } from '../../page/device'
import { neededSetting } from '../../page/state/settings'
import { forgetSession, refreshPageCallback, signedOut, signOut } from './end'
import { leftAlone, inactivityTime, inUseUntil, resetTimer, timeOut } from './idle'
import { sealed } from './pass'
import { preUpdateResponse } from './reply'

forgetSession()
provide(morvane.plugin, { refreshPageCallback })
provide(morvane.app, {
  getPass: (secret) => sealed(secret, neededSetting('HALVERNPASSKEY')),

  logoutDisplay: () => signOut(morvane.app.logoutfinish1),
  logoutVAPT: () => morvane.app.logoutDisplay(),
  logoutDisplayNoUser: (confirmed) => {
    // Anything but a strict true leaves the session as it is.
    if (confirmed !== true) return
    if (!gOffline) return signOut(morvane.app.logoutfinish)
    morvane.app.storeContent('isTransactionCompleted', false)
    morvane.util.launchScreen('UIUX_LOGIN')
  },
  logoutfinish: signedOut,
  logoutfinish1: signedOut,
  logoutfinishCB: signedOut,

  preUpdateResponse,

  timeOut,
  inactivityTime,
  inUseUntil,
  resetTimer,
  // Without an answer this is the idle timer's call, which ends the session only if somebody is
  // signed in; with one, even null, it signs out.
  SuccessSendFeedBack: (answer) => (answer === undefined ? leftAlone() : morvane.app.logoutDisplay()),
  expire: () => morvane.plugin.startTimer(answeredBy('timerSuccess', 'timerFailure')),
  timerSuccess: () => {},
  timerFailure: () => {},
})
window.addEventListener('scroll', () => morvane.app.resetTimer(), { passive: true })
