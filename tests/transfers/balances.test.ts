/*
 * Pays, loses and delays answers to check that a balance on screen is either current or marked as
 * old. Two kinds of question matter: Customer360SummaryView renews the balances of all accounts,
 * and SingleCASABalanceRefresh asks about one after a payment. The tests queue a failure or hold
 * an answer, act on the page, and release it later, which puts the answers in an order that seldom
 * happens by itself. A hold has to be set before the step that asks. Savings starts at 10,000.00,
 * so a payment of 2,500.00 has to show as 7,500.00.
 */
import assert from 'node:assert/strict'
import { beforeEach, test } from 'node:test'
import type { Page } from 'playwright-core'
import { assertAccessible } from '../accessibility'
import { allAnswered, changeAtBank, holdAnswer, isFree, openApp, pressBack, read, sandbox, sent, signIn } from '../app'
import { fixedDeposit, withoutNominee } from '../deposit-opening/steps'
import { readUnknown } from '../orders'
import { pick, press, typeOtp } from '../steps'
import {
  ask,
  balances,
  current,
  kiran,
  open,
  openLanding,
  openOwnTransfer,
  ravi,
  savings,
  second,
  send,
  typeIn,
} from './transfers'

/** No screen shows the balances from before an order without saying so. */
beforeEach(() => sandbox('reset'))

/**
 * Stops one press before the money goes, so that a test can first queue or hold the answers that
 * follow the payment.
 */
async function readyToSend(): Promise<Page> {
  const page = await openLanding()
  await openOwnTransfer(page)
  await ask(page, { from: savings, to: current, amount: '2500' })
  await press(page, 'Confirm with OTP')
  await typeOtp(page)
  return page
}
/** Waits for no other answer than those of the transfer. */
async function payWhileSomeHang(page: Page, amt: string): Promise<void> {
  // Fills in the form by hand and waits for the elements it needs, so answers held by the test do
  // not block it.
  await openOwnTransfer(page)
  await page.locator('#fgp_benef_list_ul button', { hasText: current }).click()
  await pick(page, 'selectacdrop', savings)
  await typeIn(page, { amt, desc: 'rent' })
  await press(page, 'Continue')
  await send(page)
}
const goHome = (page: Page): Promise<void> => page.evaluate(() => morvane.app.homeClick?.())

test('while the new balances cannot be fetched every screen says so, until they come', async () => {
  const page = await readyToSend()
  const refused = { body: { getCustomer360SummaryRep: { msgHdr: { rslt: 'ERROR' } } } }
  // Five failures of different kinds, one for each fetch before the refresh: lost, refused in the
  // header, and without content. The number matters: with one too few the balances would come
  // early, and one left over would spoil the refresh.
  for (const answer of [{ drop: true }, refused, { errors: [] }, refused, { body: {} }])
    await sandbox('next', { interface: 'Customer360SummaryView', ...answer })
  await press(page, 'Send the money')
  await page.locator('#successrow_main_div').waitFor()
  await allAnswered(page)

  await page.evaluate(() => morvane.app.customScreenLaunch('Transfers', 'Front', 'UIUX_TransferOwn'))
  await read(page, /latest balances/)
  await page.evaluate(() => morvane.app.customScreenLaunch('', 'Front', 'UIUX_AccountDashboard'))
  await page.locator('#accountsStale', { hasText: 'latest balances' }).waitFor()
  await page.evaluate(() => morvane.app.customScreenLaunch('', 'Front', 'UIUX_DebitCardMain'))
  await page.locator('#cardHubStale', { hasText: 'latest balances' }).waitFor()
  await goHome(page)
  await page.locator('#homeStale').waitFor()
  await assertAccessible(page, '#homeMoney')
  // The queue is used up, so this fetch succeeds and both the figure and the remark have to
  // change.
  await press(page, 'Refresh balances')
  await page.locator('#homeMoney', { hasText: '7,500.00' }).waitFor()
  assert.equal(await page.isVisible('#homeStale'), false)
})

