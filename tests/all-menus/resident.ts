import { test } from 'node:test'
import type { AppOptions } from '../app'
import { assertAllReached, assertNoDeadEnd, assertSameBackwards } from './verdicts'
import { Walker } from './walker'

interface Device extends AppOptions {
  readonly width?: number
  /** Screens that the walk does not come to on this device alone. */
  readonly unreached?: readonly string[]
}

/** The customer who has everything walks every menu, and then once more from the end. */
export function residentWalks(where: string, { width, unreached = [], ...options }: Device): void {
  test(`${where}: no entry is a dead end, they reach every screen, and the way backwards is the same`, async () => {
    const walker = await Walker.signedIn('resident', options, width)
    const visits = await walker.everywhere()
    assertNoDeadEnd(walker, visits)
    await assertAllReached(walker, visits, unreached)
    await assertSameBackwards(walker, visits)
  })
}
