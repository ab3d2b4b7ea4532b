/*
 * Holds the arrival at the balance to fixed limits on round trips and layout shift, for both
 * layouts. It then opens the screens found through the menus again and demands exactly one layout
 * for each.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { arrivalLimits, arrive } from '../../../build/bench/arrival'
import { Openings } from '../../../build/bench/openings'
import { openApp } from '../../app'

for (const layout of ['web', 'phone'] as const) {
  test(`${layout}: the balance comes in few trips to a page that stands still, and every screen is laid out once`, async () => {
    const page = await openApp({ layout, device: 'user=resident', settling: 'as built' })
    const { roundTrips, layoutShift } = await arrive(page, layout)
    assert.ok(roundTrips <= arrivalLimits.roundTrips[layout], `${roundTrips} round trips in a row`)
    assert.ok(layoutShift <= arrivalLimits.layoutShift, `a layout shift of ${layoutShift}`)

    const openings = await Openings.on(page)
    const layouts = new Map<string, number>()
    for await (const screen of openings.screens()) layouts.set(screen, (await openings.again(screen))[0].layouts)
    // Guards the next check, which would also pass if no screens had been found.
    assert.ok(layouts.has('UIUX_TransferOwn'), 'the menus were followed')
    assert.deepEqual(
      [...layouts].filter(([, count]) => count !== 1),
      [],
    )
  })
}
