import { literal } from '../messages/kit'
import { isAtStake } from './at-stake'

/** So long the customer waits for the answer to a question before they can say that they have waited enough. */
const patience = 5000
let waiting: ReturnType<typeof setTimeout> | undefined

const overlay = (): HTMLElement | null => document.getElementById('mrvloader')
const isWaiting = (): boolean => overlay()?.classList.contains('dispnone') === false
const offer = (): Element | null | undefined => overlay()?.querySelector('.slow')

/** The overlay has been shown, or hidden. */
export function watchWait(): void {
  if (isWaiting()) return void (waiting ??= setTimeout(lookAgain, patience))
  clearTimeout(waiting)
  waiting = undefined
  offer()?.remove()
}

function lookAgain(): void {
  waiting = setTimeout(lookAgain, 500)
  if (!questions().length) offer()?.remove()
  else if (!offer()) offerToStop()
}

/**
 * What can be given up. An order is waited for, however long it takes: nobody could take it back. The sign-in has
 * limits of its own.
 */
const questions = (): ReturnType<MorvanePlugin['unanswered']> =>
  isAtStake() || morvane.data.scrid === 'UIUX_LOGIN' ? [] : morvane.plugin.unanswered()

function offerToStop(): void {
  const place = Object.assign(document.createElement('div'), { className: 'slow' })
  const text = Object.assign(document.createElement('p'), { textContent: literal('LIT_BANK_IS_SLOW') })
  const stop = Object.assign(document.createElement('button'), { type: 'button', className: 'button secondary' })
  stop.textContent = literal('LIT_STOP_WAITING')
  stop.addEventListener('click', stopWaiting)
  place.append(text, stop)
  overlay()?.append(place)
}

let isStopped = false
/** Whoever has stopped waiting has given up what they had begun: until they press again, nothing goes out for them. */
export const hasStoppedWaiting = (): boolean => isStopped

let isKnown = false
/** They also know that nothing came: until they do something else, nobody tells them of a failure. */
export const knowsOfFailure = (): boolean => isKnown

/** What is pressed while something still goes on, on the overlay or on a message above it, begins nothing. */
export function pressed(event?: Event): void {
  if (isWaiting()) return
  isKnown = false
  if (event?.type === 'click') isStopped = false
}

/** Once it is offered: each question ends as it does when the line has failed, and the page goes on from there. */
export function stopWaiting(): void {
  if (!offer()) return
  isStopped = isKnown = true
  for (const type of ['click', 'keydown', 'pointerdown']) window.addEventListener(type, pressed, true)
  for (const question of questions())
    morvane.plugin.nativeServerCallback({ response: null, errorCode: 'MRV-CNT-234', ...question })
}
