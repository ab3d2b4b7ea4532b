/*
 * Describes the change of a signature, an overdraft against a deposit and the closure of such an
 * overdraft as data for the assisted request. Small builders supply what they share: the tally of
 * open cases, the filing, and the gate with the choice of a deposit. What is written after a
 * spread replaces what the builder gave, so the order within these objects matters.
 */
import { settleAccounts } from '#core'
import { countOpen } from '../../shared/cases/earlier-requests'
import { depositChoice } from '../../shared/deposits/held'
import { allAllowed, anyAllowed, unlessAllowed } from './accounts'
import type { AssistedRules } from '../contract'
import { places } from '../places'
import { gazette, proofOf } from '../papers/upload'
import { idProof } from './usual'

/** Requests that ask for nothing but an account and a proof, and have no sign-off. */
type Rules = AssistedRules<object>

const field = 'BCC_AccountNo'
const forAccount = (...kind: [string, string, string]): NonNullable<Rules['pending']> => ({
  tally: countOpen(kind, 'account'),
  at: { choice: 'held', beforeTerms: 'held' },
  leaves: true,
})
const filedAs = (subject: string): Rules['filing'] => ({
  subject,
  comment: `Addition of document for ${subject}`,
  fields: ['UCIC', 'sbjct', 'addInfo', 'addDocRq', 'accountId'],
  // Account 303 with a Gazette Certificate gives "AC.NO - 303, ID Proof -  Gazette Certificate". A
  // test compares this text to the letter, both spaces after the second dash included.
  summary: (order) => `AC.NO - ${order.account}, ID Proof -  ${proofOf(order)}`,
  key: 'account',
  storeNames: gazette,
})

export const signatureRules: Rules = {
  module: 'SignatureChangeRequest',
  places: places.unsigned,
  accounts: { offered: allAllowed('Signature_Change_request'), field, missing: 'MRV_SAVINGACC_VAL' },
  pending: forAccount('50', '309', '920'),
  papers: [idProof('getIdProof_SignReq')],
  terms: 'AssSigChangeReqTC',
  filing: filedAs('Signature Change Request'),
}

/** The savings and current accounts are only the gate; the deposit is checked once it is chosen. */
const forDeposit = (subject: string): Pick<Rules, 'places' | 'gate' | 'accounts' | 'papers'> => ({
  places: places.unsigned,
  // A refusal of the accounts comes first and spares the rest. Otherwise an empty list of deposits
  // leads to settleAccounts(true), and the request is turned down only if the list is still empty
  // afterwards.
  gate: async () => {
    const refusal = await anyAllowed('OD_against_FD_CASA')()
    if (!refusal && !gCustomerContext.TD.length) await settleAccounts(true)
    return refusal ?? (gCustomerContext.TD.length ? undefined : 'ERR_NO_FD_FOUND')
  },
  accounts: {
    // Read when the choice is offered, not when the rules are built, so it sees the deposits that
    // the gate has settled.
    offered: () => Promise.resolve(gCustomerContext.TD),
    field,
    missing: 'MRV_FIXACC_VAL',
    refusal: unlessAllowed(subject),
    names: depositChoice,
  },
  papers: [idProof('getIdProof')],
})

/**
 * Its fields are those of filedAs() with accountId moved to second place, because their order
 * becomes the order of keys in the request.
 */
export const overdraftRules: Rules = {
  ...forDeposit('Overdraft_against_FD'),
  module: 'ODagainstFD',
  pending: forAccount('50', '310', '922'),
  terms: true,
  filing: { ...filedAs('Overdraft Against FD'), fields: ['UCIC', 'accountId', 'sbjct', 'addInfo', 'addDocRq'] },
}

export const overdraftClosureRules: Rules = {
  ...forDeposit('Overdraft_against_FD_Closure'),
  module: 'ODagainstFDClosure',
  pending: forAccount('50', '310', '924'),
  terms: 'AssOverDraftAgainstFDClosureTC',
  filing: filedAs('Overdraft Against FD Closure'),
}
