import type { Page } from 'playwright-core'
import type { Figure } from './figure'
import { askedIn, type Round, Rounds } from './rounds'
import { pressEntry, uncover, type Way, waysFromHome } from './ways'

/** A slow line: what a trip takes, and the bytes that come in a millisecond. */
const line = { trip: 150, bytes: 200 }
const longestStand = 3

/** What the web's menus fetch while the customer reads them. Who signs in saves data until the line is watched. */
export async function* filesAhead(signIn: () => Promise<Page>): AsyncGenerator<Figure> {
  const page = await signIn()
  const menus = await page
    .locator('#sidebar [data-opens]:visible')
    .evaluateAll((entries) => entries.map((entry) => entry.dataset.opens as ScreenId))
  for (const menu of menus) yield await untilFetched(await signIn(), menu)
  yield await fetchedLate(await signIn(), await waysFromHome(page))
}

async function watch(page: Page): Promise<Rounds> {
  const files = await Rounds.on(page, 'files')
  await page.evaluate(() =>
    Object.assign((navigator as Navigator & { connection: object }).connection, { saveData: false }),
  )
  await openHome(page, files)
  return files
}

const openHome = (page: Page, files: Rounds): Promise<readonly Round[]> =>
  files.after(() => page.evaluate(() => morvane.util.launchScreen('UIUX_DashboardHome')))

/** How long a menu stands on the slow line until all that it shows would open without a file. */
async function untilFetched(page: Page, menu: ScreenId): Promise<Figure> {
  const files = await watch(page)
  const rounds = await files.after(() => pressEntry(page, menu))
  const time = await millisecondsOf(rounds)
  await page.close()
  return {
    what: `web: time until the files of all that ${menu} shows are there, on a slow line`,
    value: time / 1000,
    unit: 's',
    limit: longestStand,
    note: `${rounds.length} trips`,
  }
}

async function millisecondsOf(rounds: readonly Round[]): Promise<number> {
  let time = 0
  for (const { requests } of rounds) {
    const sizes = await Promise.all(requests.map((request) => request.sizes()))
    const bytes = sizes.reduce(
      (sum, { responseBodySize, responseHeadersSize }) => sum + responseBodySize + responseHeadersSize,
      0,
    )
    time += line.trip + bytes / line.bytes
  }
  return time
}

/** Screens whose files set out after the press, though their menu had the time to fetch them. */
async function fetchedLate(page: Page, ways: readonly Way[]): Promise<Figure> {
  const late: string[] = []
  let pressed = 0
  const files = await watch(page)
  for (const way of ways) {
    await openHome(page, files)
    for (const screen of way) {
      let isOffered = false
      await files.after(async () => (isOffered = await uncover(page, screen)))
      const rounds = await files.after(
        () => pressEntry(page, screen),
        () => page.locator(`#scr_${screen}_main`).isVisible(),
      )
      if (screen !== way.at(-1) || !isOffered) continue
      pressed += 1
      const awaited = rounds.filter(({ isThere }) => !isThere)
      if (awaited.length) late.push(`${screen}: ${askedIn(awaited)}`)
    }
  }
  await page.close()
  return {
    what: `web: screens of ${pressed} whose files set out after the press`,
    value: late.length,
    unit: '',
    limit: 0,
    note: late.join('; '),
  }
}
