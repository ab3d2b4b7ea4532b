import type { Context } from '../bank'
import { Refusal } from '../wire'
import type { Account, Customer } from './customer'

/**
 * Whose session it is; a known device alone is nobody. The bank has turned everybody else away before, but where an
 * interface may be asked before the sign-in (`admission.ts`).
 */
export function signedInCustomer({ signedIn, customer }: Context): Customer {
  if (!signedIn) throw new Refusal('MRV-SMS-EX-003', 'Your session has expired')
  return customer
}

/** The customer's own account; nobody sees another one's. */
export function ownAccount(id: string | undefined, context: Context): Account {
  const account = signedInCustomer(context).accounts.find((one) => one.id === id)
  if (!account) throw new Refusal('BANK-ACCOUNT', 'This is not an account of yours')
  return account
}

/** The account, unless a restriction lies on it. */
export function unrestricted(account: Account): Account {
  if (account.status !== '8')
    throw new Refusal('AccRestrictionFailure', 'The account is restricted. Please ask your branch.')
  return account
}
