/*
 * Checks the gates that stand between a menu choice and its screen: the rights of a mandate
 * holder, the limit on new payees, a minor's limits, and the profile and modes of operation. The
 * tests sign in, call a gate in the page and watch what opens, which message appears or what
 * reached the bank. Answers queued or held in the sandbox before the call play a bank that
 * refuses, drops or delays. The gates report through callbacks, page globals and the visible
 * screen, so the tests wait for those.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { allAnswered, holdAnswer, message, openApp, sandbox, sent, signIn } from '../../app'

/** The app of a signed-in customer whose accounts are known. */
async function appOf(user: string): Promise<Page> {
  const page = await openApp()
  await signIn(page, user)
  await page.evaluate(() => {
    // Cleared first, so that the wait below ends on the new fetch and not on a flag left over from
    // the login.
    gCustomerContextFlag = false
    morvane.app.getCustomer360Service()
  })
  await page.waitForFunction(() => gCustomerContextFlag)
  // The new context looks up the names that belong to it.
  await allAnswered(page)
  return page
}

test('the gate itself asks the bank what a mandate holder may do, again after a failure, and for nobody else', async () => {
  const askFor = (page: Page, service: string): Promise<(string | boolean | undefined)[]> =>
    page.evaluate(
      (service) =>
        new Promise((resolve) =>
          morvane.app.getNreNroStatuFromAccountSelections(
            service,
            gCustomerContext.SavingsAccount.at(-1)!.acctId,
            (...answer) => resolve(answer),
          ),
        ),
      service,
    )
  const mandate = await appOf('mandate')
  await sandbox('next', { interface: 'NreNroCheckingAccounts', drop: true })
  // The dropped answer refuses this one time: the same question asked again gets [true, '']. The
  // third question is refused because of the customer's rights, not because of a failure.
  assert.match((await askFor(mandate, 'RECHARGE-MOBILE')).join(), /^false,We could not check/)
  assert.deepEqual(await askFor(mandate, 'RECHARGE-MOBILE'), [true, ''])
  assert.match((await askFor(mandate, 'Stop_Cheque_Pay_Inquiry')).join(), /^false,Only the account holder/)

  const owner = await appOf('nri')
  assert.equal((await askFor(owner, 'Debit_Card_Hot_list_Self'))[0], true)
  // Requests with a countryCode are left out. The two that remain are the dropped one and its
  // repeat, so neither the mandate holder's third question nor the owner's caused another.
  const askers = (await sent('NreNroCheckingAccounts'))
    .filter(({ body }) => !('countryCode' in body))
    .map(({ user }) => user)
  assert.deepEqual(askers, ['mandate', 'mandate'])
  // The owner is let through even with a Disallowed status on record.
  await owner.evaluate(() => {
    NreScreenStatus = { Stop_Cheque_Pay_Inquiry: { status: 'Disallowed' } }
  })
  assert.equal((await askFor(owner, 'Stop_Cheque_Pay_Inquiry'))[0], true)
})

test('a payee is added only when the bank lets the customer', async () => {
  const page = await appOf('resident')
  await page.evaluate(() => {
    // The launch is replaced by a mark on the body, so the test can read which screen was asked
    // for while none opens.
    Object.assign(morvane.app, {
      customScreenLaunch: (...launch: string[]) => document.body.setAttribute('data-opened', launch.join()),
    })
    morvane.app.beneAddLimit('TM')
  })
  await page.locator('body[data-opened="Transfers,Front,UIUX_AddBeneficiary"]').waitFor()

  // The mark has to go, or the null at the end would prove nothing about the two refusals.
  await page.evaluate(() => document.body.removeAttribute('data-opened'))
  for (const [answer, said] of [
    [{ body: { beneCountResponse: { status: 'limit' } } }, /cannot add another payee/],
    [{ errors: [{ errorCode: 'BANK-BUSY' }] }, /did not work/],
  ] as const) {
    await sandbox('next', { interface: 'BeneDailyLimit', ...answer })
    await page.evaluate(() => morvane.app.beneAddLimit('TM'))
    await page.waitForSelector('#popup_container')
    assert.match(await message(page), said)
    await page.click('#popup_ok')
  }
  assert.equal(await page.getAttribute('body', 'data-opened'), null)
})

