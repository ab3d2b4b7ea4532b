/*
 * Holds the fields of the Form 60 declaration and checks what the customer typed in them.
 * declarationProblem() runs its checks in a fixed order and returns the first problem found, or
 * undefined when the form may be accepted. Incomes are added up and compared in paise. Nothing
 * here touches the page or keeps state, so a caller may check as often as it likes.
 */
import { subYears } from 'date-fns'
import { bankTime, daysBetween, readTypedDay, typedPaise } from '#core'
import type { Problem } from '../shared/orders/kit'
import { wrong } from './plan'

/** Form 60, by the ids of its fields: what the customer types. */
export const typedIds = [
  'premisesName',
  'blockName',
  'road',
  'panAck',
  'dateOfApplication',
  'agricultureIncome',
  'otherIncome',
  'place',
] as const
/** What the bank knows already, and gets back with the order. */
const knownIds = [
  'fathername',
  'flatNo',
  'floorNo',
  'area',
  'city',
  'district',
  'state',
  'pincode',
  'telephone',
  'aadhar',
  'dateOfTrans',
] as const
export type Typed = Readonly<Record<(typeof typedIds)[number], string>>
export type Known = Readonly<Record<(typeof knownIds)[number], string>>
export type Declaration = Typed & Known

export const undeclared = Object.fromEntries([...typedIds, ...knownIds].map((id) => [id, ''])) as Declaration

export const acknowledgementLength = 15

/** From which age, the most rupees a year that go without a PAN. */
const incomeLimits = [
  [80, 5_00_000, 'FORM60_INC_NR_OLDSC_MSG'],
  [60, 3_00_000, 'FORM60_INC_NR_SC_MSG'],
  [0, 2_50_000, 'FORM60_INC_NR_INDIVIDUAL_MSG'],
] as const

function applicationProblem({ panAck, dateOfApplication }: Typed, today: Date): Problem | undefined {
  if (!panAck) return undefined
  if (panAck.length !== acknowledgementLength) return wrong('FORM60_DOA_LEN_MSG', 'panAck')
  const day = readTypedDay(dateOfApplication)
  // The date must be readable, not in the future and at most two years old: on 10 June 2024, 1
  // July 2022 passes and 1 June 2022 does not.
  const isRecent = day && day <= today && daysBetween(subYears(today, 2), day) >= 0
  return isRecent ? undefined : wrong('FORM60_DOA_MSG', 'dateOfApplication')
}

export function placeProblem(place: string): Problem | undefined {
  if (!place) return wrong('FORM60_PLACE_MAND', 'place')
  return /[^A-Za-z\d ]/.test(place) ? wrong('POPMSG_ID_299', 'place') : undefined
}

function incomeProblem({ agricultureIncome, otherIncome }: Typed, age: number): Problem | undefined {
  // The table runs from the highest age down, so the first match is the right one: at 67 the row
  // for 80 is passed over and 3,00,000 applies. An age that matches no row, such as NaN, gets the
  // lowest limit. A total equal to the limit still passes.
  const [, rupees, text] = incomeLimits.find(([from]) => age >= from) ?? incomeLimits[2]
  const total = (typedPaise(agricultureIncome) ?? 0) + (typedPaise(otherIncome) ?? 0)
  return total > rupees * 100 ? wrong(text, 'agricultureIncome', 'otherIncome') : undefined
}

export function declarationProblem(typed: Typed, age: number, today = bankTime()): Problem | undefined {
  const lacksIncome = !typed.agricultureIncome && !typed.otherIncome
  return (
    applicationProblem(typed, today) ??
    (lacksIncome ? wrong('FORM60_INCOME_NR_VAL_MSG', 'otherIncome') : undefined) ??
    placeProblem(typed.place) ??
    incomeProblem(typed, age)
  )
}
