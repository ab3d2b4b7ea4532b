import { tellWhatIsAtStake } from '../../page/busy/at-stake'
import { restart, signOut } from './end'
import { releaseBusy } from '../../page/busy/kit'

/** A session that nobody uses ends by itself. */
const limit = 300_000
const signsOfUse = ['pointerdown', 'pointermove', 'touchstart', 'keydown', 'wheel'] as const
let timer: number | undefined
let due = Infinity
/** Before anybody has signed in, an idle page is nobody's loss. */
let isSignedIn = false

/** What the customer is busy with where this page hears nothing of it: until when each counts as use. */
const elsewhere = new Set<{ readonly until: number }>()
const longestElsewhere = 3_600_000

/**
 * In a video call, at a partner's page or in the device's own apps the customer uses the session until `end` settles,
 * for an hour at most. Then the usual time begins anew.
 */
export function inUseUntil(end: Promise<unknown>): void {
  const use = { until: Date.now() + longestElsewhere }
  const ended = (): void => {
    elsewhere.delete(use)
    morvane.app.resetTimer()
  }
  elsewhere.add(use)
  morvane.app.resetTimer()
  end.then(ended, ended)
}

/** A device that slept runs its timers late: whoever wakes it up finds the session over, not refreshed. */
export function resetTimer(): void {
  clearTimeout(timer)
  const now = Date.now()
  if (isSignedIn && now > due) return morvane.app.SuccessSendFeedBack()
  due = Math.max(now, ...[...elsewhere].map(({ until }) => until)) + limit
  const end = morvane.app.SuccessSendFeedBack
  timer = window.setTimeout(() => end(), due - now)
}

let isWatching = false
/** Called when a session begins. */
export function inactivityTime(): void {
  due = Infinity
  isSignedIn = true
  morvane.app.resetTimer()
  if (isWatching) return
  isWatching = true
  for (const sign of signsOfUse) window.addEventListener(sign, () => morvane.app.resetTimer(), { passive: true })
  document.addEventListener('visibilitychange', () => Date.now() > due && morvane.app.resetTimer())
  // The browser has kept the page of somebody who went to another site, and whoever presses Back may be another.
  window.addEventListener('pageshow', ({ persisted }) => persisted && leftAlone())
}

export function leftAlone(): void {
  if (isSignedIn) morvane.app.timeOut()
}

/** The bank hears of it at once; behind the message nothing of the customer is left. */
export function timeOut(): void {
  isSignedIn = false
  clearTimeout(timer)
  signOut(releaseBusy)
  morvane.util.displayMessage('MRV-SMS-EX-003', restart)
  tellWhatIsAtStake()
}
