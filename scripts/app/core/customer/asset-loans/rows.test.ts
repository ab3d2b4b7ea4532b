/*
 * Pins down the pure functions of rows.ts: amounts and tenures as shown, the two kinds of loan
 * row, the vehicle place and the day count. The bank's calls and the content store are not
 * involved.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { loanRow, sinceStart, storedLoanRow, vehiclePlace } from './rows'

// Imports are hoisted, so this runs after rows.ts has loaded but before any test calls it.
Object.assign(globalThis, { gAppContext: {} })

test('a loan reads with grouped amounts and the whole of its tenure', () => {
  const row = loanRow({
    loanAccNo: 'AL1',
    osBalance: '312450',
    odAmount: null,
    lastPaidAmount: '',
    tenure: '60 Months 0 Days',
  })
  assert.deepEqual(
    [row.osBalance, row.odAmount, row.lastPaidAmount, row.tenure],
    ['3,12,450.00', '0.00', '0.00', '60 Months'],
  )
  const tenures = [
    ['1 Years 3 Months', '1 Years 3 Months'],
    ['12 Month 0 Day', '12 Month'],
    ['0 Years 10 Months 0 Days', '10 Months'],
    ['36', '36'],
    [null, ''],
  ] as const
  for (const [tenure, shown] of tenures) assert.equal(loanRow({ loanAccNo: '', tenure }).tenure, shown)
})

// Both cases pay out 85000: without an overdue amount the row must say 0.00, not repeat the
// payout.
test('what is overdue is not what was paid out', () => {
  const { odAmount, disbAmt, maturityDate } = storedLoanRow({ disbAmt: 85000, maturityDate: '2027-04-09T00:00:00' })
  assert.deepEqual([odAmount, disbAmt, maturityDate], ['0.00', '85,000.00', '09-Apr-2027'])
  assert.equal(storedLoanRow({ disbAmt: 85000, odAmount: 1200 }).odAmount, '1,200.00')
})

test('the first vehicle loan counts', () => {
  // 7813 is the eleventh product, hence place 10, and the unlisted code before it is passed over.
  // Place 0 is a real hit, unlike -1 and empty text.
  const cases = [
    [['1', '7813'], 10],
    [['7994'], 0],
    [['1'], -1],
    [[], ''],
  ] as const
  for (const [codes, place] of cases) assert.equal(vehiclePlace(codes.map((productCode) => ({ productCode }))), place)
})

test('a year ends after 365 days, and days count from the day after', () => {
  // From 11-03-2023, 365 days end at midnight on 10-03-2024 because of the leap day, so at 9:30
  // the year is over. The count starts on 12-03-2023 and gives 364.
  const now = new Date(2024, 2, 10, 9, 30)
  assert.deepEqual(sinceStart('09-03-2024', now), { isWithinYear: true, days: 0 })
  assert.deepEqual(sinceStart('11-03-2023', now), { isWithinYear: false, days: 364 })
})
