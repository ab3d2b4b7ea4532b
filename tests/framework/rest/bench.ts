import type { Page } from 'playwright-core'
import { allAnswered, openApp, sandbox } from '../../app'

/** A page of the developers', at a bank that has been asked nothing yet. */
export async function openBench(screen: ScreenId, layout: 'web' | 'phone' = 'phone'): Promise<Page> {
  await sandbox('reset')
  const page = await openApp({ layout, path: layout === 'web' ? '/fragments/' : '/fragments/phone.html' })
  await leadsTo(page, screen, () => page.evaluate((screen) => morvane.util.launchScreen(screen), screen))
  return page
}

/** Does a step and waits for a new visit of that screen, which may be the one on display. */
export async function leadsTo(page: Page, screen: string, step: () => Promise<unknown>): Promise<void> {
  const before = await page.locator('.rolepage').first().elementHandle()
  await step()
  await page.waitForFunction((before) => !before.isConnected, before)
  await page.locator(`#scr_${screen}_main`).waitFor()
  await allAnswered(page)
}
