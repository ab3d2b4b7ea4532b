import type { ServerCallback } from '#morvane'

/** The bank's answer to a login. */
export interface LoginResponse {
  readonly status: 'true' | 'false'
  readonly userId?: string
  readonly userName?: string
  readonly extIdentifier?: string
  /** The login before this one, as "yyyy-MM-dd HH:mm:ss"; empty for the first. */
  readonly lastLogin?: string
  readonly customerNo?: string
  readonly mobile?: string
  readonly emailId?: string
  /** "Y" when the phone has another SIM card than the one the customer is bound to. */
  readonly simChanged?: string
}

/** What the login page starts and answers; other screens and the container call it by name. */
interface SignInOps {
  /**
   * Checks the entry and looks up what the bank knows of earlier logins; false when this build of the app is too old.
   */
  loginCall: () => false | void
  getLOVFailCountCB: ServerCallback
  getLastLoginTs: (userId: string, deviceId: string, appId: string, secret: string) => void
  getLastLoginTsCB: ServerCallback
  LastLoginDataCall: () => void
  LastLoginDataCB: ServerCallback
  getPwdChangedTsCB: ServerCallback
  /** The bank's word on this build of the app. */
  getAppVersion: ServerCallback
  userChecked: ServerCallback
  BannerCB: ServerCallback
  /** Lets the back key reach the page. */
  startEvent: () => void
  successCallBackDevice: (device: DeviceStatus) => void
  failureCallBackDevice: (reply?: unknown) => void
  passwordExpCallback: () => void
  /** The app's page in the phone's store. */
  redirectToStore: () => void
  /** Binds the customer to the phone's new SIM card. */
  ReReg: () => void
}
export interface DeviceStatus {
  /** "WIFI", "No-Connection" and others. */
  readonly connectionType?: string
}

interface StepUpOps {
  /** Asks the bank whether this login needs an OTP. */
  adaptiveAuth: () => void
  adaptiveAuthCallBack: ServerCallback
  adaptiveAuthConfirmOTP: () => void
  ConfirmOTPCB: ServerCallback
  reSendOtp: () => void
  adaptiveAuthCancelOTP: () => void
  adaptiveAuthCancelOTP_IB: () => void
  adaptiveAuthCancelOTPcheck: (confirmed: unknown) => void
  adaptiveAuthCancelOTPCB: ServerCallback
}

interface LoginPageOps {
  generateCaptcha: () => void
  generateCaptchaCallback: ServerCallback
  validateCaptchaCallback: ServerCallback
  getSelectedLanguage: () => string
  /** The language has been chosen. */
  refreshAfterSelect: () => void
}

/** What leads away from the pages before login. */
interface WayOps {
  loadSiteMap: () => void
  redirecttoAtmLocator: (confirmed: unknown) => void
  slideHotList: () => void
  redirecttoDealNook: (confirmed: unknown) => void
  appStoreSuccess: () => void
  appStoreFailure: () => void
}

/** The container's answers carry what each of its services says. */
interface DeviceCheckOps {
  checkAppSetToken: () => void
  deviceDetails_Success: (answer: { readonly status?: string }) => void
  deviceDetails_Failure: (answer?: unknown) => void
  isVerifyAppEnabled: () => void
  isVerifyAppEnabledSuccess: (answer: { readonly isVerifyAppEnabled?: boolean }) => void
  isVerifyAppEnabledFailure: (answer?: unknown) => void
  device: () => void
  getWifiSuccess: (device: DeviceStatus) => void
  getWifiFailure: (answer?: unknown) => void
  getWifiStatus: () => void
  getWifiStatusSuccess: (answer: { readonly WifiStatus?: string }) => void
  getWifiStatusFailure: (answer?: unknown) => void
  verifyWifiMsg: () => void
}

interface LoginKeypadOps {
  /** Every key of the keypad. */
  FirstLaunchMpin: (key: HTMLElement, event: Event) => void
  /** Masks one digit. */
  setInputBackground: (prefix: string, box: number) => void
  /** Takes the last digit back. */
  clearInputBackground: (prefix: string, box: number) => void
  openkeyPad: () => void
  closempinrow: () => void
  /** Switches between the keypad in its place and keys that float. */
  noFunLogin: () => void
}

/** Stay at hand for the rest of the session. */
interface CustomerTypeOps {
  getMFIDetailsCb: ServerCallback
  setCustomerType: () => void
  /** Records after a registration which channels a customer may use; the flag of a microfinance customer is "1". */
  saveMFIDetails: (ucic: string, mfiFlag: string | undefined, ibEnabled: string, mbEnabled: string) => void
  saveMFIDetailsCallback: ServerCallback
  /** Product codes of the customer's accounts of a kind. */
  getCASA_Fd_Rd_Details: (type: string) => readonly string[] | undefined
  /** Fetches what mandate holders of NRE and NRO accounts may do. */
  loadNreScreenStatus: () => void
  commaSeparatedStringtoArrWithTrim: (
    value: string | undefined,
    separator: string,
  ) => readonly string[] | string | undefined
  isValueExistInArr: (list: readonly string[] | undefined, value: string | undefined) => boolean
}

declare global {
  interface PublishedKeys {
    isExecuteCaptchaOnce: boolean
  }
  interface MorvaneApp
    extends
      Partial<SignInOps>,
      Partial<StepUpOps>,
      Partial<LoginPageOps>,
      Partial<LoginKeypadOps>,
      Partial<WayOps>,
      Partial<DeviceCheckOps>,
      Partial<CustomerTypeOps> {}
  interface MorvaneBa {
    signin?: () => void
    /** Tells what is missing in the entry. */
    validUser?: (userName: string, secret: string) => boolean
    /** Signs the same customer in again, without checks and look-ups. */
    relogin?: () => void
    loginCallback?: ServerCallback
  }
  interface ContentKeys {
    /** Whose expired password or MPIN is changed, on which layout ("WEB" or "MOBILE"), and "true" until it is done. */
    CP_USERID: string
    DEVICETYPE: string
    EXPIREDPASSWORD: string
    /** What a customer has forgotten: "UID" the user id, "PWD" the password or MPIN. */
    Type: string
    /** A new captcha picture keeps the user id. */
    refreshFlag: boolean
    /** The page comes back with it in another language. */
    TYPEDUSERID: string
  }

  interface BankInterfaces {}

  /** Digits typed so far, the last filled box, and whether they can be read. */
  var gMPINNew: string, gClickcount: number, gShowpass: boolean
  /** Keys of the keypad float across the screen. */
  var funlogin: boolean
  /** Who is signing in. */
  var lUserId: string
  /** Failed logins, as the bank counts them. */
  var failcountlogin: number
  /** "False" when this build of the app may not sign in any more. */
  var loginAllowedFlag: string
  /** A sign-in waits for the device's answer. */
  var pLoginCallFlag: boolean
  /** Another customer than the last one is about to sign in on this phone. */
  var gdifferent: boolean | undefined
  var gProfileCount: number
  /** The phone's container has finished its start-up. */
  var APPTOKENSET: boolean
  /** The phone checks its apps, and its network is safe. */
  var isVerify: boolean, getWifiStatus: boolean
  /** The next OTP replaces one that has run out. */
  var RegenerateKey: boolean
}
