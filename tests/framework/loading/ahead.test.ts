/*
 * Checks which screens are fetched before they are opened, and when that must not happen. The
 * tests sign in, open the transfer menu and note the order in which pages are requested. Held
 * answers, aborted routes and a faked connection setting show what the loading ahead depends on.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { allAnswered, holdAnswer, openApp } from '../../app'
import { enterLanding } from '../../transfers/transfers'

/** The screens whose pages are asked for from now on, in their order. */
function pagesAsked(page: Page): string[] {
  const asked: string[] = []
  page.on('request', (request) => {
    // `/screens/UIUX_TransferOwn_IB_en.html` gives 'TransferOwn'; other requests give nothing and
    // are skipped.
    const [, screen] = /\/screens\/UIUX_(\w+?)_IB_en\.html/.exec(request.url()) ?? []
    if (screen) asked.push(screen)
  })
  return asked
}
/** Also through the overlay of a request. */
const openTransfers = (page: Page): Promise<void> => page.dispatchEvent('#LIT_TRANSFER_li button', 'click')
const frames = (page: Page, count: number): Promise<void> =>
  page.evaluate(async (count) => {
    for (let frame = 0; frame < count; frame += 1) await new Promise(requestAnimationFrame)
  }, count)

test('what a menu shows opens without its files having to be fetched; the entry that is pointed at comes next', async () => {
  const page = await openApp()
  await enterLanding(page)
  // The pointer moves while this page is still held up, so the entry pointed at is known before
  // the next one is chosen.
  await page.route('**/screens/UIUX_TransferWithin_IB_en.html', async (route) => {
    await page.hover('[data-opens=UIUX_ViewSI]:visible')
    await route.continue()
  })
  const asked = pagesAsked(page)
  await openTransfers(page)
  await page.waitForRequest('**/screens/UIUX_ScheduledTransHistory_IB_en.html')
  assert.equal(asked[asked.indexOf('TransferWithin') + 1], 'ViewSI')

  // From here on no screen or script can be fetched, so the click works only with what was loaded
  // ahead.
  await page.route(/\/(screens|scripts)\//, (route) => route.abort())
  await page.click('[data-opens=UIUX_TransferOwn]:visible')
  await page.locator('#scr_UIUX_TransferOwn_main').waitFor()
})

test('nothing is fetched ahead while the bank is asked, nor for who saves data', async () => {
  const page = await openApp()
  await enterLanding(page)
  const release = await holdAnswer('LoginCaptcha')
  // `void` keeps the page from waiting for an answer that is held back until later.
  await page.evaluate(() => void morvaneKit.ask('LoginCaptcha', {}))
  const asked = pagesAsked(page)
  await openTransfers(page)
  await frames(page, 10)
  // The first page asked for is the menu itself, which was opened and not fetched ahead.
  assert.deepEqual(asked.slice(1), [])
  await release()
  await page.waitForRequest('**/screens/UIUX_TransferOwn_IB_en.html')

  const thrifty = await openApp({
    prepare: (page) =>
      page.addInitScript(() => Object.defineProperty(navigator, 'connection', { value: { saveData: true } })),
  })
  const askedFor = pagesAsked(thrifty)
  await enterLanding(thrifty)
  await openTransfers(thrifty)
  await allAnswered(thrifty)
  await frames(thrifty, 10)
  // These three were opened on the way; a fourth would have been fetched ahead.
  assert.deepEqual(askedFor, ['DashboardLanding', 'DashboardHome', 'TransferMenu'])
})
