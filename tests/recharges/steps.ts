import type { Page } from 'playwright-core'
import { choose } from '../cards/cards'
import { press } from '../transfers/transfers'

/** Fills the form of a DTH recharge and goes on. */
export async function askForDth(page: Page): Promise<void> {
  await page.fill('#subsciberNumber1', 'A1234')
  await choose(page, 'operatorSelectedValue', 'Akash Dish')
  await choose(page, 'areaSelectedValue', 'Tamil Nadu')
  await page.fill('#Reamt', '100')
  await page.check('#Checkboxterms')
  await press(page, 'Continue')
}
