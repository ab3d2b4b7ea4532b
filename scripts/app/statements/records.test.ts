/*
 * Checks the rules behind the statement screens with plain data: how raw transactions become
 * lines, how lines are ordered and filtered, which holders are named, what a document is called
 * and which financial years are offered. The first two tests share one list of lines, and the
 * numbers in the filter test are positions in it, so a record put in or moved there changes what
 * that test must expect.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { otherHolders } from './download-request'
import { byDay, linesOf, narrowed, sideOf } from './lines'
import { monthOf } from './months'
import { taxYears } from './tax-years'

const line = (day: string, creditDebitIndicator: string, transactionAmount: string, description: string): object => ({
  bookingDateTime: day,
  transactionCurrency: 'INR',
  creditDebitIndicator,
  transactionAmount,
  description,
})
const lines = linesOf(
  [
    line('05', 'db', '1000', 'NEFT RENT'),
    { description: 'ODD' },
    line('05', 'cr', '5000.00', 'NEFT SALARY'),
    line('04', 'DR', '5000.01', 'Neft shop'),
    line('05', 'CR', '10000000.01', 'SALE'),
  ],
  { account: '1', rupee: '₹', day: (day) => day && `${day}-Mar` },
)

test('a transaction that lacks fields spoils neither itself nor those after it', () => {
  // The fifth record moves up to join the other two of its day. Days stand in the order in which
  // they first appear: 05-Mar, then the empty day of ODD, then 04-Mar.
  assert.deepEqual(
    byDay(lines).map((one) => [one.bookingDateTime, sideOf(one), one.transactionAmount]),
    [
      ['05-Mar', 'debit', '1,000.00'],
      ['05-Mar', 'credit', '5,000.00'],
      ['05-Mar', 'credit', '1,00,00,000.01'],
      ['', undefined, ''],
      ['04-Mar', 'debit', '5,000.01'],
    ],
  )
})

test('a search keeps the lines of its kind, amounts and words', () => {
  const cases: [type: string, min: string, max: string, remarks: string, kept: number[]][] = [
    ['', '0', '0', '', [0, 1, 2, 3, 4]],
    ['', '1,000.01', '0.00', '', [2, 3, 4]],
    ['1', '-1', '-1', '', [0, 2, 3, 4]],
    ['C', '0', '10000000', '', [2]],
    ['D', '0', '10000000', '', [0, 3]],
    ['', '1,000.00', '5,000.00', '', [0, 2]],
    ['', '5000', '-1', '', [2, 3, 4]],
    ['', '5000', '', '', [2, 3, 4]],
    ['', '0', '0', 'neft', [0, 2, 3]],
  ]
  for (const [type, min, max, remarks, kept] of cases) {
    // indexOf compares by identity, so narrowed must hand back the very lines it was given; a copy
    // would show up as -1.
    const found = narrowed(lines, { type, typeName: '', min, max, remarks }).map((one) => lines.indexOf(one))
    assert.deepEqual(found, kept, [type, min, max, remarks].join(' '))
  }
})

test('a statement names two other holders at most, never the main one', () => {
  // M has the number 0 as its id and is looked for by the text "0". It stands last in the second
  // case, so it must be known by its id, not its place; C is then the third other holder and is
  // left out.
  const [main, ...others] = ['M', 'A', 'B', 'C'].map((name, at) => ({
    customerId: at,
    customerName: name,
    relation: 'JOO',
  }))
  assert.deepEqual(otherHolders([main!], '0'), { JOINTFIRSTNAME: 'NA()' })
  assert.deepEqual(otherHolders([...others, main!], '0'), { JOINTFIRSTNAME: 'A(JOO),', JOINTSECONDNAME: 'B(JOO)' })
})

test('a stored document is called by its month, if its name has one', () => {
  // In the first name the fifth part is 15-12-19, whose characters from the fourth on, 12-19, give
  // Dec 2019.
  assert.deepEqual(['a_b_c_d_15-12-19.pdf', 'a_b_c_d_01-13-23.pdf', 'other.pdf'].map(monthOf), [
    'Dec 2019',
    '13 2023',
    'other',
  ])
})

test('the financial year turns on 1 April', () => {
  // Date counts months from 0, so 2 is March and 3 is April: the two dates are neighbouring days.
  assert.deepEqual(taxYears(new Date(2025, 2, 31)), ['2023-2024', '2024-2025'])
  assert.deepEqual(taxYears(new Date(2025, 3, 1)), ['2024-2025', '2025-2026'])
})
