/*
 * Checks the two ways of sending launch calls through the gate, and how answers of the bank become
 * rows or `undefined`.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { emptyListFor, gatedLaunch, rowsOf, whollyGated } from './query'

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
  // Runs a failure through both steps: `emptyListFor` yields a body with an empty list, or
  // `undefined`, which `rowsOf` passes on as `undefined`.
  const rowsFor = (name: string, errorCode: string): unknown =>
    rowsOf(emptyListFor(name, [{ errorCode, errorMessage: '' }]))
  assert.deepEqual(rowsFor('LOVQueryDetail', 'MRV_FM_EX_038'), [])
  assert.deepEqual(rowsFor('morvaneLOVReq', 'MRV-FM-EX-006'), [])
  assert.equal(rowsFor('LOVQueryDetail', 'DOWN'), undefined)
  // The error code alone is not enough: the request must be a list query too.
  assert.equal(rowsFor('ValidateUser', 'MRV_FM_EX_038'), undefined)
  // A `resultset` that is present but null counts as an empty list, a missing one as no list. A
  // single row may come without an array, and the text 'null' is read as empty.
  for (const [result, found] of [
    [{ resultset: null }, []],
    [{ resultset: { NAME: 'A', CODE: 'null' } }, [{ NAME: 'A', CODE: '' }]],
    [{}, undefined],
    [null, undefined],
  ])
    assert.deepEqual(rowsOf({ morvaneLOVReqResponse: { result } }), found)
})
