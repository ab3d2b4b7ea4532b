/*
 * Drives a browser through the permanent block of a debit card and then compares the screen with
 * what the sandbox bank recorded or was sent. A typical journey opens the hub, picks a card, goes
 * to the block service, gives a reason, confirms by OTP, MPIN or face, and presses the final
 * button. openHub resets the bank, so the tests share no state as long as each opens its hub
 * first. Failures are queued in the sandbox ahead of the press that should meet them. The last
 * block hands the same journey to neverTwice as a set of callbacks.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { assertAccessible } from '../accessibility'
import { allAnswered, atBank, holdAnswer, isFree, pressBack, read, sandbox, sent } from '../app'
import { faultOf, isRefused } from '../fields'
import { neverTwice } from '../orders'
import { arrived, pick, press, signedInByFace, swipe, typeDigits, typeMpin, typeOtp, way, wire } from '../steps'
import { current, savings } from '../transfers/transfers'
import { numbers, openHub, pickCard, shown } from './cards'

/**
 * Reads the bank's record afresh and not the page, so a stale screen cannot make a check pass. It
 * looks among the default customer's cards; a number that is not there makes the non-null
 * assertion fail with a TypeError.
 */
const statusOf = async (number: string): Promise<string> =>
  (await atBank()).cards.find((card) => card.number === number)!.status

async function openHotlist(page: Page): Promise<void> {
  await way(page, 'Block a card permanently')
  await arrived(page, 'UIUX_CardHotlist')
}
/**
 * Fills both parts that the form insists on: without them it asks for a reason and marks Remarks
 * as faulty.
 */
async function giveReason(page: Page): Promise<void> {
  await page.check('#Reason_option_lost')
  await page.fill('#Remarks', 'in the bus')
}

test('the hub shows the usable cards by account, and a switch locks its own card whichever is picked', async () => {
  const page = await openHub()
  assert.deepEqual(await shown(page), ['7811', '1111', '2211'])
  // Switches are numbered in the order of the cards: 0 belongs to 7811, which is open, and 1 to
  // 1111, which starts locked.
  assert.deepEqual([await page.isChecked('#toggle_0'), await page.isChecked('#toggle_1')], [false, true])
  await page.click('#cardEye_0')
  assert.equal(await page.innerText('#DebitCrd__mskCardNb_0'), '4000 0012 3456 7811')
  await page.click('#cardEye_0')
  assert.equal(await page.innerText('#DebitCrd__mskCardNb_0'), '4000 **** **** 7811')

  // The third card is picked while the first card's switch is used. Were the switch to follow the
  // pick, 2211 would change instead of 7811.
  await pickCard(page, 2)
  await assertAccessible(page)
  await page.check('#toggle_0')
  await typeOtp(page)
  // Queued before the press, because the list that fails is the one fetched after the lock has
  // gone through.
  await sandbox('next', { interface: 'getCMSCardList', errors: [{ errorCode: 'CMS-DOWN' }] })
  await press(page, 'Confirm')
  await press(page, 'OK')
  assert.deepEqual([await statusOf(numbers.open), await statusOf(numbers.inactive)], ['locked', 'inactive'])
  assert.equal(await page.isChecked('#toggle_0'), true, 'a lost list does not take the cards away')

  // The pick was made in the savings account. The other account holds just 3311, so the service
  // must now show that card and not 2211.
  await pick(page, 'accno_opener', current)
  assert.deepEqual(await shown(page), ['3311'])
  await openHotlist(page)
  assert.match(await page.innerText('#cardNum'), /3311$/, 'the pick has not outlived its account')
})

test('who has picked none of several cards has chosen none: nothing is blocked for good by itself', async () => {
  const page = await openHub()
  await openHotlist(page)
  assert.deepEqual([await page.innerText('#cardNum'), await page.locator('.card-pick :checked').count()], ['', 0])
  await press(page, 'Confirm with OTP')
  await isRefused(page, /choose one/)
  assert.match(await faultOf(page, 'Remarks'), /./)
  await giveReason(page)
  await press(page, 'Confirm with OTP')
  // The reason is complete by now, so the missing card is the one thing left that can hold the
  // request back.
  assert.equal((await sent('updateCMSCardStatus')).length, 0)
  await pick(page, 'cardNum_opener', '2211')
  await press(page, 'Confirm with OTP')
  await typeOtp(page)
  assert.match(await page.innerText('#hotListpage2_main_div'), /2211/)
})

