import { completedYears } from '../../bank/days/days'
import { literal } from '../../page/messages/kit'
import { readText } from '../../bank/replies'
import { fullProductName } from './accounts'
import type { AccountRecord } from './contract'

/** Where the customer gets mail; the bank writes "null" for who has no address. */
export const mailAddress = (): string => readText(gCustomerContext.mail)

/** "Hello Asha!"; nothing for a customer without a nickname. */
export const greeting = (): string => (gnickname ? `${literal('LIT_hello')}${gnickname}${literal('LIT_!')}` : '')

/** Savings accounts, then current accounts: those that a customer pays from. */
export const payingAccounts = (): AccountRecord[] => [
  ...gCustomerContext.SavingsAccount,
  ...gCustomerContext.CurrentAccount,
]

/** Whose account it is, where that is not the customer: a child's, say. */
export const otherHolder = (account: AccountRecord | undefined): string | undefined =>
  account?.custName === gCustomerContext.name ? undefined : account?.custName || undefined

/** Tells an account from the customer's others, beside its number: whose it is, if not theirs, or its kind. */
export const accountTitle = (account: AccountRecord): string => otherHolder(account) ?? fullProductName(account)

/** A minor whose product opens the features made for minors. */
export const holdsMinorProduct = (): boolean => gCustomerContext.isminor_tumblyprodut
export const isMinorWithoutProduct = (): boolean =>
  completedYears(gCustomerContext.dob) < Number(AGE_MINOR) && !holdsMinorProduct()