test('"Refresh balances" shows those that an earlier question has brought since', async () => {
  const page = await readyToSend()
  // The first fetch after the payment hangs and the second is lost, so the dashboard says that its
  // balances are old. Then the first arrives with good ones, and the button has to show them.
  const release = await holdAnswer('Customer360SummaryView')
  await press(page, 'Send the money')
  await page.locator('#successrow_main_div').waitFor()
  await sandbox('next', { interface: 'Customer360SummaryView', drop: true })
  await page.evaluate(() => morvane.app.customScreenLaunch('', 'Front', 'UIUX_AccountDashboard'))
  await page.locator('#accountsStale', { hasText: 'latest balances' }).waitFor()
  await release()
  await allAnswered(page)
  await press(page, 'Refresh balances')
  await page.locator('#accountsStale').waitFor({ state: 'hidden' })
  await page.getByText('7,500.00').locator('visible=true').first().waitFor()
})

test('a receipt waits for no balance, and one from before the last payment never takes the place of a newer', async () => {
  const page = await readyToSend()
  const release = await holdAnswer('Customer360SummaryView')
  await press(page, 'Send the money')
  await page.locator('#successrow_main_div').waitFor()
  // Waits until just one call is open, the held one. The receipt has to stand complete beside it,
  // without the loader.
  await page.waitForFunction(() => morvane.server.serverCallCounter === 1)
  assert.equal(await page.isVisible('#mrvloader'), false)
  assert.equal(await page.innerText('#Bal_Trxn'), '₹7,500.00')

  // A figure of its own, 4,321.00, tells the newest balances from the 10,000.00 before the payment
  // and the 7,500.00 after it.
  await changeAtBank({ user: 'resident', accounts: { [savings]: { balance: 4_321_00 } } })
  const releaseForHome = await holdAnswer('Customer360SummaryView')
  await page.clock.install()
  await goHome(page)
  await page.locator('#homeMoney', { hasText: '10,000.00' }).waitFor()
  // Lets four seconds of page time pass at once while both balance answers are still held.
  await page.clock.runFor(4000)
  // Stands beside the remark that these are old.
  await press(page, 'Refresh balances')
  const home = page.locator('#homeMoney', { hasText: '4,321.00' })
  await home.waitFor()
  assert.equal(await page.isVisible('#homeStale'), false)
  // Both older answers arrive after the newer one. Home is opened again because a stale balance
  // might have been stored without being drawn.
  await release()
  await releaseForHome()
  await allAnswered(page)
  await goHome(page)
  await home.waitFor()
})

test('balances that hang leave the line to other questions, and tell of an order that has gone out meanwhile', async () => {
  const page = await openLanding()
  await page.clock.install()
  // Balances older than a minute are fetched again when a screen opens, so 61 seconds make them
  // due.
  await page.clock.fastForward(61_000)
  await allAnswered(page)
  const asked = (await sent('Customer360SummaryView')).length
  const releases: (() => Promise<unknown>)[] = []
  // Each round holds one more fetch and lets four seconds pass, until four of them hang at the
  // same time.
  for (let at = 0; at < 4; at += 1) {
    releases.push(await holdAnswer('Customer360SummaryView'))
    await open(page, at % 2 ? 'UIUX_TransferOther' : 'UIUX_TransferWithin')
    await page.clock.runFor(4000)
  }
  await payWhileSomeHang(page, '2500')
  await goHome(page)
  // Neither the payment nor the way home may add a fifth fetch while four are hanging; the line
  // stays free for the transfer itself.
  assert.equal((await sent('Customer360SummaryView')).length - asked, 4)
  for (const release of releases) await release()
  await page.locator('#homeMoney', { hasText: '7,500.00' }).waitFor()
})

