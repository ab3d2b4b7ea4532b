export {
  allOf,
  amountGiven,
  areRemarks,
  atLeast,
  atMost,
  complete,
  debitChosen,
  debitField,
  described,
  firstOf,
  keepsResidence,
  mayPay,
  oneRupee,
  otherAccount,
  reachableByMobile,
  remarksFit,
  residenceKept,
  someAmount,
  withinBalance,
} from './checks'
export { type ClearingMode, clearingModes, clearingOrder, judgeClearing, withSenderIfsc } from './clearing-order'
export { titleOf } from './debit-side'
export { leaveForTransfers, leaveWithoutAccounts } from './exits'
export { countFavourites, saveFavourite } from './favourites'
export {
  impsAppId,
  impsFailed,
  impsToAccount,
  impsToMobile,
  judgeImps,
  remarksLead,
  sharedToAccount,
  sharedToMobile,
  tenDigits,
} from './imps-order'
export { showMinorLimits } from './limits'
export { openModes, showMode, tickedMode } from './mode-choice'
export type { Mode, QuickMode } from './modes'
export { transferOps } from './ops'
export { judgeOrder } from './reply'
export { ownBankCode, payeeIds, sameBankOrder } from './request'
export { shareByMail, shareBySms, shareText } from './share'
export { TransferFlow } from './transfer-flow'
export { typedFields } from './typed-fields'
export type { Refusals as OrderRefusals } from './reply'
export type { CreditSide, Favourite, PayeeSide, Transfer, TransferRules } from './contract'
