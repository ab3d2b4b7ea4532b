/**
 * Two notations of one format. The customer's settings say dd-MMM-yyyy; the calendar, and the screens that build one of
 * their own, say dd-M-yy: yy is the whole year, M a short and MM a full month name, mm the month in digits, ii minutes.
 */
const years = (format: string): string =>
  format.includes('yyyy') ? format.replace('yyyy', 'yy') : format.replace('yy', 'y')
/**
 * Expects lower case. The longer name goes first, or mmmm would turn into Mm; two digits, mm, stay
 * as they are.
 */
const months = (format: string): string => format.replace('mmmm', 'MM').replace('mmm', 'M')
const dayNames = (format: string): string =>
  format.includes('dddd') ? format.replace('dddd', 'DD') : format.replace('ddd', 'D')
const minutes = (format: string): string => format.replace('mm', 'ii').replace('m', 'i').replace('tt', 'A')

export const dateNotation = (format: string): string => dayNames(months(years(format.toLowerCase())))
export const timeNotation = minutes

/**
 * Date and time are translated apart because mm means months in one and minutes in the other.
 * "MM/dd/yyyy hh:mm tt" splits before hh and gives "mm/dd/yy", two spaces and "hh:ii A". Just the
 * date half is put in lower case, since HH and hh differ. Without a time the final trim removes
 * the two spaces.
 */
export function dateTimeNotation(format: string): string {
  const [date, time] = splitAtTime(format)
  const joined = `${months(years(date.trim().toLowerCase()))}  ${minutes(time.trim())}`
  return dayNames(joined.replace('tt', 'a').replace('t', 'a').replace('TT', 'A').replace('T', 'A')).trim()
}

function splitAtTime(format: string): [date: string, time: string] {
  const at = format.includes('h') ? format.indexOf('h') : format.indexOf('H')
  return at < 0 ? [format, ''] : [format.slice(0, at), format.slice(at)]
}

/**
 * The position is the month number of Date, from 0, so the order must hold; weekdays follow getDay
 * in the same way.
 */
const monthNames = [
  'January',
  'February',
  'March',
  'April',
  'May',
  'June',
  'July',
  'August',
  'September',
  'October',
  'November',
  'December',
]
const weekdays = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday']
const two = (value: number): string => String(value).padStart(2, '0')
const short = (name: string): string => name.slice(0, 3)

/** Fields hold English month names in every language: the bank reads them. */
const parts: readonly [
  sign: string,
  write: (date: Date) => string,
  pattern: string,
  read?: (text: string, into: Fields) => void,
][] = [
  ['yy', (date) => String(date.getFullYear()).padStart(4, '0'), '\\d{4}', (text, into) => (into.year = Number(text))],
  ['y', (date) => two(date.getFullYear() % 100), '\\d{2}', (text, into) => (into.year = 2000 + Number(text))],
  ['MM', (date) => monthNames[date.getMonth()]!, '[a-z]+', (text, into) => (into.month = monthOf(text))],
  ['M', (date) => short(monthNames[date.getMonth()]!), '[a-z]+', (text, into) => (into.month = monthOf(text))],
  ['mm', (date) => two(date.getMonth() + 1), '\\d{1,2}', (text, into) => (into.month = Number(text) - 1)],
  ['DD', (date) => weekdays[date.getDay()]!, '[a-z]+'],
  ['D', (date) => short(weekdays[date.getDay()]!), '[a-z]+'],
  ['dd', (date) => two(date.getDate()), '\\d{1,2}', (text, into) => (into.day = Number(text))],
  ['d', (date) => String(date.getDate()), '\\d{1,2}', (text, into) => (into.day = Number(text))],
  ['HH', (date) => two(date.getHours()), '\\d{1,2}', (text, into) => (into.hour = Number(text))],
  ['hh', (date) => two(date.getHours() % 12 || 12), '\\d{1,2}', (text, into) => (into.hour = Number(text))],
  ['ii', (date) => two(date.getMinutes()), '\\d{1,2}', (text, into) => (into.minute = Number(text))],
  ['ss', (date) => two(date.getSeconds()), '\\d{1,2}', (text, into) => (into.second = Number(text))],
  ['A', (date) => (date.getHours() < 12 ? 'AM' : 'PM'), '[ap]m', (text, into) => (into.isAfternoon = /p/i.test(text))],
  ['a', (date) => (date.getHours() < 12 ? 'am' : 'pm'), '[ap]m', (text, into) => (into.isAfternoon = /p/i.test(text))],
]
/**
 * The month counts from 0. Without isAfternoon the hour is taken as one of 24.
 */
interface Fields {
  year: number
  month: number
  day: number
  hour: number
  minute: number
  second: number
  isAfternoon?: boolean
}

const partOf = new Map(parts.map((part) => [part[0], part]))
/**
 * Longer signs stand before their beginnings, or yy would be read as y twice. A run of spaces is
 * one piece, and any other character is a piece of its own.
 */
const signs = /yy|y|MM|M|mm|DD|D|dd|d|HH|hh|ii|ss|A|a|\s+|[^]/g
/**
 * Three letters decide, so short and full names both work. An unknown name gives -1, which
 * readDate refuses at its final comparison.
 */
const monthOf = (text: string): number =>
  monthNames.findIndex((name) => short(name).toLowerCase() === text.slice(0, 3).toLowerCase())

/**
 * Characters without a part are copied, and a run of spaces shrinks to one: "dd-M-yy  HH-ii" gives
 * "29-Feb-2024 12-05".
 */
export const writeDate = (date: Date, format: string): string =>
  (format.match(signs) ?? []).map((sign) => partOf.get(sign)?.[1](date) ?? (sign.trim() || ' ')).join('')

/** The moment that a text names, or nothing when it is no date of this format. */
export function readDate(text: string, format: string): Date | undefined {
  const pieces = format.match(signs) ?? []
  const pattern = pieces
    .map((sign) => (partOf.has(sign) ? `(${partOf.get(sign)![2]})` : sign.trim() ? sign.replace(/\W/, '\\$&') : '\\s+'))
    .join('')
  const found = new RegExp(`^\\s*${pattern}\\s*$`, 'i').exec(text)
  if (!found) return undefined
  // What the format leaves out keeps these values: a month field yields the first day of its
  // month, at midnight.
  const into: Fields = { year: new Date().getFullYear(), month: 0, day: 1, hour: 0, minute: 0, second: 0 }
  // Each sign with a part has one group in the pattern, so the two lists run in step; group 0 is
  // the whole match. Weekday names take up a group but are not checked against the date.
  pieces.filter((sign) => partOf.has(sign)).forEach((sign, at) => partOf.get(sign)![3]?.(found[at + 1]!, into))
  // The remainder makes 12 AM hour 0 and 12 PM hour 12, while 1 PM becomes 13.
  const hour = into.isAfternoon === undefined ? into.hour : (into.hour % 12) + (into.isAfternoon ? 12 : 0)
  const date = new Date(into.year, into.month, into.day, hour, into.minute, into.second)
  // Date rolls impossible values over instead of failing: 30 February 2024 becomes 1 March. A
  // changed month, day or hour therefore means that the text was no date.
  return date.getMonth() === into.month && date.getDate() === into.day && date.getHours() === hour ? date : undefined
}
