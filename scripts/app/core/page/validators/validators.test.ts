/*
 * Runs the value checks, the readers of mobile numbers, the date checks and the typing filters
 * over tables of input and expected result. They are called as plain functions, without a page or
 * a field. Dates are judged against a fixed day, so the results do not change with the calendar.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { birthDateFault, daysAhead } from './dates'
import { keepDigits, recordable, withoutZeros } from './typing'
import {
  isMobileNumber,
  readForeignMobile,
  readMobile,
  readMobileOfAnyCountry,
  readMobileWithoutCode,
  readTenDigits,
  showMobile,
} from './mobile'
import { holdsEmail, isEmail, isPlainEmail, isPlainNumber, passesVerhoeff, startsWithPan } from './values'

test('each test of a value knows right from wrong', () => {
  // Each row holds a check, the values it must take and those it must refuse. `startsWithPan`
  // looks at the beginning alone: letters may follow, but a blank in front fails.
  const cases: [test: (value: string) => boolean, right: string[], wrong: string[]][] = [
    [startsWithPan, ['ABCPE1234F', 'abcpe1234f', 'ABCPE1234Fxyz'], ['ABCXE1234F', 'ABCPE1234', ' ABCPE1234F']],
    [isMobileNumber, ['919876543210'], ['9876543210', '915876543210', '91987654321', '9198765432100', '91']],
    [holdsEmail, ['<a@b.in> and more'], ['a@b', '@b.in']],
    [isEmail, ['a.b@c-d.co.in', '"a b"@c.in', 'a@[10.0.0.1]'], ['a..b@c.in', '<a@b.in>', 'a@b.in more', 'a@b.i']],
    [isPlainEmail, ['anil.joshi+bank@b.in', 'meera@my-home.info'], ['a..b@c.in', '+a@b.in', 'a+@b.in', 'a@b', 'a@b.i']],
    [isPlainNumber, ['1', '-1.5', '.5', '1e3'], ['1,000', '', '1.2.3', '1a']],
  ]
  for (const [check, right, wrong] of cases) {
    for (const value of right) assert.equal(check(value), true, value)
    for (const value of wrong) assert.equal(check(value), false, value)
  }
})

test('a mobile number is understood however it is written, and a wrong one is never cut into another', () => {
  // Each row is a reader followed by pairs of typed text and result. In "919199001122" the second
  // 91 belongs to the number, because ten digits must remain behind the code; "9198765432" has too
  // few for that and stays as it is.
  const cases: [read: (typed: string) => string, ...[typed: string, read: string][]][] = [
    [
      readMobile,
      ['91919900112233', '919900112233'],
      ['91 +91 99001-12233', '919900112233'],
      ['91099001 12233', '919900112233'],
      ['9900112233', '919900112233'],
      ['919199001122', '919199001122'],
      ['9198765432', '9198765432'],
      ['9198765432101', '9198765432101'],
      ['915900112233', '915900112233'],
      ['91x900112233', '91x900112233'],
      ['91', '91'],
      ['91+65 9123 4567', '6591234567'],
    ],
    [
      readMobileOfAnyCountry,
      ['6591234567', '6591234567'],
      ['+960 777 1234', '9607771234'],
      ['98000 11110', '919800011110'],
      ['+971 50 123 4567', '971501234567'],
      ['00447911123456', '447911123456'],
      ['+44 (0)7911 123456', '447911123456'],
      ['0065 9123 4567', '6591234567'],
      ['910065 9123 4567', '6591234567'],
      ['00960 771 2345', '9607712345'],
      ['+673 712 3456', '6737123456'],
      ['+62 811 12345', '6281112345'],
      ['+1 (212) 555-0147', '12125550147'],
      ['0091 98000 11110', '919800011110'],
    ],
    [
      readMobileWithoutCode,
      ['91234 56789', '919123456789'],
      ['+91 98765 43210', '919876543210'],
      ['00971 50 123 4567', '971501234567'],
      ['91001 23456', '919100123456'],
      ['+65 9123 4567', '6591234567'],
    ],
    [readForeignMobile, ['6737123456', '6737123456'], ['00673 712 3456', '6737123456'], ['+673712345x', '+673712345x']],
    [readTenDigits, ['9198765432', '9198765432'], ['+91 98765 43210', '9876543210'], ['98765432', '98765432']],
  ]
  for (const [read, ...pairs] of cases)
    for (const [typed, wanted] of pairs) {
      assert.equal(read(typed), wanted, typed)
      // What a field shows must read back as the same number. "6591234567" is shown with a +,
      // without which `readMobile` would make it "916591234567".
      assert.equal(read(showMobile(typed, wanted)), wanted, `${typed}, once the field has shown it`)
    }
})

test('the Aadhaar check finds every wrong digit and every swap of two neighbours', () => {
  assert.equal(passesVerhoeff('2363'), true)
  // Tries all ten last digits and takes the one that completes the number, so no check digit is
  // written down here.
  const [check] = Array.from('0123456789').filter((digit) => passesVerhoeff(`23456789012${digit}`))
  const number = `23456789012${check}`
  for (let at = 0; at < number.length; at++) {
    // Adding 3 modulo 10 always gives another digit: 9 becomes 2.
    const other = String((Number(number[at]) + 3) % 10)
    assert.equal(passesVerhoeff(number.slice(0, at) + other + number.slice(at + 1)), false)
    const swapped = number.slice(0, at) + (number[at + 1] ?? '') + number[at] + number.slice(at + 2)
    // At the last place there is no right neighbour, so the swap gives the number itself, which
    // rightly passes; two equal neighbours would do the same.
    if (swapped !== number) assert.equal(passesVerhoeff(swapped), false, swapped)
  }
})

test('a date of birth names a day, not too old and not to come', () => {
  // Months count from 0, so this is 5 March 2024. The hour is nine in the morning, and the same
  // day must still count as 0 days ahead.
  const today = new Date(2024, 2, 5, 9)
  // `undefined` means accepted, as for a birth on the very day.
  for (const [value, fault] of [
    ['29-Feb-2000', undefined],
    ['05/03/2000', undefined],
    ['05-mar-2024', undefined],
    ['29-Feb-2001', 'no such day'],
    ['5 March 2000', 'no date'],
    ['01-Jan-1899', 'too old'],
    ['31-Dec-1899', 'too old'],
    ['06-Mar-2024', 'in the future'],
  ] as const)
    assert.equal(birthDateFault(value, today), fault, value)
  // Yesterday, today and tomorrow give -1, 0 and 1, in any case of the month's letters; days that
  // no month has give `undefined`.
  assert.deepEqual(
    ['04-Mar-2024', '5-Mar-2024', '06-MAR-2024', '31-Feb-2024', '32-Mar-2024'].map((day) => daysAhead(day, today)),
    [-1, 0, 1, undefined, undefined],
  )
})

test('fields keep what belongs into them while the customer types', () => {
  // One character goes from the end at each call, so "1a2b" becomes "1a2" and keeps its inner
  // letter.
  assert.deepEqual(['12a', '1a2b', '12'].map(keepDigits), ['12', '1a2', '12'])
  // Zeros go while a digit or a point follows: "0.5" becomes ".5", but "00" keeps its last zero.
  assert.deepEqual(['0012', '0.5', '00', '12a'].map(withoutZeros), ['12', '.5', '0', '12a'])
  assert.equal(recordable("my pet's name! (a_b)"), 'my pets name ab')
})
