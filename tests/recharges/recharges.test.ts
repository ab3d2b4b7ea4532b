/*
 * Drives the mobile, DTH and data card recharge screens in a browser page, then holds what the
 * customer reads against the requests that were sent and what the bank has on record. Web tests
 * enter through openOnWeb. dataCard goes on from there through toOtp and stops with the OTP typed,
 * so a test has just Pay now left to press, and neverTwice gets its button the same way. Answers
 * are queued in the sandbox or held back before the step that asks for them, since a later call
 * would miss the request. Tests that open the landing page as another user reset the sandbox
 * first.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import type { PaymentsHubOps } from '../../scripts/app/bills/UIUX_PaymentsRecharge'
import { assertAccessible } from '../accessibility'
import { allAnswered, atBank, changeAtBank, holdAnswer, read, sandbox, sent, speakInOtherWords } from '../app'
import { openHub, shows } from '../bills/bills'
import { faultOf, refusal, typeByKeys } from '../fields'
import { neverTwice } from '../orders'
import { arrived, pick, pickUnanswered, press, signedInByFace, typeMpin, typeOtp, way, wire } from '../steps'
import { current, open, openLanding, savings } from '../transfers/transfers'
import { askForDth } from './steps'

// Awaited at the top level, so it has finished before the first test below is registered.
await speakInOtherWords()

/**
 * Takes the element id of a hub entry, without the #. The tab is clicked first because the entries
 * are reached through it.
 */
async function openOnWeb(entry: string): Promise<Page> {
  const page = await openHub()
  await page.click('#billtype_col_tab__tab__ul__1')
  await page.click(`#${entry}`)
  return page
}
/**
 * Expects a filled form and leaves the OTP typed but the order unpaid. The terms come first, as
 * Continue is refused without them, and the OTP is typed only once the page says that one was
 * sent.
 */
async function toOtp(page: Page): Promise<void> {
  await page.check('#Checkboxterms')
  await press(page, 'Continue')
  await press(page, 'Confirm with OTP')
  await page.locator('.code-sent', { hasText: 'sent an OTP' }).waitFor()
  await typeOtp(page)
}
/**
 * Leaves the page one press of Pay now short of an order for 60 rupees. The number decides how
 * that order ends: 78888 is paid but fails at the operator, 70000 is refused.
 */
async function dataCard(number: string, from = savings): Promise<Page> {
  const page = await openOnWeb('DataCardTransaction')
  await page.fill('#DataCardNumber', number)
  await pick(page, 'operatorType_opener', 'Vayu Data')
  await pick(page, 'locationId_opener', 'Karnataka')
  await pick(page, 'AccNumber_opener', from)
  // Zero is tried on the way: Tab leaves the field, which brings out its fault, and 60 then
  // replaces the amount before toOtp goes on.
  await page.fill('#Amount', '0.00')
  await page.keyboard.press('Tab')
  assert.match(await faultOf(page, 'Amount'), /above zero/)
  await page.fill('#Amount', '60')
  await toOtp(page)
  return page
}
/**
 * Reads the latest recharge order and throws if none was sent. Both this and order pass through
 * wire, so the tests compare two strings.
 */
const ordered = async (): Promise<string> => wire((await sent('RechargeDigiCorporate')).at(-1)!.body.RequestJson)
const order = (msgBdy: object): string => wire({ rechargeDigiCorporateRequest: { msgHdr: {}, msgBdy } })

