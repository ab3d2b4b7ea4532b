export { slot as landingSlot } from './landing-shell'
export { accountDashboard, isInApp } from './presence'
export { type PhoneEntry, runPhoneEntry } from './phone-entry'
