/**
 * Describes the widths of a table and what the table code adds to the global `morvane` objects.
 * `widthsOf` builds a `TableWidths` from the header cells, and `morvane.data` holds the same
 * records twice, as a list and by table id.
 */
interface ColumnWidth {
  readonly colno: number
  /** F fixed, V variable, H hidden. */
  readonly widthtype: 'F' | 'V' | 'H'
  /**
   * Kept as text without its unit, as '50' from '50PX'; the defaults and a hidden column's '0px'
   * keep theirs.
   */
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
  /** Sets up the widgets of a container's newest row. */
  initRow: (container: string) => void
}

interface TableHooks {
  /**
   * When `askHook` answers falsy for a `pre` hook the work is skipped, yet the `post` hook is
   * still called.
   */
  preResizeTables?: () => unknown
  postResizeTables?: () => unknown
  preSelectAll?: (table: string) => unknown
  postSelectAll?: (table: string) => unknown
  preUnSelectAll?: (table: string) => unknown
  postUnSelectAll?: (table: string) => unknown
}

declare global {
  interface MorvaneUtil extends TableOps {}
  interface MorvaneData {
    tableWidthDetails: TableWidths[]
    tableWidthDetailsMap: Record<string, TableWidths>
  }
  interface MorvaneApp extends TableHooks {}
}
