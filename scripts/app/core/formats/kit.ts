export { editedAmount, formatPaise, groupDigits, groupedAsGiven, plainPaise, readPaise, shownAmount, type Paise } from './money'
export { completedYears, daysBetween, readDay, receiptStamp, timeOfDay } from './days'
