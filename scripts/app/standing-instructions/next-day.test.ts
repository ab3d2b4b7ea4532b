/*
 * Checks `nextDay` against a fixed today, 28 December 2026, as `Date` counts months from 0. Each
 * case gives start, frequency, end and the expected day, with undefined where none is due.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { format } from 'date-fns'
import { nextDay } from './next-day'

test('an instruction pays next on its first due day from today on, until it ends', () => {
  const today = new Date(2026, 11, 28)
  // From 31 August the turns give 30 September, 31 October, 30 November and 31 December. From 29
  // November two months lead to 29 January, a day past the end.
  const cases = [
    ['2027-01-05', 'Monthly', '2027-12-05', '2027-01-05'],
    ['2026-01-28', 'Monthly', '2027-12-05', '2026-12-28'],
    ['2026-08-31', 'Monthly', '2027-12-05', '2026-12-31'],
    ['2026-12-14', 'Fortnightly', '2027-12-05', '2026-12-28'],
    ['2024-02-29', 'Yearly', '2028-12-05', '2027-02-28'],
    ['2026-11-29', 'Bimonthly', '2027-01-28', undefined],
    ['', 'Daily', '2027-12-05', undefined],
    ['2026-12-01', undefined, '2027-12-05', undefined],
  ] as const
  for (const [start, frequency, end, expected] of cases) {
    const next = nextDay({ start, frequency, end }, today)
    assert.equal(next && format(next, 'yyyy-MM-dd'), expected, `${start} ${frequency}`)
  }
})
