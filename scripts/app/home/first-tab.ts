import type { TabName } from './places'

interface Holdings {
  readonly savings: boolean
  readonly current: boolean
  readonly deposits: boolean
  /** The customer's default account is a current one. */
  readonly prefersCurrent: boolean
}

/** A screen may have said where it leads back to; else the home opens where the customer's money is. */
export function firstTab(
  { savings, current, deposits, prefersCurrent }: Holdings,
  wished: { readonly deposits: boolean; readonly loans: boolean },
): TabName {
  if (wished.deposits) return 'deposits'
  if (wished.loans) return 'loans'
  if (current && (prefersCurrent || !savings)) return 'current'
  if (savings) return 'savings'
  return deposits ? 'deposits' : 'loans'
}
