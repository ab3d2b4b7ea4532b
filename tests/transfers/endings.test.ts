/*
 * Plays whole transfers through the app's screens against a sandboxed bank and checks how each one
 * ends. A test fills a form, goes on to the last button, and then spoils one thing: the answer,
 * the connection, the session or the balance. What the customer reads is compared with what the
 * bank received or booked, because a right message alone would not show that money moved once.
 * Sandbox instructions apply to a coming request, so they are given before the press they are
 * meant for. The sandbox is shared by the tests and is therefore reset before each of them.
 */
import assert from 'node:assert/strict'
import { beforeEach, test } from 'node:test'
import type { Locator, Page } from 'playwright-core'
import type { SignOffBenchOps } from '../../scripts/app/bench/UIUX_SignOffBench'
import {
  allAnswered,
  atBank,
  changeAtBank,
  expectError,
  holdAnswer,
  isFree,
  pressBack,
  read,
  sandbox,
  sent,
} from '../app'
import { isRefused } from '../fields'
import { readUnknown } from '../orders'
import { fillWrongOtp, pick, press, typeOtp } from '../steps'
import {
  anita,
  ask,
  balances,
  current,
  lata,
  nextAccount,
  open,
  openLanding,
  openOwnTransfer,
  ravi,
  reachLastButton,
  savings,
  second,
  send,
  startAgain,
  typeIn,
} from './transfers'

/** How a confirmed transfer can end, and that it never moves money twice or without a word. */
beforeEach(() => sandbox('reset', {}))

test('an answer that gets lost leaves no way to send the money twice', async () => {
  const page = await openLanding()
  expectError(page, /ConsumerValNProcess|bank/)
  await openOwnTransfer(page)
  await ask(page, { from: savings, to: current, amount: '2500' })
  // The connection comes back before the helper returns, so the same button can be pressed again
  // for real. Being offline is a certain ending, so the message may promise that no money has
  // left, which a lost answer may not.
  const pressWithoutConnection = async (button: string): Promise<void> => {
    await page.context().setOffline(true)
    await press(page, button)
    await read(page, /not connected.*no money has left your account/s)
    await page.context().setOffline(false)
  }
  await pressWithoutConnection('Confirm with OTP')
  await press(page, 'Confirm with OTP')
  await typeOtp(page)
  await pressWithoutConnection('Send the money')
  // The bank still carries out this order and only its answer is dropped, which is why the app can
  // say neither yes nor no.
  await sandbox('next', { interface: 'ConsumerValNProcess', drop: true })
  await press(page, 'Send the money')
  await readUnknown(page)
  await page.locator('#unknownrow_main_div', { hasText: 'Look at the transfer history' }).waitFor()
  // The operations are called directly because a hidden or disabled button would prove too little:
  // the operations themselves have to refuse a finished order.
  await page.evaluate(() => {
    const { detailproceed, confirmproceed, regenPassOTP } = morvane.app as unknown as Record<string, () => void>
    for (const again of [detailproceed!, confirmproceed!, regenPassOTP!]) again()
  })
  await press(page, 'Close')
  await page.locator('#SameAcc').click()
  // 10,000.00 less 2,500.00 is 7,500.00, so the order with the lost answer was booked, and booked
  // once. A second booking would leave 5,000.00.
  await page.locator('#fgp_benef_list_ul', { hasText: '7,500.00' }).waitFor()
  assert.equal((await sent('TransferOwn_Req', 'TransferOwn')).length, 1)

  const warning = page.locator('#repeated_main_div')
  // The warning depends on the amount: 100 passes without it, and going back to 2,500 between the
  // same accounts brings it up.
  await ask(page, { from: savings, to: current, amount: '100' })
  assert.equal(await warning.isVisible(), false, 'another amount is another order')
  await press(page, 'Change details')
  await page.click('#amt')
  await page.fill('#amt', '2500')
  await press(page, 'Continue')
  await warning.filter({ hasText: '₹2,500.00' }).waitFor()
  await press(page, 'See the earlier payment')
  await page.locator('#scr_UIUX_TransferHistory_main').waitFor()
})

