import type { ScreenElement } from '../../screen-data/contract'
import type { EnvelopeHeader, ServerCallback, ServerError } from '../../server/contract'
import type { ListDefinition } from '../../startup/contract'

export type Body = Record<string, unknown>
/** A list that its caller describes. Its reply goes to `callBack`. */
interface StaticList {
  readonly lovid?: string
  readonly bindcolumns?: string
  readonly bindVarDataType?: string
  readonly bindvariablevaluestr?: string
  readonly resultfieldcolumnstr: string
  readonly resultfielddatatypestr: string
  readonly callBack?: ServerCallback
}
export interface ListQuery {
  readonly type?: 'SLOV'
  readonly slovobj?: StaticList
  readonly [field: string]: unknown
}
export interface ListRequest {
  readonly morvaneHeader: EnvelopeHeader
  readonly morvaneBody: { readonly morvaneLOVReqRequest: ListQuery }
}

/** What a screen's controls call. In a container of many rows the element's id bears its row: "branch_2". */
interface EntryPoints {
  /** Sets the popup up for an element; the control then shows it with `toggleLov`. */
  callLov: (element: string, container: string) => void
  /** One match of the typed value fills the fields; anything else opens the popup. */
  validateLovData: (element: string, container: string) => void
  /** Fills drop-downs, each named "<element>~<container>". */
  callSelectLov: (entries: readonly string[]) => void
  reQuery: (lovId: string, element: string) => void
  nextpage: (control: Element) => void
  prevpage: () => void
  returnrow: (row: number) => void
  returnMEtablerow: (row: number) => void
}

interface Steps {
  lovDetails: (element: string, container: string) => void
  populateReturnFieldDetails: (element: ScreenElement, definition: ListDefinition) => void
  bindVariableDetails: (element: ScreenElement) => void
  getBindValues: () => void
  populatefilterfields: (definition: ListDefinition, lovId: string, element: string) => void
  getLOVTitle: (element: string) => void
  getreQueryFilterValues: (lovId: string, element: string) => void
  /** The reply goes to the popup, unless it has a callback of its own. */
  prepareLOVrequest: (lovId: string, element: string, callback?: ServerCallback) => void
  sendLOVRequest: (request: ListRequest, callback?: ServerCallback) => void
  callLOVResult: ServerCallback
  DisplayLov: () => void
  setvalues: (body: Body | undefined) => void
  getLovTableWidth: () => number
  DisplaySelectLov: (element: string) => void
  onEscKeyPress: () => void
  appendHTML: (selector: string, markup: string) => void
}

/** One set for the page: there is one popup at a time. */
export interface PopupState {
  pagesize: string
  currpage: string | number
  totalpages: string | number
  /** The element stands in a container of many rows, in the row whose ids end in `gclickedRow`. */
  isME: boolean
  gclickedRow: string | -1
  isSelectME: boolean
  queryresult: Body | undefined
  isSession: string
  returnFieldIDs: readonly string[]
  returnFieldColIDMap: Record<string, string | undefined>
  filterFieldIDs: readonly string[]
  filterFieldValStr: string
  bindVariableIDs: readonly string[]
  bindVariableValueStr: string
  colclass: string
  minwidth: string
  lovrequest: ListRequest | undefined
}

/** Each may be absent. */
interface ListHooks {
  /** False: nothing is set up. */
  preCallLov?: (element: string, container: string) => unknown
  postCallLov?: (element: string, container: string) => unknown
  postReturnrow?: (row: number) => unknown
  /** Its answer is sent in place of the filter text. */
  postGetreQueryFilterValues?: (lovId: string, element: string, filter: string) => string | null | undefined
  postNextpage?: () => unknown
  postPrevpage?: () => unknown
  postReQuery?: (lovId: string, element: string) => unknown
  getStaticListFailure?: (errors: readonly ServerError[]) => unknown
}

declare global {
  interface MorvaneLov extends EntryPoints, Steps, PopupState {}
  interface MorvaneApp extends ListHooks {}
  interface MorvaneUtil {
    getStaticList: (list: StaticList) => void
    populateROSelect: (list: Element, options: readonly { readonly val: string; readonly desc: string }[]) => void
  }
}
