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
export { completedYears, daysBetween, ofAge, receiptStamp, shownDay } from './days'
export { shownPeriod } from './periods'
