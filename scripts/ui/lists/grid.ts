import type { ScreenContainer } from '../../morvane/screen-data/contract'
import { isHidden, show } from '../page'
import { makeButton } from '../press'
import { type Caption, caption } from '../texts'

/**
 * Grids show more rows and columns than fit. Nothing scrolls: leading rows and columns are hidden and shown again,
 * after the first ones, which stay. Two bars of arrows stand before the table; arrows appear only where they lead
 * somewhere.
 */
type Way = 'rows' | 'columns'
interface Cursors {
  myRow: number
  myCol: number
}

interface ScrollState extends Cursors {
  /** Rows and columns that stay. */
  freezeRow: number
  freezeCol: number
  /** Milliseconds between two steps while an arrow is held. */
  speed: number
  myTable: HTMLTableElement | null
  ID: ReturnType<typeof setTimeout> | undefined
}
type Step = (container?: string, release?: boolean) => void
export interface TableScroll extends ScrollState {
  setUp: (container?: string) => void
  down: Step
  upp: Step
  left: Step
  right: Step
  validateLeftRight: (table?: string) => void
  validateTopDown: (table?: string) => void
  /** Where each grid stands: the next row and column to hide. */
  [table: `fgp_${string}_table`]: Cursors
}

const tableOf = (id: string | undefined): HTMLTableElement | null =>
  id ? (document.getElementById(id) as HTMLTableElement | null) : scroll.myTable
const frozenIn = (id: string): { freezeRow: number; freezeCol: number } => {
  const { lockrows = 1, lockcols = 1 } = morvane.data.scrmetadata.containersmap[id] ?? {}
  return { freezeRow: lockrows, freezeCol: lockcols }
}
const containerOf = (table: Element): string => table.id.slice('fgp_'.length, -'_table'.length)
const across = (table: Element): Element | null => table.previousElementSibling
const upright = (table: Element): Element | null => across(table)?.previousElementSibling ?? null

/** Rows and columns differ in what they are made of, and in the bar that limits the view. */
const ways = {
  rows: {
    count: (table: HTMLTableElement) => table.rows.length,
    cells: (table: HTMLTableElement, at: number): Element[] => [table.rows[at]].filter((row) => row !== undefined),
    isBeyond: (table: HTMLTableElement) => {
      const [last, bar] = [[...table.rows].at(-1), across(table)]
      return Boolean(last && bar) && last!.getBoundingClientRect().top >= bar!.getBoundingClientRect().top - 4
    },
    bar: upright,
  },
  columns: {
    count: (table: HTMLTableElement) => table.rows[0]?.cells.length ?? 0,
    cells: (table: HTMLTableElement, at: number): Element[] => [...table.rows].flatMap((row) => row.cells[at] ?? []),
    isBeyond: (table: HTMLTableElement) => {
      const [last, bar] = [[...(table.rows[0]?.cells ?? [])].at(-1), upright(table)]
      return Boolean(last && bar) && last!.getBoundingClientRect().right > bar!.getBoundingClientRect().left
    },
    bar: across,
  },
} as const

const hidden = (way: Way, table: HTMLTableElement, at: number): boolean => {
  const cell = ways[way].cells(table, at)[0]
  return cell !== undefined && isHidden(cell)
}
const setHidden = (way: Way, table: HTMLTableElement, at: number, hides: boolean): void => {
  for (const cell of ways[way].cells(table, at)) show(cell, !hides)
}

/** The row or column to hide next: the first one after those that stay and those that are hidden already. */
function cursorOf(way: Way, table: HTMLTableElement, frozen: number): number {
  let at = frozen
  while (hidden(way, table, at)) at += 1
  return at
}

/** Takes one step and says whether there was one to take. */
function step(way: Way, forward: boolean, table: HTMLTableElement, frozen: number): boolean {
  const at = cursorOf(way, table, frozen)
  if (forward ? at >= ways[way].count(table) - 1 || !ways[way].isBeyond(table) : at <= frozen) return false
  setHidden(way, table, forward ? at : at - 1, forward)
  return true
}

function showArrows(way: Way, table: HTMLTableElement | null, frozen: number): void {
  const links = table && ways[way].bar(table)?.querySelectorAll('a')
  if (!table || !links?.length) return
  const [back, on] = [hidden(way, table, frozen), ways[way].isBeyond(table)]
  show(links[0]!, back)
  show(links[links.length - 1]!, on)
  if (way === 'rows') leaveToPage(table, !back, !on)
}

/** Where the grid has no more rows, a finger scrolls the page. */
function leaveToPage({ style }: HTMLTableElement, up: boolean, down: boolean): void {
  style.touchAction = ''
  style.touchAction = [up && 'pan-up', down && 'pan-down'].filter(Boolean).join(' ') || 'none'
}

function remember(table: HTMLTableElement): void {
  const { freezeRow, freezeCol } = frozenIn(containerOf(table))
  const cursors = { myRow: cursorOf('rows', table, freezeRow), myCol: cursorOf('columns', table, freezeCol) }
  scroll[table.id as `fgp_${string}_table`] = cursors
  if (table === scroll.myTable) Object.assign(scroll, cursors)
}