test('pressing twice sends once, and a word that the bank does not know is no success', async () => {
  const page = await openLanding()
  await openOwnTransfer(page)
  await ask(page, { from: savings, to: current, amount: '100' })
  // Both calls run in one go inside the page, so the second starts before any answer can arrive.
  // Two clicks from outside would leave time for the screen to change in between.
  const twice = (name: string): Promise<void> =>
    page.evaluate((name) => {
      const operation = (morvane.app as unknown as Record<string, () => void>)[name]!
      operation()
      operation()
    }, name)
  // Calling an operation through evaluate does not wait for the screen as a click on a button
  // does, so the summary has to be there first.
  await page.locator('#summaryrow_main_div').waitFor()
  await twice('detailproceed')
  await typeOtp(page)
  // The answer arrives in good order, but its result is neither a success nor an error. It has to
  // end as unknown, like a lost answer.
  await sandbox('next', {
    interface: 'ConsumerValNProcess',
    body: { initiateDigiOrderResponse: { msgHdr: { rslt: 'PENDING' } } },
  })
  await twice('confirmproceed')
  await readUnknown(page)
  await page.locator('#unknownrow_main_div').waitFor()
  assert.deepEqual(
    [(await sent('TransferOwn_Req', 'TransferOwn')).length, (await sent('ConsumerValNProcess')).length],
    [1, 1],
  )
})

test('a transfer that was carried out is told, whatever goes wrong after it', async () => {
  const page = await openLanding()
  expectError(page, /Refresh after an order/)
  await openOwnTransfer(page)
  await ask(page, { from: savings, to: current, amount: '100' })
  await press(page, 'Confirm with OTP')
  await typeOtp(page)
  // Replaced only after the OTP is typed, so the steps before run with the working function and
  // the failure falls after the bank's yes.
  await page.evaluate(() => {
    morvane.app.getCustomerContext = () => {
      throw new Error('broken')
    }
  })
  await press(page, 'Send the money')
  await page.locator('#successrow_main_div').waitFor()

  await openOwnTransfer(page)
  await ask(page, { from: savings, to: current, amount: '200' })
  await press(page, 'Confirm with OTP')
  await typeOtp(page)
  // The answer is held so that the customer can leave first. Waiting until the transfer screen is
  // detached matters: released earlier, the answer could still find its own screen and the message
  // elsewhere would go untested.
  const release = await holdAnswer('ConsumerValNProcess')
  await press(page, 'Send the money')
  await page.evaluate(() => morvane.app.homeClick?.())
  await page.locator('#scr_UIUX_TransferOwn_main').waitFor({ state: 'detached' })
  await release()
  await read(page, /your transfer of ₹200\.00\. Reference: HLV\d+/)
})

