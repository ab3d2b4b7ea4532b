export { slot as landingSlot } from './landing-shell'
export { isInApp } from './presence'
export { type PhoneEntry, runPhoneEntry } from './phone-entry'
