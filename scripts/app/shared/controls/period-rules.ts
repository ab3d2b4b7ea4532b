import { startOfDay, subDays, subMonths } from 'date-fns'
import { financialYear, firstDayOf } from './financial-year'

/** Both days belong to the period. */
export interface Days {
  readonly from: Date
  readonly to: Date
}
type MonthsBefore = (day: Date, months: number) => Date
export interface PeriodLimits {
  /** The bank's day, from which the quick choices count back. */
  readonly today: Date
  readonly earliest?: Date
  /** Today, unless said. */
  readonly latest?: Date
  /** How many months the first day may lie before the last. */
  readonly months?: number
  /** How the quick choices count months back. Usually a day that the earlier month lacks is its last. */
  readonly monthsBefore?: MonthsBefore
}

/** A day that the earlier month lacks runs on into the next. */
export const monthsBeforeRunningOn: MonthsBefore = (day, months) =>
  new Date(day.getFullYear(), day.getMonth() - months, day.getDate())
export interface PeriodFault {
  readonly kind: 'missing' | 'unreadable' | 'tooEarly' | 'tooLate' | 'reversed' | 'tooLong'
  readonly at: keyof Days
  /** The day that its words name: the limit, or an example. */
  readonly day: Date
}

const starts = {
  week: (today: Date): Date => subDays(today, 6),
  month: (today: Date, before: MonthsBefore): Date => before(today, 1),
  threeMonths: (today: Date, before: MonthsBefore): Date => before(today, 3),
  sixMonths: (today: Date, before: MonthsBefore): Date => before(today, 6),
  financialYear: (today: Date): Date => firstDayOf(financialYear(today)),
}
export type QuickPeriod = keyof typeof starts

export const quickDays = (period: QuickPeriod, { today, monthsBefore = subMonths }: PeriodLimits): Days => ({
  from: starts[period](startOfDay(today), monthsBefore),
  to: startOfDay(today),
})

/** The first thing that keeps these days from being a period. */
export function periodFault(
  days: Days,
  { today, earliest, latest = today, months }: PeriodLimits,
): PeriodFault | undefined {
  for (const at of ['from', 'to'] as const) {
    if (earliest && days[at] < startOfDay(earliest)) return { kind: 'tooEarly', at, day: earliest }
    if (days[at] > startOfDay(latest)) return { kind: 'tooLate', at, day: latest }
  }
  if (days.to < days.from) return { kind: 'reversed', at: 'to', day: days.from }
  const first = months === undefined ? undefined : subMonths(days.to, months)
  return first && days.from < first ? { kind: 'tooLong', at: 'from', day: first } : undefined
}
