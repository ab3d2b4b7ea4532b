/*
 * Leads a customer with an expired password, on the web, and one with an expired MPIN, on the
 * phone, through the forced change. Both tests submit refused entries first, then a valid one, and
 * finish by signing in again. They share the customer `expired`, so the second resets the sandbox
 * before it starts.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { openApp, read, sandbox } from '../app'
import { faultOf } from '../fields'
import { landed, openKeypad, press, requestsOf, signInOnWeb } from './pages'
import { answer, finger, switchFingerprintOn } from './phone'

const change = (page: Page): Promise<void> => page.getByRole('button', { name: 'Change' }).click()

test('an expired password is changed by the bank’s rules on the way to the login with the new one', async () => {
  const page = await openApp()
  await signInOnWeb(page, 'expired')
  // Takes the current, the new and the repeated password in that order; the index from `entries()`
  // matches each to its field, and the form is submitted at once.
  const fill = async (...passwords: readonly [string, string, string]): Promise<void> => {
    for (const [at, id] of ['currpass', 'newpass', 'confpass'].entries()) await page.fill(`#${id}`, passwords[at]!)
    await change(page)
  }
  await fill('Sandbox@123', 'Fresh@456', 'Fresh@465')
  assert.match(await faultOf(page, 'newpass'), /differ/)
  // A mismatch empties the new password but keeps the current one.
  assert.deepEqual([await page.inputValue('#currpass'), await page.inputValue('#newpass')], ['Sandbox@123', ''])
  await fill('Sandbox@123', 'Sandbox@123', 'Sandbox@123')
  assert.match(await faultOf(page, 'newpass'), /same as the current one/)
  await fill('Sandbox@123', 'simple', 'simple')
  assert.match(await faultOf(page, 'newpass'), /8 to 32 characters/)
  await fill('Sandbox@124', 'Fresh@456', 'Fresh@456')
  await read(page, /not correct/)
  await fill('Sandbox@123', 'Fresh@456', 'Fresh@456')
  await read(page, /is changed/)
  // The emptied user id shows that the app has let go of the old login; only then is the next one
  // typed.
  await page.waitForFunction(() => morvane.app.retrieveContent('CP_USERID') === '')
  await signInOnWeb(page, 'expired', 'Fresh@456')
  await landed(page)
  // Five submissions leave a single ChangePasswordMessage on record for this customer.
  assert.equal(await requestsOf('expired', 'ChangePasswordMessage'), 1)
})

test('an expired MPIN is changed on the phone, easy ones are refused, and a finger signs in with the new one', async () => {
  await sandbox('reset')
  const page = await openKeypad('expired')
  await switchFingerprintOn(page)
  await press(page, '2580')
  const fill = async (...pins: readonly [string, string, string]): Promise<void> => {
    for (const [at, stem] of ['oldmpin', 'newmpin', 'confmpin'].entries()) {
      await page.click(`#${stem}1`)
      await page.keyboard.type(pins[at]!)
    }
    await change(page)
  }
  await fill('2580', '1234', '1234')
  assert.match(await faultOf(page, 'newmpin1'), /too easy/)
  await fill('2580', '258', '258')
  assert.match(await faultOf(page, 'newmpin1'), /four digits/)
  await page.click('#oldmpin1')
  // Typed in one go after a single click: 2580 is the old MPIN, 0457 the new one and 0457 its
  // repetition. This works only if the focus moves on from box to box and from row to row.
  await page.keyboard.type('258004570457')
  await change(page)
  await read(page, /is changed/)
  await page.locator('.MPinRow .key1:visible').waitFor()
  await page.click(`${finger}:not(.fptdisable)`)
  await answer(page, 'Touch the sensor')
  await landed(page)
})
