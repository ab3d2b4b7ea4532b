import type { Page } from 'playwright-core'
import { type AppOptions, sandbox } from '../app'
import { arrived } from '../steps'
import { openLanding } from '../transfers/transfers'

/** The steps that journeys of cards have in common. */
export const numbers = {
  open: '4000001234567811',
  locked: '4000001234561111',
  inactive: '4000001234562211',
  domestic: '5089001234563311',
}

/** A fresh bank, and its customer at the hub. */
export async function openHub(options: AppOptions = {}, user?: string): Promise<Page> {
  await sandbox('reset')
  const page = await openLanding(options, user)
  await page.evaluate(() => morvane.app.common_launchscreen('UIUX_DebitCardMain'))
  await page.locator('#cardHub #toggle_0').waitFor()
  await arrived(page, 'UIUX_DebitCardMain')
  return page
}

export const pickCard = (page: Page, row: number): Promise<void> => page.locator('.card-pick').nth(row).click()

/** The last four digits of the cards on the table. */
export const shown = async (page: Page): Promise<string[]> =>
  (await page.locator('[id^="DebitCrd__mskCardNb_"]:visible').allInnerTexts()).map((number) => number.slice(-4))
