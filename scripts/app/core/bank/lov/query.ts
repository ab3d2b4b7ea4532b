import type { ServerError } from '#morvane'
import { foundNothing, readFields, readList, readRecord } from '../replies'
import type { ListReply, ListRow } from './contract'

/** The rows of an answer; nothing when the bank sent no list at all, not even an empty one. */
export function rowsOf(body: object | null | undefined): readonly ListRow[] | undefined {
  const reply: ListReply | null | undefined = body
  const result = readRecord(readRecord(reply?.morvaneLOVReqResponse)?.result)
  return result && 'resultset' in result ? readList(result.resultset).map(readFields) : undefined
}

const listQueries = ['LOVQueryDetail', 'morvaneLOVReq']

/** A query that finds nothing comes as a failure. Whoever asked hears of a list without rows, and of the errors. */
export const emptyListFor = (
  requestName: string,
  errors: readonly ServerError[],
): Record<string, unknown> | undefined =>
  listQueries.includes(requestName) && foundNothing(errors)
    ? { morvaneLOVReqResponse: { result: { resultset: [] } } }
    : undefined

const gates = [
  ['morvane.util.launchScreen', 'morvane.app.common_launchscreen'],
  ['morvane.util.launchSubScreen', 'morvane.app.common_launchsubscreen'],
  ['morvane.util.launchCallForm', 'morvane.app.common_launchcallfrom'],
] as const

/** The call as the search list keeps it: the first kind of launcher found in it goes through the minor-account gate. */
export function gatedLaunch(call: string): string {
  const [launcher, gated] = gates.find(([name]) => call.includes(name)) ?? ['', '']
  return launcher ? call.replaceAll(launcher, gated) : call
}

/** The call as it is run: no launcher gets past the gate. */
export const whollyGated = (call: string): string =>
  gates.reduce((text, [launcher, gated]) => text.replaceAll(launcher, gated), call)
