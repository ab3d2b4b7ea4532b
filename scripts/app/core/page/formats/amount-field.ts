import { messageText } from '../messages/kit'
import { shownAmount, typedPaise } from './money'

/** Puts what a field holds into the form of an amount. What is none stays as it is. */
export function takeAmount(field: HTMLInputElement, form = shownAmount): void {
  field.value = form(field.value) || field.value
}

/** Why a typed text is no amount. */
export function faultOfAmount(typed: string): string {
  if (!typed.trim() || typedPaise(typed) !== undefined) return ''
  return messageText(shownAmount(typed) ? 'POPMSG_ID_89' : 'AMOUNT-NOT-PLAIN')
}
