import type { Page } from 'playwright-core'
import { allAnswered, type AppOptions, atBank, isFree, read, sandbox } from '../app'
import { openLanding } from '../transfers/transfers'

/** An account at the bank that is nobody's payee yet. */
export const stranger = '10200100077733'

async function arrive(page: Page, screen: string): Promise<Page> {
  await page.locator(`#scr_${screen}_main`).waitFor()
  await allAnswered(page)
  await isFree(page)
  return page
}

/** Through the gate, as from the menus. */
export async function openAddPayee(options: AppOptions = {}, user?: string): Promise<Page> {
  await sandbox('reset')
  const page = await openLanding(options, user)
  await page.evaluate(() => morvane.app.beneAddLimit('TM'))
  return arrive(page, 'UIUX_AddBeneficiary')
}

export async function openList(page: Page): Promise<Page> {
  await page.evaluate(() => {
    if (lmobile) morvane.app.common_launchscreen('UIUX_ManageBeneficiary')
    else morvane.app.common_launchsubscreen('UIUX_ManageBeneficiary', 'subLaunchDiv_col_col_div')
  })
  return arrive(page, 'UIUX_ManageBeneficiary')
}

/** Fills fields one after the other, and stays in the last. */
export async function type(page: Page, values: Readonly<Record<string, string>>): Promise<void> {
  for (const [id, value] of Object.entries(values)) await page.fill(`#${id}`, value)
}

/** Who has typed something in the other tab is asked first. */
export async function toSameBank(page: Page, question?: RegExp): Promise<void> {
  await page.locator('#PayeeGrid__tab__ul__0, label:has(#AddBenRadVal_option_SameBank)').click()
  if (question) await read(page, question)
  await page.locator('#QVMAccNo').waitFor()
}

export const activeNicknames = async (user?: string): Promise<string[]> =>
  (await atBank(user)).payees.filter(({ active }) => active).map(({ nickname }) => nickname)
