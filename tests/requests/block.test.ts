/*
 * Drives the screens that block and unblock an account against the sandbox bank, and compares what
 * the customer reads with what the bank received. With an OTP the order travels in the same
 * request as the digits; after an MPIN it goes out as a request of its own, so the two are checked
 * by different helpers. The awkward moments are made by holding, dropping or replacing the answer
 * of one interface, which has to be arranged before the press that asks for it.
 */
import assert from 'node:assert/strict'
import { beforeEach, test } from 'node:test'
import type { Page } from 'playwright-core'
import { allAnswered, atBank, changeAtBank, holdAnswer, read, sandbox, sent } from '../app'
import { isRefused } from '../fields'
import { neverTwice } from '../orders'
import { pick, press, signedInByFace, typeOtp, wire } from '../steps'
import {
  accounts,
  agree,
  arrive,
  besideOtp,
  byCodes,
  bySubject,
  call,
  caseNumber,
  filedAlone,
  hasLeft,
  launch,
  openRequest,
  signByMpin,
  signByOtp,
  user,
} from './requests'

const toBlock = 'UIUX_BlockAccount'
const toUnblock = 'UIUX_UnblockAccount'
const unblocking = 'Unblock Your Account'
/**
 * The block carries these three whichever way it is signed: beside the account number after an
 * OTP, and inside msgBdy after an MPIN.
 */
const noDebits = { accountStatusOptionStr: '2', reasonCode: '155', branchCode: '1021' }

beforeEach(() => sandbox('reset'))

/**
 * Stops with the sign-off on offer, so the caller goes on with signByOtp or signByMpin. It suits
 * an account that the screen accepts: one known to be blocked is refused at the pick, and agree
 * would then wait in vain.
 */
async function askToBlock(page: Page, account = accounts.open): Promise<void> {
  await pick(page, 'AccountNo_opener', account)
  await agree(page)
}

test('the OTP blocks the account, which cannot be picked again', async () => {
  const page = await openRequest(toBlock)
  await askToBlock(page)
  await (await signByOtp(page)).click()
  // The case number shows that the bank has answered. Reading the bank's state before it could
  // find the account still open.
  await caseNumber(page)
  const { number: UCIC, accounts: held } = await atBank(user)
  assert.equal(held[0]!.status, '3')
  const change = { msgHdr: {}, UCIC, sbjct: 'Account Block', acctId: accounts.open, ...noDebits }
  // All that travelled beside the digits is compared, so an extra or missing field fails as well
  // as a wrong one.
  assert.equal(await besideOtp(), wire({ mntCCAccountStatusReq: change }))

  await press(page, 'Done')
  await hasLeft(page, toBlock)
  await launch(page, toBlock)
  await pick(page, 'AccountNo_opener', accounts.open)
  // The refusal comes at the pick, before any terms or OTP.
  await read(page, /blocked already/)
  assert.ok(await page.isVisible('#AccountNo_opener'), 'another account can be chosen')
})

test('an account is blocked at once while money leaves it, also where the bank does not say what it holds', async () => {
  const page = await openRequest(toBlock)
  await page.clock.install()
  // After 61 seconds the launch asks for the accounts afresh, and that is the answer held on the
  // next line.
  await page.clock.fastForward(61_000)
  // Held until the block is done: a block that waited for this answer would never reach its case
  // number.
  const release = await holdAnswer('Customer360SummaryView')
  await launch(page, toBlock)
  await askToBlock(page)
  await (await signByOtp(page)).click()
  await caseNumber(page)
  assert.equal((await atBank(user)).accounts[0]!.status, '3')
  await release()
})

// The layouts differ in how a wait is stopped and in which request carries the signature, so each
// gets its own run.
for (const layout of ['web', 'phone'] as const)
  test(`who waits for a slow bank can stop, unless an order has gone out, on the ${layout}`, async () => {
    const page = await arrive({ layout })
    if (layout === 'phone') await signedInByFace(page)
    await page.clock.install()
    const offer = page.getByRole('button', { name: 'Stop waiting' })
    const release = await holdAnswer('fetchNetBalance')
    await call(page, toBlock)
    await page.locator('#AccountNo_opener').waitFor()
    // On the web the button comes between about 4 and 5.5 seconds of waiting: none after 4000 ms,
    // and one to click after 1500 more.
    await page.clock.runFor(4000)
    assert.equal(await offer.count(), 0)
    await page.clock.runFor(1500)
    // The phone stops through the page's own backPressed(), not through the button.
    await (layout === 'web' ? offer.click() : page.evaluate(() => backPressed()))
    await hasLeft(page, toBlock)
    assert.equal(await page.locator('#popup_message').count(), 0, 'who has stopped waiting is told of no failure')
    // The answer arrives after its screen has gone, and the launch below still has to work as
    // usual.
    await release()

    await launch(page, toBlock)
    await askToBlock(page)
    const confirm = await (layout === 'web' ? signByOtp(page) : signByMpin(page))
    // From the signing request on there is no way to stop, on the phone already while the MPIN is
    // being checked. The hold must stand before the click.
    const answer = await holdAnswer(layout === 'web' ? 'ConsumerValNProcess' : 'validateMpinFRS')
    // The last look only helps: an account can be blocked without it.
    const look = await holdAnswer('CovidGetOrvixDetails')
    await confirm.click()
    // Twenty seconds are far beyond the 5.5 at which the first wait offered a way out, so a count
    // of 0 means that the offer is withheld, not that it is late.
    await page.clock.runFor(20_000)
    assert.deepEqual([await offer.count(), await page.isVisible('#mrvloader')], [0, true])
    await answer()
    // Five seconds pass with the look still held, and the case number has to appear without it.
    await page.clock.runFor(5000)
    await caseNumber(page)
    await look()
  })

