/*
 * Tells whether the customer belongs to the loyalty programme, and gives members an address and a
 * token to enter it with.
 */
import { randomBytes } from 'node:crypto'
import type { Interface } from '../bank'
import { ok, refused } from '../wire'

interface Validation {
  readonly ValidateLRCustomerReq: { readonly msgBdy: { readonly customerId: string } }
}

/** The loyalty programme is for holders of a savings or current account. */
export const offers: Record<string, Interface> = {
  ValidateLRCustomer: ({ ValidateLRCustomerReq: { msgBdy } }: Validation, { customer }) => {
    // The id in the request must be the customer's own number; holding a fitting account is not
    // enough.
    const isMember =
      msgBdy.customerId === customer.number && customer.accounts.some(({ type }) => type === 'SA' || type === 'CA')
    // Eighteen random bytes make a token of 36 hex digits, new for each request.
    const Data = { sso_url: '/sandbox/partner/loyalty', sso_token: randomBytes(18).toString('hex') }
    return {
      ValidateLRCustomerRep: isMember
        ? { msgHdr: ok, msgBdy: { Data } }
        : { msgHdr: refused('LR-01', 'You are not a member of the loyalty programme') },
    }
  },
}
