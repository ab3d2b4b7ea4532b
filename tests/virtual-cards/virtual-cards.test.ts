/*
 * Orders, shows and changes virtual cards in a browser, with the sandbox as the bank. Card details
 * and changes pass through a sign-off: a press asks for it, an OTP or MPIN is given, and the
 * bank's verdict decides whether anything is shown or done. The flows that lead up to an order
 * stop at an unpressed Confirm button, so that a test can press it, cancel instead, or hand it to
 * `neverTwice`. Other checks look at what must be gone after leaving the account, and at the pages
 * opened for somebody without one.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Locator, Page } from 'playwright-core'
import { allAnswered, atBank, openApp, pressBack, read, sandbox, sent, speakInOtherWords } from '../app'
import { isRefused } from '../fields'
import { neverTwice } from '../orders'
import { arrive, hasLeft, launch, signByMpin } from '../requests/requests'
import { press, signedInByFace, typeOtp, wire } from '../steps'

await speakInOtherWords()

/**
 * Runs of white space become one space, so number, date and CVV can be matched as one line
 * although they stand in separate elements.
 */
const face = async (page: Page): Promise<string> => (await page.innerText('.virtual-card:visible')).replace(/\s+/g, ' ')

/**
 * Types the OTP but leaves Confirm unpressed and returns the button, so the caller decides when,
 * and whether, the order goes out.
 */
async function confirmOtp(page: Page): Promise<Locator> {
  await page.locator('.code-sent', { hasText: /OTP/ }).waitFor()
  await typeOtp(page)
  return page.getByRole('button', { name: 'Confirm', exact: true })
}

test('the phone issues a card after an MPIN, in a name of letters alone, and shows it in full', async () => {
  const page = await arrive({ layout: 'phone' }, 'instantnew')
  await signedInByFace(page)
  await page.evaluate(() => Reflect.get(morvane.app, 'plimsy')())
  await press(page, 'Get a virtual card')
  // The digit has to be refused; the name typed next has letters and a space and comes out in
  // capitals on the card.
  await page.fill('#element_inputbox_1', 'Kiran 2')
  await isRefused(page, /The name can contain only the letters A to Z and/)
  await page.fill('#element_inputbox_1', 'Kiran S')
  await press(page, 'Continue')
  // Going back from the sign-off must keep the form, so the name is still there and Continue works
  // without typing it again.
  await pressBack(page)
  assert.equal(await page.inputValue('#element_inputbox_1:visible'), 'Kiran S')
  await press(page, 'Continue')
  await (await signByMpin(page)).locator('visible=true').click()
  await read(page, /card is ready/)
  assert.match(await face(page), /KIRAN S 4000 0070 0003 7301 Valid thru \d\d\/\d\d CVV 123/)
})

