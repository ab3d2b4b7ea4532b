/*
 * Shows a modal window in which days, months or times are picked, and hands the result to the
 * `done` of the request. Two fields carry the state: `day`, where the keyboard stands and which
 * decides the month in view, and `chosen`, what has been picked so far. Clicks, keys and the pager
 * change them, after which `draw` builds the grid anew from both. Only `finish` reports a result;
 * Cancel, Escape and a click beside the window close it without a word to the caller.
 */
import { type Caption, caption } from '../texts'
import type { CalendarRequest } from '../pickers/contract'
import { choose, dayOf, isSameDay, moveBy, shiftMonths, weeksOf, within } from '../pickers/days'

/** The calendar of a date field: one window for days, months, times and ranges of them. */
export function openCalendar(request: CalendarRequest): void {
  // One calendar at a time: a second would lie over the first and repeat its `calendar_title` id,
  // by which window and grid are named.
  document.querySelector<HTMLDialogElement>('dialog.calendar')?.close()
  new Calendar(request).open()
}

type Children = readonly (Node | string)[]
function make<Tag extends keyof HTMLElementTagNameMap>(
  tag: Tag,
  attributes: Record<string, string> = {},
  ...children: Children
): HTMLElementTagNameMap[Tag] {
  const element = document.createElement(tag)
  // These are attribute names, so it is `class` and not `className`. Strings among the children
  // become text, never markup.
  for (const [name, value] of Object.entries(attributes)) element.setAttribute(name, value)
  element.append(...children)
  return element
}
const button = (className: string, act: () => void, ...children: Children): HTMLButtonElement => {
  const element = make('button', { type: 'button', class: className }, ...children)
  element.addEventListener('click', act)
  return element
}

class Calendar {
  private readonly window = make('dialog', { class: 'calendar', 'aria-labelledby': 'calendar_title' })
  private readonly grid = make('table', { role: 'grid', 'aria-labelledby': 'calendar_title' })
  private readonly month = make('select', { 'aria-label': caption('LIT_UI_MONTH') })
  private readonly year = make('select', { 'aria-label': caption('LIT_UI_YEAR') })
  /**
   * In the order of the moments they belong to: start before end. Stays empty when no time is
   * asked for.
   */
  private readonly times: HTMLInputElement[] = []
  private readonly hasDates: boolean
  private readonly isOfMonths: boolean
  private chosen: readonly Date[]
  /** The day that the keyboard stands on; its month is the one in view. */
  private day: Date

  constructor(private readonly request: CalendarRequest) {
    this.day = within(dayOf(request.chosen[0] ?? guiutils.today()), request)
    // Where one day is wanted and none is given, the day in view counts as chosen, so OK can be
    // pressed at once. Ranges and lists of days start empty.
    this.chosen = request.pick === 'one' && !request.chosen.length ? [this.day] : request.chosen
    this.hasDates = request.hasDays
    // A format without the letter d, in either case, has no days to pick: MM/yyyy gives a grid of
    // months, dd/MM/yyyy one of weeks.
    this.isOfMonths = request.hasDays && !/d/i.test(request.format)
  }

  open(): void {
    const { title, hasTime, closeOnSelect, pick } = this.request
    this.window.append(make('h2', { id: 'calendar_title' }, title))
    if (this.hasDates) this.window.append(this.pager(), this.grid)
    if (hasTime) this.window.append(...this.timeFields())
    const cancel = button('button secondary', () => this.window.close(), caption('LIT_DISP_CANCEL'))
    // OK is left out only where a click on a day can end the choice by itself. Times need it, and
    // so do several days, because no click tells which is the last.
    const confirms = !closeOnSelect || hasTime || pick === 'many'
    this.window.append(
      make(
        'div',
        { class: 'window-foot' },
        cancel,
        ...(confirms ? [button('button', () => this.finish(), caption('LIT_DISP_OK'))] : []),
      ),
    )
    this.window.addEventListener('close', () => this.window.remove())
    // Clicks on the contents have an inner element as target; the dialog itself is the target on
    // the backdrop.
    this.window.addEventListener('click', ({ target }) => target === this.window && this.window.close())
    this.grid.addEventListener('keydown', (event) => this.move(event))
    document.body.append(this.window)
    // Drawing comes after the pager has filled the month and year lists, whose values it sets. The
    // focus waits for `showModal`, since nothing in a closed dialog can take it.
    this.draw()
    this.window.showModal()
    if (this.hasDates) this.focusDay()
  }

