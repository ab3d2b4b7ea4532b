/*
 * Orders cash without a card, cancels such orders, and checks the outcome in the bank's list of
 * cash requests. A test opens the screen, fills the form, signs by OTP on the web or by MPIN on
 * the phone, and confirms. The account is changed at the bank midway to show which step asks
 * again. The last tests hand over a Confirm button that is ready to press, to check that a
 * repeated press or a lost answer does not order or cancel twice.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import type { CardlessOps } from '../../scripts/app/cardless/UIUX_CardlessWithdrawal'
import { assertAccessible } from '../accessibility'
import {
  allAnswered,
  type AppOptions,
  atBank,
  changeAtBank,
  holdAnswer,
  read,
  sandbox,
  sent,
  speakInOtherWords,
} from '../app'
import { enter, faultOf, isRefused, typeByKeys } from '../fields'
import { answerLost, neverTwice } from '../orders'
import { arrived, pick, press, signedInByFace, typeMpin, typeOtp } from '../steps'
import { openLanding, savings } from '../transfers/transfers'

await speakInOtherWords()

async function open(options: AppOptions = {}, before?: (page: Page) => Promise<unknown>): Promise<Page> {
  await sandbox('reset')
  const page = await openLanding(options)
  // Runs after the landing page is open but before the cash screen is, so a test can sign in,
  // change the account or prepare an answer that the screen will ask for on opening.
  await before?.(page)
  await press(page, options.layout === 'phone' ? 'Menu' : 'All services')
  await press(page, 'Cash without a card')
  return page
}

async function fill(page: Page, amount: string): Promise<void> {
  // The customer's number has to be on the screen before the form is filled.
  await page.locator('#registeredmob', { hasText: '+91' }).waitFor()
  await arrived(page, 'UIUX_CardlessWithdrawal')
  await pick(page, 'accInput_ul', savings)
  await page.check('#WithdrawalmodeAccno_option_self')
  await page.check('#agreementCheckBox')
  await enter(page, { witdrawalAmt: amount })
}

/**
 * Leaves Confirm to the caller, which may first change the account or press it in its own way.
 */
async function toOtp(page: Page): Promise<void> {
  await press(page, 'Continue')
  await page.locator('.code-sent', { hasText: /OTP/ }).waitFor()
  await typeOtp(page)
}
/**
 * The result is the first part of the id of the expected screen, which differs between an order
 * and a cancellation.
 */
async function signOff(page: Page, result: string): Promise<void> {
  await toOtp(page)
  await press(page, 'Confirm')
  await page.locator(`#${result}_main_div`).waitFor()
}
/**
 * Reduces each request to a short text such as "300" or "2000 cancelled", in the bank's own order
 * with the newest first.
 */
const requests = async (): Promise<string[]> =>
  (await atBank()).cashRequests.map(({ order, isCancelled }) => `${order.amount}${isCancelled ? ' cancelled' : ''}`)

