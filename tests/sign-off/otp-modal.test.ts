/*
 * Checks the page on which a card operation is confirmed by OTP, from the reference number to the
 * message for each kind of answer. A round asks for an OTP, which fills the reference, queues the
 * bank's next answer in the sandbox and confirms. A plain refusal leaves the reference usable, an
 * unknown outcome clears it so that a new OTP must be asked for, and a success marks the
 * transaction complete and leads to another screen.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { openApp, sandbox, signIn, told } from '../app'
import { typeOtp } from '../steps'

test('a card operation is confirmed on its own page, which tells every outcome and leads back', async () => {
  const page = await openApp()
  await signIn(page)
  await page.evaluate(() => morvane.util.launchScreen('UIUX_OtpModalCommon'))
  await page.locator('#otp1').waitFor()
  const ask = async (): Promise<void> => {
    await page.evaluate(() => {
      // OTPCB is passed as the eighth argument below, so index 7 of the parameters gives it the
      // type that callServer expects there.
      const { OTPCB } = morvane.app as unknown as { OTPCB: Parameters<MorvaneServer['callServer']>[7] }
      morvane.server.callServer('GenOTP', 'GenOTP', 'N', '{"GenOTP":{}}', 'N', 'server', true, OTPCB)
    })
    await page.locator('#refNum:not(:empty)').waitFor()
  }
  const confirm = async (digits: string): Promise<string> => {
    await typeOtp(page, digits)
    await page.getByRole('button', { name: 'Confirm' }).click()
    return told(page)
  }
  // The OTP itself is accepted in this answer; the outcome of the card operation lies in msgHdr
  // alone.
  const card = (msgHdr: object): object => ({
    body: { OTPValServiceResponse: { status: 'True' }, updateCMSCardStatusResponse: { msgHdr } },
  })
  const completed = (): Promise<unknown> => page.evaluate(() => morvane.app.retrieveContent('isTransactionCompleted'))

  await ask()
  assert.match(await confirm('12345'), /six digits/)
  assert.match(await confirm('999999'), /not correct/)
  // The order counts: the first two refusals leave the reference in place for the next
  // confirmation, while the third is an unknown outcome that empties it, so it has to come last.
  const refusals: [answer: object, text: RegExp][] = [
    [{ errors: [{ errorCode: 'MRV-OTP-EXP', errorMessage: 'This code has run out' }] }, /^This code has run out$/],
    [card({ rslt: 'NOK', error: [{ rsn: 'This card is hotlisted' }] }), /hotlisted/],
    [{ errors: [{ errorCode: 'CMS-77', errorMessage: 'The card system is closed' }] }, /is closed.*may have gone/],
  ]
  for (const [answer, text] of refusals) {
    await sandbox('next', { interface: 'ConsumerValNProcess', ...answer })
    assert.match(await confirm('123456'), text)
    assert.equal(await completed(), undefined)
  }
  // After an unknown outcome the old reference is gone.
  await page.locator('#refNum:empty').waitFor({ state: 'attached' })
  await ask()
  await sandbox('next', { interface: 'ConsumerValNProcess', ...card({ rslt: 'ERROR', error: null }) })
  assert.match(await confirm('123456'), /may have gone through/)
  await page.locator('#refNum:empty').waitFor({ state: 'attached' })
  await ask()
  // With these two entries stored, the OK below is told as an unlocking and the page leads on to
  // the sign-in screen.
  await page.evaluate(() => {
    morvane.app.storeContent('SUBMITTYPE', 'U')
    morvane.app.storeContent('OTPLREQ', '{"launchScreenName":"UIUX_LOGIN"}')
  })
  await sandbox('next', { interface: 'ConsumerValNProcess', ...card({ rslt: 'OK' }) })
  assert.match(await confirm('123456'), /unlocked/)
  assert.equal(await completed(), true)
  await page.locator('#username').waitFor()
  assert.equal(await page.evaluate(() => storeData.referenceno), '')
})
