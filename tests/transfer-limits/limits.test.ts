/*
 * Changes a customer's own transfer limits on the phone layout and checks both the page and what
 * reaches the sandbox bank. The path is the same throughout: choose account and mode, type the two
 * amounts, sign off on the summary, and confirm with an OTP or an MPIN. The save, CtlimitCreate,
 * may go out only after that confirmation. Faults are queued for one of these steps, and the
 * requests sent or the state of the bank then show whether anything was saved.
 */
import assert from 'node:assert/strict'
import { beforeEach, test } from 'node:test'
import type { Page } from 'playwright-core'
import { assertAccessible } from '../accessibility'
import { allAnswered, atBank, changeAtBank, isFree, pressBack, read, sandbox, sent } from '../app'
import { enter, isRefused } from '../fields'
import { fillWrongOtp, pick, press, signedInByFace, typeMpin } from '../steps'
import { ask, current, open, openFromHub, ravi, savings, send } from '../transfers/transfers'

beforeEach(() => sandbox('reset'))

/**
 * The fields for the most per transfer and the most per day.
 */
const [most, daily] = ['#tbUserlvlTxnLimit__txn_max_lmt_in', '#tbUserlvlTxnLimit__daily_lmt_in']
/**
 * Signs in as the given user on a device that carries the same name, and stops with savings and
 * the mode chosen. A test that needs another mode or a user with an MPIN passes it here.
 */
async function openLimits(mode: string, user = 'resident'): Promise<Page> {
  const page = await openFromHub(
    'Transfer limits',
    'UIUX_ManageLimit',
    { layout: 'phone', device: `user=${user}` },
    user,
  )
  await pick(page, 'al_accno_opener', '1020010000')
  await pick(page, 'al_txnmode_opener', mode)
  return page
}
/**
 * Types both amounts and continues, whether or not the page accepts them: the caller checks for
 * the summary or for the refusal.
 */
async function want(page: Page, perTransfer: string, perDay: string): Promise<void> {
  for (const [field, amount] of [
    [most, perTransfer],
    [daily, perDay],
  ] as const) {
    // In front of the old amount, which is selected.
    await page.click(field, { position: { x: 2, y: 20 } })
    await page.keyboard.type(amount)
  }
  await page.locator(daily).blur()
  await press(page, 'Continue')
}
const signOff = (page: Page): Promise<void> => page.click('#summaryrow_main_div .button:visible')
async function confirmOtp(page: Page): Promise<void> {
  await page.fill('#otpbox', '123456')
  await press(page, 'Save the limits')
}

test('limits are checked, signed off and saved; nothing is sent before the sign-off has passed', async () => {
  const page = await openLimits('Within Bank')
  await assertAccessible(page, '#scr_UIUX_ManageLimit_main')
  await press(page, 'Continue')
  await read(page, /not changed anything/)
  // One rupee more per transfer than per day is refused, while equal amounts pass further down.
  await want(page, '2001', '2000')
  await read(page, /cannot be above the maximum per day/)
  await want(page, '2000', '2 lakh')
  await isRefused(page, /amount in digits/)
  await want(page, '2,000', '2000')
  await signOff(page)
  await fillWrongOtp(page, '000000')
  await press(page, 'Save the limits')
  await read(page, /OTP/)
  // A refusal and an answer that says nothing about the OTP. Neither may count as passed, or
  // limits would be saved without a sign-off.
  for (const [body, words] of [
    [{ otpdetails: { Status: 'F' } }, /OTP/],
    [{ somethingElse: {} }, /did not work/],
  ] as const) {
    await sandbox('next', { interface: 'ConsumerValNProcess', body })
    await confirmOtp(page)
    await read(page, words)
  }
  // Three confirmations have failed by now, and no save may have left the page.
  assert.equal((await sent('CtlimitCreate')).length, 0)

  const body = { otpdetails: { Status: 'P' } }
  await sandbox('next', { interface: 'ConsumerValNProcess', act: 'at once', body })
  await confirmOtp(page)
  await read(page, /limits are saved/)
  await page.locator('#scr_UIUX_ManageLimit_main').waitFor({ state: 'hidden' })
  const requests = (await sent('GenOTP', 'CtlimitCreate')).map(({ body }) => body.GenOTP ?? body.ctlTxnTypeUserLimit)
  // One OTP was asked for and one save sent, in that order, in spite of the failed tries. The
  // typed 2,000 goes out without its comma.
  assert.equal(
    JSON.stringify(requests),
    JSON.stringify([
      { mobile: '', emailid: '', CustomerGroup: 'customer', ucic: '70010000', opens: 'CtlimitCreate' },
      {
        accountNo: savings,
        txnType: 'WITHIN_BANK',
        txnMinLimit: '1',
        txnMaxLimit: '2000',
        txnMaxLimitPerDay: '2000',
        modifiedBy: '70010000',
      },
    ]),
  )
})

