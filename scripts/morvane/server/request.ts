import { askHook, callHook, guard } from '../names/guard'
import { isReleased } from './held-calls'

/** Whoever passes nothing, "" or "false" waits for the reply; every other value does not. */
const isAsync = (flag: unknown): boolean => Boolean(flag) && String(flag) !== 'false'

export const callServer: MorvaneServer['callServer'] = (
  requestName,
  replyName,
  buildRequest,
  requestText,
  paintReply,
  callId,
  async,
  callback,
) => {
  const body = buildRequest === 'Y' ? bodyOfScreen(requestName) : bodyOfText(requestName, requestText)
  loader.startLoader()
  morvane.server.sendRequest(requestName, replyName, body, paintReply, callId || 'SERVERCALL', isAsync(async), callback)
}

/** The name that screen data and corrections go by. */
function dataName(requestName: string): string {
  const { util } = morvane
  const interfaceId = util.getIfaceId(requestName)
  return util.getIfaceType(interfaceId) === 'DATABASE' ? interfaceId : requestName
}

function bodyOfText(requestName: string, text: string): object {
  const body = JSON.parse(text) as Record<string, unknown>
  morvane.server.correctRequest(dataName(requestName), body)
  return body
}

function bodyOfScreen(requestName: string): object {
  const { data, server, util, iso } = morvane
  if (askHook('preBuildData')) {
    data.scrinterfaceData = data.buildData(dataName(requestName))
    server.correctRequest(dataName(requestName), data.scrinterfaceData)
  }
  callHook('postBuildData')
  if (util.getIfaceType(requestName) === 'ISO8583') {
    iso.convertRequest?.(requestName, data.scrinterfaceData)
    data.scrinterfaceData = util.copyJSONObject({ Message_Req: data.scrinterfaceData.Message_Req })
  }
  return data.scrinterfaceData
}

export const callOperation: MorvaneServer['callOperation'] = (operation, callId, async, callback) => {
  const { server, util } = morvane
  const isDatabase = util.getIfaceType(operation) === 'DATABASE'
  const [request, reply] = isDatabase
    ? [operation, util.getIfaceId(operation)]
    : [`${operation}_Req`, `${operation}_Res`]
  server.callServer(request, reply, 'Y', '', 'Y', callId, async, callback)
}

export const sendRequest: MorvaneServer['sendRequest'] = (
  requestName,
  replyName,
  body,
  paintReply,
  callId,
  async,
  callback,
) => {
  const { server, plugin } = morvane
  const morvaneHeader = { ...server.getHeader(requestName, 'serverScr'), requestID: callId, async: String(async) }
  if (callId !== 'Login' && callId !== 'Logout' && plugin.auditReqd() === 'Y')
    plugin.store('SERVER', plugin.sysDateTime())
  server.postRequest(
    requestName,
    replyName,
    { morvaneHeader, morvaneBody: body as Record<string, unknown> },
    paintReply,
    callId,
    async,
    callback,
  )
}

/** The one door to the container. */
export const postRequest: MorvaneServer['postRequest'] = (...call) => {
  const { server, plugin } = morvane
  const [requestName, , envelope] = call
  const { interfaceId = '' } = envelope.morvaneHeader
  if (!isReleased(envelope)) {
    server.serverCallCounter += 1
    morvane.offline.requestLeaves?.(call)
  }
  callHook('preRequestCall')
  if (server.appSecToken !== 'Y' || waitsForLogin(requestName, interfaceId)) return server.fnServerAvailable(...call)
  server.callStackCount[interfaceId] = 1
  const isHandedOver = guard(`Hand-over of ${requestName}`, () => (plugin.nativePostRequest(...call), true))
  if (!isHandedOver) setTimeout(() => server.postRequestFailure(...call))
}

/** With offline support, calls that need a session are held back a few times while nobody is signed in. */
const mostTries = 5
function waitsForLogin(requestName: string, interfaceId: string): boolean {
  const { server, plugin } = morvane
  return (
    plugin.retrieve('MORVANEOFFLINESUPPORT') === 'Y' &&
    server.getSessionFlag(interfaceId) === 'Y' &&
    server.loginStatus !== true &&
    requestName !== 'Login' &&
    (server.callStackCount[interfaceId] ?? 0) < mostTries
  )
}
