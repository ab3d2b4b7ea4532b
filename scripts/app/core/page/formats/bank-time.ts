const clock = new Intl.DateTimeFormat('en', {
  timeZone: 'Asia/Kolkata',
  hourCycle: 'h23',
  year: 'numeric',
  month: 'numeric',
  day: 'numeric',
  hour: 'numeric',
  minute: 'numeric',
  second: 'numeric',
})

/**
 * The time on the bank's walls, whose days it searches and books by: a customer may be abroad. Its fields are the
 * bank's; for an instant, such as the stamp of a request, take `Date.now()`.
 */
export function bankTime(now = new Date()): Date {
  const fields = Object.fromEntries(clock.formatToParts(now).map(({ type, value }) => [type, Number(value)]))
  const { year, month, day, hour, minute, second } = fields as Record<string, number>
  return new Date(year!, month! - 1, day, hour, minute, second, now.getMilliseconds())
}