test('money that is gone meanwhile is refused by the bank, and a session that has ended sends nothing', async () => {
  const page = await openLanding()
  await openOwnTransfer(page)
  // Both refusals carry the same code and differ only in their reason. Missing money leads back to
  // the form with the amount kept, while the other reason is shown as the bank worded it and ends
  // the order.
  for (const [rsn, words] of [
    ['Insufficient funds in the debit account.', /not enough in the account/],
    ['No word from the core system', /No word from the core system/],
  ] as const) {
    const isMoneyGone = rsn.startsWith('Insufficient')
    await ask(page, { from: savings, to: current, amount: '2500' })
    await press(page, 'Confirm with OTP')
    await typeOtp(page)
    const refusal = { msgHdr: { rslt: 'ERROR', error: [{ cd: 'HB-051', rsn }] } }
    await sandbox('next', { interface: 'ConsumerValNProcess', body: { initiateDigiOrderResponse: refusal } })
    await press(page, 'Send the money')
    await read(page, words)
    if (isMoneyGone) {
      assert.equal(await page.inputValue('#amt:visible'), '2,500.00')
      await press(page, 'Back')
      continue
    }
    await page.locator('#SameAcc').click()
    await page.locator('#scr_UIUX_TransferOwn_main').waitFor()
    await isFree(page)
  }
  // An earlier refusal of the same order is enough for the repeat warning, yet the history must
  // not call it a doubt.
  await ask(page, { from: savings, to: current, amount: '2500' })
  await page.locator('#repeated_main_div', { hasText: '₹2,500.00' }).waitFor()
  await press(page, 'See the earlier payment')
  await page.locator('#scr_UIUX_TransferHistory_main').waitFor()
  // Without this wait the next check could pass merely because the history had not been loaded
  // yet.
  await allAnswered(page)
  assert.equal(await page.isVisible('#inDoubt_main_div'), false, 'a no is not told as a doubt')
  await openOwnTransfer(page)

  await ask(page, { from: savings, to: current, amount: '2500' })
  await press(page, 'Confirm with OTP')
  await typeOtp(page)
  await sandbox('expire')
  await press(page, 'Send the money')
  await read(page, /session/)
  await page.locator('#scr_UIUX_LOGIN_main').waitFor()
  const again = await openLanding()
  await openOwnTransfer(again)
  // These are the opening balances: two refusals and one ended session, each over 2,500, have
  // moved nothing.
  assert.deepEqual(await balances(again), ['₹10,000.00', '₹2,500.00', '₹5,00,000.00'])
})

test('who corrects an amount for which the money is gone sees what the account holds by now, and sends it once', async () => {
  const page = await openLanding({ layout: 'phone' })
  await openOwnTransfer(page)
  await ask(page, { from: 'next', to: current, amount: '2500' })
  // The button is only reached here, not pressed, so the balance can fall after the form has
  // accepted 2,500. Amounts at the bank are in paise: 1_000_00 is ₹1,000.00.
  const sendIt = await reachLastButton(page)
  await changeAtBank({ user: 'resident', accounts: { [second]: { balance: 1_000_00 } } })
  await sendIt.click()
  await read(page, /not enough in the account/)
  await page.locator('#fgp_fromacc_list_ul .active', { hasText: /1020010000112.*1,000\.00/s }).waitFor()
  await press(page, 'Continue')
  await isRefused(page, /Amount short: ₹1,500\.00/)
  // The balance changes while the form stays open. 2,500 less 1,500 gives the 1,000 short expected
  // next; a form that kept the old 1,000 would say 1,500 again.
  await changeAtBank({ user: 'resident', accounts: { [second]: { balance: 1_500_00 } } })
  await press(page, 'Continue')
  await isRefused(page, /Amount short: ₹1,000\.00/)
  await page.fill('#amt', '1400')
  await press(page, 'Continue')
  // 1,400 fits into 1,500 and leaves the 100.00 that the closing text has to show.
  assert.match(await send(page), /1,400\.00.*1020010000112.*100\.00/s)
  const { transfers } = await atBank()
  assert.deepEqual(
    transfers.filter(({ from }) => from === second).map(({ amount }) => amount),
    [1_400_00],
  )
})

test('money that is gone before an OTP is sent leads back to the form as well', async () => {
  const page = await openLanding()
  await open(page, 'UIUX_TransferWithin')
  await ask(page, { from: savings, to: anita, amount: '2500' })
  await page.locator('#summaryrow_main_div').waitFor()
  // Changed once the summary stands, so the form has already let the amount pass and the bank is
  // the one to refuse, this time before any OTP is typed.
  await changeAtBank({ user: 'resident', accounts: { [savings]: { balance: 1_000_00 } } })
  await press(page, 'Confirm with OTP')
  await read(page, /not enough in the account/)
  await page.locator('.picker-note:visible', { hasText: '1,000.00' }).waitFor()
  assert.equal(await page.inputValue('#amt'), '2,500.00')
})

