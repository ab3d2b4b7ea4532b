export { appDay, bankDay, completedYears, daysBetween, ofAge, readBankDay, shownAs, shownDay } from './days'
