/*
 * Takes a browser page to the bill screens and fills the first step of a bill there. Opening the
 * hub resets the sandbox first, so no test inherits another's payments, and the phone's menu is
 * reached through that same hub.
 */
import type { Page } from 'playwright-core'
import { type AppOptions, sandbox } from '../app'
import { arrived, pick, press, way } from '../steps'
import { openLanding } from '../transfers/transfers'

/** A fresh bank, and its customer at the payments hub. */
export async function openHub(options: AppOptions = {}, user?: string): Promise<Page> {
  await sandbox('reset')
  const page = await openLanding(options, user)
  await press(page, 'Payments')
  await page.locator('#scr_UIUX_PaymentsRecharge_main').waitFor()
  return page
}

/** The phone's menu of bills. */
export async function openBillMenu(user?: string): Promise<Page> {
  // Without a user the spread adds no device key at all, rather than one that is undefined.
  const page = await openHub({ layout: 'phone', ...(user && { device: `user=${user}` }) }, user)
  await press(page, 'My bills')
  await arrived(page, 'UIUX_BillNestMenu')
  return page
}

export async function fetchBill(page: Page, biller: string, consumer: string): Promise<void> {
  await way(page, 'Pay a bill once')
  await pick(page, 'Biller_opener', biller)
  await page.fill('#insta_fetch_auth_1', consumer)
}

/**
 * The :visible filter keeps a hidden row of the same step out.
 */
export const shows = (page: Page, step: string): Promise<string> =>
  page.locator(`#${step}row_main_div:visible`).innerText()
