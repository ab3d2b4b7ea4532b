/*
 * Connects the date fields of a page with the calendar dialog. initCalendar notes a field's
 * definition and options; showCalendar turns them, with the field's present text, into a request
 * for the calendar module, which is imported on demand. Dates that come back through the request's
 * done are written as text, announced by input and change events and then passed to the screen's
 * handlers. In a range over two fields the start holds the settings, and the end just points to
 * it.
 */
import { tellNotFetched } from '../../morvane/startup/failure'
import { readName } from '../../morvane/names/call-reader'
import { guard } from '../../morvane/names/guard'
import type { ScreenElement } from '../../morvane/screen-data/contract'
import { caption, languageTag } from '../texts'
import type { CalendarOptions, CalendarRequest, Moment } from './contract'
import { readDate, writeDate } from './formats'

/**
 * Date, time and range fields. They stay typeable; `showCalendar` opens the calendar with what the field holds. What a
 * screen's definition says is read when the calendar opens, since screens move its limits.
 */
interface DateField {
  readonly definition: ScreenElement | undefined
  readonly options: CalendarOptions
}
/**
 * Keyed by element and not by id, so a new element under an old id starts without settings.
 */
const fields = new WeakMap<Element, DateField>()
/** The field with a range's end has no calendar of its own: that of the start serves both. */
const startOf = new WeakMap<Element, HTMLInputElement>()

export const isDateField = (element: Element): boolean => fields.has(element) || startOf.has(element)

export function initCalendar(definitionId: string, elementId: string, options: CalendarOptions = {}): void {
  const field = find(elementId)
  if (!field) throw new Error(`There is no date field ${elementId}`)
  // This field is already the end of a range: settings of its own would compete with those of its
  // start.
  if (startOf.has(field)) return
  const definition = morvane.data.scrmetadata.elmsmap[definitionId]
  fields.set(field, { definition, options })
  const end = endFieldOf(definition)
  if (end) {
    startOf.set(end, field)
    guiutils.ranges = [...new Set([...guiutils.ranges, end.id])]
    guiutils.rangesmap[end.id] = definitionId
  }
  fetchCalendarAhead()
}

/** Importing takes its time even when the script is here. A fetch that failed is tried again at the next field. */
let isCalendarAsked = false
function fetchCalendarAhead(): void {
  if (isCalendarAsked) return
  isCalendarAsked = true
  // A failure stays silent here, as the calendar is just being fetched ahead; showCalendar reports
  // one when somebody wants to pick a date.
  loadCalendar().catch(() => (isCalendarAsked = false))
}

/** Ranges of pages that have left are forgotten: another page may use the same id for a field of its own. */
export function forgetOldRanges(): void {
  guiutils.ranges = guiutils.ranges.filter((id) => {
    const end = find(id)
    return end !== null && startOf.has(end)
  })
  guiutils.rangesmap = Object.fromEntries(guiutils.ranges.map((id) => [id, guiutils.rangesmap[id]!]))
}

/** The days that a field's calendar offers. */
export function rangeOf(field: HTMLInputElement): Pick<CalendarRequest, 'min' | 'max'> {
  const { definition, options } = fields.get(field) ?? { definition: definitionOf(field.id), options: {} }
  const today = guiutils.today()
  // The birthday span applies where neither options nor definition set a limit. With today at 15
  // June 2025 it starts on 15 June 1900; from 29 February 2024 it starts on 1 March 1899, since
  // that year has no such day.
  const lifetime = new Date(today.getFullYear() - oldest, today.getMonth(), today.getDate())
  const isBirthday = field.hasAttribute('data-birthday')
  return {
    min: momentOf(options.minDate ?? definition?.mindate ?? (isBirthday ? lifetime : undefined)),
    max: momentOf(options.maxDate ?? definition?.maxdate ?? (isBirthday ? today : undefined)),
  }
}
/** Nobody is older, in years. */
const oldest = 125

export function showCalendar(elementId: string): void {
  const clicked = find(elementId)
  if (!clicked || clicked.hasAttribute('disabled') || clicked.hasAttribute('readonly')) return
  const field = startOf.get(clicked) ?? clicked
  const { definition, options } = fields.get(field) ?? { definition: definitionOf(elementId), options: {} }
  const request = requestFor(field, definition, options)
  // The request holds the text from the moment of the click, however long the import takes. The
  // second argument handles a failed import, not an error thrown by openCalendar.
  loadCalendar().then(({ openCalendar }) => openCalendar(request), tellNotFetched)
}

export const closeCalendar = (): void => document.querySelector<HTMLDialogElement>('dialog.calendar')?.close()

const loadCalendar = (): Promise<typeof import('../later/calendar')> => import('../later/calendar')
const find = (id: string): HTMLInputElement | null => document.getElementById(id) as HTMLInputElement | null
const definitionOf = (id: string): ScreenElement | undefined => {
  const { elmsmap } = morvane.data.scrmetadata
  // An id such as DOB_1 falls back to the definition DOB.
  return elmsmap[id] ?? elmsmap[id.slice(0, id.lastIndexOf('_'))]
}
const endFieldOf = (definition: ScreenElement | undefined): HTMLInputElement | null =>
  definition?.rangepicker === 'Y' && definition.multipleinput === 'Y' && definition.secondinputid
    ? find(definition.secondinputid)
    : null

