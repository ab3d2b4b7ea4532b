import type { Page } from 'playwright-core'
import { type AppOptions, isFree, openApp, sandbox, sent, signIn } from '../app'
import { arrived } from '../cards/cards'

/** The accounts of the customer `saver`; two fixed deposits share one. */
export const [savings, current, fixed, recurring] = [
  '10200100015501',
  '20200200015502',
  '30300300015503',
  '40400400015504',
]

export async function openAs(user: string, { layout, language }: AppOptions = {}): Promise<Page> {
  await sandbox('reset')
  const page = await openApp({ layout, language, device: `user=${user}` })
  await signIn(page, user)
  await page.evaluate(() => {
    triggeredfunction = 'dashboard'
    morvane.app.fetchaccount()
  })
  await page.locator('#homeMoney').waitFor()
  await isFree(page)
  return page
}

/** From the phone's home to the menu of the deposit in that row. */
export async function toMenu(page: Page, row: number, menu = 'UIUX_DepositMenu'): Promise<void> {
  await page.locator(`#secrowOpenDepCard_ul_${row} button`).dispatchEvent('click')
  await arrived(page, menu)
}

export async function pick(page: Page, opener: string, name: string): Promise<void> {
  await page.click(`#${opener}`)
  await page.getByRole('option', { name }).first().click()
}

/** The body of the last message to that interface, with its fields in their order. */
export async function lastBody(name: string): Promise<string> {
  const [message] = Object.values((await sent(name)).at(-1)!.body) as { msgBdy: object }[]
  return JSON.stringify(message!.msgBdy)
}
