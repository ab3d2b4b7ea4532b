import type { PluginRequest } from '../contract'

/**
 * An order to the device. It returns at once; the container then calls the function that the request names as
 * `successCallback` or `failureCallback`, with one record. A request that the device could not use is refused with its
 * message, and neither the container nor a callback is called.
 */
export type Order = (request: PluginRequest) => void
type Getter = () => string
type Signal = () => void

interface FileOrders {
  /** Lets the customer pick a file: answers `filePath`. */
  filebrowser: Order
  fileContent: Order
  fileCreate: Order
  fileDelete: Order
  /** Opens a saved file in the device's viewer: `directory` with `fileName` on Android, with `filePath` on iOS. */
  openFile: Order
  /** Saves `base64` as `fileName` with `extension` in the folder `filePath`: answers the saved file's `filePath`. */
  saveBase64ToPdf: Order
  fileToBase64: Order
  getfileSize: Order
  fileEncrypt: Order
  fileDecrypt: Order
  saveReport: Order
  docScanner: Order
}

interface CameraOrders {
  /**
   * Takes or picks a picture. By `action`: "base64" answers `encodedImage`; "srcBase64" also puts it into the image
   * `htmlId`; "save" answers the `path` of the file `fileName`; "srcUrl" puts that file into the image `htmlId`.
   */
  camera: Order
  /** Puts a picture into the image element that it names. */
  showBase64Image: (picture: { readonly htmlId: string; readonly encodedImage: string }) => void
  videoRecording: (fileName: string) => void
  startBarcodeScan: Order
  stopBarcodeScan: Order
  barcodeFromGallery: Order
  barcodeGen: Order
  signaturePad: Order
}

interface PlaceOrders {
  /** Answers `latitude` and `longitude`. */
  getLocation: Order
  startUpdatingLocation: Order
  stopUpdatingLocation: Order
  geofencing: Order
  loadMap: Order
  drivingDirection: Order
  locationSelector: Order
  startBeacon: Order
  stopBeacon: Order
  startAugReality: Order
  reloadAugReality: (places?: readonly object[]) => void
}

interface PeopleOrders {
  /** Lets the customer pick a contact: its numbers come back as `phoneno` or `phoneNo`. */
  fetchContact: Order
  contactAdd: Order
  contactDelete: Order
  contactEdit: Order
  contactSearch: Order
  call: (phoneNumber: string) => void
  getCallLogs: Order
  startCallListener: Signal
  smsSend: Order
  nativeShare: Order
  Whatsapp: Order
  youtube: Order
  captureNotes: (reference: string) => void
  facebookLogin: Order
  googleLogin: Order
  linkedinLogin: Order
  twitterLogin: Order
}

interface SecretOrders {
  /** Answers `biometricStatus`: NOTSUPPORTED, NOTCONFIGURED, FACEID, TOUCHID or another usable sensor. */
  biometricAvailability: Order
  /** Has the face or fingerprint of the owner confirmed by the device itself. */
  biometricAuth: Order
  scanFinger: Order
  storeSecurely: Order
  retrieveSecurely: Order
  /** Keeps `userId` and `password` behind the device's face or fingerprint. */
  storeCredentialSecurely: Order
  encryptData: Order
  decryptData: Order
  hashSHA256: (text: string, salt: string) => string
  /** Services of the container's own extensions, by `action`: face capture, SIM cards, camera permission, Wi-Fi. */
  nativeServiceExt: Order
}

interface ViewOrders {
  /** Opens a page above the app; its callbacks run when it is closed or fails. */
  launchWebview: Order
  closeWebview: Order
  /** Opens an address in the device's browser. */
  openUrl: Order
  multiviewOpen: Order
  multiviewClose: Order
  showSplash: Signal
  hideSplash: Signal
  setCursorBusy: Signal
  setCursorNormal: Signal
  lockRotation: Order
  unlockRotation: Order
  setOrientation: (mode: string) => void
}

interface DeviceOrders {
  /** Information on the device, with its `connectionType`; offline that is "No-Connection". */
  device: Order
  currentLocale: Order
  /** The device's address on the net, as `ip`. */
  getIP: Order
  /** Answers `status` "Y" once the container has finished its start-up. */
  isAppTokenSet: Order
  serialNum: Order
  getAppversion: Getter
  getAndroidversion: Getter
  getUUID: Getter
  isAnimationSupported: Getter
  getWifiStrength: Getter
  testConnection: Signal
  startNetworkListener: Order
  stopNetworkListener: Order
  startDownloadNotifier: Order
  stopDownloadNotifier: Order
  /** Chooses which events of the device reach the page, each "on" or "off": `backButtonEvent` and its like. */
  controlEvent: Order
  /** Has the device watch over an idle app. */
  startTimer: Order
}

interface SenseOrders {
  accelerometerStart: Order
  accelerometerStop: Order
  compassStart: Order
  compassStop: Order
  startGesture: Order
  stopGesture: Order
  vibrate: Order
  voice: Order
  audio: Order
  setRingtone: Order
  calendar: Order
  deleteCalendarEvent: Order
  scheduleCalendarEvent: (event: string, description: string, time: string) => void
  sendNFC: Order
  receiveNFC: Order
  stopNFC: Order
}

interface AppOrders {
  closeApplication: Signal
  launchApp: (name: string) => void
  subappDelete: (name: string) => void
  upgradeApp: Order
  /** The version of an app inside this one; an empty text without a name. */
  getCurrentVersion: (name: string) => string
  getInstructions: Order
}

export interface Orders
  extends FileOrders, CameraOrders, PlaceOrders, PeopleOrders, SecretOrders, ViewOrders, DeviceOrders, SenseOrders, AppOrders {}

declare global {
  interface MorvanePlugin extends Orders {}
}
