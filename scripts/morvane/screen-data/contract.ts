import type {
  ContainerDefinition,
  ElementDefinition,
  GroupDefinition,
  NodeDefinition,
  ScreenDefinition,
} from './definition'

export type ScreenRecord = Record<string, unknown>
export type LoadType = 'PAGE' | 'SUBSCREEN' | 'CALLFORM'

export interface ScreenNode extends Omit<NodeDefinition, 'childs' | 'extname'> {
  childs: readonly string[]
  extname: string
  /** The current record: -1 for a list nobody has chosen from. */
  currrec: number
}
/** Where a container stands in its records; records count from 0, pages from 1. */
export interface ContainerCounters {
  pagerows: number
  totalrecs: number
  currrec: number
  currpage: number
  totalpages: number
}
export interface ScreenContainer extends ContainerDefinition, ContainerCounters {
  elmsmap: Record<string, ScreenElement>
}
/** A load hook may change how an element is set up, such as its latest date. */
export type ScreenElement = { -readonly [Member in keyof ElementDefinition]: ElementDefinition[Member] } & {
  container: string
}
/** How the nodes of an interface are renamed on their way. */
export interface NameCorrection {
  correctionreqd: 'Y' | 'N'
  ifaceextmap: Record<string, string>
}
export interface ScreenMetadata extends Omit<ScreenDefinition, 'nodes' | 'containers'> {
  nodes: readonly ScreenNode[]
  containers: readonly ScreenContainer[]
  nodesmap: Record<string, ScreenNode>
  groupsmap: Record<string, GroupDefinition>
  containersmap: Record<string, ScreenContainer>
  chartsmap: Record<string, ScreenContainer>
  gaugemap: Record<string, ScreenContainer>
  elmsmap: Record<string, ScreenElement>
  tblsarr: Record<string, ScreenContainer>
  ifacedet: Record<string, NameCorrection>
}

/** The state of the screen on display. Take `scrdata` anew at each use: every load of a screen replaces it. */
interface ScreenState {
  scrid: string
  prevscrid: string
  scrloid: string
  scrdiv: string
  scrmetadata: ScreenMetadata
  scrdata: ScreenRecord
  scrdatabackup: ScreenRecord
  scrresp: ScreenRecord
  scrinterfaceData: ScreenRecord
  store: Record<string, ScreenMetadata>
}

interface DefinitionOps {
  loadScreenDetails: (screen: string, layout: string, type: LoadType) => void
  getScreenDefFromStore: (screen: string, layout: string) => ScreenMetadata | null
  initScreenDetails: () => void
  copyScrmetadata: (definition: ScreenDefinition) => void
}

/**
 * Why a container is painted: C from scratch, D after a removal, B, A and L after a record was put before, after or at
 * the end, N to move to a record, P to move to a page.
 */
export type PaintAction = 'C' | 'D' | 'B' | 'A' | 'L' | 'N' | 'P'
/** The records that one pass reads back into, by node. */
export type RecordPointers = Record<string, ScreenRecord>
/** The containers that one pass has dealt with. */
export type Tracker = Record<string, unknown>

interface TreeOps {
  getDataPointer: (node: string, record: number) => ScreenRecord | null
  createDataPointer: (node: string, record: number, force: boolean) => ScreenRecord | null
  getNoOfRecs: (node: string) => number
  /** Paints the screen data: every container, or those of one interface. */
  loadData: (interfaceName?: string) => void
  /** Reads the screen back into its data; for an interface it also builds and answers the request's body. */
  buildData: (interfaceName?: string) => ScreenRecord
  /** Reads the screen back and hands out its data. */
  buildScreen: () => ScreenRecord
  /** Empties the page, not the data. */
  clearData: (interfaceName?: string) => void
  getContainerData: (container: string, record: number, action: PaintAction) => void
  setContainerData: (container: string, action: PaintAction, pointers: RecordPointers) => void
  getData: (container: string, record: number, action: PaintAction, tracker: Tracker) => void
  setData: (container: string, action: PaintAction, pointers: RecordPointers, tracker: Tracker) => void
  /** Keeps what was typed, then shows the record. */
  goToRecord: (container: string, record: number, action: PaintAction) => void
  setMask: (element: ScreenElement, row: number, value: unknown) => void
}

