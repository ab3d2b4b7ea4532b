import type { Page } from 'playwright-core'
import { openApp } from '../../app'

/** The developers' page with every widget, its rows loaded. */
export async function openWidgets(layout: 'web' | 'phone'): Promise<Page> {
  const page = await openApp({ layout, path: layout === 'web' ? '/fragments/' : '/fragments/phone.html' })
  await page.evaluate(() => morvane.util.launchScreen('UIUX_Widgets'))
  await page.waitForSelector('#Payee__name_2:visible')
  return page
}
