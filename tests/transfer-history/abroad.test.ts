import assert from 'node:assert/strict'
import { beforeEach, test } from 'node:test'
import { type AppOptions, sandbox } from '../app'
import { ask, current, open, openLanding, openOwnTransfer, press, savings, send } from '../transfers/transfers'

/** In Honolulu it is yesterday for most of the bank's day. */
const abroad: AppOptions = { timeZone: 'Pacific/Honolulu' }

beforeEach(() => sandbox('reset'))

test('a customer west of India finds the transfer of a moment ago in the history and on the statement', async () => {
  const page = await openLanding(abroad)
  // The first minute of the day in India, whatever the hour at which this runs: a leap ahead would end the session.
  const today = new Date().toLocaleDateString('en-CA', { timeZone: 'Asia/Kolkata' })
  await page.clock.setFixedTime(new Date(`${today}T00:01:00+05:30`))
  await openOwnTransfer(page)
  await ask(page, { from: savings, to: current, amount: '2500' })
  await send(page)
  await open(page, 'UIUX_TransferHistory')
  await press(page, 'Last 7 days')
  await press(page, 'Show transfers')
  const transfer = page.locator('[rowno]:visible', { hasText: '2,500.00' })
  await transfer.first().waitFor()

  await page.evaluate(() => morvane.app.customScreenLaunch('', 'Front', 'UIUX_BankStatement'))
  await page.locator('#scr_UIUX_BankStatement_main').waitFor()
  await press(page, 'Last 1 month')
  await press(page, 'View statement')
  await transfer.first().waitFor()
  assert.equal(await page.locator('#popup_message').count(), 0)
})
