import {
  callBank,
  fetchAccountsFor,
  forgetSession,
  isCountingDown,
  isSpentOtp,
  listenForSms,
  mailAddress,
  mayResend,
  messageText,
  mpinBoxIds,
  otpEntry,
  readOtpSms,
  readText,
  type ReplyText,
  runOutCountdown,
  simCardOf,
  stopListening,
} from '#core'
import { alwaysAnswered, type ServerCallback } from '#morvane'
import { checkCode, CodePanel } from './code-panel'
import { empty, signingIn } from '../attempt/entry'
import { reasonOf } from '../attempt/reasons'
import { isPassed, stepUpRequest } from './step-up-records'

interface StepUpReply {
  readonly status?: string
  readonly OTPRESPONSE?: { readonly generateOTPResponse?: { readonly RefNo?: ReplyText } }
}
const tell = (code: string, reason = ''): void => morvane.util.displayMessage(code, reason, otpEntry.focus)

/** The phone's landing stands before the accounts are in; the wide one, on the web and on tablets, needs them first. */
const landsAtOnce = (): boolean => morvane.util.getLayout('UIUX_DashboardLanding') !== 'IB'

/** The OTP that the bank wants when a login looks risky. Passing it, or needing none, opens the first dashboard. */
export class StepUp {
  readonly #panel = new CodePanel()
  #isChecking = false

  /** `refused`: the bank did not even answer whether it wants an OTP. */
  constructor(readonly refused: (reason: string) => void) {}

  ask = (): void => {
    const { app } = morvane
    const risk = { userId: signingIn().userId, lastLogin: glLastLoginTs, failures: failcountlogin }
    const request = stepUpRequest(risk, { ...gCustomerContext, mail: mailAddress() }, HaskKey, RegenerateKey)
    RegenerateKey = false
    // The message may be faster than the bank's reply.
    otpEntry.empty()
    listenForSms()
    app.startLoader()
    callBank(
      'AdaptiveOTP',
      request,
      alwaysAnswered((...reply) => app.adaptiveAuthCallBack?.(...reply)),
    )
  }

  answered: ServerCallback = (_callId, _interface, status, errors, body) => {
    const { status: verdict, OTPRESPONSE: otp }: StepUpReply = body ?? {}
    const reference = readText(otp?.generateOTPResponse?.RefNo)
    if (status !== 'success' || (verdict !== 'success' && !reference)) return this.refused(reasonOf(errors))
    if (verdict !== 'success')
      return this.#panel.open(lmobile ? 'oTPpg_main_div' : 'otpscreen_main_div', reference, this.cancel)
    stopListening()
    letIn('dashboard')
  }

  confirm = (): void => {
    const otp = otpEntry.read()
    if (this.#isChecking) return
    if (otp.length < 6 || !isCountingDown()) {
      otpEntry.empty()
      return tell(otp.length < 6 ? 'BA_LESS_THAN_SIX_DIGIT' : 'FT-OTP-EXP')
    }
    this.#isChecking = true
    checkCode(
      otp,
      alwaysAnswered((...reply) => morvane.app.ConfirmOTPCB?.(...reply)),
    )
  }

  checked: ServerCallback = (_callId, _interface, status, errors, body) => {
    this.#isChecking = false
    const passed = status === 'success' ? isPassed(body ?? {}) : undefined
    if (passed) {
      this.#panel.close()
      return letIn('')
    }
    otpEntry.empty()
    if (passed === false) return tell('FT-IMPS-OTPERR-001', messageText('FT-IMPS-OTPERR-002'))
    const code = errors[0]?.errorCode
    if (isSpentOtp(code)) runOutCountdown()
    if (code === 'OTP-LOCKSERVICE-FAILED')
      return morvane.util.displayMessage('BA-COM-ERROR', reasonOf(errors), () =>
        morvane.app.adaptiveAuthCancelOTPcheck?.(true),
      )
    tell(code === 'LIMIT-EXD' ? 'FT_INTRA_ERR1-ERROR-GENERIC' : 'BA-COM-ERROR', reasonOf(errors))
  }

  resend = (): void => {
    if (!mayResend()) return
    this.#panel.close()
    RegenerateKey = true
    this.ask()
  }

  /** The code counts from whichever SIM card it came to; the card is kept for a binding. */
  readSms = (text: string, subscription: string): void => {
    const found = readOtpSms(text)
    if (found === undefined) return
    if (found !== 'stop listening') {
      regSimSubid = simCardOf(subscription)
      otpEntry.write(found.code)
    }
    stopListening()
  }

  /** The login is given up: the bank takes note, and the app starts again. */
  cancel = (): void => {
    const { app } = morvane
    app.startLoader()
    const request = { LastLogin: glLastLoginTs, Failcount: failcountlogin }
    callBank(
      'AdaptiveLoginreupdate',
      request,
      alwaysAnswered((...reply) => app.adaptiveAuthCancelOTPCB?.(...reply)),
      { callId: 'AdaptiveLoginreupdate', async: true },
    )
  }
  cancelled = (): void => {
    empty(...mpinBoxIds, 'password', 'username')
    this.#panel.close()
    forgetSession()
    morvane.plugin.refreshPageCallback()
  }
}

/**
 * Nothing of the customer's is asked for before this. The wide landing is opened by the last step of the accounts'
 * road.
 */
function letIn(ending: 'dashboard' | ''): void {
  if (landsAtOnce()) return openLanding()
  fetchAccountsFor(ending)
}

/**
 * On the phone the accounts are fetched behind the landing, and asked for before it is built.
 * The overlay goes when that stands.
 */
function openLanding(): void {
  morvane.app.loadCust360ObjAsync()
  setTimeout(() => {
    ploader = true
    morvane.util.launchScreen('UIUX_DashboardLanding')
  })
}
