/*
 * Confirms that a PAN, an account and its IFSC belong together for the signed-in customer, then
 * returns them with a digest. Any mismatch ends in a Refusal.
 */
import { createHash } from 'node:crypto'
import type { Interface } from '../bank'
import { Refusal } from '../wire'

interface Verification {
  readonly eVerificationReq: { readonly pan: string; readonly ifsc?: string; readonly accNum: string }
}

/** The bank vouches to the tax portal for a PAN and an account. A digest stands in for its signature. */
export const eTax: Record<string, Interface> = {
  eVerificationValidation: ({ eVerificationReq: { pan, ifsc, accNum } }: Verification, { customer }) => {
    const account = customer.accounts.find(({ id }) => id === accNum)
    // The test for an empty PAN matters when the customer has none, as two missing values would be
    // equal.
    if (!pan || pan !== customer.pan) throw new Refusal('BANK-EVC', 'The PAN does not belong to this customer')
    if (!account) throw new Refusal('BANK-EVC', 'The account does not belong to this customer')
    if (ifsc !== account.branch.ifsc) throw new Refusal('BANK-EVC', 'The IFSC of the account could not be confirmed')
    const DATA = Buffer.from([pan, ifsc, accNum, Date.now()].join('^')).toString('base64')
    // Taken over the base64 text, not the fields inside it.
    const DSC = createHash('sha256').update(DATA).digest('base64')
    return { eVerificationRes: { DATA, URL: '/sandbox/partner/e-filing', DSC } }
  },
}
