import { showFieldError } from '#morvane'
import { messageText } from '../messages/kit'
import { shownAmount } from './money'

/** Puts what a field holds into the form of an amount. What is none goes, and the field says why. */
export function takeAmount(field: HTMLInputElement, form: (shown: string) => string = (shown) => shown): void {
  const shown = shownAmount(field.value)
  if (!shown && field.value.trim()) showFieldError(field.id, messageText('AMOUNT-NOT-PLAIN'))
  field.value = form(shown)
}