interface ElementOps {
  getID: (node: string, element: string, row?: number | string | null) => string
  /** An element's value as the customer sees it; "" where there is no such element. */
  getElemValue: (id: string) => string
  setElemValue: (id: string, value: unknown) => void
  getObjValue: (element: Element) => string
  setObjValue: (element: Element, value: unknown) => void
  /** The value in the server's form. */
  getValue: (element: ScreenElement, row: number) => unknown
  /** Shows a value of the server's form in the customer's. */
  setValue: (element: ScreenElement, row: number, value?: unknown) => void
}

/** N next, P previous, F first, L last, S the number that was typed or pressed. */
export type Direction = 'N' | 'P' | 'F' | 'L' | 'S'

interface RowOps {
  getRow: (container: string, record: number) => number
  getDataRec: (container: string, row: number) => number
  getPage: (container: string, record: number) => number
  addRow: (container: string, row: number) => void
  deleteRow: (container: string, row: number) => void
  clearRow: (container: string, row: number) => void
  clearMRMV: (container: string) => void
  isRowSelected: (container: string, row: number) => boolean
  unselectRow: (container: string, row: number) => void
  selectRow: (row: Element, event: MouseEvent) => void
  getSelectedRows: (container: string) => Record<string, Element>
  appendnestList: (container: string, row: number) => void
  removenestlist: (container: string, row: number) => void
}

interface RecordOps {
  createRow: (container: string) => void
  createContainerRecord: (container: string, record: number, action: PaintAction) => void
  /** Deletes the records of the selected rows, or the current one of a form. */
  removeRows: (container: string) => void
  removeRow: (container: string, record: number) => void
  deleteContainerRecord: (container: string, record: number) => void
  changePage: (container: string, direction: Direction, element?: Element) => void
  changeRow: (container: string, direction: Direction) => void
  rowClicked: (row: Element) => void
  setContainerCounters: (container: string) => void
  showPageStyle2Controls: (container: string) => void
}

/** Each may be absent; a pre-hook's false stops its step. */
interface ContainerHooks {
  preCreateRow?: (container: string) => unknown
  postCreateRow?: (container: string) => unknown
  removeRows?: (container: string) => unknown
  postRemoveRows?: (container: string) => unknown
  preChangePage?: (container: string, direction: Direction, element?: Element) => unknown
  postChangePage?: (container: string, direction: Direction, element?: Element) => unknown
  preRowClicked?: (container: string, row: number) => unknown
  postRowClicked?: (container: string, row: number) => unknown
  preChangeRow?: (container: string, direction: Direction) => unknown
  postChangeRow?: (container: string, direction: Direction) => unknown
  preSetContainerCounters?: (container: string) => unknown
  postSetContainerCounters?: (container: string) => unknown
}

interface SearchOps {
  /** Keeps the records that hold the text anywhere; an empty text shows them all again. */
  searchRecords: (container: string, text: string) => void
  filterRecords: (container: string, field: string, value: unknown) => void
  sortRecords: (container: string, element: string, reverse?: boolean) => void
  sortRows: (container: string, node: string, element: string, reverse?: boolean) => void
  sortNode: (
    element: string,
    reverse?: boolean,
    type?: string,
    key?: (value: unknown) => unknown,
  ) => (one: ScreenRecord, other: ScreenRecord) => number
  getAllRecords: (container: ScreenContainer) => Record<string, ScreenRecord[]>
}
interface SearchNodeOps {
  searchNodeRecords: (
    record: ScreenRecord,
    part: ScreenRecord,
    text: string,
    nodes: readonly string[],
    searched: string[],
  ) => ScreenRecord | undefined
}
interface WithoutBankOps {
  /** Puts the records of a data file into the screen data and repaints the screen. */
  loadJsonData: (name: string) => void
  loadOfflineData: () => void
}

declare global {
  interface MorvaneData extends ScreenState, DefinitionOps, TreeOps, ElementOps, RowOps, RecordOps, SearchNodeOps {}
  interface MorvaneUtil extends SearchOps, WithoutBankOps {}
  interface MorvaneApp extends ContainerHooks {}
}
