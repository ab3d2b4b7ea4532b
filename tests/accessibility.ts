import assert from 'node:assert/strict'
import axe from 'axe-core'
import type { Page } from 'playwright-core'

/** What keeps a customer from using the page, by element. Feature tests call it on a page in a state of theirs. */
export async function barriers(page: Page, within = 'body'): Promise<readonly string[]> {
  if (!(await page.evaluate(() => 'axe' in globalThis))) await page.evaluate(axe.source)
  return page.evaluate(async (within) => {
    const { axe } = globalThis as unknown as { axe: typeof import('axe-core') }
    const { violations } = await axe.run(within, {
      resultTypes: ['violations'],
      runOnly: ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa'],
    })
    const heavy = violations.filter(({ impact }) => impact === 'serious' || impact === 'critical')
    return heavy.flatMap(({ id, nodes }) =>
      nodes.map(({ html, any, all }) => `${id}: ${html.slice(0, 160)} (${[...any, ...all][0]?.message ?? ''})`),
    )
  }, within)
}

export const assertAccessible = async (page: Page, within?: string): Promise<void> =>
  assert.deepEqual(await barriers(page, within), [])
