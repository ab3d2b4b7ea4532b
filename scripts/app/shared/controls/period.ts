/*
 * Keeps two typed days, their calendars and the quick-choice buttons in step, with the text of the
 * two inputs as the only record of the period. Typing, `set()` and `limitTo()` all end in
 * `changed()`, which tidies the text, moves the calendar of To and marks the matching button.
 * `read()` turns the text into days or one fault. `changed()` shows that fault mildly, while
 * `check()` also insists on empty fields.
 */
import { focusFirstRefused, showFieldError, tellFault, writeDate } from '#morvane'
import { readTypedDay } from '#core'
import { byId, saying } from './parts'
import {
  type Days,
  type PeriodFault,
  periodFault,
  type PeriodLimits,
  quickDays,
  type QuickPeriod,
} from './period-rules'

const format = 'dd-M-yy'
/**
 * `read()` destructures its result by position, so From has to stay first.
 */
const ends = ['from', 'to'] as const

/**
 * Two date fields and their quick choices. Before it asks the bank, the screen calls `check()`. `quick` follows a quick
 * choice, where that alone is a question.
 */
export class Period {
  private readonly root: HTMLElement
  private readonly fields: Readonly<Record<keyof Days, HTMLInputElement>>

  constructor(
    id: string,
    private limits: PeriodLimits,
    private readonly quick?: () => void,
  ) {
    this.root = byId(id)
    // The inputs are told apart by document order alone: the first is From, the second To.
    const [from, to] = this.root.querySelectorAll('input')
    this.fields = { from: from!, to: to! }
    for (const field of Object.values(this.fields)) {
      this.setCalendar(field, limits.earliest)
      field.addEventListener('change', () => this.changed())
    }
    for (const [button, days] of this.quickChoices()) {
      if (periodFault(days, limits)) button.remove()
      else button.addEventListener('click', () => this.enter(days))
    }
  }

  /** For limits that follow another choice of the form. */
  limitTo(limits: PeriodLimits): void {
    // Comes before `setCalendar()`, which takes the last day from `this.limits`.
    this.limits = limits
    this.setCalendar(this.fields.from, limits.earliest)
    this.changed()
  }

  /** Fills the fields, or empties them. The page's calls do not run. */
  set(period: Days | QuickPeriod | undefined): void {
    const days = typeof period === 'string' ? quickDays(period, this.limits) : period
    for (const at of ends) this.fields[at].value = days ? writeDate(days[at], format) : ''
    this.changed()
  }

  /** The days; or what is wrong with them, which then stands at its field, with the focus. */
  check(): Days | PeriodFault {
    // Only a fault has a `kind`; that is how it is told from days here and in `changed()`.
    const verdict = this.read()
    this.tell('kind' in verdict ? verdict : undefined)
    if (!('kind' in verdict)) return verdict
    // `read()` names one field at most, so with both empty this is what marks To as well.
    const missing = ends.map((at) => this.fields[at]).filter(({ value }) => !value.trim())
    for (const { id } of missing) showFieldError(id, saying(this.root, 'missing'))
    focusFirstRefused([this.fields[verdict.at], ...missing].map(({ id }) => id))
    return verdict
  }

  private setCalendar({ id }: HTMLInputElement, minDate: Date | undefined): void {
    const { today, latest = today } = this.limits
    guiutils.initCalendar(id, id, { dateFormat: format, minDate, maxDate: latest, closeOnSelect: true })
  }

  private read(): Days | PeriodFault {
    const [from, to] = ends.map((at) => readTypedDay(this.fields[at].value))
    if (from && to) return periodFault({ from, to }, this.limits) ?? { from, to }
    // With one day readable, that day is tested alone, as a period of one day. From filled and To
    // empty gives `at` = 'to'; but if From itself is refused, the fault goes to 'from' and To is
    // not mentioned yet.
    const [at, given] = from ? (['to', from] as const) : (['from', to] as const)
    const fault = given && periodFault({ from: given, to: given }, this.limits)
    if (fault) return { ...fault, at: from ? 'from' : 'to' }
    return { kind: this.fields[at].value.trim() ? 'unreadable' : 'missing', at, day: this.limits.today }
  }

  private enter(days: Days): void {
    this.set(days)
    // Setting a value from script fires no event, so listeners on the page are told here, once
    // both fields hold their new days.
    for (const at of ends) this.fields[at].dispatchEvent(new Event('change', { bubbles: true }))
    this.quick?.()
  }

  /** A field that is still empty is no fault yet. */
  private changed(): void {
    for (const field of Object.values(this.fields)) {
      // Text that can't be read stays as typed, so the customer can correct it.
      const day = readTypedDay(field.value)
      if (day) field.value = writeDate(day, format)
    }
    const from = readTypedDay(this.fields.from.value)
    // A From that is itself refused must not become the first day offered for To.
    const begins = from && !periodFault({ from, to: from }, this.limits)
    this.setCalendar(this.fields.to, begins ? from : this.limits.earliest)
    const verdict = this.read()
    this.tell('kind' in verdict && verdict.kind !== 'missing' ? verdict : undefined)
    for (const [button, days] of this.quickChoices()) {
      button.setAttribute(
        'aria-pressed',
        String(ends.every((at) => this.fields[at].value === writeDate(days[at], format))),
      )
    }
  }

  private tell(fault: PeriodFault | undefined): void {
    for (const at of ends) {
      if (fault?.at === at)
        showFieldError(this.fields[at].id, saying(this.root, fault.kind, writeDate(fault.day, format)))
      else tellFault(this.fields[at])
    }
  }

  private quickChoices(): [HTMLElement, Days][] {
    const buttons = [...this.root.querySelectorAll<HTMLElement>('[data-period]')]
    return buttons.map((button) => [button, quickDays(button.dataset.period as QuickPeriod, this.limits)])
  }
}
