/*
 * Checks the page where customers land after signing in: its menu, hubs, search and tour, the
 * profile photo and the way to partners. `openLanding` opens the app and leaves the rest to
 * `land`, which signs in and starts the fetching of the accounts; `inSlot` then waits until the
 * wanted screen fills the landing's slot. Tests that hold back an answer, remove a screen or sign
 * in by another way call these pieces one by one. The bank is reset before each test, so what one
 * test does there cannot reach the next.
 */
import assert from 'node:assert/strict'
import { beforeEach, test } from 'node:test'
import type { Page } from 'playwright-core'
import { assertAccessible } from '../accessibility'
import { openKeypad, press, signInOnWeb } from '../login/pages'
import { type AppOptions, holdAnswer, isFree, message, openApp, pressBack, sandbox, signIn } from '../app'

beforeEach(() => sandbox('reset', {}))

async function openLanding(options: AppOptions = {}, user = 'resident'): Promise<Page> {
  // Only a phone is told whose device it is. Elsewhere the condition is false, and spreading false
  // adds nothing.
  const page = await openApp({ ...options, ...(options.layout === 'phone' && { device: `user=${user}` }) })
  await land(page, user)
  return page
}
async function land(page: Page, user = 'resident'): Promise<void> {
  await signIn(page, user)
  // The braces keep the result of the call in the page, so nothing is awaited here; `inSlot` does
  // the waiting.
  await page.evaluate(() => {
    triggeredfunction = 'dashboard'
    morvane.app.fetchaccount()
  })
  // The pattern is tied to the end of the name only, so it also fits the separate home of
  // microfinance customers.
  await inSlot(page, /DashboardHome$/)
}
async function inSlot(page: Page, screen: RegExp): Promise<void> {
  // Only the source of the pattern goes to the page, so flags would be lost. The slice turns
  // `scr_UIUX_DashboardHome_main` into `UIUX_DashboardHome`; an empty slot gives an empty name,
  // which matches none of the patterns used here.
  await page.waitForFunction(
    (name) =>
      new RegExp(name).test(document.querySelector('#subLaunchDiv_col_col_div [id^="scr_"]')?.id.slice(4, -5) ?? ''),
    screen.source,
  )
  await isFree(page)
}
/** As if the app had no page of the screen. */
const withoutScreen = (page: Page, screen: string): Promise<void> =>
  page.evaluate(
    (screen) => ['PORTRAIT', 'LANDSCAPE'].forEach((way) => morvane.plugin.store(`${screen}_${way}`, '')),
    screen,
  )

test('the web landing greets, tells the news and leads to every service that the app has', async () => {
  const page = await openLanding()
  await page.getByText('Hello Meera!').waitFor()
  await page.click('text=View All (3)')
  assert.equal(await page.locator('#fgp_alertMsgList_main li:visible').count(), 3)
  await assertAccessible(page)

  await page.click('#sidebar >> text=Accounts')
  await inSlot(page, /AccountDashboard$/)
  assert.equal(await page.locator('#sidebar [aria-current]').innerText(), 'Accounts')
  assert.equal(await page.getByText('Hello Meera!').isVisible(), false, 'the greeting belongs to the home')

  await page.click('text=All services')
  await page.locator('.service-groups').getByText('Between your own accounts').waitFor()
  await assertAccessible(page, '#row_toogle_main_div')

  const lesser = await openApp()
  // Must come after the app has opened, whose store it empties, and before the landing, so that
  // the menu is built without this screen.
  await withoutScreen(lesser, 'UIUX_AccountDashboard')
  await land(lesser)
  assert.equal(
    await lesser.locator('#sidebar').getByText('Accounts', { exact: true }).count(),
    0,
    'an entry goes with its page',
  )
  assert.equal(await lesser.locator('.service-groups').getByText('My loans').count(), 0)
})