test('a receipt says what the bank has left, also when another device has paid meanwhile', async () => {
  const page = await openLanding()
  // The bank's balance changes after the form is filled in. From what the page knew, the first
  // receipt would say 9,900.00, but the bank has 4,000.00 less 100.00, that is 3,900.00.
  for (const [screen, to, balance, left] of [
    ['UIUX_TransferOwn', current, 4_000_00, '3,900.00'],
    ['UIUX_TransferOther', ravi, 3_000_00, '2,900.00'],
  ] as const) {
    await open(page, screen)
    await ask(page, { from: savings, to, amount: '100' })
    await changeAtBank({ user: 'resident', accounts: { [savings]: { balance } } })
    await send(page)
    await page.locator('#Bal_Trxn', { hasText: left }).waitFor()
  }
})

test('a new balance that is refused late takes nothing from those that were asked for since', async () => {
  const page = await openLanding()
  await open(page, 'UIUX_TransferOther')
  await ask(page, { from: savings, to: ravi, amount: '2500' })
  const refusal = { getDigiCombBalByAcctIdRep: { msgHdr: { rslt: 'ERROR' } } }
  // Held together with its refusal, so that the question about the one account fails after home
  // has already asked for all balances.
  const refuse = await holdAnswer('SingleCASABalanceRefresh', { body: refusal })
  await send(page)
  const release = await holdAnswer('Customer360SummaryView')
  await goHome(page)
  await page.locator('#homeMoney').waitFor()
  await refuse()
  // The refusal has been dealt with and one call is still open. It must not have marked the
  // balances that are on their way as old.
  await page.waitForFunction(() => morvane.server.serverCallCounter === 1)
  await release()
  await page.locator('#homeMoney', { hasText: '7,500.00' }).waitFor()
  assert.equal(await page.isVisible('#homeStale'), false)
})

test('who has paid again does not read that balances are old because an answer from before comes late', async () => {
  const page = await readyToSend()
  // Two holds, so that renewals of balances hang while the second payment is made.
  const releases = [await holdAnswer('Customer360SummaryView'), await holdAnswer('Customer360SummaryView')]
  await press(page, 'Send the money')
  await page.locator('#successrow_main_div').waitFor()
  await payWhileSomeHang(page, '100')
  for (const release of releases) await release()
  await allAnswered(page)
  // 10,000.00 less 2,500.00 and 100.00. The late answers may neither change this figure nor bring
  // up a message about old balances.
  assert.equal(await page.innerText('#Bal_Trxn'), '₹7,400.00')
  assert.equal(await page.locator('#popup_message').count(), 0)
})

test('money that the bank books a moment after its answer got lost shows on the next screens', async () => {
  const page = await readyToSend()
  await sandbox('next', { interface: 'ConsumerValNProcess', drop: true, act: 'on release' })
  await press(page, 'Send the money')
  await readUnknown(page)
  await page.locator('#unknownrow_main_div').waitFor()
  await allAnswered(page)
  await press(page, 'Close')
  await page.locator('#SameAcc.active').waitFor()
  await openOwnTransfer(page)
  // Nothing is booked yet, so the old balance is right at this moment.
  assert.equal((await balances(page))[0], '₹10,000.00')

  await sandbox('release', { interface: 'ConsumerValNProcess' })
  // Opening a screen has to fetch again without waiting for the minute to pass, because after a
  // lost answer the money may move at any time.
  await page.evaluate(() => morvane.app.customScreenLaunch('', 'Front', 'UIUX_AccountDashboard'))
  await page.locator('#fgp_AccountListSavmain_ul', { hasText: '7,500.00' }).waitFor()
})