  /** Month and year can be chosen at once: a date of birth is two steps away, not six hundred. */
  private pager(): HTMLElement {
    const step = (count: number, name: Caption, sign: string): HTMLButtonElement => {
      const element = button('icon-button', () => this.turnTo(shiftMonths(this.day, count)), sign)
      element.setAttribute('aria-label', caption(name))
      return element
    }
    const names = new Intl.DateTimeFormat(this.request.language, { month: 'long' })
    // Only the month names are used, so the year does not matter. The values run from 0 to 11, as
    // `getMonth` counts.
    for (let month = 0; month < 12; month += 1)
      this.month.add(new Option(names.format(new Date(2024, month, 1)), String(month)))
    const [first, last] = this.years()
    for (let year = first; year <= last; year += 1) this.year.add(new Option(String(year)))
    // Both lists are turned into one distance in months. From March 2024 to January 2025 it is 1 *
    // 12 + 0 - 2 = 10.
    const turn = (): void =>
      this.turnTo(
        shiftMonths(
          this.day,
          (Number(this.year.value) - this.day.getFullYear()) * 12 + Number(this.month.value) - this.day.getMonth(),
        ),
      )
    this.month.addEventListener('change', turn)
    this.year.addEventListener('change', turn)
    // The month list is not shown here but still holds the current month, so a change of year
    // moves by whole years.
    if (this.isOfMonths) return make('div', { class: 'calendar-pager' }, this.year)
    return make(
      'div',
      { class: 'calendar-pager' },
      step(-1, 'LIT_UI_PREVIOUS_MONTH', '‹'),
      this.month,
      this.year,
      step(1, 'LIT_UI_NEXT_MONTH', '›'),
    )
  }

  private years(): [number, number] {
    const {
      min,
      max,
      years: [first, last],
    } = this.request
    const now = this.day.getFullYear()
    // A limit of the request goes before its years, and these before the default, which for a day
    // in 2024 is 1924 to 2044.
    return [min?.getFullYear() ?? first ?? now - 100, max?.getFullYear() ?? last ?? now + 20]
  }

  private timeFields(): HTMLElement[] {
    const names: readonly Caption[] = this.request.pick === 'range' ? ['LIT_UI_START', 'LIT_UI_END'] : ['LIT_UI_TIME']
    return names.map((name, at) => {
      const moment = this.request.chosen[at] ?? new Date()
      const field = make('input', { type: 'time', class: 'input' })
      // A time field accepts two digits each, as in 09:05, and would stay empty with 9:5.
      field.value = `${String(moment.getHours()).padStart(2, '0')}:${String(moment.getMinutes()).padStart(2, '0')}`
      this.times.push(field)
      return make('label', { class: 'calendar-time' }, caption(name), field)
    })
  }

  private turnTo(day: Date): void {
    this.day = within(day, this.request)
    this.draw()
  }

  private draw(): void {
    if (!this.hasDates) return
    this.month.value = String(this.day.getMonth())
    this.year.value = String(this.day.getFullYear())
    // The old buttons go, and the focus with them. Whoever acts from within the grid must call
    // `focusDay` afterwards; the pager need not, as it stays.
    this.grid.replaceChildren(...(this.isOfMonths ? [this.months()] : [this.weekdays(), this.weeks()]))
  }

  private weekdays(): HTMLElement {
    const { language } = this.request
    const long = new Intl.DateTimeFormat(language, { weekday: 'long' })
    const short = new Intl.DateTimeFormat(language, { weekday: language === 'en' ? 'short' : 'narrow' })
    // Any week will do for the headings, even one that begins in the month before.
    const days = weeksOf(this.day)[0]!.map((day) =>
      make('th', { scope: 'col', abbr: long.format(day) }, short.format(day)),
    )
    return make('thead', {}, make('tr', {}, ...days))
  }

