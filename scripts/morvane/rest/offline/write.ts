import { guard } from '#morvane'
import type { Envelope, ServerError } from '../../server/contract'
import { insertion } from '../database/sql'
import { currentUser, markDelivered, statements, storedReply, table, update } from './table'

/** The row whose screen was opened from the summary, while that screen is on display. */
export function currentRow(): string | null {
  const { plugin, data } = morvane
  return plugin.retrieve('SERVER.OFFLINESCRNAME') === data.scrid ? plugin.retrieve('SERVER.OFFLINEREFNO') : null
}

export const persistOfflineData: MorvaneOffline['persistOfflineData'] = async (
  requestName,
  requestText,
  reply,
  uploadStatus,
  callId = '',
  status = 'servererror',
  callback,
) => {
  const written = guard(`Keeping ${requestName}`, () =>
    write(requestName, JSON.parse(requestText) as Envelope, reply?.morvaneBody, uploadStatus),
  )
  const code = (await written) ?? 'MRV-OFF-002'
  // Here alone a callback finds a code where others pass a list.
  const errors = code as unknown as readonly ServerError[]
  guard(`Callback of ${requestName}`, () => callback?.(callId, requestName, status, errors, null))
}

function write(name: string, envelope: Envelope, reply: object | null | undefined, STATUS: string): Promise<string> {
  const { data, offline, util } = morvane
  // The table is no place for what may not even travel in the clear.
  if (data.interfacesmap[util.getIfaceId(name)]?.encryptionrequired === 'Y') return Promise.resolve('MRV-OFF-002')
  const reference = currentRow()
  if (!reference) offline.initializeOfflinestore()
  const { sessionId: _session, requestKey: _key, ...morvaneHeader } = envelope.morvaneHeader
  const request = {
    INTERFACEID: name,
    SCREENPAYLOAD: JSON.stringify(data.buildScreen()),
    SCREENRESPONSE: storedReply(reply),
    STATUS,
    APPJSONSTR: JSON.stringify({ ...envelope, morvaneHeader }),
    APPREQBODY: JSON.stringify(envelope.morvaneBody),
  }
  if (reference) {
    const overwrite = (): Promise<boolean> => update('UPDATE', reference, request)
    const outcome = STATUS === 'SUCCESS' ? markDelivered(reference, overwrite) : overwrite()
    return outcome.then((isDone) => (isDone ? 'MRV-OFF-005' : 'MRV-OFF-006'))
  }
  const now = offline.sysDateTime()
  // Whoever has signed out meanwhile still owns the request.
  const USERID = currentUser() || (morvaneHeader.userId ?? '')
  const row = { USERID, SCREENID: data.scrid, ...request, STARTTIME: now, ENDTIME: now }
  return statements
    .change('INSERTNEW', insertion(table, row))
    .then((isDone) => (isDone ? 'MRV-OFF-001' : 'MRV-OFF-002'))
}
