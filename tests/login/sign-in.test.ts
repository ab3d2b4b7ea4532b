import assert from 'node:assert/strict'
import { test } from 'node:test'
import { openApp } from '../app'
import { landed, openKeypad, press, requestsOf, signInOnWeb, told } from './pages'

test('on the web a refused password says so, keeps the user id and takes another picture; the next try stands in the landing', async () => {
  const page = await openApp()
  await signInOnWeb(page, 'resident', 'Wrong@1234')
  assert.equal(await told(page), 'User ID or password is incorrect')
  assert.equal(await page.inputValue('#username'), 'resident')
  await signInOnWeb(page, 'resident')
  await landed(page)
  assert.deepEqual(await page.evaluate(() => [gCustomerContext.name, gCustomerContext.customer_type, triggeredfunction]), ['Meera Krishnan', 'SA', 'dashboard'])
})

test('on the phone the fourth digit signs in; a wrong MPIN leaves empty boxes for the next try', async () => {
  const page = await openKeypad('resident')
  await press(page, '1111')
  assert.equal(await told(page), 'Incorrect MPIN')
  await press(page, '258')
  await page.click('.clearpwd')
  const boxes = (): Promise<string[]> => page.locator('.mpin-boxes input').evaluateAll((inputs) => inputs.map((input) => (input as HTMLInputElement).value))
  assert.deepEqual(await boxes(), ['2', '5', '', ''])
  await press(page, '80')
  await landed(page)
  await page.waitForFunction(() => gCustomerContextFlag)
  assert.equal(await requestsOf('resident', 'CustViewDashboard'), 2)
})
