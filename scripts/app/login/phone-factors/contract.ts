import type { ReplyRecord, TableAnswer } from '#core'
import type { ServerCallback } from '#morvane'

/**
 * What the container tells of the phone's sensor:
 * NOTSUPPORTED, NOTCONFIGURED, FACEID, TOUCHID, or another one that reads fingers.
 */
export interface Sensor {
  readonly biometricStatus?: string
}
/** Android says why in words, iOS in codes. */
export interface SensorRefusal {
  readonly errorCode?: string
  readonly errorMessage?: string
}
/** What fingerprint login signs in with: the device's id and the sealed MPIN. */
interface StoredCredential {
  readonly userId?: string
  readonly password?: string
}
export interface FaceCapture {
  readonly capturedImgBase64: string
}
export interface FaceRegistration {
  /** The customer's face is registered at all, and on this phone. */
  readonly fetchFRSUserDetailresp?: ReplyRecord<{ readonly custY?: boolean; readonly custImeiY?: boolean }>
}

export interface FingerprintLoginOps {
  /** Shows whether fingerprint login is set up on this phone. */
  loginPageCheckFPTtable: () => void
  loginPageCheckFPTtableSuccess: (answer: TableAnswer) => void
  loginPageCheckFPTtableFail: (reply?: object) => void
  /** The customer wants to sign in by fingerprint. */
  DeviceCompactFPT: () => void
  checkDeviceCompactFPTSuccess: (sensor: Sensor) => void
  checkDeviceCompactFPTFail: (refusal: SensorRefusal) => void
  loadloginPageCheckFPTtable: () => void
  loadloginPageCheckFPTtableSuccess: (answer: TableAnswer) => void
  loadloginPageCheckFPTtableFail: (reply?: object) => void
  RegisteredLoginBiocheckSuccess: (sensor: Sensor) => void
  RegisteredLoginBiocheckFail: (refusal: SensorRefusal) => void
  /** Has the owner touch the sensor and signs in with what the phone keeps behind it. */
  RegisteredLoginBiocheck: () => void
  credentialRead: (credential: StoredCredential) => void
  FPTMpinCB: ServerCallback
}

export interface FaceLoginOps {
  checkIsFaceIdSupport: () => void
  checkSuccessAvailability: (sensor: Sensor) => void
  /** Finds out whether the customer's face is registered on this phone. */
  fetchFRSdetails: () => void
  /** The customer wants to sign in by face. */
  takePlimsy: () => void
  FRSUserCB: ServerCallback
  getAppVersionFRS: ServerCallback
  fetchFRSdetailsCBFRS: ServerCallback
  successFRS: (capture: FaceCapture) => void
  failFRS: (reply: { readonly error?: unknown }) => void
  valFaceIdIOS: () => void
  registerFPT: () => void
  successRegisterFPT: () => void
  failureRegisterFPT: (refusal?: SensorRefusal) => void
}

/** Binds the customer to the phone's new SIM card. `ReReg` starts it. */
interface SimBindingOps {
  OneTimePwd: ServerCallback
  mbconfirm2OTP: () => void
  TOTransferCB: ServerCallback
  backClickCB: ServerCallback
}

declare global {
  interface MorvaneApp extends Partial<FingerprintLoginOps>, Partial<FaceLoginOps>, Partial<SimBindingOps> {}
  interface BankInterfaces {
    FetchFrsUser: { request: { userId: string }; reply: FaceRegistration }
  }
  /** What an iPhone said of its sensor. */
  var isFaceRegStatus: string
  /** How the bank shall know this phone, where a deployment says so. */
  var devImei: string | undefined
}
