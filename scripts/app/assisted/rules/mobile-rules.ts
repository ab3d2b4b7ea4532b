import { isMobileNumber, mailAddress } from '#core'
import { shownMobile } from '../../shared/details/mobile'
import type { Problem } from '../../shared/orders/kit'
import { countOpen } from '../../shared/cases/earlier-requests'
import { anyAllowed } from './accounts'
import type { AssistedRules } from '../contract'
import { places } from '../places'
import { gazette, proofOf } from '../papers/upload'
import { byOtpTo, idProof } from './usual'

export interface MobileEntry {
  readonly number: string
  readonly registered: string
}

const marked = { code: 'BA-COM-ERROR', fields: ['new_mobileNo'] }

export const numberProblems = (number: string): Problem[] =>
  isMobileNumber(number) ? [] : [{ ...marked, text: number.length < 10 ? 'POPMSG_ASST_ID_004' : 'POPMSG_ID_177' }]

export const mobileRules: AssistedRules<MobileEntry> = {
  module: 'UpdateMobileNumber',
  places: places.mobile,
  gate: anyAllowed('Update_Mobile_Number'),
  pending: { tally: countOpen(['50', '309', '916'], 'kind'), at: { load: 'held', otp: 'held' }, leaves: true },
  check: ({ number, registered }) => {
    if (numberProblems(number).length) return [{ ...marked, text: 'POPMSG_ID_177' }]
    return number === registered.trim() ? [{ ...marked, text: 'MRV_EXISTING_MOBILE' }] : []
  },
  papers: [idProof('getIdProofEmail')],
  terms: 'UpdateMobileNumberTC',
  facts: ({ number }) => ({ mobile: shownMobile(number) }),
  signOff: ({ number }) =>
    byOtpTo(
      {
        mobile: gCustomerContext.mobile,
        emailid: mailAddress(),
        CustomerGroup: 'customer',
        ucic: gCustomerContext.customerno,
        updateMobileNo: true,
        newMobileNo: number,
      },
      { sent: { code: 'GST_OTP_SENT_Mobile' }, wrong: { code: 'POPMSG_New_mobile', entry: 'empty' } },
    ),
  filing: {
    subject: 'Update Mobile Number',
    comment: 'Addition of document for Update Mobile Number',
    fields: ['sbjct', 'addInfo', 'UCIC', 'addDocRq'],
    summary: (order, customer) =>
      `UCIC - ${customer}, ID Proof - ${proofOf(order)}, New MobileNumber - ${lmobile ? '+' : ''}${order.number}`,
    key: 'customer',
    storeNames: gazette,
    ignoresStatus: true,
  },
  callsOnPhone: true,
}
