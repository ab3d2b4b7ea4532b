/*
 * Lets one customer pay, transfer, recharge, open a deposit and redeem it, then looks for the
 * traces of all this in the app's own lists. The bank's record of the savings account is read
 * before and after, and the difference is the yardstick for the home page, the statement and the
 * histories. The journey runs once on the web and once on the phone. Its steps build on one
 * another, so a new order in the middle changes the expected entries.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { allAnswered, atBank, isFree, sandbox, speakInOtherWords } from '../app'
import { fixedDeposit, withoutNominee } from '../deposit-opening/steps'
import { enter } from '../fields'
import { askForDth } from '../recharges/steps'
import { pick, press, typeOtp } from '../steps'
import { anita, ask, landlord, open, openLanding, savings, send } from '../transfers/transfers'

// Awaited at the top level, so it is finished before any test of this file is registered.
await speakInOtherWords()

/**
 * Asks the bank anew at each call. A result kept from earlier does not follow later bookings,
 * which is what makes the comparison of before and after possible.
 */
const account = async (): Promise<Awaited<ReturnType<typeof atBank>>['accounts'][number]> =>
  (await atBank()).accounts.find(({ id }) => id === savings)!

/**
 * Expects a page whose next step is the confirmation. It returns once the receipt is visible and
 * no request is open, so the caller may leave the screen at once.
 */
async function pay(page: Page): Promise<void> {
  await press(page, 'Confirm with OTP')
  await allAnswered(page)
  await typeOtp(page)
  await press(page, 'Pay now')
  await page.locator('.receipt.good:visible').waitFor()
  await allAnswered(page)
}

const goHome = (page: Page): Promise<void> => page.evaluate(() => morvane.app.homeClick?.())

/** Answers the deposit's number, under which it came to the list of deposits and went again. */
async function openAndRedeem(page: Page): Promise<string> {
  await goHome(page)
  // The event is dispatched and not clicked, so the tile need not be visible in the layout at
  // hand.
  await page.locator('[data-opens="UIUX_OpenNewDeposit"]').first().dispatchEvent('click')
  await page.locator('#selectTypeDrop:visible').waitFor()
  await isFree(page)
  await fixedDeposit(page)
  await enter(page, { dep_amount: '2500' })
  await withoutNominee(page)
  await press(page, 'Continue')
  await press(page, 'Confirm')
  const deposit = await page.locator('#OFD_OFDCompFDAccNo:visible').innerText()
  // A locator is looked up afresh whenever it is used. The same one therefore serves to see the
  // deposit come and, after the redemption, go.
  const listed = page.locator('#fgp_deposit_AC_list_ul', { hasText: deposit })
  await goHome(page)
  // Attached is enough: the list may be in the page without being in view.
  await listed.waitFor({ state: 'attached' })

  await open(page, 'UIUX_RedeemDeposit')
  await pick(page, 'RD_depositnumber_opener', deposit)
  await pick(page, 'RD_creditacc_opener', savings)
  await page.fill('#RD_redeemamount', '2500')
  await press(page, 'Continue')
  await press(page, 'Confirm with OTP')
  await typeOtp(page)
  await press(page, 'Redeem the deposit')
  await page.locator('.receipt.good:visible', { hasText: deposit }).waitFor()
  await goHome(page)
  // The list itself must be there before the deposit is sought in it. A list not yet drawn would
  // also hold no such row, and the wait below would pass too early.
  await page.locator('#fgp_deposit_AC_list_ul').waitFor({ state: 'attached' })
  await allAnswered(page)
  await listed.waitFor({ state: 'detached' })
  return deposit
}

for (const layout of ['web', 'phone'] as const) {
  test(`${layout}: every rupee of a month stands in the balance, the statement and the histories`, async () => {
    await sandbox('reset')
    const page = await openLanding({ layout })
    const before = (await account()).entries.length
    // On the phone no account to pay from is passed to the form; on the web it is chosen
    // explicitly.
    const from = layout === 'web' ? { from: savings } : {}

    await open(page, 'UIUX_TransferOther')
    await ask(page, { ...from, to: landlord, mode: 'NEFT', amount: '2000' })
    await send(page)
    await open(page, 'UIUX_TransferWithin')
    await ask(page, { ...from, to: anita, amount: '1250' })
    await send(page)

    await open(page, 'UIUX_InstantBillPayment')
    await pick(page, 'Biller_opener', 'Kaveri Power')
    await page.fill('#insta_fetch_auth_1', '4100200303')
    await press(page, 'Show the bill')
    await pay(page)

    await open(page, 'UIUX_DTHRecharge')
    await askForDth(page)
    await pay(page)
    // Read while the receipt is still open; the recharge history must show it later.
    const atOperator = await page.innerText('#receipt_operator')

    const deposit = await openAndRedeem(page)

    const { entries, balance } = await account()
    // New entries stand at the front of the list. With 10 before and 16 now, slice(0, 6) gives the
    // new ones: two transfers, the bill, the recharge, and the deposit paid in and out.
    const booked = entries.slice(0, entries.length - before)
    assert.equal(booked.length, 6)
    // The bank keeps the balance in hundredths of a rupee. 12345678 becomes 123456.78 and, with
    // Indian grouping, 1,23,456.78, which is how the pages write it.
    const left = (balance / 100).toLocaleString('en-IN', { minimumFractionDigits: 2 })

    await goHome(page)
    await page.locator('#homeMoney', { hasText: left }).waitFor()

    await open(page, 'UIUX_BankStatement')
    if (layout === 'phone') await press(page, 'View or download statement')
    await press(page, 'Last 1 month')
    await press(page, 'View statement')
    // The reference may also stand in a hidden part of the page, so the first visible match is
    // awaited before the whole text is read.
    await page.getByText(booked[0]!.reference).locator('visible=true').first().waitFor()
    const statement = await page.innerText('body')
    for (const { reference } of booked) assert.ok(statement.includes(reference), reference)
    // Splitting gives one part more than there are occurrences: three parts mean that the
    // deposit's number appears twice.
    assert.equal(statement.split(deposit).length, 3, 'the deposit was paid in and out')
    assert.ok(statement.includes(left), 'the newest line ends with what the home shows')

    // A row names the screen, the buttons that bring up its list and the texts to find there. An
    // empty list of buttons means that the history appears without being asked for.
    for (const [screen, buttons, parts] of [
      ['UIUX_TransferHistory', ['Last 7 days'], ['2,000.00', '1,250.00']],
      ['UIUX_PaymentHistory', ['Show payments'], ['Kaveri Power']],
      ['UIUX_RechargeHistory', [], ['A1234', atOperator]],
    ] as const) {
      await open(page, screen)
      for (const button of buttons) await press(page, button)
      for (const part of parts) await page.getByText(part).locator('visible=true').first().waitFor()
    }

    await open(page, 'UIUX_ChequeBookRequest')
    // The heading is taken from the page before the order and compared with the name in the status
    // list, so the test holds whatever the wording is.
    const ordered = await page.innerText('#scr_UIUX_ChequeBookRequest_main h1')
    await pick(page, 'CBR_AccountNo_opener', savings)
    await page.fill('#CBR_noOfChequeBook', '1')
    await press(page, 'Send the request')
    const reference = await page.locator('#CBR_ReferenceNumber:visible').innerText()
    await open(page, 'UIUX_ServiceReqStatus')
    await page.locator('.srID:visible', { hasText: reference }).waitFor()
    assert.equal(
      await page.innerText('.tracked-name:visible'),
      ordered,
      'a request keeps the name that it was ordered under',
    )
  })
}
