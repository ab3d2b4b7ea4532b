/*
 * Brings a browser page into the form for a new deposit and fills parts of it. The page that
 * openForm returns is handed to the other steps, which work on it in place.
 */
import { format, subYears } from 'date-fns'
import type { Page } from 'playwright-core'
import { type AppOptions, sandbox } from '../app'
import { enter } from '../fields'
import { arrived, pick } from '../steps'
import { openLanding } from '../transfers/transfers'

/** Through the home's gate, as far as the first page. */
export async function openForm(user: string, options: AppOptions = {}): Promise<Page> {
  await sandbox('reset')
  const page = await openLanding({ ...options, device: `user=${user}` }, user)
  await page.locator('[data-opens="UIUX_OpenNewDeposit"]').first().dispatchEvent('click')
  await page.locator('#detailsrow_main_div').waitFor()
  await arrived(page, 'UIUX_OpenNewDeposit')
  return page
}

export async function fixedDeposit(page: Page, product = 'FIXED DEPOSIT REGULAR'): Promise<void> {
  await pick(page, 'selectTypeDrop', 'Fixed Deposit')
  await pick(page, 'selectprodname', product)
  await enter(page, { dep_amount: '10000', tenure_months: '12' })
  await page.check('#depositTerms')
}

export async function withoutNominee(page: Page): Promise<void> {
  await page.check('#fd_nominee_radio_option_no')
  await page.check('#nominee_check_cond')
}

/**
 * Whole calendar years are taken off today's date, so the age is reached exactly today: on 5 March
 * 2030, bornAgo(18) gives 05-Mar-2012.
 */
export const bornAgo = (years: number, pattern = 'dd-MMM-yyyy'): string => format(subYears(new Date(), years), pattern)
