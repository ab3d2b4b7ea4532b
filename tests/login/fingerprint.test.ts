/*
 * Follows fingerprint login through its whole life on one phone: unusable sensor, set-up, sign-in,
 * and switching off. The steps share a single page, so each one starts from what the one before
 * has left, and their order cannot be changed freely. Besides the messages, the test checks the
 * switch, the login requests, and finally the credential the phone itself still holds.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { assertAccessible } from '../accessibility'
import { told } from '../app'
import { landed, openKeypad, requestsOf } from './pages'
import { answer, change, finger } from './phone'

/**
 * Waits until the switch is enabled, since its position before then need not show what the phone
 * keeps.
 */
const isOn = async (page: Page): Promise<boolean> => {
  await page.locator('#fptlock:enabled').waitFor()
  return page.isChecked('#fptlock')
}
/**
 * Clicks only the first box and types the rest by keyboard, relying on the focus moving along. It
 * serves both switching on and switching off.
 */
async function confirm(page: Page, mpin: string): Promise<void> {
  await page.locator('#scr_UIUX_FingerprintMPIN_main #mpin1').click()
  await page.keyboard.type(mpin)
  await page.click('#mpinconfirm')
}

test('a finger signs in from its set-up until it is switched off; the switch tells what the phone keeps', async () => {
  const page = await openKeypad('resident')
  // `as const` keeps the sensor names as literal types, which `change` needs for its typed state.
  for (const [sensor, text] of [
    ['NOTSUPPORTED', /no fingerprint sensor/],
    ['NOTCONFIGURED', /No fingerprint is saved/],
  ] as const) {
    await change(page, { sensor })
    await page.click(finger)
    assert.match(await told(page), text)
  }
  await change(page, { sensor: 'FINGERPRINT' })

  await page.click(finger)
  assert.equal(await isOn(page), false)
  await assertAccessible(page)
  await page.click('#fptlock')
  await confirm(page, '1111')
  assert.match(await told(page), /could not confirm your MPIN/)
  // The refused 1111 and the cancelled sensor both leave this screen open, so the MPIN is simply
  // entered again.
  await confirm(page, '2580')
  await answer(page, 'Cancel')
  assert.match(await told(page), /cancelled/)
  await confirm(page, '2580')
  await answer(page, 'Touch the sensor')
  assert.match(await told(page), /Fingerprint login is on/)

  // The button loses `fptdisable` once the set-up has taken effect; the selector waits for that.
  await page.locator(`${finger}:not(.fptdisable)`).click()
  await answer(page, 'Cancel')
  assert.match(await told(page), /cancelled/)
  await page.context().setOffline(true)
  await page.click(finger)
  await answer(page, 'Touch the sensor')
  assert.match(await told(page), /not connected to the internet/)
  await page.context().setOffline(false)
  // One try was cancelled and one was offline, so no login may be on record yet.
  assert.equal(await requestsOf('resident', 'morvaneAuthenticationRequest'), 0)
  await page.click(finger)
  await answer(page, 'Touch the sensor')
  await landed(page)
  await page.waitForFunction(() => gCustomerContextFlag)

  await page.evaluate(() => morvane.util.launchScreen('UIUX_Fingerprint'))
  assert.equal(await isOn(page), true)
  const switchOff = async (): Promise<void> => {
    await page.click('#fptlock')
    await told(page)
    await confirm(page, '2580')
  }
  await page.click('#fptlock')
  await page.locator('#scr_UIUX_Fingerprint_main').waitFor()
  // The click has already moved the switch; declining the question must move it back to on.
  await page.click('#popup_cancel')
  assert.equal(await isOn(page), true)
  // With saving made to fail, the switch has to stay on, as the phone would still accept the
  // finger. The same steps then succeed once the database works.
  await change(page, { database: 'fails' })
  await switchOff()
  assert.match(await told(page), /could not save the change/)
  assert.equal(await isOn(page), true)
  await change(page, { database: 'works' })
  await switchOff()
  assert.match(await told(page), /Fingerprint login is off/)
  assert.equal(await isOn(page), false)
  // The switch could read off while a password remained, so the phone is asked directly.
  assert.equal(await keptPassword(page), '')
})

/** What the phone still holds for fingerprint login, read as the login does. */
async function keptPassword(page: Page): Promise<string> {
  // Not awaited here: the promise settles only after the sensor sheet is answered, so waiting at
  // this point would block the very answer it needs.
  const kept = page.evaluate(
    () =>
      new Promise<string>((resolve) => {
        // The plugin is given its callback as a dotted name, so the resolver has to be reachable
        // under `morvane.app`.
        Object.assign(morvane.app, { credentialInTest: ({ password }: { password: string }) => resolve(password) })
        morvane.plugin.retrieveSecurely({
          userId: morvane.plugin.deviceId(),
          promptBiometric: 'Y',
          successCallback: 'morvane.app.credentialInTest',
        })
      }),
  )
  await answer(page, 'Touch the sensor')
  return kept
}
