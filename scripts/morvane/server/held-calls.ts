import { guard } from '../names/guard'
import type { CallArguments, Envelope, HeldCall, NonceAnswer } from './contract'
import { isBankUp } from './probe'

/**
 * Calls wait here until the bank is known to be up and the container holds a nonce, or until somebody has signed in.
 * Calls that come together share one look at the bank and one nonce; each is released or failed once.
 */
const longestNonce = 30_000
const released = new WeakSet<Envelope>()
/** A released call enters the road again, but is no new one. */
export const isReleased = (envelope: Envelope): boolean => released.has(envelope)

let held = 0
export function fnServerAvailable(...call: CallArguments): void {
  const { server, plugin } = morvane
  const id = `${call[0]}${plugin.sysDateTime()}#${++held}`
  server.offlineData[id] = record(call)
  server.offlineId = id
  void isBankUp().then((isUp) => {
    if (!server.offlineData[id]) return
    server.offlineId = id
    if (isUp) server.postfnServerAvailable(...call)
    else server.tankOfflineData(id)
  })
}

/** The page may go on changing its data meanwhile: the request stays what it was. */
const record = ([
  preqinterfaceid,
  prespinterfaceid,
  envelope,
  ppaintresp,
  pcallid,
  pasync,
  pcallback,
]: CallArguments): HeldCall => ({
  preqinterfaceid,
  prespinterfaceid,
  preqstr: JSON.parse(JSON.stringify(envelope)) as Envelope,
  ppaintresp,
  pcallid,
  pasync,
  pcallback,
})
const argumentsOf = (call: HeldCall): CallArguments => [
  call.preqinterfaceid,
  call.prespinterfaceid,
  call.preqstr,
  call.ppaintresp,
  call.pcallid,
  call.pasync,
  call.pcallback,
]

const waiting = new Set<string>()
export function postfnServerAvailable(): void {
  const { server, plugin } = morvane
  const id = server.offlineId
  if (server.appSecToken === 'Y') return server.postfnServerAvailableCB({ uniqueId: id, serverNonce: 'dummy' })
  waiting.add(id)
  if (waiting.size > 1) return
  plugin.refreshServerNonce({
    successCallback: 'morvane.server.postfnServerAvailableCB',
    failureCallback: 'morvane.server.postfnServerAvailableFailureCB',
  })
  setTimeout(() => waiting.has(id) && server.postfnServerAvailableFailureCB(), longestNonce)
}

/** An answer that names a held call is meant for it alone; the container's is for all that wait. */
function meantFor(answer: NonceAnswer | undefined): string[] {
  const id = answer?.uniqueId
  const ids = id && morvane.server.offlineData[id] ? [id] : [...waiting]
  for (const each of ids) waiting.delete(each)
  return ids
}

export function postfnServerAvailableCB(answer: NonceAnswer): void {
  const { server } = morvane
  if (!answer.serverNonce) return server.postfnServerAvailableFailureCB(answer)
  server.setAppSecToken('Y')
  for (const id of meantFor(answer)) goOn(id)
}

export function postfnServerAvailableFailureCB(answer?: NonceAnswer): void {
  for (const id of meantFor(answer)) morvane.server.tankOfflineData(id)
}

function goOn(id: string): void {
  const { server, app } = morvane
  const call = server.offlineData[id]
  if (!call) return
  const { interfaceId = '' } = call.preqstr.morvaneHeader
  if (server.getSessionFlag(call.preqinterfaceid) !== 'Y' || server.loginStatus === true) return release(id)
  if (app.loginOnline) {
    const request = { callBack: server.postLoginOnlineCallBack, uniqueOfflineId: id, interfaceId: call.preqinterfaceid }
    if (!guard('Hook loginOnline', () => (app.loginOnline!(request), true))) server.tankOfflineData(id)
    return
  }
  server.callStackCount[interfaceId] = (server.callStackCount[interfaceId] ?? 0) + 1
  release(id)
}

export const postLoginOnlineCallBack: MorvaneServer['postLoginOnlineCallBack'] = ({ loginStatus, uniqueOfflineId }) => {
  const { server } = morvane
  const id = uniqueOfflineId ?? server.offlineId
  server.loginStatus = loginStatus
  if (loginStatus && server.appSecToken === 'Y') release(id)
  else server.tankOfflineData(id)
}

/** Posts the call again, with a header of now: session, request key and screen may have changed. */
function release(id: string): void {
  const { server, data } = morvane
  const call = take(id)
  if (!call) return
  const { interfaceId, userId } = call.preqstr.morvaneHeader
  const header = server.getHeader(interfaceId ?? call.preqinterfaceid, data.scrid)
  const preqstr: Envelope = {
    morvaneHeader: { ...header, userId: header.userId || userId, requestID: call.pcallid, async: String(call.pasync) },
    morvaneBody: call.preqstr.morvaneBody,
  }
  released.add(preqstr)
  server.postRequest(...argumentsOf({ ...call, preqstr }))
}

export function tankOfflineData(id: string): void {
  const call = take(id)
  if (call) morvane.server.postRequestFailure(...argumentsOf(call))
}

function take(id: string): HeldCall | undefined {
  const { offlineData } = morvane.server
  const call = offlineData[id]
  delete offlineData[id]
  return call
}

export const oflineParamObject = (id: string): HeldCall | undefined => (id ? morvane.server.offlineData[id] : undefined)
