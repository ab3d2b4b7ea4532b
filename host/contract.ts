/**
 * What the native container offers the page, and what the browser hosts stand in for. All arguments are texts: a
 * record travels as its JSON. An operation with a record answers later, by calling the function that the record names
 * as `successCallback` or `failureCallback` with one result record.
 */
type Operation = (record: string) => void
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
  wipeOut: Operation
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
  refreshServerNonce: Operation
  setServerURL: (address: string) => void
  getServerToken: Getter
  download: (envelope: string, record: string) => void
  uploadToServer: (record: string, header: string) => void
  deleteLogFile: Signal
  logRuntimeDebugMsg: Operation
  setRemoteDebug: Operation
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
  getDeviceInformation: Operation
  getDeviceLocale: Operation
  getIP: Operation
  isContainerLoaded: Operation
  serialNum: Operation
  monitorNetwork: Operation
  startDownloadNotifier: Operation
}
interface Files {
  browserPlugin: Operation
  fileContent: Operation
  fileCreate: Operation
  fileDelete: Operation
  fileOpen: Operation
  saveBase64ToPdf: Operation
  fileToBase64: Operation
  getfileSize: Operation
  fileEncrypt: Operation
  fileDecrypt: Operation
  savereport: Operation
  docScanner: Operation
}
interface CameraAndCodes {
  startCameraUsingApi: Operation
  recordVideo: (fileName: string) => void
  barcodeScanner: (what: 'START' | 'STOP', record: string) => void
  barcodeScanFromGallery: (what: 'PHOTO', record: string) => void
  barcodeGen: Operation
  captureSignature: Operation
}
interface Places {
  getPresentLatLong: Operation
  startGpsLocationListener: Operation
  stoptGpsLocationListener: Operation
  geoFencing: Operation
  launchMap: Operation
  routeMap: Operation
  selectArea: Operation
  beaconMonitering: (what: 'START' | 'STOP', record: string) => void
  startAugReality: Operation
  reloadAugReality: Operation
}
interface People {
  fetchContact: Operation
  contactAddOperation: Operation
  contactDeleteOperation: Operation
  contactEditOperation: Operation
  contactSearchOperation: Operation
  makePhoneCall: (number: string) => void
  getCallLogs: Operation
  enableListener: Signal
  launchEmail: Operation
  sendSms: Operation
  startSMSReceiveListener: Signal
  stopSMSListener: Signal
  nativeShare: Operation
  openWhatsappApp: Operation
  openYoutubeApp: Operation
  startNotePad: (reference: string) => void
  authFacebook: Operation
  authGooglePlus: Operation
  authLinkedin: Operation
  twitterAuth: Operation
}
interface Secrets {
  biometricAvailability: Operation
  biometricAuth: Operation
  scanFinger: Operation
  storeSecurely: Operation
  retrieveSecurely: Operation
  storeCredentialSecurely: Operation
  encryptData: Operation
  decryptData: Operation
}
interface Views {
  launchWebview: Operation
  closeWebview: Operation
  openBrowser: Operation
  multiviewOpen: Operation
  multiviewClose: Operation
  showPushMessages: Operation
  deletePushMessages: Operation
  storagePlugin: Operation
  overrideEventsDefault: Operation
  appIdleTimeout: Operation
  lockScreenRotation: Operation
  unLockScreenRotation: Operation
  setOrientation: (mode: string) => void
  showSplash: Signal
  hideSplash: Signal
  closeApplication: Signal
  loadPage: (name: string) => void
  deleteSubApp: (name: string) => void
  upgradeApp: Operation
  currentVersion: (name: string) => void
  appInstructions: Operation
}
interface Senses {
  startAccelerometer: Operation
  stopAccelerometer: Operation
  startCompassListener: Operation
  stopCompassListener: Operation
  gestureSupportStart: Operation
  gestureSupportStop: Operation
  Vibrate: Operation
  speechToText: Operation
  startAudioPlugin: Operation
  setRingtone: Operation
  calendarPlugin: (record: string, dateFormat: string) => void
  calendarEventDelete: (record: string, dateFormat: string) => void
  /** Lets the customer pick a day, and writes it into the input of that id. */
  startDatePicker: (input: string) => void
  startCalendar: (event: string, description: string, time: string) => void
  sendNFC: Operation
  receiveNFC: Operation
  stopNFC: Operation
}

export interface AndroidBridge
  extends StartUp, Settings, Transport, Device, Files, CameraAndCodes, Places, People, Secrets, Views, Senses {}
export interface NativeServices {
  nativeServiceExt: Operation
}

/** The page `screens/Map.html?lang=<language>`, which the container opens in a view of its own and drives. */
export interface MapPage {
  /** Takes `markerInfo`. */
  showPosition: (record: string) => void
  getCurrentPosition: (position: MapPlace) => void
  initializmap: {
    /** Takes `fromLocation` and `toLocation`. */
    route: (record: string) => void
    /** Takes `radius` and `nearbyplaces`; then `locationlatitude` and `locationlongitude` of the centre. */
    select: (places: string, current: string) => void
  }
  /** What the container puts into the page. */
  markerLocation?: {
    /** Answered by `getCurrentPosition`. */
    getCurrLoc: Signal
    /** Takes `latitude` and `longitude` of the point that was picked. */
    fetchloc: (record: string) => void
  }
}
export interface MapPlace {
  readonly locationLatitude: number | string
  readonly locationLongitude: number | string
}

declare global {
  /** The window of a frame that shows the map. */
  type MapWindow = Window & MapPage
  var Android: AndroidBridge
  var NSService: NativeServices
  /** The middleware's answer to a HEAD, where the container has asked before the app's scripts were there. */
  var middlewareLook: Promise<Response | undefined> | undefined
}
