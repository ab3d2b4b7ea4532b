import type { Page } from 'playwright-core'
import { type AppOptions, isFree, sandbox } from '../app'
import { openLanding } from '../transfers/transfers'

/** The steps that journeys of cards have in common. */
export const numbers = {
  open: '4000001234567811',
  locked: '4000001234561111',
  inactive: '4000001234562211',
  domestic: '5089001234563311',
}

export async function arrived(page: Page, screen: string): Promise<void> {
  await page.locator(`#scr_${screen}_main`).waitFor()
  await page.waitForFunction(() => document.querySelectorAll('.rolepage').length === 1)
  await isFree(page)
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

export const way = (page: Page, name: string): Promise<void> => page.getByRole('button', { name }).click()
export const pick = (page: Page, row: number): Promise<void> => page.locator('.card-pick').nth(row).click()

export async function choose(page: Page, field: string, text: string): Promise<void> {
  await page.click(`#${field}_opener`)
  await page.getByRole('option', { name: text }).click()
}

/** The last four digits of the cards on the table. */
export const shown = async (page: Page): Promise<string[]> =>
  (await page.locator('[id^="DebitCrd__mskCardNb_"]:visible').allInnerTexts()).map((number) => number.slice(-4))

export async function type(page: Page, firstBox: string, digits = '123456'): Promise<void> {
  await page.click(`#${firstBox}`)
  await page.keyboard.type(digits)
}

/** The customer signed in by face, and so signs off by MPIN. */
export const signsByMpin = (page: Page): Promise<unknown> =>
  page.evaluate(() => void Object.assign(globalThis, { loginMode: 'FRS', lFrsReg: true, isAndroid: true }))

/** A request as it went over the wire, in its order, without the bank's headers. */
export const wire = (body: unknown): string =>
  JSON.stringify(body, (name, value: unknown) => (name === 'msgHdr' ? 'header' : value))
