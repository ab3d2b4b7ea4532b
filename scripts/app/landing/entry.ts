export { type PhoneEntry, runPhoneEntry } from '#core'
