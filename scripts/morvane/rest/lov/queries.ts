import { alwaysAnswered, callHook, type ServerCallback } from '#morvane'
import type { ListQuery, ListRequest } from './contract'

/** Counts what the popup has asked: the answer to an earlier question, or for a screen that has left, is dropped. */
let questions = 0
export const dropQuestions = (): void => void (questions += 1)

export function whileOnScreen(callback: ServerCallback): ServerCallback {
  const visit = loader.launchid
  return alwaysAnswered((...reply) => visit === loader.launchid && callback(...reply))
}

export function ifLatest(callback: ServerCallback): ServerCallback {
  const question = ++questions
  return whileOnScreen((...reply) => question === questions && callback(...reply))
}

function requestOf(lovid: string, elementid: string, own: ListQuery = {}): ListRequest {
  const { data, lov, plugin, server } = morvane
  const morvaneLOVReqRequest = {
    elementid,
    lovid,
    interfaceid: lov.lovInterfaceID,
    userid: plugin.retrieve('USERID') ?? '',
    appid: plugin.appId(),
    resultfieldcolumnstr: lov.resultFieldColumnstr,
    resultfielddatatypestr: lov.resultFieldDatatypestr,
    filterfieldvalstr: lov.filterFieldValStr,
    bindvariablevaluestr: lov.bindVariableValueStr,
    pagesize: lov.pagesize,
    currpage: String(lov.currpage),
    ...own,
  }
  const morvaneHeader = { ...server.getHeader(lov.lovInterfaceID, data.scrid), async: 'true' }
  return { morvaneHeader, morvaneBody: { morvaneLOVReqRequest } }
}

export const prepareLOVrequest: MorvaneLov['prepareLOVrequest'] = (lovId, element, callback) => {
  const { data, lov } = morvane
  // Any other query of the app may have put its own columns here since the popup opened.
  const definition = data.lovs[lovId]
  if (definition) lov.populateResultSetFieldDetails(definition)
  lov.lovrequest = requestOf(lovId, element)
  lov.sendLOVRequest(lov.lovrequest, callback)
}

export const sendLOVRequest: MorvaneLov['sendLOVRequest'] = (request, callback) => {
  const { lov, server } = morvane
  const { type, slovobj } = request.morvaneBody.morvaneLOVReqRequest
  const own = type === 'SLOV' ? (slovobj?.callBack ?? lov.callLOVResult) : callback
  server.postRequest('morvaneLOVReq', '', request, 'N', '', false, own ?? ifLatest(lov.callLOVResult))
}

/** The kept request goes out as it was built, for another page. */
export function turnTo(page: number): void {
  const { lov } = morvane
  if (!lov.lovrequest) return
  lov.currpage = page
  const morvaneLOVReqRequest = { ...lov.lovrequest.morvaneBody.morvaneLOVReqRequest, currpage: String(page) }
  lov.lovrequest = { ...lov.lovrequest, morvaneBody: { morvaneLOVReqRequest } }
  lov.sendLOVRequest(lov.lovrequest)
}

export const callLOVResult: ServerCallback = (_callId, _interface, status, errors, body) => {
  const { lov } = morvane
  const refused = body?.morvaneLOVReqRequest as ListQuery | undefined
  // What is on display stays, and its rows can still be picked.
  if (status === 'failure' && !refused) return
  if (status === 'failure' && refused?.type === 'SLOV') return void callHook('getStaticListFailure', errors)
  lov.queryresult = status === 'success' ? (body ?? undefined) : undefined
  lov.DisplayLov()
}

export const getStaticList: MorvaneUtil['getStaticList'] = (slovobj) => {
  const { lovid = '', resultfieldcolumnstr, resultfielddatatypestr, bindvariablevaluestr = '' } = slovobj
  const list = { resultfieldcolumnstr, resultfielddatatypestr, bindvariablevaluestr }
  morvane.lov.sendLOVRequest(
    requestOf(lovid, '', { ...list, filterfieldvalstr: '', currpage: '1', type: 'SLOV', slovobj }),
  )
}
