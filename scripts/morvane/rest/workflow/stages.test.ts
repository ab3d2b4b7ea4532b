/*
 * Checks the stage index and the steps through it with ids that look like sequence numbers.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { indexOf, isLastStage, stageAfter } from './stages'

test('an action leads to the next stage or stays, and the highest number is the last, whatever the ids are', () => {
  // Id "1" equals its stage's number, so both keys share one full entry. Id "70" is above every
  // sequence number, yet must not be taken for the last one.
  const workflowdetails = ['1', 'CHECK', '70'].map((stageid, at) => ({ stageid, screenid: `S${at}`, seqno: at + 1 }))
  const table = indexOf({ workflows: [{ workflowid: 'empty' }, { workflowid: 'w', workflowdetails }] }).w!
  assert.deepEqual(table[1], { stageID: '1', screenID: 'S0', seqNo: 1 })
  assert.deepEqual(
    ['submit', 'update', 'reject'].map((action) => stageAfter(table, 1, action)),
    ['CHECK', '1', '1'],
  )
  assert.equal(stageAfter(table, 3, 'submit'), '')
  assert.deepEqual(
    [1, 2, 3].map((seqNo) => isLastStage(table, seqNo)),
    [false, false, true],
  )
})
