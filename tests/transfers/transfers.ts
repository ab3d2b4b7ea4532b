import type { Page } from 'playwright-core'
import { type AppOptions, isFree, openApp, signIn } from '../app'

/** The steps that journeys of transfers have in common. */
export const savings = '1020010000111'
export const current = '2020020000113'

/** Signs in and goes on to the landing, as customers do. */
export async function openLanding(options: AppOptions = {}, user?: string): Promise<Page> {
  const page = await openApp(options)
  await signIn(page, user)
  await page.evaluate(() => {
    triggeredfunction = 'dashboard'
    morvane.app.fetchaccount()
  })
  await page.locator('#scr_UIUX_DashboardHome_main').waitFor()
  await isFree(page)
  return page
}

export async function openOwnTransfer(page: Page): Promise<void> {
  await page.evaluate(() => {
    if (lmobile) morvane.util.launchScreen('UIUX_TransferOwn')
    else morvane.app.customScreenLaunch('Transfers', 'Front', 'UIUX_TransferOwn')
  })
  await page.locator('#scr_UIUX_TransferOwn_main').waitFor()
  await isFree(page)
}

/** What the list of own accounts shows. */
export const balances = (page: Page): Promise<string[]> =>
  page.locator('#fgp_benef_list_ul .ownbankaccavlbal:visible').allInnerTexts()

export const press = (page: Page, name: string): Promise<void> =>
  page.getByRole('button', { name, exact: true }).click()

export interface Wish {
  readonly to: string
  /** The web's choice; the phone begins with the default account. */
  readonly from?: string
  readonly amount: string
  readonly remarks?: string
}
/** Fills the form and asks to go on. */
export async function ask(page: Page, { to, from, amount, remarks = 'rent' }: Wish): Promise<void> {
  await page.locator('#fgp_benef_list_ul button', { hasText: to }).click()
  await isFree(page)
  if (from) {
    await page.click('#selectacdrop')
    await page.locator('#fgp_selaccnumberlist_ul li', { hasText: from }).click()
    await isFree(page)
  }
  await page.fill('#amt', amount)
  await page.fill('#desc', remarks)
  await press(page, 'Continue')
}
export async function typeOtp(page: Page, digits = '123456'): Promise<void> {
  await page.click('#otp1')
  await page.keyboard.type(digits)
}
