/*
 * Follows the GST payments report from list to spreadsheet in a single run: a list for one
 * account, a failed request for another, a download, and at last a period without entries. Each
 * stage relies on the account and the list that the one before has left, so the steps cannot
 * change places.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { format, parseISO } from 'date-fns'
import { assertAccessible } from '../accessibility'
import { atBank, read, sandbox, sent } from '../app'
import { openHub } from '../bills/bills'
import { way, wire } from '../cards/cards'
import { faultOf, isRefused } from '../fields'
import { current, press, savings } from '../transfers/transfers'

test('the report lists what was paid as text, and its download covers the list on show', async () => {
  const page = await openHub()
  const pick = async (opener: string, name: string): Promise<void> => {
    await page.click(opener)
    await page.getByRole('option', { name }).click()
  }
  await way(page, 'GST')
  await way(page, 'GST payments made')
  await pick('#acclisttwomainsec_ul', current)
  await page.check('#element_checkbox_1')
  await pick('#acclistthreemainsecdate_ul', 'Last 3 Months')
  await press(page, 'Show payments')
  const list = await page.locator('#fgp_recentRowtransactionListconstainer_ul:visible').innerText()
  // The tags must arrive as visible characters: had the page treated them as markup, innerText
  // would hold October without them.
  assert.match(list, /Ref\.: N260000000000.*26092900000000.*<b>October<\/b>.*Ref\.: HVRNR260000000002/s)
  assert.equal(await page.locator('.entry-day:visible').count(), 2)
  await assertAccessible(page)

  await pick('#acclisttwomainsec_ul', savings)
  // Savings is chosen but its list fails, so the list of the current account is still on show, and
  // the spreadsheet must cover that one.
  await sandbox('next', { interface: 'GetGSTReport_Req', errors: [] })
  await press(page, 'Show payments')
  await read(page, /try again/i)
  const [file] = await Promise.all([page.waitForEvent('download'), press(page, 'Spreadsheet')])
  assert.match(file.suggestedFilename(), /^GST_PAYMENTS_\w+\.xlsx$/)
  // The gap skips the failed request for savings.
  const [viewed, , downloaded] = (await sent('GetGSTReport', 'DownloadGSTPaymentsReports')).map(({ body }) =>
    wire(body),
  )
  const { number: custId, name: customerName, email: customerEmail } = await atBank()
  // The period depends on today's date, so its two ends are taken from what was sent. The start
  // serves again below, as both ends of a one-day period.
  const [frDt, toDt] = viewed!.match(/\d{4}-\d\d-\d\d/g)!
  const asking = (msgBdy: object): object => ({ getDigiAccountStatementRequest: { msgBdy, msgHdr: {} } })
  assert.deepEqual(
    [viewed, downloaded],
    [
      asking({ acctId: current, frDt, toDt, custId }),
      {
        RequestJson: { fileType: 'xlsx', reportType: 'N' },
        ...asking({ frDt, toDt, acctId: current, custId, customerId: custId, customerName, avlBal: '', customerEmail }),
      },
    ].map(wire),
  )

  await page.check('#element_checkbox_2')
  await page.fill('#startdatetwo', '01-Jan-2999')
  await page.keyboard.press('Tab')
  assert.match(await faultOf(page, 'startdatetwo'), /or earlier/)
  await press(page, 'Show payments')
  await isRefused(page, /Choose a date|or earlier/)
  for (const id of ['startdatetwo', 'enddatetwo']) await page.fill(`#${id}`, format(parseISO(frDt), 'dd-MMM-yyyy'))
  await press(page, 'Show payments')
  await page.locator('.empty:visible', { hasText: 'no entries in this period' }).waitFor()
  assert.equal(
    wire((await sent('GetGSTReport')).at(-1)!.body),
    wire(asking({ acctId: savings, frDt, toDt: frDt, custId })),
  )
})
