import { differenceInCalendarDays, differenceInYears, format, isValid, parse, set } from 'date-fns'
import { readTypedDay } from '../../page/validators/dates'
import { readText, type ReplyText } from '../replies'
import { bankTime } from '../../page/formats/bank-time'
import { receiptForm } from '../../page/formats/stamps'

/** DD/MM/YYYY, dd/mm/yyyy and dd-MON-yyyy are understood, too. */
const patternOf = (form: string): string =>
  form
    .toUpperCase()
    .replace('MON', 'MMM')
    .replace(/[DY]/g, (letter) => letter.toLowerCase())

/** The bank names its form of a day before the sign-in. Without that answer a day goes out with the year first. */
const bankForm = (): string => patternOf(gAppContext.ESBDateFormat || 'yyyy-MM-dd')

const yearFirst = /^(\d{4})(-?)(\d\d?)\2(\d\d?)/

/**
 * The day that a text of the bank's names, without any time behind it: by the form that the bank has named, unless the
 * year comes first, as in some records it always does.
 */
export function readBankDay(text: ReplyText): Date | undefined {
  const written = readText(text).trim()
  if (!written) return undefined
  const [, year, , month, day] = yearFirst.exec(written) ?? []
  const inOrder = year ? parse(`${year}-${month}-${day}`, 'yyyy-M-d', 0) : undefined
  if (inOrder && isValid(inOrder)) return inOrder
  const bare = written.replace(/[T ]\d\d?:.*/, '')
  // A year of two digits is one of our time.
  const asNamed = parse(bare, bankForm(), Date.now())
  return isValid(asNamed) ? asNamed : readTypedDay(bare)
}

/** The same with the time of day: midnight where the text names none. */
export function readBankTime(text: ReplyText): Date | undefined {
  const day = readBankDay(text)
  const written = readText(text)
  const time = /(\d\d?):(\d\d)(?::(\d\d))?/.exec(written) ?? /^\d{8}(\d\d)(\d\d)(\d\d)/.exec(written) ?? []
  const [, hours, minutes, seconds] = time.map(Number)
  return day && set(day, { hours: hours || 0, minutes: minutes || 0, seconds: seconds || 0 })
}

/** A day as the bank takes it. A text is what stands in a field. */
export function bankDay(day: Date | string): string {
  const date = typeof day === 'string' ? readTypedDay(day) : day
  return date ? format(date, bankForm()) : String(day)
}

/** A day of the bank's in this form. What is no day reads `otherwise`: unless told, as it is. */
export function shownAs(form: string, text: ReplyText, otherwise = readText(text)): string {
  const day = readBankDay(text)
  return day ? format(day, form) : otherwise
}
/** An instant of the bank's, unless told as receipts show it; what is none stays as it is. */
export function shownTime(text: ReplyText, form = receiptForm): string {
  const time = readBankTime(text)
  return time ? format(time, form) : readText(text)
}
/** As records keep it, and some requests send it: 2024-03-05T00:00:00 becomes 05-03-2024. Customers read `appDay`. */
export const shownDay = (text: ReplyText): string => shownAs('dd-MM-yyyy', text)
/** As fields and searches take it: 05-Mar-2024. */
export const namedDay = (text: ReplyText, otherwise?: string): string => shownAs('dd-MMM-yyyy', text, otherwise)
/** What customers read, in every list and caption: the form that the bank has named for it. */
export const appDay = (text: ReplyText, otherwise?: string): string =>
  shownAs(patternOf(gAppContext.AppDateFormat || 'dd-MMM-yyyy'), text, otherwise)

const dateOf = (day: Date | string): Date | number => (typeof day === 'string' ? (readBankDay(day) ?? Number.NaN) : day)

/** Calendar days from the first day to the second; a text is a day of the bank's. No number where one is no day. */
export const daysBetween = (from: string | Date, to: string | Date): number =>
  differenceInCalendarDays(dateOf(to), dateOf(from))

/** The completed years from which nobody is a minor. */
export const ofAge = 18

/** Completed years. Who was born on 29 February completes a year on 1 March where there is no such day. */
export const completedYears = (dateOfBirth: string | Date, today = bankTime()): number =>
  differenceInYears(today, dateOf(dateOfBirth))
