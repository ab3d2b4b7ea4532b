/*
 * Collects the digits of an MPIN from an on-screen keypad, shows how many there are, and starts
 * the sending once there are four. Key presses end up in `FirstLaunchMpinAuth`; the fourth digit
 * closes the keypad, and closing stores the digits as `GMPIN` before the device is asked for its
 * connection. With a connection `validateAuthPin` takes over. Without one, or when the device
 * fails to answer, `GMPIN` is emptied and `proofNotSent` hands control back to the armed sign-off
 * once the message has been shown.
 */
import { callHook } from '#morvane'
import { releaseBusy } from '../page/busy/kit'
import { answeredBy } from '../page/device'
import { messageText } from '../page/messages/kit'
import { screenRoot } from './digits'
import { proofNotSent } from './proof'

/** The keypad on which a phone customer types the MPIN of a sign-off. It sends by itself at the fourth digit. */
const indicators: Readonly<Record<string, string>> = {
  UIUX_ModifyPin: 'forgotPin__MPinLabel',
  UIUX_CardHotlist: 'hotlist_mpin',
  UIUX_CardLimit: 'cardlimt_mpin',
  UIUX_AddBeneficiary: 'addbenfMpin',
  UIUX_ManageBeneficiary: 'managebenfMpin',
  UIUX_TransferOwn: 'id_tranfOwnMpin',
  UIUX_TransferWithin: 'id_intraBnkMpin',
  UIUX_TransferOther: 'id_interBnkMpin',
  UIUX_StopChequePay: 'SCP_MpinVal',
  UIUX_ProfileSettings: 'mpinval',
  UIUX_ViewPayBills: 'ViewPayBillsMpin',
  UIUX_InstantBillPayment: 'InstaMpinrow',
  UIUX_PlimsyAccount: 'plimsy__MPinLabel',
  UIUX_QZSAccount: 'qzs__MPinLabel',
  UIUX_MobileRecharge: 'mobMpinVal',
  UIUX_DTHRecharge: 'dthMpinVal',
  UIUX_DataCardRecharge: 'dtacrdMpinVal',
}
const steps = [0, 1, 2, 3, 4].map((count) => `progress_${count}`)
/** How long the keypad takes to come and to go. */
const sliding = 200

const rows = (): HTMLElement[] => [...(screenRoot()?.querySelectorAll<HTMLElement>('.MPinRow') ?? [])]
export const hasKeypad = (panel: string): boolean => document.getElementById(panel)?.querySelector('.MPinRow') != null

/** The digits typed so far, and the page that they were typed on. */
let typed = ''
let page: Element | null = null
/**
 * Digits typed on a page that has since been replaced are dropped here, so they cannot become part
 * of an MPIN on the next one.
 */
function typedHere(): string {
  if (page !== screenRoot()) typed = ''
  page = screenRoot()
  return typed
}
function showCount(): void {
  const indicator = indicators[morvane.data.scrid]
  if (indicator) morvane.app.setInputBackgroundAuth(indicator, typedHere().length)
}

export const keypadOps = {
  openMpinAuthkeyPad: () => {
    setTimeout(() => rows().forEach((row) => row.classList.remove('viewhidden')), sliding)
    showCount()
    guiutils.readjustHeight()
  },
  mPinKeyEventAuth: (key, event) => morvane.app.FirstLaunchMpinAuth(key, event),
  FirstLaunchMpinAuth: (key, event) => {
    event.stopPropagation()
    if (key.classList.contains('closeClass')) return morvane.app.closeKeyPadAuth()
    const digit = key.textContent.trim()
    // A key without text deletes the last digit: '123' becomes '12', and an empty entry stays
    // empty.
    typed = digit ? typedHere() + digit : typedHere().slice(0, -1)
    showCount()
    if (typed.length === 4) morvane.app.closeKeyPadAuth()
  },
  setInputBackgroundAuth: (elementId, count) => {
    const indicator = document.getElementById(elementId)
    // The class of the earlier count has to go first, or two counts would stand on the indicator
    // together.
    indicator?.classList.remove(...steps)
    indicator?.classList.add(`progress_${count}`)
  },
  closeKeyPadAuth: () => {
    for (const row of rows()) row.classList.add('viewhidden')
    // Closed early, the keypad sends nothing and keeps its digits: after two of them, opening it
    // again on the same page shows `progress_2`.
    if (typed.length < 4) return
    morvane.app.storeContent('GMPIN', typed)
    // Emptied before the delayed send, so that closing again meanwhile sends nothing twice and
    // another try starts from no digits.
    typed = ''
    setTimeout(() => morvane.app.authMpin(), sliding)
  },
  authMpin: () => morvane.plugin.device(answeredBy('successCallBackDeviceAuth', 'failureCallBackDeviceAuth')),
  successCallBackDeviceAuth: ({ connectionType }) => {
    if (connectionType !== 'No-Connection') return morvane.app.validateAuthPin()
    morvane.app.storeContent('GMPIN', '')
    morvane.util.displayMessage(
      'BA-COM-ERROR',
      `${messageText('POPMSG_ID_21')}\n\n${messageText('SIGNOFF-NOT-SENT')}`,
      () => {
        callHook('refreshCredentials')
        proofNotSent()
      },
    )
  },
  failureCallBackDeviceAuth: () => {
    morvane.app.storeContent('GMPIN', '')
    releaseBusy()
    morvane.util.displayMessage('BA_GENERIC_ERROR', proofNotSent)
  },
} satisfies Partial<MorvaneApp>
