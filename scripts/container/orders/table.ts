import { showBase64Image, takePicture } from './camera'
import { isNamed } from './checks'
import { order } from './order'
import { answersBoth, answersSuccess, checks, hasAppName, recordThatAnswers, trackingRules } from './rules'

/** Every order to the device: the container's method, what the request must hold, and what the bridge adds. */
export const orders = {
  /** Lets the customer pick a file: answers `filePath`. */
  filebrowser: order('browserPlugin'),
  fileContent: order('fileContent', answersSuccess),
  fileCreate: order('fileCreate', answersSuccess),
  fileDelete: order('fileDelete', answersSuccess),
  /** Opens a saved file in the device's viewer: `directory` with `fileName` on Android, with `filePath` on iOS. */
  openFile: order('fileOpen', answersSuccess),
  /** Saves `base64` as `fileName` with `extension` in the folder `filePath`: answers the saved file's `filePath`. */
  saveBase64ToPdf: order('saveBase64ToPdf'),
  fileToBase64: order('fileToBase64'),
  getfileSize: order('getfileSize'),
  fileEncrypt: order('fileEncrypt', checks.validateFileEncDesc),
  fileDecrypt: order('fileDecrypt', checks.validateFileEncDesc),
  saveReport: order('savereport'),
  docScanner: order('docScanner'),

  camera: takePicture,
  showBase64Image,
  videoRecording: (fileName: string) => Android.recordVideo(fileName),
  startBarcodeScan: order((record) => Android.barcodeScanner('START', record), answersBoth),
  stopBarcodeScan: order((record) => Android.barcodeScanner('STOP', record), answersBoth),
  barcodeFromGallery: order((record) => Android.barcodeScanFromGallery('PHOTO', record), answersBoth),
  barcodeGen: order('barcodeGen'),
  signaturePad: order('captureSignature', checks.validateSignature),

  /** Answers `latitude` and `longitude`. */
  getLocation: order('getPresentLatLong'),
  startUpdatingLocation: order('startGpsLocationListener', trackingRules),
  stopUpdatingLocation: order('stoptGpsLocationListener', recordThatAnswers),
  geofencing: order('geoFencing', checks.validategeofencing),
  loadMap: order('launchMap'),
  drivingDirection: order('routeMap', checks.validaterouteplugin),
  locationSelector: order('selectArea', checks.validateareaselector),
  startBeacon: order((record) => Android.beaconMonitering('START', record)),
  stopBeacon: order((record) => Android.beaconMonitering('STOP', record)),
  startAugReality: order('startAugReality'),
  reloadAugReality: (places: readonly object[] = []) => Android.reloadAugReality(JSON.stringify({ Places: places })),

  /** Lets the customer pick a contact: its numbers come back as `phoneno` or `phoneNo`. */
  fetchContact: order('fetchContact'),
  contactAdd: order('contactAddOperation', answersSuccess),
  contactDelete: order('contactDeleteOperation', answersSuccess),
  contactEdit: order('contactEditOperation', answersSuccess),
  contactSearch: order('contactSearchOperation', answersSuccess),
  call: (phoneNumber: string) => Android.makePhoneCall(phoneNumber),
  getCallLogs: order('getCallLogs'),
  startCallListener: () => Android.enableListener(),
  smsSend: order('sendSms'),
  nativeShare: order('nativeShare'),
  Whatsapp: order('openWhatsappApp'),
  youtube: order('openYoutubeApp'),
  captureNotes: (reference: string) => Android.startNotePad(reference),
  facebookLogin: order('authFacebook'),
  googleLogin: order('authGooglePlus'),
  linkedinLogin: order('authLinkedin'),
  twitterLogin: order('twitterAuth'),

  /** Answers `biometricStatus`: NOTSUPPORTED, NOTCONFIGURED, FACEID, TOUCHID or another usable sensor. */
  biometricAvailability: order('biometricAvailability'),
  /** Has the face or fingerprint of the owner confirmed by the device itself. */
  biometricAuth: order('biometricAuth'),
  scanFinger: order('scanFinger'),
  storeSecurely: order('storeSecurely', [], { action: 'storeSecurely' }),
  retrieveSecurely: order('retrieveSecurely', [], { action: 'retrieveSecurely' }),
  /** Keeps `userId` and `password` behind the device's face or fingerprint. */
  storeCredentialSecurely: order('storeCredentialSecurely', [], { action: 'storeCredentialSecurely' }),
  encryptData: order('encryptData', answersSuccess),
  decryptData: order('decryptData', answersSuccess),
  hashSHA256: (text: string, salt: string) => Android.hashSHA256(text, salt),
  /** Services of the container's own extensions, by `action`: face capture, SIM cards, camera permission, Wi-Fi. */
  nativeServiceExt: order((record) => NSService.nativeServiceExt(record)),

  /** Opens a page above the app; its callbacks run when it is closed or fails. */
  launchWebview: order('launchWebview'),
  closeWebview: order('closeWebview'),
  /** Opens an address in the device's browser. */
  openUrl: order('openBrowser'),
  multiviewOpen: order('multiviewOpen', answersSuccess),
  multiviewClose: order('multiviewClose', answersSuccess),
  showSplash: () => Android.showSplash(),
  hideSplash: () => Android.hideSplash(),
  setCursorBusy: () => {},
  setCursorNormal: () => {},
  lockRotation: order('lockScreenRotation', answersSuccess),
  unlockRotation: order('unLockScreenRotation', answersSuccess),
  setOrientation: (mode: string) => Android.setOrientation(mode),

  /** Information on the device, with its `connectionType`; offline that is "No-Connection". */
  device: order('getDeviceInformation', recordThatAnswers),
  currentLocale: order('getDeviceLocale', recordThatAnswers),
  /** The device's address on the net, as `ip`. */
  getIP: order('getIP'),
  /** Answers `status` "Y" once the container has finished its start-up. */
  isAppTokenSet: order('isContainerLoaded'),
  serialNum: order('serialNum'),
  getAppversion: () => Android.getAppVersion(),
  getAndroidversion: () => Android.getBuildversion(),
  getUUID: () => Android.getUUID(),
  isAnimationSupported: () => Android.isAnimationSupported(),
  getWifiStrength: () => Android.wifiStrength(),
  testConnection: () => Android.testConnection(),
  startNetworkListener: order('monitorNetwork', [], { action: 'start' }),
  stopNetworkListener: order('monitorNetwork', [], { action: 'stop' }),
  startDownloadNotifier: order('startDownloadNotifier', [], { action: 'start' }),
  stopDownloadNotifier: order('startDownloadNotifier', [], { action: 'stop' }),
  /** Chooses which events of the device reach the page, each "on" or "off": `backButtonEvent` and its like. */
  controlEvent: order('overrideEventsDefault'),
  /** Has the device watch over an idle app. */
  startTimer: order('appIdleTimeout'),

  accelerometerStart: order('startAccelerometer', answersSuccess),
  accelerometerStop: order('stopAccelerometer', recordThatAnswers),
  compassStart: order('startCompassListener', answersSuccess),
  compassStop: order('stopCompassListener'),
  startGesture: order('gestureSupportStart'),
  stopGesture: order('gestureSupportStop'),
  vibrate: order('Vibrate', checks.validatevibrate),
  voice: order('speechToText'),
  audio: order('startAudioPlugin', answersSuccess),
  setRingtone: order('setRingtone'),
  calendar: order((record) => Android.calendarPlugin(record, morvane.user.dateformat), answersSuccess),
  deleteCalendarEvent: order((record) => Android.calendarEventDelete(record, morvane.user.dateformat)),
  scheduleCalendarEvent: (event: string, description: string, time: string) =>
    Android.startCalendar(event, description, time),
  sendNFC: order('sendNFC'),
  receiveNFC: order('receiveNFC'),
  stopNFC: order('stopNFC'),

  closeApplication: () => Android.closeApplication(),
  launchApp: (name: string): void => {
    if (isNamed(name)) Android.loadPage(name)
  },
  subappDelete: (name: string): void => {
    if (isNamed(name)) Android.deleteSubApp(name)
  },
  upgradeApp: order('upgradeApp', hasAppName),
  /** The version of an app inside this one; an empty text without a name. */
  getCurrentVersion: (name: string): string => {
    if (!isNamed(name)) return ''
    Android.currentVersion(name)
    return morvane.plugin.retrieve(name) ?? ''
  },
  getInstructions: order('appInstructions', checks.validategetInstructions),
}

type Orders = typeof orders
declare global {
  interface MorvanePlugin extends Orders {}
}
