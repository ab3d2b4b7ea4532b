import { keepOnPhone, keptOnPhone } from '../../page/device'
import { bankTime } from '../../page/formats/bank-time'
import type { Scheme } from './contract'

/** What the phone keeps of a premium until its policy is active: what the activation needs, and its receipt shows. */
export interface KeptPremium extends Readonly<
  Record<'application' | 'account' | 'premium' | 'reference' | 'time', string>
> {}
interface Kept extends KeptPremium {
  readonly policyYear: string
}

/** Each customer of a phone has a place of their own. */
const keyOf = (scheme: Scheme, customer: string): string => `PREMIUM_PAID_${scheme}_${customer}`

/** Every policy ends with May, and the next one has a premium of its own. */
function policyYear(): string {
  const now = bankTime()
  return String(now.getFullYear() - (now.getMonth() < 5 ? 1 : 0))
}

/** Without a premium there is nothing to keep any more. */
export function keepPremium(scheme: Scheme, customer: string, premium?: KeptPremium): void {
  const kept: Kept | undefined = premium && { ...premium, policyYear: policyYear() }
  keepOnPhone(keyOf(scheme, customer), kept)
}

/** The premium that this customer has paid on this phone for the policy of this year, in whatever session. */
export function keptPremium(scheme: Scheme, customer: string): KeptPremium | undefined {
  const kept = keptOnPhone<Kept>(keyOf(scheme, customer))
  return kept?.policyYear === policyYear() ? kept : undefined
}

/** The premium is paid, and the bank has not activated its policy yet. */
export const awaitsActivation = (scheme: Scheme): boolean =>
  Boolean(
    morvane.app.retrieveContent('AWAITING_ACTIVATION')?.[scheme] ?? keptPremium(scheme, gCustomerContext.customerno),
  )
