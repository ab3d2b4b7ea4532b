import { runCall } from './call-reader'
import { guardHandler } from './guard'

/**
 * Pages say what happens at an event in `data-on-<event>`. One capturing listener an event stands at the window and
 * arms the elements on the event's way, so that a call runs at its element, in the order in which events bubble,
 * and panels that stop a click, copied rows and focus work as they are written.
 */
export const pageEvents = [
  'click',
  'dblclick',
  'input',
  'change',
  'keydown',
  'keyup',
  'keypress',
  'focus',
  'blur',
  'paste',
  'submit',
  'pointerdown',
  'pointerup',
  'mousedown',
  'mouseover',
  'mouseout',
  'touchstart',
  'touchend',
  'touchcancel',
  'scroll',
  'toggle',
  'load',
  'error',
]
const armed = new WeakMap<EventTarget, Set<string>>()

export function listenForPageEvents(): void {
  for (const type of pageEvents) window.addEventListener(type, arm, { capture: true })
}

function arm(event: Event): void {
  if (!(event.target instanceof Element)) return
  const listening = `[data-on-${event.type}]`
  for (
    let target = event.target.closest(listening);
    target;
    target = target.parentElement?.closest(listening) ?? null
  ) {
    const types = armed.get(target) ?? new Set()
    if (types.has(event.type)) continue
    armed.set(target, types.add(event.type))
    target.addEventListener(event.type, answer)
  }
}

function answer(this: unknown, event: Event): void {
  const element = event.currentTarget as Element
  const text = element.getAttribute(`data-on-${event.type}`)
  if (!text) return
  const result = guardHandler(`${text} at #${element.id || element.tagName}`, () =>
    runCall(text, { self: element, event }),
  )
  if (result === false) event.preventDefault()
}
