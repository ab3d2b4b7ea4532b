import { askHook, callHook, guard } from '../names/guard'
import type { EnvelopeHeader } from './contract'

const bareName = (name: string): string => name.replace(/_Re[qs]$/, '')
/** Whoever passes nothing, "" or "false" waits for the reply; every other value does not. */
const isAsync = (flag: unknown): boolean => Boolean(flag) && String(flag) !== 'false'

export const callServer: MorvaneServer['callServer'] = (requestName, replyName, buildRequest, requestText, paintReply, callId, async, callback) => {
  const { data, server } = morvane
  const body = buildRequest === 'Y' ? builtBody(requestName) : (JSON.parse(requestText) as object)
  loader.startLoader()
  if (buildRequest === 'Y') data.scrinterfaceData = body as Record<string, unknown>
  server.sendRequest(requestName, replyName, body, paintReply, callId || 'SERVERCALL', isAsync(async), callback)
}

function builtBody(requestName: string): object {
  const { data } = morvane
  if (askHook('preBuildData')) data.scrinterfaceData = data.buildData(requestName)
  callHook('postBuildData')
  return data.scrinterfaceData
}

export const callOperation: MorvaneServer['callOperation'] = (operation, callId, async, callback) =>
  morvane.server.callServer(`${operation}_Req`, `${operation}_Res`, 'Y', '', 'Y', callId, async, callback)

export function getHeader(interfaceName: string, screenId: string): EnvelopeHeader {
  const { plugin, user } = morvane
  const interfaceId = bareName(interfaceName)
  const header: EnvelopeHeader = askHook('preGetHeader', interfaceId, screenId)
    ? {
        appId: plugin.appId(), sessionId: plugin.retrieve('SERVER.SESSIONID'), deviceId: plugin.deviceId(),
        requestKey: plugin.retrieve('SERVER.REQUESTKEY'), userId: plugin.retrieve('USERID'),
        screenId, status: 'success', source: 'MORVANE', interfaceId, os: plugin.retrieve('PLUGIN.OS'), origination: user.origination,
      }
    : {}
  return (callHook('postGetHeader', header) as EnvelopeHeader | undefined) ?? header
}

export const sendRequest: MorvaneServer['sendRequest'] = (requestName, replyName, body, paintReply, callId, async, callback) => {
  const { server } = morvane
  const header = { ...server.getHeader(requestName, 'serverScr'), requestID: callId, async: String(async) }
  server.postRequest(requestName, replyName, { morvaneHeader: header, morvaneBody: body }, paintReply, callId, async, callback)
}

export const postRequest: MorvaneServer['postRequest'] = (...call) => {
  morvane.server.serverCallCounter += 1
  guard('preRequestCall', () => callHook('preRequestCall'))
  morvane.plugin.nativePostRequest(...call)
}
