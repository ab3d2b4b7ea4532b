export {
  appDay,
  bankDay,
  completedYears,
  daysBetween,
  namedDay,
  ofAge,
  readBankDay,
  readBankTime,
  shownAs,
  shownDay,
  shownTime,
} from './days'
