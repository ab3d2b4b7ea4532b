export {
  appDay,
  bankDay,
  completedYears,
  daysBetween,
  ofAge,
  readBankDay,
  readBankTime,
  shownAs,
  shownDay,
  shownTime,
} from './days'
