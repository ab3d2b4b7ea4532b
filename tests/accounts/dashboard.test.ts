/*
 * Drives the account dashboard in a browser: its tabs, the panels and documents that open from its
 * cards, and the tab it starts on. Tests sign a customer in through openAccounts and act on the
 * page by role and name, as a customer would. Where the bank has to answer in a special way, that
 * answer is set up before the click that asks for it. Checks that nothing has appeared come after
 * a wait, since they would otherwise pass too early.
 */
import assert from 'node:assert/strict'
import { text } from 'node:stream/consumers'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { assertAccessible } from '../accessibility'
import { allAnswered, changeAtBank, expectError, holdAnswer, message, read, sandbox } from '../app'
import { enter, faultOf } from '../fields'
import { openAccounts } from './open'

const tabs = (page: Page): Promise<string[]> => page.getByRole('tab').filter({ visible: true }).allInnerTexts()
const openTab = (page: Page): Promise<string> => page.getByRole('tab', { selected: true }).innerText()
/**
 * Playwright matches a name by any part of it, so "Deposits" finds the tab that reads "Deposits
 * 3".
 */
const turnTo = (page: Page, name: string): Promise<void> => page.getByRole('tab', { name }).click()

test('accounts, deposits and loans stand in counted tabs; a deposit opens with its dates and advice', async () => {
  const page = await openAccounts('resident')
  await page.getByRole('tab', { name: 'Loans' }).waitFor()
  // Name and count may stand on separate lines of a tab, so white space is folded before
  // comparing.
  assert.deepEqual(
    (await tabs(page)).map((tab) => tab.replace(/\s+/g, ' ')),
    ['Savings 2', 'Current 1', 'Deposits 3', 'Loans 2'],
  )
  await assertAccessible(page)

  await turnTo(page, 'Deposits')
  // Grouped the Indian way: three digits at the end, then pairs.
  assert.equal(await page.innerText('#total_dep_bal_0'), '3,80,000.00')
  // The last digits alone are refused; the full number below clears the error.
  await enter(page, { idSearchdeposit: '0115' })
  assert.match(await faultOf(page, 'idSearchdeposit'), /whole number/)
  await enter(page, { idSearchdeposit: '3030030000115' })
  assert.equal(await page.innerText('#idSearchdeposit_error'), '')
  for (const [kind, account] of [
    ['Fixed', '3030030000115'],
    ['Recurring', '4040040000116'],
  ] as const) {
    // The card and its panel are held against the same pattern. `[^]*` also runs across line
    // breaks, which a dot would not.
    const card = page.locator('li', { hasText: account })
    const panel = page.getByRole('dialog')
    const isDescribed = new RegExp(`${kind} deposit[^]*${account}[^]*Matures on\\s*\\d\\d-\\w{3}-\\d{4}`)
    assert.match(await card.innerText(), isDescribed)
    await card.getByRole('button', { name: 'Details' }).click()
    assert.match(await panel.innerText(), isDescribed)
    await assertAccessible(page)
    // The wait for the download starts before the click, so that a quick one is not missed.
    const [advice] = await Promise.all([
      page.waitForEvent('download'),
      panel.getByRole('button', { name: 'Download advice' }).click(),
    ])
    assert.match(
      await text(await advice.createReadStream()),
      new RegExp(`^%PDF-[^]*${kind} deposit advice[^]*${account}`),
    )
    // Left open, this panel would still be the dialog that the next round finds.
    await panel.getByRole('button', { name: 'Close' }).click()
  }

  // The accounts have been asked for after an order: this page has yet to show what the bank said.
  await changeAtBank({ user: 'resident', accounts: { '3030030000114': { status: '1' } } })
  await page.evaluate(() => morvane.app.getCustomer360Service())
  await allAnswered(page)
  // The accounts were just fetched anew with ...0114 changed, and the card of ...0115 must still
  // open its own deposit.
  await page.locator('li', { hasText: '3030030000115' }).getByRole('button', { name: 'Details' }).click()
  assert.match(await page.getByRole('dialog').innerText(), /3030030000115/)
})

test('an advice that the server no longer has is told, and the customer keeps the page', async () => {
  const page = await openAccounts('resident')
  expectError(page, /404 .*DownloadReport/)
  await turnTo(page, 'Deposits')
  // The order for the advice succeeds and names a file; only fetching that file fails.
  await sandbox('next', {
    interface: 'DownloadFDAdvice',
    body: { fdAdviceResponse: { status: 'success', fileName: 'gone.pdf' } },
  })
  await page.getByRole('button', { name: 'Details' }).first().click()
  await page.getByRole('button', { name: 'Download advice' }).click()
  assert.match(await message(page), /could not be downloaded/)
  await page.click('#popup_ok')
  assert.match(await openTab(page), /Deposits/)
})

