/*
 * Reads kept requests from the device table and hands them to a screen through stored keys. The
 * list, a failed request and a stored reply all pass through openWith, which stores the records
 * and launches the screen. SERVER.OFFLINEREFNO decides whether a later request from that screen
 * belongs to an existing row: showRequestData sets it, while the list and showResponseData clear
 * it. The screen left for the list is remembered until leaveSummary goes back there.
 */
import { guard } from '#morvane'
import { tickedRows, valueIn } from '../dialogs/elements'
import { dropDelivered, readReply, selection, statements } from './table'

/** The screen that lists the kept requests, and what its buttons do with the ticked rows. */
const summary = 'OfflineDataSummary'
const summaryTable = `fgp_${summary}_table`
/**
 * Undefined until the list has been opened from another screen; leaveSummary then falls back on
 * the first page.
 */
let origin: string | undefined

/** The one ticked row, if it has that status. */
export function tickedRow(status: string): { reference: string; screen: string; name: string } | undefined {
  // Several ticked rows count as none, because the actions that use this work on a single one.
  const [row] = tickedRows(summaryTable)
  if (!row || morvane.offline.multiSelected(summaryTable) || valueIn(row, 4) !== status) return undefined
  return { reference: valueIn(row, 1), screen: valueIn(row, 2), name: valueIn(row, 3) }
}

/** The flag is set with its data and nowhere else: alone, it would fill the next screen with an older row. */
function openWith(screen: string, records: object, interfaceName = ''): void {
  const { plugin, util } = morvane
  plugin.store('SERVER.INTERFACEID', interfaceName)
  plugin.store('SERVER.OFFLINEDATA', JSON.stringify(records))
  plugin.store('SERVER.ISOFFLINECALL', 'true')
  util.launch(screen as ScreenId)
}
/**
 * An empty text reads as an empty object, and so does one for which the guard yields nothing.
 */
const recordsOf = (text = ''): object => guard('Kept data', () => JSON.parse(text || '{}') as object) ?? {}

export async function loadOfflineData(): Promise<void> {
  const { data, offline, util } = morvane
  // Noted before the waiting starts: if another screen is on display afterwards, the list is not
  // forced upon it.
  const from = data.scrid
  await dropDelivered()
  const rows = await statements.query('SUMMARY', selection('REFNO, SCREENID, INTERFACEID, STATUS, STARTTIME, ENDTIME'))
  if (data.scrid !== from) return
  // An empty list would say that nothing waits.
  if (!rows) return util.displayMessage('MRV-OFF-UNREAD')
  // A renewal starts from the list itself and must not overwrite the origin, or leaving would lead
  // back to the list.
  if (from !== summary) origin = from
  offline.initializeOfflinestore()
  openWith(summary, { [summary]: rows })
}

export const leaveSummary = (): void => morvane.util.launch((origin ?? morvane.plugin.firstPage()) as ScreenId)

/** Whoever has left the summary meanwhile is not taken back to it. */
export async function renewSummary(): Promise<void> {
  if (morvane.data.scrid === summary) await morvane.offline.loadOfflineData()
}

export async function showRequestData(): Promise<void> {
  const { plugin } = morvane
  const ticked = tickedRow('FAILURE')
  if (!ticked) return
  const query = selection('SCREENPAYLOAD', { REFNO: Number(ticked.reference) })
  // A failed query and a missing row both end in an undefined row, and the screen opens with empty
  // records.
  const [row] = (await statements.query('SHOWREQUEST', query)) ?? []
  // With number and screen name both set, a request sent from the opened screen updates this row
  // instead of adding another.
  plugin.store('SERVER.OFFLINEREFNO', ticked.reference)
  plugin.store('SERVER.OFFLINESCRNAME', ticked.screen)
  openWith(ticked.screen, recordsOf(row?.screenpayload))
}

export async function showResponseData(): Promise<void> {
  const { plugin } = morvane
  const ticked = tickedRow('SUCCESS')
  if (!ticked) return
  const query = selection('SCREENPAYLOAD, SCREENRESPONSE', { REFNO: Number(ticked.reference) })
  const [row] = (await statements.query('SHOWRESPONSE', query)) ?? []
  // This request has gone through already, so whatever the screen sends next must not count as the
  // old row.
  plugin.store('SERVER.OFFLINEREFNO', '')
  plugin.store('SERVER.OFFLINESCRNAME', ticked.screen)
  // Puts the apostrophes back before the text is parsed.
  const reply = recordsOf(readReply(row?.screenresponse ?? ''))
  // The reply is spread last, so where both have a key, its value wins over the payload's.
  openWith(ticked.screen, { ...recordsOf(row?.screenpayload), ...reply }, ticked.name)
}

export const deleteOfflineData: MorvaneOffline['deleteOfflineData'] = async (given) => {
  const { offline, plugin } = morvane
  // Without given references the ticked rows are meant; only then is the list renewed afterwards.
  const references = given ?? tickedRows(summaryTable).map((row) => valueIn(row, 1))
  if (!references.length) return undefined
  plugin.store('OFFLINESCR', String(!given))
  const isDone = await statements.change('DELETEDATA', offline.deleteSql(references))
  plugin.store('OFFLINESCR', 'false')
  if (isDone && !given) await renewSummary()
  return isDone ? 'MRV-OFF-003' : 'MRV-OFF-004'
}
