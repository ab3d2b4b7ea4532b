/*
 * Binds the data card page to the shared recharge form. Loading builds a new `RechargeForm` for
 * the data card kind, and the page's operations then act on that instance: `proceed` checks the
 * fields and opens the review, `confirm` carries the payment on.
 */
import { signing } from '#core'
import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { takeDigits } from '../shared/controls/parts'
import { RechargeForm, rechargeOps, rechargeSteps } from './form'
import { dataCard } from './kinds'

let form: RechargeForm
const { back, proceed, confirm } = rechargeSteps(() => form)

const app = screenOps(
  {
    ...rechargeOps(() => form),
    load_UIUX_DataCardRecharge: (): void => {
      form = new RechargeForm(dataCard)
    },
    takeDigits,
    amountEntered: (): void => form.checkAmount(),
    callPlan: (): void => form.browsePlans(),
    fnClickPay: proceed,
    fnClickConfirm: confirm,
    validatereq: confirm,
    sendfrs: confirm,
    mConfirmOTPDC: signing.confirm,
    regenerateOtp: signing.resend,
    DCCancelMain: back,
  },
  { window: { backPressed: backKey(back) } },
)
export type DataCardRechargeOps = typeof app
