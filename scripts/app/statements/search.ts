import type { Span } from '../shared/statements/span'
import type { DownloadKey, SearchKey } from './contract'

export type { Span } from '../shared/statements/span'

/** What narrows a statement, as its fields show it. */
export interface Filter {
  /** "1" credits and debits, "C" credits, "D" debits; empty while none is picked. */
  readonly type: string
  readonly typeName: string
  readonly min: string
  readonly max: string
  readonly remarks: string
}
export interface Search extends Span {
  readonly filter?: Filter
}
/** Stands for an amount that was left open. */
export const noBound = '-1'

type Keys = Partial<Record<SearchKey | DownloadKey, string>>
export function mirror(keys: Keys): void {
  for (const [key, value] of Object.entries(keys)) morvane.app.storeContent(key as keyof Keys, value)
}

export const filterKeys = ({ type, typeName, min, max, remarks }: Filter): Keys => ({
  SEARCH: type,
  SEARCHDESC: typeName,
  MINAMT: min,
  MAXAMT: max,
  REMARKS: remarks,
})
const spanKeys = ({ account, from, to }: Span): Keys => ({ SA_ACCOUNTNO: account, SA_FROMDATE: from, SA_TODATE: to })

export const keepSearch = ({ filter, ...span }: Search): void =>
  mirror({ ...spanKeys(span), fromViewAcc: 'Y', ADVSEARCH: filter ? 'Y' : 'N', ...(filter && filterKeys(filter)) })

/** Other screens write some of these keys, too. */
export const forgetWayBack = (): void =>
  mirror({ ...spanKeys({ account: '', from: '', to: '' }), fromViewAcc: '', MINAMT: '', MAXAMT: '' })

/** The search that was kept, once. */
export function takeSearch(): Search | undefined {
  const kept = (key: SearchKey): string => morvane.app.retrieveContent(key) ?? ''
  if (kept('fromViewAcc') !== 'Y') return undefined
  morvane.app.storeContent('fromViewAcc', null)
  const span = { account: kept('SA_ACCOUNTNO'), from: kept('SA_FROMDATE'), to: kept('SA_TODATE') }
  const [min, max] = [kept('MINAMT'), kept('MAXAMT')]
  const filter = { type: kept('SEARCH'), typeName: kept('SEARCHDESC'), min, max, remarks: kept('REMARKS') }
  return kept('ADVSEARCH') === 'Y' ? { ...span, filter } : span
}
