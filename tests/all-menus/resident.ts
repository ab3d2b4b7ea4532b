import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { AppOptions } from '../app'
import { deadEnds, differencesBackwards, unreached } from './verdicts'
import { Walker } from './walker'

interface Device extends AppOptions {
  readonly width?: number
  /** Screens that the walk does not come to on this device alone. */
  readonly outOfReach?: readonly string[]
}

/** The customer who has everything walks every menu, and then once more from the end. */
export function residentWalks(where: string, { width, outOfReach = [], ...options }: Device): void {
  test(`${where}: no entry is a dead end, they reach every screen, and the way backwards is the same`, async () => {
    const walker = await Walker.signedIn('resident', options, width)
    const visits = await walker.everywhere()
    const missed = (await unreached(walker, visits)).filter((screen) => !outOfReach.includes(screen))
    const differences = await differencesBackwards(walker, visits)
    assert.deepEqual(
      [...walker.flaws, ...deadEnds(visits), ...missed.map((screen) => `no menu opens ${screen}`), ...differences],
      [],
    )
  })
}
