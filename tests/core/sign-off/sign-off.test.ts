/*
 * Drives the sign-off of an order in a browser page against a bank sandbox, by OTP, MPIN, keypad
 * and face, and compares what the page shows with the requests that reached the bank. Each test
 * opens the bench screen through `bench`, starts a sign-off there and reads the result through
 * `answer`, which parses the JSON found in #signOffAnswer. Replies that the bank would not
 * normally give are planted with `sandbox('next')` before the step that asks for them. The counts
 * taken from `sent` show whether an order went out once, again or not at all.
 */
import assert from 'node:assert/strict'
import { beforeEach, test } from 'node:test'
import type { Page } from 'playwright-core'
import { type AppOptions, expectError, openApp, read, sandbox, sent, signIn } from '../../app'
import { typeMpin, typeOtp } from '../../steps'

beforeEach(() => sandbox('reset', {}))

/**
 * Signing in comes before the launch, and the wait for #byOtp lets a test click a sign-off button
 * straight away.
 */
async function bench(options: AppOptions = {}, user?: string): Promise<Page> {
  const page = await openApp(options)
  await signIn(page, user)
  await page.evaluate(() => morvane.util.launchScreen('UIUX_SignOffBench'))
  await page.locator('#byOtp').waitFor()
  return page
}
/**
 * Waits for text in #signOffAnswer, so an answer left from an earlier sign-off would be returned
 * at once. A test that signs repeatedly and reads each answer has to empty the element in between,
 * as the face test does. The cast to `never` means that the declared shape is not checked at run
 * time.
 */
const answer = async (
  page: Page,
): Promise<{
  outcome: string
  body?: { trialOrderResponse?: { carriedOut: string } }
  code?: string
  leave?: boolean
}> => {
  await page.locator('#signOffAnswer:not(:empty)').waitFor()
  return JSON.parse(await page.innerText('#signOffAnswer')) as never
}
const confirm = (page: Page): Promise<void> => page.getByRole('button', { name: 'Confirm', exact: true }).click()

test('an order is carried out once, with the right six digits and not before', async () => {
  const page = await bench()
  await page.click('#byOtp')
  await page.locator('#otp1').waitFor()
  // The clock may tick once between its first display and this read, so 180 and 179 both pass.
  assert.match(await page.innerText('#otp_timeout'), /^1(80|79)$/)
  assert.equal(await page.locator('#regenerate').isDisabled(), true)

  // The letter leaves five digits of the six, so the page itself has to refuse and the bank must
  // see no request.
  await typeOtp(page, '12x345')
  await confirm(page)
  await read(page, /six digits/)
  assert.equal((await sent('ConsumerValNProcess')).length, 0)

  await page.keyboard.type('9')
  await typeOtp(page, '999999')
  await confirm(page)
  await page.locator('.code-fault', { hasText: 'not correct' }).waitFor()
  assert.equal(await page.locator('#popup_container').count(), 0, 'no dialog stands before the digits')
  assert.equal(await page.inputValue('#otp1'), '')
  // 180 and 179 were accepted at the start; a value below both proves that the clock runs on after
  // a wrong code.
  await page.waitForFunction(() => Number(document.getElementById('otp_timeout')?.textContent) < 179)

  // Devanagari digits, corrected twice: 1235 loses its 5 and gains 457, which gives 123457; that
  // loses its 7 and gains 6, which gives 123456.
  await typeOtp(page, '१२३५')
  for (const rest of ['४५७', '६']) {
    await page.keyboard.press('Backspace')
    await page.keyboard.type(rest)
  }
  // Both calls run in one task, so the second comes before a reply to the first can arrive. The
  // two requests counted below are therefore the wrong 999999 and a single 123456.
  await page.evaluate(() => {
    const { confirmSignOff } = morvane.app as unknown as { confirmSignOff: () => void }
    confirmSignOff()
    confirmSignOff()
  })
  const { outcome, body } = await answer(page)
  assert.equal(outcome, 'done')
  assert.equal(body?.trialOrderResponse?.carriedOut, '1')
  assert.equal((await sent('ConsumerValNProcess')).length, 2)
  // Reference and pending order are emptied after success, so nothing is left in the store that
  // could be confirmed again.
  assert.deepEqual(await page.evaluate(() => [storeData.referenceno, storeData.OTPREQ]), ['', ''])
  assert.equal(await page.locator('#otp1').isVisible(), false)
})

