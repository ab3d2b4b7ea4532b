import type { Context } from '../bank'
import { Refusal } from '../wire'
import type { Account } from './customer'

/** The customer's own account; nobody sees another one's. */
export function ownAccount(id: string | undefined, { customer }: Context): Account {
  const account = customer.accounts.find((one) => one.id === id)
  if (!account) throw new Refusal('BANK-ACCOUNT', 'This is not an account of yours')
  return account
}

/** Only a regular account may be debited. */
export const isRestricted = ({ status }: Account): boolean => status !== '8'
export function unrestricted(account: Account): Account {
  if (isRestricted(account))
    throw new Refusal('AccRestrictionFailure', 'The account is restricted. Please ask your branch.')
  return account
}
