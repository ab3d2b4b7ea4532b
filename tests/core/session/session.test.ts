/*
 * Checks how a session ends and that nothing of it is left over: through the bank, a logout, a
 * bank that hangs, a reload, idle time, or a page that the browser brings back. These tests sign
 * in, bring about the end, and look at the page, the stored values and the requests the bank has
 * received. Several finish with restartsAfterOk, which presses OK and proves that the app began
 * anew. The last three tests need no sign-in; they are about opening screens and waiting for a
 * flag.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import type * as core from '../../../scripts/app/core/kit'
import { expectError, holdAnswer, message, openApp, read, sandbox, signIn } from '../../app'

/** Presses OK and waits until the app has started again: a reload alone forgets what the old page knew. */
async function restartsAfterOk(page: Page): Promise<void> {
  const questions: string[] = []
  // Browser dialogs are noted and accepted. An unanswered one would block the reload, and the list
  // must be empty at the end.
  page.on('dialog', (dialog) => void (questions.push(dialog.type()), dialog.accept()))
  // A marker in the old page: when it reads undefined later, the app has really started again.
  await page.evaluate(() => morvane.app.storeContent('UCIC', 'of the old session'))
  // The click and the count run in one go inside the page, so the count is taken before the reload
  // can do away with it.
  const pressOk = (): number => {
    document.getElementById('popup_ok')!.click()
    return document.querySelectorAll('dialog').length
  }
  // The wait for the load begins before OK is pressed; the other way round, the event could pass
  // unheard.
  const [, left] = await Promise.all([page.waitForEvent('load'), page.evaluate(pressOk)])
  assert.equal(left, 0, 'a message of the old session came back')
  await page.waitForSelector('.rolepage:visible')
  assert.equal(await page.evaluate(() => morvane.app.retrieveContent('UCIC')), undefined)
  assert.deepEqual(questions, [], 'nobody is asked whether to leave the page')
}
/**
 * Counts over the whole list of requests, so a test that expects 0 has to reset the sandbox first.
 */
const logouts = async (): Promise<number> =>
  (await sandbox<{ interface: string }[]>('requests')).filter((request) => request.interface === 'morvaneLogoutRequest')
    .length

test('a session that the bank has ended says so and starts the app again', async () => {
  const page = await openApp({ path: '/#/home' })
  await signIn(page)
  const errors = [{ errorCode: 'OTHER' }, { errorCode: 'MRV_SMS_EX_999' }, { errorCode: 'MRV-SMS-EX-003' }]
  await sandbox('next', { interface: 'preLoginParams', errors })
  // The loader is started by hand so that its absence below means something. The question is not
  // awaited, so evaluate returns at once and the message can be read while the page still stands.
  await page.evaluate(() => {
    morvane.app.startLoader()
    void morvaneKit.ask('preLoginParams', {}).then(() => morvane.data.setElemValue('username', 'answered'))
  })
  assert.match(await message(page), /session has ended/)
  assert.equal(await page.isVisible('#mrvloader'), false)
  assert.equal(await page.locator('.rolepage').count(), 0, 'nothing of the customer stays behind the message')
  await restartsAfterOk(page)
  assert.equal(new URL(page.url()).hash, '')
})

test('whatever the bank answers to a logout, the customer is signed out; what it has taken of the log is gone', async () => {
  const page = await openApp()
  await signIn(page)
  // Puts an entry into the audit log, so that the logout has something to hand over and the test
  // can see it gone afterwards.
  await page.evaluate(() => {
    morvane.plugin.store('AUDITLOGREQUIRED', 'Y')
    morvane.server.auditLog('SCREEN', '1', '2', 'UIUX_LOGIN')
  })
  // Holding this answer stretches the moment between the sign-out and the restart, so that the
  // page can be looked at in between.
  const release = await holdAnswer('morvaneAuditLog')
  const restarted = page.waitForEvent('load')
  await page.evaluate(() => morvane.app.logoutDisplay())
  // loginStatus falls while the answer is still held back: the sign-out does not wait for the
  // bank.
  await page.waitForFunction(() => !morvane.server.loginStatus)
  // Time enough for the sign-in page, had anything begun to open it here.
  await page.waitForTimeout(500)
  assert.equal(await page.isVisible('#mrvloader'), true, 'nobody looks at an empty page')
  await release()
  await restarted
  await page.waitForSelector('.rolepage:visible')
  assert.equal(await page.evaluate(() => morvane.plugin.retrieve(morvane.data.auditLogKey)), null)
  await page.getByText('You are signed out.').waitFor()
  await page.reload()
  await page.waitForSelector('.rolepage:visible')
  assert.equal(await page.isVisible('#signedOut'), false, 'that is told once')

  await signIn(page)
  // Now the logout itself fails at the bank. The page must load again all the same, with no
  // customer number left.
  await sandbox('next', { interface: 'morvaneLogoutRequest', errors: [{ errorCode: 'BANK-BUSY' }] })
  await Promise.all([page.waitForEvent('load'), page.evaluate(() => morvane.app.logoutDisplayNoUser(true))])
  await page.waitForSelector('.rolepage:visible')
  assert.equal(await page.evaluate(() => gCustomerContext.customerno), '')
})

