import { type AccountRecord, payingAccounts } from '#core'

/** The service under which mandate holders are checked. */
export const bookAndStatus = 'Cheque_Book_request_Cheque_Status_Inquiry'

/** Those that the customer holds alone come first. */
export const ownFirst = (): AccountRecord[] =>
  payingAccounts().sort((one, other) => Number(other.custRltnsp === 'SOW') - Number(one.custRltnsp === 'SOW'))