test('the landing reopens the hub that a service names, once; a screen that is gone leads home', async () => {
  const page = await openLanding()
  const returnTo = (screen: string): Promise<void> =>
    page.evaluate((subScreen) => {
      gBackNavigation.screen.subScreen = subScreen
      morvane.util.launchScreen('UIUX_DashboardLanding')
    }, screen)
  await returnTo('UIUX_AccountDashboard')
  await inSlot(page, /AccountDashboard$/)
  // The same launch without naming a hub again has to end at home: the name was used up by the
  // first one.
  await page.evaluate(() => morvane.util.launchScreen('UIUX_DashboardLanding'))
  await inSlot(page, /DashboardHome$/)

  await page.evaluate(() => morvane.app.customScreenLaunch('Transfers', 'Front', 'UIUX_TransferOwn'))
  await inSlot(page, /TransferOwn$/)
  assert.equal(await page.locator('.landing-header').isVisible(), false, 'a service has the page for itself')
  assert.equal(await page.locator('#Home_txt[aria-current]').count(), 0, 'the customer is not at home')
  await page.click('#sidebar >> text=Accounts')
  await inSlot(page, /AccountDashboard$/)
  assert.equal(await page.locator('.landing-header').isVisible(), true)
  // The screen does not exist. The landing has to fall back to its home without an error popup and
  // without loading itself into its own slot.
  await page.evaluate(() => morvane.app.customScreenLaunch('Cheque', 'Back', 'UIUX_NoSuchMenu'))
  await inSlot(page, /DashboardHome$/)
  assert.equal(await page.locator('[id^="scr_UIUX_DashboardLanding"]').count(), 1, 'a landing does not stand in itself')
  assert.equal(await page.locator('#popup_container').count(), 0)
})

test('the menu stays beside the cards and their services, which lead back to where they were opened', async () => {
  const page = await openLanding()
  const back = (): Promise<void> => page.locator('.titled').getByRole('button', { name: 'Back' }).click()
  await page.click('[data-on-click*=clickDebitCard]')
  await inSlot(page, /DebitCardMain$/)
  await page.getByText('Block a card permanently').click()
  await inSlot(page, /CardHotlist$/)
  const wayOut = page.locator('#LIT_LOGOUT_li button')
  assert.ok(await wayOut.isVisible())

  // In a narrow window the menu hides behind a button. Escape and a click beside it both have to
  // close it.
  await page.setViewportSize({ width: 800, height: 700 })
  const menu = page.getByRole('button', { name: 'Menu', exact: true })
  await menu.click()
  // A trial click checks that the button can be reached but does not press it, so the customer
  // stays signed in.
  await wayOut.click({ trial: true })
  await page.keyboard.press('Escape')
  await wayOut.waitFor({ state: 'hidden' })
  await menu.click()
  await page.locator('.menu-scrim').click({ position: { x: 600, y: 300 } })
  await back()
  await inSlot(page, /DebitCardMain$/)
  await back()
  await inSlot(page, /DashboardHome$/)
})

test('letters grow to twice their size, in the language of the longest words, too; the lower bar drops its words, all together', async () => {
  const page = await openLanding({ layout: 'phone', language: 'ta' })
  const lowerBar = page.locator('.bottombar')
  /** Of everything but headings, which are large already. */
  const sizes = (): Promise<number[]> =>
    page
      .locator('#page-body :is(p, span, button, h3):visible')
      .evaluateAll((texts) => texts.map((text) => parseFloat(getComputedStyle(text).fontSize)))
  // Taken before the letters grow. Both measurements are matched by position, so the page must not
  // gain or lose texts in between.
  const usual = await sizes()
  // Distinct heights only: `[0]` means that every word is gone, while a bar that dropped just some
  // of them would give two values or more.
  const heights = (): Promise<number[]> =>
    lowerBar.locator('span').evaluateAll((names) => [...new Set(names.map((name) => name.clientHeight))])
  assert.ok((await heights()).every(Boolean))
  await page.addStyleTag({ content: 'html { font-size: 200% }' })
  // An added style fires no resize event, so the app is told to measure again.
  await page.evaluate(() => loader.scrSize())
  assert.deepEqual(await heights(), [0])
  assert.ok(await lowerBar.getByRole('button', { name: 'பணம் செலுத்தல்' }).isVisible(), 'readers still say the name')
  const enlarged = await sizes()
  // Texts of up to 16 pixels must double exactly, 14 to 28 for instance; larger ones may grow
  // less.
  assert.deepEqual(
    enlarged.filter((size, at) => usual[at]! <= 16 && size !== 2 * usual[at]!),
    [],
  )
})

