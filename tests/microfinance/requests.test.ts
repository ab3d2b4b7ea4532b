/*
 * Sends the requests of the microfinance menu and compares what reaches the bank with what the
 * customer chose and typed. The first test walks through the menu in one session, so each round
 * depends on the one before having led back to it. The second hands the grievance to the shared
 * journeys for orders whose outcome is unknown.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Locator } from 'playwright-core'
import { allAnswered, atBank, isFree, read, sent } from '../app'
import { neverTwice } from '../orders'
import { arrive, caseNumber, openRequest } from '../requests/requests'
import { press, wire } from '../steps'

test('each request of the microfinance menu opens its case and leads back to the menu', async () => {
  const page = await arrive({ layout: 'phone' }, 'micro')
  const { number } = await atBank('micro')
  await page.evaluate(() => morvane.app.customizeServiceRequestMenu?.())
  await page.click('#LIT_MFI_SERVICES')
  // A row holds the end of the menu item's id, the label to choose, the texts by field id, and
  // then the category, subject and information that the bank must receive. The mobile number is
  // typed as 9812345670 and arrives as 919812345670, with the country code in front.
  const requests = [
    ['NEW_PRODUCT', 'Group loan', {}, '890', 'Request for New Product', 'Product Type: Group loan'],
    [
      'ADDRESS_CHANGE',
      'Mobile number',
      { mfiMobile: '9812345670' },
      '632',
      'Address or Mobile Number Updation',
      'Mobile number: 919812345670',
    ],
    ['GRIEVANCE', 'Insurance', { mfiText: 'No policy came' }, '891', 'Insurance', 'Insurance - No policy came'],
  ] as const
  for (const [row, choice, typed, sbSbCtgry, sbjct, information] of requests) {
    await page.click(`#LIT_MFI_${row}`)
    await page.getByLabel(choice, { exact: true }).check()
    for (const [id, text] of Object.entries<string>(typed)) await page.fill(`#${id}`, text)
    await isFree(page)
    await press(page, 'Send the request')
    await read(page, /want to make this request/)
    // The newest case is the last in the bank's list, so at(-1) is the one just opened.
    assert.equal(await caseNumber(page), (await atBank('micro')).cases.at(-1)!.id)
    // Turns the record into the list of pairs that the request carries, such as { nm: 'Source',
    // vlu: 'Customer' }, in the order written here.
    const cstmFld = Object.entries({
      'Customer ID': number,
      UCIC: number,
      'Service Type': 'Request',
      'Additional Information': information,
      Source: 'Customer',
      Channel: 'MFI Customer App',
    }).map(([nm, vlu]) => ({ nm, vlu }))
    const entry = { ctgry: '8', sbCtgry: '109', sbSbCtgry, sbjct, channel: '17', cstmFlds: { cstmFld } }
    assert.equal(
      wire((await sent('MFISRIntf')).at(-1)!.body),
      wire({ createDigiCaseRequest: { msgHdr: {}, msgBdy: { createcaseReq: [entry] } } }),
    )
    await press(page, 'Done')
  }
  await page.locator('#scr_UIUX_MFIServicesMenu_main').waitFor()
  await page.evaluate(() => morvane.app.common_launchscreen('UIUX_ServiceReqStatus'))
  await page
    .getByText((await atBank('micro')).cases.at(-1)!.id)
    .first()
    .waitFor()
})

neverTwice({
  order: 'a grievance',
  found: { by: 'Status of my requests', as: 'Open' },
  // Stops at the question before sending, because its "yes" is the button that gives the order.
  // Pressing it here would break the journey, which first checks that nothing has been done.
  reach: async (): Promise<Locator> => {
    const page = await openRequest('UIUX_MFIRaiseGrievance', {}, 'micro')
    await page.check('#mfiChoice_option_0')
    await allAnswered(page)
    await press(page, 'Send the request')
    const yes = page.locator('#popup_ok')
    await yes.waitFor()
    return yes
  },
  carriedBy: 'MFISRIntf',
  // Counting all cases is enough: the journey resets the sandbox before it calls reach.
  timesDone: async () => (await atBank('micro')).cases.length,
})
