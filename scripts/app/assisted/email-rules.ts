import type { Problem } from '../shared/orders/kit'
import { emailRequest, refusalOf } from '../shared/service-menu/request-rule'
import { anyAllowed } from './accounts'
import type { AssistedRules } from './contract'
import { places } from './places'
import { gazette, proofOf, register } from './upload'
import { byOtpTo, idProof } from './usual'

export interface EmailEntry {
  readonly address: string
  readonly registered: string
}

/** Words joined by single dots or hyphens; the last part has two or three characters. */
const wellFormed = /^\w+([.-]\w+)*@\w+([.-]\w+)*\.\w{2,3}$/

function check({ address, registered }: EmailEntry): Problem[] {
  const marked = { code: 'BA-COM-ERROR', fields: ['nemail'] }
  if (!address) return [{ ...marked, text: 'POPMSG_ID_347', missing: true }]
  if (!wellFormed.test(address)) return [{ ...marked, text: 'MSG_VALIDEMAIL' }]
  return address.toLowerCase() === registered.trim().toLowerCase()
    ? [{ ...marked, text: 'ERR_EmailIDExist', leaves: '' }]
    : []
}

export const emailRules: AssistedRules<EmailEntry> = {
  module: 'Assistedemail',
  places: places.email,
  gate: anyAllowed('Update_Email_ID'),
  pending: {
    tally: ({ open, closed, customer, today }) => ({
      refusal: refusalOf(
        emailRequest.assisted,
        { srPendingList: [...open], srCompletedList: [...closed] },
        customer,
        today,
        'to the hour',
      ),
    }),
    at: { load: 'held' },
    dated: true,
  },
  check,
  terms: 'AssUpdtEmailTC',
  question: () => ['BA-COM-CONFIRM', 'LIT_CONFIRM_MSG'],
  facts: ({ address }) => ({ address }),
  signOff: ({ address }) =>
    byOtpTo(
      {
        newEmailID: address,
        mobile: gCustomerContext.mobile,
        CustomerGroup: 'customer',
        ucic: gCustomerContext.customerno,
        updateEmailId: true,
      },
      {
        sent: { code: 'POPMSG_New_emailID' },
        wrong: { code: 'BA_COM_ERROR', text: 'ERR_ValidEmail_TriggerOTP', entry: 'empty' },
        refusedRequest: { 'OTP-LOCKSERVICE-FAILED': { code: 'BA-COM-ERROR' } },
        refusedCheck: { 'OTP-LOCKSERVICE-FAILED': { code: 'BA_COM_ERROR' } },
      },
    ),
  papers: [idProof('getIdProofEmail')],
  filing: {
    subject: 'Update Email ID',
    comment: 'Uploading Id Proof for Update Email ID',
    fields: ['UCIC', 'sbjct', 'addInfo', 'addDocRq'],
    summary: (order) => `ID Proof -  ${proofOf(order)}, New Email Id -  ${order.address}`,
    key: 'customer',
    storeNames: { ...gazette, ...register },
  },
}
