/*
 * Checks the home on the web and on the phone: balances, latest transactions, card locks, loans
 * and what the last steps of a sign-in may do to the screen. `openHome` signs in, has the accounts
 * fetched and returns when `#homeMoney` shows and the page is free; tests about the loading itself
 * start earlier, from `openApp` or `openKeypad`. Answers are planted with `sandbox('next')` or
 * held with `holdAnswer`, which has to happen before the step that sends the request. The sandbox
 * is reset before each test, so changes at the bank do not carry over.
 */
import assert from 'node:assert/strict'
import { beforeEach, test } from 'node:test'
import type { Page } from 'playwright-core'
import { assertAccessible } from '../accessibility'
import {
  allAnswered,
  type AppOptions,
  atBank,
  changeAtBank,
  expectError,
  holdAnswer,
  isFree,
  message,
  openApp,
  pressBack,
  read,
  sandbox,
  sent,
  signIn,
} from '../app'
import { openKeypad, press } from '../login/pages'
import { signedInByFace, typeMpin, typeOtp } from '../steps'

beforeEach(() => sandbox('reset', {}))

async function openHome(options: AppOptions = {}, user?: string): Promise<Page> {
  const page = await openApp(options)
  await signIn(page, user)
  // Both statements run in one `evaluate`, so `triggeredfunction` is already set when
  // `fetchaccount()` begins.
  await page.evaluate(() => {
    triggeredfunction = 'dashboard'
    morvane.app.fetchaccount()
  })
  await page.locator('#homeMoney').waitFor()
  await isFree(page)
  return page
}
/** Brings an account into view by its line on the card of the totals. */
async function goTo(page: Page, line: string): Promise<void> {
  // `line` may be any part of the text, such as '0112', but it must fit one button only:
  // Playwright refuses to click when several match.
  await page.locator('.account-lines button', { hasText: line }).click()
  await page.locator('#recentTransc_btn').waitFor()
}
/**
 * Rows that are in the list but hidden do not count, which is how "show more" and "show less" can
 * be told apart as 10 and 5.
 */
const shownRows = (page: Page, list: string): Promise<number> => page.locator(`#fgp_${list}_ul > li:visible`).count()

test('the web shows what happened last on the account in view, and never what belongs to another', async () => {
  const page = await openHome()
  assert.match(await page.innerText('#fgp_savings_AC_list_row_0'), /12,500\.00[\s\S]*10,000\.00[\s\S]*2,500\.00/)
  await page.locator('#id_shwmore_sav').waitFor()
  assert.match(await page.innerText('#recentTransc_btn'), /0111/)
  assert.equal(await shownRows(page, 'recent_trans'), 5)
  assert.equal(await page.locator('#account__transactionAmount_3').getAttribute('class'), 'credit')
  await assertAccessible(page, '#homeMoney')
  await page.click('#id_shwmore_sav')
  assert.equal(await shownRows(page, 'recent_trans'), 10)
  await page.click('#id_shwles_sav')
  assert.equal(await shownRows(page, 'recent_trans'), 5)

  // The held answer belongs to 0112, while the view goes back to 0111 before it is released. As
  // 0112 has no transactions, a late answer put into the wrong list would leave 0 rows instead of
  // 5.
  const release = await holdAnswer('getDigiAccountStatement')
  await goTo(page, '0112')
  await page.locator('#recentTransc_btn', { hasText: '0112' }).waitFor()
  await page.locator('.deck-previous:visible').click()
  await page.locator('#id_shwmore_sav').waitFor()
  await release()
  await allAnswered(page)
  assert.equal(await shownRows(page, 'recent_trans'), 5)

  await page.locator('.deck-next:visible').click()
  await page.getByText('We found no transactions').waitFor()
  // One request for each time an account came into view, in that order. Showing more or fewer rows
  // sends none, and coming back to an account asks again.
  assert.deepEqual(
    (await sent('getDigiAccountStatement')).map(
      ({ body }) => (body.getDigiAccountStatementRequest as { msgBdy: { acctId: string } }).msgBdy.acctId,
    ),
    ['1020010000111', '1020010000112', '1020010000111', '1020010000112'],
  )
  await page.locator('#homeMoney li.active').getByRole('button', { name: 'Statement' }).click()
  await page.locator('#accidtwo', { hasText: '1020010000112' }).waitFor()

  const holder = await openHome({}, 'guardian')
  // The page's clock is installed before the account changes at the bank and then put forward 61
  // seconds, so the next move finds the accounts out of date. The account that changed must vanish
  // from the list, and the one asked for, 5103, must still be the one in view.
  await holder.clock.install()
  await changeAtBank({ user: 'guardian', accounts: { '10200100035101': { status: '1' } } })
  await holder.clock.fastForward(61_000)
  await goTo(holder, '5103')
  await holder.getByText('10200100035101').waitFor({ state: 'detached' })
  await holder.locator('#recentTransc_btn', { hasText: '5103' }).waitFor()
  assert.match(await holder.innerText('#fgp_savings_AC_list_ul .active'), /10200100035103/)
})

