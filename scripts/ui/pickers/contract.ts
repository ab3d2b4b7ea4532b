/** A moment: a date, milliseconds, "TODAY", or a date text. */
export type Moment = Date | number | string

/** What a screen may say about a date field beyond its definition. Limits and formats hold; looks are the theme's. */
export interface CalendarOptions {
  readonly minDate?: Moment
  readonly maxDate?: Moment
  readonly startYear?: number | string
  readonly endYear?: number | string
  readonly closeOnSelect?: boolean
  readonly multiSelect?: boolean
  /** In the calendar's notation (`guiutils.dateformat`). A format without a day makes a month field. */
  readonly dateFormat?: string
  readonly onSelect?: (text: string, field: HTMLInputElement) => void
  readonly theme?: string
  readonly display?: string
  readonly mode?: string
}

/** What the calendar is opened with. */
export interface CalendarRequest {
  readonly title: string
  /** One format for reading the fields and for writing them. */
  readonly format: string
  readonly pick: 'one' | 'many' | 'range'
  readonly closeOnSelect: boolean
  readonly hasDays: boolean
  readonly hasTime: boolean
  readonly min: Date | undefined
  readonly max: Date | undefined
  readonly years: readonly [first: number | undefined, last: number | undefined]
  readonly chosen: readonly Date[]
  /** The language of month and day names. */
  readonly language: string
  readonly done: (dates: readonly Date[]) => void
}
