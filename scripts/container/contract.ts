import type { CallArguments, CallRecord, ServerCallback } from '../morvane/server/contract'

/** The argument record of a bridge operation. Callbacks are named: the container calls them with one result record. */
export interface PluginRequest {
  successCallback?: string
  failureCallback?: string
  [field: string]: unknown
}

/**
 * Travels to the container beside a request and comes back with its answer. Its callback is the key under which the
 * caller's waits.
 */
export type ServerInfo = CallRecord<object, string>
export interface NativeServerReply extends Partial<ServerInfo> {
  readonly response: Record<string, unknown> | null
  readonly serverInfo?: ServerInfo
  readonly errorCode?: string
}

interface DeviceStoreOps {
  store: (key: string, value: unknown) => void
  retrieve: (key: string) => string | null
  clearStorage: () => void
  wipeOut: (record: object) => void
  initializeStorage: () => void
  setSetting: (key: string, value: string) => void
  getPreference: (key: string) => string
  setScreenMapping: (map: object) => void
  executeCallback: (functionName: string, args: readonly unknown[]) => void
}

type Getter = () => string
interface SettingGetters {
  language: Getter
  numberMask: Getter
  userDateFormat: Getter
  userTimeFormat: Getter
  decimalSeparator: Getter
  thousandSeparator: Getter
  userDateTimeFormat: Getter
  widgetDateFormat: Getter
  getCurrentTheme: Getter
  deviceType: Getter
  getDevice: Getter
  appId: Getter
  deviceId: Getter
  hashKey1: Getter
  hashKey2: Getter
  uniqueDeviceId: Getter
  userId: Getter
  otpRequired: Getter
  debugReqd: Getter
  auditReqd: Getter
  getPPI: Getter
  getScreenSize: Getter
  sysDateTime: Getter
  firstPage: Getter
  upgradeRequired: () => boolean
  image: (name: string) => string
  getBase64Code: (name: string) => string | null
  generateOTP: (userId: string, pin: string) => string
}

interface TransportOps {
  callbackId: Record<string, ServerCallback | undefined>
  nativePostRequest: (...call: CallArguments<object>) => void
  nativeServerCallback: (reply: NativeServerReply) => void
  /** Whoever answers one of them in the bank's place gives it up: the bank's own answer is dropped. */
  unanswered: () => readonly ServerInfo[]
  refreshServerNonce: (record: PluginRequest) => void
  serverUrl: (address: string) => void
  serverToken: Getter
  downloadFile: (record: PluginRequest) => void
  getFileFromServer: (record: PluginRequest) => void
  uploadFile: (record: PluginRequest) => void
  sendFileToServer: (record: PluginRequest) => void
  uploadLog: (fileName: string) => void
  uploadLogSuccess: (result: object) => void
  uploadLogFailure: (result: object) => void
  appendLog: (text: string) => void
  log: (record: object) => void
  runTimeDebug: (message: string) => void
  remoteDebug: (record: { debug: string }) => void
  loadSSL: (address: string) => void
}

declare global {
  interface MorvanePlugin extends DeviceStoreOps, SettingGetters, TransportOps {
    getDeviceType: Getter
  }
  interface PageGlobals {
    jsonParseExceptionCallBack: (record: { errorCode: string }) => void
  }
  var jsonParseExceptionCallBack: PageGlobals['jsonParseExceptionCallBack']
}