test('on the phone the latest transactions are a tap away', async () => {
  const page = await openHome({ layout: 'phone' })
  await goTo(page, '0111')
  await page.click('#recentTransc_btn')
  await page.locator('#id_shwmore_sav').waitFor()
  await page.click('#recentTransc_btn')
  await page.locator('#gridrow6Savings_main_div').waitFor({ state: 'hidden' })
  // The second tap has closed the list, so the third one opens it anew and meets this failure. The
  // list must then stay closed and not open empty.
  await sandbox('next', { interface: 'getDigiAccountStatement', errors: [{ errorCode: 'BUSY' }] })
  await page.click('#recentTransc_btn')
  await read(page, /did not work/)
  assert.equal(await page.isVisible('#gridrow6Savings_main_div'), false)
  const next = page.locator('#fgp_savings_AC_list_row_2')
  // `dispatchEvent` skips Playwright's checks that the button is visible and within reach, as this
  // card is not the one in view. The statement must be that of the button's own card, 0112, and
  // not of 0111, which is in view.
  await next.getByRole('button', { name: 'Statement' }).dispatchEvent('click')
  await page.locator('#scr_UIUX_BankStatement_main', { hasText: '1020010000112' }).waitFor()
})

test('the wheel turns the cards as long as there are more, then the page', async () => {
  const page = await openHome()
  const isAt = (card: number): Promise<void> =>
    page.locator(`#fgp_savings_AC_list_row_${card}.active`).waitFor({ timeout: 5000 })
  const turn = async (way: number): Promise<void> => {
    await page.mouse.wheel(0, way * 100)
    // The next card takes a turn of its own.
    await page.waitForTimeout(350)
  }
  await allAnswered(page)
  await page.hover('#fgp_savings_AC_list_ul')
  // Turning up leads from card 0 to card 1, and turning down leads back while `scrollY` stays 0.
  // At card 0 there is nothing further that way, so the next turn down has to scroll the page.
  await turn(-1)
  await isAt(1)
  await turn(1)
  await isAt(0)
  assert.equal(await page.evaluate(() => scrollY), 0)
  await turn(1)
  await page.waitForFunction(() => scrollY > 0)
})

