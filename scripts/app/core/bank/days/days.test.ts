/*
 * Checks how days of the bank are read, written and counted. The functions under test read
 * `gAppContext` at each call, so the tests replace that global to change the bank's form.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { appDay, bankDay, completedYears, daysBetween, readBankDay, readBankTime, shownDay } from './days'

// Each row holds the bank's form, texts that must all mean 5 March 2024, and the text sent back
// for that day.
test('a day of the bank is read by the form that the bank has named, or with its year first', () => {
  const fifthOfMarch = new Date(2024, 2, 5)
  for (const [form, texts, sent] of [
    ['yyyy-MM-dd', ['2024-03-05', '2024-03-05T10:15:00', '20240305101500', '05-Mar-2024', '05-03-2024'], '2024-03-05'],
    ['dd/MM/yyyy', ['05/03/2024', '05/03/2024 10:15:00', '2024-03-05 10:15:00.0'], '05/03/2024'],
    ['MM-dd-yyyy', ['03-05-2024', '2024-03-05'], '03-05-2024'],
    ['dd MMM yyyy', ['05 Mar 2024 10:15'], '05 Mar 2024'],
    ['DD-MON-YYYY', ['05-MAR-2024'], '05-Mar-2024'],
    ['dd-MON-yy', ['05-MAR-24'], '05-Mar-24'],
    [undefined, ['2024-03-05'], '2024-03-05'],
  ] as const) {
    Object.assign(globalThis, { gAppContext: { ESBDateFormat: form } })
    for (const text of texts) assert.deepEqual(readBankDay(text), fifthOfMarch, `${text} as ${form}`)
    assert.deepEqual([bankDay(fifthOfMarch), bankDay('05-Mar-2024'), bankDay('5/3/2024')], [sent, sent, sent])
    // 31 February is refused rather than rolled over into March.
    for (const none of ['', null, 'null', 'soon', '2024-02-31']) assert.equal(readBankDay(none), undefined)
  }
  // With the month first, 03-05-2024 is 5 March: `appDay` follows the app's form, `shownDay` keeps
  // its own.
  Object.assign(globalThis, { gAppContext: { ESBDateFormat: 'MM-dd-yyyy', AppDateFormat: 'dd/MM/yyyy' } })
  assert.deepEqual(
    [appDay('03-05-2024'), shownDay('03-05-2024'), shownDay('soon')],
    ['05/03/2024', '05-03-2024', 'soon'],
  )
  // The time may stand behind a blank, behind a T or as bare digits; a missing one means midnight.
  assert.deepEqual(
    ['03-05-2024 23:05:09.0', '20240305230509', '2024-03-05T07:30', '03-05-2024', ''].map(readBankTime),
    [
      new Date(2024, 2, 5, 23, 5, 9),
      new Date(2024, 2, 5, 23, 5, 9),
      new Date(2024, 2, 5, 7, 30),
      new Date(2024, 2, 5),
      undefined,
    ],
  )
})

test('days are counted by the calendar, years when they are completed', () => {
  assert.equal(daysBetween('2024-03-01', '2024-04-01'), 31)
  // One minute apart, yet one calendar day; the time and zone in the text are ignored.
  assert.equal(daysBetween(new Date(2024, 2, 5, 23, 59), '2024-03-06T00:00:00Z'), 1)
  // An hour before the birthday the year is still incomplete, so 17 and not 18.
  for (const [born, today, years] of [
    ['2000-03-05', new Date(2018, 2, 4, 23), 17],
    ['2000-03-05', new Date(2018, 2, 5), 18],
    ['2000-02-29', new Date(2018, 1, 28), 17],
    ['2000-02-29', new Date(2018, 2, 1), 18],
  ] as const)
    assert.equal(completedYears(born, today), years)
})
