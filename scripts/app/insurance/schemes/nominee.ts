import { isSameDay } from 'date-fns'
import { bankTime, completedYears, namedDay, ofAge, readText, readTypedDay, type ReplyText } from '#core'
import type { Problem } from '../../shared/orders/kit'
import type { Nominee, SchemeRules } from './contract'

export const nomineeFields = {
  name: 'nom_name',
  born: 'nom_dob',
  relation: 'nom_relation',
  address: 'nom_addr',
  appointeeName: 'appointee_name',
  appointeeRelation: 'appointee_rltn',
} as const
type Field = keyof typeof nomineeFields
/** What stands in the form. A list from which nothing is chosen is empty. */
export type TypedNominee = Readonly<Record<Field, string>>

/** Nothing for what is no day before today. */
export function isMinor(born: string, today = bankTime()): boolean | undefined {
  const day = readTypedDay(born)
  return day && day < today && !isSameDay(day, today) ? completedYears(day, today) < ofAge : undefined
}

const ids = (fields: readonly Field[]): string[] => fields.map((field) => nomineeFields[field])

function mandatoryValidation(typed: TypedNominee, hasAppointee: boolean): Problem | undefined {
  const appointee: Field[] = hasAppointee ? ['appointeeName', 'appointeeRelation'] : []
  const fields = ids((['name', 'born', 'relation', 'address', ...appointee] as const).filter((field) => !typed[field]))
  return fields.length ? { code: 'BA_COM_ERROR', text: 'ERR_FIELDS_MISSING', fields, missing: true } : undefined
}

/**
 * The site's keys let nothing but letters into a name; a phone's keyboard does not tell its keys. A name that the bank
 * has on record is not for the customer to correct.
 */
function validateNomineeNameMB(
  typed: TypedNominee,
  hasAppointee: boolean,
  recorded?: TypedNominee,
): Problem | undefined {
  const names: Field[] = hasAppointee ? ['name', 'appointeeName'] : ['name']
  const fields = ids(names.filter((field) => typed[field] !== recorded?.[field] && !/^[A-Za-z ]+$/.test(typed[field])))
  return fields.length ? { code: 'BA-COM-ERROR', text: 'PMJJBYERR_VALIDNAME', fields } : undefined
}

export function nomineeProblems(typed: TypedNominee, checksNames: boolean, recorded?: TypedNominee): Problem[] {
  const minor = isMinor(typed.born)
  const problem =
    mandatoryValidation(typed, minor === true) ??
    (checksNames && validateNomineeNameMB(typed, minor === true, recorded))
  if (problem) return [problem]
  return minor === undefined ? [{ code: 'BA_COM_ERROR', text: 'ERRPMJJBY_DOB', fields: ids(['born']) }] : []
}

/** An adult has no appointee, whatever the hidden fields hold. */
export const nomineeOf = ({ appointeeName, appointeeRelation, ...nominee }: TypedNominee): Nominee => ({
  ...nominee,
  ...(isMinor(nominee.born) && { appointee: { name: appointeeName, relation: appointeeRelation } }),
})

/** The nominee that the bank holds for an account, as the form shows them. */
export function recordedNominee(
  { recordedAddress }: SchemeRules,
  record: Readonly<Record<string, ReplyText>>,
  relations: readonly { readonly id: string; readonly name: string }[] = [],
): Partial<TypedNominee> {
  const part = (name: string): string => readText(record[name])
  const address = recordedAddress(part)
  return {
    name: part('nomineeName'),
    born: namedDay(part('dateOfBirth'), ''),
    relation: relations.find(({ id }) => id === part('relAcctHolder'))?.name ?? '',
    address: /[^,]/.test(address) ? address : '',
  }
}
