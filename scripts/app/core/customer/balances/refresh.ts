/*
 * Takes a single new balance into the customer context and the stored rows without asking for all
 * accounts again. The caller in register.ts rebuilds the context when the answer is false.
 */
import { places, storedRows, storeRecords, storeWithBalances, type Family } from '../context/account-lists'
import { totalOf } from '../context/accounts'
import { balanceIsIn } from '../context/new-balance'
import { plainPaise, readPaise } from '../../page/formats/money'

/** Puts an account's new balance into the customer context and all its lists; answers whether the account is there. */
export function takeBalance(accountId: string, balance: string | number): boolean {
  for (const [family, { accounts, total }] of Object.entries(places()) as [
    Family,
    ReturnType<typeof places>[Family],
  ][]) {
    const account = accounts.find(({ acctId }) => acctId === accountId)
    const rows = storedRows(family)
    // The account must be in the context and in the stored rows; otherwise nothing of this family
    // is changed.
    if (!account || !rows?.some(({ accNum }) => accNum === accountId)) continue
    // Worked out before `avlBal` is overwritten. If 100.00 becomes 80.00, a net balance of 150.00
    // becomes 130.00.
    const change = (readPaise(balance) ?? 0) - (readPaise(account.avlBal) ?? 0)
    const book = readPaise(account.netBalance)
    if (book !== undefined) account.netBalance = plainPaise(book + change)
    account.avlBal = balance
    // Summed after the new balance is in; the division brings paise back to rupees.
    total.balance = totalOf(accounts) / 100
    storeWithBalances(family, rows)
    storeRecords()
    balanceIsIn(accountId)
    return true
  }
  return false
}