test('a keyboard that names no key deletes as any other, a tap replaces a digit, and a pasted code fills every box', async () => {
  const page = await bench()
  await page.click('#byOtp')
  // Key code 229 with the name "Unidentified" is what on-screen keyboards on Android commonly
  // report. Playwright's own keyboard names its keys, so the events are sent through the DevTools
  // protocol, which needs a Chromium browser.
  const keyboard = await page.context().newCDPSession(page)
  // Text is inserted between key down and key up, as such a keyboard does it. No digit, or an
  // empty one, means a deletion, which the page can recognise from the change of the field but not
  // from the key.
  const type = async (digit?: string): Promise<void> => {
    const key = { windowsVirtualKeyCode: 229, key: 'Unidentified' }
    await keyboard.send('Input.dispatchKeyEvent', { ...key, type: 'rawKeyDown' })
    if (digit) await keyboard.send('Input.insertText', { text: digit })
    else await page.evaluate(() => void document.execCommand('delete'))
    await keyboard.send('Input.dispatchKeyEvent', { ...key, type: 'keyUp' })
  }
  const digits = (): Promise<string> =>
    page
      .locator('.otp_field_col input')
      .evaluateAll((boxes) => boxes.map((box) => (box as HTMLInputElement).value).join(''))
  await page.click('#otp1')
  // Traced: 1 and 3, the 3 deleted, then 2 3 4 5 7, the 7 deleted, then 6, which leaves 123456.
  for (const digit of ['1', '3', '', '2', '3', '4', '5', '7', '', '6']) await type(digit)
  assert.equal(await digits(), '123456')
  await type('7')
  assert.equal(await digits(), '123456', 'whoever types straight on means no other code')
  // The second tap finds the digit selected.
  for (const _tap of [1, 2]) await page.click('#otp5')
  await type('9')
  assert.equal(await digits(), '123496')
  await page.click('#otp5')
  // The arrow keeps the cursor in the fifth box: the 9 there becomes 8, while the 4 before it
  // stays.
  await page.keyboard.press('ArrowLeft')
  await type('8')
  assert.equal(await digits(), '123486')
  // The tap has placed the cursor before the digit.
  for (const deletion of [() => type(), () => page.keyboard.press('Backspace')]) {
    // With the cursor before the digit a plain backspace would have nothing to delete, yet the box
    // has to be emptied. Typing 8 afterwards restores 123486 for the second kind of deletion.
    await page.locator('#otp5').press('Home')
    await deletion()
    assert.equal(await digits(), '12346')
    await type('8')
  }
  // Arrives as one input of six characters without key events, like a paste, and has to be spread
  // over the boxes.
  await page.keyboard.insertText('654321')
  assert.equal(await digits(), '654321')
})

test('an expired OTP is resent with the same order, and only one of the two carries it out', async () => {
  const page = await bench()
  // The value counts in minutes, so 1/60 lets the code run out after one second. It has to be set
  // before the click that asks for the code.
  await page.evaluate(() => {
    otpexpiry = 1 / 60
  })
  await page.click('#byOtp')
  const first = await page.innerText('#refNum:not(:empty)')
  await page.locator('#regenerate:enabled').waitFor()
  await typeOtp(page)
  await confirm(page)
  await read(page, /expired/)

  // Back to three minutes, or the resent code would expire before it can be typed.
  await page.evaluate(() => {
    otpexpiry = 3
  })
  await page.click('#regenerate')
  await page.waitForFunction((reference) => document.getElementById('refNum')?.textContent !== reference, first)
  // The first request is recorded under `TrialOrder_Req` and the repeated one under `TrialOrder`,
  // so joining the lists in this order puts the original first.
  const [asked, again] = (await sent('TrialOrder_Req')).concat(await sent('TrialOrder'))
  assert.deepEqual(again?.body.RequestJson, asked?.body.RequestJson)
  assert.deepEqual([again?.body.generateKey, again?.body.RegenerateKey], ['N', 'Y'])
  // The cursor stands where it stood for the first one.
  await page.keyboard.type('123456')
  await confirm(page)
  assert.equal((await answer(page)).outcome, 'done')
  // Goes to the bank directly, past the page, with the replaced reference and the same digits: the
  // bank itself has to turn it down.
  const second = await page.evaluate(
    (RefNo) => morvaneKit.ask('ConsumerValNProcess', { validateNProcessRequest: { RefNo, otp: '123456' } }),
    first,
  )
  assert.equal(second.status, 'failure')
})

test('the bank makes the customer wait: the message counts the seconds down', async () => {
  const page = await bench()
  await sandbox('next', {
    interface: 'TrialOrder',
    errors: [{ errorCode: 'OTPTIME', errorMessage: 'Try again in 45 seconds, at most 3 times' }],
  })
  await page.click('#byOtp')
  await page.locator('#gen_otp_time').waitFor()
  // The seconds come from the bank's sentence: 45, not the 3 of "3 times". One tick may already
  // have passed, hence 44 as well.
  await read(page, /You can generate OTP after\s+4[45]\s+seconds/)
  assert.deepEqual(await answer(page), {
    outcome: 'refused',
    code: 'OTPTIME',
    reason: 'Try again in 45 seconds, at most 3 times',
    leave: false,
  })
})

