import { callBank } from '#core'
import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/back-key'
import { byId, leadToNextPin, whenGone } from '../shared/controls/parts'
import { changeRules, FingerprintCredential, SecretChange } from '../shared/credentials/kit'
import { forgetExpired } from './password/expired'

/** A new password or MPIN in the place of one that has expired. */
const boxes = (stem: string): string[] => [1, 2, 3, 4].map((digit) => `${stem}${digit}`)
const fingerprint = new FingerprintCredential({
  table: ['fingerprintTableRead', 'fingerprintTableUnread'],
  store: ['fingerprintMpinKept', 'fingerprintMpinRefused'],
})
const kinds = {
  password: { ...changeRules.password, fields: { current: ['currpass'], wanted: ['newpass'], again: ['confpass'] } },
  mpin: {
    ...changeRules.mpin,
    fields: { current: boxes('oldmpin'), wanted: boxes('newmpin'), again: boxes('confmpin') },
    fingerprint,
  },
}
let change: SecretChange

const submit = (): void => void change.submit()
const leave = (): void => morvane.util.launchScreen('UIUX_LOGIN')

const app = screenOps(
  {
    load_UIUX_ChangePasswordPrelogin: (): void => {
      change = new SecretChange({
        ...kinds[morvane.app.retrieveContent('DEVICETYPE') === 'WEB' ? 'password' : 'mpin'],
        report: () => callBank('ChangePasswordMessage', { MSG: {} }, app.chPassCb, { callId: 'ChPass', async: true }),
      })
      // A device that is turned builds this screen anew: the change is still the same customer's.
      whenGone(byId('confButtonRow'), () => document.getElementById('confButtonRow') ?? forgetExpired())
      globalThis.forgotPasswordID = 'currpass'
      morvane.app.checkingDeviceMode()
    },
    UIUX_ChangePasswordPrelogin_Shown: (): void => change.secret.startAnew(),
    nextPin: (box: HTMLInputElement): void => leadToNextPin(['oldmpin', 'newmpin', 'confmpin'], box),
    validatepassword: submit,
    validatempin: submit,
    changepasswordfunc: submit,
    ...fingerprint.ops,
    chPassCb: (): void => {},
    refreshCredentials: (): void => change.secret.startAnew(),
    cancelpass: leave,
    cancelmpin: leave,
    cancelfunc: leave,
    backclickfunc: leave,
    done: leave,
    backClickEvent: leave,
  },
  { window: { backPressed: backKey(leave) } },
)
export type ChangePasswordPreloginOps = typeof app
