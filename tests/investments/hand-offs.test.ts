/*
 * Checks what the bank hands to outside pages: funds, the pension scheme, offers, a loyalty
 * programme and the tax portal. On the site a press opens a popup, whose page lists the fields it
 * received, and the tests compare that list with what was meant to be sent. Queued replies cover
 * refusals, lost answers and missing addresses, where a message must appear instead of a window.
 * Other tests follow the phone's way through a plugin and the way back to the right home screen.
 */
import assert from 'node:assert/strict'
import { beforeEach, test } from 'node:test'
import type { Page } from 'playwright-core'
import { assertAccessible } from '../accessibility'
import { allAnswered, atBank, isFree, pressBack, read, sandbox, sent } from '../app'
import { isRefused } from '../fields'
import { pick } from '../steps'
import { openLanding, savings } from '../transfers/transfers'

beforeEach(() => sandbox('reset', {}))

/** The partner's page that a press opens: its address and what it was handed. It must not reach ours. */
async function partnerAfter(page: Page, control: string): Promise<{ path: string; handed: string[] }> {
  // The popup is awaited from before the click, or a quick one could be missed. Names and values
  // come back in one flat list in page order: a single field "page" with the value "sip" gives
  // ['page', 'sip']. The window is closed, so that later popups start afresh.
  const [partner] = await Promise.all([page.waitForEvent('popup'), page.click(control)])
  await partner.getByText('You have left the bank').waitFor()
  assert.equal(await partner.evaluate(() => window.opener as unknown), null)
  const seen = { path: new URL(partner.url()).pathname, handed: await partner.locator('dt, dd').allInnerTexts() }
  await partner.close()
  return seen
}
/**
 * Waits for the screen and then for open requests, so that a reply queued next is not used up by
 * one of them.
 */
async function follow(page: Page, control: string, screen: ScreenId): Promise<void> {
  await page.click(control)
  await page.locator(`#scr_${screen}_main`).waitFor()
  await isFree(page)
  await allAnswered(page)
}

test('the site leads to funds and to each page of the pension scheme, never to that of an earlier choice', async () => {
  const page = await openLanding()
  await follow(page, '#invest', 'UIUX_WealthManagement')
  await page.click('#fundsRow')
  await page.click('#invest_Togrow_main_div >> text=Continue')
  assert.equal((await partnerAfter(page, '#popup_ok')).handed[0], 'msg')

  // The scheme's data fails to load once. "Try again" must fetch it, after which the buttons work.
  await sandbox('next', { interface: 'NPS', errors: [{ errorCode: 'NPS-1', errorMessage: 'Closed today' }] })
  await page.click('#pensionRow')
  await read(page, /Closed today/)
  await page.click('#NPSFeature_main_div >> text=Try again')
  await page.click('#npsSipButton')
  // The quotes inside the selector ask for exactly this text, not for a text that contains it.
  assert.deepEqual((await partnerAfter(page, '#NPS_Popup_main_div >> text="Continue"')).handed, ['page', 'sip'])
  assert.deepEqual((await sent('NPS'))[0]?.body, { NPS: { fileName: 'NPS FAQs.pdf' } })
  const [faq] = await Promise.all([page.waitForEvent('download'), page.click('#FAQButton')])
  assert.equal(faq.suggestedFilename(), 'NPS FAQs.pdf')
  await assertAccessible(page)

  // This reply knows an address for enrolling alone. Enrolling is chosen and cancelled, then the
  // other button is pressed: it must report that it has no page, not open the one chosen before.
  const NPSUrl = { NPSVARIABLE: 'ENROLNPS', NPSVALUE: '/sandbox/partner/pension' }
  await sandbox('next', { interface: 'NPS', body: { NPSUrl } })
  await page.click('#pensionRow')
  await page.click('#enrolButton')
  await page.click('#NPS_Popup_main_div >> text=Cancel')
  await page.click('#npsSipButton')
  await read(page, /cannot be opened/)
})

test('the phone has a page for the pension scheme, which a non-resident does not get', async () => {
  const page = await openLanding({ layout: 'phone', device: 'user=resident' })
  await page.click('#menu-img')
  await follow(page, '#sidebar >> text=Investments', 'UIUX_WealthManagement')
  await page.click('#menu-img')
  // The back button closes the open menu first and leaves the screen in place, so the journey goes
  // on from there.
  await pressBack(page)
  await page.locator('#sidebar').waitFor({ state: 'hidden' })
  await page.click('text=Write to us')
  await page.fill('#id_comment', 'Which fund is yours?')
  await page.click('role=dialog >> text="Send"')
  await read(page, /reference number/)
  await follow(page, '#pensionRow', 'UIUX_NPS')
  // On the phone pages open through the plugin, so it is replaced by a recorder that keeps the
  // address on the body.
  await page.evaluate(() => (morvane.plugin.openUrl = ({ url }) => void (document.body.dataset.opened = String(url))))
  await page.click('#subContButton')
  await page.click('#NPS_Popup_main_div >> text="Continue"')
  assert.match((await page.getAttribute('body', 'data-opened')) ?? '', /page=contribution$/)

  const abroad = await openLanding({ layout: 'phone', device: 'user=nri' }, 'nri')
  // Launched directly, past the menus: the screen itself has to refuse.
  await abroad.evaluate(() => morvane.util.launchScreen('UIUX_NPS'))
  await read(abroad, /live in India/)
  // The one request came from the resident's visit above; the non-resident was turned away before
  // anything was asked.
  assert.equal((await sent('NPS')).length, 1)
})