test('a phone entry that is tapped before the accounts are in opens by itself', async () => {
  const page = await openApp({ layout: 'phone', device: 'user=resident' })
  await signIn(page)
  await page.evaluate(() => morvane.util.launchScreen('UIUX_DashboardLanding'))
  await page.locator('#search-id').waitFor()
  // The tap comes while the accounts are still outstanding, so nothing opens yet. After the
  // release the search must appear without a second tap.
  const release = await holdAnswer('CustViewDashboard')
  await page.click('#search-id')
  assert.equal(await page.locator('#searchRow_main_div').isVisible(), false)
  await release()
  await page.locator('#searchWords').waitFor()
  // The search field can be there before the services are; words typed too early would find
  // nothing.
  await page.waitForFunction(() => searchArrayObj.length > 0)
  await page.fill('#searchWords', 'own acc')
  await page.locator('.search-results').getByText('Transfer between your own accounts').waitFor()
  // The search has worked for this service a moment ago. Now its screen is taken away, and the
  // longer words make the app search again.
  await withoutScreen(page, 'UIUX_TransferOwn')
  await page.fill('#searchWords', 'own accounts')
  assert.match(await page.innerText('.search-nothing'), /No service/, 'what the app does not have is not found')

  await pressBack(page)
  await page.locator('#searchWords').waitFor({ state: 'hidden' })
  assert.equal(
    await page.locator('#popup_container').count(),
    0,
    'the back key closes the search before it asks about leaving',
  )

  await page.click('#search-id')
  // Enter opens a service only when a single one is left: 'cheque' fits several, 'cheque stop'
  // just one.
  await page.keyboard.type('cheque')
  await page.keyboard.press('Enter')
  assert.ok(await page.isVisible('#searchWords'), 'of several services the customer chooses')
  await page.keyboard.type(' stop')
  await page.keyboard.press('Enter')
  await page.locator('#scr_UIUX_StopChequePay_main').waitFor()
})

test('microfinance customers have their own landing and home, and are told what they cannot use', async () => {
  const page = await openLanding({ layout: 'phone' }, 'micro')
  assert.equal(await page.locator('#scr_UIUX_MFIDashboardLanding_main').count(), 1)
  await page.click('#menu-img')
  await page.click('#sidebar >> text=DigiLocker')
  assert.equal(await message(page), 'Feature not available')
  await page.click('#popup_ok')
  await inSlot(page, /DashboardHome$/)

  const site = await openApp()
  const release = await holdAnswer('AsstCCCustomer360Details')
  // Not awaited yet: `land` ends only when the page is free, which it cannot be while the loans
  // are held back. Awaiting it here would block the test for good.
  const landed = land(site, 'micro')
  await site.getByRole('tab', { name: 'Loans', selected: true }).waitFor()
  await site.evaluate(() => morvane.app.getConsumerNotificationlov?.('IB'))
  // One call left means that the news have been answered and only the held loans are open, so the
  // loader must still be there.
  await site.waitForFunction(() => morvane.server.serverCallCounter === 1)
  assert.ok(await site.isVisible('#mrvloader'), 'the news do not end the wait for the loans')
  await release()
  await landed
  await offersWithoutAccount(site, 'My loans')
})

test('who holds a deposit alone is offered its nominee, and nothing that needs an account', async () => {
  const page = await openLanding({}, 'depositor')
  await offersWithoutAccount(page, 'Manage nominees', 'Status of self-service requests')
  await page.locator('.service-groups').getByText('Manage nominees').click()
  await page.getByText('This account has no nominee').waitFor()
})
/** The site's panel of all services. */
async function offersWithoutAccount(page: Page, ...services: readonly string[]): Promise<void> {
  await page.click('text=All services')
  const panel = page.locator('.service-groups')
  // Waiting for the offered services first makes sure that the panel is filled. The counts below
  // do not wait and would also be 0 in an empty panel.
  for (const service of services) await panel.getByText(service).waitFor()
  for (const name of ['Change address', 'Transfers', 'Order a cheque book'])
    assert.equal(await panel.getByText(name).filter({ visible: true }).count(), 0, `${name} needs an account`)
}

test('a profile photo shows at once and after the next login', async () => {
  const page = await openLanding({ layout: 'phone' })
  await page.click('#menu-img')
  await page.click('#profileImage_sec_col_div')
  await page.click('text=Take a photo')
  await page.click('text=Take the picture')
  // The picture is read from the menu, which is opened anew each time.
  const photo = async (): Promise<string | null> => {
    await page.click('#menu-img')
    return page.locator('#profile_img:visible').getAttribute('src')
  }
  assert.match((await photo()) ?? '', /^data:image\/jpeg/)

  await page.click('#sidebar >> text=Sign out')
  await page.click('#popup_ok')
  await page.locator('#scr_UIUX_PRELOGIN_main').waitFor()
  await signIn(page)
  // The same page signs in again, without `openLanding`, which would open another app and prove
  // nothing about a photo that is kept.
  await page.evaluate(() => {
    triggeredfunction = 'dashboard'
    morvane.app.fetchaccount()
  })
  await inSlot(page, /DashboardHome$/)
  assert.match((await photo()) ?? '', /^data:image\/jpeg/)
})

