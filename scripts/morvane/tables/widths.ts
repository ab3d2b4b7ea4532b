/*
 * Works out column widths from plain values, without touching the page. `widthsOf` turns the
 * limits of the header cells into a record with totals, and `spread` uses those totals to share
 * out the available room, changing `width` in the columns of that same record.
 */
import type { TableWidths } from './contract'

/** Shares a table's width among its columns, between the least and the most that each of them wants. */
interface HeaderCell {
  readonly min: string | null
  readonly max: string | null
  readonly hidden: boolean
}
const pixels = (text: string): number => Number.parseInt(text, 10) || 0
const withoutUnit = (text: string | null, otherwise: string): string => (text ? text.replace(/PX|EM/g, '') : otherwise)
const total = (numbers: readonly number[]): number => numbers.reduce((sum, number) => sum + number, 0)

export function widthsOf(id: string, cells: readonly HeaderCell[]): TableWidths {
  const columns = cells.map(({ min, max, hidden }, colno) => {
    const minwidth = hidden ? '0px' : withoutUnit(min, '30px')
    const maxwidth = hidden ? '0px' : withoutUnit(max, '9999px')
    // Hidden is tested first, because its two equal limits would otherwise make it fixed.
    const widthtype = hidden ? ('H' as const) : minwidth === maxwidth ? ('F' as const) : ('V' as const)
    return {
      colno,
      widthtype,
      minwidth,
      maxwidth,
      width: pixels(minwidth),
      widthrange: pixels(maxwidth) - pixels(minwidth),
    }
  })
  return {
    id,
    fgpmainid: id,
    columns,
    noofcells: columns.length,
    minwidth: total(columns.map(({ minwidth }) => pixels(minwidth))),
    variablerange: total(columns.map(({ widthrange }) => widthrange)),
  }
}

/** Sets the columns' widths and answers the table's. Without room to spare the columns stay as they are. */
export function spread({ columns, minwidth, variablerange }: TableWidths, available: number): number {
  const spare = available - minwidth
  if (spare <= 0) return minwidth
  // Columns do not grow past their upper limits together, so a wide parent leaves room unused.
  const shared = Math.min(spare, variablerange)
  const variable = columns.filter(({ widthtype }) => widthtype === 'V')
  for (const column of columns) {
    // A column can be variable with a range of 0, as with limits '30px' and '30'; the test on
    // `variablerange` then avoids dividing by zero.
    const extra =
      variable.includes(column) && variablerange ? Math.floor((shared * column.widthrange) / variablerange) : 0
    // Starts from the least width each time, so repeated calls do not add up.
    column.width = pixels(column.minwidth) + extra
  }
  const last = variable.at(-1)
  if (last) last.width += minwidth + shared - total(columns.map(({ width }) => width))
  return total(columns.map(({ width }) => width))
}
