import { setText } from '#core'
import type { Payee } from '../shared/payees/kit'

/** Names the payee of whom nobody knows yet what the bank has done. */
export function writeUnknown({ name, account }: Payee): void {
  setText('unknown_name', name)
  setText('unknown_account', account)
}
