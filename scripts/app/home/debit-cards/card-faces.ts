import type { CardDisplay, CardRow } from '#core'

/** What stands in the place of the debit cards. */
export type Face =
  | { readonly kind: 'cards'; readonly rows: readonly CardRow[] }
  | { readonly kind: 'none' | 'to fetch' }

export interface InView {
  /** Nothing while a family's totals are in view. */
  readonly account: string | undefined
  readonly family: readonly string[]
}

/**
 * The cards of the account in view, never those of another one. The totals show every card; on the phone, where each
 * family has its own place, only if one of them belongs to the family.
 */
export function faceFor(
  { status, cardDtlsLs }: CardDisplay,
  { account, family }: InView,
  isFetched: boolean,
  isPhone: boolean,
): Face {
  const isOf =
    (accounts: readonly string[]) =>
    ({ prmryAcctNb }: CardRow): boolean =>
      accounts.includes(String(prmryAcctNb))
  const all = status ? cardDtlsLs : []
  const rows = account ? all.filter(isOf([account])) : isPhone && !all.some(isOf(family)) ? [] : all
  return rows.length ? { kind: 'cards', rows } : { kind: isFetched ? 'none' : 'to fetch' }
}
