import { completedYears } from '../formats/days'
import { withHeader } from '../headers/kit'
import { literal } from '../messages/kit'
import type { AccountRecord, CustomerSummary } from './contract'

export { storedDeposits, storedRows } from './account-lists'
export { productCode } from './accounts'
export { hasAccounts } from './context'
export { newDepositRefusal } from './new-deposit'
export type { AccountRecord, AccountRow, CustomerContext, DepositRow } from './contract'

/** Where the customer gets mail; the bank writes "null" for who has no address. */
export const mailAddress = (): string => (gCustomerContext.mail === 'null' ? '' : gCustomerContext.mail || '')

/** "Hello Asha!"; nothing for a customer without a nickname. */
export const greeting = (): string => (gnickname ? `${literal('LIT_hello')}${gnickname}${literal('LIT_!')}` : '')

/** Savings accounts, then current accounts: those that a customer pays from. */
export const payingAccounts = (): AccountRecord[] => [...gCustomerContext.SavingsAccount, ...gCustomerContext.CurrentAccount]

/** A minor whose product opens the features made for minors. */
export const holdsMinorProduct = (): boolean => gCustomerContext.isminor_tumblyprodut
export const isMinorWithoutProduct = (): boolean => completedYears(gCustomerContext.dob) < Number(AGE_MINOR) && !holdsMinorProduct()

/** The request for the customer summary; the picture comes along. */
export const summaryRequest = (): object => ({
  getCustomer360SummaryReq: withHeader({ msgBdy: { cstId: morvane.app.getCustomerUniqueID(), imgTp: '2' } }),
})

declare global {
  interface BankInterfaces {
    Customer360SummaryView_Req: { request: object; reply: { getCustomer360SummaryRep?: { msgBdy?: CustomerSummary } } }
  }
}
