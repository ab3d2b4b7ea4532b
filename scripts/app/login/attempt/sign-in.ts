import { answeredBy, callBank, isWeb, messageText, readList, readText, releaseBusy, rowsOf } from '#core'
import {
  alwaysAnswered,
  answeredSoon,
  callHook,
  focusFirstRefused,
  type ServerCallback,
  showFieldError,
} from '#morvane'
import type { DeviceStatus } from '../contract'
import { enterDemo, isDemoPassword } from './demo'
import { deviceUser, empty, signingIn, typed } from './entry'
import { faultOf } from './field-checks'

/** What finger or face open or show in place of a typed secret. */
interface Proven {
  readonly mode: typeof loginMode
  /** The MPIN as the bank reads it; empty where the face alone counts. */
  readonly sealed: string
  /** The picture of a face, or "Y". */
  readonly proof: string
}

/**
 * The road of a sign-in, each step started by the answer to the one before:
 *
 *     start            on a phone: is there a connection?
 *     check            is the entry complete, and how often did a login fail?
 *     askLastLogin     when was the last one?
 *     send             the request, whose reply goes to `loginCallback`
 */
export class SignIn {
  /** A second press while the first is being worked on starts nothing. */
  #isUnderWay = false
  #secret = ''
  #proven: Proven | undefined
  #lastLogin: Promise<Parameters<ServerCallback>> | undefined

  /** `anotherTry` makes the page ready for the next entry. */
  constructor(readonly anotherTry: () => void) {}

  start = (): void => {
    if (this.#isUnderWay) return
    this.#isUnderWay = true
    Object.assign(globalThis, { gProfileFirst: true, gProfileCount: 0 })
    if (isWeb()) morvane.app.loginCall?.()
    else this.#askForConnection()
  }
  #askForConnection(): void {
    pLoginCallFlag = true
    morvane.plugin.device(answeredBy('successCallBackDevice', 'failureCallBackDevice'))
  }

