/*
 * Runs call texts through runCall against one recording operation: first a text whose literals and
 * context must arrive unchanged, then texts that must throw.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { runCall } from './call-reader'

const calls: unknown[][] = []
Object.assign(globalThis, { morvane: { app: { note: (...args: unknown[]) => void calls.push(args) } } })

test('a call text is a registered name with literal arguments, and nothing else runs', () => {
  const self = {}
  runCall(String.raw` morvane.app.note('it\'s', "two, three", -1.5, true, this) ; `, { self })
  assert.deepEqual(calls, [["it's", 'two, three', -1.5, true, self]])
  for (const text of [
    'eval("1")',
    'alert(1)',
    'morvane.app.note(eval("1"))',
    'morvane.app.note(1)(2)',
    'morvane.app.note(1);alert(1)',
    'morvane.app.note(`1`)',
    'morvane.app.note({})',
    'morvane.app.note.constructor("calls")()',
    'morvane.app.constructor.constructor("1")',
    "morvane['app'].note()",
    'javascript:morvane.app.note()',
    '',
    `morvane${' '.repeat(20_000)}x`,
    `morvane.app.note(${')'.repeat(20_000)}x`,
  ])
    assert.throws(() => runCall(text), text.slice(0, 60))
  // Arguments are read in full before the operation is applied, so `morvane.app.note(1)(2)`, whose
  // inside reads `1)(2`, throws without recording a call.
  assert.equal(calls.length, 1)
})
