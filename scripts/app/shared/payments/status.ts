import { literal } from '#core'
import { writeLines } from '../controls/facts'
import { byId } from '../controls/parts'

const failed = { words: 'LIT_PAYMENT_FAILED', look: 'refusal' }
const known = new Map([
  ['SUCCESS', { words: 'LIT_SUCCESS', look: 'good' }],
  ['PENDING', { words: 'LIT_PAYMENT_PENDING', look: 'warning' }],
  ['FAILED', failed],
  ['FAILURE', failed],
])

/** What a partner says of a payment, in the customer's language. Any other status stands as it was written. */
export function shownStatus(status: string): string {
  const found = known.get(status.toUpperCase())
  return found ? literal(found.words) : status
}

export const hasFailed = (status: string): boolean => known.get(status.toUpperCase()) === failed

/** The same as a line of the receipt, in the colour of its meaning. */
export function showStatus(id: string, status: string): void {
  writeLines({ [id]: shownStatus(status) })
  byId(id).className = `status ${known.get(status.toUpperCase())?.look ?? ''}`
}
