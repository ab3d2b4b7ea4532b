import type { Page } from 'playwright-core'
import type { Figure } from './figure'
import { Openings } from './openings'
import { askedIn, type Round, Rounds, tripsOf } from './rounds'

const limit = 2
/** Visits side by side: a count does not mind a busy machine. */
const sideBySide = 4

/** A page at the home of a customer who has just signed in. */
type SignIn = () => Promise<Page>

/**
 * The first opening of each screen that a menu opens, as the customer's press brings it. Each has a sign-in of its own:
 * what an earlier screen has fetched would hide what this one waits for.
 */
export async function* tripsUntilUsable(signIn: SignIn, layout: string, wanted: RegExp): AsyncGenerator<Figure> {
  const ways = (await waysFromHome(await signIn())).filter((way) => wanted.test(way.at(-1)!))
  while (ways.length)
    yield* await Promise.all(ways.splice(0, sideBySide).map(async (way) => tripsOn(await signIn(), layout, way)))
}

type Way = readonly ScreenId[]

async function waysFromHome(page: Page): Promise<Way[]> {
  const openings = await Openings.on(page)
  const ways: Way[] = []
  for await (const screen of openings.screens()) ways.push(openings.wayTo(screen))
  await page.close()
  return ways.filter((way) => way.length)
}

async function tripsOn(page: Page, layout: string, way: Way): Promise<Figure> {
  const line = await Rounds.on(page)
  let rounds: readonly Round[] = []
  for (const screen of way) {
    const stands = (): Promise<boolean> => page.locator(`#scr_${screen}_main`).isVisible()
    rounds = await line.after(() => pressEntry(page, screen), stands)
    // The entry of a deposit's menu, say, does nothing until a deposit is chosen.
    if (!(await stands())) rounds = await line.after(() => launch(page, screen), stands)
    if (!(await stands())) throw new Error(`${way.join(' › ')} does not open`)
  }
  await page.close()
  return {
    what: `${layout}: trips until ${way.at(-1)} is usable`,
    value: tripsOf(rounds),
    unit: '',
    limit,
    note: askedIn(rounds),
  }
}

/** One that lies in a panel or in a closed group is pressed there. */
const pressEntry = (page: Page, screen: ScreenId): Promise<void> =>
  page.evaluate((entry) => {
    const places = [...document.querySelectorAll<HTMLElement>(entry)]
    const place = places.find((offered) => offered.checkVisibility()) ?? places[0]
    const button = place?.matches('button') ? place : (place?.querySelector('button') ?? place)
    button?.click()
  }, `[data-opens="${screen}"]:not(li.dispnonecustom)`)

const launch = (page: Page, screen: ScreenId): Promise<void> =>
  page.evaluate((screen) => morvane.util.launchScreen(screen), screen)
