/*
 * Checks a new email address for being missing, malformed or unchanged, in that order, and returns
 * at most one problem.
 */
import { isPlainEmail } from '#core'
import type { Problem } from '../orders/kit'

export interface EmailEntry {
  readonly address: string
  readonly registered: string
}

export function emailProblems({ address, registered }: EmailEntry): Problem[] {
  const marked = { code: 'BA-COM-ERROR', fields: ['nemail'] }
  if (!address) return [{ ...marked, text: 'POPMSG_ID_347', missing: true }]
  if (!isPlainEmail(address)) return [{ ...marked, text: 'MSG_VALIDEMAIL' }]
  // Letter case is ignored, so changing only capitals is refused.
  return address.toLowerCase() === registered.trim().toLowerCase() ? [{ ...marked, text: 'ERR_EmailIDExist' }] : []
}
