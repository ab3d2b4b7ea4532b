import assert from 'node:assert/strict'
import { test } from 'node:test'
import { gatedLaunch, whollyGated } from './query'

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
