import { setText } from '#core'
import type { Payee } from '../shared/payees/kit'

/** Names the payee of a question or an outcome. Two payees may have one name, so nickname and account stand with it. */
export function writeWho(stem: 'delete_ben' | 'activate_ben' | 'activated' | 'unknown', payee: Payee): void {
  for (const member of ['name', 'nick', 'account'] as const) setText(`${stem}_${member}`, payee[member])
}
