/*
 * Binds the DTH recharge screen to a RechargeForm of the kind dth. Differently named buttons end
 * in the same few steps: proceed, confirm, back, or the shared signing for the OTP.
 */
import { signing } from '#core'
import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { RechargeForm, rechargeOps, rechargeSteps } from './form'
import { dth } from './kinds'

let form: RechargeForm
/**
 * The steps get a function and not the form, which does not exist until the screen loads and is
 * replaced at each load.
 */
const { back, proceed, confirm } = rechargeSteps(() => form)

const app = screenOps(
  {
    ...rechargeOps(() => form),
    load_UIUX_DTHRecharge: (): void => {
      form = new RechargeForm(dth)
    },
    amountCheck: (): void => form.checkAmount(),
    callPlan: (): void => form.browsePlans(),
    dthPay: proceed,
    mbDTHconfirm1: proceed,
    mrecharge: confirm,
    DTHgenerateOTPmRecharge: confirm,
    FRSValidationMRecharge: confirm,
    mbconfirm2OTP: signing.confirm,
    regenerateOTP: signing.resend,
    mobBack: back,
  },
  { window: { backPressed: backKey(back) } },
)
export type DTHRechargeOps = typeof app
