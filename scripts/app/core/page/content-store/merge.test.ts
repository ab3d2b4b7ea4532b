/*
 * Checks the merge rules case by case, then copying on first storing and the guard on prototypes.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { merged } from './merge'

test('records and lists merge into what is there, everything else replaces it', () => {
  const cases: [old: unknown, added: unknown, result: unknown][] = [
    [{ a: 1, b: 2 }, { a: 3 }, { a: 3, b: 2 }],
    [[1, 2, 3], [9], [9, 2, 3]],
    ['text', { a: 1 }, { a: 1 }],
    [{ a: 1 }, '', ''],
    [{ a: 1 }, undefined, { a: 1 }],
    [{ a: { b: [1] } }, { a: { b: [undefined, 2] } }, { a: { b: [1, 2] } }],
  ]
  // `merged` changes `old` in place, so each case brings its own values.
  for (const [old, added, result] of cases) assert.deepEqual(merged(old, added), result)
})

test('the first storing keeps a copy, and a record cannot reach the prototype', () => {
  const given = { list: [1] }
  const kept = merged(undefined, given) as typeof given
  given.list.push(2)
  assert.deepEqual(kept, { list: [1] })
  // `JSON.parse` makes `__proto__` an ordinary own member; in an object literal it would set the
  // prototype instead.
  merged({}, JSON.parse('{"__proto__":{"polluted":true}}'))
  assert.equal(({} as { polluted?: boolean }).polluted, undefined)
})
