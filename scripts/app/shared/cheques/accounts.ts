import type { AccountRecord } from '#core'

/** The service under which mandate holders are checked. */
export const bookAndStatus = 'Cheque_Book_request_Cheque_Status_Inquiry'

export const chequeAccounts = (): AccountRecord[] => [
  ...gCustomerContext.SavingsAccount,
  ...gCustomerContext.CurrentAccount,
]

/** Those that the customer holds alone come first. */
export const ownFirst = (): AccountRecord[] =>
  chequeAccounts().sort((one, other) => Number(other.custRltnsp === 'SOW') - Number(one.custRltnsp === 'SOW'))
