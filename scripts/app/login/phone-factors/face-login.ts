import {
  answeredBy,
  callBank,
  captureFace,
  captureFault,
  keepCredential,
  messageText,
  readRecord,
  releaseBusy,
  say,
  setShown,
} from '#core'
import { guard, type ServerCallback } from '#morvane'
import { deviceUser } from '../attempt/entry'
import { askWhetherKnown, isUnknownPhone, sendToFrontDoor } from './known-phone'
import type { FaceLoginOps, FaceRegistration } from './contract'
import type { SignIn } from '../attempt/sign-in'

/** Fills the place of a password where the sensor alone counts; no credential of the customer. */
const noPassword = '5283'

/** An answer without the registration leaves what is known. */
function keepRegistration(status: string, body: FaceRegistration | null): void {
  const registration = status === 'success' ? readRecord(body?.fetchFRSUserDetailresp) : undefined
  if (registration)
    Object.assign(globalThis, { lFrsCustReg: registration.custY === true, lFrsReg: registration.custImeiY === true })
}

function fetchRegistration(isWaitedFor: boolean, answered: ServerCallback): void {
  callBank('FetchFrsUser', { userId: morvane.plugin.deviceId() }, answered, { async: !isWaitedFor })
}

/** A step of the iPhone's road that fails leads back to the MPIN. */
const byFaceId = (signIn: SignIn, step: () => void) => (): void => {
  if (!guard('Face ID', () => (step(), true))) signIn.refuse('POPMSG_ID_29')
}

function showWays(sensor: string): void {
  for (const row of ['section_row_10_sec_row_div', 'section_row_11_sec_row_div']) setShown(row, true)
  setShown('login_Facial_sec_col_div', sensor !== 'TOUCHID')
}

/**
 * From the press on the face button. Android compares a picture at the bank; an iPhone knows its owner itself:
 *
 *     takePlimsy            does the bank know the phone?        valFaceIdIOS      the iPhone confirms its owner
 *     getAppVersionFRS      may this build still sign in?        registerFPT       and keeps an entry for them
 *     fetchFRSdetailsCBFRS  is the face registered here?
 *     successFRS            the picture signs in                 successRegisterFPT
 */
export const faceLoginOps = (signIn: SignIn): FaceLoginOps => ({
  checkIsFaceIdSupport: () => morvane.plugin.biometricAvailability(answeredBy('checkSuccessAvailability')),
  checkSuccessAvailability: ({ biometricStatus = '' }) => {
    isFaceRegStatus = biometricStatus
    if (biometricStatus === FACEID) isFaceSupport = lFrsReg = true
    showWays(biometricStatus)
  },
  fetchFRSdetails: () => {
    showWays('')
    fetchRegistration(false, (_callId, _interface, status, _errors, body) => keepRegistration(status, body))
  },

  takePlimsy: () => {
    morvane.app.startLoader()
    if (isAndroid) askWhetherKnown((...reply) => morvane.app.FRSUserCB?.(...reply))
    else morvane.app.valFaceIdIOS?.()
  },
  FRSUserCB: (_callId, _interface, _status, errors) => {
    const { app } = morvane
    if (isUnknownPhone(errors)) return void sendToFrontDoor()
    callBank('AppVersion', app.getJSONfileData('AppVersion') || {}, (...reply) => app.getAppVersionFRS?.(...reply), {
      callId: 'getVersion',
    })
  },
  getAppVersionFRS: (...reply) => {
    morvane.app.getAppVersion?.(...reply)
    if (!signIn.isTooOld()) fetchRegistration(true, (...answer) => morvane.app.fetchFRSdetailsCBFRS?.(...answer))
  },
  fetchFRSdetailsCBFRS: (_callId, _interface, status, _errors, body) => {
    releaseBusy()
    keepRegistration(status, body)
    if (lFrsReg) captureFace(answeredBy('successFRS', 'failFRS'))
    else if (status === 'success') void say('BA_COM_INFO', messageText('FACE_NOT_REGISTERED'))
    else void say('BA_GENERIC_ERROR')
  },
  successFRS: ({ capturedImgBase64 }) => signIn.signInBy({ mode: FRS, sealed: '', proof: capturedImgBase64 }),
  failFRS: ({ error }) => void say('BA_COM_ERROR', captureFault(error)),

  // Keeping an entry proves nothing: the iPhone itself must have known the face before.
  valFaceIdIOS: byFaceId(signIn, () => morvane.plugin.biometricAuth(answeredBy('registerFPT', 'failureRegisterFPT'))),
  registerFPT: byFaceId(signIn, () =>
    keepCredential(
      { userId: deviceUser(), password: noPassword },
      false,
      answeredBy('successRegisterFPT', 'failureRegisterFPT'),
    ),
  ),
  successRegisterFPT: byFaceId(signIn, () => {
    faceLoginMode = FACEID
    signIn.signInBy({ mode: FACEID, sealed: '', proof: 'Y' })
  }),
  failureRegisterFPT: () => void say('BA_COM_ERROR', messageText('POPMSG_ID_297')),
})
