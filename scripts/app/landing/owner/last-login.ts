/** "2021-03-05 07:04:10" as the customer reads it: 05-03-2021 and 7:04 AM. */
export function readLastLogin(stamp: string): { readonly date: string; readonly time: string } | undefined {
  const [, year, month, day, hour = '', minutes] = /^(\d{4})-(\d{1,2})-(\d{1,2})[ T](\d{1,2}):(\d\d)/.exec(stamp) ?? []
  if (!year || !month || !day) return undefined
  const hours = Number(hour)
  return {
    date: [day.padStart(2, '0'), month.padStart(2, '0'), year].join('-'),
    time: `${hours % 12 || 12}:${minutes} ${hours < 12 ? 'AM' : 'PM'}`,
  }
}
