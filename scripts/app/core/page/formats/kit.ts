export { formatPaise, groupedAsGiven, plainPaise, readPaise, shownAmount, typedPaise, type Paise } from './money'
export { daysBetween, receiptStamp, shownDay } from './days'
/** @public For forms that take an amount or ask for an age. */
export { editedAmount } from './money'
export { completedYears, ofAge } from './days'
export { shownPeriod } from './periods'
