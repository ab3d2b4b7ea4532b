import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { InterfaceField } from '../../startup/contract'
import { cutIntoTags, cutRecord, cutRecords } from './blocks'
import { packed, unpacked } from './fields'

type Case = readonly [Omit<InterfaceField, 'name'>, string, string | number]
const format = 'yyyy-MM-dd HH:mm:ss'
const now = new Date(2025, 0, 2, 3, 4, 5)
const cents = { dtyp: 'NUMBER', cents: 'Y', minlen: 8, pad: 'L', padchar: 'ZERO' }

test('fields go out padded, in cents and in the fixed date forms', () => {
  const cases: Case[] = [
    [{ dtyp: 'STRING', minlen: 5, pad: 'R', padchar: 'SPACE' }, 'AB', 'AB   '],
    [{ dtyp: 'STRING', minlen: 5, pad: 'L', padchar: '*' }, 'AB', '***AB'],
    [{ dtyp: 'STRING', minlen: 5, pad: 'N', padchar: 'ZERO' }, 'AB', 'AB'],
    [{ dtyp: 'STRING', minlen: 1, pad: 'L', padchar: 'ZERO' }, 'AB', 'AB'],
    [cents, '12.5', '00001250'],
    [cents, '0.29', '00000029'],
    [cents, '1.005', '00000101'],
    [cents, '', '00000000'],
    [{ dtyp: 'DATE', minlen: 10 }, '2024-03-07 14:05:09', '0307140509'],
    [{ dtyp: 'DATE', minlen: 6 }, '2024-03-07 14:05:09', '140509'],
    [{ dtyp: 'DATE', minlen: 4, pattern: 'yyMM' }, '2024-03-07 14:05:09', '2403'],
    [{ dtyp: 'DATETIME', minlen: 10 }, '', '0102030405'],
    [{ dtyp: 'DATE', minlen: 7 }, '2024-03-07', '2024-03-07'],
  ]
  for (const [field, value, text] of cases) assert.equal(packed({ name: 'a', ...field }, value, format, now), text)
})

test('fields come back as amounts and dates; what cannot be read stays as it came', () => {
  const cases: Case[] = [
    [cents, '000001250', 12.5],
    [{ ...cents, cents: 'N' }, '000001250', '000001250'],
    [{ dtyp: 'INTEGER' }, '', 0],
    [{ dtyp: 'DATE', minlen: 10 }, '0307140509', '2025-03-07 14:05:09'],
    [{ dtyp: 'DATE', minlen: 6 }, '140509', '2025-01-02 14:05:09'],
    [{ dtyp: 'DATE', minlen: 4 }, '1399', '1399'],
    [{ dtyp: 'DATE', minlen: 4 }, '', ''],
  ]
  for (const [field, text, value] of cases) assert.equal(unpacked({ name: 'a', ...field }, text, format, now), value)
})

test('a block fills its tags in order, as far as each has room', () => {
  const tags = [
    { name: 'fixed', lentyp: 'F', minlen: 6 },
    { name: 'other', lentyp: 'X' },
    { name: 'short', lentyp: 'V', maxlen: 40 },
  ]
  const block = 'ABCDEF' + 'x'.repeat(99) + 'rest'
  assert.deepEqual(cutIntoTags(block, ['fixed', 'other', 'short', 'unknown', 'spare'], tags), {
    fixed: 'ABCDEF',
    short: 'x'.repeat(99),
    unknown: 'rest',
    spare: '',
  })
})

test('records are cut by their lengths and prefixes, and a record of nothing ends the list', () => {
  const fields = [
    { name: 'a', lentyp: 'F', minlen: 3 },
    { name: 'b', lentyp: 'V', maxlen: 999 },
    { name: 'c', lentyp: 'V', maxlen: 99 },
  ]
  assert.deepEqual(cutRecord('ABC005HELLO02hi!', fields), { record: { a: 'ABC', b: 'HELLO', c: 'hi' }, rest: '!' })
  assert.deepEqual(cutRecords('ABCDEF', fields.slice(0, 1)), [{ a: 'ABC' }, { a: 'DEF' }])
  assert.deepEqual(cutRecords('ABC', [{ name: 'a', lentyp: 'F', minlen: 0 }]), [])
})
