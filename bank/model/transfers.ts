import type { Account, Customer } from './customer'
import { move } from './money'
import { bankHas, customersHave } from './records'
import { Refusal } from '../wire'

export type Road = 'OWN' | 'INTRA' | 'NEFT' | 'RTGS' | 'IMPS'

/** An order that the bank has taken. A scheduled one has moved nothing yet: the clearing sends it late, or fails. */
export interface Transfer {
  readonly road: Road
  readonly from: string
  /** An account, or the mobile number of an IMPS. */
  readonly to: string
  readonly name: string
  readonly amount: number
  readonly remarks: string
  readonly date: Date
  readonly reference: string
  status: 'done' | 'scheduled' | 'sent late' | 'failed'
}
declare global {
  interface CustomerRecords {
    /** The latest first. */
    readonly transfers: Transfer[]
  }
  interface BankRecords {
    /** Outside the working hours NEFT and RTGS are scheduled. */
    clearingOpen: boolean
  }
}
customersHave('transfers', () => [])
bankHas('clearingOpen', () => true)

export const pays = ({ type }: Account): boolean => type === 'SA' || type === 'CA'
export function payingAccount({ accounts }: Customer, id: string): Account {
  const account = accounts.find((one) => one.id === id && pays(one))
  if (!account) throw new Refusal('INVALIDCUSTOMER', 'This is not a savings or current account of yours')
  return account
}
export const isExternal = ({ product }: Account): boolean => product.name.startsWith('NRE')

export type Wish = Pick<Transfer, 'road' | 'to' | 'name' | 'amount' | 'remarks'> & {
  readonly from: Account
  /** Where the money arrives, if a customer of this bank gets it. */
  readonly credit?: Account | undefined
}

const descriptionOf = ({ road, name, remarks }: Pick<Transfer, 'road' | 'name' | 'remarks'>): string =>
  road === 'OWN' || road === 'INTRA' ? `TRANSFER/${remarks}` : `${road}/${name}/${remarks}`

/** Moves the money and notes the transfer; answers its reference. */
export const book = (wish: Wish, customer: Customer): string =>
  note(wish, customer, move(wish.from, wish.credit, wish.amount, descriptionOf(wish)), 'done')
export const schedule = (wish: Wish, customer: Customer): string =>
  note(wish, customer, `SCH${Date.now()}`, 'scheduled')

/** The clearing is open: what has waited goes out in its turn, as far as the money lasts. */
export function sendScheduled(customer: Customer): void {
  for (const transfer of customer.transfers.filter(({ status }) => status === 'scheduled').toReversed()) {
    const from = payingAccount(customer, transfer.from)
    const isCovered = transfer.amount <= from.balance - from.hold
    if (isCovered) move(from, undefined, transfer.amount, descriptionOf(transfer), transfer.reference)
    transfer.status = isCovered ? 'sent late' : 'failed'
  }
}

function note(
  { from, credit: _credit, ...wish }: Wish,
  { transfers }: Customer,
  reference: string,
  status: Transfer['status'],
): string {
  transfers.unshift({ ...wish, from: from.id, date: new Date(), reference, status })
  return reference
}
