/*
 * Judges a filled-in cash order and turns it, or an earlier request, into the record that is sent.
 * Checks return problems that name the fields to mark, and an empty result means the order can go
 * ahead. Amounts are compared in paise and sent in rupees.
 */
import { type AccountRecord, isMobileNumber, messageText, type Paise } from '#core'
import { shortRupees } from '../shared/money/rupees'
import { type Problem, readAmount } from '../shared/orders/kit'
import { type CashRequest, type Limits, modes, type Objection, objectionTo, type Withdrawal } from './model'

/** The form as it stands, with what the bank has said of the day. */
export interface CashEntry {
  readonly account: AccountRecord | undefined
  readonly held: Paise
  readonly amount: string
  readonly mode: string
  /** With its country code; empty while there is none. */
  readonly otherMobile: string
  readonly isAgreed: boolean
  readonly limits: Limits
  readonly today: Paise
}

const code = 'BA-COM-ERROR'
export const ownMobile: Problem = { code, text: 'POPMSG_Auth_Mob_No_Same', fields: ['authorisedmob'] }
export const termsNeeded = (box: string): Problem => ({ code, text: 'POPMSG_ID_40', fields: [box] })

const inWords = (objection: Objection): string =>
  objection.map(([message, amount = 0]) => messageText(message).replace('<#>', shortRupees(amount))).join(' ')

/** Nothing for an amount that is fine, and for an empty field. */
export function amountProblem({ account, held, amount, limits, today }: CashEntry): Problem | undefined {
  // Zero counts as empty here too; whether an amount is required is decided in `firstProblem`.
  const paise = readAmount(amount)
  if (!paise) return undefined
  if (!account) return { code, text: 'DCRP_ERR_ACCNO', fields: ['accInput_ul'] }
  const objection = objectionTo(paise, limits, today, held)
  return objection ? { code, detail: inWords(objection), fields: ['witdrawalAmt'] } : undefined
}

/**
 * Gives one problem at a time, in a fixed order: the customer's own number as the other one, then
 * empty fields, then the amount, then the form of the other number. The amount check can thus rely
 * on an account and an amount being there.
 */
function firstProblem(entry: CashEntry): Problem | undefined {
  const { account, amount, mode, otherMobile } = entry
  const isForOther = mode === modes.others
  // The keys are the ids of the fields to mark, and a falsy value means empty. The other number
  // counts as filled unless the mode is for others, so a hidden field is not reported.
  const given = {
    accInput_ul: account,
    witdrawalAmt: readAmount(amount),
    WithdrawalmodeAccno: mode,
    authorisedmob: !isForOther || otherMobile,
  }
  const fields = Object.entries(given).flatMap(([field, value]) => (value ? [] : [field]))
  if (isForOther && otherMobile === gCustomerContext.mobile.trim()) return ownMobile
  if (fields.length) return { code: 'QPLD-ERROR-001', text: 'POPMSG_ID_347', fields, missing: true }
  const wrongAmount = amountProblem(entry)
  if (wrongAmount) return wrongAmount
  if (isForOther && !isMobileNumber(otherMobile)) return { code, text: 'POPMSG_ID_177', fields: ['authorisedmob'] }
  return undefined
}
/**
 * At most two problems: the first one in the form, and the terms if not agreed to.
 */
export const checkOrder = (entry: CashEntry): Problem[] =>
  [firstProblem(entry) ?? [], entry.isAgreed ? [] : termsNeeded('agreementCheckBox')].flat()

/**
 * Call it only for an entry that `checkOrder` has passed, since account and amount are taken as
 * present. 150000 paise are sent as "1500".
 */
export const orderOf = ({ account, amount, mode, otherMobile }: CashEntry): Withdrawal => ({
  ucic: gCustomerContext.customerno,
  accountNo: account!.acctId,
  amount: String(readAmount(amount)! / 100),
  infunction: 'A',
  mobileNoAuth: mode === modes.others ? otherMobile : '',
  inMobNumberSelf: gCustomerContext.mobile,
  mode,
  reqId: '',
})

/**
 * Repeats the details of the request itself, not those of the form, and names it by its id. An
 * amount of "1500.00" becomes "1500".
 */
export const cancellationOf = (request: CashRequest): Withdrawal => ({
  ucic: gCustomerContext.customerno,
  accountNo: request.ACCOUNTNUMBER,
  amount: String(Math.trunc(Number(request.AMOUNT))),
  infunction: 'C',
  mobileNoAuth: request.MOBILE_AUTHORISED,
  inMobNumberSelf: request.MOBILE_SELF,
  mode: request.WITHDRAWALMODE,
  reqId: request.REQUESTID,
})
