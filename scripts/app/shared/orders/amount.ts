import { formatPaise, type Paise, typedPaise } from '#core'
import type { Notice, Problem } from './contract'

/** The paise of a typed amount. Anything but a plain positive amount with at most two decimals is none. */
export const readAmount = (typed: string): Paise | undefined => typedPaise(typed) || undefined

const noMoney: Notice = { code: 'BA-COM-ERROR', text: 'POPMSG_ID_93' }

/** An amount that is missing, no amount, or too small. */
export const amountBelow = (least: Paise, typed: string, field: string, notice: Notice): readonly Problem[] =>
  (readAmount(typed) ?? 0) < least ? [{ ...notice, fields: [field] }] : []

/** More than there is: the notice ends with what is missing. */
export function amountAbove(available: Paise, amount: Paise, field: string, notice = noMoney): readonly Problem[] {
  const missing = amount - available
  return missing > 0 ? [{ ...notice, detail: formatPaise(missing), fields: [field] }] : []
}
