/*
 * Ties the screen where a signed-in customer changes a secret to the shared change that does the
 * work. Loading makes a new `change`, which saving and refreshing then use, so the load op has to
 * run before them. Completion, the `done` op and the back key share one way out, which also brings
 * back the footer.
 */
import { setShown } from '#core'
import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { takeDigits } from '../shared/controls/parts'
import { FingerprintCredential, refuseNonDigits, type SecretChange, signedInChange } from '../shared/credentials/kit'

const fingerprint = new FingerprintCredential(
  {
    table: ['checkFPTtablePassSuccess', 'checkFPTtablePassFail'],
    store: ['successUpdatePassInSecureStoreFPT', 'failureupdatePassInSecureStoreFPT'],
  },
  { promptBiometric: 'N' },
)
let change: SecretChange

function done(): void {
  morvane.app.common_launchscreen('UIUX_ProfileSettingsMain')
  setShown('footer', true)
}

const app = screenOps(
  {
    load_UIUX_ChangePassword: (): void => void (change = signedInChange(done, fingerprint)),
    digitsTyped: takeDigits,
    mpinvalidate: refuseNonDigits,
    savepassword: (): void => void change.submit(),
    refreshCredentials: (): void => change.secret.startAnew(),
    ...fingerprint.ops,
    done,
  },
  { window: { backPressed: backKey(done) } },
)
export type ChangePasswordOps = typeof app
