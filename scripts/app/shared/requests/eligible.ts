import { ofAge } from '#core'
import type { AccountRecord } from '#core'

/** By the first letter of an account's mode of operation: the relations to it that may make the request. */
type Relations = Readonly<Record<string, readonly string[]>>

/** Who may make a request for which account. */
export interface Eligibility {
  /** A resident's savings accounts. */
  readonly savings: Relations
  /** Those count at any age. */
  readonly minors?: boolean
  /** A mandate over a joint account counts, from the first product for non-residents on. */
  readonly mandates?: boolean
  readonly current?: Relations
  /** A non-resident's savings accounts. */
  readonly nonResident?: Relations
}

export interface Holder {
  /** "I" and "S" are residents, "NRI" is not. */
  readonly type: string
  readonly age: number
  readonly savings: readonly AccountRecord[]
  readonly current: readonly AccountRecord[]
  readonly modes: Readonly<Record<string, string | null | undefined>>
  readonly isForNonResidents: (account: AccountRecord) => boolean
}

const alone = { s: ['SOW'] }
const jointly = (...more: string[]): Relations => ({ e: ['JOO', 'JOF', ...more], a: ['JOO', 'JOF', ...more] })
const owned = { ...alone, ...jointly() }

export const eligibility = {
  owners: { savings: owned, current: alone, nonResident: owned },
  ownersAndMandates: { savings: owned, mandates: true, current: alone, nonResident: { ...alone, ...jointly('SOW') } },
  residentSavers: { savings: owned },
  residents: { savings: owned, current: alone },
} as const satisfies Record<string, Eligibility>

/** Savings first, in the customer's order. An account without a mode of operation is not among them. */
export function eligibleAccounts(rule: Eligibility, holder: Holder): AccountRecord[] {
  const allows = (relations: Relations | undefined, { acctId, custRltnsp }: AccountRecord): boolean =>
    relations?.[(holder.modes[acctId] ?? '').trim().toLowerCase().charAt(0)]?.includes(custRltnsp) === true
  if (holder.type === 'NRI') return holder.savings.filter((account) => allows(rule.nonResident, account))
  if (holder.type !== 'I' && holder.type !== 'S') return []

  const mandatesFrom = rule.mandates ? holder.savings.findIndex(holder.isForNonResidents) : -1
  const savings = holder.savings.filter(
    (account, at) =>
      allows(rule.savings, account) || (mandatesFrom >= 0 && at >= mandatesFrom && allows(jointly('AUS'), account)),
  )
  const current = holder.current.filter((account) => allows(rule.current, account))
  return [...(rule.minors || holder.age >= ofAge ? savings : []), ...current]
}
