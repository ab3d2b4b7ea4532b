/*
 * Drives logins that the bank answers with a further OTP check, on the web and on the phone,
 * through right, wrong, expired, locked and cancelled endings. Answers of the bank are staged with
 * sandbox('next') before the step that triggers them, and the page's own clock is moved on instead
 * of waiting. '#refNum' ties the steps together: once it is filled the check stands open, and a
 * changed value shows that a new OTP was issued. A journey that succeeds ends in landed().
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { allAnswered, message, openApp, sandbox, sent, told } from '../app'
import { typeOtp } from '../steps'
import { landed, openKeypad, press, requestsOf, signInOnWeb } from './pages'
import { change } from './phone'

const confirm = (page: Page): Promise<void> => page.getByRole('button', { name: 'Confirm' }).click()
/**
 * Expects the OTP panel to be open already. It does not wait for an outcome, so the caller must
 * read the message or the landing next.
 */
async function giveOtp(page: Page, digits: string): Promise<void> {
  await typeOtp(page, digits)
  await confirm(page)
}

test('a risky web login waits until its OTP is right; a new one comes only when the first has run out', async () => {
  const page = await openApp()
  // The clock is replaced before the login, so that the timers which the login starts obey
  // fastForward. Installed later, they would run in real time and the 181 seconds would have to be
  // waited out.
  await page.clock.install()
  await signInOnWeb(page, 'stepup')
  await page.locator('#refNum:not(:empty)').waitFor()
  const first = await page.innerText('#refNum')
  await page.evaluate(() => morvane.app.reSendOtp!())
  // The count stays at 1: asking again while the first OTP still runs sends nothing to the bank.
  assert.equal(await requestsOf('stepup', 'AdaptiveOTP'), 1)
  // Typed without a click on any field, so this also needs the focus to stand in the OTP field,
  // and Enter to confirm it.
  await page.keyboard.type('999999')
  await page.keyboard.press('Enter')
  assert.match(await told(page), /^The OTP is not correct\. /)

  await page.clock.fastForward(181_000)
  await giveOtp(page, '123456')
  assert.match(await told(page), /expired/)
  await page.click('#regenerate')
  // The new OTP has the same digits as the old one, 123456, so the digits cannot show that it has
  // come. The changed reference can; without this wait the old OTP might be confirmed again.
  await page.waitForFunction((before) => document.querySelector('#refNum')?.textContent !== before, first)
  await giveOtp(page, '123456')
  await landed(page)
})

test('after the answer to a right OTP got lost, whoever asks for a new one is in', async () => {
  const page = await openApp()
  await page.clock.install()
  // What only feeds the bank's judgement keeps nobody waiting for long.
  await sandbox('next', { interface: 'LastLoginTs_Query', hold: true })
  await signInOnWeb(page, 'stepup')
  // The held query is never answered here. Five seconds on the page's clock are enough for the
  // login to go on without it.
  await page.clock.fastForward(5000)
  await page.locator('#refNum:not(:empty)').waitFor()
  // Staged only now, after the reference is shown, so that it meets the confirmation of the OTP.
  await sandbox('next', { interface: 'ConsumerValNProcess', drop: true })
  await giveOtp(page, '123456')
  await told(page)
  await page.clock.fastForward(181_000)
  // No second OTP is typed after this click: the request for a new one leads straight to the
  // landing.
  await page.click('#regenerate')
  await landed(page)
})

test('on the phone the text message fills the OTP, and the accounts are fetched behind the landing', async () => {
  const page = await openKeypad('stepup')
  await press(page, '2580')
  await page.waitForFunction(() => document.querySelector<HTMLInputElement>('#otpbox')?.value === '123456')
  assert.equal(await page.evaluate(() => regSimSubid), '89910000000000000011')
  // The field already holds 123456 from the message. Selecting it makes the typing replace that
  // value, so the check below is about the typed text: the space is dropped and the Devanagari
  // digits ४५६ become 456.
  await page.locator('#otpbox').selectText()
  await page.keyboard.type('123 ४५६')
  assert.equal(await page.inputValue('#otpbox'), '123456')
  // Beside the panel, to hide the keyboard.
  await page.mouse.click(190, 60)
  await confirm(page)
  await landed(page)
  // The landing does not wait for this flag, so it is awaited separately after landed().
  await page.waitForFunction(() => gCustomerContextFlag)
})

test('a locked or cancelled check ends the half-done login: no session is left for the next one', async () => {
  // The first round is locked by the bank and leaves through the message, the second is cancelled
  // by the customer. Both must end in the same state, so the checks after the branch are shared.
  for (const lock of [true, false]) {
    const page = await openApp()
    await signInOnWeb(page, 'stepup')
    await page.locator('#refNum:not(:empty)').waitFor()
    if (lock) {
      await sandbox('next', {
        interface: 'ConsumerValNProcess',
        errors: [{ errorCode: 'OTP-LOCKSERVICE-FAILED', errorMessage: 'Locked for 30 minutes' }],
      })
      await giveOtp(page, '123456')
      assert.equal(await message(page), 'Locked for 30 minutes')
    }
    // The wait for 'load' starts before the click. The other way round, a quick reload could be
    // over before anybody listened, and the test would hang.
    await Promise.all([
      page.waitForEvent('load'),
      lock ? page.click('#popup_ok') : page.getByRole('button', { name: 'Cancel' }).click(),
    ])
    await page.locator('#username').waitFor()
    // The login field alone would not prove it: a session could still be stored behind a fresh
    // login page.
    assert.equal(await page.evaluate(() => morvane.plugin.retrieve('SERVER.SESSIONID')), null)
  }
})