test('the card that is framed, in the field, at the sign-off and in the request is one card', async () => {
  const page = await openHub()
  await pickCard(page, 2)
  await openHotlist(page)
  assert.match(await page.innerText('#cardNum'), /2211$/)
  // Picking on the service page itself has to move the field from 2211 to 1111; the wait allows
  // for the field being redrawn.
  await pickCard(page, 1)
  await page.locator('#cardNum', { hasText: '1111' }).waitFor()

  await press(page, 'Confirm with OTP')
  await isRefused(page, /choose a reason/)
  assert.match(await faultOf(page, 'Remarks'), /./)
  await giveReason(page)
  await press(page, 'Confirm with OTP')
  // The OTP entry must be open before Back is pressed, so that the return from it is what gets
  // tested: field and frame should both still hold 1111.
  await page.locator('#otp1').waitFor()
  await press(page, 'Back')
  await page.locator('#cardNum', { hasText: '1111' }).waitFor()
  assert.equal(await page.locator('.card-pick input').nth(1).isChecked(), true)
  await press(page, 'Confirm with OTP')
  await typeOtp(page)
  assert.match(await page.innerText('#hotListpage2_main_div'), /4000 \*{4} \*{4} 1111/)
  await press(page, 'Block this card permanently')
  await page.locator('#hotListpage3_main_div', { hasText: '1111' }).waitFor()

  // The screen masks the number, but the request carries it in full. The last update is the one
  // compared, with the contact data taken from the bank's own record.
  const { mobile, email, number } = await atBank()
  const msgBdy = { AccNbHl: savings, cardNb: numbers.locked, desc: '', adnlDtl: '', cardTrnTp: 'B' }
  assert.equal(
    wire((await sent('updateCMSCardStatus')).at(-1)!.body),
    wire({
      GenOTP: { mobile, emailid: email, custucic: number },
      RequestJson: { updateCMSCardStatusRequest: { msgBdy, msgHdr: {} } },
    }),
  )
  await press(page, 'Back to my cards')
  await arrived(page, 'UIUX_DebitCardMain')
  assert.deepEqual(await shown(page), ['7811', '2211'])
})

test('who has blocked the only card finds that none is left, and no error', async () => {
  const page = await openHub({}, 'nri')
  await openHotlist(page)
  await giveReason(page)
  await press(page, 'Confirm with OTP')
  await typeOtp(page)
  await press(page, 'Block this card permanently')
  await press(page, 'Back to my cards')
  // Waiting for this text comes first: a check that no popup is visible would pass on a page that
  // has not finished loading.
  await page.getByText('You have no debit card.').waitFor()
  await isFree(page)
  assert.equal(await page.isVisible('#popup_ok'), false)
})

test('nothing but a pick changes the card: not the keyboard on its way to the form, not the window', async () => {
  const page = await openHub()
  await pickCard(page, 0)
  await openHotlist(page)
  await page.focus('#cardNum_opener')
  // Tabs on until the focus is inside the reasons, crossing whatever controls lie between. The
  // loop has no limit of its own, so a focus that never arrives there would hang the test.
  while (!(await page.locator('#Reason :focus').count())) await page.keyboard.press('Tab')
  // Unmasking the third card and narrowing the window both touch the cards without being a pick;
  // the block must still hit the first one.
  await page.click('#cardEye_2')
  await page.setViewportSize({ width: 700, height: 800 })
  await giveReason(page)
  await press(page, 'Confirm with OTP')
  await typeOtp(page)
  await press(page, 'Block this card permanently')
  await page.locator('#hotListpage3_main_div').waitFor()
  const { open, locked, inactive } = numbers
  assert.deepEqual(await Promise.all([open, locked, inactive].map(statusOf)), ['hotlisted', 'locked', 'inactive'])
})

