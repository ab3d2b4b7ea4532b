import { showFieldError } from '#morvane'
import { takeAmount } from '../formats/amount-field'
import { editedAmount, plainDigits, shownAmount } from '../formats/money'
import { messageText, refuse } from '../messages/kit'
import { cameAtOnce, isTooLong, keepAmount } from './typing'

/** An amount field while the customer fills it. */
export function filterAmount(field: HTMLInputElement, event?: Event): void {
  if (event) showFieldError(field.id, '')
  if (isSign(field)) return void (field.value = '')
  if (cameAtOnce(event)) takePasted(field)
  const { value, selectionEnd: caret } = field
  const kept = keepAmount(value)
  const tooLong = isTooLong(kept)
  if (event) tellOfLostKey(field, kept)
  if (kept === value && !tooLong) return
  field.value = tooLong ? '' : kept
  if (tooLong) return void refuse('POPMSG_ID_89')
  const at = keepAmount(value.slice(0, caret ?? value.length)).length
  if (caret !== null) field.setSelectionRange(at, at)
}

/** Digits and points stay as they came, so that typing can go on behind them. */
function takePasted(field: HTMLInputElement): void {
  afterLostKey.delete(field)
  if (field !== document.activeElement) takeAmount(field)
  else if (!/^[\d.]*$/.test(field.value) || !shownAmount(field.value)) takeAmount(field, editedAmount)
}

/** A currency sign that is typed before the digits: the point of "Rs." is none of the amount's. */
const afterSign = new WeakSet<HTMLInputElement>()
function isSign(field: HTMLInputElement): boolean {
  const typed = field.value.trim()
  const isPart = /^[₹rsin]$/i.test(typed) || (typed === '.' && afterSign.has(field))
  if (isPart) afterSign.add(field)
  else afterSign.delete(field)
  return isPart
}

/** What a field has come to hold since it dropped a key. */
const afterLostKey = new WeakMap<HTMLInputElement, string>()
const forgetLostKey = ({ target }: Event): void => void afterLostKey.delete(target as HTMLInputElement)

/**
 * The key may have meant something, as in 1e3 or 1.5k: the field says so for as long as the customer just types on.
 * Whoever comes back to it has read that, and corrects it.
 */
function tellOfLostKey(field: HTMLInputElement, kept: string): void {
  const before = afterLostKey.get(field)
  const typesOn = before !== undefined && kept.startsWith(before)
  if (!typesOn && !/[^\d.,\s₹]/.test(plainDigits(field.value))) return void afterLostKey.delete(field)
  afterLostKey.set(field, kept)
  field.addEventListener('blur', forgetLostKey, { once: true })
  showFieldError(field.id, messageText('AMOUNT-NOT-PLAIN'))
}
