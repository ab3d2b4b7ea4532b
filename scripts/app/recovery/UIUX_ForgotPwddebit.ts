/*
 * Runs the recovery screen on which a debit card proves who the customer is, by handing the card
 * form's check to a recovery.
 */
import { signing } from '#core'
import { screenOps } from '#morvane'
import { FingerprintCredential } from '../shared/credentials/kit'
import { byCard, CardForm } from './by-card'
import { backKeyOf, recoveryOps } from './ops'
import { Recovery } from './recovery'

const fingerprint = new FingerprintCredential({
  table: ['forgotDebitcheckFPTtablePassSuccess', 'forgotDebitcheckFPTtablePassFail'],
  store: ['successForgotDebitUpdatePassInSecureStoreFPT', 'failureForgotDebitupdatePassInSecureStoreFPT'],
})
let recovery: Recovery
let form: CardForm

const app = screenOps(
  {
    // A new form and recovery on each load keep an earlier visit's state out of this one. The
    // handlers below reach both through closures, as neither exists when the ops are put together.
    load_UIUX_ForgotPwddebit: (): void => {
      form = new CardForm()
      recovery = new Recovery(byCard(), fingerprint)
    },
    userValidationID: (): void => void recovery.recognise(form.userValidationID),
    tcokay: (): void => form.terms.agree(),
    tcclose: (): void => form.terms.decline(),
    regenerateOtp: signing.resend,
    otpcancel: signing.giveUp,
    ...recoveryOps(
      () => recovery,
      () => form.terms,
    ),
    ...fingerprint.ops,
  },
  backKeyOf(() => recovery),
)
export type ByCardOps = typeof app
