import type { Page } from 'playwright-core'
import { openApp, signIn } from '../app'

/** The account dashboard of a signed-in customer, with all that the bank knows of them. */
export async function openAccounts(user: string): Promise<Page> {
  const page = await openApp()
  await signIn(page, user)
  await page.evaluate(() => {
    triggeredfunction = "morvane.util.launchScreen('UIUX_AccountDashboard')"
    morvane.app.fetchaccount()
  })
  await page.getByRole('tab', { selected: true }).waitFor()
  return page
}
