/*
 * Walks through the profile and what surrounds it: limits, password, search, the phone's rows and
 * back key, contact details to confirm, and the rating at sign-out. Each test lands as a named
 * customer, acts on the page and waits with isOnShow for the screen that should follow. What the
 * bank holds afterwards is read with sent and atBank, while changeAtBank and holdAnswer arrange
 * its state and timing beforehand.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { allAnswered, atBank, changeAtBank, holdAnswer, isFree, read, sent } from '../app'
import { enter, faultOf } from '../fields'
import { arrive } from '../requests/requests'
import { pick, press, typeOtp } from '../steps'
import { enterLanding } from '../transfers/transfers'

/**
 * Visible is not enough: the next step may start only when the requests of the new screen are
 * answered and the page is free again.
 */
const isOnShow = async (page: Page, screen: string): Promise<void> => {
  await page.locator(`#scr_UIUX_${screen}_main:visible`).waitFor()
  await allAnswered(page)
  await isFree(page)
}

test('on the web the limits entry opens its tab, and a new password signs in', async () => {
  const page = await arrive({}, 'resident')
  await page.click('#LIT_TRANSFER_li')
  await page.click('[data-on-click*=managelimit]')
  await isOnShow(page, 'ProfileSettingsMain')
  await pick(page, 'al_accno_opener', '1020010000111')
  await pick(page, 'al_txnmode_opener', 'NEFT')
  await page.fill('#tbUserlvlTxnLimit__txn_max_lmt_in', '5000')
  await press(page, 'Continue')
  await press(page, 'Confirm with OTP')
  await typeOtp(page)
  await press(page, 'Save the limits')
  await read(page, /limits/)
  assert.match(JSON.stringify((await sent('CtlimitCreate'))[0]!.body), /"txnType":"NEFT".*"txnMaxLimit":"5000"/)
  // Waits until the profile is back after the message, before the next tab is clicked.
  await page.locator('#profile_nickname:visible', { hasText: 'Meera' }).waitFor()

  await page.click('#profileTab2')
  await page.fill('#currpass', 'Sandbox@123')
  const change = async (password: string): Promise<void> => {
    for (const id of ['#newpass', '#confpass']) await page.fill(id, password)
    await page.click('#savePassword')
  }
  // Seven letters, one short of the minimum, so the fault appears at the field and the form stays
  // open for the second try.
  await change('harbour')
  assert.match(await faultOf(page, 'newpass'), /8 to 32 characters/)
  await change('Harbour@456')
  await read(page, /password/i)
  // A changed password ends the session. Signing in with the new one then proves that the bank
  // took it over.
  await isOnShow(page, 'LOGIN')
  await enter(page, { username: 'resident', password: 'Harbour@456', captcha_input_text: 'halvern' })
  await page.click('#login')
  await isOnShow(page, 'DashboardHome')
})

test('the search opens the profile at the tab that was looked for, also in another language', async () => {
  const page = await arrive({ language: 'hi' }, 'resident')
  // From the second round on the profile is already open, so the search must switch the tab of a
  // standing screen too. The words are English although the page is in Hindi.
  for (const [words, tab] of Object.entries({ 'Transfer limits': 5, 'password or': 2, 'Profile and': 1 })) {
    await page.evaluate(() => morvane.app.searchModal?.())
    // The search index loads after the dialog opens; words typed earlier would have nothing to be
    // found in.
    await page.waitForFunction(() => searchArrayObj.length > 0)
    await page.fill('#searchWords', words)
    await page.click('.search-results button:visible')
    await page.locator(`#profileTab${tab}.current`).waitFor()
    await isOnShow(page, 'ProfileSettingsMain')
  }
})

