import { alwaysAnswered, runCall, type ServerError, type ServerStatus } from '#morvane'
import type { ListId, RowOf, SearchEntry } from './contract'
import { rowsOf, whollyGated } from './query'

export { rowsOf } from './query'
export type { ListRow, RowOf, SearchEntry } from './contract'

interface ListAnswer<Id extends ListId> {
  readonly status: ServerStatus
  /** Empty also when the bank refused or could not be reached: the status tells. */
  readonly rows: readonly RowOf<Id>[]
  /** A success has them, too, where the bank calls an empty list a failure. */
  readonly errors: readonly ServerError[]
}

/**
 * All rows of one of the bank's lists; the bind values stand in the order that the query expects:
 *
 *     const { rows } = await askList('getIFSCBranch', [branch])
 */
export function askList<Id extends ListId>(id: Id, binds: readonly string[] = []): Promise<ListAnswer<Id>> {
  // The separator occurs in no value of the bank: nothing can match, and the other binds must not shift.
  if (binds.some((bind) => bind.includes('|'))) return Promise.resolve({ status: 'success', rows: [], errors: [] })
  return new Promise((resolve) =>
    morvane.lov.prepareLOVrequestC(
      id,
      alwaysAnswered((_callId, _interface, status, errors, body) => {
        if (status !== 'success') return resolve({ status, errors, rows: [] })
        const rows = rowsOf(body) as readonly RowOf<Id>[] | undefined
        resolve({ status: rows ? status : 'failure', errors, rows: rows ?? [] })
      }),
      binds.join('|'),
    ),
  )
}

/** Opens what the customer picked in the search, past the minor-account gate. */
export function openFeature({ launch }: SearchEntry): void {
  if (launch) runCall(whollyGated(launch))
}
