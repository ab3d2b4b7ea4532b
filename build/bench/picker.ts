/*
 * Measures the longest task while a picker of 200 branches opens and while a search is typed into
 * it. The bank's real reply is fetched and only its rows are exchanged, so the rest reaches the
 * page as it came. Three visits fill two series of times, and each series ends as one figure.
 */
import type { Page } from 'playwright-core'
import type { Figure } from './figure'
import { SlowPhone } from './tasks'

const branches = Array.from({ length: 200 }, (_, at) => ({ BRN_NAME: `City ${at}`, AREA: `Market Road ${at}` }))
interface Reply {
  readonly morvaneBody: { readonly morvaneLOVReqResponse: { result: { resultset: object[] } } }
}

/** The branches where a draft can be paid, opened for the first time and searched key by key. */
export async function* longPicker(page: Page): AsyncGenerator<Figure> {
  await page.route('**/bank', async (route) => {
    // Other questions go on untouched, as do requests without a body.
    if (!route.request().postData()?.includes('getBranchName')) return route.continue()
    const response = await route.fetch()
    const reply = (await response.json()) as Reply
    reply.morvaneBody.morvaneLOVReqResponse.result.resultset = branches
    return route.fulfill({ response, json: reply })
  })
  const phone = await SlowPhone.on(page)
  const times = { opens: [] as number[], 'is searched': [] as number[] }
  for (let visit = 0; visit < 3; visit += 1) {
    await page.evaluate(() => morvane.util.launchScreen('UIUX_DemandDraft'))
    const opener = page.locator('#DDPayableLocation_opener:enabled')
    // Waited for outside the measurement, so that the loading of the screen does not count.
    await opener.waitFor()
    const rows = page.getByRole('option')
    times.opens.push(
      await phone.during(async () => {
        await opener.click()
        await rows.first().waitFor()
      }),
    )
    times['is searched'].push(await phone.during(() => page.keyboard.type('road 150')))
    // Of the areas 0 to 199 only "Market Road 150" contains the typed text, so any other count
    // means that the search has not done its work.
    if ((await rows.count()) !== 1) throw new Error(`The search has found ${await rows.count()} branches`)
  }
  for (const [step, tasks] of Object.entries(times)) yield phone.figure(`a list of 200 branches ${step}`, tasks)
}
