export { daysAhead, readTypedDay } from './dates'
export { markError } from './field-checks'
export { countryPrefix, holdsEmail, isEmail, isEmptyText, isMobileNumber, isPlainEmail, passesVerhoeff } from './values'
