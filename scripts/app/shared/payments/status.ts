import { literal } from '#core'

const known: Readonly<Record<string, string>> = {
  SUCCESS: 'LIT_SUCCESS',
  PENDING: 'LIT_PAYMENT_PENDING',
  FAILED: 'LIT_PAYMENT_FAILED',
  FAILURE: 'LIT_PAYMENT_FAILED',
}

/** What a partner says of a payment, in the customer's language. Any other status stands as it was written. */
export function shownStatus(status: string): string {
  const words = known[status.toUpperCase()]
  return words ? literal(words) : status
}
