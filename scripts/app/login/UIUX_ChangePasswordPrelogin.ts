import { callBank, isFree, releaseBusy } from '#core'
import { screenOps, type ServerCallback, type ServerError } from '#morvane'
import { changeFault, type Change, type Part } from './password/credential-checks'
import { empty, typed } from './attempt/entry'

/** A new password or MPIN in the place of one that has expired. */
interface Kind {
  readonly fields: Readonly<Record<Part, readonly string[]>>
  readonly messages: string
  readonly done: string
  readonly isWeak?: (pin: string) => boolean
  /** The message for a code of the bank. */
  readonly refusal: (code: string, reason: string) => string
}
const boxes = (stem: string): string[] => [1, 2, 3, 4].map((digit) => `${stem}${digit}`)
const rulesTold = 'Your new password should contain'
const kinds: Readonly<Record<'password' | 'mpin', Kind>> = {
  password: {
    fields: { current: ['currpass'], wanted: ['newpass'], again: ['confpass'] },
    messages: 'BA_LOGIN_ERR',
    done: 'INFO_PSWD_CHNGD_SUCESS',
    refusal: (code, reason) => (code === 'MRV-DM-033' && reason.includes(rulesTold) ? 'BA_PWD_LOGIC_ERR' : code),
  },
  mpin: {
    fields: { current: boxes('oldmpin'), wanted: boxes('newmpin'), again: boxes('confmpin') },
    messages: 'BA_LOGIN_MB_ERR',
    done: 'POPMSG_ID_10',
    isWeak: (pin) => !morvane.app.mpinPasswordCriteriaCheck(pin),
    refusal: (code) => code.replace('-DM-', '-MB-'),
  },
}
const kind = kinds[morvane.app.retrieveContent('DEVICETYPE') === 'WEB' ? 'password' : 'mpin']
const parts: readonly Part[] = ['current', 'wanted', 'again']
const knownCodes = ['MRV-DM-032', 'MRV-DM-033', 'MRV-DM-034']
let isUnderWay = false

/** The on-screen keyboard writes into the first field that is to be filled again. */
function startAnew(emptied: readonly Part[] = parts): void {
  empty(...emptied.flatMap((part) => kind.fields[part]))
  const first = kind.fields[emptied[0]!][0]!
  globalThis.forgotPasswordID = first
  document.getElementById(first)?.focus()
}

function change(): void {
  const { server, util } = morvane
  if (isUnderWay) return
  const read = (part: Part): string => kind.fields[part].map(typed).join('')
  const entry: Change = { current: read('current'), wanted: read('wanted'), again: read('again') }
  const fault = changeFault(entry, kind.messages, kind.isWeak)
  if (fault) {
    if (!fault.later) startAnew(fault.empties)
    return util.displayMessage(fault.message, '', () => fault.later && startAnew())
  }
  isUnderWay = true
  morvane.app.startLoader()
  server.changePassword(
    morvane.app.retrieveContent('CP_USERID') ?? '',
    entry.current,
    entry.wanted,
    entry.again,
    (...reply) => app.ChangePasswordCallBack(...reply),
  )
}

const changed: ServerCallback = (_callId, _interface, status, errors, body) => {
  isUnderWay = false
  releaseBusy()
  if (status !== 'success') return refused(errors)
  const verdict = (body?.changePasswordResponse as { status?: string } | undefined)?.status
  if (verdict !== 'success')
    return morvane.util.displayMessage('BA_LOGIN_ERR_PWD_CHANGED_FAILED', () => app.failureCallBack())
  morvane.app.storeContent('isTransactionCompleted', true)
  document.getElementById('fgp_containerKeyboard_main')?.classList.add('dispnone')
  morvane.util.displayMessage(kind.done, () => app.successCallBack())
  document.getElementById('popup_content')?.classList.add('info')
  callBank('ChangePasswordMessage', { MSG: {} }, app.chPassCb, { callId: 'ChPass', async: true })
}

function refused([error]: readonly ServerError[]): void {
  const { errorCode = '', errorMessage = '' } = error ?? {}
  const message = knownCodes.includes(errorCode)
    ? kind.refusal(errorCode, errorMessage)
    : errorCode === 'REX_0'
      ? 'ERR_UNABL_CHNG_PWD'
      : 'SI_VIEW_GENERIC_ERROR'
  morvane.util.displayMessage(message, () => app.failureCallBack())
}

function leave(): void {
  morvane.util.launchScreen('UIUX_LOGIN')
}

const app = screenOps(
  {
    load_UIUX_ChangePasswordPrelogin: () => {
      globalThis.forgotPasswordID = 'currpass'
      morvane.app.checkingDeviceMode()
    },
    UIUX_ChangePasswordPrelogin_Shown: () => startAnew(),
    validatepassword: change,
    validatempin: change,
    changepasswordfunc: change,
    ChangePasswordCallBack: changed,
    chPassCb: () => {},
    successCallBack: (): void => {
      const { app: bank } = morvane
      if (bank.retrieveContent('EXPIREDPASSWORD') !== 'true') return bank.logoutDisplay()
      bank.storeContent('EXPIREDPASSWORD', '')
      leave()
    },
    failureCallBack: (): void => startAnew(),
    refreshCredentials: (): void => startAnew(),
    cancelpass: leave,
    cancelmpin: leave,
    cancelfunc: leave,
    backclickfunc: leave,
    done: leave,
    backClickEvent: leave,
  },
  { window: { backPressed: () => isFree() && leave() } },
)
export type ChangePasswordPreloginOps = typeof app
