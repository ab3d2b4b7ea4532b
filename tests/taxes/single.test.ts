/*
 * Pays one GST challan by typing its CPIN, in the default layout and on the phone, and goes
 * through the refusals of the form, a refusal by the bank and a scheduled payment. typeChallan and
 * toOtp carry the page up to the last press; the outcome is then read from the page, the bank's
 * records and the log of requests. The payments report is run through at the end, on a page of its
 * own.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { format, parseISO } from 'date-fns'
import { assertAccessible } from '../accessibility'
import { allAnswered, atBank, changeAtBank, read, sandbox, sent, speakInOtherWords } from '../app'
import { openHub, shows } from '../bills/bills'
import { enter, faultOf, isRefused } from '../fields'
import { neverTwice } from '../orders'
import { arrived, pick, press, signedInByFace, way, wire } from '../steps'
import { current, savings } from '../transfers/transfers'
import { contact, expired, first, orderFor, timesPaid, toOtp, typeChallan } from './taxes'

await speakInOtherWords()

test('a challan is paid by its CPIN, and the bank is asked to confirm it', async () => {
  const page = await openHub()
  await way(page, 'GST')
  await way(page, 'Pay GST')
  await typeChallan(page, first, '2500')
  await assertAccessible(page)
  // Only the last digit changes, 26122900000011 to 26122900000017, so both CPINs have the same
  // length. RTGS does not suit 2500 either, but the page speaks of the CPINs first and of RTGS
  // once they agree.
  await page.fill('#recpin', first.replace(/1$/, '7'))
  await page.check('#preferedmode_option_RTGS')
  await press(page, 'Continue')
  await isRefused(page, /CPINs differ/)
  await page.fill('#recpin', first)
  await press(page, 'Continue')
  await isRefused(page, /RTGS is for/)
  assert.equal(await page.locator('#cpin[aria-invalid]').count(), 0, 'the CPINs are the same now')
  await page.check('#preferedmode_option_NEFT')
  // The account holds 500000, so the message has to name a shortfall of ₹1.00.
  await enter(page, { amount: '500001' })
  await press(page, 'Continue')
  await isRefused(page, /not enough.*₹1\.00/)
  await pick(page, 'AccNogst_opener', savings)
  assert.equal(await page.innerText('#amount_error'), '', 'that was said of the other account')
  await pick(page, 'AccNogst_opener', current)
  await enter(page, { amount: '2500' })
  await toOtp(page)
  await press(page, 'Pay now')
  // The backslashes are doubled because the pattern is built from a string. Its last amount is
  // 500000 - 2500.
  assert.match(await shows(page, 'success'), new RegExp(`2,500\\.00.*N\\d{12}.*${first}.*4,97,500\\.00`, 's'))

  // No button is pressed for the confirmation here, unlike with uploaded challans, so open
  // requests are waited out before the log is read.
  await allAnswered(page)
  const { mobile, number, gstPayments } = await atBank()
  const { utr, transfer } = gstPayments[0]!
  assert.deepEqual(
    (await sent('neftRtgsScheduler', 'ShareGSTTxn')).map(({ body }) => wire(body)),
    [
      { GenOTP: { mobile, ucic: number }, RequestJson: await orderFor(first, '2500.00') },
      {
        mobileNo: contact.mobile,
        emailID: contact.email,
        dbtrAcctId: current,
        amt: '2500.00',
        txnRefNo: utr,
        refNo: transfer.reference,
        // The sandbox's log hides it like a PIN; the bank itself finds fault with a wrong one.
        cpin: '***',
      },
    ].map(wire),
  )
  await press(page, 'Done')
  await page.locator('#element_button_9.active').waitFor()
})

test('a challan that the bank refuses stays in its form, to be corrected', async () => {
  const page = await openHub()
  await way(page, 'GST')
  await way(page, 'Pay GST')
  await typeChallan(page, expired, '2500')
  await enter(page, { emailId: 'books@rao-traders', remarks: 'दिसंबर' })
  // Boolean reduces each message to whether there is one, since the wording is not at issue. The
  // address lacks a dot after the @, and the remark is not in Latin letters.
  assert.deepEqual([await faultOf(page, 'emailId'), await faultOf(page, 'remarks')].map(Boolean), [true, true])
  await enter(page, { emailId: contact.email, remarks: 'December' })
  await toOtp(page)
  await press(page, 'Pay now')
  // The bank refuses only after the OTP, so the form has to come back with what was typed.
  await read(page, /expired/)
  await page.locator('#cpin:visible').waitFor()
  assert.deepEqual([await page.inputValue('#cpin'), await page.inputValue('#emailId')], [expired, contact.email])
})

test('the phone asks for an OTP however the customer signed in, and says when the payment is scheduled', async () => {
  const page = await openHub({ layout: 'phone' })
  // Clearing is closed before the payment, which is why it ends in a schedule. The test also
  // expects that no confirmation has been sent by then.
  await changeAtBank({ bank: { clearingOpen: false } })
  await signedInByFace(page)
  await press(page, 'GST')
  await arrived(page, 'UIUX_GSTMenu')
  await way(page, 'Pay GST')
  await arrived(page, 'UIUX_GSTTransfer')
  await typeChallan(page, first, '2500')
  await toOtp(page)
  await press(page, 'Pay now')
  await read(page, /is scheduled/)
  await arrived(page, 'UIUX_GSTMenu')
  assert.equal((await sent('ShareGSTTxn')).length, 0)
})

neverTwice({
  order: 'the payment of a challan',
  reach: async () => {
    const page = await openHub()
    await way(page, 'GST')
    await way(page, 'Pay GST')
    await typeChallan(page, first, '2500')
    await toOtp(page)
    return page.getByRole('button', { name: 'Pay now' })
  },
  carriedBy: 'ConsumerValNProcess',
  timesDone: () => timesPaid(first),
  found: { by: 'GST payments made', as: first },
})

test('the report lists what was paid as text, and its download covers the list on show', async () => {
  const page = await openHub()
  await way(page, 'GST')
  await way(page, 'GST payments made')
  await pick(page, 'acclisttwomainsec_ul', current)
  await page.check('#element_checkbox_1')
  await pick(page, 'acclistthreemainsecdate_ul', 'Last 3 Months')
  await press(page, 'Show payments')
  const list = await page.locator('#fgp_recentRowtransactionListconstainer_ul:visible').innerText()
  // The match needs the angle brackets on screen, so October may not simply turn bold.
  assert.match(list, /Ref\.: N260000000000.*26092900000000.*<b>October<\/b>.*Ref\.: HVRNR260000000002/s)
  assert.equal(await page.locator('.entry-day:visible').count(), 2)
  await assertAccessible(page)

  await pick(page, 'acclisttwomainsec_ul', savings)
  // An answer with an empty error list has to count as a failure, and the earlier list stays up.
  // The download that follows therefore asks for the current account although savings is selected.
  await sandbox('next', { interface: 'GetGSTReport_Req', errors: [] })
  await press(page, 'Show payments')
  await read(page, /try again/i)
  const [file] = await Promise.all([page.waitForEvent('download'), press(page, 'Spreadsheet')])
  assert.match(file.suggestedFilename(), /^GST_PAYMENTS_\w+\.xlsx$/)
  // Three requests are expected: the list for the current account, the failed one for savings,
  // passed over here, and the download.
  const [viewed, , downloaded] = (await sent('GetGSTReport', 'DownloadGSTPaymentsReports')).map(({ body }) =>
    wire(body),
  )
  const { number: custId, name: customerName, email: customerEmail } = await atBank()
  const [frDt, toDt] = viewed!.match(/\d{4}-\d\d-\d\d/g)!
  const asking = (msgBdy: object): object => ({ getDigiAccountStatementRequest: { msgBdy, msgHdr: {} } })
  assert.deepEqual(
    [viewed, downloaded],
    [
      asking({ acctId: current, frDt, toDt, custId }),
      {
        RequestJson: { fileType: 'xlsx', reportType: 'N' },
        ...asking({ frDt, toDt, acctId: current, custId, customerId: custId, customerName, avlBal: '', customerEmail }),
      },
    ].map(wire),
  )

  await page.check('#element_checkbox_2')
  // A start in the far future is faulted on leaving the field and refused again on the press.
  await page.fill('#startdatetwo', '01-Jan-2999')
  await page.keyboard.press('Tab')
  assert.match(await faultOf(page, 'startdatetwo'), /or earlier/)
  await press(page, 'Show payments')
  await isRefused(page, /Choose a date|or earlier/)
  // Start and end become the same day, the first of the earlier period, on which savings has no
  // entry. The date changes from the form 2025-03-05 to 05-Mar-2025 for typing.
  for (const id of ['startdatetwo', 'enddatetwo']) await page.fill(`#${id}`, format(parseISO(frDt), 'dd-MMM-yyyy'))
  await press(page, 'Show payments')
  await page.locator('.empty:visible', { hasText: 'no entries in this period' }).waitFor()
  assert.equal(
    wire((await sent('GetGSTReport')).at(-1)!.body),
    wire(asking({ acctId: savings, frDt, toDt: frDt, custId })),
  )
})