  /** The owner was confirmed by finger or face: the road is that of a complete entry. */
  signInBy = (proven: Proven): void => {
    if (this.#isUnderWay || this.isTooOld()) return
    this.#isUnderWay = true
    this.#proven = proven
    Object.assign(globalThis, { gProfileFirst: true, gProfileCount: 0, loginMode: proven.mode })
    morvane.app.userexternalid = ''
    this.#take(deviceUser(), '')
    this.#askForConnection()
  }

  /** The page also asks for the device's state when it is shown: then no sign-in waits for it. */
  deviceAnswered = ({ connectionType }: DeviceStatus): void => {
    if (!pLoginCallFlag) return
    pLoginCallFlag = false
    if (connectionType === 'No-Connection') this.refuse('BA-COM-ERROR', messageText('POPMSG_ID_21'))
    else if (this.#proven) this.#countFailures()
    else morvane.app.loginCall?.()
  }
  deviceFailed = (): void => {
    if (pLoginCallFlag) this.refuse('BA_GENERIC_ERROR')
    pLoginCallFlag = false
  }

  /** The bank takes no sign-in from this build any more: the store has a newer one. */
  isTooOld(): boolean {
    if (loginAllowedFlag !== 'False') return false
    this.end()
    morvane.util.displayMessage('ERR_APPVERMISMATCH', () => morvane.app.redirectToStore?.())
    return true
  }

  check = (): false | void => {
    const { app, plugin } = morvane
    if (this.isTooOld()) return false
    const { userId, secret } = signingIn()
    if (globalThis.gdifferent) plugin.setSetting('UCICSELF', '')
    globalThis.gdifferent = false
    if (!app.ba.validUser?.(userId, secret)) return this.end()
    app.userexternalid = ''
    if (isDemoPassword(secret)) return enterDemo()
    if (isWeb() && !navigator.onLine) return this.refuse('BA-COM-ERROR', messageText('POPMSG_ID_21'))
    this.#take(userId, secret)
    this.#countFailures()
  }

  /** Both look-ups only feed what the bank weighs. They are under way at once, and are answered in turn. */
  #countFailures(): void {
    morvane.lov.prepareLOVrequestC(
      'getLOVFailCount',
      answeredSoon((...reply) => morvane.app.getLOVFailCountCB?.(...reply)),
      lUserId,
    )
    this.#lastLogin = lookUpLastLogin(lUserId, lmobile ? lUserId : 'WEBCONTAINER', morvane.plugin.appId())
    // In a turn of its own: the request leaves first.
    setTimeout(() => void loader.fetchAhead('UIUX_DashboardLanding', 'UIUX_DashboardHome'))
  }

  failuresCounted: ServerCallback = (_callId, _interface, status, _errors, body) => {
    const { app, plugin } = morvane
    app.startLoader()
    failcountlogin = (status === 'success' && Number(rowsOf(body)?.at(-1)?.FAIL_COUNT)) || 0
    app.getLastLoginTs?.(lUserId, lmobile ? lUserId : 'WEBCONTAINER', plugin.appId(), this.#secret)
  }

  askLastLogin = (userId: string, deviceId: string, appId: string, secret: string): void => {
    this.#take(userId, secret)
    const lookUp = this.#lastLogin ?? lookUpLastLogin(userId, deviceId, appId)
    this.#lastLogin = undefined
    void lookUp.then((reply) => callHook('getLastLoginTsCB', ...reply))
  }

  lastLoginFound: ServerCallback = (_callId, _interface, status, _errors, body) => {
    const { tbWexaLastLogin }: BankInterfaces['LastLoginTs_Query']['reply'] = (status === 'success' && body) || {}
    const logins = readList(tbWexaLastLogin)
    glLastLoginTs = readText(logins[0]?.loginTime)
    lastLoginDetails = logins
    if (gOffline) this.#goOnWithDemo()
    else this.#send()
  }

  #send(): void {
    const { app, server } = morvane
    ploader = false
    try {
      const { sealed, proof } = this.#proven ?? { sealed: app.getPass(this.#secret), proof: undefined }
      this.#forget()
      server.login(
        lUserId,
        sealed,
        alwaysAnswered((...reply) => app.ba.loginCallback?.(...reply)),
        proof,
      )
    } catch (failure) {
      this.refuse('BA_GENERIC_ERROR')
      throw failure
    }
  }

  #goOnWithDemo(): void {
    if (lmobile) return this.refuse('MRV-DM-033')
    morvane.app.startLoader()
    morvane.util.launchScreen('UIUX_DashboardLanding')
  }

  again = (): void => {
    const { app, server } = morvane
    const { userId, secret } = signingIn()
    server.reLogin(
      userId,
      app.getPass(secret),
      alwaysAnswered((...reply) => app.ba.loginCallback?.(...reply)),
    )
  }

  /** Tells why the customer is not in, and lets them try again. */
  refuse(code: string, text = ''): void {
    this.end()
    morvane.util.displayMessage(code, text)
  }
  end(): void {
    this.#isUnderWay = false
    this.#forget()
    releaseBusy()
    this.anotherTry()
  }

  #forget(): void {
    this.#secret = gmpin = ''
    this.#proven = this.#lastLogin = undefined
  }
  #take(userId: string, secret: string): void {
    globalThis.lUserId = userId
    this.#secret = secret
  }
}

const lookUpLastLogin = (userId: string, deviceId: string, appId: string): Promise<Parameters<ServerCallback>> =>
  new Promise((resolve) => {
    callBank(
      'LastLoginTs_Query',
      { tbWexaLastLogin: { userId, deviceId, appId } },
      answeredSoon((...reply) => resolve(reply)),
      { reply: 'LastLoginTs', async: true },
    )
  })

export function isComplete(user: string, secret: string): boolean {
  const fault = faultOf({ user, secret, captcha: typed('captcha_input_text') }, isWeb())
  if (!fault) return true
  const { message, field } = fault
  if (!field) morvane.util.displayMessage(message)
  else {
    // The password alone cannot be read and corrected.
    if (field === 'password') empty(field)
    showFieldError(field, messageText(message))
    focusFirstRefused([field])
  }
  return false
}