test('a whole mobile number brings its operator, a plan the amount, and the MPIN pays it once', async () => {
  const page = await openHub({ layout: 'phone' })
  await signedInByFace(page)
  await page.click('#transferGridColumn__tab__ul__1')
  // Held before the screen opens, so the customer can type a number while the lists are still on
  // their way.
  const lists = await holdAnswer('LOVQueryDetail')
  await press(page, 'Mobile')
  await arrived(page, 'UIUX_MobileRecharge')
  await page.fill('#mobileNumber1', '919845012344')
  // Held before the second number goes in. The lookup for 919845012343 is let through only after
  // Browse plans is pressed, so the plans are asked for while the operator is still unknown.
  const operator = await holdAnswer('MNPDetails')
  await page.fill('#mobileNumber1', '919845012343')
  await lists()
  await page.fill('#Reamt', '50')
  await press(page, 'Browse plans')
  await operator()
  await way(page, 'Calls and 1 GB a day')
  // The plan's amount is not the customer's own: they type over it.
  await page.click('#Reamt')
  // The field is not cleared first. The receipt's 199.00 further down holds only if these keys
  // replaced the plan's amount instead of joining it.
  await page.keyboard.type('199')
  assert.equal(await page.innerText('#operatorSelectedValue'), 'Jyoti Mobile', 'not that of the number before')
  await page.check('#Checkboxterms')
  await assertAccessible(page)

  // This is 91 and eight digits, two short of a whole number, so Continue has to refuse it. The
  // operator is picked by hand meanwhile, to see whether the next lookup overwrites it.
  await page.fill('#mobileNumber1', '9198450123')
  await pick(page, 'operatorSelectedValue_opener', 'Tara Cellular')
  await press(page, 'Continue')
  await page.getByText('Enter all ten digits').waitFor()
  await page.fill('#mobileNumber1', '919845012344')
  // What the customer has chosen stays.
  await page.locator('#areaSelectedValue', { hasText: 'Tamil Nadu' }).waitFor()
  await press(page, 'Continue')
  await press(page, 'Confirm with MPIN')
  await typeMpin(page)
  await press(page, 'Pay now')
  // The balance of 9,801.00 is 10,000.00 less the 199.00 paid. The s flag lets the pattern run
  // across the lines of the receipt.
  assert.match(await page.locator('.receipt:visible').innerText(), /199\.00.*Tara Cellular\s+919845012344.*9,801\.00/s)
  assert.equal(await page.locator('.modalscreen.open').count(), 0)
  await allAnswered(page)
  const { recharges, rechargeLog } = await atBank()
  assert.equal(recharges.length, 1)
  // The log has the ten digits 9845012344, without the 91 that the field and the receipt show.
  assert.match(wire(rechargeLog.at(-1)), /"M".*"N".*"9845012344".*"199".*"MOBILE".*"SUCCESS".*"MB"/)
})

test('a number that is typed as people type it is recharged, and never a part or a shift of it', async () => {
  const page = await openOnWeb('prepaidMobRech')
  // Makes the next lookup fail. That must end in a hint to choose by hand, with neither an error
  // mark on the number nor a popup over it.
  await sandbox('next', { interface: 'MNPDetails', errors: [{ errorCode: 'DOWN' }] })
  await typeByKeys(page, { mobileNumber1: '919845012343' }, { atPersonsPace: true })
  await page.locator('#mobileNumber1_hint', { hasText: /choose operator and circle yourself/ }).waitFor()
  assert.equal(await page.getAttribute('#mobileNumber1', 'aria-invalid'), null, 'nothing is wrong with the number')
  assert.equal(await page.locator('#popup_container').count(), 0, 'nothing opens over the typing')
  // The left value is typed and the right one is what the field must then show. For example,
  // 098450 12344 loses its 0 and its space and gains 91. The eight digits of the first row gain 91
  // too but stay incomplete.
  for (const [typed, stands] of [
    ['98450123', '9198450123'],
    ['919845012344', '919845012344'],
    ['+91 98450-12344', '919845012344'],
    ['098450 12344', '919845012344'],
    ['9845012344', '919845012344'],
  ] as const) {
    await page.fill('#mobileNumber1', '')
    await typeByKeys(page, { mobileNumber1: typed }, { atPersonsPace: true })
    assert.equal(await page.inputValue('#mobileNumber1'), stands, typed)
    const isMarked = (await page.getAttribute('#mobileNumber1', 'aria-invalid')) === 'true'
    // A whole number has twelve characters, 91 and ten digits. The first row ends at ten
    // characters and is the one that must be marked.
    assert.equal(isMarked, stands.length < 12, typed)
  }
  // Typing 919845012344 passes through 9198450123, which is itself ten digits long. Had that been
  // looked up, it would stand here as a third number. The Set drops repeats and keeps the order of
  // first asking.
  const asked = (await sent('MNPDetails')).map(({ body }) => /"MobileNo":"(\d+)"/.exec(wire(body))?.[1])
  assert.deepEqual([...new Set(asked)], ['9845012343', '9845012344'], 'nobody else is looked up on the way')
})

