/*
 * Checks that the customer's formats are translated into the calendar's notation and that dates
 * survive being written and read back.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { dateNotation, dateTimeNotation, readDate, timeNotation, writeDate } from './formats'

test("the customer's formats in the calendar's notation", () => {
  const dates = {
    'dd-MMM-yyyy': 'dd-M-yy',
    'dd-MM-yyyy': 'dd-mm-yy',
    'dddd, dd MMMM yy': 'DD, dd MM y',
    'ddd dd/MM/yyyy': 'D dd/mm/yy',
  }
  for (const [format, notation] of Object.entries(dates)) assert.equal(dateNotation(format), notation)
  const moments = {
    'dd-MMM-yyyy HH-mm-ss': 'dd-M-yy  HH-ii-ss',
    'MM/dd/yyyy hh:mm tt': 'mm/dd/yy  hh:ii A',
    'dd-MM-yyyy': 'dd-mm-yy',
  }
  for (const [format, notation] of Object.entries(moments)) assert.equal(dateTimeNotation(format), notation)
  assert.equal(timeNotation('hh:mm tt'), 'hh:ii A')
})

test('a date is written as it is read, and a text that is none is refused', () => {
  // A leap day just after noon: the 12-hour format writes 12 PM, which must come back as hour 12
  // and not as 0.
  const moment = new Date(2024, 1, 29, 12, 5, 9)
  for (const format of ['dd-M-yy  HH:ii:ss', 'DD, d MM y  hh:ii:ss A']) {
    assert.deepEqual(readDate(writeDate(moment, format), format), moment, format)
  }
  assert.equal(writeDate(moment, 'dd-M-yy  HH-ii'), '29-Feb-2024 12-05')
  assert.deepEqual(readDate('5-MAR-2024', 'dd-M-yy'), new Date(2024, 2, 5))
  assert.deepEqual(readDate('12:30 am', 'hh:ii A')?.getHours(), 0)
  // Each text fails in its own way: nothing to match, a day that rolls into March, an unknown
  // month, another order of parts, and text left over.
  for (const text of ['', '30-Feb-2024', '01-Foo-2024', '2024-03-05', '05-Mar-2024 x'])
    assert.equal(readDate(text, 'dd-M-yy'), undefined, text)
})
