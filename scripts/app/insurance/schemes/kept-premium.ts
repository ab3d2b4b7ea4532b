import { type AccountRecord, bankTime, keepOnPhone, keptOnPhone, type Scheme } from '#core'
import type { Paid } from './contract'

/** What the phone keeps of a premium until its policy is active: what the activation needs, and its receipt shows. */
interface Kept extends Readonly<
  Record<'application' | 'account' | 'premium' | 'reference' | 'time' | 'policyYear', string>
> {}

/** Each customer of a phone has a place of their own. */
const keyOf = (scheme: Scheme, customer: string): string => `PREMIUM_PAID_${scheme}_${customer}`

/** Every policy ends with May, and the next one has a premium of its own. */
function policyYear(): string {
  const now = bankTime()
  return String(now.getFullYear() - (now.getMonth() < 5 ? 1 : 0))
}

export function keepPremium(scheme: Scheme, { application, reference, time }: Paid): void {
  const kept: Kept = {
    application: application.id,
    account: application.account.acctId,
    premium: application.premium.premium,
    reference,
    time,
    policyYear: policyYear(),
  }
  keepOnPhone(keyOf(scheme, application.customer), kept)
}

export const forgetPremium = (scheme: Scheme, customer: string): void => keepOnPhone(keyOf(scheme, customer))

/** The premium that this customer has paid on this phone for the policy of this year, in whatever session. */
export function keptPremium(scheme: Scheme, customer: string): Paid | undefined {
  const kept = keptOnPhone<Kept>(keyOf(scheme, customer))
  if (!kept || kept.policyYear !== policyYear()) return undefined
  const { application: id, account: acctId, premium, reference, time } = kept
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
