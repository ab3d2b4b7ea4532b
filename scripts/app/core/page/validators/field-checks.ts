import { showFieldError, showFieldMissing } from '#morvane'
import { messageText, refuse } from '../messages/kit'
import { countryPrefix, isMobileNumber } from './mobile'
import { holdsEmail, isAadhaar, isEmail, startsWithPan } from './values'

/** What happens to a field when the customer leaves it. */
interface FieldCheck {
  readonly accepts: (value: string) => boolean
  /** A field that still holds this has not been filled and is not checked. */
  readonly untouched?: string
  readonly refusal: `POPMSG_ID_${number}`
  readonly marks?: boolean
  readonly unmarks?: boolean
  readonly refocuses?: boolean
}

export const fieldChecks = {
  validatePan: { accepts: startsWithPan, untouched: '', refusal: 'POPMSG_ID_216', refocuses: true },
  validateMobile: {
    accepts: isMobileNumber,
    untouched: countryPrefix,
    refusal: 'POPMSG_ID_126',
    marks: true,
    unmarks: true,
  },
  validateMobileNo: { accepts: isMobileNumber, refusal: 'POPMSG_ID_177', refocuses: true },
  validateemail: { accepts: holdsEmail, untouched: '', refusal: 'POPMSG_ID_155' },
  validateEmail: { accepts: isEmail, untouched: '', refusal: 'POPMSG_ID_125', unmarks: true },
  validName: { accepts: (value) => /^[a-z ]+$/i.test(value), untouched: '', refusal: 'POPMSG_ID_178' },
  validCustomerNumber: {
    accepts: (value) => /^\d+$/.test(value),
    untouched: '',
    refusal: 'POPMSG_ID_298',
    marks: true,
    unmarks: true,
  },
  validateAadhar: {
    accepts: isAadhaar,
    untouched: '',
    refusal: 'POPMSG_ID_78',
    marks: true,
    unmarks: true,
  },
  passLenghtcheck: { accepts: (value) => value.length >= 8 && value.length <= 32, refusal: 'POPMSG_ID_218' },
  checkIsNum: { accepts: (value) => !Number.isNaN(Number(value)), refusal: 'POPMSG_ID_131' },
} satisfies Record<string, FieldCheck>

/** Marks a field without saying why; without the mark nothing is said of it any more. */
export function markError(field: Element, wrong: boolean): void {
  if (!wrong) showFieldError(field.id, '')
  field.classList.toggle('input-error', wrong)
}

/** Marks a field that was left empty, and says below it what it wants. */
export function markMissing(field: Element, isMissing: boolean): void {
  markError(field, isMissing)
  if (isMissing) showFieldMissing(field.id)
}

/** The customer may go on before they correct it, and hears of it once. */
const refused = new WeakMap<HTMLInputElement, string>()

/** Checks a field that was left. What is refused stays, and is told. True when the field holds an accepted value. */
export function checkField(
  field: HTMLInputElement,
  { accepts, untouched, refusal, marks, unmarks, refocuses }: FieldCheck,
): boolean {
  if (field.value === untouched) return false
  if (accepts(field.value)) {
    refused.delete(field)
    if (unmarks) markError(field, false)
    return true
  }
  if (refused.get(field) === field.value) return false
  refused.set(field, field.value)
  if (marks) {
    markError(field, true)
    showFieldError(field.id, messageText(refusal))
  }
  void refuse(refusal).then(() => refocuses && field.focus())
  return false
}
