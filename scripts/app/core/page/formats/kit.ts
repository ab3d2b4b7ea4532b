export {
  editedAmount,
  formatPaise,
  groupedAsGiven,
  plainPaise,
  readPaise,
  shownAmount,
  typedPaise,
  type Paise,
} from './money'
export { shownPeriod } from './periods'
export { receiptStamp } from './stamps'
