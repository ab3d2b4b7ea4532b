import { differenceInCalendarDays } from 'date-fns'
import type { Context } from '../bank'
import { Refusal } from '../wire'
import { unrestricted } from './asking'
import type { Account, Customer, Deposit } from './customer'
import { residenceOf } from './deposit-products'

/** A deposit is an account number and a deposit number. */
export type HeldDeposit = Account & { readonly type: 'TD' | 'RD'; readonly deposit: Deposit }

const depositsOf = ({ accounts }: Customer): HeldDeposit[] =>
  accounts.filter((account): account is HeldDeposit => account.deposit !== undefined)

export const heldDeposit = (customer: Customer, id: string, number: string): HeldDeposit | undefined =>
  depositsOf(customer).find((held) => held.id === id && held.deposit.number === number)

export const openDeposits = (customer: Customer, type: HeldDeposit['type']): HeldDeposit[] =>
  depositsOf(customer).filter((held) => held.type === type && held.status !== '1')

/** An open deposit of the customer who is signed in. */
export function ownDeposit(type: HeldDeposit['type'], id: string, number: string, { customer }: Context): HeldDeposit {
  const held = heldDeposit(customer, id, number)
  if (held?.type !== type) throw new Refusal('INVALIDCUSTOMER', 'There is no such deposit of yours')
  unrestricted(held)
  return held
}

/** Why this account cannot take the money of that deposit. */
export function payoutFault(held: HeldDeposit, account: Account): string | undefined {
  if (account.type !== 'SA' && account.type !== 'CA') return 'Only a savings or current account can be paid.'
  return residenceOf(held.product) === residenceOf(account.product)
    ? undefined
    : 'The account is of another kind than the deposit.'
}

/** The bank's options for the interest (type 1) and the principal (type 2): "1" pays out, "3" renews. */
export function payoutOptions({ type, deposit }: HeldDeposit): { type: string; option: string }[] {
  const renews = type === 'RD' ? 'nothing' : (deposit.atMaturity?.renews ?? 'all')
  return [
    { type: '1', option: renews === 'all' ? '3' : '1' },
    { type: '2', option: renews === 'nothing' ? '1' : '3' },
  ]
}

/** One per cent less than was agreed. Instalments have been with the bank for half the time, on average. */
export function earlyInterest(principal: number, { type, deposit, opened }: Account & { deposit: Deposit }): number {
  const years = differenceInCalendarDays(new Date(), opened) / 365 / (type === 'RD' ? 2 : 1)
  return Math.round((principal * (deposit.rate - 1) * years) / 100)
}
