/*
 * Covers billers that the customer keeps at the bank: registering, paying in full or in part,
 * deleting, and what happens when an answer is lost. The web tests start at the hub, the phone
 * tests at the menu of bills, and both end by comparing the receipt or list with the requests sent
 * or the state of the sandbox bank. Two helpers take the phone to a bill and sign a card payment
 * up to the last press. The last two tests look at the list of billers and at the window opened by
 * a token.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import type { PaymentsHubOps } from '../../scripts/app/bills/UIUX_PaymentsRecharge'
import { assertAccessible } from '../accessibility'
import { allAnswered, atBank, pressBack, read, sandbox, sent } from '../app'
import { enter, faultOf, isRefused } from '../fields'
import { answerLost } from '../orders'
import { arrived, pick, press, typeOtp, way, wire } from '../steps'
import { current } from '../transfers/transfers'
import { openBillMenu, openHub, shows } from './bills'

test('a biller is registered with the fields that it asks for, and a refusal leaves them filled', async () => {
  const page = await openHub()
  await way(page, 'Register a biller')
  // Nothing is chosen yet, so the first step must hold the customer back.
  await press(page, 'Continue')
  await read(page, /choose a category/)
  await press(page, 'Insurance')
  await assertAccessible(page)
  await press(page, 'Continue')
  await press(page, 'Register the biller')
  await isRefused(page, /choose a biller/)
  await pick(page, 'Biller__billerIdDesc_opener', 'Lifeline Insurance')
  // This biller sets its fourth field to P. After the change to Suraksha Life that value must not
  // stay behind: the request below carries Monthly there, although the test never fills that
  // field.
  assert.equal(await page.inputValue('#Biller__AuthRef4'), 'P')
  await pick(page, 'Biller__billerIdDesc_opener', 'Suraksha Life')
  const answers = { 1: '12345', 2: 'M. Krishnan', 3: 'meera@example.org', 5: '1990' }
  for (const [place, value] of Object.entries(answers)) await page.fill(`#Biller__AuthRef${place}`, value)
  await page.fill('#Biller__shortName', 'home-1')
  await assertAccessible(page)
  // The first policy number is too short. The second has the right length but is unknown to the
  // biller. Only this one field is typed again each time, so the registration at the end succeeds
  // only if the refusals left the others filled.
  for (const [policy, hear, words] of [
    ['12345', isRefused, /must have 9 digits/],
    ['123456789', read, /does not know this consumer/],
  ] as const) {
    await page.fill('#Biller__AuthRef1', policy)
    await press(page, 'Register the biller')
    await hear(page, words)
  }
  // These are Devanagari digits for 123456781. The request must carry them as ASCII digits.
  await page.fill('#Biller__AuthRef1', '१२३४५६७८१')
  await press(page, 'Register the biller')
  const receipt = await shows(page, 'success')
  const { number, billers } = await atBank()
  assert.match(receipt, new RegExp(`${billers.at(-1)!.id}.*HOME-1.*Suraksha Life`, 's'))
  // The last request is taken because the earlier attempt may have sent one too. Replacing the
  // category's capitals lets either spelling pass, while the nickname must have become HOME-1.
  assert.equal(
    wire((await sent('AddBiller')).at(-1)!.body.Biller).replace('INSURANCE', 'Insurance'),
    wire({
      billerId: 'SURLIF',
      shortName: 'HOME-1',
      AuthRef1: '123456781',
      AuthRef2: 'M. Krishnan',
      AuthRef3: 'meera@example.org',
      AuthRef4: 'Monthly',
      AuthRef5: '1990',
      userId: number,
      cat: 'Insurance',
    }),
  )
  await press(page, 'Done')
  await page.locator('#Addbiller.active').waitFor()
  await way(page, 'Register a biller')
  await press(page, 'Insurance')
  await press(page, 'Continue')
  await pick(page, 'Biller__billerIdDesc_opener', 'Suraksha Life')
  // The later key wins in the spread, so the second registration uses another policy number and
  // keeps the remaining answers.
  for (const [place, value] of Object.entries({ ...answers, 1: '123456782' }))
    await page.fill(`#Biller__AuthRef${place}`, value)
  await page.fill('#Biller__shortName', 'second')
  await press(page, 'Register the biller')
  // Goes straight from the receipt to the list, which must already contain the new biller.
  await press(page, 'Pay my bills')
  await page.locator('#scr_UIUX_ViewPayBills_main', { hasText: 'SECOND' }).waitFor()
})

test('the web pays the part of a registered bill that was typed on the summary, after a wrong OTP', async () => {
  const page = await openHub()
  await way(page, 'Pay my bills')
  // LANDLINE is selected before it is deleted, so that the check after the deletion can show that
  // the selection went with it.
  await way(page, 'LANDLINE')
  await assertAccessible(page)
  await page.locator('li', { hasText: 'LANDLINE' }).getByRole('button', { name: 'Delete' }).click()
  await read(page, /delete the biller LANDLINE/)
  await read(page, /701102\s+has been deleted/)
  await page.locator('#fgp_billers_row_1:visible', { hasText: 'MY CARD' }).waitFor()
  // With the chosen biller gone, Continue must ask for one instead of going on with the deleted
  // entry.
  await press(page, 'Continue')
  assert.match(await faultOf(page, 'chosenBiller'), /choose a biller/)

  await way(page, 'Deccan Electricity')
  await press(page, 'Continue')
  await pick(page, 'AccNumber_opener', current)
  assert.equal(await page.inputValue('#BillerAmount'), '1,250.50')
  await press(page, 'Continue')
  // The amount can still be changed on the summary. Enter takes it over, and the page shows it
  // formatted as ₹900.00.
  await page.focus('#summ_partAmount')
  await page.keyboard.press('Control+A')
  await page.keyboard.type('900')
  await page.keyboard.press('Enter')
  await page.getByText('₹900.00').waitFor()
  // The keys go to whatever has the focus, and pressing the button moves it. Each round therefore
  // also needs the refusal to put the focus back into the amount. The empty value must be refused
  // just like zero, not read as the full sum.
  for (const typed of ['0', '', '0']) {
    await page.keyboard.press('Control+A')
    await page.keyboard.press('Delete')
    await page.keyboard.type(typed)
    await press(page, 'Confirm with OTP')
    await isRefused(page, /₹1 or more/)
  }
  await page.keyboard.press('Control+A')
  await page.keyboard.type('1100x')
  await press(page, 'Confirm with OTP')
  await isRefused(page, /in digits/)
  // Removes the x and leaves 1100, which works only if the cursor is still at the end of the text.
  await page.keyboard.press('Backspace')
  await press(page, 'Confirm with OTP')
  await page.locator('.code-sent', { hasText: 'sent an OTP' }).waitFor()
  // The wrong code must leave the payment open, so that the right one can be typed in the same
  // place without starting again.
  await typeOtp(page, '654321')
  await press(page, 'Pay now')
  await read(page, /not correct/)
  await typeOtp(page)
  await press(page, 'Pay now')
  // 1,250.50 less 1,100.00 leaves 150.50 to pay. The balance is in Indian grouping: 5,00,000.00
  // less 1,100.00 is 4,98,900.00.
  assert.match(await shows(page, 'success'), /payment is made.*1,100\.00.*Left to pay\s+₹150\.50.*HOME.*4,98,900\.00/s)
  await allAnswered(page)
  const { number, billLog } = await atBank()
  // One payment was sent in spite of the two codes, with the part that was typed and not the
  // 1,250.50 due. Unused fields go out as NA, where a bill paid once sends them empty.
  assert.deepEqual(
    (await sent('BillPay')).map(({ body }) => wire(body.Bill)),
    [
      wire({
        userId: number,
        customerId: number,
        paymentAmount: '1,100.00',
        bankRefNo: '',
        fromAccountNo: current,
        fromSolId: '9999',
        auth1: '4100200305',
        auth2: '2210',
        auth3: 'NA',
        auth4: 'NA',
        auth5: 'NA',
        billerId: 'DECELE',
        billerAccountId: '701101',
        nickName: 'HOME',
        billId: 'NA',
        billDueDt: 'NA',
        billDate: 'NA',
        billNumber: 'NA',
      }),
    ],
  )
  // The log marks this payment PAYBILL, where a bill paid without registration gets INSTABILL.
  assert.match(wire(billLog), /^\[\{[^{]*"PAYBILL".*"name":"HOME"\}\]$/)
})

/**
 * Works from the phone's menu only, and returns once the payment screen has arrived.
 */
