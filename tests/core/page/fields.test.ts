/*
 * Drives amount, mobile, PAN and date inputs in a browser and checks what stands in them once the
 * customer has typed and moved on. The first two tests plant a bare input whose data-on attributes
 * name the app's handlers; the later ones open real screens and type into their own fields. A
 * result is the value read back, mostly together with the sign of refusal: a class, a popup or the
 * aria-invalid attribute. Inside a test the page is shared between steps, so what one step leaves
 * in a field or on the screen is still there for the next.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { isFree, message, openApp } from '../../app'
import { faultOf, typeByKeys } from '../../fields'
import { open, openLanding } from '../../transfers/transfers'

/** A field that answers as page fields do, and another to go to. */
async function field(page: Page, events: Record<string, string>): Promise<void> {
  await page.evaluate((events) => {
    // An earlier pair goes first, so a second call on the same page leaves one #typed and the
    // selectors stay unambiguous.
    document.querySelector('#under-test')?.remove()
    const form = document.createElement('div')
    form.id = 'under-test'
    form.innerHTML = '<input id="typed" type="text"><input id="next" type="text">'
    // Only the first input gets handlers; the second is a plain place for the focus to go. Setting
    // the attribute in code spares any quoting of the call.
    for (const [event, call] of Object.entries(events)) form.firstElementChild!.setAttribute(`data-on-${event}`, call)
    document.querySelector('.rolepage')!.prepend(form)
  }, events)
}

test('two lakh stay two lakh, however often the customer comes back to the field', async () => {
  const page = await openApp()
  await field(page, {
    focus: 'morvane.app.onFocusUnformatNo(this)',
    keyup: 'morvane.app.AmountValidation(this)',
    blur: 'morvane.app.formatNumberamount(this)',
  })
  await page.locator('#typed').pressSequentially('0200000')
  // Formatting on leaving and unformatting on return must undo each other exactly: 0200000 becomes
  // 2,00,000.00 and then 200000. Were the decimals kept as digits, the next round would already
  // show two crore.
  for (let visit = 0; visit < 3; visit++) {
    await page.focus('#next')
    assert.equal(await page.inputValue('#typed'), '2,00,000.00')
    await page.focus('#typed')
    assert.equal(await page.inputValue('#typed'), '200000')
  }

  await page.evaluate(() => document.getElementById('typed')!.classList.add('tamount'))
  await page.focus('#next')
  await page.keyboard.press('Shift+Tab')
  // A timer of no delay lets work queued by the focus run before the keys come. The old amount has
  // to be selected by then; with the caret merely at its end the field would read 200000250.
  await page.evaluate(() => new Promise((resolve) => setTimeout(resolve)))
  await page.keyboard.type('250')
  assert.equal(await page.inputValue('#typed'), '250', 'typed over the old amount, not behind it')
})

test('a refused value is told, shows at the field and leaves no trap', async () => {
  const page = await openApp()
  // The pair is planted anew for each call, so a mark from the value before cannot leak into this
  // result. Filling sends no key presses, which leaves the judging to the blur handler.
  const leave = async (call: string, value: string): Promise<{ value: string; marked: boolean }> => {
    await field(page, { blur: call })
    await page.fill('#typed', value)
    await page.focus('#next')
    return page.evaluate(() => {
      const typed = document.querySelector<HTMLInputElement>('#typed')!
      return { value: typed.value, marked: typed.classList.contains('input-error') }
    })
  }
  assert.deepEqual(await leave('morvane.app.validateMobile(this)', '919876543210'), {
    value: '919876543210',
    marked: false,
  })
  assert.deepEqual(await leave('morvane.app.validateMobile(this)', '915'), { value: '915', marked: true })
  assert.match(await message(page), /valid mobile number/)
  await page.click('#popup_ok')

  // This has the shape of a PAN, five letters, four digits and a letter, but X in the fourth place
  // stands for no kind of holder.
  assert.deepEqual(await leave('morvane.app.validatePan(this)', 'ABCXE1234F'), {
    value: 'ABCXE1234F',
    marked: true,
  })
  assert.match(await message(page), /valid PAN/)
  await page.click('#popup_ok')
  await page.focus('#next')
  assert.equal(await page.locator('#popup_container').count(), 0)

  // It is more than zero as typed, yet comes to 0.00 in rupees and paise.
  assert.deepEqual(await leave('morvane.app.amountEntered(this)', '0.004'), { value: '0.004', marked: true })
  assert.match(await message(page), /above zero/)
})

