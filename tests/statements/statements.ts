import type { Page } from 'playwright-core'
import { type AppOptions, isFree, sandbox, sent } from '../app'
import { openLanding } from '../transfers/transfers'

/** The accounts of the customer `joint`. */
export const [own, joint, current] = ['10200100014401', '10200100014402', '20200200014403']
export const lastYear = new Date().getFullYear() - 1

export async function openStatement({ device = '', ...options }: AppOptions = {}, user = 'joint'): Promise<Page> {
  await sandbox('reset')
  const page = await openLanding({ ...options, device: `user=${user}&${device}` }, user)
  await page.evaluate(() =>
    lmobile ? morvane.app.common_launchscreen('UIUX_BankStatement') : morvane.app.menuScreenLaunch?.('3'),
  )
  await page.locator('#scr_UIUX_BankStatement_main').waitFor()
  await isFree(page)
  return page
}

export const shown = (page: Page, field: string): Promise<string[]> =>
  page.locator(`[id^="${field}_"]:visible`).allInnerTexts()

/** The bodies of these requests as they went out, field for field and in order, without the bank's header. */
export const wire = async (...names: string[]): Promise<string[]> =>
  (await sent(...names)).map(({ body }) =>
    JSON.stringify(body, (field, value: unknown) => (field === 'msgHdr' ? '…' : value)),
  )

/** The file that the browser saves after this step. */
export async function saved(page: Page, step: () => Promise<unknown>): Promise<{ name: string; content: Buffer }> {
  const [download] = await Promise.all([page.waitForEvent('download'), step()])
  const chunks = await (await download.createReadStream()).toArray()
  return { name: download.suggestedFilename(), content: Buffer.concat(chunks) }
}
