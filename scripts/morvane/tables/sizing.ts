/*
 * Measures the tables of a screen and sets their widths. `setTableWidthDetails` reads the limits
 * from the header cells into `morvane.data`, and `resizeTables` then fits each table to the room
 * in its parent. `resizeTable` does nothing for a table without a record there, so measuring has
 * to come first.
 */
import { whenBuilt } from '../loader/building'
import { askHook, callHook, guard } from '../names/guard'
import { spread, widthsOf } from './widths'

const tableOf = (container: string): HTMLTableElement | null =>
  document.getElementById(`fgp_${container}_table`) as HTMLTableElement | null

export function setTableWidthDetails(): void {
  const { data, util } = morvane
  data.tableWidthDetails = Object.keys(data.scrmetadata.tblsarr).map((id) => {
    // A table that is not on the page, or has no header, gets a record without columns.
    const cells = [...(tableOf(id)?.tHead?.rows[0]?.cells ?? [])]
    return widthsOf(
      id,
      cells.map((cell) => ({
        min: cell.getAttribute('cellminwidth'),
        max: cell.getAttribute('cellmaxwidth'),
        hidden: cell.classList.contains('dispnone'),
      })),
    )
  })
  data.tableWidthDetailsMap = Object.fromEntries(data.tableWidthDetails.map((widths) => [widths.id, widths]))
  util.resizeTables()
}

export const resizeTables = (): void => whenBuilt(resizeAll)
function resizeAll(): void {
  if (askHook('preResizeTables')) {
    // Called through `morvane.util`, so a function that has replaced this one there is used.
    for (const { id } of morvane.data.tableWidthDetails) guard(`Widths of ${id}`, () => morvane.util.resizeTable(id))
  }
  callHook('postResizeTables')
}

export function resizeTable(container: string): void {
  const table = tableOf(container)
  const widths = morvane.data.tableWidthDetailsMap[container]
  if (!table || !widths) return
  const available = morvane.util.getTableParentColumnWidth(table.id)
  // No room means a page that is not shown; the widths set earlier stay.
  if (!available) return
  const width = spread(widths, available)
  for (const part of [table, table.tHead]) if (part) part.style.cssText = `width: ${width}px`
  // A row with fewer cells than the header yields undefined here, which `setCell` passes over.
  for (const row of table.rows) for (const { colno, width } of widths.columns) setCell(row.cells[colno], width)
}

function setCell(cell: HTMLTableCellElement | undefined, width: number): void {
  if (!cell) return
  if (cell.classList.contains('dispnone')) cell.className = 'dispnone'
  else cell.style.cssText = `width: ${width}px`
}

/** The room inside the element that holds the table; 0 while the page is not shown. */
export function getTableParentColumnWidth(table: string): number {
  const holder = document.getElementById(table)?.parentElement
  if (!holder) return 0
  const { paddingLeft, paddingRight } = getComputedStyle(holder)
  // `clientWidth` includes the padding, so it comes off: 320 with 10.5 on either side leaves 299.
  return Math.max(0, Math.floor(holder.clientWidth - Number.parseFloat(paddingLeft) - Number.parseFloat(paddingRight)))
}
