import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { openApp, sandbox, told } from '../app'
import { landed, openKeypad, press, requestsOf, signInOnWeb } from './pages'
import { answer, finger, switchFingerprintOn } from './phone'

const change = (page: Page): Promise<void> => page.getByRole('button', { name: 'Change' }).click()

test('an expired password is changed by the bank’s rules on the way to the login with the new one', async () => {
  const page = await openApp()
  await signInOnWeb(page, 'expired')
  const fill = async (...passwords: readonly [string, string, string]): Promise<string> => {
    for (const [at, id] of ['currpass', 'newpass', 'confpass'].entries()) await page.fill(`#${id}`, passwords[at]!)
    await change(page)
    return told(page)
  }
  assert.match(await fill('Sandbox@123', 'Fresh@456', 'Fresh@465'), /differ/)
  assert.deepEqual([await page.inputValue('#currpass'), await page.inputValue('#newpass')], ['Sandbox@123', ''])
  assert.match(await fill('Sandbox@123', 'Sandbox@123', 'Sandbox@123'), /same as the current one/)
  assert.match(await fill('Sandbox@123', 'simple', 'simple'), /8 to 32 characters/)
  assert.match(await fill('Sandbox@124', 'Fresh@456', 'Fresh@456'), /not correct/)
  assert.match(await fill('Sandbox@123', 'Fresh@456', 'Fresh@456'), /is changed/)
  await page.waitForFunction(() => morvane.app.retrieveContent('CP_USERID') === '')
  await signInOnWeb(page, 'expired', 'Fresh@456')
  await landed(page)
  assert.equal(await requestsOf('expired', 'ChangePasswordMessage'), 1)
})

test('an expired MPIN is changed on the phone, easy ones are refused, and a finger signs in with the new one', async () => {
  await sandbox('reset')
  const page = await openKeypad('expired')
  await switchFingerprintOn(page)
  await press(page, '2580')
  const fill = async (...pins: readonly [string, string, string]): Promise<string> => {
    for (const [at, stem] of ['oldmpin', 'newmpin', 'confmpin'].entries()) {
      await page.click(`#${stem}1`)
      await page.keyboard.type(pins[at]!)
    }
    await change(page)
    return told(page)
  }
  assert.match(await fill('2580', '1234', '1234'), /too easy/)
  assert.match(await fill('2580', '258', '258'), /four digits/)
  assert.match(await fill('2580', '0457', '0457'), /is changed/)
  await page.locator('.MPinRow .key1:visible').waitFor()
  await page.click(`${finger}:not(.fptdisable)`)
  await answer(page, 'Touch the sensor')
  await landed(page)
})
