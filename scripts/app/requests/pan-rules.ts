/*
 * Supplies the rules for recording a PAN, from the gate to the filed case. The entry is checked as
 * typed, then `freeze` makes the order, and the facts, the sign-off and the case all read the PAN
 * from there.
 */
import { readText } from '#core'
import { caseBySubject, caseCall, judgeCase } from '../shared/cases/case'
import { isPersonsPan } from '../shared/details/pan'
import type { Problem } from '../shared/orders/kit'
import { countOpen } from '../shared/cases/earlier-requests'
import {
  eligibility,
  type OfAccount,
  offeredBy,
  type RequestRules,
  signedByLogin,
  untilItGoesOut,
} from '../shared/requests/kit'

export interface PanEntry {
  readonly pan: string
}
export type PanOrder = PanEntry & OfAccount

const kind = ['2', '304', '896'] as const
const subject = 'Update Your PAN'
const fields = ['panno']

/**
 * Gives one problem at most: an empty PAN is reported as absent and does not reach the test of its
 * form. An empty list means that the entry may pass.
 */
function validatePan({ pan }: PanEntry): Problem[] {
  if (!pan) return [{ code: 'QPLD-ERROR-001', text: 'ERR_MAND_PAN', fields }]
  return isPersonsPan(pan) ? [] : [{ code: 'BA_COM_ERROR', text: 'ERR_EnterValidPan', fields }]
}

/** Having a first PAN recorded. The request is the customer's: their accounts are only its gate. */
export const panRules: RequestRules<PanEntry, PanOrder> = {
  module: 'UpdatePAN',
  // Any PAN on record closes the request, even one equal to what the customer would enter.
  gate: () => (readText(gCustomerContext.panNumber) ? 'POPMSG_ID_467' : undefined),
  accounts: { ...offeredBy(eligibility.ownersAndMandates) },
  pending: { tally: countOpen(kind, 'customer'), at: untilItGoesOut },
  check: validatePan,
  terms: 'UpdatePanTC',
  // Put into capitals here and nowhere later, so that the signed and the filed PAN are spelt
  // alike: abcpd1234e becomes ABCPD1234E.
  freeze: ({ account, pan }) => ({ account, pan: pan.toUpperCase() }),
  facts: ({ pan }) => ({ customer: gCustomerContext.customerno, pan }),
  // The one case that the bank takes without a header.
  signOff: ({ pan }) =>
    signedByLogin('CreateMbSr', () => caseBySubject({ sbjct: subject, UCIC: gCustomerContext.customerno, pan }, {})),
  file: ({ pan }) =>
    caseCall({
      kind,
      subject,
      fields: { UCIC: gCustomerContext.customerno, 'Additional Information': `PAN Number:${pan}` },
    }),
  judge: judgeCase(),
}
