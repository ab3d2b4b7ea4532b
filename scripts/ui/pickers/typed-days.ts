import { caption } from '../texts'
import { rangeOf } from './fields'
import { readDate, writeDate } from './formats'

/** The day comes before the month, as everybody here writes it. */
const forms = ['dd-M-yy', 'dd-mm-yy', 'yy-mm-dd']
/** How a date field writes its day, in every language. */
const shownForm = forms[0]!

/** The day that somebody has typed: 05-Jan-2027, 5/1/2027, 5 jan 2027 or 5.1.2027. */
export function readTypedDay(text: string): Date | undefined {
  const bare = text.trim().replace(/[\s/.,]+/g, '-')
  return forms.map((form) => readDate(bare, form)).find((day) => day !== undefined)
}
export const writeDay = (day: Date): string => writeDate(day, shownForm)

/** What a date field is meant to hold, also where it was typed as 05031990 or 5/3/90: nobody is born in the future. */
export function dayIn({ value, dataset }: HTMLInputElement): Date | undefined {
  const day = readTypedDay(value)
  if (day) return day
  const [, date = '', month = '', year = ''] =
    /^\s*(\d\d?)\D?(\d\d?|[a-z]{3,})\D?((?:\d\d)?\d\d)\s*$/i.exec(value) ?? []
  const inCentury = (first: string): Date | undefined => readTypedDay(`${date}-${month}-${first}${year}`)
  if (year.length !== 2) return inCentury('')
  const [recent, earlier] = [inCentury('20'), inCentury('19')]
  return 'birthday' in dataset && recent && recent > new Date() ? earlier : recent
}

/** What keeps a date field's entry from being a day that its calendar offers. An empty field is no fault. */
export function faultOfDay(field: Element): string {
  if (!isDay(field) || !field.value.trim()) return ''
  const day = dayIn(field)
  const { min, max } = rangeOf(field)
  const saying = (code: Parameters<typeof caption>[0], named: Date): string =>
    caption(code).replace('<#>', writeDay(named))
  // The example of a birthday is the one that stands in its empty field.
  const example = readTypedDay(field.placeholder) ?? min ?? max ?? new Date()
  if (!day) return saying('LIT_UI_DAY_UNREADABLE', example)
  if (min && day < startOf(min)) return saying('LIT_UI_DAY_TOO_EARLY', min)
  return max && day > max ? saying('LIT_UI_DAY_TOO_LATE', max) : ''
}
const startOf = (moment: Date): Date => new Date(moment.getFullYear(), moment.getMonth(), moment.getDate())

export const isDay = (target: EventTarget | null): target is HTMLInputElement =>
  target instanceof HTMLInputElement && target.dataset.reads === 'day'