test('told to wait when the code is checked, the customer sees how long beside "New OTP", and the code stays good', async () => {
  const page = await bench()
  await page.click('#byOtp')
  await page.locator('#otp1').waitFor()
  await sandbox('next', {
    interface: 'ConsumerValNProcess',
    errors: [{ errorCode: 'OTPTIME', errorMessage: 'Try again in 2 seconds' }],
  })
  await typeOtp(page)
  await confirm(page)
  await page.locator('#gen_otp_time').waitFor()
  await page.click('#popup_ok')
  await page.locator('.resend-wait:visible').waitFor()
  await page.locator('#regenerate:enabled').waitFor()
  // Two clocks run side by side: the two seconds of waiting have passed and "New OTP" is enabled,
  // while the code's own time is still far from its end.
  assert.ok(Number(await page.innerText('#otp_timeout')) > 100, 'the seconds stay those of the code')
  await typeOtp(page)
  await confirm(page)
  assert.equal((await answer(page)).outcome, 'done')
})

test('when the answer to the check gets lost, nothing can be sent again', async () => {
  const page = await bench()
  expectError(page, /ConsumerValNProcess|bank/)
  await page.click('#byOtp')
  await page.locator('#otp1').waitFor()
  // The bank receives the request but its reply is dropped, so the page cannot know whether the
  // order was carried out. It must report "unknown" instead of a refusal, and hide the resend,
  // since another attempt could carry the order out twice.
  await sandbox('next', { interface: 'ConsumerValNProcess', drop: true })
  await typeOtp(page)
  await confirm(page)
  await read(page, /may have gone through/)
  assert.equal((await answer(page)).outcome, 'unknown')
  assert.equal(await page.locator('#regenerate').isVisible(), false)
})

test('only the bank’s own text message fills the field, and closing the panel gives up', async () => {
  const page = await bench({ layout: 'phone' })
  await page.click('#byOtp')
  // Nothing is typed here: the phone layout has a single field, which fills itself from the text
  // message.
  await page.waitForFunction(() => (document.getElementById('otpbox') as HTMLInputElement).value === '123456')
  await sandbox('sms', { user: 'resident', text: '<#> 777777 is your code' })
  await sandbox('sms', { user: 'resident', text: 'You have won 888888 rupees' })
  // Waiting for the notice of the message sent last gives both a chance to reach the field.
  // Without it the check below could pass merely by being early.
  await page.locator('.phone-notice', { hasText: '888888' }).waitFor()
  assert.equal(await page.inputValue('#otpbox'), '123456')
  await page.click('#otpmainrow_main_div .modaltoggle')
  assert.equal((await answer(page)).outcome, 'given up')
  assert.equal(await page.inputValue('#otpbox'), '')
})

test('the MPIN signs the order that it was typed for; a wrong one can be tried again', async () => {
  const page = await bench({ layout: 'phone' })
  await page.click('#byMpin')
  await typeMpin(page, '1111')
  await confirm(page)
  await read(page, /Incorrect MPIN/)
  // Kannada digits for 2580.
  await typeMpin(page, '೨೫೮೦')
  await confirm(page)
  assert.equal((await answer(page)).body?.trialOrderResponse !== undefined, true)
  // Apart from the time both requests are equal, so the second attempt signs the very order of the
  // first.
  const [wrong, right] = await sent('validateMpinFRS')
  assert.deepEqual(wrong, { ...right, time: (wrong as unknown as { time: string }).time })
  assert.deepEqual(Object.keys(right!.body).sort(), ['RequestJson', 'authMode', 'mPin', 'valInterface'])
  // Neither MPIN may stay behind in the page's store, not even the wrong one.
  assert.doesNotMatch(await page.evaluate(() => JSON.stringify(storeData)), /2580|1111/)
})

