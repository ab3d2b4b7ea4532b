export { credentialRecord, payeeRecord, paymentRecord, registrationRecord } from './records'
export type { Road, WatchedPayee } from './records'