test('a transfer that was under way when the app ended is in doubt, one that never left or was refused is not', async () => {
  const page = await openLanding({ layout: 'phone' })
  // Each call orders the same 700 for the same payee, so the warning tells whether the attempt
  // before it was remembered as doubtful. The flag is the expected answer to that.
  const toLastButton = async (isRepeated: boolean): Promise<Locator> => {
    await open(page, 'UIUX_TransferWithin')
    await ask(page, { to: anita, amount: '700' })
    await page.locator('#summaryrow_main_div').waitFor()
    assert.equal(await page.isVisible('#repeated_main_div'), isRepeated)
    return reachLastButton(page)
  }
  await toLastButton(false)
  await startAgain(page)

  const button = await toLastButton(false)
  await fillWrongOtp(page, '111111')
  await button.click()
  await read(page, /OTP/)
  await startAgain(page)

  const late = await toLastButton(false)
  await sandbox('expire')
  await late.click()
  await read(page, /session/)
  await startAgain(page)

  await toLastButton(false)
  const release = await holdAnswer('ConsumerValNProcess')
  // The wait is set up before the click, or a quick request could be missed. The app may be ended
  // only once the request is out; sooner would be the case of an order that never left.
  const goneOut = page.waitForRequest((request) => request.postData()?.includes('ConsumerValNProcess') === true)
  // A locator looks its element up anew at each use, so the one from the earlier round also finds
  // the button after a restart.
  await button.click()
  await goneOut
  await startAgain(page)
  await release()
  await toLastButton(true)
})

test('turning a tablet neither takes the receipt away nor brings the filled form back', async () => {
  const page = await openLanding({ layout: 'phone', device: 'device=small' })
  await openOwnTransfer(page)
  await ask(page, { to: current, amount: '2500' })
  await press(page, 'Confirm with OTP')
  await page.fill('#otpbox', '123456')
  await press(page, 'Send the money')
  await page.locator('#txnid_no').waitFor()
  await allAnswered(page)
  const launched = await page.evaluate(() => {
    const { util } = morvane
    const { launch } = util
    let isLaunched = false
    util.launch = () => void (isLaunched = true)
    util.onOrientationChange('LANDSCAPE')
    util.launch = launch
    return isLaunched
  })
  assert.equal(launched, false)
  await press(page, 'Done')
  await page.waitForFunction(() => morvane.data.scrid !== 'UIUX_TransferOwn' && morvane.data.scrloid === 'IB')
})

test('a session that ends while the bank works on a transfer says first that the money may be gone', async () => {
  for (const end of ['at the bank', 'by itself']) {
    const page = await openLanding()
    await openOwnTransfer(page)
    await ask(page, { from: savings, to: current, amount: '100' })
    await press(page, 'Confirm with OTP')
    await typeOtp(page)
    const errors = [{ errorCode: 'ESB-504' }, { errorCode: 'MRV-SMS-EX-003' }]
    // The bank acts at once although its answer is held, so the money may really be gone in both
    // rounds. In the second the answer is never released, and only the app's own timeout can end
    // the session.
    const release = await holdAnswer('ConsumerValNProcess', { act: 'at once', errors })
    await press(page, 'Send the money')
    if (end === 'by itself') await page.evaluate(() => morvane.app.timeOut())
    else await release()
    await read(page, /may have gone through/)
    await read(page, /session has ended/)
    await page.locator('#scr_UIUX_LOGIN_main').waitFor()
  }
})

