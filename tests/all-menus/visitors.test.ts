/*
 * Walks the menus that the site and a narrow phone offer before anybody signs in. Flaws, dead ends
 * and expected screens that no entry reached end up in one list, which has to be empty.
 */
import assert from 'node:assert/strict'
import { describe, test } from 'node:test'
import { deadEnds } from './verdicts'
import { Walker } from './walker'

const forms = ['ApplySavings', 'ApplyDeposits', 'AppStatus', 'TrackPendingStatus']
/** The phone offers the sign-up and its help beside the keypad: these have journeys of their own. */
const places = [
  { place: 'the site', layout: 'web', own: [...forms, 'RegByUserDtls', 'ForgotPwddebit'] },
  { place: 'a narrow phone in Tamil', layout: 'phone', language: 'ta', own: [...forms, 'ViewDemo'] },
] as const

describe('visitors', { concurrency: 2 }, () => {
  for (const { place, own, ...options } of places) {
    test(`${place}: no entry is a dead end for who has not signed in`, async () => {
      const walker = await Walker.visitor(options, options.layout === 'phone' ? { width: 360, height: 800 } : undefined)
      const visits = await walker.everywhere()
      const missed = own.filter((screen) => !visits.some(({ reached }) => reached === screen))
      // The true accepts a way back to any known menu. Without it, an entry deeper than the first
      // page would mostly have to return to the screen it was pressed on.
      assert.deepEqual(
        [...walker.flaws, ...deadEnds(visits, true), ...missed.map((screen) => `no entry opens ${screen}`)],
        [],
      )
    })
  }
})