test('after an MPIN the customer reads what became of the account, whatever became of the case', async () => {
  const page = await openRequest(toBlock, { layout: 'phone' })
  await signedInByFace(page)
  await askToBlock(page)
  // The block goes by MntCCAccountStatus and the case by CreateMbSr, so this failure leaves the
  // account blocked without a case. The customer must then read of the block, not of an error.
  await sandbox('next', { interface: 'CreateMbSr', errors: [{ errorCode: 'ESB-504', errorMessage: 'Down.' }] })
  await (await signByMpin(page)).click()
  await page.getByRole('heading', { name: 'The account is blocked' }).waitFor()
  const msgBdy = { accountId: accounts.open, ...noDebits }
  const changes = (await sent('MntCCAccountStatus')).map(({ body }) => wire(body))
  // The whole list is compared, so a block sent a second time after the failed case would show as
  // a second entry.
  assert.deepEqual(changes, [wire({ mntCCAccountStatusReq: { msgHdr: {}, msgBdy } })])
  const fields = {
    UCIC: (await atBank(user)).number,
    'Account Number': accounts.open,
    'Additional Information': 'Status:Account has been blocked (Debit frozen) successfully',
  }
  // What was sent counts here even though it was answered with an error.
  assert.deepEqual(await filedAlone(), [byCodes('1:305:900', 'Account Block', fields)])

  await press(page, 'Done')
  await hasLeft(page, toBlock)
  await launch(page, toBlock)
  await askToBlock(page, accounts.current)
  // The account changes after the form has accepted it, so the refusal can come no sooner than the
  // signing.
  await changeAtBank({ user, accounts: { [accounts.current]: { status: '7' } } })
  await (await signByMpin(page)).click()
  await read(page, /not open for that/)
  await page.locator('#failure_page_main_div').waitFor()
  // The one entry is the case from the first half; a block that is refused files none.
  assert.equal((await filedAlone()).length, 1)
})

test('an account goes by the state that it has now: what the bank has unblocked can be blocked again', async () => {
  const page = await openRequest(toBlock)
  await page.clock.install()
  await pick(page, 'AccountNo_opener', accounts.open)
  // The bank swaps the two accounts behind the page's back: what the page read at the pick above
  // is now wrong for both.
  await changeAtBank({
    user,
    accounts: {
      [accounts.open]: { status: '3', statusText: 'ACCOUNT OPEN - NO DEBIT' },
      [accounts.blocked]: { status: '8', statusText: 'ACCOUNT OPEN REGULAR' },
    },
  })
  await page.clock.fastForward(61_000)
  await askToBlock(page, accounts.blocked)
  // The button handed back is not pressed: reaching the sign-off is enough to show that the
  // account is accepted, and no block is sent.
  await signByOtp(page)
  await page.clock.fastForward(61_000)
  await launch(page, toBlock)
  // With this answer lost, the state of the account is unknown, and an unknown state must not be
  // told as blocked. The launch after it gets a real answer and refuses the same account.
  await sandbox('next', { interface: 'Customer360SummaryView', drop: true })
  await pick(page, 'AccountNo_opener', accounts.open)
  assert.equal(await page.innerText('#AccountNo'), accounts.open, 'nobody knows whether it still is blocked')
  await launch(page, toBlock)
  await pick(page, 'AccountNo_opener', accounts.open)
  await read(page, /blocked already/)
})

