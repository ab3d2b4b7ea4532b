/*
 * Pays bills that are not registered, by OTP on the web and by MPIN on the phone, and compares
 * what the screen says with what the sandbox bank received and holds. The tests go from the form
 * to the summary, sign, and then press Pay now. Several change the account at the bank between
 * those steps, so that the page works with an outdated balance. Amounts at the bank are in
 * hundredths of a rupee, so 5_000_00 is ₹5,000.00.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { assertAccessible } from '../accessibility'
import {
  allAnswered,
  atBank,
  changeAtBank,
  holdAnswer,
  pressBack,
  read,
  sandbox,
  sent,
  speakInOtherWords,
} from '../app'
import { enter, faultOf, isRefused } from '../fields'
import { neverTwice } from '../orders'
import { arrived, pick, press, signedInByFace, typeMpin, typeOtp, way, wire } from '../steps'
import { current, savings } from '../transfers/transfers'
import { fetchBill, openBillMenu, openHub, shows } from './bills'

// Awaited at module level, so it has finished before the tests below are registered.
await speakInOtherWords()

const consumer = '4100200301'
/**
 * Stops before Pay now, so that a test can change something at the bank between the code and the
 * payment.
 */
async function toOtp(page: Page): Promise<void> {
  await press(page, 'Confirm with OTP')
  await typeOtp(page)
}

test('a bill is fetched from the one of two namesakes that was picked, paid, logged and found in the history', async () => {
  const page = await openHub()
  await assertAccessible(page)
  // The category and city belong to the label here, because the name alone fits two billers. The
  // number has 2 digits where 10 are wanted, which gives the first fault.
  await fetchBill(page, 'City Water Board Water and utilities · Chennai', '41')
  await page.keyboard.press('Tab')
  assert.match(await faultOf(page, 'insta_fetch_auth_1'), /must have 10 digits/)
  await page.fill('#insta_fetch_auth_1', consumer)
  // The number is right now, but the zone is still open, so the form must refuse before it fetches
  // anything.
  await press(page, 'Show the bill')
  await isRefused(page, /Please choose one\./)
  await page.selectOption('#insta_fetch_auth_2d', 'South')
  await assertAccessible(page)
  // The amount comes with a comma and one decimal, and auth_4 is null. The summary must show
  // 1,200.50, while the payment sends 1200.5 and an empty auth4.
  const BillResp = {
    valid: 'Y',
    billAmount: '1,200.5',
    auth_2: 'South',
    auth_4: null,
    billDueDate: '20270105',
    prtlPmt: 'N',
  }
  await sandbox('next', { interface: 'InstaBillFetch', body: { BillResp } })
  await press(page, 'Show the bill')
  assert.match(
    await shows(page, 'summary'),
    /1,200\.50.*City Water Board · Water and utilities · Chennai.*Zone\s+South.*05-Jan-2027\s+Biller accepts part payments\s+No/s,
  )
  await toOtp(page)
  // Another device has paid meanwhile.
  await changeAtBank({ user: 'resident', accounts: { [savings]: { balance: 5_000_00 } } })
  await press(page, 'Pay now')
  assert.match(await shows(page, 'success'), /1,200\.50.*City Water Board · Water and utilities · Chennai.*HLV\d+/s)
  // The receipt must start from the balance the bank has now: 5,000.00 less 1,200.50 is 3,799.50.
  // A page that subtracted from the balance it loaded earlier would show another sum.
  await page.locator('#Bal_Trxn', { hasText: '3,799.50' }).waitFor()

  await allAnswered(page)
  const { number, billLog, billPayments } = await atBank()
  const who = { userId: number, customerId: number }
  // Exactly one fetch and one payment may have gone out, in this order, and both carry the same
  // consumer number and zone.
  assert.deepEqual(
    (await sent('InstaBillFetch', 'BillPay')).map(({ body }) => wire(body.Bill)),
    [
      { ...who, billerId: 'CITWAC', auth_1: consumer, auth_2: 'South', auth_3: '', auth_4: '', auth_5: '' },
      {
        ...who,
        paymentAmount: '1200.5',
        billId: 'NA',
        bankRefNo: '',
        fromAccountNo: savings,
        fromSolId: '9999',
        auth1: consumer,
        auth2: 'South',
        auth3: '',
        auth4: '',
        auth5: '',
        billerId: 'CITWAC',
        billerAccountId: 'NA',
        nickName: '',
        billDueDt: '20270105',
        billDate: 'NA',
        billNumber: 'NA',
      },
    ].map(wire),
  )
  assert.equal(billLog.length, 1)
  assert.match(wire(billLog), new RegExp(`"1,200.50".*"INSTABILL".*"${billPayments[0]!.reference}".*"IB"`))

  await press(page, 'Done')
  await page.locator('#Instantbillpayment.active').waitFor()
  // The fetched bill has to be gone from the store after Done, so that the next payment cannot
  // start from it.
  await page.waitForFunction(() => !morvane.plugin.retrieve('FETCH_BILL_RESP'))
  await way(page, 'Bill payment history')
  // With the stored list emptied, the history has to ask for the billers again. That answer is
  // held back, so the payment must appear without waiting for it, and the name is filled in after
  // the release.
  await page.evaluate(() => morvane.app.storeContent('BILLERLIST', ''))
  const release = await holdAnswer('UbpBillPay')
  await press(page, 'Show payments')
  const payment = page.locator('#fgp_PaymentList_row_0:visible', { hasText: '1,200.50' })
  await payment.waitFor()
  await release()
  await payment.getByText('City Water Board').waitFor()
  // An answer with an empty list of errors and no payments counts as no answer, not as an empty
  // history.
  await sandbox('next', { interface: 'PayHistory', errors: [] })
  await press(page, 'Show payments')
  await read(page, /did not answer/)
  assert.equal(await page.isVisible('#fgp_PaymentList_row_0'), false, 'no old list stands under new dates')
})