test('a mobile number typed with its country code is never cut into another one, whatever form asks for it', async () => {
  const holds = async (page: Page, id: string): Promise<void> => {
    await typeByKeys(page, { [id]: '919900112233' })
    // Cut to ten digits, the number would be 9199001122, which looks like a good number of
    // somebody else.
    assert.equal(await page.inputValue(`#${id}`), '919900112233', id)
    assert.equal(await page.getAttribute(`#${id}`, 'aria-invalid'), null, id)
  }
  const page = await openLanding()
  for (const [screen, id] of [
    ['UIUX_TransferWithinQFT', 'othermobilenumber'],
    ['UIUX_GSTTransfer', 'mobile'],
    ['UIUX_GSTChallan', 'GSTUploadChallan__MobileNumber_0'],
    ['UIUX_AssistedUpdateMobileNUm', 'new_mobileNo'],
  ] as const) {
    await open(page, screen)
    await holds(page, id)
  }
  const stranger = await openApp()
  for (const [screen, id] of [
    ['UIUX_RegByUserDtls', 'user_mobile'],
    ['UIUX_ForgotPwdUserDetails', 'mobileno'],
  ] as const) {
    // These screens are launched by name on a page from openApp, so the wait for the root element
    // is done here.
    await stranger.evaluate((name) => morvane.util.launchScreen(name), screen)
    await stranger.locator(`#scr_${screen}_main`).waitFor()
    await isFree(stranger)
    await holds(stranger, id)
  }
})

test('a day is shown as it was understood, and held to what its calendar offers', async () => {
  const page = await openLanding()
  const year = new Date().getFullYear()
  const entered = async (id: string, typed: string): Promise<string> => {
    await page.fill(`#${id}`, '')
    await typeByKeys(page, { [id]: typed })
    return page.inputValue(`#${id}`)
  }
  // Value and fault are joined into one text, so a single pattern can check that a refused date is
  // still rewritten in full.
  const refused = async (id: string, typed: string): Promise<string> =>
    `${await entered(id, typed)} ${await faultOf(page, id)}`
  await open(page, 'UIUX_CreateSI')
  // The day comes first: 5/1 is the fifth of January. Taking next year keeps the date in the
  // future whenever the test runs.
  assert.equal(await entered('payeestartdate', `5/1/${year + 1}`), `05-Jan-${year + 1}`)
  assert.match(await refused('payeestartdate', '1 jan 2020'), /^01-Jan-2020 Choose .* or later/)
  assert.match(await refused('payeeenddate', '31-Dec-2099'), /^31-Dec-2099 Choose .* or earlier/)
  await open(page, 'UIUX_AddPositivePay')
  assert.match(await refused('dtChequeDate', '1.1.2062'), /^01-Jan-2062 Choose .* or earlier/)
})

test('digits of every Indian script count as their values, in whatever takes numbers', async () => {
  const page = await openLanding()
  const next = new Date().getFullYear() + 1
  // Scripts may be mixed within one number, as in the second row. The last row types ten digits
  // and expects twelve, because the field puts 91 in front.
  for (const [screen, id, typed, shown] of [
    ['UIUX_CreateSI', 'payeestartdate', `०५-०१-${next}`, `05-Jan-${next}`],
    ['UIUX_TrackPendingStatus', 'msgBdy_1__csId', '५१०೦௧', '51001'],
    ['UIUX_ManageBeneficiary', 'payeeSearch', '೯೧೮೨', '9182'],
    ['UIUX_ChequeEnquiry', 'CE_ChequeNo', '௧௨௩௪௫௬', '123456'],
    ['UIUX_TransferWithinQFT', 'othermobilenumber', '೯೯೦೦೧೧೨೨೩೩', '919900112233'],
  ] as const) {
    await open(page, screen)
    await typeByKeys(page, { [id]: typed })
    assert.equal(await page.inputValue(`#${id}`), shown, id)
    assert.equal(await page.getAttribute(`#${id}`, 'aria-invalid'), null, id)
  }

  // The amount field belongs to the screen opened last in the loop. If converting a digit threw
  // the caret to the end, the two digits typed at the front would give 41235 and not 45123.
  await page.click('#amt')
  await page.keyboard.type('௧௨௩')
  await page.press('#amt', 'Home')
  await page.keyboard.type('௪५')
  assert.equal(await page.inputValue('#amt'), '45123', 'the caret stays where the customer types')
  const keyboard = await page.context().newCDPSession(page)
  // A digit under composition must stay as it is until the keyboard commits it; the insertText
  // that follows replaces it with two digits, and only then are they converted.
  await keyboard.send('Input.imeSetComposition', { text: '६', selectionStart: 1, selectionEnd: 1 })
  assert.equal(await page.inputValue('#amt'), '45६123', 'what the keyboard still composes is its own')
  await keyboard.send('Input.insertText', { text: '६७' })
  assert.equal(await page.inputValue('#amt'), '4567123')
})
