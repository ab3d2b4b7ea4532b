/*
 * Joins the page's handlers to one Enquiry, made anew at each load. Submitting, leaving and the
 * account list use that object, so they need the load first.
 */
import { releaseBusy } from '#core'
import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { Enquiry } from './enquiry'
import { checkChequeNumber } from './fields'

let enquiry: Enquiry
const submit = (): void => void enquiry.submit()
const leave = (): void => enquiry.leave()

const app = screenOps(
  {
    load_UIUX_ChequeEnquiry: (): void => {
      enquiry = new Enquiry()
      // Nothing is awaited before this, so the page is free as soon as the enquiry has been made.
      releaseBusy()
    },
    populateAccList: (): void => enquiry.accounts.open(),
    onClickAccList: (row: HTMLElement): void => void enquiry.accounts.take(row),
    validatechequeno: checkChequeNumber,
    submitChequeStatusEnquiry: submit,
    submitChequeStatusEnquiryMb: submit,
    cancelChequeStatusEnquiry: leave,
    cancelChequeStatusEnquiryMb: leave,
    doneChequeStatusEnquiry: leave,
    doneChequeStatusEnquiryMb: leave,
  },
  { window: { backPressed: backKey(leave) } },
)
export type EnquiryOps = typeof app
