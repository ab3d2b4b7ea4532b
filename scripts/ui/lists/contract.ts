/** A list whose rows are swiped away, or sorted. */
export interface ListWidget {
  readonly list: HTMLElement
  /** Puts a copy of the row at a place. */
  readonly add: (row: HTMLElement, index: number) => void
  readonly remove: (row: HTMLElement) => void
}
export type RowAction = (row: HTMLElement, list: ListWidget, index: number) => unknown

/** What happens to a row that was swiped so far: a share of its width, negative towards the left. */
export interface Stage {
  readonly percent: number
  readonly text: string
  readonly color?: 'red' | 'green'
  readonly icon?: 'remove' | 'plus'
  readonly confirm: boolean
  readonly undo?: (row: HTMLElement, index: number, list: ListWidget) => void
  readonly action: RowAction
}
export interface StageDefinition {
  readonly percent: number | string
  readonly displaytext: string
  readonly action: string
  readonly undo?: string
  readonly confirm?: string
}

export interface SortSettings {
  readonly byHandle: boolean
}

/** Hooks of the bank app; each may be absent. */
export interface RowHooks {
  updateRemoveRowAction?: RowAction
  updateCreateRowAction?: (row: HTMLElement, list: ListWidget, index: number, lastRow: string | undefined) => unknown
  undoswipe?: RowAction
}
