/*
 * Checks the popup's pure rules for filter texts, paging and table width against small tables of
 * cases.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { filterText, pageAfter, tableWidth } from './rules'

test('filters keep their places', () => {
  assert.deepEqual([[], ['x'], ['x', ''], ['', 'y']].map(filterText), ['', 'x', 'x||', '|y|'])
})

test('paging stays among the pages that exist', () => {
  // Current page, typed text and expected page, out of five.
  const cases = [
    [1, undefined, 2],
    [5, undefined, 5],
    [1, '3', 3],
    [1, '1', 2],
    [1, '9', 1],
    [2, '', 2],
    [2, '1.5', 2],
  ] as const
  for (const [current, typed, page] of cases) assert.equal(pageAfter(current, 5, typed), page, `${current} ${typed}`)
})

test('the table takes its share of the window, and no less than its minimum', () => {
  // 49 per cent of 1000 is 490; 40em counts as 40 times 16, so 640 wins.
  assert.deepEqual(
    ['', '40em', '700px'].map((least) => tableWidth(1000, 'lcol6', least)),
    [490, 640, 700],
  )
  assert.equal(tableWidth(1000, '', ''), 1000)
})