test('only the account tapped last shows its transactions; a failed look-up says so', async () => {
  const page = await openAccounts('resident')
  const recent = page.getByRole('button', { name: 'Recent transactions' })
  const release = await holdAnswer('getDigiAccountStatement')
  // Both clicks happen in one call, so no answer can be handled between them.
  await page.evaluate(() => {
    const [first, second] = document.querySelectorAll<HTMLElement>(
      '#fgp_AccountListSavmain_ul .account-links button:first-child',
    )
    first!.click()
    second!.click()
  })
  // This message comes while an answer is still held back. Once released, the late answer must not
  // open a panel.
  assert.match(await message(page), /no .*transactions/i)
  await page.click('#popup_ok')
  await release()
  await allAnswered(page)
  assert.equal(await page.getByRole('dialog').count(), 0)

  await recent.first().click()
  const panel = page.getByRole('dialog')
  // Only visible lines count: five at first, twelve after "Show more".
  const lines = panel.getByRole('listitem').filter({ visible: true })
  await panel.waitFor()
  assert.equal(await lines.count(), 5)
  await panel.getByRole('button', { name: 'Show more' }).click()
  assert.equal(await lines.count(), 12)
  await panel.getByRole('button', { name: 'Close' }).click()

  await sandbox('next', { interface: 'getDigiAccountStatement', errors: [{ errorCode: 'BANK-BUSY' }] })
  await recent.first().click()
  await page.waitForSelector('#popup_container')
  assert.equal(await page.getByRole('dialog').count(), 0)
})

test('the charges of an account open in a window of their own; a product without them says so', async () => {
  const page = await openAccounts('resident')
  const charges = page.getByRole('button', { name: 'Charges' }).first()
  // A browser without a PDF viewer saves what the new window asked for, and never shows its address.
  const asked = page.context().waitForEvent('request', (request) => request.url().includes('/document'))
  // Both waits, for the request and for the window, are set up before the click. The document is
  // then fetched again from here to read its text.
  await Promise.all([page.waitForEvent('popup'), charges.click()])
  assert.match(await (await fetch((await asked).url())).text(), /^%PDF-[^]*Schedule of charges/)

  await sandbox('next', {
    interface: 'LOVQueryDetail',
    body: { morvaneLOVReqResponse: { result: { resultset: [{ soc: '' }] } } },
  })
  await charges.click()
  await page.waitForSelector('#popup_container')
  assert.match(await message(page), /not available/)
})

test('customers without savings start where their money is, and come back to the tab that they left', async () => {
  for (const user of ['depositor', 'microdepositor']) {
    const depositor = await openAccounts(user)
    await depositor.waitForFunction(() =>
      document.querySelector('[role=tab][aria-selected=true]')?.textContent?.includes('Deposits'),
    )
    assert.equal((await tabs(depositor)).length, 1)
    // A message could still come with a late answer, so the count waits for all of them.
    await allAnswered(depositor)
    assert.equal(await depositor.locator('#popup_message').count(), 0)
  }

  const page = await openAccounts('resident')
  for (const [flag, tab] of [
    ['fromLoan', 'Loans'],
    ['fromDeposit', 'Deposits'],
    [undefined, 'Savings'],
  ] as const) {
    // The flag names the tab that was left; without one the dashboard starts at Savings. Removing
    // the first tab marks the old page: the wait for Savings below is met only once the tabs are
    // drawn anew.
    await page.evaluate((flag) => {
      if (flag) globalThis[flag] = true
      document.querySelector('[role=tab]')!.remove()
      morvane.util.launchScreen('UIUX_AccountDashboard')
    }, flag)
    await page.getByRole('tab', { name: 'Savings' }).waitFor()
    // Waits rather than asserts, as the tab may be selected after it is drawn.
    await page.waitForFunction(
      (tab) => document.querySelector('[role=tab][aria-selected=true]')?.textContent?.includes(tab),
      tab,
    )
  }
})

test('a deposit of a customer under 18 is redeemed only with a product for minors', async () => {
  // Opens the customer's one deposit, as a second "Details" button would make the click fail, then
  // calls the app's redeem itself. The caller judges what follows: a refusal or the redemption
  // screen.
  const redeem = async (user: string): Promise<Page> => {
    const page = await openAccounts(user)
    await turnTo(page, 'Deposits')
    await page.getByRole('button', { name: 'Details' }).click()
    await page.evaluate(() => (morvane.app as unknown as { redeem: () => void }).redeem())
    return page
  }
  await read(await redeem('minor'), /under 18/)
  await (await redeem('minorplus')).locator('#scr_UIUX_RedeemDeposit_main').waitFor()
})
