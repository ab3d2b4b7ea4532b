/*
 * Runs `splitSheet` over small minified sheets and compares all three of its parts, so that a rule
 * missing from the first sheet must still stand in the whole one.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { splitSheet } from './sheet'

/**
 * `message-e` is no word here and passes by its stem alone; `loan` and `debt` match neither.
 */
const mentions = { words: new Set(['card', 'login']), stems: ['message-'] }

test('the first sheet keeps the rules that can apply to the first screens, and no others', () => {
  // The last case expects `in` behind the rules, since keyframes are chosen by the words of the
  // rules kept.
  const cases: readonly [sheet: string, first: string][] = [
    ['body{a:b}.loan{a:b}#login .card{a:b}.card .loan{a:b}', 'body{a:b}#login .card{a:b}'],
    ['.loan,.card{a:b}.message-e{a:b}', '.loan,.card{a:b}.message-e{a:b}'],
    ['.card:not(:is(.loan,.debt)){a:b}.loan:is(.debt,.card){a:b}', '.card:not(:is(.loan,.debt)){a:b}'],
    ['a[href$=".pdf"]{a:b}', 'a[href$=".pdf"]{a:b}'],
    ['.loan{content:"}"}.card{content:"{"}', '.card{content:"{"}'],
    ['@media print{.loan{a:b}.card{a:b}}@media screen{.loan{a:b}}', '@media print{.card{a:b}}'],
    [
      '@keyframes in{to{a:b}}@keyframes out{to{a:b}}.card{animation:in}.loan{animation:out}',
      '.card{animation:in}@keyframes in{to{a:b}}',
    ],
  ]
  for (const [sheet, expected] of cases) {
    const { fonts, first, whole } = splitSheet(`@font-face{a:b}${sheet}`, mentions)
    assert.deepEqual(
      [fonts, first, whole].map((text) => text.replaceAll('\n', '')),
      ['@font-face{a:b}', expected, sheet],
    )
  }
})
