export { areAccountsKnown, areBalancesTrue, outdateBalances, renewBalances, settleAccounts } from './truth'
export type { DebitAccount } from './contract'
