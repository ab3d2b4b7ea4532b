/*
 * Stores a request in the offline table, either as a new row or over the row it came from, and
 * tells the callback how that went. persistOfflineData parses the text and waits for write, whose
 * answer is a message code. The origin decides between the two ways and supplies the user and
 * screen of a new row, since both may have changed by now.
 */
import { guard } from '#morvane'
import type { Envelope, ServerError } from '../../server/contract'
import { insertion } from '../database/sql'
import type { Origin } from './contract'
import { originNow } from './origin'
import { markDelivered, statements, storedReply, table, update } from './table'

export const persistOfflineData: MorvaneOffline['persistOfflineData'] = async (
  requestName,
  requestText,
  reply,
  uploadStatus,
  callId = '',
  status = 'servererror',
  callback,
  origin = originNow(),
) => {
  const written = guard(`Keeping ${requestName}`, () =>
    write(requestName, JSON.parse(requestText) as Envelope, reply?.morvaneBody, uploadStatus, origin),
  )
  // Where the guard yields nothing, the request counts as not kept.
  const code = (await written) ?? 'MRV-OFF-002'
  // Here alone a callback finds a code where others pass a list.
  const errors = code as unknown as readonly ServerError[]
  // Called after the write has settled, and guarded by itself, apart from the write.
  guard(`Callback of ${requestName}`, () => callback?.(callId, requestName, status, errors, null))
}

function write(
  name: string,
  envelope: Envelope,
  reply: object | null | undefined,
  STATUS: string,
  origin: Origin,
): Promise<string> {
  const { data, offline, util } = morvane
  // The table is no place for what may not even travel in the clear.
  if (data.interfacesmap[util.getIfaceId(name)]?.encryptionrequired === 'Y') return Promise.resolve('MRV-OFF-002')
  const { reference, screen, user, visit, payload } = origin
  // The session id and the request key are split off, so the stored header goes without them.
  const { sessionId: _session, requestKey: _key, ...morvaneHeader } = envelope.morvaneHeader
  // While the launch is still the one the request came from, the payload is built from the screen;
  // after that, the copy taken at the time is used.
  const request = {
    INTERFACEID: name,
    SCREENPAYLOAD: visit === loader.launchid ? JSON.stringify(data.buildScreen()) : payload,
    SCREENRESPONSE: storedReply(reply),
    STATUS,
    APPJSONSTR: JSON.stringify({ ...envelope, morvaneHeader }),
    APPREQBODY: JSON.stringify(envelope.morvaneBody),
  }
  // An update leaves USERID, SCREENID, STARTTIME and ENDTIME as they are, because request does not
  // contain them.
  if (reference) {
    const overwrite = (): Promise<boolean> => update('UPDATE', reference, request)
    // A success is noted under its number before the update runs, so a failed update does not lead
    // to a second sending.
    const outcome = STATUS === 'SUCCESS' ? markDelivered(reference, overwrite) : overwrite()
    return outcome.then((isDone) => (isDone ? 'MRV-OFF-005' : 'MRV-OFF-006'))
  }
  const now = offline.sysDateTime()
  const row = { USERID: user, SCREENID: screen, ...request, STARTTIME: now, ENDTIME: now }
  return statements
    .change('INSERTNEW', insertion(table, row))
    .then((isDone) => (isDone ? 'MRV-OFF-001' : 'MRV-OFF-002'))
}
