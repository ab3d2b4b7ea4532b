import { type AccountRecord, bankTime, isWeb, type Scheme } from '#core'
import { guard } from '#morvane'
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

/** Signing out empties the store, but not the settings. A browser may be somebody else's: it keeps nothing. */
export function keepPremium(scheme: Scheme, { application, reference, time }: Paid): void {
  const kept: Kept = {
    application: application.id,
    account: application.account.acctId,
    premium: application.premium.premium,
    reference,
    time,
    policyYear: policyYear(),
  }
  if (!isWeb()) morvane.plugin.setSetting(keyOf(scheme, application.customer), JSON.stringify(kept))
}

export function forgetPremium(scheme: Scheme, customer: string): void {
  if (!isWeb()) morvane.plugin.setSetting(keyOf(scheme, customer), '')
}

/** The premium that this customer has paid on this phone for the policy of this year, in whatever session. */
export function keptPremium(scheme: Scheme, customer: string): Paid | undefined {
  const text = isWeb() ? undefined : morvane.plugin.getPreference(keyOf(scheme, customer))
  const kept = text ? guard('Premium on the device', () => JSON.parse(text) as Kept) : undefined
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
