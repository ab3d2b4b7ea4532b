import { type AccountRecord, isWeb, type Scheme } from '#core'
import { guard } from '#morvane'
import type { Paid } from './contract'

/** What the phone keeps of a premium until its policy is active: what the activation needs, and its receipt shows. */
interface Kept extends Readonly<
  Record<'customer' | 'application' | 'account' | 'premium' | 'reference' | 'time', string>
> {}

const keyOf = (scheme: Scheme): string => `PREMIUM_PAID_${scheme}`

/** A browser may be somebody else's: it keeps nothing. */
export function keepPremium(scheme: Scheme, paid: Paid | undefined): void {
  if (isWeb()) return
  const kept: Kept | undefined = paid && {
    customer: gCustomerContext.customerno,
    application: paid.application.id,
    account: paid.application.account.acctId,
    premium: paid.application.premium.premium,
    reference: paid.reference,
    time: paid.time,
  }
  morvane.plugin.store(keyOf(scheme), kept ? JSON.stringify(kept) : '')
}

/** The premium that this customer has paid on this phone, in whatever session. */
export function keptPremium(scheme: Scheme): Paid | undefined {
  const text = isWeb() ? undefined : morvane.plugin.retrieve(keyOf(scheme))
  const kept = text ? guard('Premium on the device', () => JSON.parse(text) as Kept) : undefined
  if (!kept || kept.customer !== gCustomerContext.customerno) return undefined
  const { application: id, account: acctId, premium, reference, time } = kept
  return {
    application: {
      id,
      account: { acctId } as AccountRecord,
      premium: { premium, premiumTransfer: '', commissionTransfer: '', featureLink: '' },
      nominee: { name: '', relation: '', born: '', address: '' },
      collectionAccount: '',
    },
    reference,
    time,
  }
}
