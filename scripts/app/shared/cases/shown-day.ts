/** A day of the bank's in the form that it wants customers to read. */
export function appDay(day: string): string {
  const { ESBDateFormat, AppDateFormat } = gAppContext
  return day && ESBDateFormat && AppDateFormat ? morvane.util.formatDate(day, ESBDateFormat, AppDateFormat) : day
}
