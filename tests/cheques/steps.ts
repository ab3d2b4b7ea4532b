import type { Page } from 'playwright-core'
import { allAnswered, sent } from '../app'
import { choose, wire } from '../cards/cards'

/** Types into fields by their ids, and leaves each. */
export async function enter(page: Page, values: Readonly<Record<string, string>>): Promise<void> {
  for (const [id, value] of Object.entries(values)) {
    await page.focus(`#${id}`)
    await page.fill(`#${id}`, value)
    await page.locator(`#${id}`).blur()
  }
}

export async function chooseAccount(page: Page, field: string, account: string): Promise<void> {
  await choose(page, field, account)
  await allAnswered(page)
}

export const bodies = async (name: string): Promise<string[]> => (await sent(name)).map(({ body }) => wire(body))
