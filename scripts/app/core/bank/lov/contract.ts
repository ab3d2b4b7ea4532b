import type { ServerCallback } from '#morvane'
import type { ListDefinition } from '../../../../morvane/startup/contract'
import type { ReplyList, ReplyRecord, ReplyText } from '../replies'

interface ListRequest {
  readonly morvaneHeader: object
  readonly morvaneBody: { readonly morvaneLOVReqRequest: Readonly<Record<string, string | undefined>> }
}
/** The body of the bank's answer. */
export interface ListReply {
  readonly morvaneLOVReqResponse?: ReplyRecord<{
    readonly totalpages?: ReplyText
    readonly result?: ReplyRecord<{ readonly resultset?: ReplyList<ListRow> }>
  }>
}
export type ListRow<Column extends string = string> = { readonly [name in Column]?: string }

/** Whoever describes a list adds its columns here: `interface BankLists { myList: readonly ['CODE'] }`. */
declare global {
  interface BankLists {}
}
export type ListId = keyof BankLists
export type RowOf<Id extends ListId> = ListRow<Extract<BankLists[Id], readonly string[]>[number]>

/** A feature that the search box offers; `launch` is the call that opens it. */
export interface SearchEntry {
  readonly name: string
  readonly launch?: string
  /** The screen that it is on the web; the phone's call may name none. */
  readonly screen?: ScreenId
}
export interface DropDownEntry {
  readonly val: string
  readonly desc: string
}

interface ListOps {
  /**
   * Asks the bank for all rows of a list. Several bind values are joined by "|" in the order that the query expects.
   */
  prepareLOVrequestC: (lovId: string, callback: ServerCallback, bindValues?: string) => void
  sendLOVRequestC: (request: ListRequest, callback: ServerCallback) => void
  populateResultSetFieldDetails: (definition: ListDefinition) => void
}
interface ListState {
  lovInterfaceID: string
  resultFieldColumns: readonly string[]
  resultFieldLabels: readonly string[]
  resultFieldDatatypes: readonly string[]
  resultFieldColumnstr: string
  resultFieldDatatypestr: string
}
interface SearchOps {
  getSerachDtls: () => void
  plovgetSearchback: ServerCallback
  formLOVArray: (records: readonly { readonly value: string }[]) => DropDownEntry[]
}

declare global {
  interface MorvaneLov extends ListOps, ListState {}
  interface MorvaneApp extends SearchOps {}
  var lovobj: ListDefinition | undefined
  var searchArrayObj: readonly SearchEntry[]
}