async function openBill(page: Page, biller: string): Promise<void> {
  await way(page, biller)
  await press(page, 'Pay')
  await arrived(page, 'UIUX_ViewPayBills')
}

test('the phone says and offers what is due on a bill, how far the typed amount is from it, and when it is paid', async () => {
  const page = await openBillMenu()
  await openBill(page, 'Deccan Electricity')
  // The screen can be there before the amount due is, so the test waits for the value and not just
  // for the page.
  await page.waitForFunction(() => morvane.data.getElemValue('BillerAmount') === '1,250.50')
  assert.match(await shows(page, 'details'), /Amount due\s+₹1,250\.50/)
  await enter(page, { BillerAmount: '0' })
  assert.match(await faultOf(page, 'BillerAmount'), /above zero/)
  // 300 leaves 950.50 open and 1300 is 49.50 too much. 1250.5 equals the amount due, so no
  // difference is shown and the nickname follows directly.
  for (const [typed, difference] of [
    ['300', /Amount due\s+₹1,250\.50\s+Left to pay\s+₹950\.50/],
    ['1250.5', /Amount due\s+₹1,250\.50\s+Nickname/],
    ['1300', /Amount due\s+₹1,250\.50\s+More than is due\s+₹49\.50/],
  ] as const) {
    await enter(page, { BillerAmount: typed })
    await press(page, 'Continue')
    assert.match(await shows(page, 'summary'), difference)
    await pressBack(page)
  }
  // The form still holds 1300 from the last round, so more than the due amount is paid. Afterwards
  // the bill must count as settled and offer no amount.
  await press(page, 'Continue')
  await press(page, 'Confirm with OTP')
  await page.locator('.code-sent', { hasText: 'sent an OTP' }).waitFor()
  await typeOtp(page)
  await press(page, 'Pay now')
  await press(page, 'Done')
  await press(page, 'My bills')
  await openBill(page, 'Deccan Electricity')
  await page.getByText('No bill is due').waitFor()
  assert.equal(await page.inputValue('#BillerAmount'), '')
})