test('partners get what the bank hands them, in a window that cannot reach ours', async () => {
  const page = await openLanding()
  const opened = async (act: () => Promise<void>): Promise<{ text: string; opener: unknown }> => {
    // The wait for the window starts before the click; the other way round, the event could pass
    // unnoticed.
    const [partner] = await Promise.all([page.waitForEvent('popup'), act()])
    await partner.getByText('You have left the bank').waitFor()
    // Both are read before the window closes, since a closed page can no longer be asked.
    const seen = { text: await partner.innerText('dl'), opener: await partner.evaluate(() => window.opener as unknown) }
    await partner.close()
    return seen
  }
  const chooseService = async (name: string): Promise<void> => {
    await page.click('text=All services')
    await page.locator('.service-groups').getByText(name).click()
  }

  await chooseService('Mutual funds')
  await page.click('#invest_Togrow_main_div >> text=Continue')
  await page.locator('#popup_ok').waitFor()
  const fund = await opened(() => page.click('#popup_ok'))
  // The pattern spans the whole text, so the partner gets one value of at least 20 characters and
  // nothing else.
  assert.match(fund.text, /^msg\s+\S{20,}$/)
  assert.equal(fund.opener, null)

  await chooseService('Income-tax e-filing')
  await page.click('#selectaccount_main_div >> text=1020010000111')
  await page.click('#selectaccount_main_div >> text=Continue')
  const portal = await opened(() => page.click('#redirectconfirmation_main_div >> text=Yes'))
  assert.match(portal.text, /^token\s+\S{20,}$/)
  assert.equal(portal.opener, null)

  // This time the bank refuses. The popup that asked for consent before now carries the refusal,
  // and the customer ends up at home.
  await sandbox('next', {
    interface: 'MutualFundSso',
    errors: [{ errorCode: 'MF-1', errorMessage: 'The partner is closed today' }],
  })
  await chooseService('Mutual funds')
  await page.click('#invest_Togrow_main_div >> text=Continue')
  await page.locator('#popup_ok').waitFor()
  assert.equal(await message(page), 'The partner is closed today')
  await page.click('#popup_ok')
  await inSlot(page, /DashboardHome$/)
})

test('contact details that are due are asked for as soon as the bank has said so, also at the first home', async () => {
  const page = await openApp()
  // The name of the country is asked there, too.
  const releases = [await holdAnswer('NreNroCheckingAccounts'), await holdAnswer('NreNroCheckingAccounts')]
  await signInOnWeb(page, 'returning')
  await page.locator('#homeMoney').waitFor()
  const panel = page.locator('#generateMMID_main_div.open')
  assert.equal(await panel.count(), 0)
  for (const release of releases) await release()
  await panel.waitFor()
})

test('the first login by MPIN is followed by a tour of the landing, which gives way to a message and to the back key', async () => {
  const page = await openKeypad('instantnew')
  // Installed before the PIN is typed, so that the timers started by the login obey `runFor` and
  // no real seconds pass.
  await page.clock.install()
  await press(page, '2580')
  assert.match(await message(page), /video KYC/)
  // The time for the tour runs out while the message is still open, so it may not start. It comes
  // only after the same time has passed again with the message gone.
  await page.clock.runFor(5500)
  await page.click('#popup_cancel')

  const step = page.locator('.driver-popover')
  assert.equal(await step.count(), 0)
  await page.clock.runFor(5500)
  await step.waitFor()
  assert.match(await step.innerText(), /Menu\s+Manage your accounts, etc/)
  await page.evaluate(() => morvane.util.displayMessage('BA_GENERIC_ERROR'))
  await page.click('#popup_ok')
  assert.equal(await step.count(), 0)

  // Starts the tour by hand, because the message above has ended it. The back key has to close the
  // tour and go no further.
  await page.evaluate(() => morvane.app.guidedTour?.())
  await step.waitFor()
  await pressBack(page)
  assert.equal(await step.count(), 0)
  assert.equal(await page.locator('#popup_container').count(), 0, 'nobody is asked whether to sign out')
  await page.evaluate(() => morvane.util.launchScreen('UIUX_DashboardLanding'))
  await inSlot(page, /DashboardHome$/)
  // Puts a mark in place of the tour: if the landing led the customer round a second time, the
  // title of the page would change.
  await page.evaluate(() => {
    morvane.app.guidedTour = () => (document.title = 'led again')
  })
  await page.clock.runFor(5500)
  assert.notEqual(await page.title(), 'led again', 'once is enough')
})
