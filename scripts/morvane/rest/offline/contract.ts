import type { SqlAnswer } from '../../../container/device-database'
import type { ReplyEnvelope, ServerCallback, ServerStatus } from '../../server/contract'

export type OfflineAction =
  | 'SUMMARY'
  | 'INSERTNEW'
  | 'UPDATE'
  | 'UPDATESCREEN'
  | 'DELETEDATA'
  | 'SHOWREQUEST'
  | 'SHOWRESPONSE'
  | 'SUBMIT'
  | 'SUBMITALL'
type References = readonly (string | number)[]

export interface Selection {
  /** An interface, or "*" for all. */
  readonly pinterface?: string
  readonly prefno?: string | number
  readonly pasync?: unknown
}

/** Whose request it is, and where it came from. By the time of its answer the customer may be anywhere, or gone. */
export interface Origin {
  readonly user: string
  readonly screen: string
  readonly visit: unknown
  /** The screen's data as it was then. */
  readonly payload: string
  /** The row whose screen was opened from the summary, if the request comes from that screen. */
  readonly reference: string | null
}

interface StoreOps {
  /** Keeps a request. Once the row is written, the callback gets a code "MRV-OFF-…" in place of its errors. */
  persistOfflineData: (
    requestName: string,
    requestText: string,
    reply: ReplyEnvelope | null,
    uploadStatus: 'FAILURE' | 'SUCCESS',
    callId?: string,
    status?: ServerStatus,
    callback?: ServerCallback,
    origin?: Origin,
  ) => Promise<void>
  /** Opens the summary. */
  loadOfflineData: () => Promise<void>
  /** Back to the screen from which the summary was opened. */
  leaveSummary: () => void
  showRequestData: () => Promise<void>
  showResponseData: () => Promise<void>
  /** Deletes these rows, or the ones ticked on the summary. Answers how it went, as a message's code. */
  deleteOfflineData: (references?: References) => Promise<string | undefined>
  /** Both answer whether all that they were to send has gone through. */
  resubmitOfflineData: () => Promise<boolean>
  submitTransactions: (selection: Selection) => Promise<boolean>
  postservercallback: ServerCallback
}

interface TableOps {
  offlineData: (statement: string) => void
  Success: (answer: SqlAnswer) => void
  Failure: (answer?: object) => void
  deleteSql: (references: References) => string
  updateSql: (table: string, assignments: string, condition: string) => string
  setofflineaction: (action: OfflineAction | '') => void
  getofflineaction: () => string
  multiSelected: (table: string) => boolean
  /** Forgets the current row: the one that a request from its screen would update. */
  initializeOfflinestore: () => void
  getOfflineArray: <Row>(rows: readonly Row[]) => Row[]
  sysDateTime: () => string
}

declare global {
  interface MorvaneOffline extends StoreOps, TableOps {}
}
