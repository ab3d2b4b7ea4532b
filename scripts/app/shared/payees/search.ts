import { searchFor } from '../controls/search'
import type { Payee } from './payee'

/** Those whom the customer looks for, by anything that tells them from others. */
export function soughtPayees(payees: readonly Payee[], sought: string): Payee[] {
  const isSought = searchFor(sought)
  return payees.filter(({ name, nick, account, ifsc, bank, branch, mode, mobile, email }) =>
    isSought([name, nick, account, ifsc, bank, branch, mode, mobile, email]),
  )
}
