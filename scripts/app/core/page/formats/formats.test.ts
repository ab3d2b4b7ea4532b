/*
 * Pins down the written forms of amounts, stamps, periods and the bank's clock with tables of
 * inputs and exact outputs. Amounts take two paths: typed text goes through the strict reader
 * behind shownAmount and editedAmount, the bank's values through readPaise and groupedAsGiven. The
 * tests share no state, so their order is free.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { editedAmount, formatPaise, groupedAsGiven, plainPaise, readPaise, shownAmount } from './money'
import { shownPeriod } from './periods'
import { instantStamp, receiptStamp } from './stamps'
import { bankTime } from './bank-time'
import { format } from 'date-fns'

test('an amount field can be left and entered any number of times', () => {
  for (const [typed, shown, edited] of [
    ['200000', '2,00,000.00', '200000'],
    ['200000.99', '2,00,000.99', '200000.99'],
    ['10000000.5', '1,00,00,000.50', '10000000.5'],
    ['9999999999999999', '9,99,99,99,99,99,99,999.00', '9999999999999999'],
    ['.5', '0.50', '0.5'],
    ['5.', '5.00', '5'],
    ['', '', ''],
    ['.', '', ''],
  ] as const) {
    assert.equal(shownAmount(typed), shown)
    // Leaving a field twice feeds shownAmount its own output, so the grouped 2,00,000.00 has to
    // read as 200000 and come out unchanged.
    assert.equal(shownAmount(shown), shown)
    assert.equal(editedAmount(shown), edited)
    assert.equal(shownAmount(edited), shown)
  }
})

test('what is not a plain amount is none, never another number', () => {
  // Blanks between digits count as commas: ₹ 1 00 000 reads as 1,00,000, while 2 50 becomes 2,50,
  // whose last group lacks three digits, and is refused.
  for (const [typed, shown] of [
    ['2,00,000', '2,00,000.00'],
    ['200,000.5', '2,00,000.50'],
    ['₹ 1 00 000', '1,00,000.00'],
    ['Rs. 50', '50.00'],
    ['Rs.50', '50.00'],
    ['50 INR', '50.00'],
    ['१२३', '123.00'],
    ['೧,೦೯೦.೫', '1,090.50'],
    ['௧௦௯', '109.00'],
    ['2500,50', ''],
    ['2,5', ''],
    [',5', ''],
    ['2 50', ''],
    ['1e3', ''],
    ['-5', ''],
    ['2 x 50', ''],
    ['1.5k', ''],
    ['1.999', ''],
    ['1,00,00', ''],
    ['1.234,56', ''],
    ['1.2.3', ''],
    ['2,5000', ''],
    ['2,', ''],
  ] as const)
    assert.equal(shownAmount(typed), shown, typed)
})

test('money is read to the paisa and written back', () => {
  for (const [given, paise, shown, plain] of [
    ['2,50,000.5', 250_000_50, '2,50,000.50', '250000.50'],
    [1.1, 110, '1.10', '1.10'],
    [-0.05, -5, '-0.05', '-0.05'],
    [0, 0, '0.00', '0.00'],
  ] as const) {
    // 1.1 is read from its text, 1 and 10 joined to 110, so no multiplication can leave a fraction
    // of a paisa.
    assert.equal(readPaise(given), paise)
    assert.equal(formatPaise(paise), shown)
    assert.equal(plainPaise(paise), plain)
  }
  // The last entry has digits only, but two more for the paise take it past the safe integers, so
  // it is refused rather than rounded.
  for (const none of ['', null, undefined, 'null', '12a', '1.2.3', Number.NaN, '99999999999999999'])
    assert.equal(readPaise(none), undefined)
})

test('a number of the bank keeps its decimals; what is no number reads 0.00', () => {
  for (const [given, shown] of [
    [250000, '2,50,000.00'],
    ['12500.5', '12,500.50'],
    ['1000.125', '1,000.125'],
    [-99999, '-99,999.00'],
    [999, '999.00'],
    ['1,000', '0.00'],
    ['', '0.00'],
    [null, '0.00'],
    ['0.00', '0.00'],
    ['null', '0.00'],
  ] as const)
    assert.equal(groupedAsGiven(given), shown)
})

test('receipts and the bank write the same instant each in its own way', () => {
  assert.equal(receiptStamp(new Date(2024, 2, 5, 21, 7, 4)), '05-Mar-2024, 9:07:04 PM')
  assert.equal(receiptStamp(new Date(2024, 2, 5, 0, 5, 9)), '05-Mar-2024, 12:05:09 AM')
  assert.equal(instantStamp(new Date(2024, 2, 5, 21, 7, 4, 7)), '2024-03-05 21:07:04.07')
  assert.equal(instantStamp(new Date(2024, 2, 5, 21, 7, 4, 70)), '2024-03-05 21:07:04.70')
})

test("the bank's periods are read in the customer's language", () => {
  for (const [period, language, shown] of [
    ['48 Months', 'en', '48 Months'],
    ['48 Months', 'ta', '48 மாதங்கள்'],
    ['2 Years 10 Days', 'hi', '2 वर्ष 10 दिन'],
    ['on demand', 'kn', 'on demand'],
  ] as const)
    assert.equal(shownPeriod(period, language), shown)
})

test('a customer abroad has the day and the hour of the bank', () => {
  // 18:30 UTC plus five and a half hours is midnight in India, where day, month and year turn
  // together and the hour must read 00, not 24.
  for (const [instant, written] of [
    ['2026-03-04T20:00:00Z', '2026-03-05 01:30'],
    ['2026-12-31T18:30:00Z', '2027-01-01 00:00'],
  ] as const)
    assert.equal(format(bankTime(new Date(instant)), 'yyyy-MM-dd HH:mm'), written)
})