test('the form holds a transfer to its limit, and the bank holds all of a day to theirs', async () => {
  const page = await openLimits('NEFT')
  await want(page, '3000', '4000')
  await signOff(page)
  await confirmOtp(page)
  await read(page, /limits are saved/)
  await page.locator('#scr_UIUX_ProfileSettingsMain_main').waitFor()
  // Opens the form anew for each amount and goes on to the check, whose outcome the caller reads.
  const start = async (amount: string): Promise<void> => {
    await isFree(page)
    await open(page, 'UIUX_TransferOther')
    await ask(page, { to: ravi, amount })
  }
  // One paisa above the limit of 3,000 is enough for the form to refuse it.
  await start('3000.01')
  await isRefused(page, /₹3,000/)
  // Another device has raised them.
  await changeAtBank({ user: 'resident', ownLimits: { 0: { most: 3500_00 } } })
  // The same amount has to pass now, so the form may not hold on to the limit it read before.
  await press(page, 'Continue')
  await page.locator('#summaryrow_main_div:visible').waitFor()
  await pressBack(page)
  await enter(page, { amt: '3000' })
  await press(page, 'Continue')
  await send(page)
  await open(page, 'UIUX_TransferMenu')
  // With the 3,000.00 already paid this makes 4,000.01, one paisa above the limit per day. The
  // form lets it through, since it is below the limit per transfer, and the refusal comes when it
  // is confirmed.
  await start('1000.01')
  await page.check('#tcCheckbox')
  await press(page, 'Confirm with OTP')
  await read(page, /₹4,000 a day/)
  // Amounts in paise: just the first payment was booked.
  assert.deepEqual(
    (await atBank()).transfers.map(({ amount }) => amount),
    [3000_00],
  )
})

test('after a lost answer the page shows the limits that hold', async () => {
  const page = await openLimits('NEFT')
  await want(page, '3000', '4000')
  await signOff(page)
  await sandbox('next', { interface: 'CtlimitCreate', drop: true })
  await confirmOtp(page)
  await read(page, /may have changed/)
  await page.locator(most).waitFor()
  await isFree(page)
  // The page cannot know whether the save went through, so it has to read the limits again.
  // Continuing without a change shows that the new ones have also become those it compares with.
  await press(page, 'Continue')
  await read(page, /not changed anything/)
  assert.deepEqual([await page.inputValue(most), await page.inputValue(daily)], ['3,000', '4,000'])
  // The lost save must not be repeated by the page itself.
  assert.equal((await sent('CtlimitCreate')).length, 1)
})

test('a save that the bank refuses is told with its reason, also inside a good envelope', async () => {
  const page = await openLimits('NEFT')
  await want(page, '3000', '4000')
  // The second answer arrives without errors and carries the refusal in its inner header, so it
  // must not be taken for a save. After each refusal the summary is there again to sign off.
  for (const [answer, words] of [
    [{ errors: [{ errorCode: 'X', errorMessage: 'Closed tonight' }] }, /could not save.*Closed tonight/],
    [{ body: { result: { msgHdr: { rslt: 'ERROR' } } } }, /could not save/],
  ] as const) {
    await signOff(page)
    await sandbox('next', { interface: 'CtlimitCreate', ...answer })
    await confirmOtp(page)
    await read(page, words)
  }
})

test('only the modes of the chosen account are offered, and none while its limits are missing', async () => {
  const page = await openLimits('NEFT')
  await sandbox('next', { interface: 'CtlimitAccount', errors: [{ errorCode: 'X', errorMessage: 'Closed tonight' }] })
  await pick(page, 'al_accno_opener', current)
  await read(page, /Closed tonight/)
  // The limits of the account chosen before may not stay on view under the new one.
  assert.equal(await page.locator(most).isVisible(), false)
  await press(page, 'Continue')
  await isRefused(page, /Please choose one\./)

  const bounds = { txnMinLimit: 1, txnMaxLimit: 500, txnMaxLimitPerDay: 900 }
  const transactionTypeLimits = ['IMPS', 'NEFT'].map((txnType) => ({ txnType, ...bounds }))
  await sandbox('next', {
    interface: 'CtlimitAccount',
    body: { CtlLimitAccountDto: { accountNo: current, transactionTypeLimits } },
  })
  // The list of modes could not be filled, so it offers to try again, and that press takes the
  // answer queued above.
  await page.click('#al_txnmode_opener')
  await press(page, 'Try again')
  await page.getByRole('option').first().waitFor()
  // The bank named IMPS first, so the page keeps an order of its own. Modes that the answer leaves
  // out are not offered.
  assert.deepEqual(await page.getByRole('option').allInnerTexts(), ['NEFT', 'IMPS'])
})

test('a wrong MPIN is told and saves nothing; the right one does', async () => {
  const page = await openLimits('IMPS', 'face')
  await signedInByFace(page)
  await want(page, '3000', '4000')
  await signOff(page)
  // The wrong MPIN comes first and leaves no limits at the bank; the right one, typed on the same
  // page, leaves one entry.
  for (const [digits, words, saved] of [
    ['1111', /Incorrect MPIN/, 0],
    ['2580', /limits are saved/, 1],
  ] as const) {
    await typeMpin(page, digits)
    await press(page, 'Save the limits')
    await read(page, words)
    await allAnswered(page)
    assert.equal((await atBank('face')).ownLimits.length, saved)
  }
})