test('what the sign-in alone told holds after every renewal: the money on hold, and the type of customer', async () => {
  await changeAtBank({ user: 'resident', accounts: { [savings]: { hold: 1_500_00 } } })
  const page = await openLanding({ layout: 'phone' })
  await openOwnTransfer(page)
  await ask(page, { to: current, amount: '100' })
  await press(page, 'Confirm with OTP')
  await page.fill('#otpbox', '123456')
  // Changed after the sign-in, so 2,600.00 on the home can come from nothing but a renewal.
  await changeAtBank({ user: 'resident', accounts: { [savings]: { hold: 2_600_00 } } })
  await press(page, 'Send the money')
  await page.locator('#successrow_main_div').waitFor()
  await goHome(page)
  const onHold = page.locator('#homeMoney .for-one', { hasText: 'On hold' })
  // Waits for the element to be attached, not visible, since the amount on hold need not be in
  // view on the phone.
  await onHold.filter({ hasText: '2,600.00' }).waitFor({ state: 'attached' })

  const micro = await openApp()
  await signIn(micro, 'micro')
  await micro.evaluate(() => morvane.app.fetchaccount())
  // The type of customer is known from here on. The renewal that follows must not overwrite it
  // with nothing.
  await micro.waitForFunction(() => gCustomerContext.customer_type === 'MFI')
  await micro.evaluate(() => {
    morvane.app.setRefreshContext()
    morvane.app.getCustomerContext()
  })
  await allAnswered(micro)
  assert.equal(await micro.evaluate(() => gCustomerContext.customer_type), 'MFI')
})

for (const layout of ['web', 'phone'] as const)
  test(`what was paid at a partner's is gone from the home as soon as the customer is back, on the ${layout}`, async () => {
    const page = await openLanding({ layout })
    // The wait has to begin before the partner is opened, or the popup could appear before anyone
    // listens. The phone shows the partner in a frame instead.
    const partner = layout === 'web' ? page.waitForEvent('popup') : undefined
    await page.evaluate(() => morvane.app.fnUpiSystemRequest('post-login'))
    if (partner) await (await partner).waitForLoadState()
    else await page.frameLocator('iframe[title="Partner page"]').getByRole('heading').first().waitFor()
    await changeAtBank({ user: 'resident', accounts: { [savings]: { balance: 4_321_00 } } })
    // On the web the return is noticed by the window getting the focus; on the phone it is the
    // closing of the frame.
    if (partner) await page.evaluate(() => void dispatchEvent(new Event('focus')))
    else await page.getByRole('button', { name: 'Close' }).click()
    await page.locator('#homeMoney', { hasText: '4,321.00' }).waitFor()
    if (!partner) return

    await openTransactions(page)
    await allAnswered(page)
    const asked = (await sent('Customer360SummaryView')).length
    // A second focus without a visit to the partner. It must cause no fetch and leave the list of
    // transactions open.
    await page.evaluate(() => void dispatchEvent(new Event('focus')))
    await allAnswered(page)
    assert.equal((await sent('Customer360SummaryView')).length, asked, 'the next look into this window is no return')
    assert.equal(await page.isVisible('#id_shwmore_sav'), true)
  })

/**
 * The lines show an account by its last four digits. Returns once the list is there, even while
 * balances are held.
 */
const openTransactions = async (page: Page): Promise<void> => {
  await page.locator('.account-lines button', { hasText: savings.slice(-4) }).click()
  await page.locator('#id_shwmore_sav').waitFor()
}

test('what has moved elsewhere shows a minute later wherever the customer looks; nobody waits, and nothing closes', async () => {
  const page = await openLanding()
  await page.clock.install()
  // Changes the bank first, then makes the balances due, and holds the answer before any screen
  // can ask for it. The caller opens a screen and releases the answer when it likes.
  const moveElsewhere = async (balance: number): Promise<() => Promise<unknown>> => {
    await changeAtBank({ user: 'resident', accounts: { [savings]: { balance } } })
    await page.clock.fastForward(61_000)
    return holdAnswer('Customer360SummaryView')
  }
  let release = await moveElsewhere(2_850_50)
  await openTransactions(page)
  // The fetch is still held, yet the list of transactions is there and no loader covers it.
  assert.equal(await page.isVisible('#mrvloader'), false)
  await release()
  const card = page.locator('#fgp_savings_AC_list_ul .active')
  await card.filter({ hasText: '2,850.50' }).waitFor()
  assert.equal(await page.isVisible('#id_shwmore_sav'), true)

  // An overdrawn account. The old 2,850.50 stays on view until the answer arrives, and then the
  // minus stands in front of the rupee sign.
  release = await moveElsewhere(-500_00)
  await page.evaluate(() => morvane.app.customScreenLaunch('', 'Front', 'UIUX_AccountDashboard'))
  const accounts = page.locator('#fgp_AccountListSavmain_ul')
  await accounts.filter({ hasText: '2,850.50' }).waitFor()
  await isFree(page)
  await release()
  await accounts.filter({ hasText: '− ₹500.00' }).waitFor()
  await goHome(page)
  await page.locator('#homeMoney', { hasText: /Net balance\s*−\s₹500\.00/ }).waitFor()
})

