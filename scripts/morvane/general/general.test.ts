/*
 * Checks the general helpers by value: null and number handling, path spellings, XML output,
 * joined lists and the limits on calls to the container. The two timing tests mock `setTimeout`,
 * so a long wait passes in one tick. The mock has to be enabled before the call that sets its
 * timer.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { answeredInTime, LoneCalls } from './within'
import { joined } from './joined'
import { appPath } from './paths'
import { getInt, groupFunction, isNull } from './values'
import { json2xml } from './xml'

test('only a missing value or an empty text is null', () => {
  assert.deepEqual([null, undefined, '', 0, false, 'null', []].map(isNull), [
    true,
    true,
    true,
    false,
    false,
    false,
    false,
  ])
})

test('numbers drop their fraction before they are summed', () => {
  // '2.9' counts as 2, so the sum is 1 + 2 + 3 = 6 and the average 6 / 3 = 2.
  assert.deepEqual(
    ['sum', 'avg', 'min', 'max'].map((name) => groupFunction([1, '2.9', 3], name)),
    [6, 2, 1, 3],
  )
  assert.equal(getInt(''), null)
})

test('every spelling of a folder leads to the same place', () => {
  assert.equal(appPath('../screens/appconfig/Interfaces.json'), 'appconfig/Interfaces.json')
  assert.equal(appPath('appconfig/Settingsdata.json'), 'appconfig/Settingsdata.json')
  assert.equal(appPath('datafiles/AppVersion.json'), '../datafiles/AppVersion.json')
  assert.equal(appPath('apps/halvern/app/screens/UIUX_LOGIN_IB_en.html'), 'UIUX_LOGIN_IB_en.html')
})

test('records become XML with their texts escaped', () => {
  assert.equal(json2xml({ a: { '@id': '1', $: 'x < y' } }), '<a id="1">x &lt; y</a>')
  assert.equal(json2xml({ a: {} }), '<a/>')
  // The second `b` repeats a declaration that its parent already made, so none is written for it.
  assert.equal(
    json2xml({ a: { '@xmlns': { $: 'urn:a' }, b: [{ $: 1 }, { '@xmlns': { $: 'urn:a' } }] } }),
    '<a xmlns="urn:a"><b>1</b><b/></a>',
  )
  assert.equal(json2xml('text'), null)
})

test('empty columns leave no hole, and the first keeps its place', () => {
  assert.equal(joined(['A', '', 'C']), 'A|C')
  // The separator goes by position, not by what was written before it, so B at index 1 keeps its
  // bar.
  assert.equal(joined(['', 'B']), '|B')
})

test('a call that the container never answers has failed after a while, and the next one can go', async (context) => {
  context.mock.timers.enable({ apis: ['setTimeout'] })
  const [lost, given] = [new Promise<string>(() => {}), Promise.resolve('done')].map((answer) =>
    answeredInTime(answer, 'failed'),
  )
  assert.equal(await given, 'done')
  // 80,000 ms lies past the 75,000 that `answeredInTime` waits by default.
  context.mock.timers.tick(80_000)
  assert.equal(await lost, 'failed')
})

test('an answer that comes after its time is taken for no other call’s', async (context) => {
  context.mock.timers.enable({ apis: ['setTimeout'] })
  const calls = new LoneCalls('failed')
  const late = calls.ask(() => {})
  context.mock.timers.tick(80_000)
  // The second call must fail without being made, because the answer to the first is still due.
  assert.deepEqual([await late, await calls.ask(assert.fail)], ['failed', 'failed'])
  // The late answer frees the slot, but its own promise has already ended as 'failed', so nobody
  // receives it.
  calls.answered('the first')
  const next = calls.ask(() => {})
  calls.answered('the next')
  assert.equal(await next, 'the next')
})
