import type { Account, Customer, Deposit } from './customer'

/** A deposit is an account number and a deposit number. */
export type HeldDeposit = Account & { readonly type: 'TD' | 'RD'; readonly deposit: Deposit }

const depositsOf = ({ accounts }: Customer): HeldDeposit[] =>
  accounts.filter((account): account is HeldDeposit => account.deposit !== undefined)

export const heldDeposit = (customer: Customer, id: string, number: string): HeldDeposit | undefined =>
  depositsOf(customer).find((held) => held.id === id && held.deposit.number === number)
