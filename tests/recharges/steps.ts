import type { Page } from 'playwright-core'
import { pick, press } from '../steps'

/** Fills the form of a DTH recharge and goes on. */
export async function askForDth(page: Page): Promise<void> {
  await page.fill('#subsciberNumber1', 'A1234')
  await pick(page, 'operatorSelectedValue_opener', 'Akash Dish')
  await pick(page, 'areaSelectedValue_opener', 'Tamil Nadu')
  await page.fill('#Reamt', '100')
  await page.check('#Checkboxterms')
  await press(page, 'Continue')
}
