import { differenceInCalendarDays, differenceInYears, format, parse } from 'date-fns'

/** The calendar day of a date text; a time of day or a zone behind it plays no part. */
function readDay(date: string | Date): Date {
  if (typeof date !== 'string') return date
  const [, year, month, day] = /^\s*(\d{4})-(\d{1,2})-(\d{1,2})/.exec(date) ?? []
  return year ? new Date(Number(year), Number(month) - 1, Number(day)) : new Date(date)
}

/** The day of an ISO time as the customer reads it: 2024-03-05T00:00:00 becomes 05-03-2024. */
export const shownDay = (time: string | null | undefined): string =>
  (time ?? '').split(/[T ]/)[0]!.split('-').reverse().join('-')

/** Calendar days from the first date to the second. */
export const daysBetween = (from: string | Date, to: string | Date): number =>
  differenceInCalendarDays(readDay(to), readDay(from))

/** The completed years from which nobody is a minor. */
export const ofAge = 18

/** Completed years. Who was born on 29 February completes a year on 1 March where there is no such day. */
export const completedYears = (dateOfBirth: string | Date, today = new Date()): number =>
  differenceInYears(today, readDay(dateOfBirth))

/** Days from a "dd-MMM-yyyy" date to the bank's day, "yyyy-MM-dd" with or without a time. */
export const daysUntilBankDay = (date: string, bankDay: string): number =>
  differenceInCalendarDays(readDay(bankDay), parse(date, 'dd-MMM-yyyy', new Date()))

export const timeOfDay = (date: Date): string => format(date, 'h:mm:ss a')
/** The stamp of receipts: 05-03-2024 , 9:07:04 PM */
export const receiptStamp = (date = new Date()): string => `${format(date, 'dd-MM-yyyy')} , ${timeOfDay(date)}`
/** The bank's notation of an instant. Its milliseconds are a number with one leading zero only below 10. */
export const instantStamp = (date = new Date()): string =>
  `${format(date, 'yyyy-MM-dd HH:mm:ss')}.${String(date.getMilliseconds()).padStart(2, '0')}`
