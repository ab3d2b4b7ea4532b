import { showFieldMissing } from '#morvane'
import { countryPrefix, isMobileNumber } from './mobile'
import { acceptEntry, refuseEntry } from './refusal'
import { holdsEmail, isAadhaar, isEmail, startsWithPan } from './values'

/** What happens to a field when the customer leaves it. */
interface FieldCheck {
  readonly accepts: (value: string) => boolean
  /** A field that still holds this has not been filled and is not checked. */
  readonly untouched?: string
  readonly refusal: `POPMSG_ID_${number}`
}

export const fieldChecks = {
  validatePan: { accepts: startsWithPan, untouched: '', refusal: 'POPMSG_ID_216' },
  validateMobile: {
    accepts: isMobileNumber,
    untouched: countryPrefix,
    refusal: 'POPMSG_ID_126',
  },
  validateMobileNo: { accepts: isMobileNumber, refusal: 'POPMSG_ID_177' },
  validateemail: { accepts: holdsEmail, untouched: '', refusal: 'POPMSG_ID_155' },
  validateEmail: { accepts: isEmail, untouched: '', refusal: 'POPMSG_ID_125' },
  validName: { accepts: (value) => /^[a-z ]+$/i.test(value), untouched: '', refusal: 'POPMSG_ID_178' },
  validCustomerNumber: {
    accepts: (value) => /^\d+$/.test(value),
    untouched: '',
    refusal: 'POPMSG_ID_298',
  },
  validateAadhar: {
    accepts: isAadhaar,
    untouched: '',
    refusal: 'POPMSG_ID_78',
  },
  passLenghtcheck: { accepts: (value) => value.length >= 8 && value.length <= 32, refusal: 'POPMSG_ID_218' },
  checkIsNum: { accepts: (value) => !Number.isNaN(Number(value)), refusal: 'POPMSG_ID_131' },
} satisfies Record<string, FieldCheck>

/** Marks a field without saying why; without the mark nothing is said of it any more. */
export function markError(field: Element, wrong: boolean): void {
  if (!wrong) acceptEntry(field)
  field.classList.toggle('input-error', wrong)
}

/** Marks a field that was left empty, and says below it what it wants. */
export function markMissing(field: Element, isMissing: boolean): void {
  markError(field, isMissing)
  if (isMissing) showFieldMissing(field.id)
}

/** Checks a field that was left. What is refused stays, and is told. True when the field holds an accepted value. */
export function checkField(field: HTMLInputElement, { accepts, untouched, refusal }: FieldCheck): boolean {
  if (field.value === untouched) return false
  const isAccepted = accepts(field.value)
  if (isAccepted) markError(field, false)
  else void refuseEntry(field, refusal)
  return isAccepted
}
