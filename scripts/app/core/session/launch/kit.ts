export { slot as landingSlot } from './landing-shell'
export { isWithinProduct } from './minor-gate'
export { accountDashboard, isInApp } from './presence'
export { lacksAccounts, type PhoneEntry, runPhoneEntry } from './phone-entry'
