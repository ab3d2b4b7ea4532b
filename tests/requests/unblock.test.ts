/*
 * Checks that a request to unblock goes out for a blocked account and at most once while it is
 * open, with an OTP on the web and an MPIN on the phone. Both ways end in a case at the bank, so
 * its list of cases and the messages sent are the proof. Prepared answers stand in for a refusing
 * case system and for a request filed through another channel.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { allAnswered, atBank, read, sandbox, sent } from '../app'
import { isRefused } from '../fields'
import { choose, signsByMpin, type } from '../cards/cards'
import { neverTwice } from '../orders'
import { press } from '../transfers/transfers'
import {
  accounts,
  agree,
  besideOtp,
  byCodes,
  bySubject,
  caseNumber,
  filedAlone,
  hasLeft,
  launch,
  openRequest,
  typeMpin,
  typeOtp,
  user,
} from './requests'

const screen = 'UIUX_UnblockAccount'
const sbjct = 'Unblock Your Account'

test('only a blocked account can be unblocked, and only once; a refused case is no success', async () => {
  const page = await openRequest(screen)
  await choose(page, 'UnblockAccno', accounts.open)
  await read(page, /not blocked/)
  // Picking an account that is not blocked closes the screen, so it is launched again for the real
  // attempt.
  await hasLeft(page, screen)

  await launch(page, screen)
  await choose(page, 'UnblockAccno', accounts.blocked)
  await press(page, 'Continue')
  await isRefused(page, /accept the terms/)
  await agree(page)
  // The digits start with a zero to show that they travel as text; as a number they would arrive
  // as 12345.
  const last = await typeOtp(page, '012345')
  const check = page.waitForRequest((request) => request.postData()?.includes('validateNProcessRequest') === true)
  await last.click()
  assert.match((await check).postData()!, /"otp":"012345"/)
  await read(page, /OTP/)
  await type(page, 'otp1')
  // Prepared after the wrong digits have been answered, so that it meets the second press. The
  // message in the body must count as a refusal although no error is listed.
  await sandbox('next', { interface: 'ConsumerValNProcess', body: { errorMessage: 'The case system is closed.' } })
  await last.click()
  await read(page, /case system is closed/)
  await agree(page)
  await (await typeOtp(page)).click()
  const shown = await caseNumber(page)
  const { number, cases } = await atBank(user)
  // The number on the screen is the only case at the bank, so the refused attempt filed nothing.
  assert.deepEqual(
    [shown],
    cases.map(({ id }) => id),
  )
  assert.equal(await besideOtp(), bySubject({ UCIC: number, acctId: accounts.blocked, sbjct }))

  await press(page, 'Done')
  await hasLeft(page, screen)
  await launch(page, screen)
  await choose(page, 'UnblockAccno', accounts.blocked)
  await page.check('#agreesstoerms')
  await press(page, 'Continue')
  await read(page, /still in progress/)
  // Two sign-offs took an OTP each. The attempt that finds the request in progress ends before a
  // third is sent.
  assert.equal((await sent('GenOTP')).length, 2)
})

test('after an MPIN the case goes out by itself, unless another channel has filed it meanwhile', async () => {
  const page = await openRequest(screen, { layout: 'phone' })
  await signsByMpin(page)
  await choose(page, 'UnblockAccno', accounts.blocked)
  await agree(page)
  const last = await typeMpin(page)
  // Same codes and same account as the case expected below, so the screen has to recognise it as
  // its own request.
  const open = {
    srCategoryID: '1',
    srSubCategoryID: '305',
    srSubSubCategoryID: '901',
    associatedAccount: accounts.blocked,
  }
  const profile = { msgHdr: { rslt: 'OK' }, msgBdy: { customerDetailsRes: { srPendingList: open } } }
  // Otherwise a look at the profile that is still under way could take the prepared answer.
  await allAnswered(page)
  await sandbox('next', { interface: 'CovidGetOrvixDetails', body: { getDigiOrvCustomerDetailsResponse: profile } })
  await last.click()
  await read(page, /still in progress/)
  assert.deepEqual(await filedAlone(), [])

  // The prepared answer served once. This time nothing is pending, and the one case is filed.
  await (await typeMpin(page)).click()
  await caseNumber(page)
  const { number: UCIC } = await atBank(user)
  const fields = { UCIC, 'Account Number': accounts.blocked, 'Additional Information': 'Choice: Unblock Account' }
  assert.deepEqual(await filedAlone(), [byCodes('1:305:901', sbjct, fields)])
})

neverTwice({
  order: 'the request to unblock an account',
  found: { by: 'Status of my requests', as: 'Open' },
  reach: async () => {
    const page = await openRequest(screen)
    await choose(page, 'UnblockAccno', accounts.blocked)
    await agree(page)
    return typeOtp(page)
  },
  carriedBy: 'ConsumerValNProcess',
  // Counts the cases, so a request carried out twice would show as 2.
  timesDone: async () => (await atBank(user)).cases.length,
})