/** All but the last press. */
async function signForCard(page: Page): Promise<void> {
  await openBill(page, 'MY CARD')
  await page.fill('#BillerAmount', '300')
  await press(page, 'Continue')
  await press(page, 'Confirm with OTP')
  // Waits for the notice that the code was sent before typing it.
  await page.locator('.code-sent', { hasText: 'sent an OTP' }).waitFor()
  await typeOtp(page)
}

test('the phone asks for a bill only where the biller has bills, and a lost deletion fetches the list again', async () => {
  const page = await openBillMenu()
  await openBill(page, 'LANDLINE')
  assert.match(await shows(page, 'details'), /No bill is due/)
  assert.equal(await page.isVisible('#BillerAmount'), false, 'this biller takes nothing in advance')
  await pressBack(page)
  await arrived(page, 'UIUX_BillNestMenu')
  await signForCard(page)
  await press(page, 'Pay now')
  assert.match(await shows(page, 'success'), /300\.00.*Mayura Cards.*9,700\.00/s)
  // One request for the two billers: LANDLINE was asked about, while the card, which takes a
  // freely typed amount, was not.
  assert.equal((await sent('ViewBillPay')).length, 1)

  await press(page, 'Done')
  await press(page, 'My bills')
  await way(page, 'MY CARD')
  // The answer to the deletion is dropped, so the page cannot know whether it happened. It has to
  // say so and load the list again, which then shows that MY CARD is gone.
  await sandbox('next', { interface: 'DeleteBiller', drop: true })
  await press(page, 'Delete')
  await read(page, /delete the biller/)
  await read(page, /may have been made/)
  await page.locator('#fgp_billers_row_1:visible').waitFor()
  await page.getByRole('button', { name: 'MY CARD' }).waitFor({ state: 'hidden' })
})

