/*
 * Takes a phone with a changed SIM card from the keypad through registration to a finished
 * sign-in. The same digits are handed in twice, first with '7' and then with '1' as second
 * argument; the first is refused and the second accepted, so the outcome hangs on that argument
 * and not on the code.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { sandbox, told } from '../app'
import { landed, openKeypad, press } from './pages'
import { change } from './phone'

test('a new SIM card is bound by a code that came to this very phone; then the MPIN signs in', async () => {
  const page = await openKeypad('single')
  const confirm = (): Promise<void> => page.getByRole('button', { name: 'Confirm', exact: true }).click()
  await change(page, { sim1: '89910000000000000029' })
  await press(page, '2580')
  await page.locator('.code-sent', { hasText: 'sent an OTP' }).waitFor()
  await page.waitForFunction(() => document.querySelector<HTMLInputElement>('#otpbox')!.value === '123456')

  // The same code, as if it had come to another phone and were typed here.
  await page.evaluate(() => morvane.app.ReReg!())
  // The message below is handed in by the test itself, so it has to wait until the restarted
  // registration has set its SIM.
  await page.waitForFunction(() => regSimSubid !== undefined)
  await page.evaluate(() => morvane.app.smsReceive('<#> 123456 is your code', '7'))
  assert.match(await told(page), /SIM card of this phone/)
  // Typing the right digits by hand does not help either: the refusal stays the same.
  await page.fill('#otpbox', '123456')
  await confirm()
  assert.match(await told(page), /SIM card of this phone/)

  await page.evaluate(() => morvane.app.smsReceive('<#> 123456 is your code', '1'))
  await confirm()
  assert.match(await told(page), /new SIM card is registered/)
  const bound = (await sandbox<{ interface: string; body: { SimId: string } }[]>('requests')).find(
    (request) => request.interface === 'SimInfoInsertion',
  )
  assert.equal(bound?.body.SimId, '89910000000000000029')
  await press(page, '2580')
  await landed(page)
})
