import { literal } from '#core'
import { type EmailEntry, emailProblems } from '../../shared/details/email'
import { emailRequest, repeatRefusal } from '../../shared/cases/earlier-requests'
import { anyAllowed } from './accounts'
import type { AssistedRules } from '../contract'
import { places } from '../places'
import { gazette, proofOf, register } from '../papers/upload'
import { byOtpTo, idProof } from './usual'

export const emailRules: AssistedRules<EmailEntry> = {
  module: 'Assistedemail',
  places: places.email,
  gate: anyAllowed('Update_Email_ID'),
  pending: {
    tally: (look) => ({ refusal: repeatRefusal(emailRequest.assisted, look, 'to the hour') }),
    at: { filing: 'held' },
    dated: true,
    leaves: true,
  },
  check: emailProblems,
  terms: 'AssUpdtEmailTC',
  question: () => ['BA-COM-CONFIRM', literal('LIT_CONFIRM_MSG')],
  facts: ({ address }) => ({ address }),
  signsAtOnce: true,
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
