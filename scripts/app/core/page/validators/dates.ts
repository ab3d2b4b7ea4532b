import { differenceInCalendarDays, isValid, parse } from 'date-fns'

const typedDay = /^(?:[0-2]?\d|30|31)-(?:jan|feb|mar|apr|may|jun|jul|aug|sep|oct|nov|dec)-\d{4}$/i

/** The day that a date field holds as "dd-MMM-yyyy". */
export function readTypedDay(value: string): Date | undefined {
  const day = typedDay.test(value) ? parse(value, 'd-MMM-yyyy', new Date(0)) : undefined
  return day && isValid(day) ? day : undefined
}

/** Days from today to the typed day, below zero for the past; undefined when it names no day. */
export function daysAhead(value: string, today = new Date()): number | undefined {
  const day = readTypedDay(value)
  return day && differenceInCalendarDays(day, today)
}

const oldestYears = 125
export type BirthDateFault = 'no date' | 'no such day' | 'too old' | 'in the future'

/** What is wrong with a date of birth, typed as "dd-MMM-yyyy" or "dd/MM/yyyy". */
export function birthDateFault(value: string, today = new Date()): BirthDateFault | undefined {
  const numeric = /^(?:0?[1-9]|[12]\d|3[01])\/(?:0[1-9]|1[0-2])\/\d{4}$/.test(value)
  if (!numeric && !typedDay.test(value)) return 'no date'
  if (today.getFullYear() - Number(value.slice(-4)) >= oldestYears) return 'too old'
  const day = parse(value, numeric ? 'd/MM/yyyy' : 'd-MMM-yyyy', new Date(0))
  if (!isValid(day)) return 'no such day'
  return day > today ? 'in the future' : undefined
}
