import { callBank, isFree, releaseBusy } from '#core'
import { screenOps, type ServerCallback } from '#morvane'
import { changeRules, FingerprintCredential, NewSecret, type SecretRules, tell } from '../shared/credentials/kit'

/** A new password or MPIN in the place of one that has expired. */
const boxes = (stem: string): string[] => [1, 2, 3, 4].map((digit) => `${stem}${digit}`)
const kinds: Readonly<Record<SecretRules['kind'], SecretRules & { readonly done: string }>> = {
  password: {
    ...changeRules.password,
    fields: { current: ['currpass'], wanted: ['newpass'], again: ['confpass'] },
    done: 'INFO_PSWD_CHNGD_SUCESS',
  },
  mpin: {
    ...changeRules.mpin,
    fields: { current: boxes('oldmpin'), wanted: boxes('newmpin'), again: boxes('confmpin') },
    done: 'POPMSG_ID_10',
  },
}
const rules = kinds[morvane.app.retrieveContent('DEVICETYPE') === 'WEB' ? 'password' : 'mpin']
const fingerprint = new FingerprintCredential({
  table: ['fingerprintTableRead', 'fingerprintTableUnread'],
  store: ['fingerprintMpinKept', 'fingerprintMpinRefused'],
})
let secret: NewSecret
/** The new secret, while its change is under way. */
let wanted: string | undefined

function change(): void {
  const entry = wanted === undefined && secret.check()
  if (!entry) return
  wanted = entry.wanted
  morvane.app.startLoader()
  morvane.server.changePassword(
    morvane.app.retrieveContent('CP_USERID') ?? '',
    entry.current,
    entry.wanted,
    entry.again,
    (...reply) => app.ChangePasswordCallBack(...reply),
  )
}

const changed: ServerCallback = (_callId, _interface, status, errors, body) => {
  const taken = wanted ?? ''
  wanted = undefined
  releaseBusy()
  if (status !== 'success')
    return void tell(secret.refusal(errors, () => ({ code: 'SI_VIEW_GENERIC_ERROR' }))).then(() =>
      app.failureCallBack(),
    )
  const verdict = (body?.changePasswordResponse as { status?: string } | undefined)?.status
  if (verdict !== 'success')
    return morvane.util.displayMessage('BA_LOGIN_ERR_PWD_CHANGED_FAILED', () => app.failureCallBack())
  morvane.app.storeContent('isTransactionCompleted', true)
  document.getElementById('fgp_containerKeyboard_main')?.classList.add('dispnone')
  const refreshed = rules.kind === 'mpin' ? fingerprint.refresh(taken) : undefined
  void tell({ code: rules.done })
    .then(refreshed)
    .then(() => app.successCallBack())
  document.getElementById('popup_content')?.classList.add('info')
  callBank('ChangePasswordMessage', { MSG: {} }, app.chPassCb, { callId: 'ChPass', async: true })
}

function leave(): void {
  morvane.util.launchScreen('UIUX_LOGIN')
}

const app = screenOps(
  {
    load_UIUX_ChangePasswordPrelogin: () => {
      secret = new NewSecret(rules)
      globalThis.forgotPasswordID = 'currpass'
      morvane.app.checkingDeviceMode()
    },
    UIUX_ChangePasswordPrelogin_Shown: () => secret.startAnew(),
    validatepassword: change,
    validatempin: change,
    changepasswordfunc: change,
    ChangePasswordCallBack: changed,
    ...fingerprint.ops,
    chPassCb: () => {},
    successCallBack: (): void => {
      const { app: bank } = morvane
      if (bank.retrieveContent('EXPIREDPASSWORD') !== 'true') return bank.logoutDisplay()
      bank.storeContent('EXPIREDPASSWORD', '')
      leave()
    },
    failureCallBack: (): void => secret.startAnew(),
    refreshCredentials: (): void => secret.startAnew(),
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
