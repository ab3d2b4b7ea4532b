/*
 * Checks that the link look-up takes the last of several matching entries and gives undefined
 * where none matches.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { linkFor } from './pension-rules'

test('a choice gets its last link, and never that of another', () => {
  const links = ['first', 'second'].map((NPSVALUE) => ({ NPSVARIABLE: 'NPSSIP', NPSVALUE }))
  assert.equal(linkFor(links, 'NPSSIP')?.NPSVALUE, 'second')
  assert.equal(linkFor(links, 'ENROLNPS'), undefined)
})
