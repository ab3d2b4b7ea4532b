import assert from 'node:assert/strict'
import { describe, test } from 'node:test'
import { speakInOtherWords } from '../app'
import { deadEnds } from './verdicts'
import { Walker } from './walker'

await speakInOtherWords()

/** The customers whose menus differ, each with the screens that are theirs alone. */
export function othersWalk(layout: 'web' | 'phone', customers: Readonly<Record<string, readonly string[]>>): void {
  // A walk waits more than it works.
  describe(layout, { concurrency: 2 }, () => {
    for (const [user, own] of Object.entries(customers)) {
      test(`${layout}: no entry is a dead end for ${user}`, async () => {
        const walker = await Walker.signedIn(user, { layout })
        const visits = await walker.everywhere()
        const missed = own.filter((screen) => !visits.some(({ reached }) => reached === screen))
        assert.deepEqual(
          [
            ...walker.flaws,
            ...deadEnds(visits, user.startsWith('micro')),
            ...missed.map((screen) => `no menu opens ${screen}`),
          ],
          [],
        )
      })
    }
  })
}
