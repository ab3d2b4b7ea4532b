/*
 * Tests signing in on the web and on the phone, with the ways it can be refused, interrupted or
 * cut off. Failures are staged from outside, through `sandbox('next', …)`, blocked routes, held
 * answers or an offline context, and most tests then sign in again to show that the app has
 * recovered. The assertions look at the messages, at what stays in the fields, at the app's global
 * variables and at the number of login requests.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { assertAccessible } from '../accessibility'
import { allAnswered, expectError, holdAnswer, message, openApp, pressBack, read, sandbox, told } from '../app'
import { isRefused } from '../fields'
import { arrived, pick } from '../steps'
import { open } from '../transfers/transfers'
import { landed, openKeypad, press, requestsOf, signInOnWeb, solveCaptcha } from './pages'

/**
 * Reads the fields in parallel, but `Promise.all` keeps the order of the ids, so the results can
 * be compared as a list.
 */
const values = (page: Page, ...ids: readonly string[]): Promise<string[]> =>
  Promise.all(ids.map((id) => page.inputValue(`#${id}`)))

test('on the web an incomplete entry is told before anything is sent, and what is right stays', async () => {
  const page = await openApp()
  // Each row spoils one field. `short` has five characters, so the password is emptied and the
  // captcha entry kept; in the second row the password is valid and stays beside the empty
  // captcha.
  const entries: [password: string, captcha: string, text: RegExp, left: string[]][] = [
    ['short', '12345', /8 to 32 characters/, ['resident', '', '12345']],
    ['Sandbox@123', '', /characters that the picture shows/, ['resident', 'Sandbox@123', '']],
  ]
  // Makes sure the picture has arrived; the loop then overwrites this answer with its own.
  await solveCaptcha(page)
  for (const [password, captcha, text, left] of entries) {
    for (const [id, value] of Object.entries({ username: 'resident', password, captcha_input_text: captcha }))
      await page.fill(`#${id}`, value)
    // The captcha field was filled last and has the focus, so Enter is pressed there.
    await page.keyboard.press('Enter')
    await isRefused(page, text)
    assert.deepEqual(await values(page, 'username', 'password', 'captcha_input_text'), left)
  }
  // Both entries were stopped in the page, before a login request went out.
  assert.equal(await requestsOf('resident', 'morvaneAuthenticationRequest'), 0)
})

test('a refused password, like lost accounts, is told, keeps the user id and takes another picture', async () => {
  const page = await openApp()
  await signInOnWeb(page, 'resident', 'Wrong@1234')
  assert.equal(await told(page), 'User ID or password is incorrect')
  assert.deepEqual(await values(page, 'username', 'password'), ['resident', ''])
  // Typed without clicking a field first, so it lands in the password only if the app has put the
  // focus there.
  await page.keyboard.type('Sandbox')
  assert.deepEqual(await values(page, 'password'), ['Sandbox'], 'the customer goes on typing there')
  // Makes the next account look-up fail, so this sign-in fails after a correct password. The
  // attempt after it meets a normal answer and lands.
  await sandbox('next', {
    interface: 'CustViewDashboard',
    errors: [{ errorCode: 'BANK-BUSY', errorMessage: 'The bank is busy' }],
  })
  await signInOnWeb(page, 'resident')
  assert.equal(await told(page), 'The bank is busy')
  await signInOnWeb(page, 'resident')
  await landed(page)
  assert.deepEqual(await page.evaluate(() => [gCustomerContext.name, triggeredfunction, loginMode]), [
    'Meera Krishnan',
    'dashboard',
    'MPIN',
  ])
})

test('when the first dashboard cannot be read, the customer signs in once more', async () => {
  const page = await openKeypad('depositor')
  expectError(page, /Dashboard/)
  const dashboard = '**/screens/UIUX_DashboardLanding_*'
  // Only the dashboard's screen file is missing; the MPIN is right both times. The route is lifted
  // once the message has been read, so the second try can load the screen.
  await page.route(dashboard, (route) => route.fulfill({ status: 404 }))
  await press(page, '2580')
  assert.match(await told(page), /could not be opened/)
  await page.unroute(dashboard)
  await press(page, '2580')
  await landed(page)
})

test('the kind of customer picks the first dashboard, and nobody without accounts stays', async () => {
  for (const [user, screen] of [
    ['depositor', 'UIUX_DashboardLanding'],
    ['microsaver', 'UIUX_MFIDashboardLanding'],
    ['micro', 'UIUX_MFIDashboardLanding'],
  ] as const) {
    // A new page for each customer, so nobody inherits the session of the one before.
    const page = await openApp()
    await signInOnWeb(page, user)
    await landed(page, screen)
  }
  const page = await openApp()
  await signInOnWeb(page, 'newcomer')
  assert.match(await message(page), /No account data/)
  // Waiting for `load` starts before the click; if it started afterwards, a quick reload could be
  // over before anyone listened.
  await Promise.all([page.waitForEvent('load'), page.click('#popup_ok')])
  await page.locator('#username').waitFor()
})

