import {
  callBank,
  isCountingDown,
  isSpentOtp,
  listenForSms,
  mayResend,
  messageText,
  otpEntry,
  readOtpSms,
  readRecord,
  readText,
  refuse,
  type ReplyRecord,
  type ReplyText,
  runOutCountdown,
  say,
  simCardOf,
  stopListening,
} from '#core'
import type { ServerCallback, ServerError } from '#morvane'
import { checkCode, CodePanel } from '../otp/code-panel'
import { reasonOf } from '../attempt/reasons'

const panel = 'oTPpg_main_div'

/**
 * Binds the customer to another SIM card of their phone. The bank's code proves it only when it came to a card of this
 * very phone; then the customer signs in as usual:
 *
 *     start       the bank sends a code
 *     readSms     which card did it come to?
 *     confirm     the bank checks the code
 *     #bind       and takes note of the card
 */
export class SimBinding {
  isUnderWay = false
  #isAtWork = false
  /** The code has served: only the card is still to be told. */
  #isProven = false
  readonly #panel = new CodePanel()

  /** `over`: the customer is back at the MPIN. */
  constructor(readonly over: () => void) {}

  start = (): void => {
    const { app } = morvane
    this.isUnderWay = true
    this.#isProven = false
    regSimSubid = undefined
    // The card may have been changed since the page was opened.
    app.simbinding()
    otpEntry.empty()
    listenForSms()
    app.startLoader()
    const request = { GenOTP: { HashKey: HaskKey } }
    callBank('SimOTPGenVal', request, (...reply) => app.OneTimePwd?.(...reply), {
      callId: 'server',
      async: true,
      paint: true,
    })
  }

  sent: ServerCallback = (_callId, _interface, status, errors, body) => {
    if (!this.isUnderWay) return
    const reference = readText((body?.generateOTPResponse as { RefNo?: ReplyText } | undefined)?.RefNo)
    if (status !== 'success' || !reference) return void this.#notSent(errors)
    document.getElementById(panel)?.classList.add('binds-sim')
    this.#panel.open(panel, reference, this.cancel, messageText('DCRP_OTP_SENT'))
  }
  async #notSent([error]: readonly ServerError[]): Promise<void> {
    otpEntry.empty()
    await say(error?.errorCode === 'MRV-DM-047' ? 'FT-OTP-EXP' : 'SI_VIEW_GENERIC_ERROR')
    if (!this.#panel.isOpen) this.#end()
  }

  readSms = (text: string, subscription: string): void => {
    const found = readOtpSms(text)
    if (found === undefined) return
    stopListening()
    if (found === 'stop listening') return
    regSimSubid = simCardOf(subscription)
    isSimPresent = Boolean(regSimSubid)
    if (isSimPresent) otpEntry.write(found.code)
    else void refuse('POPMSG_ID_11')
  }

  confirm = (): void => {
    if (this.#isAtWork) return
    if (this.#isProven) return this.#bind()
    const otp = otpEntry.read()
    if (otp.length < 6) return void say('BA_LESS_THAN_SIX_DIGIT')
    if (!isCountingDown()) return void say('FT-OTP-EXP')
    if (!this.#card) return void refuse('POPMSG_ID_11')
    this.#isAtWork = true
    checkCode(otp, (...reply) => morvane.app.TOTransferCB?.(...reply))
  }

  /** An iPhone tells nothing of its cards: a number of the deployment stands for them. */
  get #card(): string | undefined {
    return isIOS ? regSimSubid_IOS : regSimSubid
  }

  checked: ServerCallback = (_callId, _interface, status, errors, body) => {
    this.#isAtWork = false
    if (!this.isUnderWay) return
    if (status !== 'success') {
      if (isSpentOtp(errors[0]?.errorCode)) runOutCountdown()
      return void say('BA-COM-ERROR', reasonOf(errors))
    }
    const verdict = readRecord(body?.OTPValServiceResponse as ReplyRecord<{ readonly status?: ReplyText }>)
    morvane.app.setRefreshContext()
    if (verdict && verdict.status !== 'True') {
      otpEntry.empty()
      return void say('FT-IMPS-OTPERR-001', messageText('FT-IMPS-OTPERR-002')).then(otpEntry.focus)
    }
    this.#isProven = true
    this.#bind()
  }

  #bind(): void {
    const { app, plugin } = morvane
    this.#isAtWork = true
    const request = { custId: '', deviceId: plugin.deviceId(), MobNo: '', SimId: this.#card, level: 'FromLogin' }
    callBank('SimInfoInsertion', request, (...reply) => app.backClickCB?.(...reply), {
      callId: 'SimInfoInsertion',
      async: true,
    })
  }

  bound: ServerCallback = (_callId, _interface, status, errors) => {
    this.#isAtWork = false
    if (!this.isUnderWay) return
    if (status !== 'success') {
      // Whoever is refused with a reason needs another code.
      this.#isProven = !errors.length
      runOutCountdown()
      return void say('BA-COM-ERROR', reasonOf(errors))
    }
    this.#end()
    void say('POPMSG_ID_20')
  }

  resend = (): void => {
    if (mayResend() && !this.#isAtWork) this.start()
  }
  /** The phone stays bound to the old card; the next sign-in asks again. */
  cancel = (): void => this.#end()

  #end(): void {
    this.isUnderWay = false
    otpEntry.empty()
    this.#panel.close()
    document.getElementById(panel)?.classList.remove('binds-sim')
    this.over()
  }
}
