export { credentialRecord, paymentRecord, payeeRecord, registrationRecord } from './records'
export type { Road, WatchedPayee, WatchedPayment, WatchedRegistration } from './records'
