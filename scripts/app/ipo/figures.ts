import { type AccountRecord, readPaise, shownTime } from '#core'
import { rupees } from '../shared/money/rupees'

/** An amount of the bank's as the customer reads it; nothing for what is none. */
export function shownRupees(amount: string): string {
  const paise = readPaise(amount)
  return paise === undefined ? '' : rupees(paise)
}

/** "2024-03-05 15:30:00" reads 05-Mar-2024 3:30 PM. */
export const shownCutOff = (time: string): string => shownTime(time, 'dd-MMM-yyyy h:mm\u00a0a')

export const holdingOf = ({ custRltnsp }: AccountRecord): string =>
  ['JOO', 'JOF', 'JAF', 'AUS'].includes(custRltnsp) ? 'Joint' : 'Single'
export const eightDigits = (): string => morvane.app.randomString(8, '0123456789')