test('an OTP that the bank calls invalid can be asked for anew at once', async () => {
  const page = await openApp()
  await signInOnWeb(page, 'stepup')
  const first = await page.innerText('#refNum:not(:empty)')
  await sandbox('next', {
    interface: 'ConsumerValNProcess',
    errors: [{ errorCode: 'MRV-DM-047', errorMessage: 'No longer valid' }],
  })
  await giveOtp(page, '123456')
  assert.match(await told(page), /No longer valid/)
  // No clock is moved here, unlike after an expiry: the bank's refusal itself opens the way to a
  // new OTP.
  await page.click('#regenerate')
  await page.waitForFunction((before) => document.querySelector('#refNum')?.textContent !== before, first)
  await giveOtp(page, '123456')
  await landed(page)
})

test('the web asks for nothing of the customer before the check has passed', async () => {
  // The counts below run over the requests that the sandbox has recorded, so those of earlier
  // tests must go first.
  await sandbox('reset')
  const page = await openApp()
  await sandbox('next', { interface: 'AdaptiveOTP', errors: [{ errorCode: 'BANK-BUSY', errorMessage: 'Try later' }] })
  await signInOnWeb(page, 'resident')
  assert.equal(await told(page), 'Try later')
  // A count of zero means something only when nothing is under way any more; a request still
  // running could be missed.
  await allAnswered(page)
  assert.equal(await requestsOf('resident', 'CustViewDashboard'), 0)

  await signInOnWeb(page, 'stepup')
  await page.locator('#refNum:not(:empty)').waitFor()
  await allAnswered(page)
  assert.equal(await requestsOf('stepup', 'CustViewDashboard'), 0)
  await giveOtp(page, '123456')
  await landed(page)
  assert.equal(await requestsOf('stepup', 'CustViewDashboard'), 1)
  // Two customers have tried to sign in by now, but the look-up may appear once and for 'stepup'
  // alone. An entry for 'resident' would mean that it went out before the check had passed.
  const typeLookUps = (await sent('LOVQueryDetail')).filter(({ body }) =>
    JSON.stringify(body).includes('get_MFIDetails'),
  )
  assert.deepEqual(
    typeLookUps.map(({ user }) => user),
    ['stepup'],
  )
})

test('a new SIM card is bound by a code that came to this very phone; then the MPIN signs in', async () => {
  const page = await openKeypad('single')
  // Takes the place of the file's own confirm within this test. With exact, a button whose name
  // merely contains "Confirm" does not match.
  const confirm = (): Promise<void> => page.getByRole('button', { name: 'Confirm', exact: true }).click()
  await change(page, { sim1: '89910000000000000029' })
  await press(page, '2580')
  await page.locator('.code-sent', { hasText: 'sent an OTP' }).waitFor()
  await page.waitForFunction(() => document.querySelector<HTMLInputElement>('#otpbox')!.value === '123456')

  // The same code, as if it had come to another phone and were typed here.
  await page.evaluate(() => morvane.app.ReReg!())
  await page.waitForFunction(() => regSimSubid !== undefined)
  await page.evaluate(() => morvane.app.smsReceive('<#> 123456 is your code', '7'))
  assert.match(await told(page), /SIM card of this phone/)
  await page.fill('#otpbox', '123456')
  await confirm()
  assert.match(await told(page), /SIM card of this phone/)

  await page.evaluate(() => morvane.app.smsReceive('<#> 123456 is your code', '1'))
  await sandbox('next', { interface: 'SimInfoInsertion', drop: true })
  // The same digits are confirmed twice and get two answers. The first press loses its answer and
  // is told to try again; the second hears that an OTP must confirm the card first. That is why
  // the next step asks for a new code instead of pressing a third time.
  for (const answer of [/try again/, /confirmed by an OTP first/]) {
    await confirm()
    assert.match(await told(page), answer)
  }
  await page.click('#regenerate')
  await page.waitForFunction(() => regSimSubid !== undefined)
  await confirm()
  assert.match(await told(page), /new SIM card is registered/)
  // Requests are kept in a list and find takes the first of this kind, which here is the one whose
  // answer was dropped. It must already carry the number of the new card.
  const bound = (await sandbox<{ interface: string; body: { SimId: string } }[]>('requests')).find(
    (request) => request.interface === 'SimInfoInsertion',
  )
  assert.equal(bound?.body.SimId, '89910000000000000029')
  await press(page, '2580')
  await landed(page)
})