test('a look-up that fails is no proof that a microfinance customer has no account', async () => {
  const page = await openApp()
  await signInOnWeb(page, 'micro')
  await landed(page, 'UIUX_MFIDashboardLanding')
  // Puts the page back to the moment before the look-up, with a type other than MFI, so that the
  // MFI seen at the end can only come from a fresh answer.
  await page.evaluate(() => {
    triggeredfunction = 'dashboard'
    gCustomerContext.customer_type = 'NSA'
  })
  await sandbox('next', { interface: 'LOVQueryDetail', errors: [{ errorCode: 'BANK-BUSY' }] })
  await page.evaluate(() => morvane.app.checkMFICustomer!())
  assert.match(await told(page), /try again/)
  // After the message the type still has to become MFI: the failure must not settle the question,
  // and a later look-up has to succeed.
  await page.waitForFunction(() => gCustomerContext.customer_type === 'MFI')
})

test('on the phone the fourth digit signs in; a wrong MPIN leaves empty boxes for the next try', async () => {
  const page = await openKeypad('single')
  const boxes = (): Promise<string[]> => values(page, 'mpin1', 'mpin2', 'mpin3', 'mpin4')
  await pressBack(page)
  await page.locator('#scr_UIUX_PRELOGIN_main').getByRole('button', { name: 'Sign in' }).click()
  await press(page, '1111')
  assert.equal(await told(page), 'Incorrect MPIN')
  assert.deepEqual(await boxes(), ['', '', '', ''])
  await press(page, '258')
  await page.click('.clearpwd')
  // Clearing removes one digit, not the entry: 258 becomes 25, and the 80 that follows makes 2580.
  assert.deepEqual(await boxes(), ['2', '5', '', ''])
  await press(page, '80')
  await landed(page)
  await page.waitForFunction(() => gCustomerContextFlag)
  // The MPIN must not stay in its global variable once the customer is in.
  assert.deepEqual(await page.evaluate(() => [gmpin, gCustomerContext.name]), ['', 'Kavitha Reddy'])
  // Two full entries, 1111 and 2580, make two requests; three digits alone send nothing.
  assert.equal(await requestsOf('single', 'morvaneAuthenticationRequest'), 2)
})

test('a phone that the bank does not know is led to the sign-up, by its MPIN and by “Forgot MPIN?”', async () => {
  const page = await openKeypad('stranger')
  await press(page, '2580')
  await read(page, /not registered for the app yet/)
  await page.locator('#scr_UIUX_UsrReg_LandingPage_main').waitFor()
  // The next device check gets no answer, and “Forgot MPIN?” still has to arrive at the same
  // message.
  await sandbox('next', { interface: 'CheckDeviceReg', drop: true })
  await pressBack(page)
  await page.getByRole('button', { name: 'Forgot MPIN?' }).click()
  await page.getByText(/not registered for the app yet/).waitFor()
  // Declining leads back to a usable keypad, while the first time the message led on to the
  // sign-up.
  await page.click('#popup_cancel')
  await page.locator('.MPinRow .key1:visible').waitFor()
})

test('whoever goes on while the sign-in ends stays where they have gone', async () => {
  const page = await openKeypad('single')
  // `holdAnswer` keeps a reply back until the function it returns is called. Two replies are held
  // in turn, so the customer can leave the dashboard while the sign-in is still finishing.
  const profile = await holdAnswer('CovidGetOrvixDetails')
  await press(page, '2580')
  await page.locator('#homeMoney').waitFor()
  const customerType = await holdAnswer('LOVQueryDetail')
  // Listens before the profile is released, as the release is what lets this request go out.
  // Requests without a body count as no match.
  const asked = page.waitForRequest((request) => request.postData()?.includes('get_MFIDetails') ?? false)
  await profile()
  await asked
  await page.locator('.paymentBtn:visible').click()
  await arrived(page, 'UIUX_PaymentsRecharge')
  // The last answer arrives when the customer is already on the payments screen; opening the
  // history from there shows that it has not pulled them back.
  await customerType()
  await allAnswered(page)
  await page.getByRole('button', { name: 'Bill payment history' }).click()
  await arrived(page, 'UIUX_PaymentHistory')
})