test('number and CVV show only after a sign-off, use online changes after another, and leaving forgets both', async () => {
  const page = await arrive({}, 'instant')
  await page.click('#LIT_PlimsyAcc_li')
  await page.locator('#LIT_PlimsyAcc_li [aria-current]').waitFor()
  await press(page, 'Show card details')
  await page.locator('#otp1').waitFor()
  // A sign-off that was left counts for nothing: the next press has to ask for an OTP again.
  await pressBack(page)
  await press(page, 'Show card details')
  // The answer arrives without an error but also without a verdict, which must not pass for a yes.
  await sandbox('next', { interface: 'ConsumerValNProcess', body: { someRecord: {} } })
  await (await confirmOtp(page)).click()
  await page.click('#popup_ok')
  assert.match(await face(page), /4000 XXXX XXXX 7201 Valid thru XXXX CVV XXX/, 'no verdict opens nothing')
  // The sign-off is still open after the empty answer, so another OTP is typed without pressing
  // for the details again.
  await typeOtp(page)
  await press(page, 'Confirm')
  await page.locator('#cvv_value', { hasText: '123' }).waitFor()
  assert.match(await face(page), /4000 0070 0003 7201 Valid thru 09\/29/)

  await page.selectOption('#domEcomSelect', 'Restricted')
  await press(page, 'Save the change')
  // The OTP that opened the details does not cover the change; saving asks for one of its own.
  await page.locator('#otp1').waitFor()
  await pressBack(page)
  assert.match(await face(page), /4000 0070 0003 7201/, 'the way back asks for no second OTP')
  assert.equal(await page.inputValue('#domEcomSelect'), 'Restricted')
  await press(page, 'Save the change')
  await sandbox('next', { interface: 'ConsumerValNProcess', errors: [{ errorCode: 'MRV-DM-047' }] })
  await (await confirmOtp(page)).click()
  await page.click('#popup_ok')
  // After the refusal a new OTP is requested and typed, and the change goes through with that one.
  await page.click('#regenerate')
  await (await confirmOtp(page)).click()
  await read(page, /has been changed/)
  const changes = (await sent('controlCMSCard')).map(({ body }) => body)
  const msgBdy = { cardNumber: '4000007000037201', optionRestrictionFlag: 'O', fieldNumber: '6', fieldValue: 'NNNN' }
  // One entry is expected: neither the abandoned sign-off nor the refused one may have sent the
  // change. The expected body names no `appId` or `authInfo`, so those are matched in the raw text
  // next, where their order counts.
  assert.equal(wire(changes), wire([{ controlCMSCardRequest: { msgHdr: {}, msgBdy } }]))
  assert.match(JSON.stringify(changes), /"appId":"CMS".*"authInfo":\{"brnchId":"9999","usrId":"HLVUSER"\}/)

  await hasLeft(page, 'UIUX_PlimsyAccount')
  // An answer still on its way could store something after the look below, so open requests are
  // waited for first.
  await allAnswered(page)
  // A header built from an empty object shows what would go into the next request of any other
  // screen. Together with the stored card list it must hold neither the card system's id nor a
  // CVV.
  const after = await page.evaluate(() => {
    const request = {}
    morvane.app.buildMsgHeader(request)
    return JSON.stringify([request, morvane.app.retrieveContent('CMSCARDLISTRES_ACTUAL')])
  })
  assert.doesNotMatch(after, /"CMS"|CVV2/)
  await page.click('#LIT_PlimsyAcc_li')
  assert.match(await face(page), /4000 XXXX XXXX 7201/)

  await launch(page, 'UIUX_PlimsyAccountCard')
  await page.locator('#dbno', { hasText: '4000 XXXX XXXX 7201' }).waitFor()
  assert.equal(await page.isVisible('#cvv'), false)
  // On this screen one press shows the CVV with no OTP in between, while the number was masked on
  // arrival.
  await press(page, 'Show CVV')
  assert.equal(await page.innerText('#cvv:visible'), '123')
})

neverTwice({
  order: 'a change of the use online',
  // Two sign-offs lie on this path: the first opens the details, the second is typed for the
  // change and left unpressed.
  reach: async () => {
    const page = await arrive({}, 'instant')
    await page.click('#LIT_PlimsyAcc_li')
    await press(page, 'Show card details')
    await (await confirmOtp(page)).click()
    await page.selectOption('#domEcomSelect', 'Restricted')
    await press(page, 'Save the change')
    return confirmOtp(page)
  },
  carriedBy: 'controlCMSCard',
  // Counts cards by the value that the change sends, `NNNN`. Setting it again on the same card
  // leaves the count as it is.
  timesDone: async () => (await atBank('instant')).cards.filter(({ channels }) => channels === 'NNNN').length,
  shows: (page) => page.getByText('Open this account again').waitFor(),
  repeatable: true,
})

/**
 * Serves both the test of the order and `neverTwice`. It returns the button alone, since the page
 * can be had from it.
 */
async function coBrandedOrder(): Promise<Locator> {
  const page = await arrive({}, 'cobranded')
  await page.click('#LIT_QZS_li')
  await press(page, 'Get a virtual card')
  await page.fill('#element_inputbox_1', 'Imran Q')
  await press(page, 'Continue')
  return confirmOtp(page)
}

