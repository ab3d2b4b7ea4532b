import { type Paise, readPaise } from '../../page/formats/money'
import { payingAccounts } from './signed-in'

interface Awaited {
  readonly account: string
  readonly place: HTMLElement
  readonly show: (balance: Paise) => void
}
let awaited: Awaited | undefined

/**
 * For a receipt. What is left after an order is reckoned from the balance before it, which knows nothing of what was
 * paid elsewhere meanwhile: once the bank has said what the account holds, that takes its `place`.
 */
export function onceBalanceIsIn(account: string, place: HTMLElement, show: (balance: Paise) => void): void {
  awaited = { account, place, show }
}

/** The bank has said what this account holds; without one, what all of them hold. */
export function balanceIsIn(account = awaited?.account): void {
  if (!awaited || awaited.account !== account) return
  const { place, show } = awaited
  awaited = undefined
  const balance = readPaise(payingAccounts().find(({ acctId }) => acctId === account)?.avlBal)
  if (place.isConnected && balance !== undefined) show(balance)
}
