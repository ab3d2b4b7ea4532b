import type { Page } from 'playwright-core'
import { type AppOptions, sandbox, sent } from '../app'
import { arrived } from '../steps'
import { openLanding } from '../transfers/transfers'

/** The accounts of the customer `saver`; two fixed deposits share one. */
export const [savings, current, fixed, recurring] = [
  '10200100015501',
  '20200200015502',
  '30300300015503',
  '40400400015504',
]

export async function openAs(user: string, { layout, language }: AppOptions = {}): Promise<Page> {
  await sandbox('reset')
  return openLanding({ layout, language, device: `user=${user}` }, user)
}

/** From the phone's home to the menu of the deposit in that row. */
export async function toMenu(page: Page, row: number, menu = 'UIUX_DepositMenu'): Promise<void> {
  await page.locator(`#secrowOpenDepCard_ul_${row} button`).dispatchEvent('click')
  await arrived(page, menu)
}

/** The body of the last message to that interface, with its fields in their order. */
export async function lastBody(name: string): Promise<string> {
  const [message] = Object.values((await sent(name)).at(-1)!.body) as { msgBdy: object }[]
  return JSON.stringify(message!.msgBdy)
}
