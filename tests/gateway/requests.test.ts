/*
 * Signs a different customer in on each layout and checks that the page's own `morvane.user.id`
 * afterwards names that customer.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { openApp, signIn } from '../app'

test('customers sign in on the web and on their phone', async () => {
  for (const [layout, user] of [['web', 'single'], ['phone', 'face']] as const) {
    const page = await openApp({ layout, device: `user=${user}` })
    await signIn(page, user)
    assert.equal(await page.evaluate(() => morvane.user.id), user)
  }
})
