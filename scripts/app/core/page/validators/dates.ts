import { readTypedDay } from '#morvane'
import { differenceInCalendarDays } from 'date-fns'
import { bankTime } from '../formats/bank-time'

export { readTypedDay }

/** Days from today to the typed day, below zero for the past; undefined when it names no day. */
export function daysAhead(value: string, today = bankTime()): number | undefined {
  const day = readTypedDay(value)
  return day && differenceInCalendarDays(day, today)
}

const oldestYears = 125
export type BirthDateFault = 'no date' | 'no such day' | 'too old' | 'in the future'

/** What is wrong with a date of birth. */
export function birthDateFault(value: string, today = bankTime()): BirthDateFault | undefined {
  const [, year] = /^\s*\d\d?[-/.](?:\d\d?|[a-z]{3,})[-/.](\d{4})\s*$/i.exec(value) ?? []
  if (!year) return 'no date'
  if (today.getFullYear() - Number(year) >= oldestYears) return 'too old'
  const day = readTypedDay(value)
  if (!day) return 'no such day'
  return day > today ? 'in the future' : undefined
}
