import assert from 'node:assert/strict'
import type { Page } from 'playwright-core'
import { restFiles } from '../../../build/bench/bytes'

export const rest = new RegExp(restFiles.join('|'))

/** What comes while the customer types does not arrive. */
export const cutOffRest = (page: Page): Promise<unknown> => page.route(rest, (route) => route.abort())
export const mendLine = (page: Page): Promise<unknown> => page.unroute(rest)

export async function letRestCome(page: Page): Promise<void> {
  await mendLine(page)
  // An attempt from before may still be failing.
  assert.ok(await page.evaluate(async () => (await morvaneKit.fetchRest()) || morvaneKit.fetchRest()))
}
