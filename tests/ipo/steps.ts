/*
 * Brings a customer to the IPO menu and holds the steps that the IPO tests share. `openMenu`
 * resets the sandbox, so changes at the bank and queued answers must come after it.
 */
import type { Page } from 'playwright-core'
import { type AppOptions, isFree, sandbox } from '../app'
import { arrived, press, typeOtp } from '../steps'
import { openLanding } from '../transfers/transfers'

/** A fresh bank, and its customer at the IPO menu, reached through the investments. */
export async function openMenu(options: AppOptions = {}, user?: string): Promise<Page> {
  await sandbox('reset')
  const page = await openLanding(options, user)
  if (options.layout === 'phone') {
    await press(page, 'Menu')
    await press(page, 'Investments')
    await arrived(page, 'UIUX_WealthManagement')
    await page.click('#scr_UIUX_WealthManagement_main li[data-opens="UIUX_IPOMenu"] button')
  } else await page.click('#LIT_IPO_li')
  await page.locator('#scr_UIUX_IPOMenu_main').waitFor()
  await isFree(page)
  return page
}

export const choose = (page: Page, screen: ScreenId): Promise<void> =>
  page.click(`#scr_UIUX_IPOMenu_main [data-opens="${screen}"]`)

export async function askOtp(page: Page, digits?: string): Promise<void> {
  await press(page, 'Confirm with OTP')
  // The code may be typed only once the page reports it as sent. Without `digits`, `typeOtp` uses
  // its own default.
  await page.locator('.code-sent', { hasText: /OTP/ }).waitFor()
  await typeOtp(page, digits)
}