test('an order without a sign-off is sent once, too: a refusal can be tried again, a lost answer cannot', async () => {
  const page = await openLanding()
  expectError(page, /TrialUnsigned|bank/)
  await page.evaluate(() => morvane.util.launchScreen('UIUX_SignOffBench'))
  await page.locator('#byOtp').waitFor()
  const prepare = (): Promise<unknown> =>
    page.evaluate(() => (morvane.app as unknown as SignOffBenchOps).prepareTrial('unsigned'))
  const confirm = (): Promise<string | undefined> =>
    page.evaluate(async () => {
      const bench = morvane.app as unknown as SignOffBenchOps
      // Two confirmations start together and only the first one's ending is returned. That the
      // second sent nothing shows in the count of messages further down.
      const [ending] = await Promise.all([bench.confirmTrial(), bench.confirmTrial()])
      return ending?.outcome
    })
  await prepare()
  await sandbox('next', {
    interface: 'TrialUnsigned',
    errors: [{ errorCode: 'CLOSED', errorMessage: 'Closed for the night' }],
  })
  // The promise is kept rather than awaited, so the message can be read while the confirmation may
  // still be running.
  const refused = confirm()
  await read(page, /Closed for the night/)
  assert.equal(await refused, 'refused')

  // No new preparation comes in between: the refused order itself is confirmed again.
  await sandbox('next', { interface: 'TrialUnsigned', drop: true })
  const lost = confirm()
  await read(page, /may have gone through/)
  assert.equal(await lost, 'unknown')
  // After a lost answer the same order gives no ending at all. The count of two is one message for
  // the refusal and one for the loss, despite six calls; only a fresh preparation is accepted
  // again.
  assert.equal(await confirm(), undefined)
  assert.equal((await sent('TrialUnsigned')).length, 2)

  await prepare()
  assert.equal(await confirm(), 'accepted')
})

test('who looks for the earlier payment before they repeat it comes back to the form as it was', async () => {
  const stranger = { ...lata, mob: '919845012345', mmid: '9229134', amt: '1200', desc: 'rent' }
  const forms: [screen: ScreenId, layout: 'web' | 'phone', fill: (page: Page) => Promise<unknown>][] = [
    ['UIUX_TransferOwn', 'phone', (page) => ask(page, { to: current, from: 'next', amount: '1200' })],
    ['UIUX_TransferWithin', 'web', (page) => ask(page, { to: anita, from: current, amount: '1200' })],
    ['UIUX_TransferOther', 'phone', (page) => ask(page, { to: ravi, from: 'next', amount: '1200', mode: 'NEFT' })],
    [
      'UIUX_TransferOtherQFT',
      'phone',
      async (page) => {
        await nextAccount(page)
        for (const mode of ['IMPSP2A', 'IMPSMMID']) await page.check(`[value=${mode}]`)
        await typeIn(page, stranger)
        await pick(page, 'BenDropInput_ul', 'Saving')
        await press(page, 'Continue')
      },
    ],
  ]
  for (const [screen, layout, fill] of forms) {
    // The reset before each test runs once for the whole loop, so every form needs its own to
    // start without the previous order.
    await sandbox('reset')
    const page = await openLanding({ layout })
    const check = page.locator('#summaryrow_main_div')
    const order = async (): Promise<void> => {
      await open(page, screen)
      await fill(page)
      await check.waitFor()
    }
    await order()
    const checked = await check.innerText()
    // The bank books this order only on release, although the app has already lost the answer. The
    // history can therefore be seen first without the order and, after the release and a second
    // look, with it.
    await sandbox('next', { interface: 'ConsumerValNProcess', drop: true, act: 'on release' })
    await (await reachLastButton(page)).click()
    await readUnknown(page)
    await order()
    const listBefore = await holdAnswer('ViewTransferHistory')
    await press(page, 'See the earlier payment')
    // The caution stands before the bank is asked, and a list that already had the order would take it away.
    await listBefore()
    await allAnswered(page)
    const again = page.getByRole('button', { name: 'Look again' })
    await sandbox('release', { interface: 'ConsumerValNProcess' })
    await again.click()
    await page.locator('[rowno]:visible', { hasText: '1,200.00' }).first().waitFor()
    await pressBack(page)
    await page.locator('#amt:visible').waitFor()
    await allAnswered(page)
    if (layout === 'phone') await page.locator('#fgp_fromacc_list_ul .active', { hasText: second }).waitFor()
    await press(page, 'Continue')
    await check.waitFor()
    // The summary is built again from the restored form, so equal text shows that accounts, payee
    // and amount survived the visit to the history.
    assert.equal(await check.innerText(), checked, screen)
    await pressBack(page)
    await pressBack(page)
    assert.equal(await page.locator('#scr_UIUX_FavouriteTransaction_main').count(), 0)
  }
})
