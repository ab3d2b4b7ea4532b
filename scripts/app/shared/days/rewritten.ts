import { format, isValid, parse } from 'date-fns'

/** A day in another notation, without any time behind it. What is no day reads `otherwise`: unless told, as it is. */
export function rewritten(day: string, from: string, to: string, otherwise = day): string {
  const date = parse(day.replace(/[T ]\d\d?:.*/, ''), from, new Date())
  return isValid(date) ? format(date, to) : otherwise
}
