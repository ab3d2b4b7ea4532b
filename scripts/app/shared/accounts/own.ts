import { type AccountRecord, payingAccounts, soleFirst } from '#core'

/** Savings before current accounts among those held alone, and among the others. */
export const ownAccountsFirst = (): AccountRecord[] => soleFirst(payingAccounts())

/** Nothing for a number that is not the customer's. */
export const ownAccount = (number: string): AccountRecord | undefined =>
  payingAccounts().find(({ acctId }) => acctId === number)

export const isRegular = ({ crntStsDesc }: AccountRecord): boolean => crntStsDesc === 'ACCOUNT OPEN REGULAR'

/** "1001-SAVINGS REGULAR" without its code. */
export const productTitle = ({ prdNm }: AccountRecord): string => prdNm.slice(prdNm.indexOf('-') + 1)
