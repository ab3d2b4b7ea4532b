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
 * Whether the account seems to lack the amount. Money may have come in since: the balances count as stale then, and are
 * fetched anew before anything is refused.
 */
export function doubtsBalance(account: string, amount: Paise): boolean {
  const isShort = amount > spendable(account)
  if (isShort) morvane.app.setRefreshContext()
  return isShort
}

/** The same, and fetches them; `paint` shows those that are new. */
export async function settleBalance(account: string, amount: Paise, paint = (): void => {}): Promise<void> {
  if (doubtsBalance(account, amount)) await renewBalances({ paint })
}

/** Why the customer may not pay from this account: it is not theirs, or they only hold a mandate over it. */
export function mandateRefusal(account: string): Notice | undefined {
  let refusal: Notice | undefined
  morvane.app.getNreNroStatusFromAccountSelectionsinTransferScreen(account, (allowed, detail = '') => {
    if (!allowed) refusal = { code: 'BA-COM-ERROR', detail }
  })
  return refusal
}
