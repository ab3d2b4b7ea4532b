import {
  answeredBy,
  confirmedByOwner,
  fingerprintLogin,
  fingerprintTable,
  messageText,
  releaseBusy,
  runStatement,
  say,
} from '#core'
import { askWhetherKnown, isUnknownPhone, sendToFrontDoor } from './known-phone'
import type { FingerprintLoginOps, Sensor } from './contract'
import { faultOfSensor, tellRefusal } from './sensor'
import type { SignIn } from '../attempt/sign-in'

const showSetUp = (isSetUp: boolean): void =>
  void document.getElementById('login_Fingerprint_sec_col_div')?.classList.toggle('fptdisable', !isSetUp)

const whenUsable =
  (goOn: () => void) =>
  (sensor: Sensor): void => {
    const fault = faultOfSensor(sensor)
    if (fault) void say('BA_COM_ERROR', messageText(fault))
    else goOn()
  }
const refused: FingerprintLoginOps['checkDeviceCompactFPTFail'] = (refusal) =>
  void tellRefusal(refusal, 'FPT_MAX_ATTEMPT')

/** Nobody has set it up here: a customer of the bank may do so now. */
const offerSetUp = (): void => askWhetherKnown((...reply) => morvane.app.FPTMpinCB?.(...reply))

/**
 * From the press on the fingerprint button, each step started by the answer to the one before:
 *
 *     DeviceCompactFPT              can this phone read a finger?
 *     loadloginPageCheckFPTtable    is fingerprint login set up? If not: does the bank know the phone?
 *     RegisteredLoginBiocheck       the owner's finger opens what signs in
 */
export const fingerprintLoginOps = ({ signInBy }: SignIn): FingerprintLoginOps => ({
  loginPageCheckFPTtable: () => runStatement('loginPageCheckFPTtable', fingerprintTable.read),
  loginPageCheckFPTtableSuccess: (answer) => showSetUp(fingerprintLogin.read(answer)),
  loginPageCheckFPTtableFail: () => showSetUp(false),

  DeviceCompactFPT: () => {
    morvane.app.startLoader()
    morvane.plugin.biometricAvailability(answeredBy('checkDeviceCompactFPTSuccess', 'checkDeviceCompactFPTFail'))
  },
  checkDeviceCompactFPTSuccess: whenUsable(() => morvane.app.loadloginPageCheckFPTtable?.()),
  checkDeviceCompactFPTFail: refused,

  loadloginPageCheckFPTtable: () => runStatement('loadloginPageCheckFPTtable', fingerprintTable.read),
  loadloginPageCheckFPTtableSuccess: (answer) => {
    if (fingerprintLogin.read(answer))
      morvane.plugin.biometricAvailability(answeredBy('RegisteredLoginBiocheckSuccess', 'RegisteredLoginBiocheckFail'))
    else offerSetUp()
  },
  loadloginPageCheckFPTtableFail: () => {
    showSetUp(false)
    offerSetUp()
  },
  FPTMpinCB: (_callId, _interface, _status, errors) => {
    releaseBusy()
    if (isUnknownPhone(errors)) void sendToFrontDoor()
    else morvane.util.launchScreen('UIUX_Fingerprint')
  },

  RegisteredLoginBiocheckSuccess: whenUsable(() => morvane.app.RegisteredLoginBiocheck?.()),
  RegisteredLoginBiocheckFail: refused,
  RegisteredLoginBiocheck: () =>
    morvane.plugin.retrieveSecurely({
      userId: morvane.plugin.deviceId(),
      ...confirmedByOwner(true),
      ...answeredBy('credentialRead', 'RegisteredLoginBiocheckFail'),
    }),
  credentialRead: ({ password }) => {
    if (password) signInBy({ mode: MPIN, sealed: password, proof: 'Y' })
    else void say('FPT_NOTHING_KEPT')
  },
})
