/*
 * Pins down edge cases of the figures: a cell without a heading for its row, and lists with stray,
 * single or no entries.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { quartilesOf } from './derived'
import { tableOf, valuesOf } from './table'

test('a heat map shows every cell, also one whose row the description has lost', () => {
  const cells = ['Apr', 'May'].map((row, value) => ({ row, column: 'Rent', value }))
  const [may, rent] = [
    { id: 'May', label: 'May' },
    { id: 'Rent', label: 'Rent' },
  ]
  // May is headed twice but appears once; Apr, without a heading, is added after it.
  const { labels, series } = tableOf({ chart: {}, rows: [may, may], columns: [rent], cells })
  assert.deepEqual([labels, series.map(valuesOf)], [['May', 'Apr'], [[1, 0]]])
})

test('a box is drawn from the quartiles of its list', () => {
  assert.deepEqual(['9, 1,x,5,3', '4', ''].map(quartilesOf), [[1, 2.5, 4, 6, 9], [4, 4, 4, 4, 4], []])
})
