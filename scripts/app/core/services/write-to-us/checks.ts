/*
 * Checks the form in two passes that mark fields as they go: `checkForm` for gaps and then for
 * wrong content, `checkContact` for what a call back needs. The refused characters travel through
 * the global `restrictedChars`, which `checkComment` writes and `refuse` reads.
 */
import { showFieldError, showFieldMissing } from '#morvane'
import { messageText } from '../../page/messages/kit'
import { fieldIds, letter } from './form'
import { type Field, inSignsOfCases, malformed, refusedCharacters, unfilled } from './letter'

const fields = Object.keys(fieldIds) as Field[]
const mark = (field: Field, words: string): void => showFieldError(fieldIds[field], words)

/** Whether everything is filled in and has the right form. */
export function checkForm(takesMarkup: boolean): boolean {
  // Old marks go first, so marks that `checkContact` sets have to come after this call.
  for (const field of fields) mark(field, '')
  const missing = unfilled(letter(), takesMarkup)
  for (const field of missing) showFieldMissing(fieldIds[field])
  if (missing.length) return false
  // Called for `restrictedChars` alone: `refuse` puts it into the message, and without this call
  // it would name the characters of an earlier check.
  checkComment(letter().comment)
  const wrong = malformed(letter())
  return wrong ? refuse(wrong) : true
}

const labels = { mobile: 'mobno_lbl', email: 'lname_lbl' }
function refuse(field: Exclude<Field, 'name'>): false {
  const [code, detail] =
    field === 'comment'
      ? (['ERR_VALIDCOMMENTS', restrictedChars] as const)
      : (['ERR_VALID', document.getElementById(labels[field])?.textContent ?? ''] as const)
  // A function as replacement inserts the detail as it stands; in a string, signs such as `$&`
  // would be read as patterns.
  mark(
    field,
    messageText(code).replace('<#>', () => detail),
  )
  return false
}

/** Whether the bank can call back. */
export function checkContact(): boolean {
  const entry = letter()
  const empty = fields.filter((field) => !entry[field])
  for (const field of empty) showFieldMissing(fieldIds[field])
  // A true answer from `mobValidation` means that the number is refused.
  if (!entry.mobile || !morvane.app.mobValidation(entry.mobile)) return !empty.length
  mark('mobile', messageText('POPMSG_ID_177'))
  return false
}

export function checkComment(text: string): boolean {
  restrictedChars = refusedCharacters(inSignsOfCases(text))
  return text !== '' && restrictedChars === ''
}
