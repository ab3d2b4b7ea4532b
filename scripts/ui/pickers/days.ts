/** Days of a calendar page. A day is a date at its first moment. */
export const dayOf = (date: Date): Date => new Date(date.getFullYear(), date.getMonth(), date.getDate())
export const isSameDay = (one: Date, other: Date): boolean => dayOf(one).getTime() === dayOf(other).getTime()
const shiftDays = (day: Date, count: number): Date => new Date(day.getFullYear(), day.getMonth(), day.getDate() + count)

/** The same day of another month, or that month's last one. */
export function shiftMonths(day: Date, count: number): Date {
  const last = new Date(day.getFullYear(), day.getMonth() + count + 1, 0)
  return new Date(last.getFullYear(), last.getMonth(), Math.min(day.getDate(), last.getDate()))
}

/** Six weeks from Sunday on hold any month: the page keeps its height from one to the next. */
export function weeksOf(day: Date): Date[][] {
  const first = new Date(day.getFullYear(), day.getMonth(), 1)
  const start = shiftDays(first, -first.getDay())
  return Array.from({ length: 6 }, (_, week) => Array.from({ length: 7 }, (_, at) => shiftDays(start, week * 7 + at)))
}

export interface Limits {
  readonly min: Date | undefined
  readonly max: Date | undefined
}
/** The day itself, or the limit that it lies beyond. */
export function within(day: Date, { min, max }: Limits): Date {
  if (min && day < dayOf(min)) return dayOf(min)
  return max && day > dayOf(max) ? dayOf(max) : day
}

const moves: Record<string, (day: Date, isShifted: boolean) => Date> = {
  ArrowLeft: (day) => shiftDays(day, -1),
  ArrowRight: (day) => shiftDays(day, 1),
  ArrowUp: (day) => shiftDays(day, -7),
  ArrowDown: (day) => shiftDays(day, 7),
  Home: (day) => shiftDays(day, -day.getDay()),
  End: (day) => shiftDays(day, 6 - day.getDay()),
  PageUp: (day, isShifted) => shiftMonths(day, isShifted ? -12 : -1),
  PageDown: (day, isShifted) => shiftMonths(day, isShifted ? 12 : 1),
}
export const moveBy = (key: string, day: Date, isShifted: boolean): Date | undefined => moves[key]?.(day, isShifted)

/** What is chosen after another day was picked. A range starts anew when it is complete. */
export function choose(pick: 'one' | 'many' | 'range', chosen: readonly Date[], day: Date): Date[] {
  if (pick === 'one') return [day]
  if (pick === 'range')
    return chosen.length === 1 ? [chosen[0]!, day].sort((one, other) => one.getTime() - other.getTime()) : [day]
  const others = chosen.filter((date) => !isSameDay(date, day))
  return others.length < chosen.length ? others : [...chosen, day].sort((one, other) => one.getTime() - other.getTime())
}
