import { type Paise, readPaise } from '#core'
import { amountAbove, amountBelow } from '../orders/amount'
import type { Notice, Problem } from '../orders/contract'
import { brokenResidence } from '../payees/checks'
import type { Check, TransferEntry } from './contract'

const own = (text: string): Notice => ({ code: 'BA-COM-ERROR', text })
const missing = (fields: readonly string[]): readonly Problem[] =>
  fields.length ? [{ code: 'BA_UPS_ERR_MANDATORY_FLD_MISSING', fields }] : []
const debitField = 'selectacdrop'
const creditField = 'toaccnum'
const amountField = 'amt'
const remarksField = 'desc'
export const entryFields = [debitField, creditField, amountField, remarksField] as const

export const debitChosen: Check = ({ from }) => missing(from ? [] : [debitField])
export const mayPay: Check = ({ mandate }) => (mandate ? [mandate] : [])
export const keepsResidence: Check = ({ breaksResidence }) => (breaksResidence ? [brokenResidence] : [])

/** Letters, digits and spaces: the other bank's systems take no more. */
export const areRemarks = (remarks: string): boolean => /^[A-Za-z0-9 ]+$/.test(remarks) && remarks !== 'null'

export const complete: Check = ({ to, amount, remarks }) => {
  const isDescribed = areRemarks(remarks)
  const empty = [!to && creditField, !amount.trim() && amountField].filter((field) => field !== false)
  return [
    ...(isDescribed ? [] : [{ code: 'FT-INV-RMRKS', fields: [remarksField], empties: true }]),
    ...(isDescribed ? missing(empty) : [{ code: 'BA_UPS_ERR_MANDATORY_FLD_MISSING', fields: empty }]),
  ]
}

export const atLeast =
  (least: Paise, text: string): Check =>
  ({ amount }) =>
    amountBelow(least, amount, amountField, own(text))
export const otherAccount: Check = ({ from, to }) => (from?.foracid === to?.account ? [own('POPMSG_ID_117')] : [])
export const withinBalance: Check = ({ from, amount }) =>
  amountAbove(readPaise(from?.avlBal) ?? 0, amount, amountField, own('POPMSG_ID_93'))

export function firstProblems<Entry extends TransferEntry>(
  checks: readonly ((entry: Entry) => readonly Problem[])[],
  entry: Entry,
): readonly Problem[] {
  for (const check of checks) {
    const problems = check(entry)
    if (problems.length) return problems
  }
  return []
}
