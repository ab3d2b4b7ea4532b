import { showFieldError } from '../marks'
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

/** What keeps a date field's entry from being a day that its calendar offers. An empty field is no fault. */
export function faultOfDay(field: Element): string {
  if (!isDay(field) || !field.value.trim()) return ''
  const day = readTypedDay(field.value)
  const { min, max } = rangeOf(field)
  const saying = (code: Parameters<typeof caption>[0], named: Date): string =>
    caption(code).replace('<#>', writeDay(named))
  if (!day) return saying('LIT_UI_DAY_UNREADABLE', min ?? max ?? new Date())
  if (min && day < startOf(min)) return saying('LIT_UI_DAY_TOO_EARLY', min)
  return max && day > max ? saying('LIT_UI_DAY_TOO_LATE', max) : ''
}
const startOf = (moment: Date): Date => new Date(moment.getFullYear(), moment.getMonth(), moment.getDate())

const isDay = (target: EventTarget | null): target is HTMLInputElement =>
  target instanceof HTMLInputElement && target.dataset.reads === 'day'

/** A field that was left says at once what is wrong with its day. */
export const listenForDays = (): void =>
  document.addEventListener('change', ({ target }) => isDay(target) && showFieldError(target.id, faultOfDay(target)), {
    capture: true,
  })
