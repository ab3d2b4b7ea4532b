/*
 * Runs three tests on plain objects shaped like form entries and bank replies, with no page and no
 * network. The first varies one valid entry through checkNew, the second feeds reply headers and
 * bodies to judge, and the third reads a small listing with readListing. The tests share nothing
 * but the global set below, so they can run in any order.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { blankPayee } from '../shared/payees/kit'
import { checkNew, type NewEntry, wholeRupees } from './checks'
import { judge, readListing } from './replies'

// Imports are evaluated before this line, so it serves only code that reads the global when it is
// called, not while a module loads.
Object.assign(globalThis, { gAppContext: {} })

test('a new instruction is refused for the first thing that is wrong with it', () => {
  // Valid as it stands, even with start and end on the same day. Each case below changes one
  // field, so a problem can come only from that change.
  const entry: NewEntry = {
    account: '1',
    payee: blankPayee('same'),
    amount: '1.00',
    frequency: 4,
    start: '05-Jan-2030',
    end: '05-Jan-2030',
    priority: '999',
    purpose: 'Others',
    reason: '',
    hasAgreed: true,
  }
  // Thirteen digits before the point pass and fourteen are refused. An expected SI-INV-DATE is a
  // code, because that problem is expected to carry no text.
  const cases: [Partial<NewEntry>, string | undefined][] = [
    [{}, undefined],
    [{ payee: blankPayee('other') }, 'POPMSG_ID_227'],
    [{ amount: wholeRupees('1e3') }, 'POPMSG_ID_227'],
    [{ amount: wholeRupees('2500,50') }, 'POPMSG_ID_227'],
    [{ amount: wholeRupees('.75') }, 'POPMSG_ID_86'],
    [{ amount: wholeRupees('99,99,99,99,99,999.99') }, undefined],
    [{ amount: wholeRupees('9'.repeat(14)) }, 'POPMSG_ID_89'],
    [{ priority: '0' }, 'POPMSG_ID_275'],
    [{ priority: '1000' }, 'POPMSG_ID_275'],
    [{ end: '04-Jan-2030' }, 'POPMSG_ID_311'],
    [{ end: '31-Feb-2030' }, 'SI-INV-DATE'],
    [{ hasAgreed: false }, 'POPMSG_ID_220'],
  ]
  for (const [change, expected] of cases) {
    // Only the first problem is compared, so the order in which checkNew reports matters. An empty
    // list gives undefined, which is what the valid cases expect.
    const [problem] = checkNew({ ...entry, ...change })
    assert.equal(problem?.text ?? problem?.code, expected, JSON.stringify(change))
  }
})

test('a refusal has a reason however many errors came; a no without one and a yes without its status say nothing', () => {
  const noticeOf = (error: unknown): unknown => {
    // No fourth argument is passed, so the type Inter Bank makes judge prefer the second reason. A
    // single error that is not in a list must work too.
    const verdict = judge({ amendStandingOrderNEFTRes: { msgHdr: { rslt: 'ERROR', error } } }, 'Inter Bank', 'NO')
    return verdict.outcome === 'refused' ? verdict.notice.detail : verdict.outcome
  }
  assert.deepEqual([[{ rsn: 'first' }, { rsn: 'second' }], { rsn: 'only' }, null].map(noticeOf), [
    'second',
    'only',
    'unknown',
  ])
  // The block is spread after msgHdr, so a case can replace the header as well as add a body.
  const outcomeOf = (block: object): string =>
    judge({ amendStandingInstructionIFTRes: { msgHdr: { rslt: 'OK' }, ...block } }, 'Within Bank', 'NO').outcome
  assert.deepEqual(
    [
      { resMsgBdy: { sts: 'Done' } },
      { msgBdy: { sts: 'Done' } },
      { resMsgBdy: { sts: 'null' } },
      { msgHdr: null },
      { msgHdr: { rslt: 'ERROR', error: [{ cd: '118' }, { rsn: 'No money' }] } },
    ].map(outcomeOf),
    ['accepted', 'accepted', 'unknown', 'unknown', 'refused'],
  )
})

test('the list leaves out hidden rows, and the others keep their number and account', () => {
  // Row 1 is hidden by its option 10. Frequency 9 lies beyond the eight known names and becomes
  // empty, while the end 'open' is no day and stays as it came.
  const enquiretStdInstrRes = [
    { id: 1, enquiryOption: 10 },
    { id: 2, instructedAmount: 200000.456, endDate: '2017-03-25', schedule: { frequency: 5 } },
    { id: 3, instructedAmount: '100', endDate: 'open', schedule: { frequency: '9' } },
  ]
  const listing = readListing(
    { enquireDigiStandingInstructionRes: { msgHdr: { rslt: 'OK' }, msgBdy: { enquiretStdInstrRes } } },
    'A',
    'Within Bank',
  )
  assert.ok('instructions' in listing)
  assert.deepEqual(
    listing.instructions.map(({ fromAcctNo, solId, amt, noOfPmt, pmtFreq }) => [
      fromAcctNo,
      solId,
      amt,
      noOfPmt,
      pmtFreq,
    ]),
    [
      ['A', '2', '200,000.46', '25-Mar-2017', '5'],
      ['A', '3', '100.00', 'open', ''],
    ],
  )
})
