import type { ServiceRequest } from '#core'
import { type Case, isOfKind } from '../cases/case'
import type { Look, PendingRules, Tally } from './contract'

const concerns = {
  account: (request, { account }) => request.associatedAccount === account,
  customer: (request, { customer }) => request.associatedCustomer === customer,
  kind: () => true,
} satisfies Record<string, (request: ServiceRequest, look: Look<unknown>) => boolean>

/** An open request of the same kind refuses a second: one for the same account, the same customer, or any. */
export const countOpen =
  (kind: Case['kind'], by: keyof typeof concerns, key: 'Count' | 'COUNT' = 'Count') =>
  (look: Look<unknown>): Tally => {
    const count = look.open.filter((request) => isOfKind(kind, request) && concerns[by](request, look)).length
    return { refusal: count ? 'POPMSG_ID_462' : undefined, kept: { [key]: count } }
  }

/** Another channel may have filed the same while the customer was signing off. */
export const untilItGoesOut: PendingRules<unknown>['at'] = { proceed: 'held', otp: 'fresh', filing: 'fresh' }