test('the co-branded account gets its card with an OTP, and opens with that card from then on', async () => {
  // The OTP is typed by now but not confirmed. Cancel drops that sign-off, so a new OTP is needed
  // further down.
  const page = (await coBrandedOrder()).page()
  await press(page, 'Cancel')
  assert.equal(await page.inputValue('#element_inputbox_1:visible'), 'Imran Q', 'whoever comes back finds the form')
  await press(page, 'Continue')
  await (await confirmOtp(page)).click()
  await read(page, /card is ready/)
  const { number: ucic, mobile, address } = await atBank('cobranded')
  // Customer number, mobile and address come from the sandbox's own record, so the expected order
  // follows whoever is set up there. The name goes out as typed, in both name fields, and the date
  // of birth loses its hyphens but keeps the order of its parts.
  const VirCardReqObj = {
    inEmbName: 'Imran Q',
    inAccNum: '10200100037401',
    inFName: 'Imran Q',
    inCIFkey: ucic,
    inHPhone: mobile,
    inAddress1: address.lines[0],
    inAddress2: address.lines[1],
    inAddress3: address.lines[2],
    inAddress4: 'Bengaluru',
    inCity: 'Bengaluru',
    inState: 'Karnataka',
    inCountry: 'IN',
    inZIPCode: '560038',
    inDOB: await page.evaluate(() => gCustomerContext.dob.split('-').join('')),
    inAccBrch: '1021',
  }
  assert.equal(
    wire((await sent('IssuanceCMSVirtualCard'))[0]!.body),
    wire({ GenOTP: { mobile: '', emailid: '', ucic, custucic: ucic }, RequestJson: { VirCardReqObj } }),
  )
  await page.click('#LIT_QZS_li')
  await page.locator('#scr_UIUX_QZSAccountCard_main #element_text_3', { hasText: '10200100037401' }).waitFor()
})

neverTwice({
  order: 'the issue of a virtual card',
  reach: coBrandedOrder,
  carriedBy: 'ConsumerValNProcess',
  // Asks the bank and not the screen, so a card issued although its answer was lost is counted
  // too.
  timesDone: async () => (await atBank('cobranded')).cards.length,
  shows: (page) => page.getByText('Open this account again').waitFor(),
})

test('somebody who is no customer yet is led to the pages of the instant account', async () => {
  await sandbox('reset')
  const page = await openApp({ layout: 'phone' })
  await page.evaluate(() => morvane.util.launchScreen('UIUX_PLIMSYPRELOGIN'))
  await page.locator('#grdMainRow_main_div').waitFor()
  const opened: string[] = []
  // Code run in the page cannot reach the array here, so the page gets a function that passes each
  // note back.
  await page.exposeFunction('opened', (how: string) => opened.push(how))
  await page.evaluate(() => {
    const note = Reflect.get(globalThis, 'opened') as (how: string) => void
    // The plugin calls are replaced by notes, so nothing leaves the page under test. Only the path
    // is kept, which leaves host and query out of the comparison.
    morvane.plugin.openUrl = ({ url }) => note(`browser ${new URL(String(url)).pathname}`)
    morvane.plugin.closeWebview = () => note('view closed')
    morvane.plugin.launchWebview = ({ URL: url }) => note(`view ${new URL(String(url)).pathname}`)
  })
  for (const way of ['Open a savings account', 'Complete your video KYC', 'Open a fixed deposit'])
    await press(page, way)
  // Back is pressed twice but the view is noted as closed once: one press closes it, the other
  // leads to the login screen.
  await pressBack(page)
  await pressBack(page)
  await page.locator('#scr_UIUX_LOGIN_main').waitFor()
  assert.deepEqual(opened, ['browser /Plimsy', 'browser /Plimsyze', 'view /PlimsyFD', 'view closed'])
})
