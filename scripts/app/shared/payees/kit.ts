/** @public For the transfers to payees and standing instructions. */
export { blankPayee, type Payee, type PayeeKind } from './payee'
/** @public For the transfers to payees and standing instructions. */
export {
  fromBeneBackup,
  fromChooseRow,
  fromHandOver,
  fromIntraBeneficiary,
  fromLovSI,
  fromTableRow,
  toBeneBackup,
  toHandOver,
  type PayeeRow,
} from './shapes'
