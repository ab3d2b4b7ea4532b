/** The behaviour of `screens/shared/nominee/`. */
export { ageOf } from './checks'
export { NomineeForm } from './form'
export { askDistrict, askNomineeRecord, askRecordedNominee, askRelations, isNonResident } from './look-ups'
export { isNamesake, namesakeRecord } from './namesake'
export { nomineeOps } from './ops'
export { purposes } from './purposes'
export { addressOf, type Country, nobody, type Nomination, type Party, relationName } from './party'
