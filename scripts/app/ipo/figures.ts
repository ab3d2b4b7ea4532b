import { type AccountRecord, readPaise } from '#core'
import { rupees } from '../shared/money/rupees'

/** An amount of the bank's as the customer reads it; nothing for what is none. */
export function shownRupees(amount: string): string {
  const paise = readPaise(amount)
  return paise === undefined ? '' : rupees(paise)
}

/** "15:30" reads 3:30 PM. */
function converttime(clock: string): string {
  const hour = Number(clock.slice(0, 2))
  return `${hour % 12 || 12}${clock.slice(2)}\u00a0${hour < 12 ? 'AM' : 'PM'}`
}

/** "2024-03-05 15:30:00" reads 05-03-2024 3:30 PM. */
export function shownCutOff(time: string): string {
  const [, year, month, day, clock] = /^(\d{4})-(\d\d)-(\d\d) (\d\d:\d\d)/.exec(time) ?? []
  return year ? `${day}-${month}-${year} ${converttime(clock!)}` : time
}

export const holdingOf = ({ custRltnsp }: AccountRecord): string =>
  ['JOO', 'JOF', 'JAF', 'AUS'].includes(custRltnsp) ? 'Joint' : 'Single'
export const eightDigits = (): string => morvane.app.randomString(8, '0123456789')
