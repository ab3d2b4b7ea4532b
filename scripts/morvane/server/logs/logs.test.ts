import assert from 'node:assert/strict'
import { test } from 'node:test'
import { readRecords, recordText } from './audit-log'
import { lastLines } from './client-log'

test('a report takes the last messages of the log, each with its sign', () => {
  const log = (count: number): string => Array.from({ length: count }, (_, at) => `m${at}~`).join('')
  assert.equal(lastLines(log(150), 100), log(150).slice(log(50).length))
  assert.equal(lastLines(log(40), 100), log(40))
  assert.equal(lastLines('', 100), '')
  assert.equal(lastLines(log(40), 0), '')
})

test('an audit record reads back as it was written, whatever signs its values hold', () => {
  const log = [['app', 'null', 'device', 'SERVER', 'me', 'a~b!c', '', undefined, '', '', '1', '2'], ['app']]
    .map(recordText)
    .join('!')
  const [first, ...others] = readRecords(log)
  assert.deepEqual([first?.field1, first?.field3, first?.endTimeStamp, others.length], ['a b c', '', '2', 1])
})
