export { slot as landingSlot } from './landing-shell'
export { isWithinProduct } from './minor-gate'
export { accountDashboard, isInApp } from './presence'
export { type PhoneEntry, runPhoneEntry } from './phone-entry'
