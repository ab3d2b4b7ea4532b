export { markError } from './field-checks'
export { countryPrefix, holdsEmail, isEmptyText, isMobileNumber, isPlainEmail } from './values'
/** @public For forms that take dates and personal details. */
export { birthDateFault, daysAhead, readTypedDay } from './dates'
/** @public For forms that take dates and personal details. */
export { isEmail, passesVerhoeff } from './values'
