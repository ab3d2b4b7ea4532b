import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { ServerCallback } from '#morvane'
import { gatedLaunch, hearingOfNone, rowsOf, whollyGated } from './query'

test('a search entry is kept with its first kind of launcher gated, and run with all of them', () => {
  const both = "morvane.util.launchScreen('UIUX_A');morvane.util.launchSubScreen('UIUX_B','area')"
  assert.equal(
    gatedLaunch(both),
    "morvane.app.common_launchscreen('UIUX_A');morvane.util.launchSubScreen('UIUX_B','area')",
  )
  assert.equal(
    whollyGated(both),
    "morvane.app.common_launchscreen('UIUX_A');morvane.app.common_launchsubscreen('UIUX_B','area')",
  )
  assert.equal(gatedLaunch('morvane.app.fnOpenCards()'), 'morvane.app.fnOpenCards()')
})

test('a query that finds nothing is a list without rows; an answer without its list is none', () => {
  const heard = (...[status, code, body]: [status: 'success' | 'failure', code?: string, body?: object]): unknown => {
    let found: unknown
    const callback: ServerCallback = (_callId, _interface, verdict, errors, reply) =>
      (found = [verdict, rowsOf(reply), errors.length])
    const errors = code ? [{ errorCode: code, errorMessage: '' }] : []
    hearingOfNone(callback)('', '', status, errors, body as Record<string, unknown>)
    return found
  }
  const list = (result: unknown): object => ({ morvaneLOVReqResponse: { result } })
  for (const [answer, found] of [
    [heard('failure', 'MRV_FM_EX_038'), ['success', [], 1]],
    [heard('failure', 'MRV-FM-EX-006', {}), ['success', [], 1]],
    [heard('failure', 'DOWN', {}), ['failure', undefined, 1]],
    [heard('success', '', list({ resultset: null })), ['success', [], 0]],
    [heard('success', '', list({ resultset: { NAME: 'A', CODE: 'null' } })), ['success', [{ NAME: 'A', CODE: '' }], 0]],
    [heard('success', '', list({})), ['success', undefined, 0]],
    [heard('success', '', list(null)), ['success', undefined, 0]],
  ])
    assert.deepEqual(answer, found)
})
