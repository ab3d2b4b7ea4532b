export { areBalancesStale, doubtBalances, renewBalances, renewQuietly } from './stale'
export type { DebitAccount } from './contract'

/** After a payment: the account's new balance reaches every list. */
export function refreshBalance(accountId: string): void {
  gLastAcctId = accountId
  morvane.app.getCASABalanceRefreshBase()
}
