import { literal, plainPaise, refuse, refuseEntry } from '#core'
import { showFieldError } from '#morvane'
import { byId, takeDigits, takeFirst, takeOnly } from '../shared/controls/parts'
import { plainAmount } from './declaration'

/** What the amounts and the count of a form take while they are typed, and when they are left. */
export const numberValidation = takeDigits

/** One that is pasted may come in two groups. */
export function pincodeTyped(field: HTMLInputElement): void {
  takeDigits(field)
  takeFirst(field, 6)
}

export function amountValidation(field: HTMLInputElement): void {
  takeOnly(field, '0-9.')
  if (field.value.length > 16) showFieldError(field.id, literal('LIT_AMOUNT_16_DIGITS'))
}

export function amountEntered(field: HTMLInputElement): void {
  const amount = plainAmount(field.value)
  if (!amount) return void refuseEntry(field, 'POPMSG_ID_228')
  field.value = plainPaise(amount)
  showFieldError(field.id, '')
}

/** The income of the other forms. */
export function amountEntered15GH(field: HTMLInputElement): void {
  const isNone = !field.value.trim() || plainAmount(field.value) === 0
  if (isNone) field.value = '0'
  else amountEntered(field)
  follow(field.id.replace('agg_income', 'tot_form_filled'), isNone)
}

/** Their number. */
export const formcheck = (field: HTMLInputElement): void =>
  follow(field.id.replace('tot_form_filled', 'agg_income'), plainAmount(field.value) === 0)

/** No other forms, no income from them, and the other way round. */
function follow(id: string, isNone: boolean): void {
  const other = byId<HTMLInputElement>(id)
  other.disabled = isNone
  if (isNone) {
    other.value = '0'
    showFieldError(id, '')
    void refuse('IPOPOPMSG_ID_31')
  } else if (plainAmount(other.value) === 0) other.value = ''
}