test("a DTH recharge reaches the operator's minimum, goes in whole rupees, and has its coupons and its history", async () => {
  const page = await openOnWeb('dthTreansaction')
  await page.fill('#subsciberNumber1', 'A9999')
  await pick(page, 'operatorSelectedValue_opener', 'Akash Dish')
  await pick(page, 'areaSelectedValue_opener', 'Tamil Nadu')
  // One paisa under the minimum of 100 rupees. The next amount, 100.75, is over it but not whole,
  // and it must stay as typed instead of being rounded.
  await page.fill('#Reamt', '99.99')
  await page.keyboard.press('Tab')
  assert.match(await faultOf(page, 'Reamt'), /₹100/)
  await page.fill('#Reamt', '100.75')
  await page.keyboard.press('Tab')
  assert.match(await faultOf(page, 'Reamt'), /whole rupees/)
  assert.equal(await page.inputValue('#Reamt'), '100.75')
  await page.fill('#Reamt', '100')
  await toOtp(page)
  await press(page, 'Pay now')
  // The 100 rupees have already left the balance, 10,000.00 to 9,900.00, although the recharge is
  // still pending.
  assert.match(await page.locator('.receipt:visible').innerText(), /100\.00.*Pending.*9,900\.00/s)
  assert.equal(
    await ordered(),
    order({
      mbl: 'A9999',
      prvdr: 'Akash Dish',
      amt: '100',
      svcTp: 'D',
      isPstpd: '',
      dbtrAcct: savings,
      txnDesc: 'DTH Recharge',
    }),
  )

  await allAnswered(page)
  const trms = '<ol class="x"><li><a href="javascript:x()">Once</a><img src="x"><script>x()</script></li></ol>'
  // Twelve coupons, Shop 0 to Shop 11, fill two pages of five and a third of two. The loop below
  // therefore waits for Shop 4 and Shop 9, the last of their pages, before it goes to the next.
  const getCouponsForClientsResp = Array.from({ length: 12 }, (_, at) => ({
    brndNm: `Shop ${at}`,
    cpnCd: `C${at}`,
    trms,
  }))
  const getDigiCouponsForClientsResponse = { msgHdr: { rslt: 'OK' }, msgBdy: { getCouponsForClientsResp } }
  await sandbox('next', { interface: 'ShowGiftCoupons', body: { getDigiCouponsForClientsResponse } })
  await press(page, 'Gift coupons')
  for (const last of [4, 9]) {
    await page.getByText(`Shop ${last}`).waitFor()
    await page.click('#fgp_ShowGiftCoupons_next_btn')
  }
  await way(page, 'Shop 11')
  assert.equal(await page.innerText('#couponCode'), 'C11')
  // Of the terms, the list and its text remain. The class, the link around "Once" and the image
  // are gone, and the script is gone together with its content.
  assert.equal(await page.innerHTML('#couponTerms'), '<ol><li>Once</li></ol>')
  assert.match(wire((await sent('ShowGiftCoupons'))[0]!.body), /"TN".*"D".*"Akash Dish"/)

  await page.click('#couponDetails_main_div .modaltoggle')
  await press(page, 'Back')
  await way(page, 'Recharge history')
  await page.getByRole('row', { name: /A9999.*Pending/ }).waitFor()
})

test('who has paid for a recharge that the operator did not carry out reads so', async () => {
  const page = await dataCard('78888')
  await press(page, 'Pay now')
  await page.getByText('The amount you paid will come back to your account').waitFor()
  assert.match(await page.locator('.receipt:visible').innerText(), /60\.00.*Failed/s)
  // Counts visible elements only, so a heading or links that are in the page but hidden do not
  // fail the test.
  assert.equal(
    await page.locator('.receipt-head :is(.icon, h2):visible, .receipt-links:visible').count(),
    0,
    'no good news',
  )
  await press(page, 'Close')
})

test("a data card that the operator refuses brings the form back, and the hub's query opens the history", async () => {
  const page = await dataCard('70000')
  await press(page, 'Pay now')
  await read(page, /does not know this number/)
  await shows(page, 'details')
  // The order did go out before the refusal. It names the operator as operatorType, where the DTH
  // order has prvdr, and it has no isPstpd.
  assert.equal(
    await ordered(),
    order({
      mbl: '70000',
      operatorType: 'Vayu Data',
      amt: '60',
      svcTp: 'R',
      dbtrAcct: savings,
      txnDesc: 'Data Card Recharge',
    }),
  )
  await press(page, 'Cancel')
  await page.locator('#DataCardTransaction.active').waitFor()
  await page.evaluate(() => (morvane.app as unknown as PaymentsHubOps).launchRecentTransaction())
  await page.getByText('7012345678').waitFor()
})

test('whom the bank allows no recharges at all is refused, whatever it says of the single kinds', async () => {
  await sandbox('reset')
  const page = await openLanding({}, 'mandate')
  await allAnswered(page)
  // Done after allAnswered, so that no answer to the landing page is still under way when the
  // page's state is changed.
  await page.evaluate(() => {
    NreScreenStatus = {}
    morvane.app.setRefreshContext()
  })
  // Balances are counted in paise: 4_321_00 is what the screen shows as 4,321.00.
  await changeAtBank({ user: 'mandate', accounts: { '10200100012101': { balance: 4_321_00 } } })
  // Both answers are held before the screen opens, so the account is picked while neither balances
  // nor rights are known. Releasing them one after the other checks that neither answer undoes the
  // pick.
  const [tellBalances, tellRights] = [
    await holdAnswer('Customer360SummaryView'),
    await holdAnswer('NreNroCheckingAccounts'),
  ]
  await open(page, 'UIUX_DTHRecharge')
  await pickUnanswered(page, 'selectedFromAccNum_opener', '10200100012102')
  await tellBalances()
  // Waits for the note to be attached, because waitFor would otherwise insist on its being
  // visible.
  await page.locator('#selectedFromAccNum_opener_note', { hasText: '4,321.00' }).waitFor({ state: 'attached' })
  await tellRights()
  await page.locator('#selectedFromAccNum', { hasText: '10200100012102' }).waitFor()

  await page.evaluate(() => {
    // The general entry forbids while the one for DTH allows. The refusal after Continue shows
    // that the general one wins.
    NreScreenStatus = { RECHARGE: { status: 'Disallowed' }, 'RECHARGE-DTH': { status: 'Allowed' } }
  })
  await open(page, 'UIUX_DTHRecharge')
  await askForDth(page)
  await read(page, /Only the account holder/)
})

