/*
 * Checks two things at the payments hub: that the list of billers is fetched once and then kept,
 * and that a token opens another site only under strict conditions. Both prepare one answer in the
 * sandbox, act, and let the following call get the sandbox's own answer.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { PaymentsHubOps } from '../../scripts/app/bills/UIUX_PaymentsRecharge'
import { read, sandbox, sent } from '../app'
import { way } from '../cards/cards'
import { press } from '../transfers/transfers'
import { openHub } from './bills'

test('the list of billers is asked for again after a failure, and never after a success', async () => {
  const page = await openHub()
  await sandbox('next', {
    interface: 'UbpBillPay',
    errors: [{ errorCode: 'X', errorMessage: 'Closed for the night.' }],
  })
  await way(page, 'Pay a bill once')
  await read(page, /Closed for the night/)
  await way(page, 'Pay a bill once')
  // A service request has counted those that are open.
  await page.evaluate(() => morvane.app.storeContent('COUNT', 1))
  await press(page, 'Cancel')
  await way(page, 'Register a biller')
  await press(page, 'Electricity')
  await page.locator('.tile.active').waitFor()
  // The two requests are the one that failed and the one that succeeded. Opening the registration
  // must add no third.
  assert.equal((await sent('UbpBillPay')).length, 2)
})

test("a token opens the network's site in a window that cannot reach ours, and only by a secure address", async () => {
  const page = await openHub()
  const enter = (): Promise<void> => page.evaluate(() => (morvane.app as unknown as PaymentsHubOps).getToken())
  // The code reports success, but the address is plain http, so no window may open.
  const TokenResponse = { Code: '100', RedirectUrl: 'http://network.example/', Token: 'T' }
  await sandbox('next', { interface: 'getBBPSToken', body: { TokenResponse } })
  await enter()
  await read(page, /did not answer/)
  // The wait starts before the call, otherwise the new page could open unnoticed.
  const [site] = await Promise.all([page.context().waitForEvent('page'), enter()])
  await site.getByText('You have left the bank').waitFor()
  assert.equal(await site.evaluate(() => window.opener as unknown), null)
})
