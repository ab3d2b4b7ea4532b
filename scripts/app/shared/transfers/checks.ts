/*
 * Judges a transfer entry when the customer wants to go on: a check takes what stands on the page
 * and returns the problems it finds, an empty list meaning a pass. Some checks are ready to use,
 * others are built from a mode, a bound or a notice. `allOf` and `firstOf` combine checks into one
 * that is a check again, so they can be nested. Amounts are compared in paise.
 */
import { isMobileNumber, type Paise } from '#core'
import { spendable } from '../accounts/own'
import { takeOnly } from '../controls/parts'
import { shortRupees } from '../money/rupees'
import { amountAbove, amountBelow, readAmount } from '../orders/amount'
import type { Notice, Problem } from '../orders/contract'
import { missing, somethingMissing } from '../orders/notice'
import { brokenResidence } from '../payees/checks'
import type { Check, CreditSide, PayeeSide, TransferEntry } from './contract'
import { type Mode, modes } from './modes'
import { typedFields } from './typed-fields'

const own = (text: string): Notice => ({ code: 'BA-COM-ERROR', text })
export const debitField = 'selectacdrop'
const creditField = 'toaccnum'
const { amount: amountField, remarks: remarksField } = typedFields

export const debitChosen: Check = ({ from }) => missing(from ? [] : [debitField])
/**
 * On the phone `DebitSide.choose` takes a card even when its mandate forbids paying, so the
 * refusal has to stop the customer here.
 */
export const mayPay: Check = ({ mandate }) => (mandate ? [mandate] : [])
export const residenceKept =
  (notice: Notice): Check =>
  ({ breaksResidence }) =>
    breaksResidence ? [notice] : []
export const keepsResidence = residenceKept(brokenResidence)

/** Letters, digits and spaces: the other bank's systems take no more. */
export const areRemarks = (remarks: string): boolean => /^[A-Za-z0-9 ]+$/.test(remarks) && remarks !== 'null'

/**
 * The same characters as in `areRemarks`: change both together, or the field and the check
 * disagree.
 */
export const takeRemarks = (field: HTMLInputElement): void => takeOnly(field, 'A-Za-z0-9 ')

export const complete: Check = ({ to, amount, remarks }) => {
  const isDescribed = areRemarks(remarks)
  // A side that is filled in yields false and is dropped, so only the ids of empty fields remain.
  const empty = [!to && creditField, !amount.trim() && amountField].filter((field) => field !== false)
  return [...(isDescribed ? [] : [{ code: 'FT-INV-RMRKS', fields: [remarksField] }]), ...missing(empty)]
}

export const amountGiven: Check = ({ amount }) => missing(amount.trim() ? [] : [amountField])
/**
 * 100 paise are one rupee. Unlike `someAmount`, this names the fault with a code of its own.
 */
export const oneRupee: Check = ({ amount }) => amountBelow(100, amount, amountField, { code: 'FT-INV-AMT' })
/** The field alone says what it wants. */
export const someAmount: Check = ({ amount }) => missing((readAmount(amount) ?? 0) < 100 ? [amountField] : [])
export const described: Check = ({ remarks }) => {
  if (areRemarks(remarks)) return []
  // `areRemarks` turns down the word "null" although its letters would pass; here it counts as
  // nothing typed.
  const isEmpty = remarks === '' || remarks === 'null'
  return isEmpty ? missing([remarksField]) : [{ code: 'FT-INV-RMRKS', fields: [remarksField] }]
}
/** What is too long for the mode stays to be shortened: it is never cut on its way. */
const longRemarks = (mode: Mode, remarks: string): Problem[] => {
  const most = modes[mode].remarks
  // Remarks of exactly `most` characters still pass.
  return remarks.length > most ? [{ code: 'FT-LONG-RMRKS', detail: String(most), fields: [remarksField] }] : []
}
export const remarksFit =
  (mode: Mode): Check =>
  ({ remarks }) =>
    longRemarks(mode, remarks)
export const reachableByMobile: Check<PayeeSide> = ({ to }) => {
  // Without a payee or a phone both become empty texts, so the MMID is reported as missing instead
  // of the check failing.
  const { mobile = '', mmid = '' } = to?.phone ?? {}
  return [
    ...(isMobileNumber(mobile) ? [] : [{ ...own('POPMSG_ID_177'), fields: ['mob'] }]),
    ...missing(/^\d{7}$/.test(mmid) ? [] : ['mmid']),
  ]
}

/** Asks every one of them. That something is missing is told once, at the end. */
export const allOf =
  <To extends CreditSide>(...checks: readonly Check<To>[]): Check<To> =>
  (entry) => {
    const problems = checks.flatMap((check) => check(entry))
    // Gaps are taken out and joined: one check missing `toaccnum` and another missing the amount
    // end as a single problem naming both fields, after all others.
    const gaps = problems.filter(({ code }) => code === somethingMissing)
    return [
      ...problems.filter((problem) => !gaps.includes(problem)),
      ...missing(gaps.flatMap(({ fields = [] }) => fields)),
    ]
  }
export const firstOf =
  <To extends CreditSide>(...checks: readonly Check<To>[]): Check<To> =>
  (entry) =>
    firstProblems(checks, entry)

export const atLeast =
  (least: Paise, text: string): Check =>
  ({ amount }) =>
    amountBelow(least, amount, amountField, own(text))
/**
 * The bound itself is allowed, and an amount that cannot be read counts as 0 and passes, so
 * another check has to catch it.
 */
export const atMost =
  (most: Paise, text: string): Check =>
  ({ amount }) =>
    (readAmount(amount) ?? 0) > most ? [{ ...own(text), fields: [amountField] }] : []
export const otherAccount: Check = ({ from, to }) => (from?.foracid === to?.account ? [own('POPMSG_ID_117')] : [])
/** Told here, and not once the OTP has been typed. */
export const withinLimits: Check = ({ amount, limits }) => {
  const paise = readAmount(amount) ?? 0
  const { least, most } = limits
  // Both bounds are allowed: with 100 and 50000 paise, 50001 is above, 99 is below, and 100 and
  // 50000 pass.
  if (paise > most) return [{ code: 'FT-ABOVE-LIMIT', detail: shortRupees(most), fields: [amountField] }]
  return paise < least ? [{ code: 'FT-BELOW-LIMIT', detail: shortRupees(least), fields: [amountField] }] : []
}
/**
 * Without a debit account there is no balance to compare; `debitChosen` reports that gap.
 */
export const withinBalance: Check = ({ from, amount }) =>
  from ? amountAbove(spendable(from.foracid), readAmount(amount) ?? 0, amountField) : []

export function firstProblems<Entry extends TransferEntry>(
  checks: readonly ((entry: Entry) => readonly Problem[])[],
  entry: Entry,
): readonly Problem[] {
  for (const check of checks) {
    const problems = check(entry)
    // Later checks are not even called, so the order of the list decides which problem the
    // customer sees.
    if (problems.length) return problems
  }
  return []
}
