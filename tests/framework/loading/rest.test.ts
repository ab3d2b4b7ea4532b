import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page, Route } from 'playwright-core'
import { allAnswered, expectError, openApp, read } from '../../app'
import { landed, signInOnWeb } from '../../login/pages'
import { cutOffRest, letRestCome, mendLine, rest } from './line'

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
    await page.clock.fastForward(31_000)
  }
  // The leap may end the look at the line as well, which is then said to be at fault.
  await read(page, /could not be (opened|reached)/)
  await page.route(rest, (route) => route.continue())
  await signInOnWeb(page, 'single')
  await landed(page)

  const kit = await page.evaluateHandle('halvernKit')
  expectError(page, /is here already/)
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
  assert.equal(await page.inputValue('#select_language'), 'en')
  await signInOnWeb(page, 'single')
  await landed(page)
})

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
    await page.evaluate(() => document.fonts.ready)
    const before = await looks(page)
    await letRestCome(page)
    assert.deepEqual(await looks(page), before)
  })
}

test('a name that comes with the rest is the core’s: a screen has it only while it is on display', async () => {
  const page = await openApp()
  const unit = (body: string): object => ({ contentType: 'text/javascript', body: `morvaneUnit(() => { ${body} })` })
  await page.route('**/UIUX_Widgets.js', (route) =>
    route.fulfill(unit("morvaneKit.screenOps({ getCoupon: () => 'the screen' })")),
  )
  const owners = []
  for (const screen of ['UIUX_Widgets', 'UIUX_LOGIN'] as const) {
    await page.evaluate((screen) => morvane.util.launchScreen(screen), screen)
    await page.locator(`#scr_${screen}_main`).waitFor()
    owners.push(await page.evaluate(() => (String(morvane.app.getCoupon).includes('the screen') ? 'screen' : 'core')))
  }
  assert.deepEqual(owners, ['screen', 'core'])
})

test('a customer signs in on a line that is slower than the look at the bank may take', async () => {
  // The look is never answered.
  const prepare = (page: Page): Promise<unknown> =>
    page.route('**/bank', (route) => (route.request().method() === 'HEAD' ? undefined : route.continue()))
  const page = await openApp({ prepare })
  await signInOnWeb(page, 'single')
  await landed(page)
})
