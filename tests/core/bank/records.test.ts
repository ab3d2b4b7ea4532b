import assert from 'node:assert/strict'
import { test } from 'node:test'
import type * as core from '../../../scripts/app/core/kit'
import { openApp } from '../../app'

test('a payment tells the fraud watch who pays whom, by which road, and what stays on the account', async () => {
  const page = await openApp()
  const [neft, own] = await page.evaluate(() => {
    const { paymentRecord } = halvernKit as typeof core
    const payment = { amount: 150_050, from: { account: 'A', available: 200_000, ifsc: 'OURS' }, to: { account: 'B', name: 'Anita', ifsc: 'THEIRS' } }
    return [paymentRecord({ road: 'NEFT', ...payment }), paymentRecord({ road: 'own accounts', ...payment })]
  })
  const { eventName, channel, avlBal, txnAmt, tranMode, crIfscCode, payeeId, drAccountId, deviceid, ipAddress, browserName } = neft
  assert.deepEqual(
    { eventName, channel, avlBal, txnAmt, tranMode, crIfscCode, payeeId, drAccountId, deviceid, ipAddress, browserName },
    {
      eventName: 'ft_fundstransfer', channel: 'IB', avlBal: '499.50', txnAmt: '1500.50', tranMode: 'NEFT', crIfscCode: 'OURS', payeeId: 'B', drAccountId: 'A',
      deviceid: 'WEBCONTAINER', ipAddress: 'X.X.X.X', browserName: 'Chrome',
    },
  )
  assert.deepEqual([own.txntp, own.txnTp, own.crIfscCode, 'deviceId' in own], ['TransferOwn', 'INTERNAL', '', false])
})

test('without a key of the bank no card PIN leaves the app, and the key is asked for again', async () => {
  const page = await openApp()
  const withoutKey = await page.evaluate(() => {
    gAppContext.cardpinkey = 'no key'
    return morvane.app.cardPinBlk(4, '1234', '4000001234567899') === undefined
  })
  assert.equal(withoutKey, true)
  await page.click('#popup_ok')
  await page.waitForFunction(() => gAppContext.cardpinkey?.length === 32)
  assert.equal(await page.evaluate(() => String(morvane.app.cardPinBlk(4, '1234', '4000001234567899'))), '7886f2179a0694b3')
})
