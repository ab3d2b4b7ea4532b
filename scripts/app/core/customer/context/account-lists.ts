import { publish } from '../../page/content-store/kit'
import { literal } from '../../page/messages/kit'
import { accountRows, depositRows, withBalances } from './display-rows'
import type { AccountRecord, AccountRow, DepositRow, FamilyTotal } from './contract'

/** The account lists that screens read from the content store. All of them come from the customer context. */
export type Family = AccountRow['category']
interface FamilyPlace {
  readonly accounts: AccountRecord[]
  readonly total: Partial<FamilyTotal>
}
export const places = (): Record<Family, FamilyPlace> => ({
  SavingsAccount: { accounts: gCustomerContext.SavingsAccount, total: gCustomerContext.summary.CASA },
  CurrentAccount: { accounts: gCustomerContext.CurrentAccount, total: gCustomerContext.summary.Current },
})

/** The stored rows of a family; undefined when nothing was stored yet. */
export function storedRows(family: Family): AccountRow[] | undefined {
  const text = morvane.app.retrieveContent(family)
  return text ? (JSON.parse(text) as AccountRow[]) : undefined
}
export const storedDeposits = (): DepositRow[] =>
  JSON.parse(morvane.app.retrieveContent('DepositsAccount') || '[]') as DepositRow[]
export const storeRows = (family: Family, rows: readonly AccountRow[]): void =>
  morvane.app.storeContent(family, JSON.stringify(rows))

/** No summary tells the funds on hold: until they are asked for anew, those that were known stand. */
const withHolds = (rows: readonly AccountRow[], before: readonly AccountRow[] = []): AccountRow[] =>
  rows.map((row) => {
    const known = row.accNum ? before.find(({ accNum }) => accNum === row.accNum)?.holdFunds : undefined
    return known === undefined ? row : { ...row, holdFunds: known }
  })

export function storeAccountLists(): void {
  const { Deposits, summary, name } = gCustomerContext
  for (const [family, { accounts, total }] of Object.entries(places()) as [Family, FamilyPlace][])
    storeRows(family, withHolds(accountRows(family, accounts, total, name), storedRows(family)))
  const kinds = { TD: literal('LIT_TD'), RD: literal('LIT_RD') }
  morvane.app.storeContent('DepositsAccount', JSON.stringify(depositRows(Deposits, summary.Deposits, name, kinds)))
}

/** The account records as they are, for who chooses an account to pay from. */
export function storeRecords(): void {
  publish({
    GCUST_SAACC: JSON.stringify(gCustomerContext.SavingsAccount),
    GCUST_CAACC: JSON.stringify(gCustomerContext.CurrentAccount),
  })
}

/** Stores rows of a family with the balances of the context, whatever balances they came with. */
export function storeWithBalances(family: Family, rows: readonly AccountRow[]): void {
  const { accounts, total } = places()[family]
  storeRows(family, withBalances(rows, accounts, total))
}
