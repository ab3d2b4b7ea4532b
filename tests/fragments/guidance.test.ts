/*
 * Follows a customer through screens, forms and searches of the running app, and checks what
 * guides them: the title, the focus, the messages at fields and the results they can press. The
 * sandbox is reset before each test. Most steps wait for a screen or a focused field first,
 * because the texts and places read afterwards are taken as they are at that moment.
 */
import assert from 'node:assert/strict'
import { beforeEach, test } from 'node:test'
import type { Page } from 'playwright-core'
import { isFree, openApp, sandbox, signIn } from '../app'
import { isRefused } from '../fields'
import { press } from '../steps'
import { ask, current, openLanding, openOwnTransfer, savings } from '../transfers/transfers'

beforeEach(() => sandbox('reset', {}))

const whereabouts = (page: Page): Promise<string[]> =>
  page.evaluate(() => [document.title, document.activeElement!.tagName, document.activeElement!.textContent])

test('title and focus tell each new screen and step, and the sign-off stands beside the summary', async () => {
  const page = await openLanding()
  // The window is made low so that the page can scroll at all. Otherwise a position of 0 at the
  // end would prove nothing.
  await page.setViewportSize({ width: 1280, height: 400 })
  await page.evaluate(() => scrollTo(0, 200))
  await page.click('#Acc_txt')
  await page.locator('#accountTabs').waitFor()
  assert.deepEqual(await whereabouts(page), ['Your accounts · halvern', 'H1', 'Your accounts'])
  assert.equal(await page.evaluate(() => scrollY), 0, 'the heading is in view')

  await page.setViewportSize({ width: 1024, height: 800 })
  await openOwnTransfer(page)
  await ask(page, { from: savings, to: current, amount: '100' })
  await page.locator('#summaryrow_main_div').waitFor()
  const title = 'Between your own accounts · halvern'
  assert.deepEqual(await whereabouts(page), [title, 'H2', 'Please check before you confirm'])
  await press(page, 'Confirm with OTP')
  await page.locator('#otp1:focus').waitFor()
  const summary = (await page.locator('#summaryrow_main_div .summary').boundingBox())!
  const send = (await page.getByRole('button', { name: 'Send the money' }).boundingBox())!
  // The button starts to the right of the summary and ends above 760 of the 800 pixels, so both
  // are in view together without scrolling.
  assert.ok(send.x > summary.x + summary.width && send.y + send.height < 760)
})

test('each field of an empty form says what it wants, until it gets it', async () => {
  const page = await openLanding()
  const said = (): Promise<string[]> => page.locator('.field-error:visible').allInnerTexts()
  await openOwnTransfer(page)
  await ask(page, { to: current, amount: '', remarks: '' })
  // This waits until the form has refused. `said` does not wait and would otherwise read too
  // early.
  await isRefused(page, /Choose the account to pay from\./)
  const [account, amount, remarks] = await said()
  assert.deepEqual([account, amount], ['Choose the account to pay from.', 'Please enter the amount.'])
  assert.match(remarks!, /write a few words as remarks/)
  // The selector asks for the focus as well, so the click also proves that the refusal led to this
  // field.
  await page.locator('#selectacdrop:focus').click()
  await page.locator('#fgp_selaccnumberlist_ul li', { hasText: savings }).click()
  await isFree(page)
  assert.deepEqual(await said(), [remarks], 'another account may have the amount')
  // The message at the amount went with the choice of an account. Continuing with the amount still
  // empty brings it back, and then typing alone removes it, before the field is left.
  await press(page, 'Continue')
  await isRefused(page, /Please enter the amount\./)
  await page.locator('#amt:focus').fill('5')
  assert.deepEqual(await said(), [remarks])
})

test("the search keeps its field in place, and names what it finds in the customer's language", async () => {
  const page = await openApp({ layout: 'phone', device: 'user=resident' })
  await page.evaluate(() => morvane.util.launchScreen('UIUX_LOGIN'))
  await page.locator('.MPinRow .key1:visible').waitFor()
  await page.selectOption('#select_language', 'ta')
  await page.locator('[lang="ta"] .MPinRow .key1:visible').waitFor()
  await signIn(page)
  await page.evaluate(() => {
    triggeredfunction = 'dashboard'
    morvane.app.fetchaccount()
  })
  await page.locator('#scr_UIUX_DashboardHome_main').waitFor()
  await page.click('#search-id')
  // The entries to search arrive after the panel opens. Words typed before that could find
  // nothing.
  await page.waitForFunction(() => searchArrayObj.length > 0)
  const field = page.locator('#searchWords')
  const place = await field.boundingBox()
  await field.fill('a')
  const found = await page.locator('.search-results li:visible').allInnerTexts()
  assert.ok(found.includes('கணக்குகள்'))
  // Three small Latin letters in a row would be a word left in English. The results are joined
  // with commas, so letters of two neighbours do not add up to one.
  assert.doesNotMatch(found.join().replaceAll('halvern', ''), /[a-z]{3}/, 'only the bank keeps its sign')
  // Keeps each name that stood in the list before: a, b, a would leave a.
  assert.deepEqual(
    found.filter((name, at) => found.indexOf(name) !== at),
    [],
    'no two results read alike',
  )
  assert.deepEqual(await field.boundingBox(), place)
})

test("the results that the site's search panel has kept lead where they say, also after a search on the screen", async () => {
  const page = await openLanding()
  const results = page.locator('.modalscreen .search-results')
  await page.click('#search-id')
  await page.waitForFunction(() => searchArrayObj.length > 0)
  await page.fill('#searchWords', 'cheque status')
  await results.getByRole('button').first().click()
  await page.locator('#scr_UIUX_ChequeEnquiry_main .titled > .icon-button').first().click()
  // This search runs in the field of the screen, while the panel still holds the results for the
  // cheque. Its first result has to lead to the cheque screen again, and not to what the newer
  // search found.
  await page.fill('#globalSearchWords', 'recharge')
  await page.click('#search-id')
  await results.getByRole('button').first().click()
  await page.locator('#scr_UIUX_ChequeEnquiry_main').waitFor({ timeout: 15_000 })
})
