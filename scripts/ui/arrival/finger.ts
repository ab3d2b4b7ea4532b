import { isRendered } from './heading'

/**
 * A second tap was meant for what stood there before. What has just come under the finger is therefore covered for a
 * moment, at that spot alone: a tap elsewhere, a keypad and a field to type in work at once.
 */
let cover: HTMLElement
const typedInto = 'textarea, input:not([type=checkbox i], [type=radio], [type=button], [type=submit])'
const neverCovered = `.keypad, ${typedInto}`
const keysThatAct = ['Enter', ' ', 'Escape', 'Backspace']
/** The tab key leads from one field to the next: who has pressed it writes on there. */
const keysThatLeave = ['Enter', 'Escape']

interface Spot {
  readonly x: number
  readonly y: number
}
/** Where the page was pressed last; nowhere once the customer has turned to the keyboard. */
let finger: Spot | undefined
/** Read at the press. Later the page may have changed, and reading it would style all that is new by itself. */
let settlingTime = 0
let settling: ReturnType<typeof setTimeout> | undefined

/** The field in which the customer last wrote, unless they have turned away from it, and when. */
let written: { readonly field: Element; readonly at: number } | undefined
/**
 * Whoever is writing comes to a pause first: what takes the focus would take the rest of their keys as well. If they go
 * on meanwhile to where that field is not, it came too late.
 */
export function onceWritten(go: () => void, tooLate: () => void, field = written?.field): void {
  const isThere = !field || isRendered(field)
  const isWriting = written !== undefined && performance.now() - written.at < 2 * settlingTime
  if (isThere && isWriting) setTimeout(() => onceWritten(go, tooLate, field), 50)
  else if (isThere || field === written?.field) go()
  else tooLate()
}

/** `appeared` has just been shown, or uncovered by what stood above it. */
export function settle(appeared: Element): void {
  if (!finger || isUnderFinger(appeared, finger)) holdBack()
}

/**
 * A new screen, and a message, are covered wherever the finger was, before they are laid out: the cover is then laid
 * out with them, and nobody has to ask what lies there, which is dear.
 */
export function holdBack(top = topDialog()): void {
  if (!settlingTime) return
  clearTimeout(settling)
  settling = setTimeout(endSettling, settlingTime)
  if (!finger) return
  cover.style.transform = `translate(${finger.x}px, ${finger.y}px)`
  if (cover.parentElement !== top) top.append(cover)
}

/** Once it is laid out: what is never covered may lie under the finger after all. */
export function freeFields(appeared: Element): void {
  if (finger && [...appeared.querySelectorAll(neverCovered)].some(reachesFinger) && !isUnderFinger(appeared, finger))
    endSettling()
}

/** Nothing outside an open dialog can stand above it. A message comes last, and stands above an open list. */
const topDialog = (): Element => [...document.querySelectorAll('dialog[open]')].at(-1) ?? document.body

function isUnderFinger(appeared: Element, { x, y }: Spot): boolean {
  const under = document.elementsFromPoint(x, y).find((element) => !element.closest('.finger-cover, #mrvloader'))
  return under !== undefined && appeared.contains(under) && !under.closest(neverCovered)
}

function reachesFinger(element: Element): boolean {
  if (!finger) return false
  const { left, right, top, bottom } = element.getBoundingClientRect()
  return left <= finger.x && finger.x <= right && top <= finger.y && finger.y <= bottom
}

/** The cover also returns to the page: fetched from a dialog that has gone, it would cost the next screen a layout. */
export function endSettling(): void {
  clearTimeout(settling)
  settling = undefined
  cover.style.transform = ''
  if (cover.parentElement !== document.body) document.body.append(cover)
}

export function listenForHaste(): void {
  cover = Object.assign(document.createElement('div'), { className: 'finger-cover' })
  document.body.append(cover)
  window.addEventListener('pointerdown', notePress, { capture: true })
  window.addEventListener('keydown', holdBackKey, { capture: true })
  // The focus stays where it is, and nobody takes the tap for one beside a panel.
  for (const type of ['mousedown', 'click']) cover.addEventListener(type, swallow)
}

function notePress({ target, clientX, clientY }: PointerEvent): void {
  if (target === cover) return
  endSettling()
  written = undefined
  finger = { x: clientX, y: clientY }
  readSettlingTime()
}

/** A key that is held down acts once. A message's button has the focus: it would get the second of two presses. */
function holdBackKey(event: KeyboardEvent): void {
  finger = undefined
  readSettlingTime()
  const { key, target, repeat } = event
  if (!(target instanceof Element)) return
  written =
    target.matches(typedInto) && !keysThatLeave.includes(key) ? { field: target, at: performance.now() } : undefined
  const isUnread = settling !== undefined && target.closest('[role=alertdialog]') !== null
  // Who goes on writing has not seen yet that a message took the place of the field.
  if (isUnread) holdBack()
  if (!keysThatAct.includes(key)) return
  const isWriting = target.matches(key === 'Enter' ? 'textarea' : typedInto) && key !== 'Escape'
  const isScrolling = key === ' ' && !target.matches('button, a, input, select, [role=button]')
  if (isWriting || isScrolling) return
  if (repeat || isUnread) swallow(event)
}

function readSettlingTime(): void {
  const { documentElement } = document
  settlingTime = Number.parseFloat(getComputedStyle(documentElement).getPropertyValue('--settling-ms')) || 0
}

function swallow(event: Event): void {
  event.preventDefault()
  event.stopImmediatePropagation()
}
