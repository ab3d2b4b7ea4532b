/*
 * Pins down how the bank's replies to an order are judged, through tables of reply bodies and the
 * verdicts expected of them. The first test covers judgeOrder and then judgeHeader, which reads a
 * header alone; the second covers judgeClearing, where a scheduler status stands beside an
 * ordinary reply.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { judgeHeader } from '../orders/refusal'
import { judgeClearing } from './clearing-order'
import { judgeOrder } from './reply'

/**
 * One refusal is listed by the bank's words and one by its code, as both are looked up. The second
 * has no text, so its wording must come from the reason.
 */
const judge = judgeOrder(({ txnId }) => txnId, {
  'No money': { code: 'A', text: 'POOR', leave: true },
  FRAUD: { code: 'A', leave: true },
})
/**
 * Without a code the header has no error at all. Here the error is a list; cases written out in
 * full give it as a single object, so both shapes are covered.
 */
const reply = (rslt: string, cd = '', rsn = ''): object => ({
  initiateDigiOrderResponse: { msgHdr: { rslt, ...(cd && { error: [{ cd, rsn }] }) }, msgBdy: { txnId: 'T1' } },
})

// "No money" is listed with leave, yet beside the state RJCT the verdict has leave false. "Closed
// today" is not listed and has no RJCT, so it is refused with isSure false.
test('an order counts as carried out, refused or unknown by the clear word of the bank alone', () => {
  const poor = { outcome: 'refused', notice: { code: 'A', text: 'POOR' }, isSure: true }
  const cases: [body: object, verdict: object][] = [
    [reply('OK'), { outcome: 'accepted', reference: 'T1' }],
    [reply('PENDING'), { outcome: 'unknown' }],
    [{}, { outcome: 'unknown' }],
    [
      { initiateDigiOrderResponse: { msgHdr: { rslt: 'OK' }, msgBdy: { sts: 'RJCT', txnId: 'T1' } } },
      { outcome: 'unknown' },
    ],
    [{ initiateDigiOrderResponse: { msgHdr: { rslt: 'ERROR' }, msgBdy: { sts: 'ACPT' } } }, { outcome: 'unknown' }],
    [
      { initiateDigiOrderResponse: { msgHdr: { rslt: 'ERROR', error: { cd: '51', rsn: 'No money' } }, msgBdy: null } },
      { ...poor, leave: true },
    ],
    [reply('ERROR', '51', 'No money'), { ...poor, leave: true }],
    [
      reply('ERROR', 'FRAUD', 'FRM rule 7'),
      { outcome: 'refused', notice: { code: 'A', text: 'DECLINED-FOR-SECURITY' }, leave: true, isSure: true },
    ],
    [
      reply('ERROR', '99', 'Closed today'),
      { outcome: 'refused', notice: { code: 'BA-COM-ERROR', detail: 'Closed today' }, leave: false, isSure: false },
    ],
    [
      {
        initiateDigiOrderResponse: {
          msgHdr: { rslt: 'ERROR', error: { cd: '51', rsn: 'No money' } },
          msgBdy: { sts: 'RJCT' },
        },
      },
      { ...poor, leave: false },
    ],
    [reply('ERROR'), { outcome: 'unknown' }],
    [reply('ERROR', 'ESB-504'), { outcome: 'unknown' }],
    [
      { initiateDigiOrderResponse: { msgHdr: { rslt: 'ERROR' }, msgBdy: { sts: 'RJCT' } } },
      { outcome: 'refused', notice: { code: 'BA-COM-ERROR', text: 'BA_GENERIC_ERROR' }, leave: false, isSure: true },
    ],
  ]
  for (const [body, verdict] of cases) assert.deepEqual(judge(body as never), verdict, JSON.stringify(body))

  // An error that is null, or a code with empty words, ends as unknown; in a list, the words may
  // stand in a later entry than the code.
  const byHeader = (error: object | null): unknown => {
    const verdict = judgeHeader({ msgHdr: { rslt: 'ERROR', error } }, (detail) => ({ notice: { code: 'A', detail } }))
    return verdict.outcome === 'refused' ? verdict.notice.detail : verdict.outcome
  }
  assert.deepEqual([null, { cd: 'ESB-504', rsn: '' }, [{ cd: '118' }, { rsn: 'No money' }]].map(byHeader), [
    'unknown',
    'unknown',
    'No money',
  ])
})

test('an order that waits for the clearing is scheduled only where nothing says otherwise', () => {
  // The text 'null' is neither true nor false, so it counts as unknown; a false status leaves the
  // verdict to the reply beside it.
  const cases: [kept: unknown, beside: object, outcome: string][] = [
    [true, {}, 'scheduled'],
    [true, reply('ERROR', '51', 'No money'), 'unknown'],
    [false, {}, 'refused'],
    [false, reply('OK'), 'accepted'],
    [false, reply('ERROR'), 'unknown'],
    ['null', {}, 'unknown'],
  ]
  for (const [scheduledStatus, beside, outcome] of cases)
    assert.equal(judgeClearing({ respSchedulerObj: { scheduledStatus }, ...beside }).outcome, outcome)
})
