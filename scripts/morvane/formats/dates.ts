import { format, isValid, parse } from 'date-fns'

/** Milliseconds since 1970. */
const epoch = 'sssssssssssss'
/** Gives the parts that a pattern does not name. */
const reference = new Date(2000, 0, 1)
const inZone = /^(.*).GMT([+-]\d{2}):?(\d{2})$/
/** The container writes the half of the day as "tt". */
const known = (pattern: string): string => pattern.replace(/t{1,2}/, 'a')

/** Beside a month's name, as customers type it, the day may lack its zero: 5-Mar-2000. */
const spellings = (pattern: string): string[] => [pattern, pattern.replace(/\bdd(?=.MMM)/, 'd')]

/** The date that a text names exactly in the pattern. */
export function readDate(text: string, pattern: string): Date | undefined {
  try {
    const date = parse(text, known(pattern), reference)
    const isWrittenSo = (spelling: string): boolean => format(date, spelling).toLowerCase() === text.toLowerCase()
    return isValid(date) && spellings(known(pattern)).some(isWrittenSo) ? date : undefined
  } catch {
    return undefined
  }
}

const writeDate = (date: Date, pattern: string): string | number =>
  pattern === epoch ? date.getTime() : format(date, known(pattern))

function convert(value: unknown, target: string, read: (text: string) => Date | undefined): string | number {
  try {
    const date = read(String(value))
    if (date && isValid(date)) return writeDate(date, target)
  } catch {
    // A pattern that is none: the value stays as it is.
  }
  return value as string
}

export const formatDate = ((value: unknown, source?: string, target?: string) => {
  if (morvane.util.isNull(value)) return ''
  if (!source || !target || source === target) return value
  if (source.includes('GMT') || target.includes('GMT')) return morvane.util.getFormattedDateValue(value, source, target)
  return convert(value, target, (text) => (source === epoch ? new Date(Number(text)) : readDate(text, source)))
}) as MorvaneUtil['formatDate']

/** The zone is read together with the time, so that the device's own offset is the one of that day. */
export const getFormattedDateValue: MorvaneUtil['getFormattedDateValue'] = (value, source, target) => {
  const [, pattern, hours, minutes] = inZone.exec(source) ?? []
  if (!pattern) return value as string
  return convert(value, target, (text) => parse(`${text} ${hours}${minutes}`, `${known(pattern)} xx`, reference))
}

export const userDateFormat = (): string => {
  const native = morvane.plugin.userDateFormat()
  return native
    ? native.replace('YYYY', 'yyyy').replace('YY', 'yy').replace('DD', 'dd').replace('MON', 'MMM')
    : 'dd-MMM-yyyy'
}
