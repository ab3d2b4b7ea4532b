import type { Locator, Page } from 'playwright-core'
import { Rounds } from './rounds'

export type Layout = 'web' | 'phone'

/** From the sign-in page to the balance. The web asks for the accounts before it shows the home. */
export const arrivalLimits = { roundTrips: { web: 7, phone: 6 }, layoutShift: 0.05 }

export const isAnswered = (page: Page): Promise<unknown> =>
  page.waitForFunction(() => morvane.server.serverCallCounter <= 0)

/** Signs in as a customer does, with the bank answering in rounds, and tells how the balance came. */
export async function arrive(page: Page, layout: Layout): Promise<Record<'roundTrips' | 'layoutShift', number>> {
  const submit = await entries[layout](page)
  await isAnswered(page)
  const shifts = await page.evaluateHandle(() => {
    const sum = { value: 0 }
    // Also what moves right after a press: a slower line would bring it later.
    new PerformanceObserver((list) => {
      for (const shift of list.getEntries()) sum.value += (shift as PerformanceEntry & typeof sum).value
    }).observe({ type: 'layout-shift' })
    return sum
  })
  const line = await Rounds.on(page)
  const rounds = await line.after(submit, () => balance(page).isVisible())
  await line.end()
  if (!(await balance(page).isVisible())) throw new Error(`The sign-in stopped: ${await page.innerText('body')}`)
  return {
    roundTrips: rounds.filter(({ isThere }) => !isThere).length,
    layoutShift: await shifts.evaluate(({ value }) => value),
  }
}

/** Signs in without a look at the line. */
export async function enter(page: Page, layout: Layout): Promise<void> {
  const submit = await entries[layout](page)
  await submit()
  await balance(page).waitFor()
  await isAnswered(page)
}

/** Each makes the entry complete but for its last press, which it answers. */
const entries = {
  web: async (page: Page) => {
    await page.fill('#username', 'resident')
    await page.fill('#password', 'Sandbox@123')
    await page.waitForFunction(() => document.querySelector<HTMLImageElement>('#captcha_image')!.src.length > 100)
    await page.fill('#captcha_input_text', 'halvern')
    await fetchedAhead(page)
    return () => page.click('#login')
  },
  phone: async (page: Page) => {
    await page.evaluate(() => morvane.util.launchScreen('UIUX_LOGIN'))
    const press = (digit: string): Promise<void> => page.locator('.MPinRow').getByText(digit, { exact: true }).click()
    for (const digit of '258') await press(digit)
    await fetchedAhead(page)
    return () => press('0')
  },
}

/** The sign-in fetches these beside its first trip. Here they must not be late because the machine is busy. */
async function fetchedAhead(page: Page): Promise<void> {
  await page.evaluate(() => loader.fetchAhead('UIUX_DashboardLanding', 'UIUX_DashboardHome'))
}

const balance = (page: Page): Locator => page.locator('#homeMoney [id$="__AvailBal_0"]:not(:empty)').first()
