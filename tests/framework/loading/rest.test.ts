/*
 * Tests what the customer sees while parts of the app are late, blocked, held back or fetched
 * ahead. The tests steer the line with Playwright routes, which have to be in place before the
 * request they are meant for, hence the prepare hooks that run ahead of the app. Some then mend
 * the line and go on in the same page, to show that a failure does no lasting harm. Others record
 * which screen pages are requested, and in what order.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page, Route } from 'playwright-core'
import { address, allAnswered, browser, expectError, holdAnswer, openApp, read } from '../../app'
import { landed, signInOnWeb } from '../../login/pages'
import { enterLanding } from '../../transfers/transfers'
import { cutOffRest, letRestCome, mendLine, rest } from './line'

// The second sign-in happens without a reload, so the failed attempt must not be remembered as
// final.
test('when the rest of the app does not come, the customer is told, and gets in once the line is back', async () => {
  const page = await openApp({ prepare: cutOffRest })
  await signInOnWeb(page, 'resident')
  await read(page, /could not be opened/)
  await mendLine(page)
  await signInOnWeb(page, 'resident')
  await landed(page)
  assert.equal(await page.evaluate(() => Boolean(morvane.util.getLayout('UIUX_TransferOwn'))), true)
})

test('a rest that hangs is given up, too; should it come after all, it is not set up twice', async () => {
  // Requests kept here are neither answered nor aborted, which is how a hanging line looks to the
  // page. They are let go at the end of the test.
  const held: Route[] = []
  const page = await openApp({
    prepare: async (page) => {
      await page.clock.install()
      await page.route(rest, (route) => void held.push(route))
    },
    restComes: false,
  })
  await signInOnWeb(page, 'single')
  while (!(await page.isVisible('#popup_message'))) {
    await allAnswered(page)
    // The page's clock is a fake one, so each leap lets its timers run out without real waiting.
    // Several may be needed, as a timer may be set only after an earlier step has ended.
    await page.clock.fastForward(31_000)
  }
  // The leap may end the look at the line as well, which is then said to be at fault.
  await read(page, /could not be (opened|reached)/)
  // Playwright asks the newest matching route first. New requests therefore go through, while
  // those in the list still hang.
  await page.route(rest, (route) => route.continue())
  await signInOnWeb(page, 'single')
  await landed(page)

  // A handle keeps the identity of the object, so that a second set-up that replaced it would show
  // at the end.
  const kit = await page.evaluateHandle('halvernKit')
  expectError(page, /is here already/)
  // The wait for the error starts before the held requests are released, so it cannot be missed. A
  // request the page has already given up may refuse to continue, and that must not end the test.
  await Promise.allSettled([page.waitForEvent('pageerror'), ...held.map((route) => route.continue())])
  assert.ok(await page.evaluate((kit) => kit === Reflect.get(window, 'halvernKit'), kit))
})

test('without a connection a page does not open, and the customer is told to look at the connection', async () => {
  const page = await openApp({ layout: 'phone' })
  expectError(page, /ERR_INTERNET_DISCONNECTED/)
  await page.context().setOffline(true)
  await page.evaluate(() => morvane.util.launchScreen('UIUX_Widgets'))
  await read(page, /check your connection/)
  await page.context().setOffline(false)
  await page.evaluate(() => morvane.util.launchScreen('UIUX_Widgets'))
  await page.locator('#scr_UIUX_Widgets_main').waitFor()
})

test('a language that cannot be fetched leaves the page as it was', async () => {
  const page = await openApp({ prepare: (page) => page.route(/_hi\./, (route) => route.abort()) })
  await page.selectOption('#select_language', 'hi')
  await read(page, /could not be opened/)
  // The choice has to fall back to the language that is really on display.
  assert.equal(await page.inputValue('#select_language'), 'en')
  await signInOnWeb(page, 'single')
  await landed(page)
})

/**
 * Gives one line per element with its tag, classes and computed style. Custom properties are
 * skipped, so new variables in the full style sheet do not count unless they change a real
 * property.
 */
const looks = (page: Page): Promise<string[]> =>
  page.locator('.rolepage, .rolepage *').evaluateAll((elements) =>
    elements.map((element) => {
      const style = getComputedStyle(element)
      const values = [...style].filter((name) => !name.startsWith('--')).map((name) => style.getPropertyValue(name))
      return `${element.tagName} ${element.getAttribute('class')} ${values.join()}`
    }),
  )

for (const layout of ['web', 'phone'] as const) {
  test(`the first ${layout} page does not change its looks when the whole style sheet comes`, async () => {
    const page = await openApp({ layout, prepare: cutOffRest })
    // A font that arrived between the two looks would change widths and heights, and the style
    // sheet would be blamed.
    await page.evaluate(() => document.fonts.ready)
    const before = await looks(page)
    await letRestCome(page)
    assert.deepEqual(await looks(page), before)
  })
}

