/*
 * Joins the page for stopping a cheque to a StopForm that is made at each load. The steps for OTP,
 * MPIN and FRS come ready from requestOps and work on the form's road; the handlers that use the
 * form need the load first.
 */
import { screenOps } from '#morvane'
import { requestOps } from '../shared/requests/kit'
import { checkChequeNumber } from './fields'
import { StopForm } from './stop/stop-form'

let form: StopForm
/**
 * The set is kept whole because the page calls several of its functions by other names, such as
 * genOTP for sendOTP.
 */
const shared = requestOps(() => form.road)
const submit = (): void => void form.submit()
const leave = (): void => form.road.leave()

const app = screenOps(
  {
    load_UIUX_StopChequePay: (): void => void (form = new StopForm()).open(),
    populateAccList: shared.populateAccList,
    onClickAccList: shared.onClickAcctList,
    populateReasonList: (): void => form.reasons.open(),
    onClickReasonList: (row: HTMLElement): void => void form.reasons.take(row),
    validatechequeno: checkChequeNumber,
    submitStopChequePay: submit,
    submitStopChequePayMb: submit,
    genOTP: shared.sendOTP,
    resendOtp: shared.regenerateOTP,
    doneStopChequePayOtpMb: shared.confirmOTP,
    sendmpin: shared.sendMPIN,
    sendfrs: shared.sendFRS,
    confirmMpin: shared.confirmMPIN,
    cancelStopChequePay: leave,
    doneStopChequePay: leave,
    doneStopChequePayMb: leave,
    back: shared.back,
  },
  { window: { backPressed: shared.backPresssed_DIY } },
)
export type StopOps = typeof app
