import { type AccountRecord, payingAccounts, soleFirst } from '#core'
import { availableRupees } from '../money/rupees'

/** Savings before current accounts among those held alone, and among the others. */
export const ownAccountsFirst = (): AccountRecord[] => soleFirst(payingAccounts())

/** Nothing for a number that is not the customer's. */
export const ownAccount = (number: string): AccountRecord | undefined =>
  payingAccounts().find(({ acctId }) => acctId === number)

export const isRegular = ({ crntStsDesc }: AccountRecord): boolean => crntStsDesc === 'ACCOUNT OPEN REGULAR'

/** "1001-SAVINGS REGULAR" without its code. */
export const productTitle = ({ prdNm }: AccountRecord): string => prdNm.slice(prdNm.indexOf('-') + 1)

/** Whose account it is, where that is not the customer: a child's, say. */
export const otherHolder = (account: AccountRecord | undefined): string | undefined =>
  account?.custName === gCustomerContext.name ? undefined : account?.custName || undefined

/** The name on the account of that number. */
export const holderName = (number: string): string => otherHolder(ownAccount(number)) ?? gCustomerContext.name

/** Tells an account from the customer's others, beside its number: whose it is, if not theirs, or its kind. */
export const accountTitle = (account: AccountRecord): string => otherHolder(account) ?? productTitle(account)

/** The same with what it has to spend, for lists from which money is to leave or arrive. */
export const accountNote = (account: AccountRecord): string => `${accountTitle(account)} · ${availableRupees(account)}`
