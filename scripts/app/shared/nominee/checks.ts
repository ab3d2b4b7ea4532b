import {
  bankTime,
  completedYears,
  countryPrefix,
  isEmail,
  isMobileNumber,
  literal,
  messageText,
  ofAge,
  readTypedDay,
} from '#core'
import type { Problem } from '../orders/contract'
import { type ChosenField, idOf, indianCode, nobody, type Party, type Role, type TypedField } from './party'
import { type Purpose, purposes } from './purposes'

/** Undefined for what is no day, or lies ahead. */
export function ageOf(born: string, today = bankTime()): number | undefined {
  const day = readTypedDay(born)
  return day && day <= today ? completedYears(day, today) : undefined
}
export const needsGuardian = (born: string, today = bankTime()): boolean => (ageOf(born, today) ?? ofAge) < ofAge

const emptied = (code: string, text: string, ...fields: string[]): Problem[] => [{ code, text, fields }]

/** A minor's own deposit cannot go to another minor. */
export function nomineeBirthProblems(born: string, isHolderMinor: boolean, today = bankTime()): Problem[] {
  const field = idOf('nominee', 'born')
  if (ageOf(born, today) === undefined) return emptied('HASH_ERR', 'POPMSG_ID_380', field)
  return isHolderMinor && needsGuardian(born, today) ? emptied('BA-COM-ERROR', 'POPMSG_ID_501', field) : []
}

/** The bank counts a guardian's age in calendar years, and wants more than eighteen. */
export function guardianBirthProblems(born: string, today = bankTime(), tooYoung = 'POPMSG_ID_64'): Problem[] {
  const [field, day] = [idOf('guardian', 'born'), readTypedDay(born)]
  if (!day) return emptied('HASH_ERR', 'POPMSG_ID_380', field)
  return today.getFullYear() - day.getFullYear() > ofAge ? [] : emptied('HASH_ERR', tooYoung, field)
}

const worded = (field: string, ...words: string[]): Problem[] => [
  { code: 'BA_COM_ERROR', detail: words.join(' '), fields: [field] },
]

const whoIs = (role: Role): string => literal(role === 'nominee' ? 'LIT_NOMINEE' : 'LIT_GUARDIAN')

/** `held` is the person of the records whom the customer is changing: what is left as the bank wrote it passes. */
export function nameProblems(
  role: Role,
  { name }: Party,
  held = nobody,
  { allowed, rule }: Purpose['names'] = purposes.newDeposit.names,
): Problem[] {
  if (name === held.name || allowed.test(name)) return []
  return worded(idOf(role, 'name'), messageText('POPMSG_ID_62'), whoIs(role), messageText(rule))
}

const lineNames = {
  nominee: { line1: 'LIT_LD_ELE_NOMIADD1', line2: 'LIT_LD_ELE_NOMIADD2', line3: 'LIT_LD_ELE_NOMIADD3' },
  guardian: { line1: 'LIT_LD_ELE_GAUADD1', line2: 'LIT_LD_ELE_GAUADD2', line3: 'LIT_LD_ELE_GAUADD3' },
}
/** The holder's own address is the bank's record, whatever signs it has. */
export function addressProblems(role: Role, party: Party, held = nobody): Problem[] {
  if (party.livesWithHolder) return []
  const isOdd = (line: string): boolean => /[^A-Za-z\d ./,#-]/.test(line)
  const line = (['line1', 'line2', 'line3'] as const).find((one) => party[one] !== held[one] && isOdd(party[one]))
  return line ? worded(idOf(role, line), messageText('POPMSG_ID_158'), literal(lineNames[role][line])) : []
}

/** Empty fields pass, and so does any number outside India. */
export function contactProblems(role: Role, { email, mobile, phoneCode }: Party): Problem[] {
  if (email && !isEmail(email))
    return worded(idOf(role, 'email'), messageText('POPMSG_ID_62'), whoIs(role), messageText('POPMSG_ID_381'))
  if (!mobile || phoneCode.id !== indianCode || isMobileNumber(countryPrefix + mobile)) return []
  return emptied('BA-COM-ERROR', mobile.length < 10 ? 'POPMSG_ASST_ID_004' : 'POPMSG_ID_177', idOf(role, 'mobile'))
}

const landlineTexts = {
  nominee: { area: 'POPMSG_ID_167', number: 'POPMSG_ID_168', length: 'NOMINEE_LANDLINE_LEN' },
  guardian: { area: 'POPMSG_ID_Gur_167', number: 'POPMSG_ID_Gur_168', length: 'NOMINEE_LANDLINE_LEN_Gur' },
}
export function landlineProblems(role: Role, { areaCode, landline }: Party): Problem[] {
  const [area, number] = [idOf(role, 'areaCode'), idOf(role, 'landline')]
  const texts = landlineTexts[role]
  if (/\D/.test(areaCode)) return emptied('BA_COM_ERROR', texts.area, area)
  if (/\D/.test(landline)) return emptied('BA_COM_ERROR', texts.number, number)
  const digits = areaCode.length + landline.length
  const isOdd = areaCode && landline && (digits < 8 || digits > 15)
  return isOdd ? emptied('BA_COM_ERROR', texts.length, area, number) : []
}

const person = ['name', 'born', 'relation'] as const
const address = ['line1', 'country', 'pincode', 'state', 'city'] as const

/** The ids of what must still be filled in. Noughts alone count as nothing. */
export function missingFields(
  role: Role,
  party: Party,
  spared?: TypedField,
  more: readonly (TypedField | ChosenField)[] = [],
): string[] {
  const needed: readonly (TypedField | ChosenField)[] = [...person, ...(party.livesWithHolder ? [] : address), ...more]
  const isMissing = (value: Party[TypedField | ChosenField]): boolean =>
    Number(typeof value === 'string' ? value : value.id) === 0
  return needed.filter((field) => field !== spared && isMissing(party[field])).map((field) => idOf(role, field))
}
