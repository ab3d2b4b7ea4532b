import assert from 'node:assert/strict'
import type { Page } from 'playwright-core'

/** Types into fields by their ids, and leaves each. */
export async function enter(page: Page, fields: Readonly<Record<string, string>>): Promise<void> {
  for (const [id, text] of Object.entries(fields)) {
    // An amount drops its commas when it gets the focus, and with them the selection that `fill` relies on.
    await page.focus(`#${id}`)
    await page.fill(`#${id}`, text)
    await page.locator(`#${id}`).blur()
  }
}

/**
 * Types as people do: key by key, with Tab from one field to the next. `fill` puts a text in one go into a field,
 * whatever that would make of its keys. At a person's pace the page has time to answer between two keys.
 */
export async function typeByKeys(
  page: Page,
  fields: Readonly<Record<string, string>>,
  { atPersonsPace = false } = {},
): Promise<void> {
  const pace = { delay: atPersonsPace ? 150 : 0 }
  const [first, ...others] = Object.entries(fields)
  if (!first) return
  await page.click(`#${first[0]}`)
  await page.keyboard.type(first[1], pace)
  for (const [id, text] of others) {
    await tabTo(page, id)
    await page.keyboard.type(text, pace)
  }
  await page.keyboard.press('Tab')
}

/** What a form that cannot go on says below the field to which it has led. No dialog hides that field. */
export async function refusal(page: Page): Promise<string> {
  const words = await page.waitForFunction(() => {
    const { id = '' } = document.activeElement?.closest('[aria-invalid="true"]') ?? {}
    return document.getElementById(`${id}_error`)?.innerText
  })
  assert.equal(await page.locator('#popup_container').count(), 0)
  return String(await words.jsonValue())
}

/** The same, in these words. */
export const isRefused = async (page: Page, words: RegExp): Promise<void> => assert.match(await refusal(page), words)

/** All fields that say what is wrong with them once a form could not go on, from top to bottom. */
export async function refusedFields(page: Page): Promise<string[]> {
  await refusal(page)
  return page.locator('[aria-invalid="true"]:visible').evaluateAll((fields) => fields.map(({ id }) => id))
}

/** What a field says is wrong with it, once it says so. */
export async function faultOf(page: Page, id: string): Promise<string> {
  const line = page.locator(`#${id}_error`)
  await line.filter({ hasText: /./ }).waitFor()
  return line.innerText()
}

async function tabTo(page: Page, id: string): Promise<void> {
  for (let press = 0; press < 12; press += 1) {
    await page.keyboard.press('Tab')
    const isThere = await page.evaluate(
      (wanted) => new Promise((resolve) => setTimeout(() => resolve(document.activeElement?.id === wanted))),
      id,
    )
    if (isThere) return
  }
  throw new Error(`The tab key does not lead to #${id}`)
}
