/*
 * Checks that the reply readers give one empty result for each way of writing "none", and that
 * they take a lone record for a list of one.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { readFields, readList, readRecord, readText, readVerdict, type ReplyMessage } from './replies'

test('however the bank writes "none", it is read as none', () => {
  for (const none of [null, undefined, '', 'null'] as const) {
    // "None" inside a list is dropped as well, so `[null]` reads as an empty list.
    assert.deepEqual([readList(none), readList([none]), readText(none), readRecord(none)], [[], [], '', undefined])
    assert.deepEqual(readFields({ mtrtyDt: none, avlBal: 0 }), { mtrtyDt: '', avlBal: 0 })
    // "None" may stand for the whole message, for its two parts or for the fields of its header;
    // the verdict is the same.
    for (const message of [none, { msgHdr: none, msgBdy: none }, { msgHdr: { rslt: none, error: none } }]) {
      assert.deepEqual(readVerdict(message), { result: 'unknown', code: '', reason: '', body: undefined })
    }
  }
  // Falsy values are still values: only the four forms above count as none.
  assert.deepEqual([readText(0), readText(false)], ['0', 'false'])
})

test('a list of one may come as its record', () => {
  const error = { cd: 'E17', rsn: 'Insufficient funds' }
  assert.deepEqual([readList(error), readList([error, error])], [[error], [error, error]])
  // Of several errors the first one gives code and reason, and a result such as PENDING is neither
  // ok nor error.
  const verdicts: [ReplyMessage, string[]][] = [
    [{ msgHdr: { rslt: 'ERROR', error } }, ['error', 'E17', 'Insufficient funds']],
    [{ msgHdr: { rslt: 'ERROR', error: [error, { cd: 'E18' }] } }, ['error', 'E17', 'Insufficient funds']],
    [{ msgHdr: { rslt: 'OK' } }, ['ok', '', '']],
    [{ msgHdr: { rslt: 'PENDING' } }, ['unknown', '', '']],
  ]
  for (const [message, expected] of verdicts) {
    const { result, code, reason } = readVerdict(message)
    assert.deepEqual([result, code, reason], expected)
  }
})
