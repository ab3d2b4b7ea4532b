/*
 * Asks the bank for the customer's registered payees of one kind, translating the kind into the
 * bank's own word, and declares the shape of the reply.
 */
import { askTable, type ReplyList } from '#core'
import type { Answer } from '#morvane'
import type { PayeeKind } from './payee'
import type { PayeeRow } from './shapes'

interface Registered {
  readonly BeneficiarydetailsResp?: ReplyList<PayeeRow>
}
declare global {
  interface BankInterfaces {
    choosebeneficiary: { request: object; reply: Registered }
  }
}
const types = { other: 'Other_Bank', same: 'Within_Bank' }

/** The payees that can be paid. This list alone tells their kinds of account. */
export function askRegistered(kind: PayeeKind, options: { readonly reply?: string } = {}): Promise<Answer<Registered>> {
  const choosebeneficiaryreq = { userid: gCustomerContext.customerno || undefined, benfType: types[kind] }
  // The caller's options come last, so a `reply` given there is added to these settings.
  const how = { callId: 'ACC1', async: true, ...options }
  return askTable('BeneficiarydetailsResp', 'choosebeneficiary', { choosebeneficiaryreq }, how)
}