test('a lost card is locked by OTP; until then its switch goes back', async () => {
  const page = await openHome()
  expectError(page, /getCMSCardList|bank/)
  await sandbox('next', { interface: 'getCMSCardList', errors: [{ errorCode: 'CMS-DOWN' }] })
  const fetch = page.getByRole('button', { name: 'Show my cards' })
  await fetch.click()
  await read(page, /did not work/)
  await fetch.click()
  const lock = page.locator('#toggleSwitch_block_0')
  await lock.waitFor()
  assert.deepEqual([await lock.isChecked(), await page.locator('#toggleSwitch_block_1').isChecked()], [false, true])

  const panel = page.locator('#dshBrdHmRow_main_div')
  await lock.check()
  // The question has a "Cancel" of its own, which goes when the OTP has been sent.
  await page.locator('#otp1:visible').waitFor()
  await panel.getByRole('button', { name: 'Cancel' }).click()
  assert.equal(await lock.isChecked(), false)
  assert.equal((await atBank()).cards[0]!.status, 'active')

  await lock.check()
  // A wrong OTP must keep the panel open, for the right one is typed into it next without moving
  // the switch again.
  await typeOtp(page, '999999')
  await panel.getByRole('button', { name: 'Confirm' }).click()
  await read(page, /not correct/)
  await assertAccessible(page, '#dshBrdHmRow_main_div')
  await typeOtp(page)
  await panel.getByRole('button', { name: 'Confirm' }).click()
  await page.locator('#succmsgtext:visible').waitFor()
  assert.match(await page.innerText('#homesuccess_main_div'), /locked\.[\s\S]*\d\d-\w{3}-\d{4}, /)
  await panel.getByRole('button', { name: 'OK' }).click()
  assert.equal(await lock.isChecked(), true)
  const [order] = await sent('updateCMSCardStatus')
  const { updateCMSCardStatusRequest: request } = order!.body.RequestJson as {
    updateCMSCardStatusRequest: { msgBdy: object }
  }
  // The comparison is strict, so the two empty fields have to be sent as well; leaving them out
  // would fail just as a wrong card number would.
  assert.deepEqual(request.msgBdy, {
    AccNbHl: '1020010000111',
    cardNb: '4000001234567811',
    desc: '',
    adnlDtl: '',
    cardTrnTp: 'T',
  })

  await lock.uncheck()
  await typeOtp(page)
  // The bank refuses the unlocking and gives a reason. The card is still locked, so the switch,
  // already moved to unlocked, must return to checked.
  await sandbox('next', {
    interface: 'ConsumerValNProcess',
    body: {
      updateCMSCardStatusResponse: { msgHdr: { rslt: 'ERROR', error: [{ cd: 'X', rsn: 'Card system is closed' }] } },
    },
  })
  await panel.getByRole('button', { name: 'Confirm' }).click()
  await read(page, /Card system is closed/)
  assert.equal(await lock.isChecked(), true)

  await lock.uncheck()
  await typeOtp(page)
  // This answer confirms the OTP but says nothing about the card, so the page may claim neither
  // success nor failure. The switch may return later than the message appears, hence the wait
  // instead of a direct check.
  await sandbox('next', { interface: 'ConsumerValNProcess', body: { OTPValServiceResponse: { status: 'True' } } })
  await panel.getByRole('button', { name: 'Confirm' }).click()
  await read(page, /may have gone through/)
  await page.waitForFunction(() => (document.getElementById('toggleSwitch_block_0') as HTMLInputElement).checked)
})

test('the phone shows the cards of each family in their own place, and signs a lock off by MPIN after a face', async () => {
  const page = await openHome({ layout: 'phone', device: 'user=face' }, 'face')
  await signedInByFace(page)
  // Changed before the cards are fetched, since the list would otherwise still hold the card as it
  // was.
  await changeAtBank({ user: 'face', cards: { '5089001234563322': { status: 'hotlisted' } } })
  await page.getByRole('button', { name: 'Show my cards' }).first().click()
  const lock = page.locator('#toggleSwitchSav_block_0')
  const panel = page.locator('#dshBrdHmRow_main_div')
  await lock.check()
  await panel.waitFor()
  await pressBack(page)
  await panel.waitFor({ state: 'hidden' })
  assert.equal(await lock.isChecked(), false, 'the back key leaves the card as it is')
  await lock.check()
  // `[^?]*` on either side of the question lets no second question mark through, so the panel may
  // ask one thing only.
  assert.match(
    await panel.innerText(),
    /^[^?]*lock this debit card\?[^?]*we will ask for your MPIN[^?]*$/,
    'one question, and what comes next',
  )
  await panel.getByRole('button', { name: 'MPIN' }).click()
  // Three digits must be turned down and the fields emptied, so that the full MPIN can then be
  // typed from the first field.
  await typeMpin(page, '258')
  await panel.getByRole('button', { name: 'Confirm' }).click()
  await read(page, /four digits/)
  assert.equal(await page.inputValue('#mpin1'), '')
  await typeMpin(page)
  await panel.getByRole('button', { name: 'Confirm' }).click()
  await page.locator('#succmsgtext:visible').waitFor()
  await panel.getByRole('button', { name: 'OK' }).click()
  assert.equal(await lock.isChecked(), true)
  // The lock signed by OTP goes out as `updateCMSCardStatus`; the one signed by MPIN must not.
  assert.equal((await sent('updateCMSCardStatus')).length, 0)

  await page.getByRole('tab', { name: 'Current' }).click()
  await page.locator('#noCardrowcurr_main_div:visible').waitFor()
  assert.match(await page.innerText('#fgp_current_AC_list_row_0'), /CURRENT REGULAR[\s\S]*5,00,000\.00/)
})

