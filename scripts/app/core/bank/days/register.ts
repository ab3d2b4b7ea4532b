/*
 * Puts day counts and ages on `morvane.app`, as thin calls into the shared day functions.
 */
import './contract'
import { provide } from '#morvane'
import { readTypedDay } from '../../page/validators/dates'
import { completedYears, daysBetween } from './days'
import { bankTime } from '../../page/formats/bank-time'

provide(morvane.app, {
  fnNoofdays: (date) => daysBetween(bankTime(), date),
  fntotaldats: daysBetween,
  getAgeInsurance: (dateOfBirth) => completedYears(dateOfBirth),
  getAge: (dateOfBirth) => completedYears(dateOfBirth),
  // Drops the sign: where `completedYears` gives -3, this gives 3.
  calculateAge: (dateOfBirth) => Math.abs(completedYears(dateOfBirth)),
  dayDiff: (date) => daysBetween(readTypedDay(date) ?? '', sysdate),
})
