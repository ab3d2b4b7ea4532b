import { type DebitAccount, type Paise, renewBalances } from '#core'
import { spendable } from '../accounts/own'
import type { Notice } from './contract'

/** All accounts and balances are fetched again in the background; until they are in, the next order waits for them. */
export function refreshCustomer(): void {
  morvane.app.setRefreshContext()
  morvane.app.getCustomerContext()
}

/** The accounts that an order can be paid from, the default one first, with the balances that the last order left. */
export async function debitAccounts(toOtherBank = false, quick = false): Promise<DebitAccount[]> {
  await renewBalances()
  return morvane.app.sortAccountsByDefaultAcc(toOtherBank, quick)
}

/**
 * Where an account seems to hold too little, money may have come in since: the balances count as stale then, and are
 * fetched anew before anything is refused.
 */
function doubts(isShort: boolean): boolean {
  if (isShort) morvane.app.setRefreshContext()
  return isShort
}
export const doubtsBalance = (account: string, amount: Paise): boolean => doubts(amount > spendable(account))

/** The same, and fetches them; `paint` shows those that are new. */
export async function settleShortage(isShort: boolean, paint = (): void => {}): Promise<void> {
  if (doubts(isShort)) await renewBalances({ paint })
}
export const settleBalance = (account: string, amount: Paise, paint?: () => void): Promise<void> =>
  settleShortage(amount > spendable(account), paint)

/** Why the customer may not pay from this account: it is not theirs, or they only hold a mandate over it. */
export function mandateRefusal(account: string): Notice | undefined {
  let refusal: Notice | undefined
  morvane.app.getNreNroStatusFromAccountSelectionsinTransferScreen(account, (allowed, detail = '') => {
    if (!allowed) refusal = { code: 'BA-COM-ERROR', detail }
  })
  return refusal
}
