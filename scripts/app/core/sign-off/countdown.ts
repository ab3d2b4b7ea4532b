/**
 * The one countdown of the app: a new one ends the one before. It goes by the clock, so that a phone that slept for a
 * while does not stretch it. Resending is off until it has run out.
 */
interface Countdown {
  readonly seconds: number
  readonly show: (left: number) => void
  /** Switches the resend controls. */
  readonly allowResend?: (allowed: boolean) => void
  /** Called when it runs out, is stopped, or gives way to another. */
  readonly over?: () => void
}

let current: Countdown | undefined
export const isCountingDown = (): boolean => current !== undefined

/** The bank wants the next OTP to wait; the one in hand counts on meanwhile. */
let wait: { readonly timer: ReturnType<typeof setInterval>; readonly show: (left: number) => void } | undefined
let isResendHeld = false
/** Whether the customer may ask for another OTP. */
export const mayResend = (): boolean => !isResendHeld

export function startCountdown(countdown: Countdown): void {
  stopCountdown()
  current = countdown
  const { seconds, show, allowResend = allowUsualResend } = countdown
  const left = clockFrom(seconds)
  const tick = (): void => {
    show(left())
    if (left() > 0) return
    endCountdown()
    if (wait) return
    isResendHeld = false
    allowResend(true)
  }
  isResendHeld = true
  allowResend(false)
  tick()
  if (current === countdown) otptimer = setInterval(tick, 1000)
}

function clockFrom(seconds: number): () => number {
  const start = Date.now()
  return () => Math.max(seconds - Math.trunc((Date.now() - start) / 1000), 0)
}

export function holdResend(seconds: number, show: (left: number) => void): void {
  endWait()
  const left = clockFrom(seconds)
  const tick = (): void => {
    if (left() > 0) return show(left())
    endWait()
    allowUsualResend(true)
  }
  isResendHeld = true
  allowUsualResend(false)
  wait = { timer: setInterval(tick, 1000), show }
  tick()
}
function endWait(): void {
  clearInterval(wait?.timer)
  wait?.show(0)
  wait = undefined
  isResendHeld = false
}

/** The display keeps its last value. */
export function stopCountdown(): void {
  endWait()
  endCountdown()
}
function endCountdown(): void {
  clearInterval(otptimer)
  const stopped = current
  current = undefined
  stopped?.over?.()
}

function allowUsualResend(allowed: boolean): void {
  for (const id of ['regenerate', 'regenerate1', 'regenerateSms', 'regenerateEmail']) {
    const control = document.getElementById(id)
    control?.toggleAttribute('disabled', !allowed)
    control?.classList.toggle('greyresend', !allowed)
  }
}

/** Shows the seconds left as a plain number. */
export const inSeconds =
  (display: HTMLElement | null) =>
  (left: number): void => {
    if (display) display.textContent = String(left)
  }

/** Ends the wait for a resend before its time. */
export const runOutCountdown = (display = 'otp_timeout'): void =>
  startCountdown({ seconds: 0, show: inSeconds(document.getElementById(display)) })

const two = (number: number): string => String(number).padStart(2, '0')

/** The other look of the countdown, "02:59". It knows one resend control and takes its action off meanwhile. */
export function startClock(display: HTMLElement, seconds: number): void {
  const control = document.getElementById('regenerate')
  const action = control?.getAttribute('data-on-click')
  const looksItself = /^morvane\.app\.(NEFTregenotp|regenerateOTP)\(/.test(action ?? '')
  if (action && !looksItself) control?.removeAttribute('data-on-click')
  startCountdown({
    seconds,
    show: (left) => {
      display.textContent = `${two(Math.trunc(left / 60))}:${two(left % 60)}`
    },
    allowResend: (allowed) => control?.toggleAttribute('disabled', !allowed),
    over: () => {
      if (action) control?.setAttribute('data-on-click', action)
    },
  })
}
