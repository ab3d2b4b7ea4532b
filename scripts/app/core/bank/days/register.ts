import './contract'
import { provide } from '#morvane'
import { readTypedDay } from '../../page/validators/dates'
import { completedYears, daysBetween } from './days'

provide(morvane.app, {
  fnNoofdays: (date) => daysBetween(new Date(), date),
  fntotaldats: daysBetween,
  getAgeInsurance: (dateOfBirth) => completedYears(dateOfBirth),
  getAge: (dateOfBirth) => completedYears(dateOfBirth),
  calculateAge: (dateOfBirth) => Math.abs(completedYears(dateOfBirth)),
  dayDiff: (date) => daysBetween(readTypedDay(date) ?? '', sysdate),
})
