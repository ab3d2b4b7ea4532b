import { format, isValid, parse } from 'date-fns'

/** "03-24" is "Mar 2024"; a number that is no month stays. */
function converMntYr(text: string): string {
  const number = text.slice(0, 2)
  const month = parse(number, 'MM', 0)
  return `${isValid(month) ? format(month, 'MMM') : number} 20${text.slice(3, 5)}`
}

/** The fifth part of a document's name is its day, like 01-03-24. A document without one goes by its name. */
export function monthOf(documentName: string): string {
  const name = documentName.split('.')[0]!
  const day = name.split('_')[4] ?? ''
  return day.length < 8 ? name : converMntYr(day.slice(3, 8))
}
