/*
 * Supplies the rules for asking that a blocked account be opened again. The customer chooses
 * nothing but the account, whose number goes from the order into both the signed and the filed
 * case.
 */
import { outdateBalances } from '#core'
import { caseBySubject, caseCall, judgeCase } from '../shared/cases/case'
import { countOpen } from '../shared/cases/earlier-requests'
import {
  eligibility,
  type OfAccount,
  offeredBy,
  type RequestRules,
  signedByLogin,
  untilItGoesOut,
  unfitAccount,
} from '../shared/requests/kit'

/**
 * Shared by the count of earlier requests and the new case, which must name the same category.
 */
const kind = ['1', '305', '901'] as const
const subject = 'Unblock Your Account'

/** Asking the bank to lift a block. The app changes no status itself. */
export const unblockRules: RequestRules<object, OfAccount> = {
  module: 'UnblockAccount',
  accounts: {
    ...offeredBy(eligibility.owners),
    field: 'UnblockAccno',
    missing: 'POPMSG_ID_259',
    // State 3 is the blocked one, so the account passes here just when it is blocked; a regular
    // one is refused.
    refusal: ({ crntSts }) => (crntSts === '3' ? undefined : unfitAccount('ERR_AccountNotBlockedState')),
  },
  pending: { tally: countOpen(kind, 'account', 'COUNT'), at: untilItGoesOut },
  terms: 'UnblockAccountTC',
  // Takes the number alone, so nothing else that the entry may hold gets into the order.
  freeze: ({ account }) => ({ account }),
  signOff: ({ account }) =>
    signedByLogin('CreateMbSr', () =>
      caseBySubject({ UCIC: gCustomerContext.customerno, acctId: account, sbjct: subject }),
    ),
  file: ({ account }) =>
    caseCall({
      kind,
      subject,
      fields: {
        UCIC: gCustomerContext.customerno,
        'Account Number': account,
        'Additional Information': 'Choice: Unblock Account',
      },
    }),
  judge: judgeCase(),
  refresh: () => outdateBalances('order'),
}