test("a minor's limits are asked for once and shown each time", async () => {
  const page = await appOf('minorplus')
  // The panel has to be in the page before the limits are loaded, because the calls below hide and
  // show this same element.
  await page.evaluate(() => {
    const panel =
      '<div id="minorlimits_row_main_div" class="modalscreen"><div class="column">' +
      '<div id="minor_window" class="modalwindow">Limits</div></div></div>'
    document.querySelector('.rolepage')!.insertAdjacentHTML('beforeend', panel)
    morvane.app.loadMinorTxnLimits()
  })
  await page.locator('#minor_window').waitFor()
  await page.evaluate(() => morvane.app.backToTransferMenu())
  assert.equal(await page.locator('#minor_window').isVisible(), false)
  await page.evaluate(() => morvane.app.minorLimitsDisplay())
  assert.equal(await page.locator('#minor_window').isVisible(), true)
  const [first] = (await page.evaluate(() => morvane.data.scrdata.minor)) as object[]
  assert.deepEqual(first, { txnType: 'NEFT', minLmt: '1', maxLmtPerTxn: '5000', maxLmtPerDay: '10000' })
})

const refused = { errors: [{ errorCode: 'BANK-BUSY', errorMessage: 'The bank is busy' }] }

test('a screen that needs the profile and the modes of operation opens by itself once they are in', async () => {
  const page = await openApp({ layout: 'phone', device: 'user=resident' })
  await signIn(page, 'resident')
  await page.evaluate(() => morvane.app.getOrvixFpAsync('UIUX_LOGIN'))
  await page.locator('#scr_UIUX_LOGIN_main').waitFor()
  await page.evaluate(() => morvane.app.mopvalidationAsync('UIUX_PRELOGIN'))
  await page.locator('#scr_UIUX_PRELOGIN_main').waitFor()
  assert.deepEqual(await page.evaluate(() => [custType, Mop_AccountList?.['1020010000111'], mopCheckComplete]), [
    'I',
    'Single',
    true,
  ])
})

test('when the bank refuses, one message ends the wait and nothing opens later', async () => {
  const page = await openApp({ layout: 'phone', device: 'user=resident' })
  await signIn(page, 'resident')
  // For the same queued error, a refused profile shows the bank's own words and a refused balance
  // request a different text.
  for (const [name, gate, words] of [
    ['CovidGetOrvixDetails', 'getOrvixFpAsync', /bank is busy/],
    ['fetchNetBalance', 'mopvalidationAsync', /details could not be loaded/],
  ] as const) {
    await sandbox('next', { interface: name, ...refused })
    await page.evaluate((operation) => morvane.app[operation]('UIUX_LOGIN'), gate)
    assert.match(await message(page), words)
    await page.click('#popup_ok')
    assert.equal(await page.locator('#popup_message').count(), 0)
    assert.equal(await page.locator('#mrvloader').isVisible(), false)
  }
  // Both rounds asked for UIUX_LOGIN, so the screen still on display shows that closing the
  // message does not let the launch through.
  assert.equal(await page.locator('#scr_UIUX_PRELOGIN_main').isVisible(), true)
})

test('whoever went elsewhere while the profile was on its way stays there', async () => {
  const page = await openApp({ layout: 'phone', device: 'user=resident' })
  await signIn(page, 'resident')
  const release = await holdAnswer('CovidGetOrvixDetails')
  // Both calls run in one evaluation while the answer is held, so the customer has left before the
  // profile can arrive.
  await page.evaluate(() => {
    morvane.app.getOrvixFpAsync('UIUX_PRELOGIN')
    morvane.util.launchScreen('UIUX_LOGIN')
  })
  await page.locator('#scr_UIUX_LOGIN_main').waitFor()
  await release()
  // The flag tells that the late answer was taken in; an earlier check would pass even if the gate
  // were still going to open UIUX_PRELOGIN.
  await page.waitForFunction(() => gInterfaceCovidGetOrvixDetails)
  await page.locator('#mrvloader').waitFor({ state: 'hidden' })
  assert.equal(await page.locator('#scr_UIUX_LOGIN_main').isVisible(), true)
})