test('new balances change neither the account at which the customer is nor where they are going', async () => {
  const page = await openLanding()
  await page.clock.install()
  // Makes the balances due, holds the new ones and opens the screen, so they can be let in at any
  // point of what the customer does there. Calling the returned function delivers them.
  const openLate = async (
    balance: number,
    screen: ScreenId = 'UIUX_TransferWithinQFT',
  ): Promise<() => Promise<unknown>> => {
    await page.clock.fastForward(61_000)
    await changeAtBank({ user: 'resident', accounts: { [savings]: { balance } } })
    const release = await holdAnswer('Customer360SummaryView')
    await open(page, screen)
    return release
  }
  // Runs in the page. The browser cuts the value down to the furthest position possible, so the
  // result is read back and not reckoned.
  const scrollToEnd = (): number => {
    const list = document.querySelector('dialog[open] ul')!
    list.scrollTop = list.scrollHeight
    return list.scrollTop
  }
  // The lists have no room for all accounts.
  await page.setViewportSize({ width: 1280, height: 160 })
  for (const [screen, opener, next] of [
    ['UIUX_DebitCardMain', 'accno_opener', current],
    ['UIUX_TransferWithinQFT', 'selectacdrop', second],
  ] as const) {
    const tellBalances = await openLate(9_000_00, screen)
    await page.click(`#${opener}`)
    await page.keyboard.press('ArrowDown')
    const scrolled = await page.evaluate(scrollToEnd)
    // The balances arrive while the list is open. Neither the place it is scrolled to nor the
    // entry reached with the arrow key may change, and Enter has to take that entry.
    await tellBalances()
    await allAnswered(page)
    assert.equal(await page.evaluate(() => document.querySelector('dialog[open] ul')?.scrollTop), scrolled)
    await page.keyboard.press('Enter')
    assert.equal(await page.innerText(`#${opener}`), next, screen)
    // A list that cannot scroll would stay at 0 and make the comparison above prove nothing.
    assert.ok(scrolled > 0)
  }
  await page.setViewportSize({ width: 1280, height: 800 })

  const tellThemLater = await openLate(8_000_00)
  await pick(page, 'selectacdrop', savings)
  await typeIn(page, { ...kiran, amt: '2500', desc: 'rent' })
  // The check of the payee hangs after 'Continue', and the balances arrive meanwhile. The note
  // takes the new figure, but the way to the summary has to go on.
  const tellOfPayee = await holdAnswer('QFTBeneficiarycheck')
  await press(page, 'Continue')
  await tellThemLater()
  await page.locator('#selectacdrop_note', { hasText: '8,000.00' }).waitFor({ state: 'attached' })
  await tellOfPayee()
  await page.locator('#summaryrow_main_div').waitFor()

  // The customer has chosen both accounts and gone back to the list of those to credit when the
  // balances arrive. The list takes the new figure, and another choice from it still has to work.
  const tellThemLast = await openLate(7_000_00, 'UIUX_TransferOwn')
  const credits = page.locator('#fgp_benef_list_ul')
  await credits.getByRole('button', { name: current }).click()
  await pick(page, 'selectacdrop', savings)
  await press(page, 'Back')
  await tellThemLast()
  await credits.filter({ hasText: '7,000.00' }).waitFor()
  await credits.getByRole('button', { name: second }).click()
  await page.locator('#toaccnum', { hasText: second }).waitFor()
})

