export { editedAmount, formatPaise, groupedAsGiven, plainPaise, readPaise, shownAmount, type Paise } from './money'
export { completedYears, daysBetween, receiptStamp } from './days'
