/*
 * Binds the mobile page to the shared recharge form and to the look-up of the typed number.
 * Loading builds both anew, and typing then goes through `number`, which suggests operator and
 * circle in that form's pickers, while the payment steps go to the form itself.
 */
import { signing } from '#core'
import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { RechargeForm, rechargeOps, rechargeSteps } from './form'
import { mobile } from './kinds'
import { MobileNumber } from './mobile-number'

let form: RechargeForm
let number: MobileNumber
const { back, proceed, confirm } = rechargeSteps(() => form)

const app = screenOps(
  {
    ...rechargeOps(() => form),
    load_UIUX_MobileRecharge: (): void => {
      form = new RechargeForm(mobile)
      // It must get the form just made: it fills that form's pickers and sets the `awaited` that
      // the form waits for.
      number = new MobileNumber(form)
    },
    numberTyped: (): void => void number.typed(),
    /** Typed to its end, or taken from the contacts. */
    validateNProcessMobile: (): void => void number.changed(),
    amountEntered: (): void => form.checkAmount(),
    amountEnteredMB: (): void => form.checkAmount(),
    browsePlan: (): void => void number.browsePlans(),
    Mrechargecontinue: proceed,
    mbconfirm1: proceed,
    mrecharge: confirm,
    MOBgenerateOTPmRecharge: confirm,
    FRSValidationMRecharge: confirm,
    regenerateOtp: signing.resend,
    mobBack: back,
  },
  { window: { backPressed: backKey(back) } },
)
export type MobileRechargeOps = typeof app