test('a bank that hangs keeps nobody signed in: page and session go at once, and the app starts again', async () => {
  const page = await openApp()
  await signIn(page)
  let logout = ''
  // Each request of the page comes through here. The logout is noted but neither continued nor
  // answered, which to the page looks like a bank that hangs. Requests without a body have null as
  // postData, hence the empty string.
  await page.route('**', (route) => {
    const text = route.request().postData() ?? ''
    if (text.includes('morvaneLogoutRequest')) logout = text
    else void route.continue()
  })
  const restarted = page.waitForEvent('load')
  // The session id is read before the logout removes it. The words and the stored id are read
  // right after the call, in the same run of script, so they show what goes at once without any
  // answer.
  const { session, ...left } = await page.evaluate(() => {
    const session = morvane.plugin.retrieve('SERVER.SESSIONID')!
    morvane.app.logoutDisplay()
    return {
      session,
      words: document.getElementById('pt-main')!.textContent.trim(),
      kept: morvane.plugin.retrieve('SERVER.SESSIONID'),
    }
  })
  assert.deepEqual(left, { words: '', kept: null })
  await restarted
  assert.ok(logout.includes(session), 'the bank is told which session ends')
  await page.waitForSelector('.rolepage:visible')
  assert.equal(await page.evaluate(() => morvane.plugin.retrieve('USERID')), null)
})

test('a reload of the page leaves no session behind on the sign-in page', async () => {
  for (const layout of ['web', 'phone'] as const) {
    const page = await openApp({ layout })
    await signIn(page)
    // No logout is called here; the stored session id has to be gone through the reload alone.
    await page.reload()
    await page.waitForSelector('.rolepage:visible')
    assert.equal(await page.evaluate(() => morvane.plugin.retrieve('SERVER.SESSIONID')), null)
  }
})

for (const layout of ['web', 'phone'] as const) {
  test(`${layout}: five minutes without a touch end the session at the bank and empty the page`, async () => {
    await sandbox('reset')
    const page = await openApp({ layout })
    // Installed before the sign-in, so that timers begun by it run on the test's clock and minutes
    // can be skipped.
    await page.clock.install()
    await signIn(page)
    // Leaves a question open, so that the end of the session meets a message that is already on
    // the screen. It must not come back after OK.
    await page.evaluate(() => morvane.util.displayMessage('BA-COM-CONFIRM', 'Pay Anita Rao?'))
    // The times are milliseconds. The mouse moves after 200 s, and 200 s later nothing has ended,
    // although 400 s have passed in all. Another 100 s make 300 s since the move, which is the
    // five minutes.
    await page.clock.fastForward(200_000)
    await page.mouse.move(50, 50)
    await page.clock.fastForward(200_000)
    assert.equal(await logouts(), 0)
    await page.clock.fastForward(100_000)
    await page.waitForSelector('#popup_ok')
    assert.equal(await page.locator('.rolepage:visible').count(), 0)
    // The message can be up before the logout has reached the bank, so the count is asked until it
    // changes.
    while ((await logouts()) === 0) await page.waitForTimeout(20)
    await restartsAfterOk(page)
  })
}

