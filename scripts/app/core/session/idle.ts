import { restart, signOut } from './end'
import { releaseBusy } from '../busy/hold'

/** A session that nobody uses ends by itself. */
const limit = 300_000
const signsOfUse = ['pointerdown', 'pointermove', 'touchstart', 'keydown', 'wheel'] as const
let timer: number | undefined
let due = Infinity

/** A device that slept runs its timers late: whoever wakes it up finds the session over, not refreshed. */
export function resetTimer(): void {
  clearTimeout(timer)
  if (Date.now() > due) return morvane.app.SuccessSendFeedBack()
  due = Date.now() + limit
  const end = morvane.app.SuccessSendFeedBack
  timer = window.setTimeout(() => end(), limit)
}

let watching = false
export function inactivityTime(): void {
  morvane.app.resetTimer()
  if (watching) return
  watching = true
  for (const sign of signsOfUse) window.addEventListener(sign, () => morvane.app.resetTimer(), { passive: true })
  document.addEventListener('visibilitychange', () => Date.now() > due && morvane.app.resetTimer())
}

/** The bank hears of it at once; behind the message nothing of the customer is left. */
export function endUnattended(): void {
  due = Infinity
  clearTimeout(timer)
  if (!watching) return
  signOut(releaseBusy)
  morvane.util.displayMessage('MRV-SMS-EX-003', restart)
  const pages = document.getElementById('pt-main')
  pages?.style.setProperty('display', 'none')
  for (const page of pages?.children ?? []) page.replaceChildren()
}
