/*
 * Enters 0000 on the phone keypad twice: it is refused while the phone stores no demo password,
 * and opens a made-up customer once one is stored. The test then walks through the dashboard and
 * several transfer screens as that customer and compares the sandbox's request count before and
 * after.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { allAnswered, sandbox, told } from '../app'
import { open } from '../transfers/transfers'
import { landed, openKeypad, press } from './pages'

test('the offline demo shows a made-up customer and sends nothing; without its password there is none', async () => {
  const page = await openKeypad('single')
  const seen = async (): Promise<number> => (await sandbox<unknown[]>('requests')).length
  await press(page, '0000')
  assert.match(await told(page), /incorrect|not correct/i)

  await page.evaluate(() => morvane.plugin.store('HALVERNDEMOPASS', '0000'))
  // Counted after the refused attempt, which may itself have reached the sandbox; from here on the
  // number must not grow.
  const before = await seen()
  await press(page, '0000')
  await landed(page)
  await page.getByText('48,250.00').first().waitFor()
  await page.evaluate(() => morvane.app.common_launchscreen('UIUX_AccountDashboard'))
  await page.locator('#scr_UIUX_AccountDashboard_main').waitFor()
  await open(page, 'UIUX_CreateSI')
  await page.click('#toaccountno_opener')
  await page.getByRole('option', { name: 'Maya Sen' }).click()
  await open(page, 'UIUX_ViewSI')
  await page.locator('#siquery_row_main_div', { hasText: '1,500.00' }).waitFor()
  await open(page, 'UIUX_FavouriteTransaction')
  await page.getByRole('button', { name: 'Send again' }).click()
  await page.getByRole('button', { name: 'Continue' }).click()
  await page.check('#tcCheckbox')
  await page.getByRole('button', { name: 'Confirm with OTP' }).click()
  await page.locator('#successrow_main_div', { hasText: 'Kiran Joshi' }).waitFor()
  // Comes before the last count, so that a late request cannot slip past it.
  await allAnswered(page)
  assert.deepEqual([await seen(), await page.locator('#popup_container').count()], [before, 0])
})
