/*
 * Connects the handlers that the page calls by name to one PositivePayForm. The load handler makes
 * the form, so it has to run before the handlers that read `form`. requestOps gets a function
 * instead of the form, because no form exists yet when this module is set up. The field checks go
 * through checkPart, which is told the name of the part and not the form.
 */
import { screenOps } from '#morvane'
import { takeDigits } from '../shared/controls/parts'
import { requestOps } from '../shared/requests/kit'
import {
  checkPart,
  downloadSampleCheque,
  filterAmount,
  initDate,
  PositivePayForm,
} from './positive-pay/positive-pay-form'

let form: PositivePayForm
const { populateAccList, onClickAcctList, back, backPresssed_DIY: backPressed } = requestOps(() => form.road)
const leave = (): void => form.road.leave()

const app = screenOps(
  {
    load_UIUX_AddPositivePay: (): void => void (form = new PositivePayForm()).open(),
    UIUX_AddPositivePay_Shown: initDate,
    populateAccList,
    onClickAcctList,
    validateChequeNumber: (): void => checkPart('number'),
    validateChequeDate: (): void => checkPart('date'),
    ChequeAmtKeyup: filterAmount,
    validateChequeAmount: (): void => checkPart('amount'),
    validatePayeeName: (): void => checkPart('payee'),
    validatePayeePhoneNumber: (): void => checkPart('phone'),
    validatePurposeOfCheqIssuance: (): void => checkPart('purpose'),
    numeriCheck: takeDigits,
    // The road may have no terms; then these three handlers do nothing.
    ppTermsPop: (): void => void form.road.terms?.open(),
    ppTermsOK: (): void => form.road.terms?.agree(),
    ppTermsCancel: (): void => form.road.terms?.decline(),
    downloadSampleCheque: (): void => void downloadSampleCheque(),
    submitPositivePayReq: (): void => void form.submit(),
    cancelPositivePayReq: leave,
    donePositivePayReq: leave,
    donePositivePayReqMb: leave,
    back,
  },
  { window: { backPressed } },
)
export type AddPositivePayOps = typeof app