test('a card that the bank unlocks late does not go on looking locked, on the hub or on a service', async () => {
  // The hub and the service have separate OTP boxes, and on the service the code must first be
  // asked for with a button.
  for (const [box, onService] of [
    ['#otp1', false],
    ['#totp1', true],
  ] as const) {
    const page = await openHub()
    if (onService) await openHotlist(page)
    await page.uncheck('#toggle_1')
    if (onService) await page.locator('#sendotprow1_navbar_ul button').first().click()
    await typeDigits(page, box, '123456')
    // The answer is dropped and the bank acts when released, so the page has to cope with an
    // outcome it cannot know yet.
    await sandbox('next', { interface: 'ConsumerValNProcess', drop: true, act: 'on release' })
    await press(page, 'Confirm')
    await read(page, /may have gone through.*Look at the card/)
    // The bank has not unlocked anything so far, so the switch has to return to locked.
    await page.locator('#toggle_1:checked').waitFor()
    if (!onService) {
      // Behind the panel of another try, which is then given up.
      await page.uncheck('#toggle_1')
      await page.locator('#otp1:visible').waitFor()
    }
    await sandbox('release', { interface: 'ConsumerValNProcess' })
    // Waits until the stored list no longer contains "DC", which shows that the late unlock has
    // reached the page. Cancelling earlier on the hub would test the closing panel and not the new
    // list.
    await page.waitForFunction(() => !/"DC"/.test(morvane.app.retrieveContent('CMSCARDLISTRES') ?? ''))
    if (!onService) await press(page, 'Cancel')
    await page.locator('#toggle_1:not(:checked)').waitFor()
  }
})

test('a stolen card is blocked on a line so bad that the cards cannot be listed', async () => {
  const page = await openHub()
  await pickCard(page, 2)
  await openHotlist(page)
  // The page's timers are under the test's control from here, so it must be installed before the
  // lock is tried and a timer is started.
  await page.clock.install()
  await page.uncheck('#toggle_1')
  await page.locator('#sendotprow1_navbar_ul button').first().click()
  await typeDigits(page, '#totp1', '123456')
  const lists = async (): Promise<number> => (await sent('getCMSCardList')).length
  const loseList = (): Promise<unknown> => sandbox('next', { interface: 'getCMSCardList', errors: [] })
  await loseList()
  await sandbox('next', { interface: 'ConsumerValNProcess', drop: true, act: 'on release' })
  await press(page, 'Confirm')
  await read(page, /may have gone through/)
  await giveReason(page)
  assert.equal(await page.locator('.lock-switch:visible').count(), 0, 'nobody knows what is locked')
  // The count is taken before time moves on. After three seconds of page time the clock goes
  // forward in steps of 10 ms until one more list has been requested, which is the one set up to
  // be lost.
  const before = await lists()
  await loseList()
  await page.clock.runFor(3000)
  while ((await lists()) === before) await page.clock.runFor(10)
  await allAnswered(page)
  await press(page, 'Confirm with OTP')
  await typeOtp(page)
  await press(page, 'Block this card permanently')
  await page.locator('#hotListpage3_main_div', { hasText: '2211' }).waitFor()
  // 2211 was picked before the lists were lost, and it is still the card that gets blocked.
  assert.equal(await statusOf(numbers.inactive), 'hotlisted')
})

test('a service without a card leads to the cards: whoever comes by the search does not mean the last one', async () => {
  const page = await openHub()
  await pickCard(page, 0)
  await openHotlist(page)
  for (const words of ['stolen', 'forgotten debit card PIN']) {
    await page.evaluate(() => morvane.app.searchModal?.())
    // The search words are typed once the index has entries; before that there would be no result
    // to click.
    await page.waitForFunction(() => searchArrayObj.length > 0)
    await page.fill('#searchWords', words)
    await page.click('.search-results button:visible')
    await arrived(page, 'UIUX_DebitCardMain')
  }
})

test('the lock on that screen has an OTP entry of its own, and never blocks for good', async () => {
  const page = await openHub()
  await openHotlist(page)
  await page.check('#toggle_0')
  await page.locator('#sendotprow1_navbar_ul button').first().click()
  await typeDigits(page, '#totp1', '123456')
  await press(page, 'Confirm')
  await press(page, 'OK')
  // The reason form and this switch share a page, so the exact status matters: locked can be
  // undone by the switch, hotlisted is the permanent block.
  assert.equal(await statusOf(numbers.open), 'locked')
})

