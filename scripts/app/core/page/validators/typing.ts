/** What a field keeps of its value while the customer types. */
export const keepDigits = (value: string): string => (/\D/.test(value) ? value.slice(0, -1) : value)

/** A lone zero stays: a field that is empty again reports no change, and nobody would be told. */
export const withoutZeros = (amount: string): string => amount.replace(/^0+(?=[\d.])/, '')

/** Text that came at once, pasted, dictated or filled in by the browser: nobody has watched its wrong characters go. */
export function cameAtOnce(event: Event | undefined): boolean {
  if (event?.type !== 'input') return false
  const { inputType = '', data } = event as Partial<InputEvent>
  const isKey = inputType.startsWith('delete') || (/^insert(Composition)?Text$/.test(inputType) && data?.length === 1)
  return !isKey
}

/** What the bank's records refuse, in an address as in the answer to a security question. */
export const unrecordable = /[&\\#+()$~%'"^@!_:*[\]?<>{}]/g
export const recordable = (value: string): string => value.replace(unrecordable, '')

/** Corrects what stands in a field while it is typed, and leaves the caret where the customer types. */
export function correct(field: HTMLInputElement | HTMLTextAreaElement, wanted: (text: string) => string): void {
  const kept = wanted(field.value)
  if (kept === field.value) return
  const caret = wanted(field.value.slice(0, field.selectionStart ?? undefined)).length
  field.value = kept
  field.setSelectionRange(caret, caret)
}

/** The key of a key press: its character code, as older events name it. */
const keyOf = (event: KeyboardEvent): string => String.fromCharCode(event.which || event.keyCode)
export const isLetterKey = (event: KeyboardEvent): boolean => /^[a-z]$/i.test(keyOf(event))
export const isDigitKey = (event: KeyboardEvent): boolean => /^\d$/.test(keyOf(event))
