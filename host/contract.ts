/**
 * What the native container offers the page, and what the browser hosts stand in for. All arguments are texts: a
 * record travels as its JSON. An operation with a record answers later, by calling the function that the record names
 * as `successCallback` or `failureCallback` with one result record.
 */
type Order = (record: string) => void
type Signal = () => void
type Getter = () => string

interface StartUp {
  initLocalStorage: Signal
  setDisplayInfo: Signal
  lockRotationByDefault: Signal
  loadFirstPage: Signal
  getFirstPage: Getter
  getScreenMap: Getter
  setScreenMapping: (map: string) => void
  getOtpflag: Getter
  getOTP: (userId: string, pin: string) => string
  wipeOut: Order
}
interface Settings {
  getSettingsValue: (key: string) => string
  setSetting: (key: string, value: string) => void
  setSettingsValue: (settings: string) => void
  getAllSettingsValue: (settings: string) => string
}
interface Transport {
  login: (envelope: string, call: string) => void
  changePassword: (envelope: string, call: string) => void
  nativeCallServer: (envelope: string, call: string) => void
  refreshServerNonce: Order
  setServerURL: (address: string) => void
  getServerToken: Getter
  download: (envelope: string, record: string) => void
  uploadToServer: (record: string, header: string) => void
  deleteLogFile: Signal
  logRuntimeDebugMsg: Order
  setRemoteDebug: Order
}
interface Device {
  getDeviceType: Getter
  getDevice: Getter
  getPPI: Getter
  getScreenSize: Getter
  getUUID: Getter
  getAppVersion: Getter
  getBuildversion: Getter
  isAnimationSupported: Getter
  wifiStrength: Getter
  testConnection: Signal
  hashSHA256: (text: string, salt: string) => string
  getDeviceInformation: Order
  getDeviceLocale: Order
  getIP: Order
  isContainerLoaded: Order
  serialNum: Order
  monitorNetwork: Order
  startDownloadNotifier: Order
}
interface Files {
  browserPlugin: Order
  fileContent: Order
  fileCreate: Order
  fileDelete: Order
  fileOpen: Order
  saveBase64ToPdf: Order
  fileToBase64: Order
  getfileSize: Order
  fileEncrypt: Order
  fileDecrypt: Order
  savereport: Order
  docScanner: Order
}
interface CameraAndCodes {
  startCameraUsingApi: Order
  recordVideo: (fileName: string) => void
  barcodeScanner: (what: 'START' | 'STOP', record: string) => void
  barcodeScanFromGallery: (what: 'PHOTO', record: string) => void
  barcodeGen: Order
  captureSignature: Order
}
interface Places {
  getPresentLatLong: Order
  startGpsLocationListener: Order
  stoptGpsLocationListener: Order
  geoFencing: Order
  launchMap: Order
  routeMap: Order
  selectArea: Order
  beaconMonitering: (what: 'START' | 'STOP', record: string) => void
  startAugReality: Order
  reloadAugReality: Order
}
interface People {
  fetchContact: Order
  contactAddOperation: Order
  contactDeleteOperation: Order
  contactEditOperation: Order
  contactSearchOperation: Order
  makePhoneCall: (number: string) => void
  getCallLogs: Order
  enableListener: Signal
  launchEmail: Order
  sendSms: Order
  startSMSReceiveListener: Signal
  stopSMSListener: Signal
  nativeShare: Order
  openWhatsappApp: Order
  openYoutubeApp: Order
  startNotePad: (reference: string) => void
  authFacebook: Order
  authGooglePlus: Order
  authLinkedin: Order
  twitterAuth: Order
}
interface Secrets {
  biometricAvailability: Order
  biometricAuth: Order
  scanFinger: Order
  storeSecurely: Order
  retrieveSecurely: Order
  storeCredentialSecurely: Order
  encryptData: Order
  decryptData: Order
}
interface Views {
  launchWebview: Order
  closeWebview: Order
  openBrowser: Order
  multiviewOpen: Order
  multiviewClose: Order
  showPushMessages: Order
  deletePushMessages: Order
  storagePlugin: Order
  overrideEventsDefault: Order
  appIdleTimeout: Order
  lockScreenRotation: Order
  unLockScreenRotation: Order
  setOrientation: (mode: string) => void
  showSplash: Signal
  hideSplash: Signal
  closeApplication: Signal
  loadPage: (name: string) => void
  deleteSubApp: (name: string) => void
  upgradeApp: Order
  currentVersion: (name: string) => void
  appInstructions: Order
}
interface Senses {
  startAccelerometer: Order
  stopAccelerometer: Order
  startCompassListener: Order
  stopCompassListener: Order
  gestureSupportStart: Order
  gestureSupportStop: Order
  Vibrate: Order
  speechToText: Order
  startAudioPlugin: Order
  setRingtone: Order
  calendarPlugin: (record: string, dateFormat: string) => void
  calendarEventDelete: (record: string, dateFormat: string) => void
  startCalendar: (event: string, description: string, time: string) => void
  sendNFC: Order
  receiveNFC: Order
  stopNFC: Order
}

export interface AndroidBridge
  extends StartUp, Settings, Transport, Device, Files, CameraAndCodes, Places, People, Secrets, Views, Senses {}
export interface NativeServices {
  nativeServiceExt: Order
}

declare global {
  var Android: AndroidBridge
  var NSService: NativeServices
}
