/*
 * Pins down how challans are read from a PDF's text, totalled in the table, matched to the bank's
 * reply and listed in the report. Each test feeds literal values to the functions and compares
 * what comes back.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { frozen } from './challan'
import { challanIn, fileFault } from './challans/challan-file'
import { judgeChallans, resultsOf } from './challans/challan-results'
import { ChallanTable } from './challans/challan-table'
import { reportLines } from './report/report-lines'

const cpin = '26122900000011'

test('a challan is found by its CPIN and its amount, in a PDF of a bearable size', () => {
  // The first text has 15 digits after the label, of which 14 are taken. "Amount in words" is
  // passed over for the next "Amount". A point before the comma, a second space before the CPIN
  // and an amount of 0 each give no challan.
  const cases = [
    [`(CPIN) ${cpin}5 Total Amount 2,50,000.75`, { cpin, amount: '2,50,000.75' }],
    [`(CPIN) ${cpin} Amount 2,500.00`, { cpin, amount: '2,500' }],
    [`(CPIN) ${cpin} Amount 2.500,00`, undefined],
    [`(CPIN) ${cpin} Amount in words Amount 2500, paid`, { cpin, amount: '2500' }],
    [`(CPIN)  ${cpin} Amount 100`, undefined],
    [`(CPIN) ${cpin} Amount 0`, undefined],
  ] as const
  for (const [text, challan] of cases) assert.deepEqual(challanIn(text), challan, text)
  const files = [
    ['a.PDF', 9],
    ['a.Pdf', 9],
    ['a.pdf', 6e6],
  ] as const
  assert.deepEqual(
    files.map(([name, size]) => fileFault({ name, size })),
    [undefined, 'GST_NO_PDF', 'GST_FILE_TOO_LARGE'],
  )
})

test('the table holds 1 to 25 rows, and its total is that of the rows as they stand', () => {
  const table = new ChallanTable()
  assert.equal(table.remove(table.rows[0]!), false)
  while (table.add());
  for (const [at, amount] of ['2,00,000', '1,99,999.99', '0.10'].entries()) table.rows[at]!.amount = amount
  // 2,00,000 + 1,99,999.99 + 0.10 is 4,00,000.09, or 40000009 paise. Only the 3 filled rows of the
  // 25 are counted.
  assert.deepEqual([table.rows.length, table.count, table.total], [25, 3, 4_00_000_09])
  // 1,99,999.99 is just too small and is emptied along with 0.10; the row of 2,00,000 stays.
  table.emptySmallRows()
  assert.deepEqual([table.count, table.total], [1, 2_00_000_00])
})

test('a challan counts as paid only on its own line’s status and reference', () => {
  const challans = ['1', '2', '3', '4', '5', '6', '7'].map((cpin) =>
    frozen({ cpin, amount: '5', mobile: '', email: '' }),
  )
  // The lines are out of order, CPIN 1 is a number and CPIN 4 has no line, so matching must go by
  // the CPIN as text and not by position. A reference that reads "null" does not prove a payment.
  const Response = [
    { CPIN: '2', TxnStatus: 'ERROR', TxnRefNo: 'N2', Reason: { rsn: 'Expired' } },
    { CPIN: 1, TxnStatus: 'SUCCESS', TxnRefNo: 'N1' },
    { CPIN: '3', TxnStatus: 'SUCCESS', TxnRefNo: 'null' },
    { CPIN: '5', TxnStatus: 'PENDING', TxnRefNo: 'N5' },
    { CPIN: '6', TxnStatus: 'Failed', TxnRefNo: 'N6', Reason: [{ rsn: 'Timed out' }] },
    { CPIN: '7', TxnStatus: 'ERROR', Reason: [{ rsn: 'Closed' }] },
  ]
  const respSchedulerObj = {
    scheduledStatusArr: [
      { CPIN: '7', scheduledStatus: true },
      { CPIN: '1', scheduledStatus: false },
    ],
  }
  assert.deepEqual(
    resultsOf(challans, { Response, respSchedulerObj }).map(({ state, reasons }) => [state, ...reasons]),
    [['paid'], ['failed', 'Expired'], ['unknown'], ['unknown'], ['initiated'], ['unknown', 'Timed out'], ['scheduled']],
  )
  for (const reply of [
    {},
    { Response: [] },
    { Response: Response[2] },
    { respSchedulerObj: { scheduledStatusArr: null } },
  ])
    assert.equal(judgeChallans(reply).outcome, 'unknown')
})

test('the report takes each UTR from its narration, and brings the payments of a day together', () => {
  // In the first text the "-GST" shape fits before the "-CGST" one, so the UTR keeps its "-CGST".
  // The line that reads just GST takes HVRN56 from the RTGS before it, and the last line falls
  // back to its instrument number.
  const cases = [
    ['01', 'NEFT', 'NEFT DR-N12-CGST-GST PMT', 'N12-CGST'],
    ['02', 'NEFT', 'NEFT DR-N34-CGST', 'N34'],
    ['02', 'RTGS', 'RTGS-HVRN1 BANK-HVRN56', 'HVRN56'],
    ['02', null, ' GST ', 'HVRN56'],
    ['02', 'RTGS', 'RTGS-HVRN78', 'HVRN78'],
    ['01', 'NEFT', 'GST PMT', 'own'],
  ] as const
  const payments = cases.map(([day, mode, description]) => ({
    bookingDateTime: `${day}T10:00`,
    mode,
    description,
    instrumentNumber: 'own',
  }))
  // Day 01 appears first, so its payments 0 and 5 come before those of day 02.
  assert.deepEqual(
    reportLines(payments, (day) => day).map(({ instrumentNumber }) => instrumentNumber),
    [0, 5, 1, 2, 3, 4].map((at) => cases[at]![3]),
  )
})
