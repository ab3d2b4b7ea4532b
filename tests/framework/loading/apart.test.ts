import assert from 'node:assert/strict'
import { test } from 'node:test'
import { address, browser } from '../../app'

test('a page that has opened the site in a window cannot lead that window elsewhere', async () => {
  const context = await browser.newContext()
  const stranger = await context.newPage()
  await stranger.goto(`${address.replace('localhost', '127.0.0.1')}/sandbox/partner?name=Stranger`)
  const opened = context.waitForEvent('page')
  const held = await stranger.evaluateHandle((site) => window.open(site)!, address)
  const site = await opened
  await site.locator('#username').waitFor()
  // The window is still open; the opener sees it as closed because the browser has cut the tie.
  assert.equal(await held.evaluate((view) => view.closed), true, 'the window is out of reach')
  await context.close()
})
