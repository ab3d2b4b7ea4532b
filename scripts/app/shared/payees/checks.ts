import { countryPrefix, holdsEmail, isMobileNumber } from '#core'
import type { Notice } from '../orders/contract'
import type { IfscRules, PayeeForm } from './forms'

/** Why an entry is not taken. Each check is pure, and answers nothing for an entry that passes. */
export interface Refusal extends Notice {
  /** The bank has refused, and the customer may report it. */
  readonly byBank?: boolean
}
type Checked = Refusal | undefined

export function checkAccount(account: string, form: PayeeForm): Checked {
  const broken = account ? form.account.find(([must]) => !must.test(account)) : undefined
  return broken && { code: 'BA_COM_ERROR', text: broken[1] }
}

export const checkName = (name: string, label: string): Checked =>
  /^[\w ]*$/.test(name) ? undefined : { code: 'BEN_NICKNAME_ERR', detail: label }

/** The country's prefix alone, or a stray digit or two, is no number. */
export const mobileOf = (typed: string): string => (typed.length > countryPrefix.length ? typed : '')

/** A number from abroad has twelve or fifteen digits; none but India's code begins with 91. */
const isPossible = (mobile: string): boolean =>
  mobile.startsWith(countryPrefix) ? isMobileNumber(mobile) : /^(\d{12}|\d{15})$/.test(mobile) && !/^..0+$/.test(mobile)

export function checkMobile(mobile: string, { checksContacts }: PayeeForm): Checked {
  const isRight = !mobileOf(mobile) || (checksContacts ? isMobileNumber : isPossible)(mobile)
  return isRight ? undefined : { code: 'BA-COM-ERROR', text: 'PAYEE-MOBILE' }
}

export const checkEmail = (email: string, { checksContacts }: PayeeForm): Checked =>
  !checksContacts || !email || holdsEmail(email) ? undefined : { code: 'BA_COM_ERROR', text: 'POPMSG_ID_124' }

/** The last look at both, by the ids of their fields. */
export function checkContacts(
  { mobile, email }: { readonly mobile: string; readonly email: string },
  form: PayeeForm,
  labelOf: (field: string) => string,
): readonly (readonly [field: string, refusal: Refusal])[] {
  if (!form.checksContacts) return []
  const entries = [
    { field: form.fields.email, passes: !checkEmail(email, form) && !email.includes(' ') },
    { field: form.fields.mobile, passes: !mobileOf(mobile) || isMobileNumber(mobile) },
  ]
  return entries
    .filter(({ passes }) => !passes)
    .map(({ field }) => [field, { code: 'ERR_VALID', detail: labelOf(field) }])
}

/** This bank's codes begin in two ways, and no payee of another bank has either. */
export const isOwnBank = (ifsc: string): boolean => /^(HVRN|HLVN)/i.test(ifsc)
export const checkOwnBank = (ifsc: string, { ownBank }: IfscRules): Checked => (isOwnBank(ifsc) ? ownBank : undefined)

export const needsNreAccount: Notice = { code: 'BA_COM_INFO', text: 'POPMSG_ID_194' }
export const brokenResidence: Notice = { code: 'BA_COM_INFO', text: 'POPMSG_ID_147' }

/** Money for a non-resident external account must come from one. A registration has no debit account yet. */
export function nreRule(debitType: string | undefined, payeeType: string, holdsNre: boolean): Checked {
  if (payeeType !== 'NRE') return undefined
  if (!holdsNre) return needsNreAccount
  return debitType === undefined || debitType === 'NRE' ? undefined : brokenResidence
}
