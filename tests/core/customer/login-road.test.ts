/*
 * Follows the road from a finished login to the loaded customer, with answers that arrive, are
 * refused, hang or are asked for twice. fetchAccounts starts morvane.app.fetchaccount and ends
 * when the app reaches checkMFICustomer, which the test replaces, so the real function does not
 * run. What the road leaves behind is read from shared page globals such as gCustomerContext,
 * gCustomerContextFlag and triggeredfunction. Where the number or timing of requests matters, the
 * sandbox's log is consulted.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { allAnswered, holdAnswer, message, openApp, sandbox, sent, signIn } from '../../app'

/** Goes the road from login to the first dashboard, up to its last step. */
const fetchAccounts = (page: Page): Promise<void> =>
  page.evaluate(
    () =>
      new Promise<void>((resolve) => {
        // Replaced before fetchaccount starts, or the promise could miss the last step and stay
        // open.
        morvane.app.checkMFICustomer = resolve
        morvane.app.fetchaccount()
      }),
  )
const isBusy = (page: Page): Promise<boolean> => page.locator('#mrvloader').isVisible()

test('after login the customer, accounts and profile are there, and a payment reaches every list', async () => {
  const page = await openApp({ layout: 'phone', device: 'user=resident' })
  await signIn(page, 'resident')
  await fetchAccounts(page)
  // The balances are held in three places that have to agree: the stored SavingsAccount content,
  // the summary's total and the list of accounts to pay from.
  const lists = (): Promise<object> =>
    page.evaluate(() => ({
      shown: (JSON.parse(morvane.app.retrieveContent('SavingsAccount')!) as { AvailBal: string }[]).map(
        ({ AvailBal }) => AvailBal,
      ),
      total: gCustomerContext.summary.CASA.balance,
      paysFrom: morvane.app.sortAccountsByDefaultAcc(false, false).map(({ foracid, avlBal }) => `${foracid} ${avlBal}`),
    }))
  assert.deepEqual(
    await page.evaluate(() => [
      gCustomerContext.name,
      gCustomerContext.customer_type,
      gCustomerContext.Deposits.length,
      gBranch.slice(0, 4),
    ]),
    ['Meera Krishnan', 'SA', 3, '1021'],
  )
  // The first figure shown is the sum of the two after it, 10,000 + 2,500 = 12,500; the account
  // with 500000.00 can pay but is not part of the total.
  assert.deepEqual(await lists(), {
    shown: ['12,500.00', '10,000.00', '2,500.00'],
    total: 12_500,
    paysFrom: ['1020010000111 10000.00', '1020010000112 2500.00', '2020020000113 500000.00'],
  })

  await sandbox('next', {
    interface: 'SingleCASABalanceRefresh',
    body: { getDigiCombBalByAcctIdRep: { msgBdy: { combinedWithBalance: '9500.00' } } },
  })
  await page.evaluate(() => {
    // Names the account whose new balance comes: 9,500 + 2,500 gives the 12,000 awaited below.
    gLastAcctId = '1020010000111'
    morvane.app.getCASABalanceRefreshBase()
  })
  await page.waitForFunction(() => gCustomerContext.summary.CASA.balance === 12_000)
  assert.deepEqual(await lists(), {
    shown: ['12,000.00', '9,500.00', '2,500.00'],
    total: 12_000,
    paysFrom: ['1020010000111 9500.00', '1020010000112 2500.00', '2020020000113 500000.00'],
  })
})

test('a customer whose accounts are all closed is told so and signed out', async () => {
  const page = await openApp()
  await signIn(page, 'closed')
  await page.evaluate(() => morvane.app.fetchaccount())
  assert.match(await message(page), /no account that can be used/)
  assert.equal(await isBusy(page), false)
  // The wait for the load starts together with the click, since a reload could otherwise be over
  // before anyone listens.
  await Promise.all([page.waitForEvent('load'), page.click('#popup_ok')])
  await page.locator('#scr_UIUX_LOGIN_main').waitFor()
  assert.equal(await page.evaluate(() => gCustomerContext.available), false)
})