test('a name that comes with the rest is the core’s: a screen has it only while it is on display', async () => {
  const page = await openApp()
  // Makes the reply for a screen's script, with the body wrapped in the call that the app's script
  // files use.
  const unit = (body: string): object => ({ contentType: 'text/javascript', body: `morvaneUnit(() => { ${body} })` })
  await page.route('**/UIUX_Widgets.js', (route) =>
    route.fulfill(unit("morvaneKit.screenOps({ getCoupon: () => 'the screen' })")),
  )
  const owners = []
  for (const screen of ['UIUX_Widgets', 'UIUX_LOGIN'] as const) {
    await page.evaluate((screen) => morvane.util.launchScreen(screen), screen)
    await page.locator(`#scr_${screen}_main`).waitFor()
    // The text of a function is its source, so the words planted above tell the screen's version
    // from the core's.
    owners.push(await page.evaluate(() => (String(morvane.app.getCoupon).includes('the screen') ? 'screen' : 'core')))
  }
  assert.deepEqual(owners, ['screen', 'core'])
})

test('a customer signs in on a line that is slower than the look at the bank may take', async () => {
  // The look is never answered.
  const prepare = (page: Page): Promise<unknown> =>
    page.route('**/bank', (route) => (route.request().method() === 'HEAD' ? undefined : route.continue()))
  // A handler that does nothing leaves the HEAD request hanging, while all others to the bank go
  // on.
  const page = await openApp({ prepare })
  await signInOnWeb(page, 'single')
  await landed(page)
})

/** The screens whose pages are asked for from now on, in their order. */
function pagesAsked(page: Page): string[] {
  const asked: string[] = []
  page.on('request', (request) => {
    // An address that ends in /screens/UIUX_TransferOwn_IB_en.html gives TransferOwn. Others do
    // not match, and the empty array leaves screen undefined.
    const [, screen] = /\/screens\/UIUX_(\w+?)_IB_en\.html/.exec(request.url()) ?? []
    if (screen) asked.push(screen)
  })
  return asked
}
/** Also through the overlay of a request. */
const openTransfers = (page: Page): Promise<void> => page.dispatchEvent('#LIT_TRANSFER_li button', 'click')
const frames = (page: Page, count: number): Promise<void> =>
  page.evaluate(async (count) => {
    // Gives the page time to begin work that it puts off to a later frame.
    for (let frame = 0; frame < count; frame += 1) await new Promise(requestAnimationFrame)
  }, count)

test('what a menu shows opens without its files having to be fetched; the entry that is pointed at comes next', async () => {
  const page = await openApp()
  await enterLanding(page)
  // The pointer moves while this page is still on its way, so the pointed-at entry has to overtake
  // others that are already waiting.
  await page.route('**/screens/UIUX_TransferWithin_IB_en.html', async (route) => {
    await page.hover('[data-opens=UIUX_ViewSI]:visible')
    await route.continue()
  })
  const asked = pagesAsked(page)
  await openTransfers(page)
  // Once this page is asked for, the order up to here is on record.
  await page.waitForRequest('**/screens/UIUX_ScheduledTransHistory_IB_en.html')
  assert.equal(asked[asked.indexOf('TransferWithin') + 1], 'ViewSI')

  // From here on nothing can be fetched, so the screen below opens only from what came ahead.
  await page.route(/\/(screens|scripts)\//, (route) => route.abort())
  await page.click('[data-opens=UIUX_TransferOwn]:visible')
  await page.locator('#scr_UIUX_TransferOwn_main').waitFor()
})

test('nothing is fetched ahead while the bank is asked, nor for who saves data', async () => {
  const page = await openApp()
  await enterLanding(page)
  const release = await holdAnswer('LoginCaptcha')
  // The promise is discarded inside the page. Otherwise evaluate would wait for an answer that is
  // being held.
  await page.evaluate(() => void morvaneKit.ask('LoginCaptcha', {}))
  const asked = pagesAsked(page)
  await openTransfers(page)
  await frames(page, 10)
  // The first page asked for is the menu's own, which the customer did request; nothing may follow
  // it.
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
  // These are the pages that were opened on purpose; none came ahead.
  assert.deepEqual(askedFor, ['DashboardLanding', 'DashboardHome', 'TransferMenu'])
})

test('a page that has opened the site in a window cannot lead that window elsewhere', async () => {
  const context = await browser.newContext()
  const stranger = await context.newPage()
  await stranger.goto(`${address.replace('localhost', '127.0.0.1')}/sandbox/partner?name=Stranger`)
  const opened = context.waitForEvent('page')
  const held = await stranger.evaluateHandle((site) => window.open(site)!, address)
  const site = await opened
  await site.locator('#username').waitFor()
  // The site has just shown its sign-in field, so the window is open. Its opener sees it as closed
  // because the link between the two is cut.
  assert.equal(await held.evaluate((view) => view.closed), true, 'the window is out of reach')
  await context.close()
})
