import { askHook, callHook, guard, guardHandler } from '../names/guard'
import { isAlwaysAnswered } from './ask'
import type { CallArguments, Envelope, ReplyEnvelope, ServerError } from './contract'
import { closeTime } from './logs/audit-log'
import { loginVerdict } from './session/login'

export const postRequestSuccess: MorvaneServer['postRequestSuccess'] = (reply, ...call) => {
  const { server, plugin } = morvane
  const { errorCode, morvaneHeader: header } = reply as ReplyEnvelope
  const [requestName, replyName, request, paintReply, callId, async, callback] = call
  if (errorCode === 'MRV-CNT-230') {
    notSent(errorCode, call)
    return morvane.offline.replyCame?.('failure', null, call)
  }
  if (!header) return server.postRequestFailure(...call)
  closeCallTime(requestName, callId)
  if (callId === 'Login') plugin.store('LOGIN', plugin.sysDateTime())
  server.postRequestCallBack(
    header.status,
    reply,
    requestName,
    replyName,
    request,
    paintReply,
    header.requestID || callId,
    async,
    callback,
  )
  morvane.offline.replyCame?.(header.status, reply, call)
}

function notSent(errorCode: string, [requestName, , , , callId, , callback]: CallArguments<object>): void {
  const { server, util, data } = morvane
  server.serverCallCounter -= 1
  loader.stopLoader()
  if (!callback || !isAlwaysAnswered(callback)) return util.displayMessage(errorCode, util.displayMessageCallBack)
  const reason = data.messages?.[errorCode]?.Message ?? errorCode
  const errors = [{ errorCode, errorMessage: reason, errorDescription: reason }]
  guardHandler(`Callback of ${requestName}`, () =>
    callback(callId, util.getIfaceId(requestName), 'failure', errors, null),
  )
}

export const postRequestFailure: MorvaneServer['postRequestFailure'] = (...call) => {
  closeCallTime(call[0], call[4])
  morvane.server.postRequestCallBack('servererror', null, ...call)
}

function closeCallTime(requestName: string, callId: string): void {
  if (callId !== 'Login' && callId !== 'Logout' && morvane.plugin.retrieve('SERVER'))
    closeTime('SERVER', requestName.slice(0, -4))
}

export const postRequestCallBack: MorvaneServer['postRequestCallBack'] = (status, reply, ...call) => {
  const { server, plugin, data } = morvane
  const [requestName, replyName, request, paintReply, callId, async, callback] = call
  server.serverCallCounter -= 1
  loader.stopLoader()
  if (status === 'servererror' || !reply) return unanswered(call)
  const { morvaneHeader: header, morvaneBody, morvaneErrors } = reply as ReplyEnvelope
  const body = recordOf(morvaneBody)
  plugin.store('SERVER', '')
  if (!isOfEarlierSession(request, header?.sessionId)) {
    if (!async) keep('SERVER.REQUESTKEY', header?.requestKey)
    keep('SERVER.SESSIONID', header?.sessionId)
  }
  data.scrresp = body
  if (replyName === 'Login_Res') server.loginStatus = status === 'success' && loginVerdict(body) === 'true'
  const errors = status === 'failure' ? listOf(morvaneErrors) : []
  // Whoever signs out of a session that has ended already is signed out.
  const isSignedOut = requestName === 'morvaneLogoutRequest' && errors.some(isExpiry)
  const [verdict, answer, reasons] = isSignedOut
    ? (['success', { status: 'success' }, []] as const)
    : ([status, body, errors] as const)
  server.posthandleRequestCallBack(
    verdict,
    answer,
    requestName,
    replyName,
    request,
    paintReply,
    callId,
    async,
    callback,
    reasons,
  )
}

/** A text or a number in the place of a record tells nothing, like none at all. Some interfaces answer a list. */
const recordOf = (body: unknown): Record<string, unknown> =>
  typeof body === 'object' && body ? (body as Record<string, unknown>) : {}

