/*
 * Holds the steps shared by the insurance tests: opening the menu and the life cover, picking an
 * account, signing, and reading back what the bank received. The steps build on one another, from
 * the menu to a cover's screen, to a picked account, to the last button. That button is returned
 * unpressed, so a test can still queue a failing reply.
 */
import type { Locator, Page } from 'playwright-core'
import { allAnswered, type AppOptions, atBank, isFree, sent } from '../app'
import { pick, press, typeOtp } from '../steps'
import { openLanding, savings } from '../transfers/transfers'

/** The steps that journeys of insurance have in common. */
export const phone: AppOptions = { layout: 'phone', device: 'user=resident' }

export async function arrive(page: Page, screen: ScreenId): Promise<void> {
  await page.locator(`#scr_${screen}_main`).waitFor()
  await isFree(page)
  await allAnswered(page)
}

/** Nobody enrols in May: the journeys then take place in June. */
async function avoidMay(page: Page): Promise<void> {
  // Months count from zero, so 4 is May. Adding 31 days leaves May from any of its days: 1 May
  // becomes 1 June. This moves the browser's clock, not that of the test process.
  if (new Date().getMonth() === 4) await page.clock.setSystemTime(Date.now() + 31 * 86_400_000)
}

export async function openMenu(options: AppOptions = {}, user?: string): Promise<Page> {
  // "prepare" comes after the spread, so it replaces one that a caller might pass.
  const page = await openLanding({ ...options, prepare: avoidMay }, user)
  await page.click(options.layout === 'phone' ? '#menu-img' : 'text=All services')
  await press(page, 'Insurance')
  await arrive(page, 'UIUX_ApplyInsurance')
  return page
}

export async function openLifeCover(options: AppOptions = {}): Promise<Page> {
  const page = await openMenu(options)
  await page.click('#pmjjbyRow_ul button')
  await arrive(page, 'UIUX_PMJJBYInsurance')
  return page
}

export async function pickAccount(page: Page, account = savings): Promise<void> {
  await pick(page, 'AccNo_opener', account)
}

export async function signByOtp(page: Page, digits?: string): Promise<Locator> {
  await typeOtp(page, digits)
  return page.getByRole('button', { name: 'Pay now' })
}

/** From the filled form to the last button. */
export async function toLastButton(page: Page): Promise<Locator> {
  // Needs a form that is already complete, since Continue stops at missing fields.
  await press(page, 'Continue')
  await page.getByLabel('I accept the terms').check()
  await press(page, 'Confirm with OTP')
  return signByOtp(page)
}

/**
 * The type parameter is a cast: nothing checks that a body has that shape.
 */
export const bodies = async <Body = Record<string, unknown>>(name: string): Promise<Body[]> =>
  (await sent(name)).map(({ body }) => body as Body)

/**
 * Counts the entries in the accounts rather than the requests, so it tells how often money moved.
 * It relies on descriptions ending in the scheme's name, as in "id/name/PMJJBY".
 */
export const premiumsPaid = async (scheme: string): Promise<number> =>
  (await atBank()).accounts.flatMap(({ entries }) => entries).filter(({ description }) => description.endsWith(scheme))
    .length