test('whoever comes back to a page that the browser has kept finds the session over', async () => {
  await sandbox('reset')
  const page = await openApp()
  await signIn(page)
  // Browsers set persisted to true when a page returns from their back/forward cache, and to false
  // on an ordinary load. The event is sent by hand with both values, and just the first may end
  // the session.
  const comeBack = (persisted: boolean): Promise<unknown> =>
    page.evaluate((persisted) => dispatchEvent(new PageTransitionEvent('pageshow', { persisted })), persisted)
  await comeBack(false)
  assert.equal(await page.locator('.rolepage:visible').count(), 1)
  await comeBack(true)
  assert.equal(await page.locator('.rolepage:visible').count(), 0)
  while ((await logouts()) === 0) await page.waitForTimeout(20)
  await restartsAfterOk(page)
})

test('a customer who is busy elsewhere keeps the session until they are back, and for an hour at most', async () => {
  for (const comesBack of [true, false]) {
    await sandbox('reset')
    const page = await openApp({ layout: 'phone' })
    await page.clock.install()
    await signIn(page)
    await page.evaluate(() => {
      const { inUseUntil } = halvernKit as typeof core
      // The promise settles with the event 'back'. In the second round nobody sends it, so only
      // the limit of an hour can end the wait.
      inUseUntil(new Promise((back) => document.addEventListener('back', back)))
    })
    await page.clock.fastForward(3_500_000)
    if (comesBack) await page.evaluate(() => document.dispatchEvent(new Event('back')))
    await page.clock.fastForward(290_000)
    assert.equal(await logouts(), 0)
    // Back at 3,500 s, the customer has five minutes more: 290 s + 10 s, up to 3,800 s. Without a
    // return the hour is over at 3,600 s, and five minutes later it is 3,900 s: 3,500 + 290 + 110.
    await page.clock.fastForward(comesBack ? 10_000 : 110_000)
    await page.waitForSelector('#popup_ok')
  }
})

test('a minor with a listed product opens what the bank lists for it, and nothing else', async () => {
  const page = await openApp({ layout: 'phone' })
  const verdicts = await page.evaluate(() => {
    const { app } = morvane
    Object.assign(gCustomerContext, { SavingsAccount: [{ prdNms: '1060' }], CurrentAccount: [] })
    // Three rows name the product that the customer holds. The fourth names 9999, and its feature
    // stays shut to them at 17.
    app.storeContent('FEATURE_ACCESS_LIST', [
      { products: '1060', featureName: 'UIUX_LOGIN' },
      { products: '1060', featureName: 'LIT_Coming_Soon' },
      { products: '1060', featureName: 'LIT_NOT_IN_THE_CATALOGUE' },
      { products: '9999', featureName: 'UIUX_PRELOGIN' },
    ])
    check_product = app.validate_produtsbased()
    // The age stays in the page as the last call left it, so each question brings its own. At 17
    // the list decides; at 18, and at an age that is no number, UIUX_PRELOGIN opens although its
    // row is for another product.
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
  await page.click('#popup_ok')

  // The age is put back to 17 because the last question left NaN behind.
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
  // Announced before the launch of a screen that the server does not have.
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
  const steppedBack = (): Promise<string[]> =>
    page.locator('.dispnonecustom').evaluateAll((parts) => parts.map((part) => part.id))
  await page.click('#popup_ok')
  assert.deepEqual(await steppedBack(), [])

  await page.evaluate(() => morvane.app.customScreenLaunch('Transfers', 'Front', 'UIUX_FAQ'))
  const service = page.locator('#subLaunchDiv_col_col_div #scr_UIUX_FAQ_main')
  await service.waitFor()
  // Two elements now share the id footer, and the service's comes first in the document. The
  // landing has to find its own when it comes forward again.
  await service.evaluate((root) => root.insertAdjacentHTML('beforeend', '<div id="footer">of the service</div>'))
  assert.deepEqual(await steppedBack(), ['header', 'footer'])
  // An empty list of products shuts the screen to a minor. The launch then returns false and must
  // leave the open service as it is.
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
      // goOn settles the promise, so the steps are returned only after the waiting has ended.
      Object.assign(morvane.app, { fetchCards: () => told.push('fetch'), goOn: () => (told.push('go on'), resolve()) })
      cbStatus.isFetched = false
      morvane.app.executeFunctionInSync('morvane.app.fetchCards', 'cbStatus.isFetched', 'morvane.app.goOn')
      // The word is noted before the flag is set, so 'go on' can come third only if the flag was
      // waited for.
      setTimeout(() => {
        told.push('fetched')
        cbStatus.isFetched = true
      }, 600)
    })
    return told
  })
  assert.deepEqual(steps, ['fetch', 'fetched', 'go on'])
})