/** The bank writes "none" in several ways. */
const known = (id: string | null | undefined): string => (id && id !== 'null' ? id : '')

/** An answer that has none ends no session. */
function keep(key: string, value: string | null | undefined): void {
  if (known(value)) morvane.plugin.store(key, value)
}

/** The middleware writes a list of none as null, and at times a list of one as its error. */
const listOf = (errors: ReplyEnvelope['morvaneErrors']): readonly ServerError[] => [errors ?? []].flat().filter(Boolean)

/** A late answer must neither bring an ended session back nor take the place of the one that has begun since. */
function isOfEarlierSession(request: object, answered: string | undefined): boolean {
  const asked = (request as Partial<Envelope>).morvaneHeader?.sessionId || ''
  const current = morvane.plugin.retrieve('SERVER.SESSIONID') ?? ''
  return asked !== current && (!current || known(answered) === asked)
}

function unanswered(call: CallArguments<object>): void {
  const { offline, util } = morvane
  const [requestName, , , , callId, , callback] = call
  if (offline.takesUnanswered?.(call)) return
  if (callback) {
    guardHandler(`Callback of ${requestName}`, () =>
      callback(callId, util.getIfaceId(requestName), 'servererror', [], null),
    )
  } else {
    util.displayMessage('MRV-SVR-ERR', util.displayMessageCallBack)
  }
}

/** The end of the session may stand behind other errors. */
const isExpiry = ({ errorCode }: ServerError): boolean => errorCode === 'MRV-SMS-EX-003'

export const posthandleRequestCallBack: MorvaneServer['posthandleRequestCallBack'] = (
  status,
  body,
  requestName,
  replyName,
  request,
  paintReply,
  callId,
  _async,
  callback,
  errors,
) => {
  const { server, util } = morvane
  if (status === 'success') {
    // What goes wrong on the way into the screen must not leave the caller without its answer.
    guard(`Taking over ${replyName}`, () => takeOver(body, requestName, replyName, request))
    guard(`Merging ${replyName}`, () => server.updateResponse(body))
    if (paintReply === 'Y') guard(`Painting ${replyName}`, () => paint(replyName))
  }
  if (errors.some(isExpiry)) {
    callHook('sessionerror')
    loader.stopLoader()
    util.displayMessage('MRV-SMS-EX-003', '', server.sessionTimeoutCallback)
  } else if (callback) {
    guardHandler(`Callback of ${requestName}`, () =>
      callback(callId, util.getIfaceId(requestName), status, errors, body),
    )
  }
}

/** What the framework itself learns from a reply, and the names that the screen knows its nodes by. */
function takeOver(body: Record<string, unknown>, requestName: string, replyName: string, request: object): void {
  const { server, util, iso } = morvane
  if (replyName === 'Login_Res') {
    server.populateUserPreferences(body)
    if (loginVerdict(body) === 'true') server.fetchPrivilegeDetails(1, 1, 1)
  }
  if (replyName === 'FetchPrivileges') server.populateUserPreviliges(request, body)
  if (util.getIfaceType(requestName) === 'ISO8583') return iso.convertResponse?.(replyName, body)
  server.correctResponse(replyName, body)
  server.convertToMultiRecord(body)
}

function paint(replyName: string): void {
  if (askHook('preLoadData')) morvane.data.loadData(replyName)
  callHook('postLoadData')
}

/** Merges the last reply into the screen data, by reference: each node into the current record of its parent. */
export function updateResponse(): void {
  const { data } = morvane
  if (askHook('preUpdateResponse')) {
    for (const [name, node] of Object.entries(data.scrresp)) {
      const parent = data.scrmetadata.nodesmap[name]?.parent
      const record = parent
        ? data.getDataPointer(parent, data.scrmetadata.nodesmap[parent]?.currrec ?? 0)
        : data.scrdata
      if (record) record[name] = node
    }
  }
  callHook('postUpdateResponse')
}
