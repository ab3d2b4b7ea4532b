/*
 * Feeds the result of quickDays back into periodFault, so that a quick choice can never break a
 * month limit of its own length, then checks the other way of counting months back.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { format, parseISO } from 'date-fns'
import { monthsBeforeRunningOn, periodFault, quickDays } from './period-rules'

test('a quick choice counts back over the ends of months and years, and fits a limit of its own length', () => {
  const cases = [
    ['threeMonths', '2026-05-31T18:30', '2026-02-28', 3],
    ['sixMonths', '2026-01-05T09:00', '2025-07-05', 6],
    ['financialYear', '2026-03-31T23:59', '2025-04-01', 12],
    ['financialYear', '2026-04-01T00:01', '2026-04-01', 12],
  ] as const
  for (const [period, now, first, months] of cases) {
    const today = parseISO(now)
    const days = quickDays(period, { today })
    assert.equal(format(days.from, 'yyyy-MM-dd'), first)
    assert.equal(periodFault(days, { today, months }), undefined)
  }
  // 31 February 2026 does not exist and runs on to 3 March, where the default subMonths would stop
  // at 28 February.
  const runsOn = quickDays('month', { today: parseISO('2026-03-31'), monthsBefore: monthsBeforeRunningOn })
  assert.equal(format(runsOn.from, 'yyyy-MM-dd'), '2026-03-03')
  assert.deepEqual(monthsBeforeRunningOn(new Date(2025, 7, 31), 6), new Date(2025, 2, 3))
})
