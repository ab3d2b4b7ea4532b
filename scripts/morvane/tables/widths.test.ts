/*
 * Checks `widthsOf` and `spread` together, on the table's total and on each column: rounding,
 * upper limits, fixed and hidden columns, and too little room.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { spread, widthsOf } from './widths'

const cell = (min: string | null, max: string | null, hidden = false): Parameters<typeof widthsOf>[1][number] => ({
  min,
  max,
  hidden,
})

test('columns share the room by their ranges, and the last one takes what rounding left', () => {
  // In the first case the least widths take 100 of 301. The spare 201 is split by ranges of 100
  // and 300 into 50 and 150, and the pixel left over makes the last column 201.
  const cases = [
    { cells: [cell('50PX', '150PX'), cell('50', '350')], available: 301, widths: [100, 201] },
    { cells: [cell('50PX', '150PX'), cell('50', '350')], available: 2000, widths: [150, 350] },
    {
      cells: [cell(null, null), cell('80', '80'), cell('40', '90', true), cell(null, null)],
      available: 280,
      widths: [100, 80, 0, 100],
    },
    { cells: [cell('90', '200'), cell('90', '200')], available: 100, widths: [90, 90] },
  ]
  for (const { cells, available, widths } of cases) {
    const table = widthsOf('payees', cells)
    assert.equal(
      spread(table, available),
      widths.reduce((sum, width) => sum + width, 0),
    )
    assert.deepEqual(
      table.columns.map(({ width }) => width),
      widths,
    )
  }
})
