import { kindOf } from './entries'
import { countryPrefix } from './mobile'

const isMobileField = (target: EventTarget | null): target is HTMLInputElement =>
  target instanceof HTMLInputElement && kindOf(target).isMobile === true

/** Set while the tab key leads to a field: it selects all that stands there. */
let isTabbing = false
function noteTab({ key }: KeyboardEvent): void {
  isTabbing = key === 'Tab'
  if (isTabbing) setTimeout(() => (isTabbing = false))
}

/** The number goes behind the country's code, and what the tab key has selected is typed over without it. */
function goBehindCode(field: HTMLInputElement, isSelected: boolean): void {
  const { value, selectionStart, selectionEnd } = field
  const [from, to] = [selectionStart ?? 0, selectionEnd ?? 0]
  const isBefore = from < countryPrefix.length && (isSelected || from === to)
  if (!isBefore || !value.startsWith(countryPrefix)) return
  field.setSelectionRange(countryPrefix.length, Math.max(countryPrefix.length, to))
}

/** A deletion, or a first digit typed over everything, leaves the code where it was. */
function keepCode(event: Event): void {
  const { target } = event
  if (!isMobileField(target) || target.dataset.reads !== 'mobile' || target.value.length > 1) return
  const isDeletion = (event as InputEvent).inputType?.startsWith('delete')
  target.value = countryPrefix + (isDeletion ? '' : target.value)
}

export function listenToMobileFields(): void {
  document.addEventListener('keydown', noteTab, { capture: true })
  document.addEventListener('input', keepCode, { capture: true })
  document.addEventListener('focusin', ({ target }) => {
    if (!isMobileField(target)) return
    if (target.dataset.reads === 'mobile') target.value ||= countryPrefix
    const isSelected = isTabbing
    setTimeout(() => goBehindCode(target, isSelected))
  })
}
