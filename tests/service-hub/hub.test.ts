/*
 * Drives the service request hub in a browser, in its web and phone layouts and for a microfinance
 * customer, and checks where requests lead and where going back from them ends. A test reaches the
 * hub, opens a group and a service, lets the outstanding requests be answered and then goes back.
 * Screens are recognised by their main container, and on the web the row just used by its visited
 * class. One test also alters the bank's records between clicks to see the hub refuse a service.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { subDays } from 'date-fns'
import type { Page } from 'playwright-core'
import { allAnswered, changeAtBank, openApp, pressBack, read, sandbox, signIn } from '../app'
import { arrive, fileCases, launch, user } from '../requests/requests'
import { press } from '../steps'

/**
 * Resolves once the main container of the screen is visible and rejects on a timeout, so awaiting
 * it is an assertion in itself.
 */
const shows = (page: Page, screen: ScreenId): Promise<void> => page.locator(`#scr_${screen}_main`).waitFor()

test('on the web a request that is left returns to its group', async () => {
  const page = await arrive()
  await page.click('#LIT_servicereq_li')
  await page.click('#DIY')
  await page.click('#service_UnblockAccount')
  await shows(page, 'UIUX_UnblockAccount')
  await allAnswered(page)
  await press(page, 'Cancel')
  await page.locator('#DIYserviceRow_main_div #service_UnblockAccount.visited').waitFor()
})

test('the hub refuses a second change of e-mail address, and the tax services without a PAN', async () => {
  const page = await arrive()
  const [earlier] = await fileCases(page, '2:304:902')
  await page.click('#LIT_servicereq_li')
  await page.click('#DIY')
  await page.click('#etax')
  await read(page, /need a PAN/)
  assert.equal(await page.isVisible('#etaxservicesrow_main_div'), false)

  async function askAfter(days: number, status: string): Promise<void> {
    // The opening day is counted back from now, so the cases do not age: 3 days and Open falls
    // within the five-day limit, 10 days and Open is past it but still blocks, and 10 days and
    // Closed lets the form open.
    await changeAtBank({ user, cases: { [earlier!]: { status, opened: subDays(new Date(), days).toISOString() } } })
    await page.click('#service_DIYUpdateEmail')
  }
  await askAfter(3, 'Open')
  await read(page, /last five days/)
  await askAfter(10, 'Open')
  await read(page, /still in progress/)
  await askAfter(10, 'Closed')
  await shows(page, 'UIUX_UpdateEmailID')
})

test('on the phone a row waits for the accounts, and its request returns to the menu', async () => {
  const page = await arrive({ layout: 'phone' })
  await press(page, 'Menu')
  await page.click('[data-opens="UIUX_ServiceRequestMenu"]:visible')
  await shows(page, 'UIUX_ServiceRequestMenu')
  await page.click('#LIT_ASSISTEDSERVICES')
  await shows(page, 'UIUX_AssistedServicesMBMenu')
  await press(page, 'Back')
  await page.click('#LIT_DIY')
  await shows(page, 'UIUX_DoItYourSelfMenu')
  // Lowered only after the menu has come, so that the row is pressed while the flag is down and
  // must still open its screen.
  await page.evaluate(() => void (gCustomerContextFlag = false))
  await page.click('#LIT_UnblockAccountBlock_Header')
  await shows(page, 'UIUX_UnblockAccount')
  await allAnswered(page)
  await press(page, 'Back')
  await shows(page, 'UIUX_DoItYourSelfMenu')
})

test('a microfinance customer enters their own hub, and returns to it', async () => {
  await sandbox('reset')
  const page = await openApp()
  await signIn(page, 'microsaver')
  await page.evaluate(() => {
    triggeredfunction = 'dashboard'
    morvane.app.fetchaccount()
  })
  await shows(page, 'UIUX_MFISADashboardHome')
  await page.click('#LIT_servicereq_li')
  await shows(page, 'UIUX_MFIServiceRequestMenu')
  await page.click('#DIY')
  await page.click('#service_DIY_ServiceReqStatus')
  await page.locator('.empty:visible', { hasText: /no request to show/ }).waitFor()
  await press(page, 'Back')
  await page.locator('#scr_UIUX_MFIServiceRequestMenu_main #service_DIY_ServiceReqStatus.visited').waitFor()
})

test('the back key of the phone leads from a request and from its list to the menu of the arrow', async () => {
  const page = await arrive({ layout: 'phone' }, 'microsaver')
  for (const [screen, menu] of [
    ['UIUX_BlockAccount', 'UIUX_DoItYourSelfMenu'],
    ['UIUX_DIYServiceReqStatus', 'UIUX_DoItYourSelfMenu'],
    ['UIUX_AssistedServiceReqStatus', 'UIUX_AssistedServicesMBMenu'],
  ] as const) {
    // Both ways back are tried on each screen. The launch stands inside this inner loop because
    // the previous way back has already left the screen.
    for (const goBack of [pressBack, (at: Page) => press(at, 'Back')]) {
      await launch(page, screen)
      await allAnswered(page)
      await goBack(page)
      await shows(page, menu)
    }
  }
})
