/*
 * Checks the formats through morvane.util, as screens call them, after the bare imports have
 * filled it. Each test lists pairs of a result and the text wanted for it. The tests share
 * morvane.data, whose displayasliteral flag changes what the next formatNumber call returns, so
 * the order of calls matters.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import '../namespaces'
import '../general'
import './index'

const { util, data } = morvane
Object.assign(data, { displayasliteral: 'N', dfltdecimals: 2 })
/**
 * Compares all results of a test in one go, so a failure shows the whole list and not just the
 * first wrong pair.
 */
const check = (cases: readonly [shown: unknown, wanted: unknown][]): void =>
  assert.deepEqual(
    cases.map(([shown]) => shown),
    cases.map(([, wanted]) => wanted),
  )

test('amounts are grouped, cut and padded from their digits, whatever form they come in', () => {
  const lakh = (value: unknown, decimals = 2): string => util.formatNumber(value, '.', ',', decimals, 'LAKH')
  const million = (value: unknown): string => util.formatNumber(value, '.', ',', 2, 'MILLION')
  // The 17-digit amount is passed as text because a JavaScript number could not hold all its
  // digits. "1,25,000" gives 1.00 since reading stops at the first comma, and without a mask
  // "250000.90" loses its closing zero and is not padded again.
  check([
    [lakh(250000.9), '2,50,000.90'],
    [lakh('-1500'), '-1,500.00'],
    [lakh('1234.567'), '1,234.56'],
    [lakh('0.29'), '0.29'],
    [lakh('12345678901234567.89'), '12,34,56,78,90,12,34,567.89'],
    [lakh('1.0E7'), '1,00,00,000.00'],
    [lakh('2.5e-1'), '0.25'],
    [lakh(300000, 0), '3,00,000'],
    [lakh('0.5', 0), '0'],
    [lakh(''), ''],
    [lakh(0), '0.00'],
    [lakh('1,25,000'), '1.00'],
    [million('250000.9'), '250,000.90'],
    [million('999'), '999.00'],
    [util.formatNumber('250000.90', '.', ',', 2, ''), '250000.9'],
    [util.formatNumber('1234567.5', ',', '.', 2, 'MILLION'), '1.234.567,50'],
    [util.unFormatNumber('1.234,56', '.'), '1234.56'],
    [util.unFormatNumber('3,00,000.00', ','), '300000.00'],
    [util.unFormatNumber(undefined, ','), ''],
  ])
})

test('large numbers are shortened and read back without losing a rupee', () => {
  // The flag lasts for one formatNumber call: the first -250000 below comes out short, the second,
  // with the same arguments, in full.
  data.displayasliteral = 'Y'
  // The unit is chosen before rounding, so 99999 stays in thousands and 99.999 becomes 100.0K,
  // whereas convertNumber steps up from 1000K to 1M.
  check([
    [util.formatNumber(-250000, '.', ',', 2, 'LAKH'), '-2.5L'],
    [util.formatNumber(-250000, '.', ',', 2, 'LAKH'), '-2,50,000.00'],
    [util.formatNumberToLiteral('99999', '.', ',', 2, 'LAKH'), '100.0K'],
    [util.formatNumberToLiteral('1000', '.', ',', 2, 'MILLION'), '1k'],
    [util.formatLiteralToNumber('2.5l'), 250000],
    [util.formatLiteralToNumber('1.15L'), 115000],
    [util.formatLiteralToNumber('1C'), 10000000],
    [util.formatLiteralToNumber('12X'), '12X'],
    [util.convertNumber(999999, 1), '1M'],
    [util.convertNumber(1500, 1), '1.5K'],
    [util.convertNumber(999, 1), 999],
  ])
})

test('dates pass between patterns without losing a day, and what is no date stays', () => {
  // "5-12-2020" stays as it is because the date read from it would be written 05-12-2020; a
  // missing zero is accepted only beside a month's name, as in 5-Mar-2000.
  check([
    [util.formatDate('2020-12-25', 'yyyy-MM-dd', 'dd-MMM-yyyy'), '25-Dec-2020'],
    [util.formatDate('25-DEC-2020', 'dd-MMM-yyyy', 'yyyy-MM-dd'), '2020-12-25'],
    [util.formatDate('2020-02-30', 'yyyy-MM-dd', 'dd/MM/yyyy'), '2020-02-30'],
    [util.formatDate('5-12-2020', 'dd-MM-yyyy', 'yyyy-MM-dd'), '5-12-2020'],
    [util.formatDate('20201225083000', 'yyyyMMddHHmmss', 'dd-MMM-yyyy hh:mm tt'), '25-Dec-2020 08:30 AM'],
    [util.formatDate('5-Mar-2000', 'dd-MMM-yyyy', 'yyyy-MM-dd'), '2000-03-05'],
    [util.formatDate('05-Mar-2000', 'dd-MMM-yyyy', undefined), '05-Mar-2000'],
    [util.formatDate('05-Mar-2000', undefined, 'yyyy-MM-dd'), '05-Mar-2000'],
    [util.formatDate(null, 'yyyy-MM-dd', 'dd/MM/yyyy'), ''],
    [util.formatDate('2020-12-25', 'yyyy-MM-dd', 'sssssssssssss'), new Date(2020, 11, 25).getTime()],
  ])
})

test("a bank's time in its own zone is the device's local time, in summer and winter", () => {
  const before = process.env.TZ
  // Ten o'clock at +05:30 is 04:30 UTC. New York is five hours behind in January, which gives
  // 23:30 the day before, and four in July, which gives 00:30.
  process.env.TZ = 'America/New_York'
  const local = (value: string): unknown => util.formatDate(value, 'yyyy-MM-dd HH:mm GMT+0530', 'dd-MM-yyyy HH:mm')
  check([
    [local('2024-01-10 10:00'), '09-01-2024 23:30'],
    [local('2024-07-10 10:00'), '10-07-2024 00:30'],
  ])
  process.env.TZ = before
})

test('a mask shows what it has digits for, and a value too long for it whole', () => {
  // The first mask has room for 12 characters: each X uses up a digit unseen, and the four nines
  // show the last four. "XX99" has room for four, so five digits come back unmasked.
  check([
    [util.getMaskedValue('XXXX-XXXX-9999', '123456789012'), 'XXXX-XXXX-9012'],
    [util.getMaskedValue('99-99-9999', '25122020'), '25-12-2020'],
    [util.getMaskedValue('XX99', '12345'), '12345'],
    [util.getMaskedValue('XX99', ''), ''],
  ])
})
