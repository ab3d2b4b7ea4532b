import { isFilledIn } from '#morvane'
import { pressed, stopWaiting } from '../busy/slow'

const typed = new Set([
  'text',
  'password',
  'file',
  'search',
  'email',
  'number',
  'date',
  'color',
  'datetime',
  'datetime-local',
  'month',
  'range',
  'tel',
  'time',
  'url',
  'week',
])
const isMessageOpen = (): boolean => document.getElementById('popup_container') !== null
const isBusy = (): boolean => document.getElementById('mrvloader')?.classList.contains('dispnone') === false

function isEditable(target: HTMLElement): boolean {
  if (target.matches(':disabled, [readonly]')) return false
  const isField =
    target.matches('textarea') ||
    (target.matches('input') && typed.has((target.getAttribute('type') ?? '').toLowerCase()))
  return isField || target.isContentEditable
}

/** Where nothing is being typed, Backspace is the back key; it never takes away what somebody has filled in. */
function goBack(event: KeyboardEvent): void {
  if (isEditable(event.target as HTMLElement)) return
  event.preventDefault()
  event.stopPropagation()
  if (morvane.data.scrid !== 'UIUX_LOGIN' && !isFilledIn()) backPressed()
}

/** The button that goes on from a field: the nearest that its page has marked for the enter key. */
function nextOf(field: HTMLElement): HTMLElement | undefined {
  const marked = field.closest('.code-entry, .digits') ? '[data-enter="code"]' : '[data-enter]'
  for (let part = field.parentElement; part; part = part.parentElement) {
    const next = [...part.querySelectorAll<HTMLElement>(`${marked}:enabled`)].find((one) => one.getClientRects().length)
    if (next || part.matches('.modalwindow, dialog')) return next
  }
  return undefined
}

/** Enter goes on from a field, which is left first, so that its checks run. */
function goOn(event: KeyboardEvent): void {
  const field = event.target as HTMLElement
  const isFree = !event.defaultPrevented && !isMessageOpen() && !isBusy()
  const next = isFree && field.matches('input') && isEditable(field) ? nextOf(field) : undefined
  if (!next) return signIn(event)
  event.preventDefault()
  if (event.repeat) return
  next.focus({ preventScroll: true })
  next.click()
}

/** Enter signs in, unless it belongs to the control that has the focus. */
function signIn(event: KeyboardEvent): void {
  const hasOwnUse = (event.target as HTMLElement).closest(
    'button, a, select, textarea, [role="button"], [role="option"]',
  )
  if (morvane.data.scrid !== 'UIUX_LOGIN' || isMessageOpen() || hasOwnUse) return
  event.preventDefault()
  document.getElementById('login')?.click()
}

const keys: Readonly<Record<string, (event: KeyboardEvent) => void>> = { Backspace: goBack, Enter: goOn }

export function listenForKeys(): void {
  document.addEventListener('keydown', (event) => keys[event.key]?.(event))
  window.addEventListener('click', holdBack, { capture: true })
}

/** The busy overlay keeps fingers off the page; a button that the keyboard presses beneath it waits as well. */
function holdBack(event: MouseEvent): void {
  const isByKeyboard = event.isTrusted && event.detail === 0
  if (!isByKeyboard || !isBusy() || (event.target as Element).closest('dialog, #mrvloader')) return
  event.preventDefault()
  event.stopImmediatePropagation()
}

/** Nothing stands before the page: no message, no wait, and no other page that is on its way. */
export const isFree = (): boolean => !morvane.animation.isanimating && !isMessageOpen() && !isBusy()

/** Whether the back key leads back. Who waits for a slow bank ends the wait with it. */
export function mayGoBack(): boolean {
  const isWaiting = isBusy()
  if (isWaiting) stopWaiting()
  else pressed()
  return !isWaiting && isFree()
}

/** Closes what stands above the page as its own control does; false where nothing does. */
export function closeAbove(): boolean {
  const closing = '.modalscreen.open .modaltoggle, .driver-popover-close-btn'
  const close = [...document.querySelectorAll<HTMLElement>(closing)].at(-1)
  close?.click()
  return close !== undefined
}

/** The core's own way back closes a partner's page. */
export function closePartnerPage(): void {
  if (mayGoBack()) fnCloseWebView()
}
