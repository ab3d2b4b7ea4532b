/*
 * Tests the pattern-based readers of scripts: codes of messages, ids of elements, and the reading
 * of fields and entries. Each sample mixes spellings that must be found with lookalikes that must
 * not.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { codesIn } from './codes'
import { idsIn } from './ids'
import { isNamed, takes } from './unread'

test('codes of messages are found where a script says one, the bank’s own codes are none', () => {
  const script = `
    if (error.code === 'ESB-504') return say(twice ? 'PAID-TWICE' : 'PAID-ONCE', 'ACC-1')
    refuse(messageText('told_WITHIN'))
    rows = { total: 'LIT_TOTAL', other: 'NOT-A-TEXT' }
    return 'GST_NO_FILE'`
  // `GST_NO_FILE` follows a plain `return` and is found by its family alone; such matches come
  // after those found by place.
  assert.deepEqual(codesIn(script), ['PAID-TWICE', 'PAID-ONCE', 'told_WITHIN', 'LIT_TOTAL', 'GST_NO_FILE'])
})

test('ids are found where a script shows, reads or refuses something, and where a record has a field for each', () => {
  const script = `
    setText('total', literal('LIT_X')); byId<HTMLInputElement>('amount').value
    check: ({ account, remark }) => missingOf({ from_opener: account, remark }, 'X-1')
    summary: ({ to }, mode) => ({
      ...more({ none: to }),
      payee: to ? \`{ \${to.name}\` : 'a, b: c',
      bank: bankOf(to, mode),
    }),
    lines = payees.map((payee) => ({ note: payee }))
    writeLines({ [ids.name]: name, paid: rupees(paid) })`
  // `none` stands too deep in the record, `b` lies inside a quoted text, and `note` belongs to a
  // `map` call, so none of them is an id.
  assert.deepEqual(idsIn(script), ['total', 'amount', 'from_opener', 'remark', 'payee', 'bank', 'paid'])
})

test('a field is read by its id or by the pieces of one, a part of an entry by whoever takes it out', () => {
  const known = [{ words: new Set(['amount', 'city', 'd']), beginnings: new Set(['nom_', 'AuthRef']) }]
  // A known beginning is not enough: `nom_city` passes because `city` is known as well,
  // `nom_remark` fails.
  for (const id of ['amount', 'Order__amount_0', 'nom_city', 'AuthRef3', 'AuthRef3d']) assert.ok(isNamed(id, known), id)
  for (const id of ['remark', 'Order__remark', 'nom_remark', 'amount2']) assert.ok(!isNamed(id, known), id)

  for (const use of ['entry.remark', '({ remark }) => remark', '({ a,\n  remark }: Entry) =>', "['remark']"])
    assert.ok(takes(use, 'remark'), use)
  for (const making of ["{ remark: typedIn('x') }", 'proceed({ a, remark })', 'readonly remark: string'])
    assert.ok(!takes(making, 'remark'), making)
})
