/*
 * Decides what may stand in each part of an announced cheque, and reads the bank's verdict and
 * time stamps. The demands on a part are tried in order, and faultIn turns the first broken one
 * into a problem tied to that part's field. The single-field check and the check of the whole form
 * both go through faultIn, so they give the same messages.
 */
import { format, isValid, parse } from 'date-fns'
import { formatPaise, literal, type Paise, readPaise, readText, readTypedDay, type ReplyText } from '#core'
import { type Notice, type Problem, readAmount, type Verdict } from '../../shared/orders/kit'
import { isChequeNumber } from '../fields'
import { chequeFields } from '../places'

export type ChequePart = keyof typeof chequeFields
export type IssuedCheque = Readonly<Record<ChequePart, string>>
/**
 * Taken from chequeFields, as is the type. A part added there must also get an entry in demands,
 * or the code does not compile.
 */
export const chequeParts = Object.keys(chequeFields) as ChequePart[]

const plainWords = /^[a-z\d ]*$/i

/** A cheque below this amount need not be announced. */
const leastAmount = (): Paise => readPaise(gAppContext.positivePayMinLimit) ?? 0

/** What each part must be, and what is said of the first rule that it breaks. */
const demands: Record<ChequePart, readonly (readonly [holds: (typed: string) => boolean, Notice])[]> = {
  number: [[isChequeNumber, { code: 'ERR_VALIDCHEQUENO' }]],
  date: [[(typed) => readTypedDay(typed) !== undefined, { code: 'ERR_VALIDCHEQUEDT' }]],
  amount: [
    [(typed) => readAmount(typed) !== undefined, { code: 'ERR_VALIDCHEQUEAMT' }],
    [
      (typed) => readAmount(typed)! >= leastAmount(),
      {
        code: 'ERR_CHEQUETOOSMALL',
        // A getter, so the limit is read when faultIn spreads the notice and not when the module
        // loads, at which time gAppContext need not be set yet.
        get detail() {
          return formatPaise(leastAmount())
        },
      },
    ],
  ],
  payee: [
    [(typed) => plainWords.test(typed), { code: 'ERR_VALIDPAYEENAME' }],
    [(typed) => typed.length <= 40, { code: 'ERR_PAYEENAMELEN' }],
  ],
  phone: [
    [
      (typed) => /^\d+$/.test(typed),
      {
        code: 'BEN_NUMBER_ERR',
        get detail() {
          return literal('LIT_PAYEEPHNO')
        },
      },
    ],
    [(typed) => typed.length === 10, { code: 'BA-COM-ERROR', text: 'POPMSG_ASST_ID_004' }],
  ],
  purpose: [[(typed) => plainWords.test(typed), { code: 'ERR_validPurposeOfCheque' }]],
}

/** An empty field passes. */
export function faultIn(part: ChequePart, typed: string): Problem[] {
  // The search stops at the first rule that fails, and later rules rely on that. "1.2.3" cannot be
  // read as an amount, so it ends with ERR_VALIDCHEQUEAMT and the comparison with the least amount
  // never sees an undefined value.
  const notice = typed && demands[part].find(([holds]) => !holds(typed))?.[1]
  return notice ? [{ ...notice, fields: [chequeFields[part]] }] : []
}

/** Whether the customer has changed anything but the form of the amount. */
export const validateValueChange = (before: IssuedCheque, now: IssuedCheque): boolean =>
  chequeParts.some((part) =>
    part === 'amount' ? readAmount(before.amount) !== readAmount(now.amount) : before[part].trim() !== now[part],
  )

export function PositivePayRequestCB(reply: {
  readonly status?: ReplyText
  readonly instrumentNumber?: ReplyText
}): Verdict {
  const status = readText(reply.status)
  if (status === 'SUCCESS') return { outcome: 'accepted', reference: readText(reply.instrumentNumber) }
  // A reply without a status does not say whether the cheque was registered, so it must not be
  // told as a refusal.
  return status ? { outcome: 'refused', notice: { code: 'ERR_POSPAYFAILURE' } } : { outcome: 'unknown' }
}

/** 20240305210704 becomes 05-Mar-2024 09:07:04 PM. */
export function convertTimestampToDateString(stamp: string): string {
  // The pattern covers everything from year to second, so the reference date 0 lends nothing to
  // the result. Text that does not fit the pattern is given back unchanged.
  const time = parse(stamp, 'yyyyMMddHHmmss', 0)
  return isValid(time) ? format(time, 'dd-MMM-yyyy hh:mm:ss a') : stamp
}
