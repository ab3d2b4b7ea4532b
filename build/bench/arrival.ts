import type { Page, Route } from 'playwright-core'

/** From the sign-in page to the balance. The web asks for the accounts before it shows the home. */
export const arrivalLimits = { roundTrips: { web: 7, phone: 6 }, layoutShift: 0.05 }

export const isAnswered = (page: Page): Promise<unknown> =>
  page.waitForFunction(() => morvane.server.serverCallCounter <= 0)

/** Signs in as a customer does, with the bank answering in rounds, until the home shows a balance. */
export async function arrive(
  page: Page,
  layout: 'web' | 'phone',
): Promise<Record<'roundTrips' | 'layoutShift', number>> {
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
  const held: Route[] = []
  await page.route('**/bank', (route) => (route.request().method() === 'POST' ? held.push(route) : route.continue()))
  await submit()

  let roundTrips = 0
  while (!(await showsBalance(page))) {
    if (!(await isWaitingFor(page, held))) continue
    roundTrips += 1
    await answer(page, held)
  }
  while (await page.evaluate(() => morvane.server.serverCallCounter > 0)) await answer(page, held)
  await page.unrouteAll()
  await painted(page)
  return { roundTrips, layoutShift: await shifts.evaluate(({ value }) => value) }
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

const showsBalance = (page: Page): Promise<boolean> =>
  page.locator('#homeMoney [id$="__AvailBal_0"]:not(:empty)').first().isVisible()

/** Whether the page can go no further before the bank answers. */
async function isWaitingFor(page: Page, held: readonly Route[]): Promise<boolean> {
  await painted(page)
  const refusal = await page.locator('#popup_message:visible').allInnerTexts()
  if (refusal.length) throw new Error(`The sign-in stopped: ${refusal.join(' ')}`)
  const open = await page.evaluate(() => morvane.server.serverCallCounter)
  return open > 0 && open === held.length && !(await showsBalance(page))
}

async function answer(page: Page, held: Route[]): Promise<void> {
  await Promise.all(held.splice(0).map((route) => route.continue()))
  await painted(page)
}

export const painted = (page: Page): Promise<void> =>
  page.evaluate(() => new Promise<void>((resolve) => requestAnimationFrame(() => setTimeout(resolve))))