/**
 * The quotes around the nickname make it match a whole value, not part of a longer one.
 */
const billers = async (nickname: string): Promise<number> =>
  (await atBank()).billers.filter((biller) => wire(biller).includes(`"${nickname}"`)).length

answerLost({
  order: 'the payment of a registered bill',
  reach: async () => {
    const page = await openBillMenu()
    await signForCard(page)
    return page.getByRole('button', { name: 'Pay now' })
  },
  carriedBy: 'ConsumerValNProcess',
  // Derives the count from the balance: after one payment, 10,000.00 less 9,700.00, divided by
  // 300.00, gives 1. A second payment would give 2.
  timesDone: async () => (10_000_00 - (await atBank()).accounts[0]!.balance) / 300_00,
  found: { by: 'Bill payment history', as: '300.00' },
})

answerLost({
  order: 'the registration of a biller',
  reach: async () => {
    const page = await openHub()
    await way(page, 'Register a biller')
    await press(page, 'Insurance')
    await press(page, 'Continue')
    await pick(page, 'Biller__billerIdDesc_opener', 'Suraksha Life')
    const answers = { 1: '123456781', 2: 'M. Krishnan', 3: 'meera@example.org', 5: '1990' }
    for (const [place, value] of Object.entries(answers)) await page.fill(`#Biller__AuthRef${place}`, value)
    // Typed in small letters but counted as LIFE below, because nicknames are stored in capitals.
    await page.fill('#Biller__shortName', 'life')
    return page.getByRole('button', { name: 'Register the biller' })
  },
  carriedBy: 'AddBiller',
  says: /may have been made/,
  timesDone: () => billers('LIFE'),
})

test('the list of billers is asked for again after a failure, and never after a success', async () => {
  const page = await openHub()
  await sandbox('next', {
    interface: 'UbpBillPay',
    errors: [{ errorCode: 'X', errorMessage: 'Closed for the night.' }],
  })
  await way(page, 'Pay a bill once')
  await read(page, /Closed for the night/)
  await way(page, 'Pay a bill once')
  // A service request has counted those that are open.
  await page.evaluate(() => morvane.app.storeContent('COUNT', 1))
  await press(page, 'Cancel')
  await way(page, 'Register a biller')
  await press(page, 'Electricity')
  await page.locator('.tile.active').waitFor()
  // One failure and one success make two. The tile of the chosen category is active by then, so
  // the registration has had its chance to ask again.
  assert.equal((await sent('UbpBillPay')).length, 2)
})

test("a token opens the network's site in a window that cannot reach ours, and only by a secure address", async () => {
  const page = await openHub()
  const enter = (): Promise<void> => page.evaluate(() => (morvane.app as unknown as PaymentsHubOps).getToken())
  // Only the address is wrong here, as the code and token are those of a success. The call must
  // end in a message and not in a window.
  const TokenResponse = { Code: '100', RedirectUrl: 'http://network.example/', Token: 'T' }
  await sandbox('next', { interface: 'getBBPSToken', body: { TokenResponse } })
  await enter()
  await read(page, /did not answer/)
  // Nothing is prepared for this second call, so the sandbox's own answer opens the site.
  // Listening and calling start together, as the page could otherwise open before anyone waits for
  // it.
  const [site] = await Promise.all([page.context().waitForEvent('page'), enter()])
  await site.getByText('You have left the bank').waitFor()
  assert.equal(await site.evaluate(() => window.opener as unknown), null)
})
