import type { Page } from 'playwright-core'
import { type AppOptions, openApp } from '../../app'

/** The developers' page of charts, the map and the device actions. */
export async function openCharts(options: AppOptions): Promise<Page> {
  const page = await openApp({ ...options, path: options.layout === 'web' ? '/fragments/' : '/fragments/phone.html' })
  await page.evaluate(() => morvane.util.launchScreen('UIUX_Charts'))
  await page.waitForSelector('#Month__note:visible')
  return page
}