test('who has no account to pay from reads so before filling in a recharge, and again at its end', async () => {
  await sandbox('reset')
  const page = await openLanding({}, 'depositor')
  await open(page, 'UIUX_DTHRecharge')
  await page.locator('.hint', { hasText: 'You have no savings or current account' }).waitFor()
  // The hint stood there before anything was filled in. askForDth ends with Continue, which must
  // bring the same words as an error at the field.
  await askForDth(page)
  await page.locator('.field-error', { hasText: 'You have no savings or current account' }).waitFor()
})

test('who has made no recharge and paid no bill reads so, by whichever code the bank says it', async () => {
  await sandbox('reset')
  const page = await openLanding({}, 'depositor')
  // The two codes differ in their separators and their number but must read the same. Each round
  // queues its own error and goes back, so the history is opened afresh for the second.
  for (const errorCode of ['MRV_FM_EX_038', 'MRV-FM-EX-006']) {
    await sandbox('next', { interface: 'rechargeList', errors: [{ errorCode }] })
    await page.evaluate(() => morvane.util.launchScreen('UIUX_RechargeHistory'))
    await page.locator('#scr_UIUX_RechargeHistory_main').getByText('There are no recharges to show.').waitFor()
    assert.equal(await page.locator('#popup_container').count(), 0)
    await press(page, 'Back')
    await arrived(page, 'UIUX_PaymentsRecharge')
  }
  await open(page, 'UIUX_PaymentHistory')
  await press(page, 'Show payments')
  await page.getByText('There are no entries in this period.').waitFor()
})

test('on the phone, the line that asks for the terms does not lie below the button', async () => {
  const page = await openLanding({ layout: 'phone' })
  await open(page, 'UIUX_DTHRecharge')
  // Filled in here without askForDth, because that ticks the terms and this test needs them left
  // out.
  await page.fill('#subsciberNumber1', 'A1234')
  await pick(page, 'operatorSelectedValue_opener', 'Akash Dish')
  await pick(page, 'areaSelectedValue_opener', 'Tamil Nadu')
  await page.fill('#Reamt', '100')
  await press(page, 'Continue')
  assert.match(await refusal(page), /terms/)
  // Asks what lies at the middle of the line. If a button covers that point, the button is
  // returned and contains gives false. Outside the viewport the result is null, which gives false
  // as well.
  const isSeen = (line: Element): boolean => {
    const { left, right, top, bottom } = line.getBoundingClientRect()
    return line.contains(document.elementFromPoint((left + right) / 2, (top + bottom) / 2))
  }
  assert.ok(await page.locator('#Checkboxterms_error').evaluate(isSeen))
})

test("the phone's menu filters the history for one opening", async () => {
  const page = await openHub({ layout: 'phone' })
  await page.evaluate(() => morvane.util.launchScreen('UIUX_DataCardMenu'))
  await page.locator('#Datacardrow_main_div').getByRole('button', { name: 'Recharge history' }).click()
  await page.getByText('Vayu Data').waitFor()
  // count does not wait, so it has to come after the list is known to be there by its Vayu Data
  // entry. The second opening, from elsewhere, must show Akash Dish again.
  assert.equal(await page.getByText('Akash Dish').count(), 0)
  await press(page, 'Back')
  await way(page, 'Recharge history')
  await page.getByText('Akash Dish').waitFor()
})

neverTwice({
  order: 'a recharge',
  // Pays from the other account, current, and hands over the button unpressed. The statement entry
  // looked for below is the txnDesc that a data card order carries.
  reach: async () => (await dataCard('7012345678', current)).getByRole('button', { name: 'Pay now' }),
  carriedBy: 'ConsumerValNProcess',
  timesDone: async () => (await atBank()).recharges.length,
  found: { by: 'Account statement', as: 'Data Card Recharge' },
})
