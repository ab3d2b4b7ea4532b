/*
 * Exercises one order that pays several uploaded GST challans at once. openChallans and fillFirst
 * bring the form to a filled first row, and the shared upload and toOtp do the rest. The bank can
 * refuse one challan and pay another, so totals, balance and confirmations are compared challan by
 * challan. Later tests turn to the mode of payment, closed clearing and answers that leave the
 * outcome open.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { assertAccessible } from '../accessibility'
import { atBank, changeAtBank, message, read, sandbox, sent, speakInOtherWords } from '../app'
import { openHub, shows } from '../bills/bills'
import { enter, faultOf, isRefused } from '../fields'
import { neverTwice, readUnknown } from '../orders'
import { pick, press, typeOtp, way, wire } from '../steps'
import { current, open, savings } from '../transfers/transfers'
import { contact, expired, first, orderFor, second, timesPaid, toOtp, typeChallan, upload } from './taxes'

// Awaited at module level, so it is done before a test below is registered.
await speakInOtherWords()

async function openChallans(): Promise<Page> {
  const page = await openHub()
  await way(page, 'GST')
  await way(page, 'Upload a GST challan')
  await pick(page, 'AccNogst_opener', current)
  await page.fill('#rmrks', 'December')
  await page.check('#Checkboxtermsmb')
  return page
}
/**
 * The contact is typed only after the row is marked is-read. Its field takes the number without
 * the first two digits, 9845012345 for 919845012345.
 */
async function fillFirst(page: Page, cpin: string, amount: number): Promise<void> {
  await upload(page, 0, cpin, amount)
  await page.locator('#fgp_container_table_1_row_0.is-read').waitFor()
  await page.fill('#GSTUploadChallan__MobileNumber_0', contact.mobile.slice(2))
  await page.fill('#GSTUploadChallan__EmailID_0', contact.email)
}
const cpins = (page: Page): Promise<string[]> =>
  page.locator('.cpinNo:visible').evaluateAll((fields: HTMLInputElement[]) => fields.map(({ value }) => value))

test('two challans go in one order; the one that the bank refuses says why, and is neither deducted nor shared', async () => {
  const page = await openChallans()
  const [help] = await Promise.all([page.context().waitForEvent('page'), press(page, 'Need help?')])
  await help.getByRole('link', { name: /expired/ }).waitFor()
  await help.close()
  await fillFirst(page, first, 2500)
  await press(page, 'Add a challan')
  await page.setInputFiles('#fileBrowseBtn_1', {
    name: 'torn.pdf',
    mimeType: 'application/pdf',
    buffer: Buffer.from('%PDF'),
  })
  assert.equal(await faultOf(page, 'GSTUploadChallan__CPIN_1'), 'Please upload valid PDF file')
  await upload(page, 1, expired, 1800)
  // Row 1 gets no contact by hand. The page asks about that of the row above, and the order
  // expected below carries the same contact for both challans.
  await read(page, /of the challan above\?/)
  await enter(page, { GSTUploadChallan__Amount_1: '18,5' })
  await page.getByText('Please enter the amount in digits').waitFor()
  // With the 2500 of row 0 this is 602500, more than the 500000 in the account, and the complaint
  // may appear in one place only.
  await enter(page, { GSTUploadChallan__Amount_1: '600000' })
  await press(page, 'Continue')
  await isRefused(page, /not enough money in this account/)
  assert.equal(await page.locator('[id$=_error]:not(:empty)').count(), 1, 'said once, where it can be corrected')
  await page.fill('#GSTUploadChallan__Amount_1', '1800.5')
  await assertAccessible(page)
  await toOtp(page)
  await press(page, 'Pay now')
  // Both challans make 2500 + 1800.50 = 4300.50, but only the first is deducted: 500000 - 2500 =
  // 497500. The s flag lets the dots run across line breaks.
  const result = /2,500\.00.*1 \/ 2.*4,300\.50.*4,97,500\.00.*N\d{12}.*Paid.*has expired.*Not paid/s
  assert.match(await shows(page, 'success'), result)
  await assertAccessible(page)
  await press(page, 'Send the confirmations')
  await read(page, /sends each confirmation/)

  const { mobile, number, gstPayments } = await atBank()
  // The amount that came with the PDF goes out as '2500', the typed one with two decimals as
  // '1800.50'. Only the paid challan appears in the request to share.
  assert.deepEqual(
    (await sent('MultineftRtgsScheduler', 'ShareGSTTxns')).map(({ body }) => wire(body)),
    [
      {
        GenOTP: { mobile, ucic: number, custucic: number, benId: '', benCrtdTS: '' },
        RequestJson: {
          RequestArray: [await orderFor(first, '2500'), await orderFor(expired, '1800.50')],
          totalTxnAmount: 4300.5,
          bnfcryNm: 'GST',
          transactionType: 'Multi-NEFT',
        },
      },
      { GSTTxns: [{ refNo: gstPayments[0]!.transfer.reference, txnRefNo: gstPayments[0]!.utr }] },
    ].map(wire),
  )
})

