import { countOpen } from '../../shared/cases/earlier-requests'
import { anyAllowed } from './accounts'
import type { AssistedRules } from '../contract'
import { places } from '../places'
import { proofOf } from '../papers/upload'
import { byLogin, idProof } from './usual'

export interface NameEntry {
  readonly name: string
}

export const nameRules: AssistedRules<NameEntry> = {
  module: 'nameChangeReq',
  places: places.name,
  gate: anyAllowed('Name_change_request'),
  pending: { tally: countOpen(['50', '309', '919'], 'kind'), at: { load: 'held', otp: 'held' }, leaves: true },
  check: ({ name }) => (name ? [] : [{ code: 'BA-COM-ERROR', text: 'POPMSG_NEW_NAME', fields: ['newName'] }]),
  papers: [
    { ...idProof('getIdProof'), small: true },
    {
      kind: 'certificate',
      list: 'getCertificateList',
      name: 'LIT_ASSISTED_CERTIFICATE',
      typeMissing: 'MRV_GAZETTE_VAL',
      small: true,
    },
  ],
  terms: 'AssNameChangeReqTC',
  facts: ({ name }) => ({ name }),
  signOff: () => byLogin(),
  filing: {
    subject: 'Name Change Request',
    comment: 'Addition of document for Name Change',
    fields: ['UCIC', 'sbjct', 'addInfo', 'addDocRq'],
    summary: (order, customer) =>
      `UCIC - ${customer}, ID Proof -  ${proofOf(order)}, ` +
      `Gazette notification/Marriage Certificate -  ${order.papers[1]!.type}, New Name - ${order.name}`,
    key: 'customer',
    storeNames: { 'Gazette notification': 'OTHER DOCUMENTS' },
    ignoresStatus: true,
  },
  callsOnPhone: true,
}
