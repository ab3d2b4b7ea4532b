/*
 * Gathers what other code needs of the customer context, mostly by passing on exports from its
 * neighbours, and builds the request for the summary from the customer's id at the moment of the
 * call.
 */
import { withHeader } from '../../bank/headers/kit'
import type { SummaryReply } from './contract'

export { storedDeposits, storedRows } from './account-lists'
export { fullProductName, listedAccounts, productCode, soleFirst } from './accounts'
export { hasAccounts } from './context'
export { settleType } from './customer-type'
export { onceBalanceIsIn } from './new-balance'
export {
  accountTitle,
  greeting,
  holdsMinorProduct,
  isMinorWithoutProduct,
  mailAddress,
  otherHolder,
  payingAccounts,
} from './signed-in'
export { summaryIn } from './summary'
export type { AccountRecord, AccountRow, CustomerContext, DepositRow } from './contract'

/** The request for the customer summary; the picture comes along. */
export const summaryRequest = (): object => ({
  getCustomer360SummaryReq: withHeader({ msgBdy: { cstId: morvane.app.getCustomerUniqueID(), imgTp: '2' } }),
})

declare global {
  interface BankInterfaces {
    /**
     * Ties the interface name to the types of its request and its answer.
     */
    Customer360SummaryView_Req: { request: object; reply: SummaryReply }
  }
}
