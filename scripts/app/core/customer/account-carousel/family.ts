import { storedRows, type Family } from '../context/account-lists'
import type { AccountRow } from '../context/contract'

/** The cards of a family: the totals first, unless one account stands alone. */
export interface FamilyCards {
  readonly rows: readonly AccountRow[]
  readonly isAlone: boolean
}

export const cardsOf = (rows: readonly AccountRow[]): FamilyCards => {
  const isAlone = rows.length <= 2
  return { rows: isAlone ? rows.slice(1) : rows, isAlone }
}

/** The account of a card; nothing for the totals. */
export const accountIn = ({ rows }: FamilyCards, row: number): AccountRow | undefined =>
  rows[row]?.accNum ? rows[row] : undefined

/** The default account first, below the totals; nothing when it is not among them. */
export function defaultFirst(rows: readonly AccountRow[], accountId: string): AccountRow[] | undefined {
  const [totals, ...accounts] = rows
  const found = accountId ? accounts.find(({ accNum }) => accNum === accountId) : undefined
  return totals && found && [totals, found, ...accounts.filter((account) => account !== found)]
}

/** Keeps both account lists in the customer's order, for whoever shows cards. */
export function sortByDefaultAccount(): void {
  const { retrieveContent, storeContent } = morvane.app
  const accountId = retrieveContent('DEFAULTACCNUM') ?? ''
  const sort = (family: Family, sorted: 'SavingsAccountSort' | 'CurrentAccountSort', type: 'SA' | 'CA'): void => {
    const rows = storedRows(family) ?? []
    const first = defaultFirst(rows, accountId)
    if (first) storeContent('DEFAULTACCTYPE', type)
    storeContent(sorted, JSON.stringify(first ?? rows))
  }
  sort('SavingsAccount', 'SavingsAccountSort', 'SA')
  sort('CurrentAccount', 'CurrentAccountSort', 'CA')
}

declare global {
  interface ContentKeys {
    /** JSON: the account lists with the default account right after the totals. */
    SavingsAccountSort: string
    CurrentAccountSort: string
    /** Where the default account was found. */
    DEFAULTACCTYPE: 'SA' | 'CA'
    /** JSON of the account row that the statement opens with. */
    AccountStmntscreen: string
  }
}
