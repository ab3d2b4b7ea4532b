/*
 * Runs the recovery screen on which secret questions prove who the customer is. Unlike a single
 * check, this takes two steps on one form: the first fetches the questions, the second sends the
 * answers.
 */
import { signing } from '#core'
import { screenOps } from '#morvane'
import { FingerprintCredential } from '../shared/credentials/kit'
import { byQuestions, QuestionsForm } from './by-questions'
import { backKeyOf, recoveryOps } from './ops'
import { Recovery } from './recovery'

const fingerprint = new FingerprintCredential({
  table: ['forgotSeccheckFPTtablePassSuccess', 'forgotSeccheckFPTtablePassFail'],
  store: ['successForgotSecUpdatePassInSecureStoreFPT', 'failureForgotSecupdatePassInSecureStoreFPT'],
})
let recovery: Recovery
let form: QuestionsForm

const app = screenOps(
  {
    load_UIUX_ForogotPwdSecQue: (): void => {
      form = new QuestionsForm()
      recovery = new Recovery(byQuestions(), fingerprint)
    },
    validateUser: (): void => void recovery.showQuestions(form.validateUser),
    tcOkay: (): void => form.terms.agree(),
    tcClose: (): void => form.terms.decline(),
    // Depends on `validateUser` having succeeded on the same form: until questions have been
    // shown, the form returns nothing and sends nothing.
    submitSecurityQuestion: (): void => void recovery.recognise(form.submitSecurityQuestion),
    // Cancelling the questions leads back to the identity step and leaves the form object in
    // place.
    seccancel: (): void => recovery.showIdentity(),
    sendOTP: signing.confirm,
    regenPassOTP: signing.resend,
    otpcancel: signing.giveUp,
    ...recoveryOps(
      () => recovery,
      () => form.terms,
    ),
    ...fingerprint.ops,
  },
  backKeyOf(() => recovery),
)
export type ByQuestionsOps = typeof app