  private weeks(): HTMLElement {
    const spoken = new Intl.DateTimeFormat(this.request.language, { dateStyle: 'full' })
    const cell = (day: Date): HTMLElement => {
      // Days of the neighbouring months leave an empty cell, so each button belongs to the month
      // in view.
      if (day.getMonth() !== this.day.getMonth()) return make('td')
      return this.cell(day, String(day.getDate()), spoken.format(day), (date) => isSameDay(date, day))
    }
    return make('tbody', {}, ...weeksOf(this.day).map((week) => make('tr', {}, ...week.map(cell))))
  }

  private months(): HTMLElement {
    const names = new Intl.DateTimeFormat(this.request.language, { month: 'short' })
    const spoken = new Intl.DateTimeFormat(this.request.language, { month: 'long', year: 'numeric' })
    const rows = [0, 3, 6, 9].map((start) =>
      [0, 1, 2].map((at) => {
        // A month that a limit cuts into stays selectable through its first allowed day. With a
        // minimum of 15 March, March stands for the 15th; February is moved into March, so it gets
        // its own 1st back and `cell` disables it.
        const month = within(new Date(this.day.getFullYear(), start + at, 1), this.request)
        const isOther = month.getMonth() !== start + at || month.getFullYear() !== this.day.getFullYear()
        const first = isOther ? new Date(this.day.getFullYear(), start + at, 1) : month
        return this.cell(
          first,
          names.format(first),
          spoken.format(first),
          (date) => date.getMonth() === first.getMonth() && date.getFullYear() === first.getFullYear(),
        )
      }),
    )
    return make('tbody', {}, ...rows.map((cells) => make('tr', {}, ...cells)))
  }

  private cell(day: Date, text: string, name: string, isThis: (date: Date) => boolean): HTMLElement {
    const [start, end] = this.chosen
    const isChosen = this.chosen.some(isThis)
    // Start and end themselves are not between, and with only a start chosen nothing is.
    const isBetween = this.request.pick === 'range' && end !== undefined && start! < day && day < end
    const choice = button('', () => this.choose(day), text)
    choice.setAttribute('aria-label', name)
    choice.disabled = within(day, this.request).getTime() !== day.getTime()
    // One button alone is reached with Tab, and `focusDay` finds it by this; the arrow keys do the
    // rest.
    choice.tabIndex = isThis(this.day) ? 0 : -1
    if (isSameDay(day, guiutils.today())) choice.setAttribute('aria-current', 'date')
    return make('td', { 'aria-selected': String(isChosen), ...(isBetween && { class: 'between' }) }, choice)
  }

  private choose(day: Date): void {
    const { pick, closeOnSelect, hasTime } = this.request
    this.chosen = choose(pick, this.chosen, day)
    this.day = day
    this.draw()
    this.focusDay()
    // A range closes at its second day.
    if (closeOnSelect && !hasTime && (pick === 'one' || (pick === 'range' && this.chosen.length === 2))) this.finish()
  }

  private move(event: KeyboardEvent): void {
    // The months stand three to a row, so up and down move by a quarter.
    const months: Record<string, number> = { ArrowLeft: -1, ArrowRight: 1, ArrowUp: -3, ArrowDown: 3 }
    const target =
      this.isOfMonths && event.key in months
        ? shiftMonths(this.day, months[event.key]!)
        : moveBy(event.key, this.day, event.shiftKey)
    // Keys without a meaning here, such as Tab, keep their usual effect.
    if (!target) return
    event.preventDefault()
    this.turnTo(target)
    this.focusDay()
  }

  private focusDay(): void {
    this.grid.querySelector<HTMLElement>('button[tabindex="0"]')?.focus()
  }

  /** An unfinished range changes nothing. */
  private finish(): void {
    const { pick, done, hasDays } = this.request
    // Times without days are set on today, one date for each time field.
    const days = hasDays ? this.chosen : this.times.map(() => new Date())
    this.window.close()
    if (!days.length || (pick === 'range' && days.length < 2)) return
    done(
      days.map((day, at) => {
        // A single time field serves all days: three days with 14:30 all get 14:30. Without time
        // fields the days pass unchanged.
        const [hour, minute] = (this.times[at] ?? this.times[0])?.value.split(':').map(Number) ?? []
        return hour === undefined || Number.isNaN(hour)
          ? day
          : new Date(day.getFullYear(), day.getMonth(), day.getDate(), hour, minute)
      }),
    )
  }
}