test('with nothing due the phone asks for an amount, and a refusal leads back to what was entered', async () => {
  const page = await openBillMenu()
  await signedInByFace(page)
  // The first number has nothing due, so the customer types an amount and the payment succeeds.
  // The second has a bill due, and its payment is refused by the biller.
  for (const [number, ending] of [
    ['4100200300', /The payment is made.*500\.00/s],
    ['4100200308', /no online payments/],
  ] as const) {
    await fetchBill(page, 'Kaveri Power', number)
    await press(page, 'Show the bill')
    const isDue = number.endsWith('8')
    if (!isDue) {
      await read(page, /Nothing is due/)
      await page.fill('#amountval', '0.00')
      await page.keyboard.press('Tab')
      assert.match(await faultOf(page, 'amountval'), /above zero/)
      // The amount belongs to the number that was looked up, so the number is locked while the
      // amount is being asked for.
      assert.equal(await page.isDisabled('#insta_fetch_auth_1'), true)
      // This is 0.01 above the balance of 10,000.00. The summary warns about it but is still
      // shown, and going back allows a smaller amount.
      await page.fill('#amountval', '10000.01')
      await press(page, 'Continue')
      assert.match(await shows(page, 'summary'), /10,000\.01.*more than the account shows/s)
      await pressBack(page)
      await enter(page, { amountval: '500' })
      await press(page, 'Continue')
    }
    await press(page, 'Confirm with MPIN')
    await typeMpin(page)
    await press(page, 'Pay now')
    if (isDue) {
      await read(page, ending)
      // After the refusal the form is back with the number still in it.
      assert.equal(await page.inputValue('#insta_fetch_auth_1'), number)
    } else {
      assert.match(await shows(page, 'success'), ending)
      await allAnswered(page)
    }
    await pressBack(page)
    await arrived(page, 'UIUX_BillNestMenu')
  }
  const { billLog, accounts } = await atBank()
  // Only the first round paid, so there is one log entry and 10,000.00 less 500.00 leaves
  // 9,500.00. Both rounds together asked for the billers once.
  assert.deepEqual([billLog.length, accounts[0]!.balance, (await sent('UbpBillPay')).length], [1, 9_500_00, 1])
})

test('money that another device has spent is told once, in the customer’s language, and the bill stays entered', async () => {
  const page = await openBillMenu()
  await signedInByFace(page)
  await fetchBill(page, 'Kaveri Power', consumer)
  await press(page, 'Show the bill')
  await press(page, 'Confirm with MPIN')
  // The summary was drawn with enough money. The balance now falls to 100.00, below the 1,200.00
  // of the bill, so the shortage comes to light only on paying.
  await changeAtBank({ user: 'resident', accounts: { [savings]: { balance: 100_00 } } })
  await typeMpin(page)
  await press(page, 'Pay now')
  await read(page, /not enough in the account/)
  assert.equal(await page.isVisible('#errorModal_main_div'), false)
  const above = page.locator('#aboveBalance')
  // Showing the same bill again must use the new balance, so the warning is there before anything
  // is signed. Picking the other account removes it.
  await press(page, 'Show the bill')
  await above.waitFor()
  await pressBack(page)
  await pick(page, 'AccNo_opener', current)
  await press(page, 'Show the bill')
  assert.match(await shows(page, 'summary'), /1,200\.00/)
  assert.equal(await above.isVisible(), false)

  await press(page, 'Confirm with MPIN')
  // The block also arrives after the summary. Besides the message, the account's field must then
  // carry the note, so the page has taken in the new status.
  await changeAtBank({ user: 'resident', accounts: { [current]: { status: '3', statusText: 'NO DEBIT' } } })
  await typeMpin(page)
  await press(page, 'Pay now')
  await read(page, /restricted/)
  await page.locator('#AccNo_opener_note', { hasText: 'Blocked' }).waitFor()
})

neverTwice({
  order: 'the payment of a bill',
  // Returns the button unpressed with everything else done. The biller is changed after the
  // account was picked, to show that the choice of account survives it.
  reach: async () => {
    const page = await openHub()
    await fetchBill(page, 'City Water Board', consumer)
    await pick(page, 'AccNo_opener', current)
    await pick(page, 'Biller_opener', 'Kaveri Power')
    assert.equal(await page.innerText('#AccNo'), current, 'another biller leaves the account as it is')
    await page.fill('#insta_fetch_auth_1', consumer)
    await press(page, 'Show the bill')
    await toOtp(page)
    return page.getByRole('button', { name: 'Pay now' })
  },
  carriedBy: 'ConsumerValNProcess',
  // Counts at the bank rather than on the screen, and only payments for this consumer number.
  timesDone: async () => (await atBank()).billPayments.filter((paid) => paid.consumer === consumer).length,
  found: { by: 'Bill payment history', as: /Kaveri|KAVERI|₹/ },
})
