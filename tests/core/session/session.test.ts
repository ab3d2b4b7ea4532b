import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import type * as core from '../../../scripts/app/core/kit'
import { message, openApp, sandbox, signIn } from '../../app'

/** Presses OK and waits until the app has started again: a reload alone forgets what the old page knew. */
async function restartsAfterOk(page: Page): Promise<void> {
  const questions: string[] = []
  page.on('dialog', (dialog) => void (questions.push(dialog.type()), dialog.accept()))
  await page.evaluate(() => morvane.app.storeContent('UCIC', 'of the old session'))
  const pressOk = (): number => {
    document.getElementById('popup_ok')!.click()
    return document.querySelectorAll('dialog').length
  }
  const [, left] = await Promise.all([page.waitForEvent('load'), page.evaluate(pressOk)])
  assert.equal(left, 0, 'a message of the old session came back')
  await page.waitForSelector('.rolepage:visible')
  assert.equal(await page.evaluate(() => morvane.app.retrieveContent('UCIC')), undefined)
  assert.deepEqual(questions, [], 'nobody is asked whether to leave the page')
}
const logouts = async (): Promise<number> =>
  (await sandbox<{ interface: string }[]>('requests')).filter((request) => request.interface === 'morvaneLogoutRequest')
    .length

test('a session that the bank has ended says so and starts the app again', async () => {
  const page = await openApp({ path: '/#/home' })
  await signIn(page)
  const errors = [{ errorCode: 'OTHER' }, { errorCode: 'MRV_SMS_EX_999' }, { errorCode: 'MRV-SMS-EX-003' }]
  await sandbox('next', { interface: 'preLoginParams', errors })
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
  await page.evaluate(() => {
    morvane.plugin.store('AUDITLOGREQUIRED', 'Y')
    morvane.server.auditLog('SCREEN', '1', '2', 'UIUX_LOGIN')
  })
  await sandbox('next', { interface: 'morvaneAuditLog', delay: 200 })
  await Promise.all([page.waitForEvent('load'), page.evaluate(() => morvane.app.logoutDisplay())])
  await page.waitForSelector('.rolepage:visible')
  assert.equal(await page.evaluate(() => morvane.plugin.retrieve(morvane.data.auditLogKey)), null)
  await page.getByText('You are signed out.').waitFor()
  await page.reload()
  await page.waitForSelector('.rolepage:visible')
  assert.equal(await page.isVisible('#signedOut'), false, 'that is told once')

  await signIn(page)
  await sandbox('next', { interface: 'morvaneLogoutRequest', errors: [{ errorCode: 'BANK-BUSY' }] })
  await Promise.all([page.waitForEvent('load'), page.evaluate(() => morvane.app.logoutDisplayNoUser(true))])
  await page.waitForSelector('.rolepage:visible')
  assert.equal(await page.evaluate(() => gCustomerContext.customerno), '')
})

test('a bank that hangs keeps nobody signed in: page and session go at once, and the app starts again', async () => {
  const page = await openApp()
  await signIn(page)
  let logout = ''
  await page.route('**', (route) => {
    const text = route.request().postData() ?? ''
    if (text.includes('morvaneLogoutRequest')) logout = text
    else void route.continue()
  })
  const restarted = page.waitForEvent('load')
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
    await page.reload()
    await page.waitForSelector('.rolepage:visible')
    assert.equal(await page.evaluate(() => morvane.plugin.retrieve('SERVER.SESSIONID')), null)
  }
})

for (const layout of ['web', 'phone'] as const) {
  test(`${layout}: five minutes without a touch end the session at the bank and empty the page`, async () => {
    await sandbox('reset')
    const page = await openApp({ layout })
    await page.clock.install()
    await signIn(page)
    await page.evaluate(() => morvane.util.displayMessage('BA-COM-CONFIRM', 'Pay Anita Rao?'))
    await page.clock.fastForward(200_000)
    await page.mouse.move(50, 50)
    await page.clock.fastForward(200_000)
    assert.equal(await logouts(), 0)
    await page.clock.fastForward(100_000)
    await page.waitForSelector('#popup_ok')
    assert.equal(await page.locator('.rolepage:visible').count(), 0)
    while ((await logouts()) === 0) await page.waitForTimeout(20)
    await restartsAfterOk(page)
  })
}

test('whoever comes back to a page that the browser has kept finds the session over', async () => {
  await sandbox('reset')
  const page = await openApp()
  await signIn(page)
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
      inUseUntil(new Promise((back) => document.addEventListener('back', back)))
    })
    await page.clock.fastForward(3_500_000)
    if (comesBack) await page.evaluate(() => document.dispatchEvent(new Event('back')))
    await page.clock.fastForward(290_000)
    assert.equal(await logouts(), 0)
    await page.clock.fastForward(comesBack ? 10_000 : 110_000)
    await page.waitForSelector('#popup_ok')
  }
})