test('offers open beside the site, and the loyalty programme gets its token or tells why not', async () => {
  const page = await openLanding()
  await follow(page, '#offers', 'UIUX_OffersMenu')
  await assertAccessible(page)
  assert.equal((await partnerAfter(page, '#rupay button')).path, '/sandbox/partner/offers/rupay')
  // The token has to be exactly 36 word characters, with nothing after it.
  assert.match((await partnerAfter(page, '#loyalty button')).handed.join(), /^sso_token,\w{36}$/)
  const msgHdr = { rslt: 'ERROR', error: [{ rsn: 'Not a member' }] }
  // A refusal must show the bank's own reason to the customer.
  await sandbox('next', { interface: 'ValidateLRCustomer', body: { ValidateLRCustomerRep: { msgHdr } } })
  await page.click('#loyalty button')
  await read(page, /Not a member/)

  // The entry depends on a product code stored in the app: it shows for 7994 and stays hidden for
  // 1.
  for (const [productCode, state] of [
    ['7994', 'visible'],
    ['1', 'hidden'],
  ] as const) {
    // Leaves the offers before the stored loan changes, so that the coming visit has to decide
    // anew. The cast lets a record with a single field pass as a full one.
    await follow(page, '#invest', 'UIUX_WealthManagement')
    await page.evaluate(
      (productCode) => morvane.app.storeContent('ASSET_LOAN_INFO', [{ productCode } as never]),
      productCode,
    )
    await follow(page, '#offers', 'UIUX_OffersMenu')
    await page.locator('#wowportal').waitFor({ state })
  }
})

test('the tax portal gets exactly data and signature, and only after a yes', async () => {
  const page = await openLanding()
  // Counts the windows over the whole test, so that one opened by a cancelled or failed attempt
  // cannot go unnoticed.
  let windows = 0
  page.on('popup', () => (windows += 1))
  await follow(page, '#cheque', 'UIUX_ServiceRequestMenu')
  await page.click('#etax')
  await follow(page, 'text=E-verify your tax return', 'UIUX_ETaxServices')
  await pick(page, 'Accnum_opener', savings)
  await page.click('#EntryRow_main_div >> role=button[name="Continue"]')
  await isRefused(page, /accept the terms/)
  await page.check('#termscheckbox')
  await assertAccessible(page)
  await page.click('#EntryRow_main_div >> role=button[name="Continue"]')
  const confirm = '#ConfirmDetailsRow_main_div >> role=button[name="Confirm"]'
  // The first confirmation is answered with a no, the second with a yes. Just the second may open
  // the portal, hence the count of one.
  await page.click(confirm)
  await page.click('#popup_cancel')
  await page.click(confirm)
  const { path, handed } = await partnerAfter(page, '#popup_ok')
  // Four texts are two pairs of name and value: the names stand at 0 and 2, and the length rules
  // out a third field.
  assert.deepEqual([path, handed.length, handed[0], handed[2]], ['/sandbox/partner/e-filing', 4, 'data', 'signature'])
  assert.equal(windows, 1)

  const { pan, accounts } = await atBank()
  // The account is read from the confirmation and its branch code looked up at the bank, so the
  // request must match what the customer saw. Comparing as text also fixes the order of the
  // fields.
  const accNum = await page.innerText('#confirmAccountNumber')
  const ifsc = accounts.find(({ id }) => id === accNum)?.branch.ifsc
  const [request] = await sent('eVerificationValidation')
  assert.equal(JSON.stringify(request?.body), JSON.stringify({ eVerificationReq: { pan, ifsc, accNum } }))

  // The validation's answer is lost: a message must appear, and the portal must not open without
  // data and signature. The count at the end confirms it.
  await sandbox('next', { interface: 'eVerificationValidation', drop: true })
  await page.click(confirm)
  await read(page, /\w/)
  await page.click('#ConfirmDetailsRow_main_div >> text=Change details')
  await follow(page, '#EntryRow_main_div >> text=Cancel', 'UIUX_ServiceRequestMenu')
  assert.equal(windows, 1)
})

// Two ways home are tried, the phone's back button and the site's menu. Both must end on the
// landing for these customers, which the last line looks for inside the home screen reached.
test('a microfinance customer comes back from the investments, and home by the menu, to a landing of their own', async () => {
  const phone = await openLanding({ layout: 'phone', device: 'user=microsaver' }, 'microsaver')
  await phone.evaluate(() => morvane.util.launchScreen('UIUX_WealthManagement'))
  await phone.locator('#scr_UIUX_WealthManagement_main').waitFor()
  await pressBack(phone)
  await phone.locator('#scr_UIUX_MFISADashboardHome_main').waitFor()
  const site = await openLanding({}, 'microsaver')
  await follow(site, '#invest', 'UIUX_WealthManagement')
  await follow(site, '#LIT_HOME_li', 'UIUX_MFISADashboardHome')
  for (const page of [phone, site]) assert.equal(await page.locator('#scr_UIUX_MFIDashboardLanding_main').count(), 1)
})
