export { isInApp } from './presence'
export { type PhoneEntry, runPhoneEntry } from './phone-entry'
