export { paymentRecord } from './records'
export type { Road } from './records'
/** @public For the screens of payees, credentials and registration. */
export { credentialRecord, payeeRecord, registrationRecord } from './records'
/** @public For the screens of payees, credentials and registration. */
export type { WatchedPayee, WatchedRegistration } from './records'
