/*
 * Two chains of plugin calls, each step started by the named answer to the one before. One asks
 * for the app token until it is set. The other goes from isVerifyAppEnabled through device to the
 * Wi-Fi status and ends in verifyWifiMsg, which reads the globals isVerify and getWifiStatus that
 * the earlier steps have set.
 */
import { answeredBy, literal } from '#core'
import type { DeviceStatus } from '../contract'
import { isSafeNetwork } from './safe-network'

/** What an Android phone is asked before a sign-in: is the container ready, and can the phone be trusted? */
const askExtension = (action: string, success: string, failure: string): void =>
  morvane.plugin.nativeServiceExt({ action, ...answeredBy(success, failure) })

/**
 * The key is isVerify, then getWifiStatus. "true true" has no entry, so nothing is shown.
 */
const warnings: Readonly<Record<string, string>> = {
  'false false': 'LIT_LOGIN_WIFI_AND_PROTECT',
  'false true': 'LIT_LOGIN_PROTECT',
  'true false': 'LIT_LOGIN_WIFI',
}
const isHere = (): boolean => morvane.data.scrid === 'UIUX_LOGIN'
const pause = 500

export const deviceChecks = {
  checkAppSetToken: () => morvane.plugin.isAppTokenSet(answeredBy('deviceDetails_Success', 'deviceDetails_Failure')),
  deviceDetails_Success: ({ status }) => {
    APPTOKENSET = status === 'Y'
    // Asks again 500 ms after each answer other than "Y". The screen is checked when the timer
    // fires, so leaving the sign-in page ends the asking.
    if (!APPTOKENSET) setTimeout(() => isHere() && morvane.app.checkAppSetToken?.(), pause)
  },
  deviceDetails_Failure: () => {},

  isVerifyAppEnabled: () =>
    askExtension('isVerifyAppEnabled', 'isVerifyAppEnabledSuccess', 'isVerifyAppEnabledFailure'),
  isVerifyAppEnabledSuccess: ({ isVerifyAppEnabled }) => {
    isVerify = isVerifyAppEnabled === true
    morvane.app.device?.()
  },
  isVerifyAppEnabledFailure: () => {},
  device: () => morvane.plugin.device(answeredBy('getWifiSuccess', 'getWifiFailure')),
  getWifiSuccess: ({ connectionType }: DeviceStatus) => {
    // Without Wi-Fi the status is not asked for, and getWifiStatus keeps the value it had.
    if (connectionType === 'WIFI') morvane.app.getWifiStatus?.()
    else morvane.app.verifyWifiMsg?.()
  },
  getWifiFailure: () => {},
  getWifiStatus: () => askExtension('getWifiStatus', 'getWifiStatusSuccess', 'getWifiStatusFailure'),
  getWifiStatusSuccess: ({ WifiStatus = '' }) => {
    globalThis.getWifiStatus = !WifiStatus || isSafeNetwork(WifiStatus)
    if (!globalThis.getWifiStatus) morvane.plugin.store('WIFILIST', WifiStatus)
    morvane.app.verifyWifiMsg?.()
  },
  getWifiStatusFailure: () => {
    globalThis.getWifiStatus = false
  },
  verifyWifiMsg: () => {
    const warning = warnings[`${isVerify} ${globalThis.getWifiStatus}`]
    if (warning && isHere()) morvane.util.displayMessage('QPLD-WARN-001', literal(warning))
  },
} satisfies Partial<MorvaneApp>
