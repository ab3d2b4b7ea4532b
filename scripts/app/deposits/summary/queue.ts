/*
 * Keeps the statements being prepared and paints them as a list. New entries, whether replaced or
 * reduced by one, pass through #show, which keeps the stored order and the painted rows alike.
 */
import { appDay, literal, readList, readText, type ReplyList, rowOf, setShown } from '#core'
import { paintList } from '../../shared/controls/parts'
import type { QueuedStatement } from '../contract'

interface Queued {
  readonly txn_no: string
  readonly from_date: string
  readonly to_date: string
  readonly isReady: boolean
}

/** The statements that the bank prepares in the background. Failed ones are left out; nothing asks by itself. */
export class StatementQueue {
  #entries: readonly Queued[] = []

  /**
   * An empty queue is not pending.
   */
  get isPending(): boolean {
    return this.#entries.some(({ isReady }) => !isReady)
  }

  /**
   * The row's position is the index into the entries, so they must not be sorted or filtered
   * without painting them again.
   */
  entryOf = (cell: Element): Queued | undefined => this.#entries[rowOf(cell)]

  replace(statements: ReplyList<QueuedStatement>): void {
    const entries = readList(statements)
      .filter(({ status }) => readText(status).toLowerCase() !== 'failed')
      .map(({ txnRefNo, fromDate, toDate, status }) => ({
        txn_no: readText(txnRefNo),
        from_date: appDay(fromDate),
        to_date: appDay(toDate),
        isReady: status === 'completed',
      }))
    this.#show(entries)
  }

  remove(reference: string): void {
    // A reference that is not in the queue leaves the same entries, painted anew.
    this.#show(this.#entries.filter(({ txn_no }) => txn_no !== reference))
  }

  #show(entries: readonly Queued[]): void {
    this.#entries = entries
    paintList(
      'scheduler_list',
      entries.map((entry) => ({ ...entry, status: literal(entry.isReady ? 'LIT_DEP_FETCH' : 'LIT_DEP_PREPARING') })),
    )
    // With no entries left, the whole block disappears.
    setShown(lmobile ? 'scheduler_list_mb_main_div' : 'sch_list_main_div', entries.length > 0)
  }
}
