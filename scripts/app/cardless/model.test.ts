/*
 * Checks the model's arithmetic against one set of limits and a fixed clock, so that no result
 * depends on the day of the run. Rupees are written in the tables and turned into paise at the
 * call.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { type CashRequest, isPastCutOff, objectionTo, readLimits, requestedOn } from './model'

Object.assign(globalThis, { gAppContext: { ESBDateFormat: 'dd-MM-yyyy' } })

/**
 * In rupees: 10,000 a day, at least 100, at most 5,000, in steps of 100; a request is valid for 2
 * hours.
 */
const limits = readLimits('10000|100|5000|100', '2')!
const request = (EFFECTIVE_DATE: string, AMOUNT = '100', ACTION = 'A'): CashRequest =>
  ({ EFFECTIVE_DATE, AMOUNT, ACTION }) as CashRequest

test('an amount meets the limits in their order, and may equal each', () => {
  // The order matters where two limits are broken: 5,100 after 5,000 makes 10,100, so the day's
  // message wins although 5,100 is also above the most for one order.
  const cases: [amount: number, today: number, balance: number, message?: string][] = [
    [10_100, 0, 0, 'POPMSG_WithdrawalDayAmt'],
    [5_100, 5_000, 0, 'POPMSG_CCW_Max_limt_exceed'],
    [50, 0, 0, 'POPMSG_WithdrawalMinAmt'],
    [5_100, 0, 0, 'POPMSG_WithdrawalMaxAmt'],
    [100.5, 0, 0, 'POPMSG_WithdrawalMulOfAmt'],
    [200, 0, 199, 'POPMSG_CCW_NOBAL'],
    [5_000, 5_000, 5_000],
    [100, 0, 100],
  ]
  for (const [amount, today, balance, message] of cases)
    assert.equal(objectionTo(amount * 100, limits, today * 100, balance * 100)?.[0]?.[0], message)
})

test('limits that cannot be read are none', () => {
  for (const amounts of [undefined, '10000|100|5000', '10000|100|many|100'])
    assert.equal(readLimits(amounts, '2'), undefined)
  assert.equal(readLimits('10000|100|5000|100', ''), undefined)
})

test('the day’s total counts cancelled requests, and the cut-off lets its own moment pass', () => {
  // Months count from 0, so this is noon on 5 March.
  const now = new Date(2026, 2, 5, 12)
  const requests = [
    request('2026-03-05 00:00:01.0', '300', 'C'),
    request('05-03-2026 10:00:00'),
    request('2026-03-04 23:59:59.0'),
    request('yesterday', '50'),
  ]
  // 300 + 100 + 50: the fourth request has no readable time and counts from midnight. The second
  // is exactly 2 hours old, which is not yet past the cut-off.
  assert.equal(requestedOn(now, requests), 450_00)
  assert.deepEqual(
    requests.map((one) => isPastCutOff(one, limits, now)),
    [true, false, true, true],
  )
})