test('a loan that the bank has closed leaves the home, and so does the tab of the last one', async () => {
  const page = await openHome({ layout: 'phone' })
  const tab = page.getByRole('tab', { name: 'Loans' })
  await tab.click()
  await page.locator('#fgp_loan_AC_list_row_1').waitFor()
  // The stored loans show at once: the tab's own request must not take the answer that is meant for the next.
  await allAnswered(page)
  // The answer names one loan where two were shown, so row 1 must go. The balance '312450' has to
  // appear in Indian grouping, the last three digits and then pairs: 3,12,450.00.
  await sandbox('next', {
    interface: 'AsstCCCustomer360Details',
    body: { assetLoanInfo: [{ loanAccNo: 'AL00112047', loanType: 'HOME IMPROVEMENT LOAN', osBalance: '312450' }] },
  })
  await page.getByRole('tab', { name: 'Savings' }).click()
  await tab.click()
  await page.locator('#fgp_loan_AC_list_row_1').waitFor({ state: 'hidden' })
  assert.match(await page.innerText('#fgp_loan_AC_list_row_0'), /HOME IMPROVEMENT LOAN[\s\S]*3,12,450\.00/)

  // Savings comes into view first, so the tab that disappears is not the one being shown. The flag
  // is raised before the call because loans are already stored, and the empty list has to be
  // fetched all the same.
  await page.getByRole('tab', { name: 'Savings' }).click()
  await page.evaluate(() => {
    forceAsstCCCustomer360DetailsCall = true
  })
  await sandbox('next', { interface: 'AsstCCCustomer360Details', body: { assetLoanInfo: [] } })
  await page.evaluate(() => morvane.app.asstCCCustomer360Details())
  await tab.waitFor({ state: 'hidden' })
})

test('the phone’s home stands before the accounts have come, without the overlay, and shows them as they arrive', async () => {
  const page = await openApp({ layout: 'phone' })
  await signIn(page)
  // Held before the home is launched, the answer leaves a span in which `#homeWaiting` must stand
  // alone, with neither the overlay nor the money on the screen.
  const release = await holdAnswer('CustViewDashboard')
  await page.evaluate(() => {
    morvane.app.loadCust360ObjAsync()
    morvane.util.launchScreen('UIUX_DashboardLanding')
  })
  await page.locator('#homeWaiting').waitFor()
  await page.locator('#mrvloader').waitFor({ state: 'hidden' })
  assert.equal(await page.locator('#homeMoney').isVisible(), false)
  await release()
  await page.locator('#homeMoney').waitFor()
  assert.match(await page.innerText('#fgp_savings_AC_list_row_0'), /12,500\.00/)
  // The balances show before the login's last steps have ended.
  await page.waitForFunction(() => triggeredfunction === '')
})

