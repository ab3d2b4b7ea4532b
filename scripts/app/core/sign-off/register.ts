import './contract'
import { provide } from '#morvane'
import { answeredBy } from '../page/device'
import { messageText } from '../page/messages/kit'
import { neededSetting } from '../page/state/kit'
import { inSeconds, startClock, startCountdown, stopCountdown } from './countdown'
import { listenToBoxes, mpinBoxIds, openDigitKeys, otpBoxIds, otpEntry } from './digits'
import { captureFace, captureFault } from './face-capture'
import { keypadOps } from './keypad'
import { arm, proofNotSent, sendProof } from './proof'
import { sendMpin } from './proof-road'
import { fillOtp } from './in-progress'
import { readOtpSms } from './sms'

listenToBoxes()
/** Marks the text messages that Android hands to the app. Nothing else reads them. */
Object.defineProperty(globalThis, 'HaskKey', {
  configurable: true,
  get: () => (isAndroid ? neededSetting('HALVERNSMSHASH') : ''),
})

const receive =
  (phrase?: string) =>
  (text: string): void => {
    const found = readOtpSms(text, phrase)
    if (found === undefined) return
    if (found !== 'stop listening') fillOtp(found.code)
    morvane.app.stopsmslistener()
  }
const validity = (): number => 60 * otpexpiry

provide(morvane.app, {
  startTimer: (elementId) => morvane.app.startTimerSeconds(elementId, validity()),
  startTimerSeconds: (elementId, seconds) =>
    startCountdown({ seconds: Number(seconds), show: inSeconds(document.getElementById(elementId)) }),
  setOtpTimer: (display) => startClock(display, validity()),
  resetOtpTimer: stopCountdown,
  clearOtp: otpEntry.empty,
  startsmslistener: () => morvane.plugin.startSMSListener(),
  stopsmslistener: () => morvane.plugin.stopSMSListener(),
  smsReceive: receive(),
  smsReceive_old: receive('is the One Time Password (OTP) for trxn'),
  changeDatatypeOtp: () => openDigitKeys(['otpbox']),
  changeDatatypeOtp_old: () => openDigitKeys(otpBoxIds),
})

provide(morvane.app, {
  setCallBack: (callback, interfaceId, serviceInterfaceId) => {
    // Callers name these two by their mode.
    const scheduler = /^(NEFT|RTGS)$/.test(interfaceId) && 'neftRtgsScheduler'
    arm({
      interfaceId: scheduler || interfaceId,
      service: scheduler || serviceInterfaceId,
      answered: callback,
      carries: () => JSON.parse(morvane.app.retrieveContent('MPINREQ') ?? '') as object,
    })
    gCallBack = callback
  },
  validateAuthPin: () => {
    const digits = morvane.app.retrieveContent('GMPIN') ?? ''
    morvane.app.storeContent('GMPIN', '')
    if (digits.length < 4) morvane.util.displayMessage('BA_COM_ERROR', messageText('POPMSG_ID_233'))
    else void sendMpin(digits)
  },
  verifyFrsForAuth: () => {
    if (isAndroid) captureFace(answeredBy('successAuth', 'failAuth'))
    else morvane.app.verifyFaceIDForAuth()
  },
  successAuth: ({ capturedImgBase64 }) => void sendProof({ authMode: 'FRS', base64String: capturedImgBase64 }),
  failAuth: ({ error }) => morvane.util.displayMessage('BA_COM_ERROR', captureFault(error), proofNotSent),
  // The device itself must have accepted the face: an entry of the secure store can be written without one.
  verifyFaceIDForAuth: () => morvane.plugin.biometricAuth(answeredBy('successFaceID', 'failureFaceID')),
  successFaceID: () => void sendProof({ authMode: 'FACEID' }),
  failureFaceID: () => morvane.util.displayMessage('BA_COM_ERROR', messageText('POPMSG_ID_297'), proofNotSent),
  ...keypadOps,
})

provide(morvane.app, {
  changeDatatypeMpin: () => openDigitKeys(mpinBoxIds),
  changeMaxLengthValue: (elementId) => {
    const box = document.getElementById(elementId)
    if (box instanceof HTMLInputElement) Object.assign(box, { maxLength: 1, type: 'tel' })
  },
  hideKeyboardios: () => {
    if (document.activeElement instanceof HTMLElement) document.activeElement.blur()
    document.getElementById('dummyField')?.click()
  },
  hideKeyBoard: () => {
    if (lmobile) document.body.classList.remove('focus1')
  },
})

provide(morvane.util, {
  changeTypeToNumber: (input) => {
    const value = morvane.data.getObjValue(input)
    if (value) input.value = morvane.util.unFormatNumber(value, morvane.user.thousandseperator)
    if (input.type !== 'range') input.type = 'number'
  },
})
