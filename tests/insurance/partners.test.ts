/*
 * Checks the ways from the bank to the pages of partner insurers, on the phone and on the site.
 * The site opens a partner in a new window, which the tests catch as a popup; the phone hands the
 * address to a plugin, which one test replaces with a recorder. Most journeys walk through menus
 * and confirm a notice before anything opens. The health cover adds a policy download and a token
 * requested for the partner.
 */
import assert from 'node:assert/strict'
import { beforeEach, test } from 'node:test'
import type { Page } from 'playwright-core'
import { assertAccessible } from '../accessibility'
import { atBank, read, sandbox } from '../app'
import { press } from '../steps'
import { open, openLanding } from '../transfers/transfers'
import { arrive, bodies, openMenu, phone } from './insurance'

beforeEach(() => sandbox('reset', {}))

/**
 * Limited to visible rows, since rows of screens left behind may still be in the document.
 */
const row = (page: Page, name: string): Promise<void> => page.locator('button.row:visible', { hasText: name }).click()

/**
 * Waits for the popup from before the press, so that it cannot be missed. The partner's window
 * must have no opener: through one, its page could steer the bank's. Returns the address reached.
 */
async function opened(page: Page, button: string): Promise<string> {
  const [partner] = await Promise.all([page.waitForEvent('popup'), press(page, button)])
  await partner.getByText('You have left the bank').waitFor()
  assert.equal(await partner.evaluate(() => window.opener as unknown), null)
  return partner.url()
}

test('the phone’s menus lead to the page of the product that was confirmed, and back', async () => {
  const page = await openMenu(phone)
  // Stands in for the phone's browser: the address is written to an attribute of the body, where
  // the test can read it. As long as nothing has been opened, the attribute is null.
  await page.evaluate(() => (morvane.plugin.openUrl = ({ url }) => void (document.body.dataset.opened = String(url))))
  const way = [
    ['General insurance', 'UIUX_GeneralInsurance'],
    ['Stanmere General', 'UIUX_GenStanmereGeneral'],
    ['Motor insurance', 'UIUX_StanGenMotorInsurance'],
  ] as const
  // Each step arrives before the next begins, as the next row belongs to the screen just opened.
  for (const [name, screen] of way) await row(page, name).then(() => arrive(page, screen))
  await row(page, 'Two-wheeler')
  // A cancelled notice must open nothing; only the confirmed product may leave an address.
  await press(page, 'Cancel')
  assert.equal(await page.getAttribute('body', 'data-opened'), null)
  await row(page, 'Private car')
  await press(page, 'OK')
  // The bar in the address is a literal one between two parameters, hence the escape.
  assert.match(
    (await page.getAttribute('body', 'data-opened')) ?? '',
    /PCode=2311&SGIPartnerid=\w+\|SGIPartnerprocessid=/,
  )
  await press(page, 'Back')
  await arrive(page, 'UIUX_GenStanmereGeneral')
})

test('a minor is refused a product that their own does not list, but for the one without a gate', async () => {
  const page = await openLanding({ layout: 'phone', device: 'user=minorplus' }, 'minorplus')
  await open(page, 'UIUX_StanGenMotorInsurance')
  await row(page, 'Private car')
  await read(page, /./)
  // The refusal has to come before the notice, so that there is nothing left to confirm.
  assert.equal(await page.isVisible('#disclaimer_window'), false)
  await open(page, 'UIUX_HealthKELMAROALTO')
  await row(page, 'Vital Renew')
  await page.locator('#disclaimer_window').waitFor()
})

test('the site’s tabs lead to each insurer’s products', async () => {
  const page = await openMenu()
  await page.click('#generalInsurance')
  await page.click('#travelInsurance')
  await assertAccessible(page)
  await page.click('#asiaTravel')
  assert.match(await opened(page, 'OK'), /stanmere\?PCode=2820/)
  // Changing the tab must hide the travel products that were open before.
  await page.click('#healthInsurance')
  assert.equal(await page.isVisible('#asiaTravel'), false)
  await page.click('#KELMAROALTO')
  assert.match(await opened(page, 'OK'), /kelmaro/)
})

test('the home leads to the health cover, its policy and the insurer', async () => {
  const page = await openLanding()
  await page.click('.covid19Link')
  await arrive(page, 'UIUX_COVID19HealthInsurance')
  // The status says success, yet a reason comes instead of a policy. The reason must be shown; the
  // next press gets the usual reply and downloads.
  await sandbox('next', { interface: 'CovidDownloadPolicy', body: { status: 'success', reason: 'Withdrawn' } })
  await page.click('#covid19IndemnityPolicy')
  await read(page, /Withdrawn/)
  const [policy] = await Promise.all([page.waitForEvent('download'), page.click('#covid19IndemnityPolicy')])
  assert.match(policy.url(), /ReportDownloadNoDelete/)
  await opened(page, 'I agree')
  const tokienGenerateReq = { ucic: (await atBank()).number, purpose: 'COVID', application: 'IB' }
  assert.deepEqual(await bodies('CustomerTokenGeneration'), [{ tokienGenerateReq }])
  await press(page, 'I do not agree')
  await arrive(page, 'UIUX_DashboardHome')
})
