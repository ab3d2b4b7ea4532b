import assert from 'node:assert/strict'
import { test } from 'node:test'
import { assertAccessible } from '../accessibility'
import { allAnswered, atBank, changeAtBank, read, sent, speakInOtherWords } from '../app'
import { enter, isRefused } from '../fields'
import { openHub, shows } from '../bills/bills'
import { arrived, choose, signsByMpin, way, wire } from '../cards/cards'
import { neverTwice } from '../orders'
import { current, press, savings } from '../transfers/transfers'
import { contact, first, orderFor, timesPaid, toOtp, typeChallan } from './taxes'

await speakInOtherWords()

test('a challan is paid by its CPIN, and the bank is asked to confirm it', async () => {
  const page = await openHub()
  await way(page, 'GST')
  await way(page, 'Pay GST')
  await typeChallan(page, first, '2500')
  await assertAccessible(page)
  await page.fill('#recpin', first.replace(/1$/, '7'))
  await page.check('#preferedmode_option_RTGS')
  await press(page, 'Continue')
  await isRefused(page, /CPINs differ/)
  await page.fill('#recpin', first)
  await press(page, 'Continue')
  await isRefused(page, /RTGS is for/)
  assert.equal(await page.locator('#cpin[aria-invalid]').count(), 0, 'the CPINs are the same now')
  await page.check('#preferedmode_option_NEFT')
  await enter(page, { amount: '500001' })
  await press(page, 'Continue')
  await isRefused(page, /not enough.*₹1\.00/)
  await choose(page, 'AccNogst', savings)
  assert.equal(await page.innerText('#amount_error'), '', 'that was said of the other account')
  await choose(page, 'AccNogst', current)
  await enter(page, { amount: '2500' })
  await toOtp(page)
  await press(page, 'Pay now')
  assert.match(await shows(page, 'success'), new RegExp(`2,500\\.00.*N\\d{12}.*${first}.*4,97,500\\.00`, 's'))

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

test('the phone asks for an OTP however the customer signed in, and says when the payment is scheduled', async () => {
  const page = await openHub({ layout: 'phone' })
  await changeAtBank({ bank: { clearingOpen: false } })
  await signsByMpin(page)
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
