/*
 * Covers two gates, getOrvixFpAsync and mopvalidationAsync, that take the name of a screen, fetch
 * what it needs and then open it. The tests run them with answers that come, are refused or come
 * late, and judge by the visible screen, the message and the busy overlay. A refusal or a hold has
 * to be set in the sandbox before the gate is called.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { holdAnswer, message, openApp, sandbox, signIn } from '../../app'

const refused = { errors: [{ errorCode: 'BANK-BUSY', errorMessage: 'The bank is busy' }] }

test('a screen that needs the profile and the modes of operation opens by itself once they are in', async () => {
  const page = await openApp({ layout: 'phone', device: 'user=resident' })
  await signIn(page, 'resident')
  await page.evaluate(() => morvane.app.getOrvixFpAsync('UIUX_LOGIN'))
  await page.locator('#scr_UIUX_LOGIN_main').waitFor()
  await page.evaluate(() => morvane.app.mopvalidationAsync('UIUX_PRELOGIN'))
  await page.locator('#scr_UIUX_PRELOGIN_main').waitFor()
  // These globals have to be filled by the time the second screen is visible; the modes are looked
  // up by account number.
  assert.deepEqual(await page.evaluate(() => [custType, Mop_AccountList?.['1020010000111'], mopCheckComplete]), [
    'I',
    'Single',
    true,
  ])
})

test('when the bank refuses, one message ends the wait and nothing opens later', async () => {
  const page = await openApp({ layout: 'phone', device: 'user=resident' })
  await signIn(page, 'resident')
  for (const [name, gate, words] of [
    ['CovidGetOrvixDetails', 'getOrvixFpAsync', /bank is busy/],
    ['fetchNetBalance', 'mopvalidationAsync', /details could not be loaded/],
  ] as const) {
    await sandbox('next', { interface: name, ...refused })
    await page.evaluate((operation) => morvane.app[operation]('UIUX_LOGIN'), gate)
    assert.match(await message(page), words)
    await page.click('#popup_ok')
    // With the message closed, neither a second message nor the overlay may remain when the next
    // round starts.
    assert.equal(await page.locator('#popup_message').count(), 0)
    assert.equal(await page.locator('#mrvloader').isVisible(), false)
  }
  assert.equal(await page.locator('#scr_UIUX_PRELOGIN_main').isVisible(), true)
})

test('whoever went elsewhere while the profile was on its way stays there', async () => {
  const page = await openApp({ layout: 'phone', device: 'user=resident' })
  await signIn(page, 'resident')
  const release = await holdAnswer('CovidGetOrvixDetails')
  await page.evaluate(() => {
    morvane.app.getOrvixFpAsync('UIUX_PRELOGIN')
    morvane.util.launchScreen('UIUX_LOGIN')
  })
  await page.locator('#scr_UIUX_LOGIN_main').waitFor()
  await release()
  // Only once the answer is in can the last check show that UIUX_PRELOGIN did not open over the
  // customer's own choice.
  await page.waitForFunction(() => gInterfaceCovidGetOrvixDetails)
  await page.locator('#mrvloader').waitFor({ state: 'hidden' })
  assert.equal(await page.locator('#scr_UIUX_LOGIN_main').isVisible(), true)
})
