/*
 * Checks that a language picked before login takes hold at once, on the web and on the phone. The
 * web test follows it into an error message, the stored setting and a reloaded page; the phone
 * test follows it to the keypad and to the preference sent to the bank.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { assertAccessible } from '../accessibility'
import { openApp } from '../app'
import { isRefused } from '../fields'
import { landed, openKeypad, press, requestsOf, solveCaptcha } from './pages'

test('the language chosen before login is that of the page, of its messages and of the next visit', async () => {
  const page = await openApp()
  assert.equal(await page.evaluate(() => document.documentElement.lang), 'en')
  await page.selectOption('#select_language', 'ta')
  await page.waitForFunction(() => document.documentElement.lang === 'ta')
  await solveCaptcha(page)
  await page.click('#login')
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
  const page = await openKeypad('single')
  await page.selectOption('#select_language', 'hi')
  await page.waitForFunction(() => document.documentElement.lang === 'hi')
  await page.locator('.MPinRow .key1:visible').waitFor()
  await assertAccessible(page)
  await page.click('#keypad_normal_button')
  // `visibilityProperty` makes keys hidden through CSS `visibility` count as not visible; by
  // default `checkVisibility` would ignore that property.
  assert.deepEqual(
    await page
      .locator('.key9, .keya')
      .evaluateAll((keys) => keys.map((key) => key.checkVisibility({ visibilityProperty: true }))),
    [false, false],
  )
  await press(page, '2')
  await page.click('#keypad_normal_button')
  await press(page, '5')
  // The 2 was pressed in one key arrangement and the 5 in the other, yet both belong to one MPIN;
  // 80 then completes 2580.
  assert.equal(await page.evaluate(() => gMPINNew), '25')
  await press(page, '80')
  await landed(page)
  // The preference may be sent after the dashboard appears, so the record is polled.
  while ((await requestsOf('single', 'LanguagePref')) === 0) await page.waitForTimeout(20)
})
