export { markError } from './field-checks'
export { birthDateFault, daysAhead, readTypedDay } from './dates'
export { isEmail, isEmptyText, isMobileNumber, passesVerhoeff } from './values'
