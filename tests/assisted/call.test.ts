/*
 * Follows the video call that a filed request offers: starting it, keeping the session alive,
 * ending it from either side and calling again later. filed and filedOnPhone file a request, call
 * starts the video call from there, and aMinuteLater moves the page's clock so that its timed
 * questions to the bank fall due. filed has to come before aMinuteLater, because it installs that
 * clock.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { allAnswered, atBank, changeAtBank, message, pressBack, read, sandbox, sent } from '../app'
import { accounts, agree, arrive, launch, openRequest, user } from '../requests/requests'
import { pick, press, typeOtp, wire } from '../steps'
import { paper, photograph, prove, uploads } from './assisted'

const screen = 'UIUX_Assisted_SignatureChangeRequest'

/**
 * The clock is installed before the screen is launched, so that the timers the screen sets run on
 * it.
 */
async function filed(): Promise<Page> {
  const page = await arrive()
  await page.clock.install()
  await launch(page, screen)
  await pick(page, 'BCC_AccountNo_opener', accounts.open)
  await prove(page)
  await agree(page)
  await page.locator('.iframecallbtn').waitFor()
  return page
}

/**
 * Installs no clock, so it suits tests that do not move time.
 */
async function filedOnPhone(): Promise<Page> {
  const page = await openRequest('UIUX_AssistedUpdateMobileNUm', { layout: 'phone' })
  await page.fill('#new_mobileNo', '9876500000')
  await pick(page, 'BCC_IDProof_opener', 'Passport')
  await photograph(page, 0)
  await agree(page)
  await press(page, 'Confirm with OTP')
  await typeOtp(page)
  await press(page, 'Send the request')
  return page
}

/**
 * The call counts as begun once the frame shows a ticket number, SR and digits.
 */
async function call(page: Page): Promise<void> {
  await press(page, 'Initiate Video Call')
  await page.frameLocator('#iframeurl').getByText(/SR\d+/).waitFor()
}

async function aMinuteLater(page: Page): Promise<void> {
  // fastForward fires a due timer at most once, however far it jumps, so several minutes need
  // several calls.
  await page.clock.fastForward(60_000)
  await allAnswered(page)
}

test('a call keeps the session alive, and ends when the officer closes the ticket', async () => {
  const page = await filed()
  const { number: UCIC } = await atBank(user)
  const { open: accountId } = accounts
  const sbjct = 'Signature Change Request'
  const addDocRq = [
    paper('Passport', `Passport_${accountId}_time_0.pdf`, 'front.pdf', `Addition of document for ${sbjct}`),
  ]
  assert.deepEqual(await uploads(), [
    wire({ UCIC, sbjct, addInfo: `AC.NO - ${accountId}, ID Proof -  Passport`, addDocRq, accountId }),
  ])

  // times: 1 spoils just the first load of the call's page; the second attempt gets through.
  await page.route('**/configure.php', (route) => route.fulfill({ status: 204 }), { times: 1 })
  await press(page, 'Initiate Video Call')
  await read(page, /cannot be reached/)
  await call(page)
  for (let minute = 0; minute < 6; minute += 1) await aMinuteLater(page)
  const officer = page.frameLocator('#iframeurl')
  await officer.getByRole('button').click()
  await officer.getByText('has closed the ticket').waitFor()
  await aMinuteLater(page)
  await page.locator('#BCC_CallSuccess_main_div').waitFor()
  assert.equal(await page.locator('#iframeurl').count(), 0)
  await aMinuteLater(page)
  // Seven fits one question a minute: six during the call and one that finds the ticket closed.
  // The eighth minute adds none.
  assert.equal((await sent('getOrluneTicketStatus')).length, 7)
})

test('a call keeps the session no longer than its own page says', async () => {
  const page = await filed()
  await call(page)
  const hangUp = (): void => parent.postMessage(JSON.stringify({ type: 'call_ended' }), '*')
  // Run in the page itself, parent is the page's own window, and such a message must not end the
  // call: 400 seconds pass without a popup. The same message from the frame does end it, and 300
  // seconds are then enough for the session to run out.
  await page.evaluate(hangUp)
  await page.clock.fastForward(400_000)
  assert.equal(await page.locator('#popup_ok').count(), 0)
  await page.frame({ url: /configure/ })!.evaluate(hangUp)
  await page.clock.fastForward(300_000)
  await read(page, /session has ended/)
})

test('ending a call releases the camera before the bank answers, and an open ticket is not completed', async () => {
  const page = await filed()
  await call(page)
  await sandbox('next', { interface: 'getOrluneTicketStatus', body: [] })
  // Click and count run in one evaluate, so no answer from the bank can be handled in between.
  const framesLeft = await page.evaluate(() => {
    document.querySelector<HTMLElement>('.iframeclosebtn')!.click()
    return document.querySelectorAll('#iframeurl').length
  })
  assert.equal(framesLeft, 0)
  await page.locator('.iframecallbtn:visible').waitFor()
})

for (const layout of ['web', 'phone'] as const) {
  test(`${layout}: no single press ends a call, and the customer can call again`, async () => {
    const page = layout === 'web' ? await filed() : await filedOnPhone()
    const back = (): Promise<void> => press(page, 'Back')
    await call(page)
    // Each way out is cancelled once and the frame must stay; only the Back after the loop is
    // confirmed.
    for (const leave of [back, () => (layout === 'phone' ? pressBack(page) : press(page, 'Home'))]) {
      await leave()
      assert.match(await message(page), /end the video call/)
      await page.click('#popup_cancel')
      assert.equal(await page.locator('#iframeurl').count(), 1)
    }
    await back()
    await read(page, /end the video call/)
    await call(page)
  })
}

test('a ticket that closes after the customer has left changes no other request', async () => {
  const page = await filed()
  await call(page)
  // Not awaited yet: the question about the call has to be answered before the launch can go
  // through.
  const left = launch(page, 'UIUX_Assisted_ODagainstFD')
  await read(page, /end the video call/)
  await left
  await changeAtBank({ user, cases: { [(await atBank(user)).cases[0]!.id]: { status: 'Closed' } } })
  await aMinuteLater(page)
  await page.waitForFunction(() => statInterval === '')
  assert.deepEqual(
    [await page.isVisible('#BCC_DetailsRow_main_div'), await page.isVisible('#BCC_CallSuccess_main_div')],
    [true, false],
  )
})

test('the receipt leads to the list from which the customer can call later', async () => {
  const page = await filed()
  await press(page, 'Status of video-call requests')
  await page.locator('#scr_UIUX_AssistedServiceReqStatus_main').waitFor()
  await call(page)
})
