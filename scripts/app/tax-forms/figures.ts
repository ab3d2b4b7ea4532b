import { messageText, refuseEntry, setText, typedPaise } from '#core'
import { showFieldError } from '#morvane'
import { byId, takeDigits } from '../shared/controls/parts'

/** What the amounts and the count of a form take while they are typed, and when they are left. */
export const numberValidation = takeDigits
export const pincodeTyped = takeDigits

export function amountEntered(field: HTMLInputElement): void {
  if (typedPaise(field.value) === 0) void refuseEntry(field, 'POPMSG_ID_228')
}

/** The income of the other forms. */
export function amountEntered15GH(field: HTMLInputElement): void {
  const isNone = !field.value.trim() || typedPaise(field.value) === 0
  if (isNone) field.value = '0'
  follow(field.id.replace('agg_income', 'tot_form_filled'), isNone)
}

/** Their number. */
export const formcheck = (field: HTMLInputElement): void =>
  follow(field.id.replace('tot_form_filled', 'agg_income'), typedPaise(field.value) === 0)

/** No other forms, no income from them, and the other way round. */
function follow(id: string, isNone: boolean): void {
  const other = byId<HTMLInputElement>(id)
  other.disabled = isNone
  setText(`${id}_hint`, isNone ? messageText('IPOPOPMSG_ID_31') : '')
  if (isNone) {
    other.value = '0'
    showFieldError(id, '')
  } else if (typedPaise(other.value) === 0) other.value = ''
}
