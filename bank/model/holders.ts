import type { Account, Customer } from './customer'
import { customersHave } from './records'

interface Holder {
  readonly customerId: string
  readonly customerName: string
  readonly relation: string
}
declare global {
  interface CustomerRecords {
    /** Who holds an account beside the customer, and who is its nominee; both by the account's number. */
    readonly otherHolders: Record<string, readonly Holder[]>
    readonly nomineeNames: Record<string, string>
  }
}

const partner: Holder = { customerId: '70020001', customerName: 'Joseph Thomas', relation: 'JOO' }
customersHave('otherHolders', ({ accounts }) =>
  Object.fromEntries(accounts.filter(({ relation }) => relation.startsWith('J')).map(({ id }) => [id, [partner]])),
)
customersHave('nomineeNames', ({ accounts, name }) =>
  Object.fromEntries(
    accounts.filter(({ type }) => type === 'SA').map(({ id }) => [id, `Anjali ${name.split(' ')[1]}`]),
  ),
)

/** The child for whom a guardian holds an account. */
export const ward: Holder = { customerId: '70020002', customerName: 'Aarav Kulkarni', relation: 'SOW' }

/** The customer first, unless the account is a child's. */
export const holdersOf = ({ id, relation }: Account, { number, name, otherHolders }: Customer): Holder[] => [
  ...(relation === 'GUR' ? [ward] : []),
  { customerId: number, customerName: name, relation },
  ...(otherHolders[id] ?? []),
]
