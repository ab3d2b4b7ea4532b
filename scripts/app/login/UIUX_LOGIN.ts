import { provide, screenOps } from '#morvane'
import { captchaOps } from './captcha'
import { isWeb, signingIn } from './entry'
import { emptyMpin, keypadOps } from './keypad'
import { chooser, switchLanguage } from './language'
import { opened, shown } from './opening'
import { entryState } from './page-state'
import { answerLogin } from './reply'
import { isComplete, SignIn } from './sign-in'
import { fetchedInBackground, fetchInBackground, StepUp } from './step-up'

const { app, server, util } = morvane
Object.assign(globalThis, entryState)

const signIn = new SignIn(() => {
  if (!lmobile) return
  emptyMpin()
  app.openkeyPad?.()
})

/** The captcha's answer is used up, whatever the bank did not like. */
function refuse(reason: string): void {
  signIn.refuse('BA-COM-ERROR', reason)
  if (isWeb()) table.anotherCaptcha()
}
const stepUp = new StepUp(refuse)

provide(app.ba, { signin: signIn.start, validUser: isComplete, relogin: signIn.again, loginCallback: answerLogin(refuse) })

const table = screenOps({
  load_UIUX_LOGIN: opened,
  UIUX_LOGIN_Shown: shown,

  loginCall: signIn.check,
  getLOVFailCountCB: signIn.failuresCounted,
  getLastLoginTs: signIn.askLastLogin,
  getLastLoginTsCB: signIn.lastLoginFound,
  successCallBackDevice: signIn.deviceAnswered,
  failureCallBackDevice: signIn.deviceFailed,

  LastLoginDataCall: () => {
    const record = JSON.stringify({ ip: app.postGetHeader?.({}).ip, userId: signingIn().userId })
    server.callServer('LastLoginData_Req', 'LastLoginData_Res', 'N', record, 'N', '', true, (...reply) => app.LastLoginDataCB?.(...reply))
  },
  LastLoginDataCB: () => {},

  stepUpWithAccounts: (): void => {
    triggeredfunction = 'dashboard'
    stepUp.ask()
  },
  adaptiveAuth: stepUp.ask,
  adaptiveAuthCallBack: stepUp.answered,
  adaptiveAuthConfirmOTP: stepUp.confirm,
  ConfirmOTPCB: stepUp.checked,
  reSendOtp: stepUp.resend,
  adaptiveAuthCancelOTP: stepUp.cancel,
  adaptiveAuthCancelOTP_IB: stepUp.cancel,
  adaptiveAuthCancelOTPcheck: (confirmed) => confirmed === true && stepUp.cancel(),
  adaptiveAuthCancelOTPCB: stepUp.cancelled,
  loadCust360ObjAsync: fetchInBackground,
  loadCust360ObjAsyncTriggerFn: fetchedInBackground,

  ...keypadOps,
  ...captchaOps,
  anotherCaptcha: (): void => {
    app.storeContent('refreshFlag', true)
    app.generateCaptcha?.()
  },
  getSelectedLanguage: () => chooser()?.value ?? 'en',
  /** "UID" for a forgotten user id, "PWD" for a password or MPIN. */
  forgotCredential: (type: 'UID' | 'PWD'): void => {
    app.storeContent('Type', type)
    util.launchScreen('UIUX_ForgotPassword')
  },
  refreshAfterSelect: () => switchLanguage(app.getSelectedLanguage?.() ?? 'en'),
})
export type LoginOps = typeof table