test('a face blocks the card that is on the phone’s page', async () => {
  const page = await openHub({ layout: 'phone', device: 'user=face' }, 'face')
  // void keeps Playwright from having to send the whole global object back as the result.
  await page.evaluate(() => void Object.assign(globalThis, { loginMode: 'MPIN', lFrsReg: true }))
  await openHotlist(page)
  assert.deepEqual(await shown(page), ['7822'])
  // Whatever is stored later, the page's card is the order's.
  await page.evaluate(() => morvane.app.storeContent('CardNumber', '4000001234561122'))
  await giveReason(page)
  await assertAccessible(page)
  await press(page, 'Confirm with face')
  await press(page, 'Take the picture')
  await page.locator('#hotListpage3_main_div', { hasText: '7822' }).waitFor()
  // The card is looked up under the face customer, since statusOf searches the default one.
  assert.equal((await atBank('face')).cards[0]!.status, 'hotlisted')
})

test('the phone keeps its card in view and names the OTP; who left before the answer reads of the block', async () => {
  const page = await openHub({ layout: 'phone' })
  const nextCard = (): Promise<void> => swipe(page, { x: 330, y: 300 }, { x: -220, y: 0 })
  await nextCard()
  await page.locator('.deck-cards .active', { hasText: '1111' }).waitFor()
  // The service is pressed while the cards still move.
  await nextCard()
  // The first round starts while the swipe to the third card is still running; the second starts
  // from the hub reached by the back button. Both must land on 2211.
  for (const service of ['Set a new PIN', 'Block a card permanently']) {
    await way(page, service)
    // shown reads every visible card number, so the hub has to be gone before the service's single
    // card can be checked.
    await page.locator('#scr_UIUX_DebitCardMain_main').waitFor({ state: 'detached' })
    assert.deepEqual(await shown(page), ['2211'])
    await pressBack(page)
    await arrived(page, 'UIUX_DebitCardMain')
    assert.equal(await page.isDisabled('.deck-next'), true, 'the last card is in view')
  }
  // Two steps back lead from the third card, 2211, to the first, 7811.
  await press(page, 'Previous card')
  await press(page, 'Previous card')
  await openHotlist(page)
  await giveReason(page)
  const pressed = await page.getByRole('button', { name: 'Confirm with OTP' }).boundingBox()
  await press(page, 'Confirm with OTP')
  await page.fill('#otpbox', '123456')
  const last = (await page.getByRole('button', { name: 'Block this card permanently' }).boundingBox())!
  // The final button must end above where the earlier one began, so the two areas cannot overlap.
  assert.ok(last.y + last.height < pressed!.y, 'a second press on the same spot blocks nothing')
  assert.equal(
    await page.innerText('#refNum:visible'),
    await page.evaluate(() => morvane.app.retrieveContent('referenceno')),
  )

  const answer = await holdAnswer('ConsumerValNProcess')
  // Listening starts before the press; a request that left in between would otherwise be missed.
  // Leaving the page then happens after the order has gone out and before its answer is let
  // through.
  const goneOut = page.waitForRequest((request) => request.postData()?.includes('ConsumerValNProcess') === true)
  await press(page, 'Block this card permanently')
  await goneOut
  await page.evaluate(() => morvane.util.launchScreen('UIUX_DebitCardMain'))
  await page.locator('#scr_UIUX_CardHotlist_main').waitFor({ state: 'detached' })
  await answer()
  await read(page, /request has been accepted/)
  // With 7811 blocked, 1111 moves up to place 0.
  await page.locator('#DebitCrd__mskCardNb_0', { hasText: '1111' }).waitFor()
})

neverTwice({
  order: 'blocking a card permanently',
  // Stops at the final button and returns it unpressed. One step from the first card makes 1111
  // the card in view, which is why the count below looks at that number.
  reach: async () => {
    const page = await openHub({ layout: 'phone' })
    await signedInByFace(page)
    await press(page, 'Next card')
    await openHotlist(page)
    await giveReason(page)
    await press(page, 'Confirm with MPIN')
    await typeMpin(page)
    return page.getByRole('button', { name: 'Block this card permanently' })
  },
  carriedBy: 'validateMpinFRS',
  // A card is either hotlisted or not, so this yields 0 or 1; that a second request was sent would
  // not show in it.
  timesDone: async () => Number((await statusOf(numbers.locked)) === 'hotlisted'),
  shows: async (page) => {
    await page.locator('#unknownrow_main_div', { hasText: '1111' }).waitFor()
    await press(page, 'Back to my cards')
    await page.locator('#cardHub #toggle_0').waitFor()
    await arrived(page, 'UIUX_DebitCardMain')
    assert.deepEqual(await shown(page), ['7811', '2211'])
  },
})