test('cash is ordered for another person within the limits, and the request that was pressed is cancelled', async () => {
  const page = await open()
  const { mobile, number } = await atBank()
  // Just above the 5,000 allowed for one request.
  await fill(page, '5100')
  await page.keyboard.press('Tab')
  assert.match(await faultOf(page, 'witdrawalAmt'), /maximum for one request is ₹5,000/)
  await enter(page, { witdrawalAmt: '2000' })
  await page.check('#WithdrawalmodeAccno_option_others')
  // Cash for another person cannot go to the customer's own number.
  await typeByKeys(page, { authorisedmob: mobile })
  assert.match(await faultOf(page, 'authorisedmob'), /your own number/)
  // Eleven digits are one too many. The next value has a country code and spaces, is accepted, and
  // reaches the bank as 919123456780.
  await page.fill('#authorisedmob', '91234567801')
  await press(page, 'Continue')
  assert.match(await faultOf(page, 'authorisedmob'), /mobile number/)
  await page.fill('#authorisedmob', '+91 91234 56780')
  await assertAccessible(page)
  await signOff(page, 'CashWithdrawalpage3')
  assert.match(
    await page.innerText('#CashWithdrawalpage3_main_div'),
    /other person can withdraw it at an ATM within 24 hours/,
  )
  const order = {
    ucic: number,
    accountNo: savings,
    amount: '2000',
    infunction: 'A',
    mobileNoAuth: '919123456780',
    inMobNumberSelf: mobile,
    mode: 'By Others',
    reqId: '',
  }
  // Comparing the JSON text also fixes the order of the fields, which deepEqual would ignore.
  assert.equal(JSON.stringify((await atBank()).cashRequests[0]!.order), JSON.stringify(order))

  await press(page, 'My requests')
  await page.locator('#cancellink_0').waitFor()
  await page.click('#transHistory_main_div .actions button')
  // The open request for 2,000 counts against the new one, so 8,100 is refused while 300 goes
  // through.
  await fill(page, '8100')
  await page.keyboard.press('Tab')
  assert.match(await faultOf(page, 'witdrawalAmt'), /already requested ₹2,000/)
  await enter(page, { witdrawalAmt: '300' })
  await signOff(page, 'CashWithdrawalpage3')

  await press(page, 'My requests')
  // The newer request for 300 is at index 0, so index 1 must cancel the 2,000. The question names
  // the amount, which shows that the right row was taken.
  await page.click('#cancellink_1')
  await read(page, /cancel this request\? ₹2,000.00, \d/)
  // A cancellation has its own box for the terms, and agreeing on the order does not count for it.
  await press(page, 'Continue')
  await isRefused(page, /accept the terms/)
  await page.check('#agreementCheckBoxsummary')
  await signOff(page, 'summarySuccessPage')
  assert.deepEqual(await requests(), ['300', '2000 cancelled'])
  await press(page, 'My requests')
  await page.locator('#cancellink_0').waitFor()
  // Only the request for 300 is still open, so there is one link left.
  assert.equal(await page.isVisible('#cancellink_1'), false)
})

test('cash is refused by what the bank says now, and a clear no of the bank is told as one', async () => {
  const holds = (balance: number): Promise<unknown> =>
    changeAtBank({ user: 'resident', accounts: { [savings]: { balance } } })
  // The balance is lowered to 1,000.00 before the screen opens, and the refresh makes the page
  // drop the figures it loaded at the start.
  const page = await open({}, async (home) => {
    await holds(1_000_00)
    await home.evaluate(() => morvane.app.setRefreshContext())
  })
  await fill(page, '2000')
  await page.keyboard.press('Tab')
  assert.match(await faultOf(page, 'witdrawalAmt'), /not enough money/)
  // The page is not told that the balance is now 3,000.00. The same 2,000 gets through because
  // Continue goes by the bank's present figure and not by the earlier fault.
  await holds(3_000_00)
  await toOtp(page)
  // The block comes after the code was typed, so only the last step can meet it.
  await changeAtBank({ user: 'resident', accounts: { [savings]: { status: '3', statusText: 'NO DEBIT' } } })
  await press(page, 'Confirm')
  // Anchored at both ends, so that nothing may be added, such as a hint that the order may have
  // been made.
  await read(page, /^The account is restricted\. Please ask your branch\.$/)
  assert.deepEqual(await requests(), [])
  // The refusal leads back to the form with the amount kept, and the account list must show the
  // block.
  assert.equal(await page.inputValue('#witdrawalAmt:visible'), '2,000.00')
  await page.click('#accInput_ul')
  await page.getByRole('option', { name: savings }).filter({ hasText: 'Blocked' }).waitFor()
})

test('on the phone an MPIN orders and cancels', async () => {
  const page = await open({ layout: 'phone' }, signedInByFace)
  // The same steps sign an order and a cancellation, and only the screen at the end differs.
  const byMpin = async (result: string): Promise<void> => {
    await press(page, 'Continue')
    await press(page, 'Confirm with MPIN')
    await typeMpin(page)
    await press(page, 'Confirm')
    await page.locator(`#${result}_main_div`, { hasText: '₹500' }).waitFor()
  }
  await fill(page, '500')
  await byMpin('CashWithdrawalpage3')
  await press(page, 'My requests')
  await page.click('#cancellink_0')
  await press(page, 'Yes')
  await page.check('#agreementCheckBoxsummary')
  await byMpin('summarySuccessPage')
  assert.deepEqual(await requests(), ['500 cancelled'])
})

