export {
  brokenResidence,
  checkAccount,
  checkContacts,
  checkEmail,
  checkMobile,
  checkName,
  checkOwnBank,
  isOwnBank,
  mobileOf,
  needsNreAccount,
  nreRule,
  type Refusal,
} from './checks'
export { accountTypes, captionOf, type Choice, choicesOf, preferredModes } from './choices'
export { compareAnew, inTurn, isLeft, labelOf, noneMissing, passes, refuseField, RunningChecks } from './fields'
export { ifscRules, type PayeeForm, payeeForms } from './forms'
export { leaveForHub, openPayeeList } from './gates'
export { IfscField, ifscId } from './ifsc-field'
export { IfscSearch, ifscSearchNames } from './ifsc-search'
export { newPayeeLimit, newPayeeLimits } from './new-payee'
export { blankPayee, type Payee, type PayeeKind } from './payee'
export { askRegistered } from './registered'
export { register, type RegistrationRules } from './registration'
export { soughtPayees } from './search'
export { fromBeneBackup, fromTableRow, type PayeeRow, toHandOver } from './shapes'
export { fromChooseRow, fromHandOver, toBeneBackup } from './shapes'
export { fromIntraBeneficiary, fromLovSI } from './shapes'
export { ProductTypes } from './product-types'
export { askAccount, isFound, PayeeVerdicts } from './verdicts'
