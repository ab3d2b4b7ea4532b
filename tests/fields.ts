import type { Page } from 'playwright-core'

/** Chooses the first line with that text from the list behind a field. */
export async function pick(page: Page, opener: string, name: string): Promise<void> {
  await page.click(`#${opener}`)
  await page.getByRole('option', { name }).first().click()
}

/** Types into fields by their ids, and leaves each. */
export async function enter(page: Page, fields: Readonly<Record<string, string>>): Promise<void> {
  for (const [id, text] of Object.entries(fields)) {
    // An amount drops its commas when it gets the focus, and with them the selection that `fill` relies on.
    await page.focus(`#${id}`)
    await page.fill(`#${id}`, text)
    await page.locator(`#${id}`).blur()
  }
}
