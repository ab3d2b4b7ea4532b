export {
  editedAmount,
  formatPaise,
  groupedAsGiven,
  plainDigits,
  plainPaise,
  readPaise,
  shownAmount,
  typedPaise,
  type Paise,
} from './money'
export { bankTime } from './bank-time'
export { shownPeriod } from './periods'
export { receiptStamp } from './stamps'