test('the keypad sends at the fourth digit, and never an operation of a page that was left', async () => {
  const page = await bench({ layout: 'phone' })
  const press = async (...keys: string[]): Promise<void> => {
    for (const key of keys) await page.getByRole('button', { name: key, exact: true }).click()
  }
  // No Confirm is pressed: the click on the fourth key sends.
  await page.click('#byKeypad')
  await press('2', '5', '8', '1')
  await page.locator('#popup_message').waitFor()
  await read(page, /Incorrect MPIN/)
  await press('2', '5', '8', '0')
  assert.equal((await answer(page)).outcome, 'done')

  await page.click('#byKeypad')
  await page.evaluate(() => morvane.util.launchScreen('UIUX_LOGIN'))
  await page.locator('#scr_UIUX_LOGIN_main').waitFor()
  // Does by hand what a late keypad would do after the screen has changed. The count stays at two,
  // for 2581 and 2580.
  await page.evaluate(() => {
    morvane.app.storeContent('GMPIN', '2580')
    morvane.app.validateAuthPin()
  })
  await read(page, /did not work/)
  assert.equal((await sent('validateMpinFRS')).length, 2)
})

test('a face counts when the device has accepted it, and is not sent once the connection is gone', async () => {
  for (const { device, user, found, asked } of [
    { device: 'user=face', user: 'face', found: 'FRS', asked: 'validateMpinFRS' },
    { device: 'user=face&os=ios', user: 'face', found: 'FACEID', asked: 'validateMpinFaceId' },
  ]) {
    const page = await bench({ layout: 'phone', device }, user)
    await page.evaluate(() => {
      // Plays the device: the order names its callbacks as text, and one of them is run in a later
      // task, so that the native call has returned before its answer comes.
      const answerTo = (order: string, accepted: boolean): unknown => {
        const { successCallback, failureCallback } = JSON.parse(order) as Record<string, string>
        return setTimeout(() =>
          morvaneKit.runCall(`${accepted ? successCallback : failureCallback}(event)`, {
            event: { capturedImgBase64: 'abcd', error: 'User canceled' } as never,
          }),
        )
      }
      let tries = 0
      // The first try is rejected, the second is accepted just as the connection goes, and the
      // third is accepted while online. These are the outcomes "given up", "refused" and "done"
      // below.
      const capture = (order: string): void => {
        tries += 1
        if (tries === 2) Object.defineProperty(navigator, 'onLine', { configurable: true, value: false })
        answerTo(order, tries > 1)
      }
      Android.biometricAuth = capture
      NSService.nativeServiceExt = capture
    })
    for (const [words, outcome] of [
      [found === 'FRS' ? /^User Cancelled$/ : /Face ID/, 'given up'],
      [/not connected/, 'refused'],
    ] as const) {
      await page.click('#byFace')
      await read(page, words)
      assert.equal((await answer(page)).outcome, outcome)
      assert.equal((await sent(asked)).length, 0)
      // Emptying the answer matters as much as going online again, because `answer` would
      // otherwise return the old one.
      await page.evaluate(() => {
        Object.defineProperty(navigator, 'onLine', { configurable: true, value: true })
        morvane.data.setElemValue('signOffAnswer', '')
      })
    }
    await page.click('#byFace')
    assert.equal((await answer(page)).outcome, 'done')
    assert.equal((await sent(asked))[0]?.body.authMode, found)
  }
})

test('screens that arm the sign-off themselves get the reply in their own handler', async () => {
  const page = await bench({ layout: 'phone' })
  // Each case gives the ids to arm with, the `valInterface` expected in the request, and whether
  // `custOTP` goes along. For NEFT the interface id decides: the service id "anything" does not
  // reach the bank.
  const cases: [ids: [string, string], service: string, alone: boolean][] = [
    [['NEFT', 'anything'], 'neftRtgsScheduler', false],
    [['TrialOrder_Res', 'TrialOrder'], 'TrialOrder', false],
    [['', ''], '', true],
  ]
  // The clearing, which comes first, would refuse an order that is only a trial.
  await sandbox('next', { interface: 'validateMpinFRS', body: { respSchedulerObj: { scheduledStatus: true } } })
  for (const [ids, service, alone] of cases) {
    const reply = await page.evaluate(
      ([interfaceId, serviceId]) =>
        new Promise((resolve) => {
          morvane.app.storeContent('MPINREQ', '{"TrialOrder":{}}')
          morvane.app.storeContent('GMPIN', '2580')
          morvane.app.setCallBack((callId, _interface, status) => resolve([callId, status]), interfaceId, serviceId)
          // The repeated call must send nothing, which the final count of one request per case
          // confirms.
          morvane.app.validateAuthPin()
          morvane.app.validateAuthPin()
        }),
      ids,
    )
    assert.deepEqual(reply, ['server', 'success'])
    const requests = await sent('validateMpinFRS')
    const { valInterface, custOTP, RequestJson } = requests.at(-1)!.body
    assert.deepEqual([valInterface, custOTP !== undefined, RequestJson], [service, alone, { TrialOrder: {} }])
    await page.click('#popup_ok')
  }
  assert.equal((await sent('validateMpinFRS')).length, cases.length)
})
