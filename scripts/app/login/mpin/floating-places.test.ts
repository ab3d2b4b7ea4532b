/*
 * Runs each key's placement rule on two screens with a fixed, repeating list of chances in place
 * of Math.random, so every run gives the same places.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { floatingKeys, nextPlace } from './floating-places'

test('a floating key can always be reached, also on a narrow phone whose heading takes half the screen', () => {
  const screens = [
    { width: 320, height: 568, taken: 300, scrolled: 0 },
    { width: 430, height: 932, taken: 180, scrolled: 120 },
  ]
  const chances = [0, 0.001, 0.37, 0.5, 0.81, 0.999]
  for (const screen of screens) {
    for (const key of floatingKeys) {
      for (const [at] of chances.entries()) {
        // Each round starts the list at another chance, so all six get a turn as first draw.
        let call = at
        const { top, left } = nextPlace(key, screen, () => chances[call++ % chances.length]!)
        const inside = top >= 0 && top <= screen.height - 44 && left >= 0 && left <= screen.width - 44
        assert.ok(inside, `${key} at ${left}, ${top} on ${screen.width} × ${screen.height}`)
      }
    }
  }
})
