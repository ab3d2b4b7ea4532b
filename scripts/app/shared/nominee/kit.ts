/** The behaviour of `screens/shared/nominee/`. */
export { ageOf } from './checks'
export { NomineeForm } from './form'
export { askDistrict, isNonResident } from './look-ups'
export { nomineeOps } from './ops'
export { addressOf, nobody, type Nomination, type Party } from './party'