test('RTGS takes no small challan, no CPIN comes twice, and a poorer account costs no row', async () => {
  const page = await openChallans()
  const answer = async (button: string): Promise<void> => {
    assert.match(await message(page), /by NEFT instead/)
    await press(page, button)
  }
  await page.check('#preferedmode_option_RTGS')
  // Nothing is asked before the form goes on: the question would open over the next field.
  await enter(page, { GSTUploadChallan__Amount_0: '4200' })
  await press(page, 'Continue')
  await answer('No')
  await fillFirst(page, first, 250_000)
  await press(page, 'Add a challan')
  // 4200 is too small for RTGS, so each upload to this row raises the question. The first yes
  // comes with a CPIN that row 0 already holds, and the row is refused and left empty. The
  // question is expected once more for the second CPIN, and after that yes NEFT is ticked.
  await upload(page, 1, second, 4200)
  await answer('No')
  await upload(page, 1, first, 4200)
  await answer('Yes')
  assert.equal(await faultOf(page, 'GSTUploadChallan__CPIN_1'), 'CPIN already exists.')
  assert.deepEqual(await cpins(page), [first, ''])
  await upload(page, 1, second, 4200)
  await answer('Yes')
  await page.locator('#preferedmode_option_NEFT:checked').waitFor()

  await pick(page, 'AccNogst_opener', savings)
  assert.match(await faultOf(page, 'AccNogst_opener'), /not enough money in this account/)
  // Savings cannot cover 250000 + 4200 until its balance is raised at the bank. Continue then has
  // to clear the old message; the wait asks for attached because an empty element does not count
  // as visible.
  await changeAtBank({ user: 'resident', accounts: { [savings]: { balance: 300_000_00 } } })
  await press(page, 'Continue')
  await page.locator('#AccNogst_opener_error:empty').waitFor({ state: 'attached' })
  await enter(page, { GSTUploadChallan__MobileNumber_1: contact.mobile.slice(2) })
  assert.equal(await page.inputValue('#GSTUploadChallan__Amount_1'), '4,200')
  assert.deepEqual(await cpins(page), [first, second])
  // The 250000 row goes, so 4200 of 254200 is left. Under RTGS that is too small again, and this
  // time a no brings the count of challans down to 0.
  await page.getByRole('button', { name: 'Remove this challan' }).first().click()
  assert.deepEqual([await cpins(page), await page.innerText('#Amount')], [[second], '4,200.00'])
  await page.check('#preferedmode_option_RTGS')
  await answer('No')
  await page.locator('#ChallanCount:text-is("0")').waitFor()
})

test('outside the working hours the customer is asked first, and an order of which nothing went through is no success', async () => {
  const page = await openChallans()
  await changeAtBank({ bank: { clearingOpen: false } })
  await fillFirst(page, expired, 1800)
  await press(page, 'Continue')
  await press(page, 'Confirm with OTP')
  await read(page, /working hours.*schedule/)
  await page.locator('.code-sent', { hasText: /OTP/ }).waitFor()
  await typeOtp(page)
  await press(page, 'Pay now')
  // The only challan is an expired one, so the balance stays at 5,00,000 and there is nothing to
  // share.
  assert.match(await shows(page, 'success'), /Transfer Failed to Schedule.*5,00,000\.00.*Scheduling Failed/s)
  assert.equal(await page.isVisible('#shareChallans'), false)
})

test('a no that may stand beside a paid challan leaves the outcome unknown', async () => {
  // The first answer denies the OTP and yet lists a payment as SUCCESS; the second names a failure
  // and lists no payment. Neither may be told as a plain refusal, so both have to end in the row
  // for an unknown outcome.
  const Response = [{ CPIN: first, TxnStatus: 'SUCCESS', TxnRefNo: 'N1' }]
  const readReason = (page: Page): Promise<void> => read(page, /may have gone through/)
  for (const [answer, reading] of [
    [{ body: { OTPValServiceResponse: { status: 'False' }, Response } }, readUnknown],
    [{ errors: [{ errorCode: 'SMS-FAILED' }] }, readReason],
  ] as const) {
    const page = await openChallans()
    await fillFirst(page, first, 2500)
    await toOtp(page)
    await sandbox('next', { interface: 'ConsumerValNProcess', act: 'at once', ...answer })
    await press(page, 'Pay now')
    await reading(page)
    await page.locator('#unknownrow_main_div').waitFor()
  }
})

neverTwice({
  order: 'the payment of uploaded challans',
  reach: async () => {
    const page = await openChallans()
    await fillFirst(page, first, 2500)
    await press(page, 'Add a challan')
    await upload(page, 1, second, 1800)
    await read(page, /of the challan above\?/)
    await toOtp(page)
    return page.getByRole('button', { name: 'Pay now' })
  },
  carriedBy: 'ConsumerValNProcess',
  timesDone: () => timesPaid(first),
  shows: (page) => page.locator('#unknownrow_main_div').getByText(first).waitFor(),
  found: { by: 'GST payments made', as: first },
  // The same CPIN is entered again through the form for a single challan, as far as the OTP button
  // and no further.
  repeat: async (page) => {
    await open(page, 'UIUX_GSTTransfer')
    await typeChallan(page, first, '2500')
    await press(page, 'Continue')
    await page.getByRole('button', { name: 'Confirm with OTP' }).waitFor()
  },
})
