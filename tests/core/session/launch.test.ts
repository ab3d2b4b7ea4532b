/*
 * Checks how the app opens screens and goes on from one step to the next, by calling its functions
 * inside the page. The first test lets a minor in by a list of features per product, the second
 * follows the class that hides the web landing behind a service, and the third holds a step back
 * until a flag turns true. They change globals of the page, so each test opens its own.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { expectError, openApp, read } from '../../app'

test('a minor with a listed product opens what the bank lists for it, and nothing else', async () => {
  const page = await openApp({ layout: 'phone' })
  const verdicts = await page.evaluate(() => {
    const { app } = morvane
    // The customer holds product 1060 and no current account. The row for 9999 therefore belongs
    // to a product that is not theirs.
    Object.assign(gCustomerContext, { SavingsAccount: [{ prdNms: '1060' }], CurrentAccount: [] })
    app.storeContent('FEATURE_ACCESS_LIST', [
      { products: '1060', featureName: 'UIUX_LOGIN' },
      { products: '1060', featureName: 'LIT_Coming_Soon' },
      { products: '1060', featureName: 'LIT_NOT_IN_THE_CATALOGUE' },
      { products: '9999', featureName: 'UIUX_PRELOGIN' },
    ])
    // This has to follow the accounts and the list, and come before the first question, because
    // the result is left in a global of the page.
    check_product = app.validate_produtsbased()
    const opens = (age: number, key: string): boolean | undefined => {
      gCustomerContext.age = age
      return app.access_restriction_minoraccnt(key)
    }
    return {
      listed: opens(17, 'UIUX_LOGIN'),
      byItsText: opens(17, 'Coming soon'),
      withoutText: opens(17, 'LIT_NOT_IN_THE_CATALOGUE'),
      ofAnotherProduct: opens(17, 'UIUX_PRELOGIN'),
      nothing: opens(17, ''),
      adult: opens(18, 'UIUX_PRELOGIN'),
      ofUnknownAge: opens(Number.NaN, 'UIUX_PRELOGIN'),
      isMinorsProduct: gCustomerContext.isminor_tumblyprodut,
    }
  })
  // A feature is found by its key or by its text: 'Coming soon' opens through the row
  // LIT_Coming_Soon. An empty key gives undefined, which is neither yes nor no.
  assert.deepEqual(verdicts, {
    listed: true,
    byItsText: true,
    withoutText: true,
    ofAnotherProduct: false,
    nothing: undefined,
    adult: true,
    ofUnknownAge: true,
    isMinorsProduct: true,
  })
  // Closes the message left over from the verdicts before more screens are launched.
  await page.click('#popup_ok')

  // The last verdict left the age at NaN, which would let anybody in, so it is set to 17 again.
  await page.evaluate(() => {
    gCustomerContext.age = 17
    morvane.app.common_launchscreen('UIUX_PRELOGIN')
  })
  await read(page, /not available/)
  await page.evaluate(() => morvane.app.common_launchscreen('UIUX_LOGIN'))
  await page.waitForSelector('#scr_UIUX_LOGIN_main')
})

test('the web landing steps back for a service that arrives, and comes forward again', async () => {
  const page = await openApp()
  expectError(page, /404/)
  await page.evaluate(() => {
    document
      .querySelector('#page-body')!
      .insertAdjacentHTML(
        'beforeend',
        '<div id="subLaunchDiv_row_main_div"><div id="subLaunchDiv_col_col_div"></div></div>' +
          '<div id="footer">of the landing</div>',
      )
    morvane.plugin.store('UIUX_MISSING_LANDSCAPE', 'IB')
    morvane.app.customScreenLaunch('Transfers', 'Front', 'UIUX_MISSING')
  })
  // Gives the ids in document order; an empty list means that the landing is in full view.
  const steppedBack = (): Promise<string[]> =>
    page.locator('.dispnonecustom').evaluateAll((parts) => parts.map((part) => part.id))
  // The launch of the missing screen ends in a message, and the landing must not have stepped back
  // for it.
  await page.click('#popup_ok')
  assert.deepEqual(await steppedBack(), [])

  await page.evaluate(() => morvane.app.customScreenLaunch('Transfers', 'Front', 'UIUX_FAQ'))
  const service = page.locator('#subLaunchDiv_col_col_div #scr_UIUX_FAQ_main')
  await service.waitFor()
  // This footer has the same id as the landing's and stands before it in the document, so a lookup
  // by id alone would find the wrong one.
  await service.evaluate((root) => root.insertAdjacentHTML('beforeend', '<div id="footer">of the service</div>'))
  assert.deepEqual(await steppedBack(), ['header', 'footer'])
  const isOpened = await page.evaluate(() => {
    gCustomerContext.age = 17
    check_product = { status: true, arr: [] }
    return morvane.app.customScreenLaunch('', 'Back', 'UIUX_FAQ')
  })
  assert.equal(isOpened, false)
  await read(page, /not available/)
  assert.deepEqual(await steppedBack(), ['header', 'footer'], 'who is refused stays in the service')
  await page.evaluate(() => morvane.app.customScreenLaunch('DebitSub', 'Back', 'UIUX_LOGIN'))
  assert.deepEqual(await steppedBack(), [])
})

test('a screen waits for a flag before it goes on', async () => {
  const page = await openApp()
  const steps = await page.evaluate(async () => {
    const told: string[] = []
    await new Promise<void>((resolve) => {
      Object.assign(morvane.app, { fetchCards: () => told.push('fetch'), goOn: () => (told.push('go on'), resolve()) })
      cbStatus.isFetched = false
      // The functions and the flag are given as dotted names, so they must be reachable from the
      // page's globals.
      morvane.app.executeFunctionInSync('morvane.app.fetchCards', 'cbStatus.isFetched', 'morvane.app.goOn')
      setTimeout(() => {
        told.push('fetched')
        cbStatus.isFetched = true
      }, 600)
    })
    return told
  })
  assert.deepEqual(steps, ['fetch', 'fetched', 'go on'])
})
