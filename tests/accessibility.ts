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
    /** The bar at a page's foot may cover half a control until the customer scrolls. */
    const isCoveredForNow = async (id: string, selector: string): Promise<boolean> => {
      if (id !== 'target-size') return false
      document.querySelector(selector)?.scrollIntoView({ block: 'center' })
      return !(await axe.run(selector, { runOnly: { type: 'rule', values: [id] } })).violations.length
    }
    const heavy = violations.filter(({ impact }) => impact === 'serious' || impact === 'critical')
    const found: string[] = []
    for (const { id, nodes } of heavy)
      for (const { html, any, all, target } of nodes)
        if (!(await isCoveredForNow(id, String(target[0]))))
          found.push(`${id}: ${html.slice(0, 160)} (${[...any, ...all][0]?.message ?? ''})`)
    return found
  }, within)
}

export const assertAccessible = async (page: Page, within?: string): Promise<void> =>
  assert.deepEqual(await barriers(page, within), [])