function requestFor(
  field: HTMLInputElement,
  definition: ScreenElement | undefined,
  options: CalendarOptions,
): CalendarRequest {
  const { dtyp = 'DATE', preset = '', rangepicker, multiselect, closeonselect } = definition ?? {}
  const format = options.dateFormat ?? formatOf(dtyp)
  const isTime = dtyp === 'TIME'
  const end = endFieldOf(definition)
  // A range in the definition wins over multiple choice. Otherwise the screen's option decides,
  // even when it is false, before the definition does.
  const pick = rangepicker === 'Y' ? 'range' : (options.multiSelect ?? multiselect === 'Y') ? 'many' : 'one'
  // A preset, where there is one, decides about the time part instead of the type: DATETIME with
  // the preset DATE has none. Time fields get no limits.
  return {
    title: document.getElementById(`${field.id}_lbl`)?.textContent?.trim() || caption('LIT_UI_CHOOSE_DATE'),
    format,
    pick,
    closeOnSelect: options.closeOnSelect ?? closeonselect === 'Y',
    hasDays: !isTime,
    hasTime: isTime || (preset ? preset.includes('TIME') : dtyp === 'DATETIME'),
    ...(isTime ? { min: undefined, max: undefined } : rangeOf(field)),
    years: [yearOf(options.startYear ?? definition?.startyear), yearOf(options.endYear ?? definition?.endyear)],
    chosen: chosenIn(field, end, pick, format),
    language: languageTag(),
    // With an end field each end gets its own text, and a missing one empties its field. A single
    // field gets both, as in "05-Jan-2025 - 09-Jan-2025". Handlers are told last, so they find
    // both fields filled.
    done: (dates) => {
      const texts = dates.map((date) => writeDate(date, format))
      if (end) {
        enter(field, texts[0] ?? '')
        enter(end, texts[1] ?? '')
      } else {
        enter(field, texts.join(pick === 'range' ? ' - ' : ', '))
      }
      tell(field, definition, options)
    },
  }
}

const formatOf = (dtyp: string): string =>
  dtyp === 'DATETIME' ? guiutils.datetimeformat : dtyp === 'TIME' ? guiutils.timeformat : guiutils.dateformat

/** A range counts when both its ends are dates. */
function chosenIn(
  field: HTMLInputElement,
  end: HTMLInputElement | null,
  pick: CalendarRequest['pick'],
  format: string,
): Date[] {
  // The separators match those that done writes. The space after a comma may stay, because
  // readDate accepts spaces around a date.
  const texts = end
    ? [field.value, end.value]
    : pick === 'range'
      ? field.value.split(' - ').slice(0, 2)
      : pick === 'many'
        ? field.value.split(',')
        : [field.value]
  const dates = texts.map((text) => readDate(text, format)).filter((date) => date !== undefined)
  return pick === 'range' && dates.length < 2 ? [] : dates
}

function enter(field: HTMLInputElement, text: string): void {
  // Setting a value by script fires no events, so they are sent by hand; an unchanged text sends
  // none.
  if (field.value === text) return
  field.value = text
  for (const type of ['input', 'change']) field.dispatchEvent(new Event(type, { bubbles: true }))
}

function tell(field: HTMLInputElement, definition: ScreenElement | undefined, { onSelect }: CalendarOptions): void {
  if (onSelect) guard(`Date of #${field.id}`, () => onSelect(field.value, field))
  // The screen's own handler ran first; now come the definition's. Names that do not lead to a
  // function are passed over. For two fields, the text handed on is that of the start.
  for (const { name, func } of definition?.events ?? []) {
    const operation = name === 'onSelect' ? readName(func) : undefined
    if (typeof operation === 'function')
      guard(func, () => (operation as (text: string, field: HTMLInputElement) => void)(field.value, field))
  }
}

const yearOf = (value: string | number | undefined): number | undefined => Number(value) || undefined

/** Definitions, screens and the bank write limits in several ways; what is no date is no limit. */
function momentOf(value: Moment | undefined): Date | undefined {
  if (value === undefined || value === '') return undefined
  if (value === 'TODAY') return guiutils.today()
  // The first notation that fits wins: "03-04-2025" is 4 March, even where the customer writes the
  // day first. Reading "2025-03-04" here matters too, since the Date constructor takes that form
  // as UTC, which is still 3 March west of Greenwich.
  const date =
    typeof value === 'string'
      ? ['mm-dd-yy', 'yy-mm-dd', guiutils.dateformat].map((format) => readDate(value, format)).find(Boolean)
      : undefined
  const moment = date ?? new Date(value)
  return Number.isNaN(moment.getTime()) ? undefined : moment
}
