import { alwaysAnswered, callHook, screenOps, type ServerCallback } from '#morvane'
import {
  callBank,
  countedWait,
  isCountingDown,
  messageText,
  otpEntry,
  readFailure,
  readText,
  readVerdict,
  reasonOf,
  say,
  type ReplyMessage,
  type ReplyText,
  tellUnknown,
  usualTexts,
} from '#core'

/**
 * OTP entry of the card system's operations on the web. The screen that opens it sends the OTP request with `OTPCB` as
 * its callback and leaves the way back under `OTPLREQ`.
 */
interface Opener {
  readonly launchSubScreen?: boolean | string
  readonly llaunchScreenName?: ScreenId
  readonly llaunchSubScreenID?: string
  readonly launchScreenName?: ScreenId
}
interface CardReply {
  readonly OTPValServiceResponse?: { readonly status: string }
  readonly updateCMSCardStatusResponse?: ReplyMessage
}

declare global {
  /** The digits between the press on the button and the request. */
  var otpString: string
}

globalThis.otpString = ''
let isChecking = false

function keepReference(reference: string): void {
  morvane.app.storeContent('referenceno', reference)
  document.getElementById('refNum')!.textContent = reference
}

const otpSent: ServerCallback = (_callId, _interfaceId, status, errors, body) => {
  const { RefNo }: { RefNo?: ReplyText } = body?.generateOTPResponse ?? {}
  const reference = readText(RefNo)
  if (status === 'success' && reference) {
    morvane.app.startTimer('otp_timeout')
    otpEntry.empty()
    return keepReference(reference)
  }
  const code = errors[0]?.errorCode
  if (code === 'MRV-DM-047') return morvane.util.displayMessage('FT-OTP-EXP')
  if (code === 'OTPTIME') void say('BA_COM_ERROR', countedWait(reasonOf(errors)), reasonOf(errors))
  else void say('BA_COM_ERROR', messageText('POPMSG_ID_215'))
}

function check(): void {
  if (isChecking) return
  if (!morvane.val.validateScreen() || otpString.length < 6)
    return morvane.util.displayMessage('BA_LESS_THAN_SIX_DIGIT')
  if (!isCountingDown()) return morvane.util.displayMessage('FT-OTP-EXP')
  isChecking = true
  const body = { validateNProcessRequest: { RefNo: morvane.app.retrieveContent('referenceno'), otp: otpString } }
  otpString = ''
  callBank(
    'ConsumerValNProcess',
    body,
    alwaysAnswered((...reply) => {
      isChecking = false
      app.otpConfirmCallBack(...reply)
    }),
    { reply: 'resetCMSPin_Res', callId: 'otpvalidate', async: true },
  )
}

const leaveUnknown = (reason?: string): void => void tellUnknown(reason, 'CARD-LOCK').then(() => app.Cancel())

const checked: ServerCallback = (_callId, _interfaceId, status, errors, body) => {
  if (status === 'success') return showResult(body ?? {})
  if (status === 'servererror') return leaveUnknown()
  const { code, reason, listed } = readFailure(errors, usualTexts.refusedCheck)
  if (!listed) return leaveUnknown(reason)
  if (!['OTP-LOCKSERVICE-FAILED', 'OTPTIME'].includes(code)) return void say('BA_COM_ERROR', reasonOf(errors))
  morvane.app.resetOtpTimer()
  morvane.app.clearOtp()
  const look = code === 'OTPTIME' ? countedWait(reasonOf(errors)) : {}
  void say('BA_COM_ERROR', look, reasonOf(errors)).then(() => callHook('backClickEvent'))
}

const done: Readonly<Record<string, string>> = { U: 'POPMSG_ID_53', T: 'POPMSG_ID_448' }
function showResult({ OTPValServiceResponse: verdict, updateCMSCardStatusResponse: card }: CardReply): void {
  if (verdict?.status === 'False') {
    morvane.app.clearOtp()
    return morvane.util.displayMessage('FT-IMPS-OTPERR-001', messageText('FT-IMPS-OTPERR-002'))
  }
  const { result, reason } = readVerdict(card)
  if (result !== 'ok') return reason ? morvane.util.displayMessage('BA_COM_ERROR', reason) : leaveUnknown()
  const message = done[morvane.app.retrieveContent('SUBMITTYPE') ?? '']
  morvane.app.storeContent('SUBMITTYPE', null)
  morvane.app.storeContent('isTransactionCompleted', true)
  if (message) morvane.util.displayMessage('QGMMID_QUERY_INFO', messageText(message), () => app.Cancel())
  else morvane.util.displayMessage('BA_COM_SUCCESS', '', () => app.Cancel())
}

function cancel(): void {
  morvane.app.resetOtpTimer()
  otpEntry.empty()
  keepReference('')
  const opener = JSON.parse(morvane.app.retrieveContent('OTPLREQ') || '{}') as Opener
  const { launchSubScreen, llaunchScreenName, llaunchSubScreenID, launchScreenName } = opener
  if (launchSubScreen && llaunchScreenName && llaunchSubScreenID)
    morvane.util.launchSubScreen(llaunchScreenName, llaunchSubScreenID)
  else if (launchScreenName) morvane.util.launchScreen(launchScreenName)
}

/** A digit moves the focus on; an empty box keeps it. */
const tab =
  (next: string) =>
  (box: HTMLInputElement): void => {
    const target = box.value.length === 1 ? document.getElementById(next) : box
    target?.focus()
  }

const app = screenOps({
  serverOtpCallFn: () => {},
  OTPCB: otpSent,
  OTPTab1: tab('otp2'),
  OTPTab2: tab('otp3'),
  OTPTab3: tab('otp4'),
  OTPTab4: tab('otp5'),
  OTPTab5: tab('otp6'),
  OTPTab6: tab('otp6'),
  validateOtp: (): void => {
    otpString = otpEntry.read()
    if (otpString.length <= 5) morvane.util.displayMessage('BA-COM-ERROR', messageText('POPMSG_ID_242'))
    else app.confirmOTP()
  },
  confirmOTP: check,
  otpConfirmCallBack: checked,
  Cancel: cancel,
})
export type OtpModalCommonOps = typeof app
