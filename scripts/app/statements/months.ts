const names = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec']

/** "03-24" is "Mar 2024"; a number that is no month stays. */
function converMntYr(text: string): string {
  const month = text.slice(0, 2)
  return `${names[Number(month) - 1] ?? month} 20${text.slice(3, 5)}`
}

/** The fifth part of a document's name is its day, like 01-03-24. A document without one goes by its name. */
export function monthOf(documentName: string): string {
  const name = documentName.split('.')[0]!
  const day = name.split('_')[4] ?? ''
  return day.length < 8 ? name : converMntYr(day.slice(3, 8))
}