test('only a clear yes to the MPIN lets the order out, and none that comes after the customer went back', async () => {
  const page = await open({ layout: 'phone' }, signedInByFace)
  // Counted beforehand, so that the comparison at the end looks only at requests made in this
  // test.
  const before = (await sent('UpdateCardlessWithdrawal')).length
  const confirm = async (): Promise<void> => {
    await typeMpin(page)
    await press(page, 'Confirm')
  }
  await fill(page, '500')
  await press(page, 'Continue')
  await press(page, 'Confirm with MPIN')
  // None of these three answers is a yes: a status that is still pending, an answer without a
  // verdict, and an error. Each must be told to the customer and leave the MPIN step ready for
  // another try.
  for (const [body, words] of [
    [{ OTPValServiceResponse: { status: 'Pending' } }, /could not confirm/],
    [{ generateOTPResponse: { RefNo: '1' }, otpdetails: {} }, /did not work/],
    [{ errorMessage: 'Closed for the night' }, /Closed for the night/],
  ] as const) {
    await sandbox('next', { interface: 'validateMpinFRS', body })
    await confirm()
    await read(page, words)
  }
  // This time the answer is a yes, but it arrives after the customer has gone back. Waiting until
  // all is answered gives a late order time to go out before the requests are counted.
  const release = await holdAnswer('validateMpinFRS')
  await confirm()
  await page.evaluate(() => (morvane.app as unknown as CardlessOps).back())
  await release()
  await allAnswered(page)
  assert.equal((await sent('UpdateCardlessWithdrawal')).length, before)
})

test('a failed look-up of the accounts is told as a failure, and leads away', async () => {
  const page = await open({}, () => sandbox('next', { interface: 'MOPValidation', errors: [{ errorCode: 'DOWN' }] }))
  await read(page, /could not load your details/)
  // Waits until the screen is removed and not merely hidden, since without the accounts it cannot
  // be used.
  await page.locator('#scr_UIUX_CardlessWithdrawal_main').waitFor({ state: 'detached' })
})

neverTwice({
  order: 'an order for cash by OTP',
  reach: async () => {
    const page = await open()
    await fill(page, '500')
    await toOtp(page)
    // Without exact, the name would match as part of a longer one, such as Confirm with OTP.
    return page.getByRole('button', { name: 'Confirm', exact: true })
  },
  carriedBy: 'ConsumerValNProcess',
  timesDone: async () => (await requests()).length,
})

neverTwice({
  order: 'an order for cash by MPIN',
  reach: async () => {
    const page = await open({ layout: 'phone' }, signedInByFace)
    const before = (await sent('UpdateCardlessWithdrawal')).length
    await fill(page, '500')
    await press(page, 'Continue')
    await press(page, 'Confirm with MPIN')
    // A wrong MPIN comes first. It must send no order, and the guard against a second order must
    // not block the correct try that follows.
    await typeMpin(page, '1111')
    await press(page, 'Confirm')
    await read(page, /Incorrect MPIN/)
    assert.equal((await sent('UpdateCardlessWithdrawal')).length, before)
    await typeMpin(page)
    return page.getByRole('button', { name: 'Confirm', exact: true })
  },
  carriedBy: 'UpdateCardlessWithdrawal',
  timesDone: async () => (await requests()).length,
  // Confirms on the customer's own list that the order is there, in addition to the count at the
  // bank.
  shows: async (page) => {
    await press(page, 'My requests')
    await page.locator('#RequestData__amount_0', { hasText: '₹500' }).waitFor()
  },
})

answerLost({
  order: 'the cancellation of a request for cash',
  // Orders cash first, so that there is something to cancel, then signs the cancellation up to its
  // last press.
  reach: async () => {
    const page = await open()
    await fill(page, '500')
    await signOff(page, 'CashWithdrawalpage3')
    await press(page, 'My requests')
    await page.click('#cancellink_0')
    await page.click('#popup_ok')
    await page.check('#agreementCheckBoxsummary')
    await toOtp(page)
    return page.getByRole('button', { name: 'Confirm', exact: true })
  },
  carriedBy: 'ConsumerValNProcess',
  // Counts only cancelled requests, because the order itself stays in the list.
  timesDone: async () => (await requests()).filter((request) => request.endsWith('cancelled')).length,
})