test('a refused fetch in the background tells why and blocks nothing: the next one loads everything', async () => {
  const page = await openApp({ layout: 'phone', device: 'user=single' })
  await signIn(page, 'single')
  await sandbox('next', {
    interface: 'CustViewDashboard',
    errors: [{ errorCode: 'BANK-BUSY', errorMessage: 'The bank is busy' }],
  })
  // Sets up a background fetch with a call waiting for it; after the refusal the flag must be 'C'
  // and both texts empty, so that no call is left waiting.
  await page.evaluate(() => {
    pAsyncLoader = false
    LOAD_CUST360OBJ_ASYNC_FLAG = 'S'
    triggeredfunction = CUST360_FETCH_ASYNC_CALL = 'morvane.app.loadCust360ObjAsyncTriggerFn()'
    morvane.app.getCustomer360PerformanceChanges()
  })
  assert.equal(await message(page), 'The bank is busy')
  assert.deepEqual(
    await page.evaluate(() => [LOAD_CUST360OBJ_ASYNC_FLAG, triggeredfunction, CUST360_FETCH_ASYNC_CALL]),
    ['C', '', ''],
  )
  await page.click('#popup_ok')

  const release = await holdAnswer('preLoginParams')
  // Not awaited yet: the request is held, and the overlay has to show while it is under way.
  const answered = page.evaluate(() => morvaneKit.ask('preLoginParams', {}).then(({ status }) => status))
  await page.locator('#mrvloader').waitFor()
  await release()
  await answered
  await fetchAccounts(page)
  assert.deepEqual(await page.evaluate(() => [gCustomerContextFlag, gCustomerContext.name]), [true, 'Kavitha Reddy'])
})

test('funds on hold and a profile that hang keep nobody out for long, and are taken in when they come', async () => {
  const page = await openApp()
  await signIn(page)
  // From here the page's timers can be pushed forward, so a hanging answer costs the test no real
  // seconds of waiting.
  await page.clock.install()
  const late = ['HoldFunds', 'CovidGetOrvixDetails']
  const releases = await Promise.all(late.map((name) => holdAnswer(name)))
  const isIn = fetchAccounts(page)
  for (const name of late) {
    // A jump made before the request is out would not touch its time limit, so each jump waits
    // until its own request has reached the bank.
    while (!(await sent(name)).length) await page.waitForTimeout(20)
    await page.clock.fastForward(5000)
  }
  await isIn
  const known = (): Promise<boolean[]> =>
    page.evaluate(() => [
      gInterfaceHoldFunds,
      gInterfaceCovidGetOrvixDetails,
      document.getElementById('popup_ok') !== null,
    ])
  assert.deepEqual(await known(), [false, false, false])
  // Answers that come after the road has ended still set both flags, and open no message.
  for (const release of releases) await release()
  await allAnswered(page)
  assert.deepEqual(await known(), [true, true, false])
})

test('menus that ask for the accounts together share one fetch, and the call named last waits', async () => {
  const page = await openApp({ layout: 'phone', device: 'user=microsaver' })
  await signIn(page, 'microsaver')
  const waiting = await page.evaluate(
    () =>
      new Promise((resolve) => {
        // triggeredfunction is a single global, so the second name replaces the first; reading it
        // here shows which call is waiting when the fetch is done.
        morvane.app.checkMFICustomer = () => resolve(triggeredfunction)
        morvane.app.fetchaccount()
        triggeredfunction = 'morvane.app.first()'
        morvane.app.fetchaccount()
        triggeredfunction = 'morvane.app.second()'
      }),
  )
  assert.equal(waiting, 'morvane.app.second()')
  const requests = await sandbox<{ interface: string; user: string }[]>('requests')
  assert.equal(
    requests.filter((request) => request.interface === 'CustViewDashboard' && request.user === 'microsaver').length,
    1,
  )
})
