import type { ServerError } from '#morvane'
import { readList, readText } from '../bank/replies'
import { outdateBalances } from '../customer/balances/kit'
import { say } from '../page/messages/kit'
import type { Refusals, Saying } from './contract'

export interface Failure {
  readonly code: string
  readonly reason: string
  /** How it is told, if its code is known to mean that nothing was done. */
  readonly listed: Saying | undefined
}

/** The device has sent nothing. */
const alwaysListed: Refusals = { 'MRV-CNT-230': { code: 'BA_COM_ERROR', entry: 'empty' } }

/**
 * A failure does not say that nothing was done: a middleware that waited too long for the bank answers one, too. Only a
 * listed code says so, never `other` or the lack of a code.
 */
export function readFailure(errors: readonly ServerError[], refusals: Refusals = {}): Failure {
  const [error] = readList(errors)
  const code = readText(error?.errorCode)
  const known = { ...alwaysListed, ...refusals }
  const isListed = code !== '' && code !== 'other' && Object.hasOwn(known, code)
  return { code, reason: readText(error?.errorMessage), listed: isListed ? known[code] : undefined }
}

/**
 * Another device has paid since the order was checked. The customer reads it in their own language, and there is
 * nothing to report: they change the amount or the account.
 */
export const isMoneyGone = (reason = ''): boolean => reason === 'Insufficient funds in the debit account.'
export const moneyGone = { code: 'BA-COM-ERROR', text: 'POPMSG_ID_403' } as const

/** The bank has named a failure. A reply without one is as good as lost. */
export const namesFailure = (errors: readonly ServerError[]): boolean => readList(errors).length > 0

/**
 * Nobody knows whether the bank has carried the operation out, nor what the balances are. An order stands in a list;
 * the lock of a card, or another change, shows only where it was made.
 */
export function tellUnknown(reason = '', operation: 'SIGNOFF' | 'CARD-LOCK' | 'CHANGE' = 'SIGNOFF'): Promise<unknown> {
  outdateBalances('doubt')
  return reason ? say(`${operation}-UNKNOWN-BECAUSE`, reason) : say(`${operation}-UNKNOWN`)
}

/**
 * The same where the page has a step that says so. A message tells what this cannot: the bank's own words, and whoever
 * has gone to another page.
 */
export async function tellBesideStep(page: Element | null, reason = ''): Promise<void> {
  outdateBalances('doubt')
  if (reason || !page?.isConnected) await tellUnknown(reason)
}
