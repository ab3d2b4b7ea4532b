import { type Paise, settleAccounts } from '#core'
import { spendable } from '../accounts/own'
import type { Notice } from './contract'

/** Before an order is refused because its account holds too little: money may have come in since. */
export const settleBalance = (account: string, amount: Paise, paint?: () => void): Promise<void> =>
  settleAccounts(amount > spendable(account), paint && { paint })

/** Why the customer may not pay from this account: it is not theirs, or they only hold a mandate over it. */
export function mandateRefusal(account: string): Notice | undefined {
  let refusal: Notice | undefined
  morvane.app.getNreNroStatusFromAccountSelectionsinTransferScreen(account, (allowed, detail = '') => {
    if (!allowed) refusal = { code: 'BA-COM-ERROR', detail }
  })
  return refusal
}
