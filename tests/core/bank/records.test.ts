/*
 * Builds the records for the fraud watch and a card PIN block inside the page and compares them
 * with fixed values. The builders run in the browser, where some of them take values from the
 * global gCustomerContext; the finished objects come back to the test. For payments the order of
 * the keys is checked as well as the values. The last test follows the key for card PINs from
 * unusable to fetched again.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type * as core from '../../../scripts/app/core/kit'
import { openApp } from '../../app'

test('a payment tells the fraud watch who pays whom, by which road, and what stays on the account', async () => {
  const page = await openApp()
  const [neft, own, quick] = await page.evaluate(() => {
    const { paymentRecord } = halvernKit as typeof core
    // Amounts are whole hundredths: 200,000 available less 150,050 paid leaves 49,950, which the
    // record writes as avlBal '499.5', while txnAmt keeps both decimals as '1500.50'.
    const payment = {
      amount: 150_050,
      from: { account: 'A', available: 200_000, ifsc: 'OURS' },
      to: { account: 'B', name: 'Anita', ifsc: 'THEIRS' },
    }
    return [
      paymentRecord({ road: 'NEFT', ...payment }),
      paymentRecord({ road: 'own accounts', ...payment }),
      paymentRecord({ road: 'quick NEFT', ...payment }),
    ]
  })
  const {
    eventName,
    channel,
    avlBal,
    txnAmt,
    tranMode,
    crIfscCode,
    payeeId,
    drAccountId,
    deviceid,
    ipAddress,
    browserName,
  } = neft
  assert.deepEqual(
    {
      eventName,
      channel,
      avlBal,
      txnAmt,
      tranMode,
      crIfscCode,
      payeeId,
      drAccountId,
      deviceid,
      ipAddress,
      browserName,
    },
    {
      eventName: 'ft_fundstransfer',
      channel: 'IB',
      avlBal: '499.5',
      txnAmt: '1500.50',
      tranMode: 'NEFT',
      crIfscCode: 'OURS',
      payeeId: 'B',
      drAccountId: 'A',
      deviceid: 'WEBCONTAINER',
      ipAddress: 'X.X.X.X',
      browserName: 'Chrome',
    },
  )
  assert.deepEqual([own.txntp, own.txnTp, own.crIfscCode, 'deviceId' in own], ['TransferOwn', 'INTERNAL', '', false])
  // The order of the keys counts here. Runs of white space shrink to one blank, so this text can
  // be compared with keys joined by a blank.
  const order = `eventType eventSubType eventName channel userType sysTime tranDate ipAddress browserName browserVer
    ipCountry ipCity user_id countryCode macId benificaryId benificaryName deviceId deviceid custName custId tranDt
    avlBal txntp txnTp txnType tranMode crIfscCode payeeId payeeName accountOwnership acctOpenDate avgTxnAmt partTranType
    dailyLimit mccCode mobileNo merchantId addEntity1 addEntity2 addEntity3 addEntity4 addEntity5 succFailFlg errorCode
    errorDesc Eventid drAccountId cdtrAcctId txnAmt`.replace(/\s+/g, ' ')
  // Quick NEFT has tranMode right after mobileNo instead of after txnType.
  const lateMode = order.replace('tranMode ', '').replace('mobileNo', 'mobileNo tranMode')
  // Own accounts start from the late tranMode, swap user_id and countryCode and lose deviceId; the
  // match is case-sensitive, so deviceid stays.
  const internal = lateMode.replace('user_id countryCode', 'countryCode user_id').replace('deviceId ', '')
  assert.deepEqual(
    [neft, quick, own].map((record) => Object.keys(record).join(' ')),
    [order, lateMode, internal],
  )
})

test('the fraud watch hears of a new payee before, and of a failed registration after', async () => {
  const page = await openApp()
  const { payee, registration, credential } = await page.evaluate(() => {
    const { credentialRecord, payeeRecord, registrationRecord } = halvernKit as typeof core
    // payeeRecord and credentialRecord are handed no customer and take number and mobile from
    // here; registrationRecord is given customer '8', which wins over '7'.
    Object.assign(gCustomerContext, { customerno: '7', mobile: '919800000001' })
    const names = { payeeName: 'Anita', payeeNickname: 'A', payeeBankName: 'Theirs', payeeBranchName: 'Main' }
    const account = { payeeId: 'B', payeeAccountId: 'B', payeeAccounttype: 'SA', payeeIfscCode: 'THEIRS' }
    return {
      payee: payeeRecord({ payeeType: 'OTHER', ...names, ...account }).preventiveFRMReq,
      registration: registrationRecord({ customer: '8', mobile: '9', failure: { code: 'E1', text: 'x'.repeat(200) } })
        .MonitoringFRMReq,
      credential: credentialRecord(),
    }
  })
  assert.deepEqual([payee.msgBdy?.custId, payee.msgBdy?.payeeIfscCode, payee.msgBdy?.succFailFlg], ['7', 'THEIRS', 'S'])
  const { custId, succFailFlg, errorDesc } = registration.msgBdy!
  // Code, hyphen and text are cut to 100 characters together: 'E1-' takes 3, which leaves 97 of
  // the 200.
  assert.deepEqual([custId, succFailFlg, errorDesc], ['8', 'F', `E1-${'x'.repeat(97)}`])
  assert.equal(credential.msgBdy?.mobileNo, '919800000001')
  for (const record of [payee, registration, credential]) assert.ok(record.msgHdr)
})

test('without a key of the bank no card PIN leaves the app, and the key is asked for again', async () => {
  const page = await openApp()
  const withoutKey = await page.evaluate(() => {
    // With a key that cannot be used, cardPinBlk returns undefined and a message opens; it does
    // not throw.
    gAppContext.cardpinkey = 'no key'
    return morvane.app.cardPinBlk(4, '1234', '4000001234567899') === undefined
  })
  assert.equal(withoutKey, true)
  await page.click('#popup_ok')
  // Closing the message leads to a new key, recognised by its length of 32, and the block can be
  // built only once it is there.
  await page.waitForFunction(() => gAppContext.cardpinkey?.length === 32)
  assert.equal(
    await page.evaluate(() => String(morvane.app.cardPinBlk(4, '1234', '4000001234567899'))),
    '7886f2179a0694b3',
  )
})