neverTwice({
  order: 'the block of an account',
  reach: async () => {
    const page = await openRequest(toBlock, { layout: 'phone' })
    await signedInByFace(page)
    await askToBlock(page)
    // The last button is handed over unpressed, so that neverTwice decides when the order goes
    // out.
    return signByMpin(page)
  },
  carriedBy: 'MntCCAccountStatus',
  // A status cannot show a second block, so this gives 0 or 1, unlike the count of cases used for
  // unblocking.
  timesDone: async () => Number((await atBank(user)).accounts[0]!.status === '3'),
  found: { by: 'See whether it is blocked', as: new RegExp(`${accounts.open}.*Blocked`, 's') },
})

test('only a blocked account can be unblocked, and only once; a refused case is no success', async () => {
  const page = await openRequest(toUnblock)
  await pick(page, 'UnblockAccno_opener', accounts.open)
  await read(page, /not blocked/)
  await pick(page, 'UnblockAccno_opener', accounts.blocked)
  await press(page, 'Continue')
  await isRefused(page, /accept the terms/)
  await agree(page)
  // The leading zero matters: as a number these digits would become 12345, and the request below
  // must still hold all six.
  const last = await signByOtp(page, '012345')
  // The wait starts before the click, or the request could pass unseen.
  const check = page.waitForRequest((request) => request.postData()?.includes('validateNProcessRequest') === true)
  await last.click()
  assert.match((await check).postData()!, /"otp":"012345"/)
  await read(page, /OTP/)
  // Wrong digits leave the sign-off standing, so new ones are typed into it and the same button
  // serves again.
  await typeOtp(page)
  // This answer has no errors list, just a message in its body, and must still be read as a
  // refusal.
  await sandbox('next', { interface: 'ConsumerValNProcess', body: { errorMessage: 'The case system is closed.' } })
  await last.click()
  await read(page, /case system is closed/)
  // A refused case leads back to the form: the terms are agreed to again and another OTP is
  // needed.
  await agree(page)
  await (await signByOtp(page)).click()
  const shown = await caseNumber(page)
  const { number, cases } = await atBank(user)
  // Comparing with the complete list also proves that the refused attempt left no case behind.
  assert.deepEqual(
    [shown],
    cases.map(({ id }) => id),
  )
  assert.equal(await besideOtp(), bySubject({ UCIC: number, acctId: accounts.blocked, sbjct: unblocking }))

  await press(page, 'Done')
  await hasLeft(page, toUnblock)
  await launch(page, toUnblock)
  await pick(page, 'UnblockAccno_opener', accounts.blocked)
  // agree would wait for the question, which does not come here, so its first steps are taken
  // singly.
  await page.check('#agreesstoerms')
  await press(page, 'Continue')
  await read(page, /still in progress/)
  // One OTP for the first sign-off and one after the refused case. Retyping the digits asked for
  // none, and the last attempt was stopped before it could.
  assert.equal((await sent('GenOTP')).length, 2)
})

test('after an MPIN the case goes out by itself, unless another channel has filed it meanwhile', async () => {
  const page = await openRequest(toUnblock, { layout: 'phone' })
  await signedInByFace(page)
  await pick(page, 'UnblockAccno_opener', accounts.blocked)
  await agree(page)
  const last = await signByMpin(page)
  // The codes are those of the case that this screen files, 1:305:901, and the account is the
  // same, which makes it the same request. srPendingList holds one bare object here, not an array.
  const open = {
    srCategoryID: '1',
    srSubCategoryID: '305',
    srSubSubCategoryID: '901',
    associatedAccount: accounts.blocked,
  }
  const profile = { msgHdr: { rslt: 'OK' }, msgBdy: { customerDetailsRes: { srPendingList: open } } }
  // A prepared answer goes to the next request of its interface, so those under way must be over
  // first.
  await allAnswered(page)
  await sandbox('next', { interface: 'CovidGetOrvixDetails', body: { getDigiOrvCustomerDetailsResponse: profile } })
  await last.click()
  await read(page, /still in progress/)
  assert.deepEqual(await filedAlone(), [])

  // The prepared profile has been used up. The next look finds nothing pending, and the case goes
  // out.
  await (await signByMpin(page)).click()
  await caseNumber(page)
  const { number: UCIC } = await atBank(user)
  const fields = { UCIC, 'Account Number': accounts.blocked, 'Additional Information': 'Choice: Unblock Account' }
  assert.deepEqual(await filedAlone(), [byCodes('1:305:901', unblocking, fields)])
})

neverTwice({
  order: 'the request to unblock an account',
  found: { by: 'Status of my requests', as: 'Open' },
  reach: async () => {
    const page = await openRequest(toUnblock)
    await pick(page, 'UnblockAccno_opener', accounts.blocked)
    await agree(page)
    return signByOtp(page)
  },
  carriedBy: 'ConsumerValNProcess',
  timesDone: async () => (await atBank(user)).cases.length,
})
