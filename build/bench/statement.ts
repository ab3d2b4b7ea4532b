/*
 * Measures the longest task while a statement of 5,000 entries is opened, read far down and
 * filtered. Each search hands the prepared statement to the sandbox first, then presses the filter
 * and waits for the result on display. Three visits fill three series of times, which SlowPhone
 * turns into one figure each.
 */
import { format, subHours } from 'date-fns'
import type { Page } from 'playwright-core'
import type { Figure } from './figure'
import { SlowPhone } from './tasks'

const entries = 5000
const farPages = 50

/** Every three hours one, which comes to nearly two years. */
const account = Array.from({ length: entries }, (_entry, at) => ({
  accountId: '1020010000111',
  id: `HB${810_000_000 + at}`,
  instrumentNumber: `HB${810_000_000 + at}`,
  transactionCurrency: 'INR',
  description: `${at % 3 ? 'UPI' : 'NEFT'}/SHOP NUMBER ${at}`,
  bookingDateTime: format(subHours(new Date(), at * 3), "yyyy-MM-dd'T'HH:mm:ss"),
  transactionAmount: (100 + at * 7.25).toFixed(2),
  creditDebitIndicator: at % 5 ? 'DR' : 'CR',
  balanceAmount: (9_00_000 - at * 11.5).toFixed(2),
}))
/**
 * Every search sends this same body, whatever its remarks. Entry 0 is NEFT, 1 and 2 are UPI, 3 is
 * NEFT again.
 */
const body = { getDigiAccountStatementResponse: { msgHdr: { rslt: 'OK' }, msgBdy: { account } } }

/** From each press until the page is painted. */
export async function* longStatement(page: Page, site: string): AsyncGenerator<Figure> {
  const phone = await SlowPhone.on(page)
  /** The last presses meet the page at its fullest, and the first that makes room in it. */
  async function readFar(): Promise<number> {
    const more = page.locator('.entries-more:visible')
    // These 50 clicks run as one long task in the page. They come before the measurement, which
    // sets the longest duration back to 0 before its own step.
    await more.evaluate((button: HTMLElement, presses) => {
      for (let press = 0; press < presses; press += 1) button.click()
    }, farPages)
    return phone.during(async () => {
      // Five separate clicks; the result is the longest single task among them, not their sum.
      for (let press = 0; press < 5; press += 1) await more.click()
    })
  }
  async function search(remarks: string): Promise<number> {
    const next = JSON.stringify({ interface: 'getDigiAccountStatement', body })
    // Awaited before the press, so that the sandbox has the statement by the time the page asks.
    await fetch(`${site}/sandbox/next`, { method: 'POST', body: next })
    await page.fill('#id_narrative', remarks)
    return phone.during(async () => {
      await page.click('[data-on-click*="bnkstmntFilter"]')
      await page.locator('#id_narrative').waitFor({ state: 'hidden' })
      // Closing the filter is not enough: the entry must show too. "neft" waits for "NEFT", and
      // empty remarks fall back to "UPI".
      await page
        .locator('#accountCA__description_1')
        .getByText(remarks.toUpperCase() || 'UPI')
        .waitFor()
    })
  }

  const times = { opens: [] as number[], 'is read beyond the 1,000th': [] as number[], 'is filtered': [] as number[] }
  for (let visit = 0; visit < 3; visit += 1) {
    await page.evaluate(() => morvane.util.launchScreen('UIUX_BankStatement'))
    await page.click('[data-on-click*="fnViewDnlStmnts()"]')
    await page.click('[data-period="threeMonths"]')
    times.opens.push(await search(''))
    times['is read beyond the 1,000th'].push(await readFar())
    await page.click('[data-on-click*="accntStamntsFilterfn"]')
    times['is filtered'].push(await search('neft'))
  }
  // The keys of the series complete the title of each figure.
  for (const [step, tasks] of Object.entries(times)) yield phone.figure(`a statement of 5,000 entries ${step}`, tasks)
}
