import { differenceInMinutes } from 'date-fns'
import { bankTime, holdsMinorProduct, type Paise, readBankTime } from '#core'
import { firstLimits } from './first-limits'
import type { Payee } from './payee'

/** A product for minors has limits of its own after the first of these. */
export const newPayeeLimits = (): readonly (typeof firstLimits)[number][] =>
  holdsMinorProduct() ? firstLimits.slice(0, 1) : firstLimits

/** What can be sent now to a payee of the last two days. */
export function newPayeeLimit({ createdTs }: Pick<Payee, 'createdTs'>): Paise | undefined {
  const since = readBankTime(createdTs)
  const minutes = since ? differenceInMinutes(bankTime(), since) : Infinity
  const limit = newPayeeLimits().find((one) => minutes < one.minutes)
  return limit && limit.most * 100
}
