/*
 * Prepares the customer's accounts as payment sources for `sortAccountsByDefaultAcc`.
 * `defaultFirst` settles the order on the raw records, then `debitAccount` turns each into the
 * shape that the transfer screens list.
 */
import { productName } from '../context/accounts'
import type { AccountRecord } from '../context/contract'
import type { DebitAccount } from './contract'

/** Savings before current accounts, unless the default account is a current one; the default account always first. */
export function defaultFirst(
  savings: readonly AccountRecord[],
  current: readonly AccountRecord[],
  defaultAccount = '',
): AccountRecord[] {
  const isDefault = ({ acctId }: AccountRecord): boolean => acctId === defaultAccount
  // With savings S1 and S2, current C1 and C2 and default C2, the result is C2, C1, S1, S2. A
  // default that matches no account leaves savings first.
  const accounts = current.some(isDefault) ? [...current, ...savings] : [...savings, ...current]
  return [...accounts.filter(isDefault), ...accounts.filter((account) => !isDefault(account))]
}

/**
 * Any type other than SA becomes CAA. The relation has a different key for a quick transfer, and
 * only one of the two is present.
 */
export const debitAccount = (
  account: AccountRecord,
  custId: string,
  toOtherBank: boolean,
  quick: boolean,
): DebitAccount => ({
  schmType: account.acctTp === 'SA' ? 'SBA' : 'CAA',
  foracid: account.acctId,
  bankAddress: account.brnchNm ?? '',
  avlBal: account.avlBal,
  acctOpngDt: account.acctOpngDt ?? '',
  acctTp: account.acctTp,
  custId,
  solId: toOtherBank ? account.brnchId : '1',
  ...(toOtherBank && { prdNm: productName(account).slice(0, 3).toUpperCase() }),
  ...(quick ? { custRelation: account.custRltnsp } : { custRltnsp: account.custRltnsp }),
})