function hold(way: Way, forward: boolean, container?: string, release?: boolean): void {
  clearTimeout(scroll.ID)
  if (!release && (container || !scroll.myTable)) scroll.setUp(container)
  const { myTable, freezeRow, freezeCol } = scroll
  if (!myTable) return
  const moved = !release && step(way, forward, myTable, way === 'rows' ? freezeRow : freezeCol)
  remember(myTable)
  if (moved) scroll.ID = setTimeout(() => hold(way, forward), scroll.speed)
  else showArrows(way, myTable, way === 'rows' ? freezeRow : freezeCol)
}

export const scroll: TableScroll = {
  freezeRow: 1,
  freezeCol: 1,
  myRow: 1,
  myCol: 1,
  speed: 250,
  myTable: null,
  ID: undefined,
  setUp: (container) => {
    if (!container) return
    scroll.myTable = tableOf(`fgp_${container}_table`)
    Object.assign(scroll, frozenIn(container))
    if (!scroll.myTable) return
    holdWidths(scroll.myTable)
    remember(scroll.myTable)
  },
  down: (container, release) => hold('rows', true, container, release),
  upp: (container, release) => hold('rows', false, container, release),
  left: (container, release) => hold('columns', true, container, release),
  right: (container, release) => hold('columns', false, container, release),
  validateLeftRight: (id) => checkArrows('columns', id),
  validateTopDown: (id) => checkArrows('rows', id),
}

function checkArrows(way: Way, id: string | undefined): void {
  const table = tableOf(id)
  if (!table) return
  const { freezeRow, freezeCol } = frozenIn(containerOf(table))
  showArrows(way, table, way === 'rows' ? freezeRow : freezeCol)
}
export const validateTopDown = (table: HTMLTableElement, _row: number, frozen: number): void =>
  showArrows('rows', table, frozen)
export const validateLeftRight = (table: HTMLTableElement, _column: number, frozen: number): void =>
  showArrows('columns', table, frozen)

/** Hiding a column must not make the others wider. */
function holdWidths(table: HTMLTableElement): void {
  const heads = [...(table.rows[0]?.cells ?? [])].filter((cell) => !cell.style.minWidth)
  const widths = heads.map((cell) => cell.offsetWidth)
  heads.forEach((cell, at) => widths[at]! > 0 && (cell.style.minWidth = `${widths[at]}px`))
}

const grids = new WeakSet<Element>()

/** Starts a grid. Its rows may come later: its arrows follow its size. */
export function startGrid({ id }: ScreenContainer): void {
  const table = tableOf(`fgp_${id}_table`)
  if (!table || grids.has(table)) return
  grids.add(table)
  table.parentElement!.classList.add('gridarea')
  upright(table)?.classList.add('gridbar', 'upright')
  across(table)?.classList.add('gridbar')
  prepareArrows(id, table)
  remember(table)
  new ResizeObserver(() => {
    scroll.validateLeftRight(table.id)
    scroll.validateTopDown(table.id)
  }).observe(table)
  table.addEventListener('pointerdown', (start) => {
    if (start.button !== 0) return
    const over = new AbortController()
    window.addEventListener('pointercancel', () => over.abort(), { signal: over.signal })
    window.addEventListener(
      'pointerup',
      (end) => {
        over.abort()
        swipe(table, end.clientX - start.clientX, end.clientY - start.clientY)
      },
      { signal: over.signal },
    )
  })
}

/** The arrow to the left brings hidden columns back. Each works by one press, or as long as it is held. */
function prepareArrows(id: string, table: HTMLTableElement): void {
  const arrows: [bar: Element | null, name: Caption, run: Step][] = [
    [across(table), 'LIT_UI_COLUMNS_LEFT', scroll.right],
    [across(table), 'LIT_UI_COLUMNS_RIGHT', scroll.left],
    [upright(table), 'LIT_UI_ROWS_ABOVE', scroll.upp],
    [upright(table), 'LIT_UI_ROWS_BELOW', scroll.down],
  ]
  arrows.forEach(([bar, name, run], at) => {
    const links = bar?.querySelectorAll<HTMLElement>('a') ?? []
    const link = links[at % 2 ? links.length - 1 : 0]
    if (!link) return
    makeButton(link, caption(name))
    link.addEventListener('click', ({ detail }) => {
      if (detail) return
      run(id)
      run(id, true)
    })
    if ([...link.attributes].some((attribute) => attribute.name.startsWith('data-on-'))) return
    link.addEventListener('pointerdown', () => {
      run(id)
      window.addEventListener('pointerup', () => run(id, true), { once: true })
    })
  })
}

/** A swipe moves by as many rows or columns as its length is of the screen. */
function swipe(table: HTMLTableElement, x: number, y: number): void {
  const way: Way = Math.abs(x) > Math.abs(y) ? 'columns' : 'rows'
  const travel = way === 'columns' ? x : y
  if (Math.abs(travel) < 5) return
  const { freezeRow, freezeCol } = frozenIn(containerOf(table))
  const frozen = way === 'columns' ? freezeCol : freezeRow
  const { util } = morvane
  const room = way === 'columns' ? util.getScreenWidth() : util.getScreenHeight()
  const count = Math.floor((Math.abs(travel) * ways[way].count(table)) / room)
  holdWidths(table)
  for (let moved = 0; moved < count && step(way, travel < 0, table, frozen); moved += 1);
  remember(table)
  showArrows(way, table, frozen)
}