test('on the phone accounts that did not come are offered again at once; microfinance has a home of its own', async () => {
  const page = await openKeypad('microsaver')
  // Planted before the MPIN is typed, because the sign-in itself asks for the accounts. The
  // failure is used once, so the button that offers them again gets a real answer and leads on to
  // the microfinance home.
  await sandbox('next', { interface: 'CustViewDashboard', errors: [{ errorCode: 'BUSY', errorMessage: 'Not now' }] })
  await press(page, '2580')
  await read(page, /Not now/)
  await page.locator('.home-waiting.stopped').getByRole('button', { name: 'Show my accounts' }).click()
  await page.locator('#scr_UIUX_MFISADashboardHome_main').waitFor()
})

test('the end of the sign-in leaves a letter alone that is being written, and comes when it is closed', async () => {
  const page = await openKeypad('microsaver')
  // Holding this answer keeps the sign-in from ending while the letter is opened and begun.
  const release = await holdAnswer('CovidGetOrvixDetails')
  await press(page, '2580')
  await page.getByRole('button', { name: 'Write to us' }).click()
  const letter = page.locator('textarea:visible')
  await letter.fill('My card')
  // The wrapper leaves a mark in `window.name` and then loads as before, so a change of screen
  // during the letter is noticed. That name outlives even a full page load, which a variable of
  // the page would not.
  await page.evaluate(() => {
    const { load } = loader
    loader.load = (...screen) => {
      window.name = 'taken away'
      load(...screen)
    }
  })
  await page.clock.install()
  await release()
  // This value shows that the sign-in has gone on after the release. Without it, an unmarked
  // `window.name` could simply mean that nothing had happened yet.
  await page.waitForFunction(() => gCustomerContext.customer_type === 'SA&MFI')
  await allAnswered(page)
  // Longer than the page takes to look whether the hands are free.
  await page.clock.runFor(800)
  assert.equal(await page.evaluate(() => window.name), '')
  assert.equal(await letter.inputValue(), 'My card')
  await page.keyboard.press('Escape')
  await page.locator('#scr_UIUX_MFISADashboardHome_main').waitFor()
})

test('the bell of an instant account counts its pending video KYC, which nobody is asked about in a letter', async () => {
  const page = await openHome({ layout: 'phone', device: 'user=single' }, 'single')
  // Lets the requests of the sign-in finish first, so that the answer held next is the one the
  // relaunched home asks for.
  await allAnswered(page)
  const release = await holdAnswer('LOVQueryDetail')
  await page.evaluate(() => {
    Object.assign(globalThis, { gPlimsyAccHolder: 'YES', plimsypop: true })
    morvane.util.launchScreen('UIUX_DashboardLanding')
  })
  // The badge must count 1 while the answer is still held. After the release the question has to
  // wait until Escape closes the letter, so no popup may exist before that.
  await page.locator('#element_badge_1', { hasText: /^1$/ }).waitFor()
  await page.getByRole('button', { name: 'Write to us' }).click()
  await page.locator('textarea:visible').fill('My card')
  await release()
  await allAnswered(page)
  assert.equal(await page.locator('#popup_container').count(), 0)
  await page.keyboard.press('Escape')
  assert.match(await message(page), /video KYC/)
  assert.match(await page.innerText('#popup_panel'), /Sign out and start\s+Not now/)
})

test('an account that is blocked or a child’s says so in the totals, on its card and among all accounts', async () => {
  // Changed before the sign-in, so the first accounts fetched already carry the block.
  await changeAtBank({ user: 'guardian', accounts: { '10200100035102': { status: '3' } } })
  const page = await openHome({}, 'guardian')
  // Finding this line already proves that the totals name the child and the block. `isNamed` then
  // looks for the same words in the headings of the cards and of the list of all accounts.
  await goTo(page, 'Aarav Kulkarni · Blocked ••\u00a05102')
  const isNamed = async (list: string): Promise<void> =>
    page.locator(`#${list} h2`, { hasText: 'SAVINGS REGULAR · Aarav Kulkarni · Blocked' }).waitFor()
  await isNamed('fgp_savings_AC_list_ul')
  await page.click('#LIT_ACCOUNTS_li')
  await isNamed('fgp_AccountListSavmain_ul')
})