test('without a connection the sign-in says so before it asks the bank, and goes on once there is one', async () => {
  const site = await openApp()
  await site.context().setOffline(true)
  await signInOnWeb(site, 'resident')
  assert.match(await told(site), /not connected to the internet/)
  await site.context().setOffline(false)
  // Pressing the button again is enough here, because the form still holds its entries; on the
  // phone below the MPIN has to be pressed anew.
  await site.click('#login')
  await landed(site)
  const page = await openKeypad('single')
  await page.context().setOffline(true)
  await press(page, '2580')
  assert.match(await told(page), /not connected to the internet/)
  await page.context().setOffline(false)
  await press(page, '2580')
  await landed(page)
})

test('the language chosen before login is that of the page, of its messages and of the next visit', async () => {
  const page = await openApp()
  assert.equal(await page.evaluate(() => document.documentElement.lang), 'en')
  await page.selectOption('#select_language', 'ta')
  await page.waitForFunction(() => document.documentElement.lang === 'ta')
  await solveCaptcha(page)
  await page.click('#login')
  // Submitted without user id and password, so the refusal itself shows that messages follow the
  // new language.
  await isRefused(page, /உள்ளிடவும்/)
  assert.equal(await page.evaluate(() => morvane.app.retrieveContent('termsConLang')), 'Tamil')
  await page.evaluate(() => {
    glogoutRefresh = true
  })
  await page.reload()
  await page.locator('#username').waitFor()
  assert.equal(await page.evaluate(() => document.documentElement.lang), 'ta')
})

test('on the phone the keypad comes back in the chosen language; its keys can float and still be pressed', async () => {
  // Uses a customer of its own, so the count of LanguagePref requests below belongs to this visit.
  const page = await openKeypad('saver')
  await page.selectOption('#select_language', 'hi')
  await page.waitForFunction(() => document.documentElement.lang === 'hi')
  await page.locator('.MPinRow .key1:visible').waitFor()
  await assertAccessible(page)
  await page.click('#keypad_normal_button')
  assert.deepEqual(
    await page
      .locator('.key9, .keya')
      .evaluateAll((keys) => keys.map((key) => key.checkVisibility({ visibilityProperty: true }))),
    [false, false],
  )
  await press(page, '2')
  await page.click('#keypad_normal_button')
  await press(page, '5')
  // Switching the arrangement between two digits must not lose the first: 2 and 5 give 25, and 80
  // completes the MPIN.
  assert.equal(await page.evaluate(() => gMPINNew), '25')
  await press(page, '80')
  await landed(page)
  while ((await requestsOf('saver', 'LanguagePref')) === 0) await page.waitForTimeout(20)

  // Here the language is set from the start, and a refused login checks that this message is
  // translated too.
  const site = await openApp({ language: 'hi' })
  await signInOnWeb(site, 'saver', 'Wrong@1234')
  assert.equal(await told(site), 'यूज़र आईडी या पासवर्ड सही नहीं है')
})

test('the offline demo shows a made-up customer and sends nothing; without its password there is none', async () => {
  const page = await openKeypad('single')
  const seen = async (): Promise<number> => (await sandbox<unknown[]>('requests')).length
  await press(page, '0000')
  assert.match(await told(page), /incorrect|not correct/i)

  await page.evaluate(() => morvane.plugin.store('HALVERNDEMOPASS', '0000'))
  // The refused 0000 lies before this count, so whatever it sent does not matter; the whole demo
  // has to leave the number unchanged.
  const before = await seen()
  await press(page, '0000')
  await landed(page)
  await page.getByText('48,250.00').first().waitFor()
  await page.evaluate(() => morvane.app.common_launchscreen('UIUX_AccountDashboard'))
  await page.locator('#scr_UIUX_AccountDashboard_main').waitFor()
  await open(page, 'UIUX_CreateSI')
  await pick(page, 'toaccountno_opener', 'Maya Sen')
  await open(page, 'UIUX_ViewSI')
  await page.locator('#siquery_row_main_div', { hasText: '1,500.00' }).waitFor()
  await open(page, 'UIUX_FavouriteTransaction')
  await page.getByRole('button', { name: 'Send again' }).click()
  await page.getByRole('button', { name: 'Continue' }).click()
  await page.check('#tcCheckbox')
  await page.getByRole('button', { name: 'Confirm with OTP' }).click()
  await page.locator('#successrow_main_div', { hasText: 'Kiran Joshi' }).waitFor()
  await allAnswered(page)
  // Besides the unchanged count, no message may be left open, since a failure along the way could
  // have shown one.
  assert.deepEqual([await seen(), await page.locator('#popup_container').count()], [before, 0])
})
