import { askHook, callHook, guard } from '../names/guard'
import type { ServerError, ServerStatus } from './contract'

interface ReplyEnvelope {
  readonly errorCode?: string
  readonly morvaneHeader: { readonly status: ServerStatus; readonly requestID: string; readonly requestKey: string; readonly sessionId: string }
  readonly morvaneBody?: Record<string, unknown>
  readonly morvaneErrors?: readonly ServerError[]
}

export const postRequestSuccess: MorvaneServer['postRequestSuccess'] = (answer, requestName, replyName, request, paintReply, _callId, async, callback) => {
  const { server, plugin, data, util } = morvane
  const { errorCode, morvaneHeader: header, morvaneBody: body = {}, morvaneErrors } = answer as unknown as ReplyEnvelope
  server.serverCallCounter -= 1
  loader.stopLoader()
  if (errorCode === 'MRV-CNT-230') return util.displayMessage(errorCode)
  if (!async) plugin.store('SERVER.REQUESTKEY', header.requestKey)
  plugin.store('SERVER.SESSIONID', header.sessionId)
  data.scrresp = body
  const errors = header.status === 'failure' ? (morvaneErrors ?? []) : []
  server.posthandleRequestCallBack(header.status, body, requestName, replyName, request, paintReply, header.requestID, async, callback, errors)
}

export const postRequestFailure: MorvaneServer['postRequestFailure'] = (requestName, _replyName, _request, _paint, callId, _async, callback) => {
  const { server, util } = morvane
  server.serverCallCounter -= 1
  loader.stopLoader()
  if (callback) guard(`Callback of ${requestName}`, () => callback(callId, requestName.replace(/_Re[qs]$/, ''), 'servererror', [], null))
  else util.displayMessage('MRV-SVR-ERR')
}

export const posthandleRequestCallBack: MorvaneServer['posthandleRequestCallBack'] = (
  status, body, requestName, _replyName, _request, paintReply, callId, _async, callback, errors,
) => {
  const { server, data, util } = morvane
  if (status === 'success') {
    server.updateResponse(body)
    if (paintReply === 'Y') {
      if (askHook('preLoadData')) data.loadData()
      callHook('postLoadData')
    }
  }
  if (errors.some(({ errorCode }) => errorCode === 'MRV-SMS-EX-003')) {
    callHook('sessionerror')
    loader.stopLoader()
    return util.displayMessage('MRV-SMS-EX-003', '', server.sessionTimeoutCallback)
  }
  if (callback) guard(`Callback of ${requestName}`, () => callback(callId, requestName.replace(/_Re[qs]$/, ''), status, errors, body))
}

/** Merges the last reply into the screen data, by reference. */
export function updateResponse(): void {
  const { data } = morvane
  if (askHook('preUpdateResponse')) Object.assign(data.scrdata, data.scrresp)
  callHook('postUpdateResponse')
}