for (const layout of ['web', 'phone'] as const)
  test(`what an account holds is left out while the bank does not tell it, on the ${layout}`, async () => {
    const page = await openLanding({ layout })
    // Takes the balance from each savings account in the page's own data, as if the bank had not
    // told it.
    await page.evaluate(() => {
      for (const account of gCustomerContext.SavingsAccount) Reflect.deleteProperty(account, 'avlBal')
    })
    await openOwnTransfer(page)
    assert.equal((await balances(page)).length, 1, 'that of the current account')
    const amounts = await page.locator('#fgp_benef_list_ul .amount').allInnerTexts()
    // Empty amounts are dropped before comparing, but a rupee sign without a figure would remain
    // and fail.
    assert.deepEqual(amounts.filter(Boolean), ['₹5,00,000.00'], 'and no sign alone')
    await ask(page, { ...(layout === 'web' && { from: savings }), to: current, amount: '100' })
    await (layout === 'web' ? press(page, 'Change details') : pressBack(page))
    if (layout === 'web') assert.equal(await page.innerText('#selectacdrop_note'), 'SAVINGS REGULAR')
    else assert.doesNotMatch(await page.locator('.deck article:visible').first().innerText(), /₹|balance/)
    await press(page, 'Continue')
    await press(page, 'Confirm with OTP')
    await typeOtp(page)
    const release = await holdAnswer('Customer360SummaryView')
    await press(page, 'Send the money')
    await page.locator('#txnid_no').waitFor()
    // With no balance to start from there is nothing to subtract 100.00 from, so the line is left
    // out until the bank answers with 9,900.00.
    assert.equal(await page.isVisible('#balanceAfter'), false)
    await release()
    await page.locator('#Bal_Trxn', { hasText: '9,900.00' }).waitFor()
  })

test('a receipt does not reckon what is left from a balance that may be old', async () => {
  const page = await openLanding({ layout: 'phone' })
  await page.evaluate(() => morvane.app.setRefreshContext())
  const isLost = { interface: 'Customer360SummaryView', drop: true }
  // Two losses, so that the form opens with balances it has to call old. The 10,000.00 is still
  // known then, but must not be used to reckon.
  for (const answer of [isLost, isLost]) await sandbox('next', answer)
  await page.evaluate(() => morvane.util.launchScreen('UIUX_TransferOwn'))
  await read(page, /latest balances/)
  await ask(page, { to: current, amount: '100' })
  await press(page, 'Confirm with OTP')
  await page.fill('#otpbox', '123456')
  const release = await holdAnswer('Customer360SummaryView')
  await press(page, 'Send the money')
  await page.locator('#txnid_no').waitFor()
  // The receipt is complete with its reference and leaves the balance out. It comes when the held
  // answer does.
  assert.equal(await page.isVisible('#Bal_Trxn'), false)
  await release()
  await page.locator('#Bal_Trxn', { hasText: '9,900.00' }).waitFor()

  const depositor = await openLanding({}, 'saver')
  await depositor.evaluate(() => morvane.app.setRefreshContext())
  for (const answer of [isLost, isLost]) await sandbox('next', answer)
  // Sends the click to the element itself, so it need not be in view.
  await depositor.locator('[data-opens="UIUX_OpenNewDeposit"]').first().dispatchEvent('click')
  await read(depositor, /latest balances/)
  await fixedDeposit(depositor)
  await withoutNominee(depositor)
  await press(depositor, 'Continue')
  const answer = await holdAnswer('Customer360SummaryView')
  await press(depositor, 'Confirm')
  await depositor.locator('#successrow_main_div').waitFor()
  // The receipt of a new deposit follows the same rule as that of a transfer, under a field of its
  // own.
  assert.equal(await depositor.isVisible('#Balncaftrtxn'), false)
  await answer()
  await depositor.locator('#Balncaftrtxn', { hasText: /^₹[\d,.]+$/ }).waitFor()
})