test('on the phone each row of the profile opens its screen, and the back key returns', async () => {
  const page = await arrive({ layout: 'phone' }, 'resident')
  await page.click('#menu-img')
  await page.click('#sidebar >> text=Profile and settings')
  for (const screen of ['Fingerprint', 'ChangePassword', 'SecurityQuestions', 'ManageLimit', 'FRSregistration']) {
    await page.click(`#scr_UIUX_ProfileSettingsMain_main [data-opens=UIUX_${screen}]`)
    await isOnShow(page, screen)
    await page.evaluate(() => backPressed?.())
    await isOnShow(page, 'ProfileSettingsMain')
  }
  await page.click('#profile_photo')
  await page.click('text=Take a photo')
  await page.click('text=Take the picture')
  await page.locator('#profile_portrait:visible').waitFor()
  await press(page, 'Service requests')
  await isOnShow(page, 'ServiceRequestMenu')
  await page.click('text=Status of my requests')
  // Two steps back from the request status: first to the menu, then to the profile, where the loop
  // stops pressing.
  for (const screen of ['ServiceReqStatus', 'ServiceRequestMenu', 'ProfileSettingsMain']) {
    await isOnShow(page, screen)
    if (screen !== 'ProfileSettingsMain') await page.evaluate(() => backPressed?.())
  }
})

/** The landing as after a sign-in, with the bank's wish for a confirmation in only once the home stands. */
async function arriveUnconfirmed(): Promise<Page> {
  const page = await arrive({ layout: 'phone' }, 'single')
  // Set after the first arrival, so that only the second landing below meets the wish for a
  // confirmation.
  await changeAtBank({ user: 'single', traits: { unconfirmed: true } })
  // Held so that the home is built before this answer is in; the details must then come up over a
  // home that already stands.
  const release = await holdAnswer('NreNroCheckingAccounts')
  await page.evaluate(() => {
    // With the old home removed, the wait below can be met only by a newly built one.
    document.getElementById('scr_UIUX_DashboardHome_main')!.remove()
    NreScreenStatus = {}
    morvane.util.launchScreen('UIUX_DashboardLanding')
  })
  await page.locator('#scr_UIUX_DashboardHome_main').waitFor()
  await release()
  await isOnShow(page, 'DemographicNew')
  return page
}

test('contact details that the bank wants confirmed stand there as soon as it says so, and never hold the customer', async () => {
  const page = await arriveUnconfirmed()
  assert.match(await page.innerText('#demographicAddress'), /4th Cross/)
  await press(page, 'I confirm')
  await read(page, /./)
  await isOnShow(page, 'DashboardHome')
  assert.equal((await atBank('single')).traits.unconfirmed, false)

  const other = await arriveUnconfirmed()
  // Goes back without confirming. The home and the transfer menu must open all the same.
  await other.evaluate(() => backPressed?.())
  await isOnShow(other, 'DashboardHome')
  await other.click('#transfer-id')
  await isOnShow(other, 'TransferMenu')
})

async function signOutAfterOrder(page: Page): Promise<void> {
  await page.evaluate(() => morvane.app.storeContent('isTransactionCompleted', true))
  await page.click('#LIT_LOGOUT_li')
}

test('a rating is asked for once a day', async () => {
  const page = await arrive({}, 'resident')
  await signOutAfterOrder(page)
  // Closing the question neither signs out nor counts as a rating, so the next sign-out asks
  // again.
  await page.click('.rateus .cross1')
  await signOutAfterOrder(page)
  await page.check('#ratingStars [value="4"]')
  await press(page, 'Send and sign out')
  // Nobody closes the message.
  await page.getByText('Thank you').waitFor()
  await isOnShow(page, 'LOGIN')
  assert.deepEqual(
    (await atBank()).ratings.map(({ stars }) => stars),
    [4],
  )

  // The same customer signs in again after rating, and now gets the plain question about signing
  // out.
  await enterLanding(page)
  await signOutAfterOrder(page)
  await read(page, /sign out/i)
})

test('a rating whose requests hang holds no sign-out up', async () => {
  const page = await arrive({}, 'resident')
  // The release function is dropped, so this answer never comes. The plain question must appear
  // instead, and cancelling it keeps the session for the second half.
  await holdAnswer('TodaysRating')
  await signOutAfterOrder(page)
  await page.click('#popup_cancel')

  await holdAnswer('SubmitRating')
  await signOutAfterOrder(page)
  await page.check('#ratingStars [value="1"]')
  await press(page, 'Send and sign out')
  // Reached although the submitted rating is never answered.
  await isOnShow(page, 'LOGIN')
})
