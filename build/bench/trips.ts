import type { Page } from 'playwright-core'
import type { Figure } from './figure'
import { askedIn, type Round, Rounds, tripsOf } from './rounds'
import { openers, type Way } from './ways'

const limit = 2
/** Visits side by side: a count does not mind a busy machine. */
const sideBySide = 4

/** A page at the home of a customer who has just signed in. */
type SignIn = () => Promise<Page>

/**
 * The first opening of each screen that a menu opens, as the customer's press brings it. Each has a sign-in of its own:
 * what an earlier screen has fetched would hide what this one waits for.
 */
export async function* tripsUntilUsable(signIn: SignIn, layout: string, ways: readonly Way[]): AsyncGenerator<Figure> {
  for (let at = 0; at < ways.length; at += sideBySide)
    yield* await Promise.all(ways.slice(at, at + sideBySide).map(async (way) => tripsOn(await signIn(), layout, way)))
}

async function tripsOn(page: Page, layout: string, way: Way): Promise<Figure> {
  const line = await Rounds.on(page)
  let rounds: readonly Round[] = []
  for (const screen of way) {
    const stands = (): Promise<boolean> => page.locator(`#scr_${screen}_main`).isVisible()
    for (const open of openers) if (!(await stands())) rounds = await line.after(() => open(page, screen), stands)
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
