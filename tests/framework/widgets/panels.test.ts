/*
 * Opens the terms panel by keyboard and closes it in several ways, checking after each one that
 * the focus is back on the link that opened it. The rounds share one page, so a panel that stays
 * open spoils the next round.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { openWidgets } from './open'

/**
 * Falls back to the class name when the focused element has no id.
 */
const focused = (page: Page): Promise<string> =>
  page.evaluate(() => document.activeElement!.id || document.activeElement!.className)

test('a panel takes the focus, keeps the page behind it out of reach and gives the focus back', async () => {
  const page = await openWidgets('web')
  // The ways are functions, so each one runs only when its round has opened the panel.
  const leave: Record<string, () => Promise<unknown>> = {
    'a screen that hides it by itself': () =>
      page.evaluate(() => (document.getElementById('terms_main_div')!.style.display = 'none')),
    'its close link': () => page.click('#terms_main_div .modaltoggle'),
    Escape: () => page.keyboard.press('Escape'),
    'the keyboard on its close link': async () => {
      await page.focus('#terms_main_div .modaltoggle')
      await page.keyboard.press('Enter')
    },
    toggleModal: () => page.evaluate(() => toggleModal('terms_main_div')),
  }
  for (const [way, close] of Object.entries(leave)) {
    await page.focus('#openTerms')
    await page.keyboard.press('Enter')
    assert.equal(await page.isVisible('#agree'), true, way)
    assert.equal(await focused(page), 'terms_window', way)
    // Focus set by script skips the keyboard, so the panel has to pull it back itself.
    await page.evaluate(() => document.getElementById('openTerms')!.focus())
    assert.equal(await focused(page), 'terms_window', `${way}: the page behind took the focus`)
    await close()
    await page.waitForFunction(() => document.activeElement?.id === 'openTerms', undefined, { timeout: 2000 })
    assert.equal(await page.isVisible('#agree'), false, way)
  }
})
