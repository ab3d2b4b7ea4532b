import { caption } from './texts'

/** The fields that are wrong only beside one another. */
const wrongTogether = new WeakMap<Element, readonly string[]>()

/** What stands at these fields was said of all at once: whoever corrects one of them has corrected the others. */
export function tieErrors(ids: readonly string[]): void {
  for (const field of ids.map((id) => document.getElementById(id))) if (field) wrongTogether.set(field, ids)
}

/** Says at the field itself what is wrong with it; an empty text takes that back. */
export function showFieldError(id: string, text: string): void {
  const field = document.getElementById(id)
  if (field) wrongTogether.delete(field)
  field?.classList.toggle('input-error', text !== '')
  if (text) field?.setAttribute('aria-invalid', 'true')
  else field?.removeAttribute('aria-invalid')
  const place = document.getElementById(`${id}_error`)
  if (place) write(place, text)
}

/** Whether a field says that something is wrong with it. */
export const isRefused = (field: Element | null): boolean => field?.getAttribute('aria-invalid') === 'true'

/** A line that came or went under a press would move what is pressed from under it: it waits for the press to end. */
const waiting = new Map<Element, string>()
let isPressed = false
function write(place: Element, text: string): void {
  if (isPressed) waiting.set(place, text)
  else place.textContent = text
}
function released(): void {
  isPressed = false
  for (const [place, text] of waiting) place.textContent = text
  waiting.clear()
}
export function listenForPresses(): void {
  window.addEventListener('mousedown', () => (isPressed = true), { capture: true })
  // What the click itself has to say stands there at once, and counts when the page scrolls to it.
  window.addEventListener('click', released, { capture: true })
  for (const type of ['mouseup', 'pointerup', 'pointercancel'])
    window.addEventListener(type, () => setTimeout(released), { capture: true })
}

/** Says at a field that it is needed, in the words that its page has for it. */
export function showFieldMissing(id: string): void {
  showFieldError(id, document.getElementById(`${id}_error`)?.dataset.missing ?? caption('LIT_FILL_IN'))
}

/** Whether the customer can read at the field itself what is wrong with it. */
export const saysItself = (id: string): boolean =>
  Boolean(document.getElementById(`${id}_error`)?.parentElement?.getClientRects().length)

const refusedOnShow = (): string[] =>
  [...document.querySelectorAll('[aria-invalid="true"]')].flatMap(({ id }) => (saysItself(id) ? id : []))

/** Leads to the uppermost of these fields, or of all that say what is wrong with them, with those words in view. */
export function focusFirstRefused(ids: readonly string[] = refusedOnShow()): void {
  const field = ids.length ? document.querySelector<HTMLElement>(ids.map((id) => `#${CSS.escape(id)}`).join()) : null
  if (!field) return
  const control = field.closest('button') ?? field.querySelector('input') ?? field.querySelector('button') ?? field
  control.focus({ preventScroll: true })
  for (const part of [document.getElementById(`${field.id}_error`), field.closest('.field') ?? field])
    part?.scrollIntoView({ block: 'nearest' })
}

/** What was said of an entry no longer holds once the customer changes it. */
export function listenForCorrections(): void {
  const takeBack = ({ target }: Event): void => {
    const refused = (target as Element).closest('[aria-invalid]')
    if (!refused) return
    const ids = wrongTogether.get(refused)
    showFieldError(refused.id, '')
    for (const field of (ids ?? []).map((id) => document.getElementById(id))) {
      // A secret was emptied, and is still to be typed anew.
      const isEmpty = field instanceof HTMLInputElement && !field.value
      if (field && !isEmpty && wrongTogether.get(field) === ids) showFieldError(field.id, '')
    }
  }
  window.addEventListener('input', takeBack, { capture: true })
}

/** Moves the marks of a task to a step, counted from 0. */
export function markStep(id: string, at: number): void {
  for (const [step, mark] of [...(document.getElementById(id)?.children ?? [])].entries()) {
    mark.classList.toggle('done', step < at)
    mark.classList.toggle('current', step === at)
    if (step === at) mark.setAttribute('aria-current', 'step')
    else mark.removeAttribute('aria-current')
  }
}
