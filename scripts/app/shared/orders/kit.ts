export { refreshCustomer } from './debit'
export { PendingOrder } from './pending-order'
/** @public For orders other than transfers. */
export { amountAbove, amountBelow, readAmount } from './amount'
/** @public For orders other than transfers. */
export { debitAccounts, mandateRefusal } from './debit'
/** @public For orders other than transfers. */
export { missing, showProblem, somethingMissing, tell, tellProblems, tellRefusal, wordsOf } from './notice'
/** @public For orders other than transfers. */
export type { Ending, Notice, OrderRules, Problem, Verdict } from './contract'
export { changeRecord, wentWell } from './change-record'
export { offerSignOff } from './offer'
export { judgeHeader, reasonOr, reasonsOf } from './refusal'
