interface ColumnWidth {
  readonly colno: number
  /** F fixed, V variable, H hidden. */
  readonly widthtype: 'F' | 'V' | 'H'
  readonly minwidth: string
  readonly maxwidth: string
  width: number
  readonly widthrange: number
}
export interface TableWidths {
  readonly id: string
  readonly fgpmainid: string
  readonly noofcells: number
  readonly minwidth: number
  readonly variablerange: number
  readonly columns: readonly ColumnWidth[]
}

interface TableOps {
  setTableWidthDetails: () => void
  resizeTables: () => void
  resizeTable: (container: string) => void
  getTableParentColumnWidth: (table: string) => number
  selectAll: (table: string) => void
  unSelectAll: (table: string) => void
}

interface WidgetOps {
  /** Lets an element be dragged onto the children of the containers of that class. */
  setDraggable: (
    element: string,
    containerClass: string,
    dropped?: (dragged: HTMLElement, target: HTMLElement) => unknown,
  ) => void
  handleCarousels: (slides: ArrayLike<Element>, shown: number) => void
  moveCarousels: (slides: ArrayLike<Element>, shown: number, forward: boolean) => void
  /** Sets up the widgets of a container's newest row. */
  initRow: (container: string) => void
  changeStyleTheme: () => void
  populateROSelect: (list: Element, options: readonly { readonly val: string; readonly desc: string }[]) => void
}

/** For lists whose items are swiped: bind them to the touch events of a list of the class "listswipe". */
interface SwipeHandlers {
  swipeStart: (event: TouchEvent | PointerEvent) => void
  swipeMove: (event: Event) => void
  swipeEnd: (event: TouchEvent | PointerEvent) => void
  swipeCancel: (event: Event) => void
}

interface TableHooks {
  preResizeTables?: () => unknown
  postResizeTables?: () => unknown
  preSelectAll?: (table: string) => unknown
  postSelectAll?: (table: string) => unknown
  preUnSelectAll?: (table: string) => unknown
  postUnSelectAll?: (table: string) => unknown
}

declare global {
  interface MorvaneUtil extends TableOps, WidgetOps {}
  interface MorvaneData {
    tableWidthDetails: TableWidths[]
    tableWidthDetailsMap: Record<string, TableWidths>
  }
  interface MorvaneApp extends TableHooks {}
  interface PageGlobals extends SwipeHandlers {}
  var swipeStart: SwipeHandlers['swipeStart']
  var swipeMove: SwipeHandlers['swipeMove']
  var swipeEnd: SwipeHandlers['swipeEnd']
  var swipeCancel: SwipeHandlers['swipeCancel']
}
