import { alwaysAnswered, answeredInTime, guard, type ServerCallback } from '#morvane'
import type { Values } from '../database/sql'
import type { Row } from '../database/statements'
import type { Selection } from './contract'
import { isUnderWay } from './origin'
import { renewSummary, tickedRow } from './summary'
import { currentUser, deleteDelivered, dropDelivered, isDelivered, selection, statements, update } from './table'

/**
 * Sends kept requests again, one after another and one run at a time. A row that the bank has taken is gone before the
 * next one leaves, so that nothing is sent twice wherever the line breaks.
 */
interface Reply {
  readonly status: string
  /** The session has ended: the reply came, but the gateway gave it to nobody. */
  readonly isLast?: boolean
}
let isRunning = false
/** The request that is out. */
let current: { readonly callback: ServerCallback; readonly end: (reply: Reply) => void } | undefined

/** A reply that comes after its time is nobody's: the next request has a callback of its own. */
export function takeReply(reply: Reply, callback = current?.callback): void {
  if (callback !== current?.callback) return
  current?.end(reply)
  current = undefined
}

/** By their callbacks the requests that are sent again are told from a screen's own. */
const replays = new WeakSet<ServerCallback>()
export const isReplay = (callback?: ServerCallback): boolean => callback !== undefined && replays.has(callback)

function replayCallback(): ServerCallback {
  const callback = alwaysAnswered((...reply) => {
    if (callback === current?.callback) morvane.offline.postservercallback(...reply)
  })
  replays.add(callback)
  return callback
}

function send({ screenid = '', interfaceid = '', appreqbody = '' }: Row, replyName: string): Promise<Reply> {
  const { data, plugin, server } = morvane
  const callback = replayCallback()
  const answer = new Promise<Reply>((end) => {
    current = { callback, end }
    // The request leaves in the name of its screen. The one on display has its name back before anything else runs.
    const onDisplay = data.scrid
    plugin.store('SERVER.SCRID', onDisplay)
    data.scrid = screenid
    const hasLeft = guard(`Sending ${interfaceid} again`, () => {
      server.callServer(interfaceid, replyName, 'N', appreqbody, 'N', '', '', callback)
      return true
    })
    data.scrid = onDisplay
    if (!hasLeft) takeReply({ status: 'failure' })
  })
  return answeredInTime(answer, { status: 'servererror' })
}

/** How sending one row from the summary and sending many differ. */
interface Run {
  readonly action: 'SUBMIT' | 'SUBMITALL'
  readonly replyEnding: string
  /** What changes in a row that did not go through. */
  readonly attempt: (status: string) => Values | undefined
}
const resubmit: Run = {
  action: 'SUBMIT',
  replyEnding: '_Res',
  attempt: (status) =>
    status === 'servererror' ? { SCREENRESPONSE: '', ENDTIME: morvane.offline.sysDateTime() } : undefined,
}
const replay: Run = {
  action: 'SUBMITALL',
  replyEnding: '',
  attempt: () => ({ ENDTIME: morvane.offline.sysDateTime() }),
}

function waitingRows(run: Run, chosen: Values): Promise<Row[] | undefined> {
  const query = selection('SCREENID, INTERFACEID, REFNO, APPREQBODY', { ...chosen, STATUS: 'FAILURE' })
  return statements.query(run.action, query, run === replay ? morvane.offline.offlineData : undefined)
}

async function sendAll(run: Run, chosen: Values): Promise<boolean> {
  const { offline, plugin } = morvane
  if (isRunning) return false
  isRunning = true
  try {
    await dropDelivered()
    const rows = await waitingRows(run, chosen)
    return rows !== undefined && (await sendInTurn(run, offline.getOfflineArray(rows)))
  } finally {
    isRunning = false
    plugin.store('SERVER.SUBREQREFNO', '')
    offline.setofflineaction('')
  }
}

async function sendInTurn(run: Run, rows: readonly Row[]): Promise<boolean> {
  const { plugin } = morvane
  const user = currentUser()
  let hasAllGone = true
  for (const { refno = '', interfaceid = '' } of rows) {
    // While the run waited for the bank, the row may have been deleted, or sent from its screen.
    const fresh = await waitingRows(run, { REFNO: Number(refno) })
    if (!fresh || currentUser() !== user || isUnderWay(refno)) return false
    const [row] = fresh
    if (!row || isDelivered(refno)) continue
    plugin.store('SERVER.SUBREQREFNO', refno)
    const { status, isLast } = await send(row, interfaceid + run.replyEnding)
    if (status.toLowerCase() === 'success') {
      await deleteDelivered(refno)
    } else {
      hasAllGone = false
      const attempt = run.attempt(status)
      if (attempt) await update('UPDATESCREEN', refno, attempt)
    }
    if (isLast || status === 'servererror') return false
  }
  return hasAllGone
}

export async function resubmitOfflineData(): Promise<boolean> {
  const ticked = tickedRow('FAILURE')
  const hasGone = ticked !== undefined && (await sendAll(resubmit, { REFNO: Number(ticked.reference) }))
  if (hasGone) await renewSummary()
  return hasGone
}

export async function submitTransactions({ pinterface, prefno }: Selection): Promise<boolean> {
  const ofInterface: Values = pinterface ? { INTERFACEID: pinterface } : {}
  if (!morvane.util.isNull(prefno)) return sendAll(replay, { ...ofInterface, REFNO: Number(prefno) })
  if (typeof pinterface !== 'string') return false
  return sendAll(replay, pinterface === '*' ? {} : ofInterface)
}
