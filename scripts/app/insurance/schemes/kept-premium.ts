/*
 * Saves a paid premium that still awaits its policy and rebuilds it later, as a pair that must
 * agree field for field. Saving flattens it to ids, amount, reference and time; rebuilding fills
 * the rest with blanks.
 */
import { type AccountRecord, keepPremium, keptPremium, type Scheme } from '#core'
import type { Paid } from './contract'

export const keepPaid = (scheme: Scheme, { application, reference, time }: Paid): void =>
  keepPremium(scheme, application.customer, {
    application: application.id,
    account: application.account.acctId,
    premium: application.premium.premium,
    reference,
    time,
  })

/** What the phone has kept names the account and the premium, and nobody else. */
export function keptPaid(scheme: Scheme, customer: string): Paid | undefined {
  const kept = keptPremium(scheme, customer)
  if (!kept) return undefined
  const { application: id, account: acctId, premium, reference, time } = kept
  // Callers may rely only on the id, customer, account number, premium, reference and time; the
  // cast hides an account without a balance.
  return {
    application: {
      id,
      customer,
      account: { acctId } as AccountRecord,
      premium: { premium, premiumTransfer: '', commissionTransfer: '', featureLink: '' },
      nominee: { name: '', relation: '', born: '', address: '' },
      collectionAccount: '',
    },
    reference,
    time,
  }
}
