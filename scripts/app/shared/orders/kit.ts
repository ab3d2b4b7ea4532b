export { amountBelow, readAmount } from './amount'
export { changeRecord, wentWell } from './change-record'
export type { Ending, Notice, OrderRules, Problem, Verdict } from './contract'
export { mandateRefusal } from './debit'
export {
  isHeldBack,
  markProblems,
  missing,
  showProblem,
  somethingMissing,
  tell,
  tellMeanwhile,
  tellProblems,
  tellUnanswered,
  wordsOf,
} from './notice'
export { offerSignOff } from './offer'
export { PendingOrder } from './pending-order'
export { judgeHeader, reasonOr, reasonsOf } from './refusal'
