export { payeeRecord, paymentRecord } from './records'
export type { Road, WatchedPayee } from './records'
/** @public For the screens of credentials and registration. */
export { credentialRecord, registrationRecord } from './records'
/** @public For the screens of credentials and registration. */
export type { WatchedRegistration } from './records'
