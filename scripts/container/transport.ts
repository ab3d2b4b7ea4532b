import { within } from '../morvane/general/within'
import type { ServerCallback } from '../morvane/server/contract'
import type { NativeServerReply, PluginRequest, ServerInfo } from './contract'

/** The page's side of the link to the bank: the container carries every request and answers each exactly once. */
const pending: Record<string, ServerCallback | undefined> = {}
/** Those that have had no answer yet. */
const unanswered = new Map<string, ServerInfo>()
let calls = 0
/** Two requests leave in one millisecond, so the time alone would not tell them apart. */
const callKey = (): string => `id${Date.now()}${++calls}`

const ownMethods: Record<string, 'login' | 'changePassword'> = {
  Login: 'login',
  morvaneChangePassword: 'changePassword',
}

const nativePostRequest: MorvanePlugin['nativePostRequest'] = (
  preqinterfaceid,
  prespinterfaceid,
  preqstr,
  ppaintresp,
  pcallid,
  pasync,
  callback,
) => {
  const pcallback = callKey()
  pending[pcallback] = callback
  const call: ServerInfo = { preqinterfaceid, prespinterfaceid, preqstr, ppaintresp, pcallid, pasync, pcallback }
  unanswered.set(pcallback, call)
  const method = Object.hasOwn(ownMethods, preqinterfaceid) ? ownMethods[preqinterfaceid]! : 'nativeCallServer'
  Android[method](JSON.stringify(preqstr), JSON.stringify(call))
}

function nativeServerCallback(reply: NativeServerReply): void {
  const { server } = morvane
  const call = reply.serverInfo ?? (reply as ServerInfo)
  const { preqinterfaceid, prespinterfaceid, preqstr, ppaintresp, pcallid, pasync, pcallback } = call
  // Nobody waits any more: it has been answered in the bank's place.
  if (!unanswered.delete(pcallback)) return
  const callback = pending[pcallback]
  delete pending[pcallback]
  if (reply.response) {
    server.postRequestSuccess(
      reply.response,
      preqinterfaceid,
      prespinterfaceid,
      preqstr,
      ppaintresp,
      pcallid,
      pasync,
      callback,
    )
    return
  }
  const { errorCode } = reply
  const request = errorCode === 'MRV-CNT-234' ? { ...preqstr, morvaneErrors: [{ errorCode }] } : preqstr
  server.postRequestFailure(preqinterfaceid, prespinterfaceid, request, ppaintresp, pcallid, pasync, callback)
}

function downloadRequest(service: string, record: PluginRequest): object {
  const { plugin, server, data } = morvane
  const path = String(record.filePath ?? '')
  const [screenId, userId, ...more] = path.split('/')
  const place = more.length ? {} : { screenId, ...(userId !== undefined && { userId }) }
  const body = { appId: plugin.appId(), fileName: `${path}/${String(record.fileName ?? '')}`, ...place }
  return { morvaneHeader: server.getHeader(service, data.scrid), morvaneBody: { [`${service}Request`]: body } }
}

function download(service: string, isSession: 'Y' | 'N', record: PluginRequest): void {
  Android.download(JSON.stringify(downloadRequest(service, record)), JSON.stringify({ ...record, isSession }))
}

function upload(service: string, isSession: 'Y' | 'N', record: PluginRequest): void {
  const { util, server, data } = morvane
  if (!record.successCallback?.trim()) return util.displayMessage('MRV-CNT-166')
  const fieldID = record.filePath ? record.filePath : data.getElemValue(String(record.fieldID ?? ''))
  Android.uploadToServer(
    JSON.stringify({ ...record, fieldID, isSession }),
    JSON.stringify(server.getHeader(service, data.scrid)),
  )
}

export const transportOps = {
  callbackId: pending,
  nativePostRequest,
  nativeServerCallback,
  unanswered: () => [...unanswered.values()],
  refreshServerNonce: (record) => Android.refreshServerNonce(JSON.stringify(record)),
  serverUrl: (address) => {
    morvane.plugin.store('MORVANESERVERURL', address)
    Android.setServerURL(address)
  },
  serverToken: () => Android.getServerToken(),
  downloadFile: (record) => download('morvaneFilePushService', 'Y', record),
  getFileFromServer: (record) => download('morvaneFilePushServiceWS', 'N', record),
  uploadFile: (record) => upload('morvaneUploadFile', 'Y', record),
  sendFileToServer: (record) => upload('morvaneUploadFileWS', 'N', record),
  uploadLog: (fileName) =>
    morvane.plugin.uploadFile({
      fieldID: fileName,
      destination: '',
      filePath: fileName,
      successCallback: 'morvane.plugin.uploadLogSuccess',
      failureCallback: 'morvane.plugin.uploadLogFailure',
    }),
  uploadLogSuccess: () => Android.deleteLogFile(),
  uploadLogFailure: () => {},
  appendLog: (text) => {
    morvane.data.logmessages += `${text} ~ `
  },
  log: (record) => Android.logRuntimeDebugMsg(JSON.stringify(record)),
  runTimeDebug: (errorMessage) =>
    morvane.plugin.log({ errorType: 'W', errorSeverity: '1', errorMessage, errorSource: 'debug' }),
  remoteDebug: (record) => {
    morvane.plugin.store('MORVANESENDLOG', record.debug)
    Android.setRemoteDebug(JSON.stringify(record))
  },
  loadSSL: (address) => {
    fetch(address, { cache: 'no-store', signal: within(10_000) }).then(
      (answer) => answer.ok || alert('Server not available.'),
      () => alert('Server not available.'),
    )
  },
} satisfies Partial<MorvanePlugin>
