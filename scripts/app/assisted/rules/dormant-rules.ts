import { type AccountRecord, listedAccounts } from '#core'
import { countOpen } from '../../shared/cases/earlier-requests'
import { unlessAllowed } from './accounts'
import type { AssistedRules } from '../contract'
import { places } from '../places'
import { gazette, proofOf, register } from '../papers/upload'
import { byLogin, idProof } from './usual'

export interface DormantEntry {
  readonly reason: string
}

/** The customer's own lists never hold a dormant account. */
const dormant = (): AccountRecord[] =>
  listedAccounts(gCustomerContext.cust360resp).filter(
    ({ acctTp, crntSts }) => ['SA', 'CA'].includes(acctTp) && crntSts === '7',
  )

const subject = 'Dormant Account Activation'

export const dormantRules: AssistedRules<DormantEntry> = {
  module: 'DormantAccountActivation',
  places: places.dormant,
  gate: () => (dormant().length ? undefined : 'MRV_DORMANT_ACCOUNT'),
  accounts: {
    offered: () => Promise.resolve(dormant()),
    field: 'AccountNo',
    missing: 'POPMSG_ID_259',
    refusal: unlessAllowed('Dormant_Account_Activation'),
  },
  pending: {
    tally: countOpen(['50', '309', '918'], 'account'),
    at: { choice: 'held', beforeChecks: 'held', otp: 'held' },
    leaves: true,
  },
  papers: [idProof('getIdProofDormant')],
  check: ({ reason }) =>
    reason ? [] : [{ code: 'BA-COM-ERROR', text: 'MRV_ENTER_REASON', fields: ['accClosureReason'] }],
  terms: 'AssDormtAccActivationTC',
  facts: ({ reason }) => ({ reason }),
  signOff: () => byLogin(),
  filing: {
    subject,
    comment: subject,
    fields: ['sbjct', 'addInfo', 'UCIC', 'addDocRq', 'accountId'],
    summary: (order, customer) =>
      `UCIC - ${customer}, ID Proof -  ${proofOf(order)}, Account No -  ${order.account}, Reason  - ${order.reason}`,
    key: 'customer',
    storeNames: { ...gazette, ...register, 'NGREA job card': 'JOB CARD BY NREGA' },
    ignoresStatus: true,
  },
  callsOnPhone: true,
}
