/*
 * Changes a phone customer's MPIN through its form and checks the messages, the requests and the
 * sign-out that follows. open signs in and launches the screen, and change fills the three fields
 * and presses the button. A refusal by the bank is queued in the sandbox before the press it is
 * meant for.
 */
import assert from 'node:assert/strict'
import { beforeEach, test } from 'node:test'
import type { Page } from 'playwright-core'
import { atBank, changeAtBank, openApp, read, sandbox, sent, signIn } from '../app'
import { faultOf } from '../fields'
import { landed, press } from '../login/pages'
import { answerLost } from '../orders'

beforeEach(() => sandbox('reset'))

/**
 * The mobile number is set before the screen is launched, and the fraud requests are later
 * expected to carry it.
 */
async function open(): Promise<Page> {
  const page = await openApp({ layout: 'phone' })
  await signIn(page)
  await page.evaluate(() => {
    gCustomerContext.mobile = '919800000001'
    morvane.util.launchScreen('UIUX_ChangePassword')
  })
  return page
}
/**
 * The pins come in the order old, new and new again.
 */
async function change(page: Page, ...pins: readonly [string, string, string]): Promise<void> {
  for (const [at, id] of ['oldpin', 'newpin', 'confpin'].entries()) await page.fill(`#${id}`, pins[at]!)
  await page.getByRole('button', { name: 'Change' }).click()
}
const signedOut = (page: Page): Promise<unknown> =>
  page.waitForSelector('#scr_UIUX_PRELOGIN_main, #scr_UIUX_LOGIN_main')

test('an MPIN is changed past the fraud check, and the customer is signed out', async () => {
  const page = await open()
  await change(page, '2580', '4321', '4321')
  assert.match(await faultOf(page, 'newpin'), /too easy/)
  // 2581 is the wrong old MPIN, while 1357 passes the form's own rule, so the refusal must mark
  // oldpin.
  await change(page, '2581', '1357', '1357')
  await read(page, /not correct/)
  await page.waitForSelector('#oldpin.input-error')
  const [errorCode, errorMessage] = ['MRV-DM-033', 'Your new password should contain other digits']
  await sandbox('next', { interface: 'morvaneChangePassword', errors: [{ errorCode, errorMessage }] })
  await change(page, '2580', '1357', '1357')
  await read(page, /does not accept this MPIN/)
  await change(page, '2580', '1357', '1357')
  await read(page, /is changed/)
  await signedOut(page)
  await page.evaluate(() => morvane.util.launchScreen('UIUX_LOGIN'))
  await press(page, '1357')
  await landed(page)

  // Earlier attempts sent requests too. The last three belong to the change that succeeded, in the
  // order check, change, report.
  const requests = (await sent('customPreventiveFRM', 'morvaneChangePassword', 'customMonitoringFRM')).slice(-3)
  const [check, changed, report] = requests.map(({ body }) => Object.values(body)[0] as Record<string, unknown>)
  // The header is compared with itself, so its content is left open while the names and their
  // order are fixed.
  for (const request of [check!, report!])
    assert.deepEqual(Object.entries(request), [
      ['msgBdy', { mobileNo: '919800000001' }],
      ['msgHdr', request.msgHdr],
    ])
  assert.ok(!('userId' in changed!))
})

test('the fraud check stops a change', async () => {
  const page = await open()
  await sandbox('next', { interface: 'customPreventiveFRM', errors: [{ errorCode: 'ESB-FRM-001' }] })
  await change(page, '2580', '1357', '1357')
  await read(page, /does not allow/)
  await page.waitForSelector('#scr_UIUX_ProfileSettingsMain_main')
  // A stopped check must leave the change itself unsent.
  assert.deepEqual(await sent('morvaneChangePassword'), [])
})

answerLost({
  order: 'a change of the MPIN',
  reach: async () => {
    const page = await open()
    await changeAtBank({ user: 'resident', traits: { expired: true } })
    for (const [id, pin] of Object.entries({ oldpin: '2580', newpin: '1357', confpin: '1357' }))
      await page.fill(`#${id}`, pin)
    return page.getByRole('button', { name: 'Change' })
  },
  carriedBy: 'morvaneChangePassword',
  // Gives 0 while the expired trait set in reach still stands, and 1 once the change has cleared
  // it.
  timesDone: async () => Number(!(await atBank()).traits.expired),
  says: /whether your MPIN has changed/,
  shows: signedOut,
  leaves: 'app',
})
