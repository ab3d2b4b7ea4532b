/*
 * Pins down event numbers, event times and browser names with fixed instants and user agent
 * strings, so neither the clock nor the device matters.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { identify } from './browser'
import { eventNumber, eventTime } from './event'

test('an event number tells its instant, month and milliseconds without leading zeros', () => {
  // `Date` counts months from 0. The second row reads 24, 090703, month 1, day 05 and millisecond
  // 4, which run together as 240907031054.
  for (const [instant, number] of [
    [new Date(2016, 6, 29, 10, 15, 30, 45), 'DIG1610153072945'],
    [new Date(2024, 0, 5, 9, 7, 3, 4), 'DIG240907031054'],
    [new Date(2024, 11, 31, 23, 59, 59, 999), 'DIG242359591231999'],
  ] as const)
    assert.equal(eventNumber(instant), number)
  assert.equal(eventTime(new Date(2024, 1, 3, 9, 5, 7, 99)), '03-02-2024 09:05:07.099')
})

test('each browser is known by its own name and major version', () => {
  const chrome = 'Mozilla/5.0 (X11; Linux x86_64) AppleWebKit/537.36 (KHTML, like Gecko) Chrome/120.0.0.0 Safari/537.36'
  // Chrome's string also names Safari, so the first match has to win. Safari's own number is 605,
  // but `Version/17` overrides it. 'Reader' matches nothing and falls back to `appName` and
  // `appVersion`.
  for (const [userAgent, name, version] of [
    [chrome, 'Chrome', '120'],
    [`${chrome} OPR/106.0.0.0`, 'Opera', '106'],
    [`${chrome} Edge/18.19041`, 'Edge', '18'],
    ['Mozilla/5.0 (Macintosh) AppleWebKit/605.1.15 (KHTML, like Gecko) Version/17.1 Safari/605.1.15', 'Safari', '17'],
    ['Mozilla/5.0 (Windows NT 10.0; rv:121.0) Gecko/20100101 Firefox/121.0', 'Firefox', '121'],
    ['Reader', 'Netscape', '5.0 (X11)'],
  ] as const)
    assert.deepEqual(identify({ userAgent, appName: 'Netscape', appVersion: '5.0 (X11)' }), {
      browserName: name,
      browserVersion: version,
    })
})
