import { answeredBy, callBank, closeAbove, mayGoBack, isWeb, readList, readText, rowsOf, say } from '#core'
import { provide, screenOps, type ServerError } from '#morvane'
import { askForBackKey } from './arrival/back-key'
import { captchaOps } from './attempt/captcha'
import { deviceChecks } from './arrival/device-checks'
import { leadToEmpty, signingIn } from './attempt/entry'
import { changeExpired } from './password/expired'
import { faceLoginOps } from './phone-factors/face-login'
import { fingerprintLoginOps } from './phone-factors/fingerprint-login'
import { isUnknownPhone, offerRegistration, PhoneCheck } from './phone-factors/known-phone'
import { emptyMpin, keypadOps } from './mpin/keypad'
import { chooseLanguage, chooser } from './arrival/language'
import { opened, shown } from './arrival/opening'
import { entryState } from './arrival/page-state'
import { siteOps } from './arrival/partner-sites'
import { showExpiry } from './password/password-expiry'
import { reasonOf } from './attempt/reasons'
import { answerLogin } from './attempt/reply'
import { isComplete, SignIn } from './attempt/sign-in'
import { SimBinding } from './phone-factors/sim-binding'
import { StepUp } from './otp/step-up'

const { app, data, plugin, util } = morvane
Object.assign(globalThis, entryState)

const signIn = new SignIn(() => {
  if (!lmobile) return
  emptyMpin()
  app.openkeyPad?.()
})

/** The captcha's answer is used up, whatever went wrong. */
function offerAnotherTry(): void {
  signIn.end()
  if (!isWeb()) return
  table.anotherCaptcha()
  leadToEmpty()
}
/** What should have followed did not come: whoever is still here signs in once more. */
function tryAgainHere(): void {
  if (data.scrid === 'UIUX_LOGIN') offerAnotherTry()
}
function refuse(reason: string): void {
  offerAnotherTry()
  util.displayMessage('BA-COM-ERROR', reason)
}
const phone = new PhoneCheck()
/** On a phone that the bank does not know, whatever is right is refused, too. */
function refuseLogin(errors: readonly ServerError[]): void {
  if (isUnknownPhone(errors)) phone.isUnknown = true
  if (!phone.isUnknown) return refuse(reasonOf(errors))
  offerAnotherTry()
  void offerRegistration()
}
const stepUp = new StepUp(refuse)
const simBinding = new SimBinding(() => signIn.end())
/** One panel takes the code for both. */
const codeTaker = (): StepUp | SimBinding => (simBinding.isUnderWay ? simBinding : stepUp)

provide(app.ba, {
  signin: signIn.start,
  validUser: isComplete,
  relogin: signIn.again,
  loginCallback: answerLogin(refuseLogin),
})

/** The phone's first page has what needs no sign-in. */
const backToStart = (): void => util.launchScreen('UIUX_PRELOGIN', 'Back')

const table = screenOps(
  {
    load_UIUX_LOGIN: opened,
    UIUX_LOGIN_Shown: shown,
    startEvent: askForBackKey,
    ...deviceChecks,
    getAppVersion: (_callId, _interface, status, _errors, body) => {
      loginAllowedFlag = status === 'success' && body?.allowed === 'N' ? 'False' : ''
    },
    userChecked: phone.answered,
    BannerCB: (_callId, _interface, status, _errors, body) => {
      const { tbReportBanner }: BankInterfaces['ReportBanner']['reply'] = (status === 'success' && body) || {}
      const messages = readList(tbReportBanner)
        .map(({ message }) => readText(message))
        .filter(Boolean)
      if (messages.length) void say('BA_COM_INFO', messages.join(' || '))
    },

    loginCall: signIn.check,
    getLOVFailCountCB: signIn.failuresCounted,
    getLastLoginTs: signIn.askLastLogin,
    getLastLoginTsCB: signIn.lastLoginFound,
    successCallBackDevice: signIn.deviceAnswered,
    failureCallBackDevice: signIn.deviceFailed,
    passwordExpCallback: changeExpired,
    LastLoginDataCall: () => {
      const request = { ip: app.postGetHeader?.({}).ip, userId: signingIn().userId }
      callBank('LastLoginData_Req', request, (...reply) => app.LastLoginDataCB?.(...reply), {
        reply: 'LastLoginData_Res',
        async: true,
      })
    },
    LastLoginDataCB: () => {},
    getPwdChangedTsCB: (_callId, _interface, status, _errors, body) => {
      const expiry = status === 'success' ? rowsOf(body)?.[0] : undefined
      if (expiry) showExpiry(expiry)
    },

    accountsNotFetched: tryAgainHere,
    pageNotOpened: tryAgainHere,
    waitBrokeOff: tryAgainHere,
    adaptiveAuth: stepUp.ask,
    adaptiveAuthCallBack: stepUp.answered,
    adaptiveAuthConfirmOTP: () => codeTaker().confirm(),
    ConfirmOTPCB: stepUp.checked,
    reSendOtp: () => codeTaker().resend(),
    adaptiveAuthCancelOTP: () => codeTaker().cancel(),
    adaptiveAuthCancelOTP_IB: stepUp.cancel,
    adaptiveAuthCancelOTPcheck: (confirmed) => confirmed === true && stepUp.cancel(),
    adaptiveAuthCancelOTPCB: stepUp.cancelled,
    smsReceive: (text, subscription) => codeTaker().readSms(text, subscription),

    ReReg: simBinding.start,
    OneTimePwd: simBinding.sent,
    mbconfirm2OTP: simBinding.confirm,
    TOTransferCB: simBinding.checked,
    backClickCB: simBinding.bound,
    ...fingerprintLoginOps(signIn),
    ...faceLoginOps(signIn),

    ...keypadOps,
    /** The page's own switch opens the keypad in its new mode, too. */
    switchKeypad: (): void => {
      app.noFunLogin?.()
      app.openkeyPad?.()
    },
    ...captchaOps,
    anotherCaptcha: (): void => {
      app.storeContent('refreshFlag', true)
      app.generateCaptcha?.()
    },
    getSelectedLanguage: () => chooser()?.value ?? 'en',
    refreshAfterSelect: () => void chooseLanguage(app.getSelectedLanguage?.() ?? 'en'),

    ...siteOps,
    redirectToStore: () => {
      const url = plugin.retrieve(isIOS ? 'STOREIOS' : 'STOREANDROID')
      if (url) plugin.openUrl({ url, ...answeredBy('appStoreSuccess', 'appStoreFailure') })
    },
    appStoreSuccess: () => {},
    appStoreFailure: () => {},
    /** "UID" for a forgotten user id, "PWD" for a password or MPIN. */
    forgotCredential: async (type: 'UID' | 'PWD'): Promise<void> => {
      if (!isWeb() && (await phone.isSurelyUnknown())) return void offerRegistration()
      app.storeContent('Type', type)
      util.launchScreen('UIUX_ForgotPassword')
    },
    launchRegistration: (): void => {
      app.startLoader()
      util.launchScreen('UIUX_UsrReg_LandingPage')
    },
    ApplyNow: (): void => util.launchScreen('UIUX_ApplyNow'),
    trackappstatus: (): void => util.launchScreen('UIUX_AppStatus'),
    trackpendstatus: (): void => util.launchScreen('UIUX_TrackPendingStatus'),
    FAQScreen: (): void => {
      faqfromusrlandpage = false
      util.launchScreen('UIUX_FAQ')
    },
    backToStart,
  },
  { window: { backPressed: () => mayGoBack() && !closeAbove() && backToStart() } },
)
export type LoginOps = typeof table
