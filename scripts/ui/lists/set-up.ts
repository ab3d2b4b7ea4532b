/*
 * Goes through the containers in the screen's metadata and starts what the type and flags of each
 * ask for. Scripts for lists and trees are imported only when needed, so those widgets start after
 * `setUpContainers` has returned, and `later` catches what fails by then. `prepared` remembers
 * lists and trees already taken, which lets the set-up run again on the same screen.
 */
import { readName } from '../../morvane/names/call-reader'
import { guard } from '../../morvane/names/guard'
import type { ScreenContainer } from '../../morvane/screen-data/contract'
import type { SortSettings } from './contract'
import { startGrid } from './grid'
import { stagesOf } from './stages'

/** Gives each container its widget, then its rows theirs. One container that fails leaves the others working. */
export function setUpContainers(): void {
  for (const container of morvane.data.scrmetadata.containers) {
    guard(`Container ${container.id}`, () => kinds[container.type]?.(container))
    // Other types have no elements started here.
    if (container.type !== 'LIST' && container.type !== 'TABLE') continue
    for (const element of Object.values(container.elmsmap))
      guard(`Widget ${element.id}`, () => guiutils.initMorvaneElement(element, true, container.pagesize))
  }
}

const kinds: Record<string, (container: ScreenContainer) => void> = {
  LIST: setUpList,
  TREELIST: setUpTree,
  TABLE: setUpTable,
}
/**
 * Holds elements and not ids: a list painted anew under the same id is set up again, and the old
 * one can be collected.
 */
const prepared = new WeakSet<Element>()
const once = (id: string): HTMLElement | undefined => {
  const element = document.getElementById(id)
  if (!element || prepared.has(element)) return undefined
  // Marked before the import ends, so a second run in the meantime does not start the widget
  // twice.
  prepared.add(element)
  return element
}

function setUpList(container: ScreenContainer): void {
  const stages = stagesOf(container)
  const sort = sortingOf(container)
  // `once` is asked only when there is something to start; otherwise a list without stages would
  // be marked and passed over later.
  const list = stages.length || sort ? once(`fgp_${container.id}_ul`) : undefined
  if (!list) return
  if (stages.length)
    later(
      container,
      import('../later/swipe-list').then(({ startSwipeList }) => startSwipeList(list, stages)),
    )
  if (sort)
    later(
      container,
      import('../later/sorted-list').then(({ startSortedList }) =>
        startSortedList(list, sort, (row, index) => tell(container, 'onSort', row, index)),
      ),
    )
}

/**
 * A container's own swipe actions rule out sorting, but the built-in delete and create stages do
 * not. With `groupsort` alone, `byHandle` is false.
 */
const sortingOf = ({ swipeactions, sorthandle, groupsort }: ScreenContainer): SortSettings | undefined =>
  swipeactions !== 'Y' && (sorthandle === 'Y' || groupsort === 'Y') ? { byHandle: sorthandle === 'Y' } : undefined

function setUpTree(container: ScreenContainer): void {
  const tree = once(container.id)
  if (tree)
    later(
      container,
      import('../later/tree-list').then(({ startTreeList }) =>
        startTreeList(tree, (container.labels ?? []) as readonly string[]),
      ),
    )
}

function setUpTable(container: ScreenContainer): void {
  if (String(container.hovereffect) === 'HOVER') guiutils.handleHover(container)
  // Needs no `once`, since `startGrid` keeps its own set of started tables.
  if (container.tabletype === 'GRID') startGrid(container)
}

/** A widget whose script cannot be fetched leaves a plain list. */
const later = ({ id }: ScreenContainer, start: Promise<void>): void =>
  void start.catch((failure: unknown) => console.error(`Container ${id} stays plain:`, failure))

function tell({ events = [] }: ScreenContainer, name: string, ...args: unknown[]): void {
  for (const event of events) {
    // The name is read at each call, so a function defined after the set-up is still found. One
    // that names no function is passed over.
    const operation = event.name === name ? readName(event.func) : undefined
    if (typeof operation === 'function') guard(event.func, () => (operation as (...args: unknown[]) => void)(...args))
  }
}

/** Marks the row and the column of the cell under the pointer. */
export function markRowAndColumn({ id }: ScreenContainer): void {
  const table = document.getElementById(`fgp_${id}_table`) as HTMLTableElement | null
  // The mark on the table keeps the listeners from being added twice.
  if (!table || table.dataset.marks) return
  table.dataset.marks = 'on'
  const clear = (): void => table.querySelectorAll('.nwhover').forEach((cell) => cell.classList.remove('nwhover'))
  table.addEventListener('mouseover', ({ target }) => {
    const cell = (target as Element).closest<HTMLTableCellElement>('td, th')
    // Cleared before the check, so the marks also go when the pointer is between cells.
    clear()
    if (!cell) return
    for (const row of table.rows)
      for (const other of row.cells)
        if (row === cell.parentElement || other.cellIndex === cell.cellIndex) other.classList.add('nwhover')
  })
  table.addEventListener('mouseleave', clear)
}
