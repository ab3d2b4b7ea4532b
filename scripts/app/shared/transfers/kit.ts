export {
  areRemarks,
  atLeast,
  complete,
  debitChosen,
  keepsResidence,
  mayPay,
  otherAccount,
  withinBalance,
} from './checks'
export { balanceOf, kindOf } from './debit-side'
export { saveFavourite } from './favourites'
export { backKey, transferOps } from './ops'
export { judgeOrder } from './reply'
export { sameBankOrder } from './request'
export { shareByMail, shareBySms } from './share'
export { TransferFlow } from './transfer-flow'
export type { Refusals as OrderRefusals } from './reply'
export type { CreditSide, Favourite, TransferRules } from './contract'
/** @public For transfers to payees. */
export type { TransferOps } from './ops'
/** @public For transfers to payees. */
export type { Check, Transfer, TransferEntry } from './contract'
