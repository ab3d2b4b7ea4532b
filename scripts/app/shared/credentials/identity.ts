import { format } from 'date-fns'
import { daysAhead, isSecret, messageText, readTypedDay, refuseEntry } from '#core'
import { focusFirstRefused, isRefused, saysItself, showFieldError } from '#morvane'
import { inputOf, typedIn } from '../controls/parts'
import { Terms } from '../controls/terms'
import type { Told } from './contract'
import { tell } from './tell'

/** Leads to the first of these fields that says what is wrong with it; where none can, it is told. */
export function refuseAt(ids: readonly string[], told: Told): undefined {
  const refused = ids.filter((id) => isRefused(document.getElementById(id)))
  if (refused.some(saysItself)) focusFirstRefused(refused)
  else void tell(told).then(() => focusFirstRefused(refused))
  return undefined
}

/** Says at a field that it takes digits alone. A secret cannot be read and corrected: it is typed anew. */
export function refuseNonDigits(field: HTMLInputElement): void {
  if (!/[^\d\s-]/.test(field.value)) return
  if (isSecret(field)) field.value = ''
  void refuseEntry(field, 'POPMSG_ID_298')
}

/** A typed date of birth as the bank writes days. */
export function readBirthDay(text: string): string | undefined {
  const day = readTypedDay(text)
  return day && daysAhead(text)! <= 0 ? format(day, 'yyyy-MM-dd') : undefined
}

/** The date of birth in a field. Without one, the field says so. */
export function birthDayIn(id: string): string | undefined {
  const day = readBirthDay(typedIn(id))
  if (!day) showFieldError(id, messageText('POPMSG_ID_380'))
  return day
}

/** What stands for a card's PIN. The PIN leaves its field for good; nothing, where the customer was told why. */
export function takePinBlock(pinId: string, cardNumber: string): string | undefined {
  const pin = typedIn(pinId)
  inputOf(pinId).value = ''
  return morvane.app.cardPinBlk(pin.length, pin, cardNumber)?.toString().toUpperCase()
}

/** The terms of digital banking behind the box of this id. */
export const bankingTerms = (id: string): Terms => new Terms(id, lmobile ? 'TermsConsDataMob' : 'TermsConsDataIB')
