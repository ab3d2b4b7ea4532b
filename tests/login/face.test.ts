/*
 * Exercises login by face in two forms: a picture that is registered with the bank, and Face ID on
 * an iPhone. The tests set the phone's state with `change`, press the buttons of its own sheets
 * with `answer`, and compare what the app says with the requests the sandbox has recorded. The
 * closing `answerLost` call supplies the steps up to the confirming button and a way to read from
 * the bank whether the face is gone.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { atBank, expectError, pressBack, sandbox, told } from '../app'
import { assertAccessible } from '../accessibility'
import { answerLost } from '../orders'
import { landed, openKeypad, press, requestsOf } from './pages'
import { answer, change } from './phone'

const face = '#login_Facial_sec_col_div'

test('a face is registered with terms, picture and OTP, signs in, and is removed again', async () => {
  const page = await openKeypad('single')
  await page.click(face)
  assert.match(await told(page), /not registered on this phone/)
  await press(page, '2580')
  await landed(page)
  // The dashboard can be visible before the customer's data is complete; the registration screen
  // is opened only after this flag is set.
  await page.waitForFunction(() => gCustomerContextFlag)

  // Stops after the consent, because what follows depends on the camera: a message when it is
  // missing, the picture sheet when it works.
  const register = async (): Promise<void> => {
    await page.evaluate(() => morvane.util.launchScreen('UIUX_FRSregistration'))
    const turnOn = page.getByRole('button', { name: 'Turn on face login' })
    await turnOn.click()
    // The back key closes the terms, not the page below them.
    await pressBack(page)
    await turnOn.click()
    await page.getByRole('button', { name: 'Agree and take the picture' }).click()
  }
  const confirm = async (otp: string): Promise<void> => {
    await page.locator('#otpbox:visible').fill(otp)
    await page.getByRole('button', { name: 'Confirm', exact: true }).click()
  }
  await change(page, { camera: 'missing' })
  await register()
  assert.match(await told(page), /camera is not available/)
  await change(page, { camera: 'drawing' })
  // The failed attempt ends on the profile settings; waiting for them keeps the second `register`
  // from racing with that change of screen.
  await page.locator('#scr_UIUX_ProfileSettingsMain_main').waitFor()
  await register()
  await answer(page, 'Take the picture')
  await page.locator('.code-sent', { hasText: 'sent an OTP' }).waitFor()
  await assertAccessible(page)
  // A wrong OTP leaves the step open, so the right one goes into the same box without another
  // picture.
  await confirm('999999')
  assert.match(await told(page), /not correct/)
  await confirm('123456')
  assert.match(await told(page), /Face login is on/)
  await landed(page)

  await page.evaluate(() => morvane.util.launchScreen('UIUX_FRSregistration'))
  await page.getByRole('button', { name: 'Turn off face login' }).click()
  await confirm('123456')
  assert.match(await told(page), /Face login is off/)
  // Switching on ends at the dashboard, but switching off ends at the screen before login.
  await page.locator('#scr_UIUX_PRELOGIN_main').waitFor()
})

test('a registered face signs in; without a picture nobody does', async () => {
  const page = await openKeypad('face')
  await page.click(face)
  await answer(page, 'Close')
  assert.equal(await told(page), 'User Cancelled')
  // Closing the camera sheet must not cost a login request; the count is taken before the
  // successful try adds one.
  assert.equal(await requestsOf('face', 'morvaneAuthenticationRequest'), 0)
  await page.click(face)
  await answer(page, 'Take the picture')
  await landed(page)
  assert.equal(await page.evaluate(() => loginMode), 'FRS')
})

test('an iPhone signs its owner in by Face ID only after it has known the face', async () => {
  // The zero count and the first login read below need a record without earlier sign-ins of
  // `face`, and the previous test made one.
  await sandbox('reset', {})
  const page = await openKeypad('face', '&os=ios')
  await page.click(face)
  await answer(page, 'Cancel')
  assert.match(await told(page), /did not recognise/)
  expectError(page, /The sensor is broken/)
  await page.evaluate(() => {
    const { biometricAuth } = morvane.plugin
    // Puts the real function back before throwing, so exactly one tap fails and the next one
    // reaches the sensor again.
    morvane.plugin.biometricAuth = () => {
      morvane.plugin.biometricAuth = biometricAuth
      throw new Error('The sensor is broken')
    }
  })
  await page.click(face)
  assert.match(await told(page), /sign in with your MPIN/)
  // Neither the cancelled nor the broken attempt may have sent a login.
  assert.equal(await requestsOf('face', 'morvaneAuthenticationRequest'), 0)
  await page.click(face)
  await answer(page, 'Show your face')
  await landed(page)
  const [login] = (await sandbox<{ interface: string; body: { loginRequest: object } }[]>('requests')).filter(
    (request) => request.interface === 'morvaneAuthenticationRequest',
  )
  // The login carries `device-face` as its user id, not the plain `face` that opened the phone.
  const { userId, loginMode, faceLoginMode, isBiometric } = login!.body.loginRequest as Record<string, string>
  assert.deepEqual([userId, loginMode, faceLoginMode, isBiometric], ['device-face', 'FACEID', 'FACEID', 'Y'])
})

answerLost({
  order: 'turning face login off',
  // Fills in the OTP but returns the button unpressed, so the caller decides when the order goes
  // out.
  reach: async () => {
    const page = await openKeypad('face')
    await press(page, '2580')
    await landed(page)
    await page.waitForFunction(() => gCustomerContextFlag)
    await page.evaluate(() => morvane.util.launchScreen('UIUX_FRSregistration'))
    await page.getByRole('button', { name: 'Turn off face login' }).click()
    await page.locator('#otpbox:visible').fill('123456')
    return page.getByRole('button', { name: 'Confirm', exact: true })
  },
  carriedBy: 'ConsumerValNProcess',
  // Turns the bank's state into a count: a face still registered gives 0, a removed one gives 1.
  timesDone: async () => Number(!(await atBank('face')).traits.face),
})
