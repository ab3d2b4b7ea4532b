import type { ServerCallback, ServerError, ServerStatus } from '../contract'

type SignIn = (userId: string, pin: string, callback?: ServerCallback, isBiometric?: string) => void

interface SessionOps {
  login: SignIn
  reLogin: SignIn
  /** Sends the login again as the last one went, with the code that the customer got. */
  otp_cb: (userId: string, pin: string) => void
  loginProcess: (
    userId: string,
    password: string,
    prelogin: string,
    callback?: ServerCallback,
    isBiometric?: string,
  ) => void
  loginProcessCallBack: ServerCallback
  loginFinished: ServerCallback
  populateUserPreferences: (body: object | null) => void
  /** Signs out here whatever the bank says; the callback gets what it said. */
  logout: (callback?: ServerCallback) => void
  logoutCB: ServerCallback
  refreshServerNonceSuccess: () => void
  refreshServerNonceFailure: (errors?: unknown) => void
}

interface SessionState {
  loginCB: ServerCallback | undefined
  relogin: string
  loginCallBackUserFucntion: ServerCallback | undefined
  logoutCallBackUserFucntion: ServerCallback | undefined
  logoutResponseBackup: LogoutReply | undefined
  /** What the last password change was asked for; never the passwords. */
  requeststore: { reqjsonstr?: { readonly userId: string; readonly callback: ServerCallback | undefined } }
}
interface LogoutReply {
  readonly pcallid: string
  readonly pifaceid: string
  readonly pstatus: ServerStatus
  readonly perrorCode: readonly ServerError[]
  readonly prespobj: Record<string, unknown> | null
}

interface CredentialOps {
  changePassword: (
    userId: string | undefined,
    oldPassword: string,
    newPassword: string,
    confirmation: string,
    callback?: ServerCallback,
  ) => void
  changeUserPassword: (
    userId: string | undefined,
    oldPassword: string,
    newPassword: string,
    callback?: ServerCallback,
  ) => void
  forgotPassword: (email: string, phone: string, password: string, callback?: ServerCallback) => void
  validateOTP: (otp: string, callback?: ServerCallback) => void
  validateandProcessOTP: (reference: string, otp: string, callback?: ServerCallback) => void
  fetchBeaconDetails: (appId: string, callback?: ServerCallback) => void
  insertBeaconDetails: (appId: string, deviceId: string, callback?: ServerCallback) => void
  updateBeaconDetails: (id: string, status: string, callback?: ServerCallback) => void
  fetchAugumentedRealityDetails: (details: object, callback?: ServerCallback) => void
}

declare global {
  interface MorvaneServer extends SessionOps, SessionState, CredentialOps {}
}
