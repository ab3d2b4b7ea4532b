/*
 * Runs the recovery screen on which personal details prove who the customer is. Loading makes a
 * new form and a new recovery, and the form's check is handed to the recovery to run.
 */
import { signing } from '#core'
import { provide, screenOps } from '#morvane'
import { FingerprintCredential } from '../shared/credentials/kit'
import { byDetails, DetailsForm } from './by-details'
import { backKeyOf, recoveryOps } from './ops'
import { Recovery } from './recovery'

const fingerprint = new FingerprintCredential({
  table: ['forgotcheckFPTtablePassSuccess', 'forgotcheckFPTtablePassFail'],
  store: ['successForgotUpdatePassInSecureStoreFPT', 'failureForgotupdatePassInSecureStoreFPT'],
})
let recovery: Recovery
let form: DetailsForm

// Registered when the module runs, before any load. `validateUser` therefore looks up `recovery`
// and `form` at the moment it is called, when the load op has set them.
provide(morvane.app.ba, {
  validateUser: () => void recovery.recognise(form.validateUser),
  reGenerateOTP: signing.resend,
})
const app = screenOps(
  {
    load_UIUX_ForgotPwdUserDetails: (): void => {
      form = new DetailsForm()
      recovery = new Recovery(byDetails(), fingerprint)
    },
    getOrvixFp: (): void => form.getOrvixFp(),
    tcokay: (): void => form.terms.agree(),
    tcclose: (): void => form.terms.decline(),
    otpcancel: signing.giveUp,
    ...recoveryOps(
      () => recovery,
      () => form.terms,
    ),
    ...fingerprint.ops,
  },
  backKeyOf(() => recovery),
)
export type ByDetailsOps = typeof app
