import type { Context } from '../bank'
import { ownAccount, unrestricted } from './asking'
import { move, paise } from './money'
import { Refusal } from '../wire'

interface PartnerPayment {
  readonly account: string
  /** Rupees, as the app sent them. */
  readonly amount: unknown
  /** What the statement shows. */
  readonly description: string
}

/**
 * Money for a partner of the bank (a biller, an operator, the tax office) leaves the account. Each partner words a
 * refusal in a reply of its own, so that comes back as its reason.
 */
export function payPartner(
  { account, amount, description }: PartnerPayment,
  context: Context,
): { readonly reference: string } | { readonly reason: string } {
  const from = ownAccount(account, context)
  try {
    return { reference: move(unrestricted(from), undefined, paise(amount), description) }
  } catch (failure) {
    if (failure instanceof Refusal) return { reason: failure.message }
    throw failure
  }
}
